/*
 * Lays out one ShownValue in a box of fixed width, all of it in the constructor. Title, number and
 * gain scale with the given height, while the marker's chip keeps its size. Title and number end
 * at the same right edge, 316, which leaves room for the token.
 */
namespace Fortress.Game;

/// <summary>A value of a card in a dark box: what it is, how much, how often it counts, and what the next level adds.</summary>
sealed class ValueBox : SceneObject
{
    public const float BoxWidth = 452;

    public ValueBox(ShownValue value, float height)
    {
        Size = (BoxWidth, height);
        float right = BoxWidth - 136, size = height * .4f;
        Add(new Picture("tiles/value-dark") { Size = Size });
        Add(new Picture(value.Token) { Size = (height * .54f, height * .54f), Middle = (BoxWidth - 72, height / 2) });
        Add(new Text(value.Title, TextStyle.Running(height * .24f) with { Align = Align.Right }) { At = (20, height * .12f), Size = (right - 20, height * .34f) });
        Text number = Add(new Text(value.Value, TextStyle.Number(size) with { Align = Align.Right })
        {
            At = (150, height * .42f),
            Size = (right - 150, height * .5f),
        });
        if (value.Gain.Length > 0)
            Add(new Text(value.Gain, TextStyle.Number(size * .72f) with { Align = Align.Left, Colour = Palette.Gain })
            {
                // The number starts at 150, so the gain is 120 wide and ends at 146, just short of
                // it.
                At = (26, height * .44f),
                Size = (number.X - 30, height * .48f),
            });
        // The first character is dropped: a marker "x3" reads ×3, and a single character gives no
        // chip.
        if (value.Marker.Length > 1)
        {
            SceneObject chip = Add(new Picture("plates/red") { Size = (74, 40), At = (20, height * .1f) });
            chip.Add(new Text($"×{value.Marker[1..]}", TextStyle.Number(30, 0) with { LeftToRight = true }) { Size = chip.Size });
        }
    }
}
