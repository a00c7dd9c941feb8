namespace Fortress.Game;

/// <summary>The front of a card in a battle: health in a bar at its foot, and up to three powers on its side.</summary>
public sealed class BattleCardFace : CardFace
{
    const int MostPowers = 3;
    const float LineHeight = 54;

    readonly PaintedBar bar;
    readonly Picture[] pills = new Picture[MostPowers];
    readonly Text[] markers = new Text[MostPowers];
    int full = 1;

    public BattleCardFace(Card card, float width) : base(card, width)
    {
        bar = Face.Add(new PaintedBar(Tone.Green, 228, 36, 38) { At = (22, 370) });
        Face.Add(new Picture("tokens/heart") { Size = (50, 50), Middle = (262, 386) });
        for (int line = 0; line < MostPowers; line++)
        {
            pills[line] = Face.Add(new Picture("card-parts/power") { At = (-8, 256 - line * LineHeight) });
            Powers[line] = pills[line].Add(new Text("", TextStyle.Number(36, 2.5f) with { Colour = 0xFFFFEDB8 }) { At = (41, 0), Size = (66, 50) });
        }
        for (int marker = 0; marker < MostPowers; marker++)
        {
            int line = card.Deck == Deck.BD && marker == 2 ? 1 : marker;
            markers[marker] = pills[line].Add(new Text("", TextStyle.Number(32) with { Colour = 0xFFFF8A7A }) { At = (136, 25), Active = false });
        }
    }

    public Text[] Powers { get; } = new Text[MostPowers];

    /// <summary>Shows a card with its values. Texts and markers that it doesn't use stay as they were.</summary>
    public void Show(Card card, BattleCard data)
    {
        Card = card;
        Level = $"{card.LevelOf(data.Id)}";
        full = Math.Max(1, data.Health);
        ShowHealth(data.Health);
        foreach (PowerMarker marker in card.Battle.Markers)
        {
            markers[marker.Element].Active = marker.Picture != "hidden";
            markers[marker.Element].Value = marker.Picture.Replace("x", "×");
        }
        int[] powers = [data.Power, data.Power1, data.Power2];
        for (int line = 0; line < MostPowers; line++)
        {
            pills[line].Active = line < card.Battle.PowerLines;
            if (pills[line].Active)
                Powers[line].Value = $"{powers[line]}";
        }
    }

    public void ShowHealth(int health)
    {
        float share = health / (float)full;
        bar.Show(share);
        bar.Tone = Tone.OfHealth(share);
        bar.Label.Value = $"{health}";
    }
}
