namespace Fortress.Game;

/// <summary>Health and power of a card in a battle: a bar at its foot, a pill on its side.</summary>
public sealed class CardLife : SceneObject
{
    public CardLife()
    {
        Bar = Add(new PaintedBar(Tone.Green, 228, 36, 38) { At = (22, 370) });
        Add(new Picture("tokens/heart") { Size = (50, 50), Middle = (262, 386) });
        Add(new Picture("card-parts/power") { At = (-8, 256) });
        Power = Add(new Text("", TextStyle.Number(36, 2.5f) with { Colour = 0xFFFFEDB8 }) { At = (33, 256), Size = (66, 50) });
    }

    public PaintedBar Bar { get; }
    public Text Power { get; }

    /// <summary>Shows at once how much health is left, and the power.</summary>
    public void Show(int health, int full, string power)
    {
        float share = health / (float)full;
        Bar.Show(share);
        Bar.Tone = Tone.OfHealth(share);
        Bar.Label.Value = $"{health}";
        Power.Value = power;
    }
}
