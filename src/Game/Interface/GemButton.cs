namespace Fortress.Game;

/// <summary>The strong button of a page that is paid with gems: its words on the right, the price in a dark pill on the left.</summary>
public sealed class GemButton : PaintedButton
{
    public GemButton(string words, float width, float height, MainData data, Func<int> price) : base("buttons-main", Tone.Teal, width, height, .11f)
    {
        const float PillWidth = 270, PillHeight = 100;
        Costs = true;
        SceneObject pill = Face.Add(new Picture("pills/dark") { Size = (PillWidth, PillHeight), At = (34, (Face.Height - PillHeight) / 2) });
        pill.Add(new Picture("tokens/gem") { Size = (84, 84), Middle = (PillWidth - 58, PillHeight / 2) });
        pill.Add(new Text("", TextStyle.Number(66, 4)) { At = (20, 0), Size = (PillWidth - 130, PillHeight) }).Add(new ChestOpenDM_TextManager(data, price));
        Face.Add(new Text(words, TextStyle.Title(60, 5) with { Colour = SKColors.White, Edge = Tone.Teal.Ink })
        {
            At = (PillWidth + 50, 0),
            Size = (width - PillWidth - 90, Face.Height),
        });
    }
}
