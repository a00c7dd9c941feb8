namespace Fortress.Game;

/// <summary>Health and power at the foot of a card, as lists show them.</summary>
public sealed class CardValues : SceneObject
{
    static readonly TextStyle Style = TextStyle.Number(31) with { Colour = SKColors.White };

    public CardValues()
    {
        Add(new Picture("tokens-small/heart") { Size = (32, 32), Middle = (264, 389) });
        Add(new Picture("tokens-small/power") { Size = (34, 34), Middle = (38, 389) });
        Health = Add(new Text("", Style with { Align = Align.Right }) { At = (240, 390) });
        Power = Add(new Text("", Style with { Align = Align.Left }) { At = (62, 390) });
    }

    public Text Health { get; }
    public Text Power { get; }
}
