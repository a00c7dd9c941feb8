/*
 * Two fixed icons with a text beside each, placed in the 300 x 424 units of the card's face;
 * CardFace adds it on its first Show and then writes the numbers.
 */
namespace Fortress.Game;

/// <summary>Health and power at the foot of a card, as lists show them.</summary>
public sealed class CardValues : SceneObject
{
    static readonly TextStyle Style = TextStyle.Number(40) with { Colour = SKColors.White, LeftToRight = true };

    public CardValues()
    {
        Add(new Picture("tokens-small/heart") { Size = (38, 38), Middle = (266, 389) });
        Add(new Picture("tokens-small/power") { Size = (40, 40), Middle = (34, 389) });
        // Both texts stay empty until CardFace.Show fills them.
        Health = Add(new Text("", Style with { Align = Align.Right }) { At = (240, 390) });
        Power = Add(new Text("", Style with { Align = Align.Left }) { At = (62, 390) });
    }

    public Text Health { get; }
    public Text Power { get; }
}
