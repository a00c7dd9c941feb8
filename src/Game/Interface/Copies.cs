namespace Fortress.Game;

/// <summary>The copies of a card: how many there are of how many the next level takes. Green when they are enough.</summary>
public sealed class Copies : SceneObject
{
    const float ArrowRoom = 36;

    readonly Picture light;
    readonly Picture arrow;

    public Copies(float width, float height = 32)
    {
        Size = (width, height);
        Bar = Add(new PaintedBar(Tone.Blue, width - ArrowRoom, height, height * .88f));
        light = Add(new Picture("lights/round") { Size = (88, 88), Middle = (width - 18, height / 2), Tint = Palette.Gain, Opacity = .6f });
        arrow = Add(new Picture("bars/arrow-blue") { Middle = (width - 18, height / 2) });
    }

    public PaintedBar Bar { get; }

    /// <summary>Shows both numbers; a need of 0 stands for the highest level.</summary>
    public void Show(int have, int need)
    {
        bool enough = have >= need;
        bool highest = need == 0;
        arrow.Active = !highest;
        light.Active = enough && !highest;
        arrow.Texture = enough ? "bars/arrow-green" : "bars/arrow-blue";
        Bar.Width = highest ? Width : Width - ArrowRoom;
        Bar.Tone = highest ? Tone.Gold : enough ? Tone.Green : Tone.Blue;
        Bar.Label.Value = highest ? Labels.Cards.Highest : $"{need}/{have}";
        Bar.Show(highest ? 1 : Math.Min(1, have / (float)need));
    }
}
