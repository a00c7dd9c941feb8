/*
 * Draws the icon of an emblem as a figure on a card, in one of two styles that Figure picks by the
 * emblem's scene. The carved style stacks layers over one icon path: glow, shadow, thickness,
 * colour, engraving, rim and light. The pixel style renders the icon into a tiny bitmap first and
 * paints each kept pixel as a square. Engraving and LightFromBelow mask their work in a layer of
 * their own, which they must restore before they return.
 */
namespace Fortress.Painter.Art;

/// <summary>The figure on a card: its icon as a painted relief, or in coarse pixels.</summary>
public static class FigureArt
{
    /// <summary>
    /// PixelFigure's icon box (2 to 28) and its gradient are written for this size and have to
    /// change with it.
    /// </summary>
    const int PixelSide = 30;

    /// <summary>Draws the figure as large as the box allows.</summary>
    public static void Figure(this SKCanvas canvas, Emblem emblem, SKRect box)
    {
        // The unit scales edges, blurs and offsets with the box: a height of 250 gives 1, a height
        // of 500 gives 2.
        if (emblem.Scene == "pixel")
            canvas.PixelFigure(emblem, box);
        else
            canvas.CarvedFigure(emblem, box, box.Height / 250);
    }

    /// <summary>The figure as a painted relief. The unit says how heavy its edges are.</summary>
    public static void CarvedFigure(this SKCanvas canvas, Emblem emblem, SKRect box, float unit)
    {
        SKPath figure = IconArt.Icon(emblem.Icon, box);
        SKColor ink = emblem.Tint.Mix(emblem.Dark, .8f).Darker(.55f);

        // Plus adds light to what is already on the canvas, so the glow must come before the dark
        // shadow and the figure.
        canvas.Fill(figure, emblem.Tint.Lighter(.2f).Fade(.55f), 20 * unit, SKBlendMode.Plus);
        SKPath shadow = figure.Placed(0, 14 * unit);
        canvas.Line(shadow, 12 * unit, Night.Fade(.55f), 7 * unit);
        canvas.Fill(shadow, Night.Fade(.6f), 7 * unit);
        canvas.Thickness(figure, 7, 1.2f * unit, 9 * unit, ink);

        // The gradient spans the box, not the figure's bounds. An icon that is lower than its box
        // shows only a part of the colours.
        canvas.Fill(figure, Down(
            emblem.Tint.Lighter(.65f),
            emblem.Tint,
            emblem.Tint.Mix(emblem.Light, .38f),
            emblem.Tint.Mix(emblem.Light.Darker(.25f), .78f)).At(0, .38f, .72f, 1).Between(box.Top, box.Bottom));
        canvas.Engraving(figure, emblem, unit);
        canvas.Rim(figure, 4.5f * unit, .9f, .45f, 1.3f * unit);
        canvas.LightFromBelow(figure, emblem, unit);

        SKRect bounds = figure.Bounds;
        canvas.Fill(figure, Around(bounds.MidX, bounds.Top + bounds.Height * .12f, bounds.Height * .65f,
            White.Fade(.42f), White.Fade(0)));
    }

    /// <summary>Tile work cut into the figure, absent above and clear at the foot.</summary>
    static void Engraving(this SKCanvas canvas, SKPath figure, Emblem emblem, float unit)
    {
        SKRect bounds = figure.Bounds;
        using var clip = canvas.Within(figure);
        // The layer keeps the DstIn mask below to the tile work; without it the mask would also
        // erase the figure and the card.
        canvas.SaveLayer(bounds, null);
        canvas.TileWork(bounds, 46 * unit, emblem.Light.Darker(.35f).Fade(.27f), 2.2f * unit);
        // The white lines lie a little lower than the dark ones, like the lit edge of a groove.
        // The shift is undone before the mask is drawn, which would otherwise move too.
        canvas.Translate(0, 1.6f * unit);
        canvas.TileWork(bounds, 46 * unit, White.Fade(.16f), 1.2f * unit);
        canvas.Translate(0, -1.6f * unit);
        // Only the alpha of the black counts. In a figure 200 high the tiles are absent down to
        // 50, at a quarter at 100 and full at the foot.
        Ink fade = Down(SKColors.Black.Fade(0), SKColors.Black.Fade(.25f), SKColors.Black).At(.25f, .5f, 1);
        canvas.Fill(bounds, fade, blend: SKBlendMode.DstIn);
        canvas.Restore();
    }

    /// <summary>Coloured light that the ground throws back at the lower edges.</summary>
    static void LightFromBelow(this SKCanvas canvas, SKPath figure, Emblem emblem, float unit)
    {
        SKRect area = figure.Bounds.Grown(6);
        using var clip = canvas.Within(figure);
        canvas.SaveLayer(area, null);
        canvas.Fill(figure, emblem.Light.Lighter(.35f).Fade(.85f));
        // Cutting out the same shape, moved up, leaves light only along the lower edges, 6.5 thick
        // at unit 1. The blur softens its inner side.
        canvas.Fill(figure.Placed(0, -6.5f * unit), SKColors.Black, 2.2f * unit, SKBlendMode.DstOut);
        canvas.Fill(area, Down(SKColors.Black.Fade(.2f), SKColors.Black), blend: SKBlendMode.DstIn);
        canvas.Restore();
    }

    /// <summary>Drawn on a grid of 30 x 30 and enlarged square by square.</summary>
    static void PixelFigure(this SKCanvas canvas, Emblem emblem, SKRect box)
    {
        using var small = new SKBitmap(PixelSide, PixelSide);
        // The block closes the small canvas before the pixels are read from the bitmap.
        using (var grid = new SKCanvas(small))
        {
            grid.Clear(SKColors.Transparent);
            grid.Fill(IconArt.Icon(emblem.Icon, Box(2, 2, 26, 26)),
                Down(emblem.Tint.Lighter(.6f), emblem.Tint, emblem.Tint.Mix(emblem.Dark, .5f)).Between(2, 28));
        }

        // Squares are sized by the height alone: a box 300 high gives a side of 10 and a picture
        // 300 wide, even if the box is narrower. Pixels with an alpha below 110 are dropped and
        // the others made opaque, which keeps the edges hard; the extra .4 closes seams between
        // squares.
        float side = box.Height / PixelSide;
        float left = box.MidX - side * PixelSide / 2;
        (SKRect Square, SKColor Colour)[] pixels = [..
            from row in Enumerable.Range(0, PixelSide)
            from column in Enumerable.Range(0, PixelSide)
            let colour = small.GetPixel(column, row)
            where colour.Alpha >= 110
            select (Box(left + column * side, box.Top + row * side, side + .4f, side + .4f), colour.WithAlpha(255))];

        // The whole outline comes before the first coloured square, or it would cover neighbours.
        // With a side of 10 it stands out 6.5 at the sides, 5 above and 15 below.
        foreach ((SKRect square, _) in pixels)
            canvas.Fill(Box(square.Left - side * .65f, square.Top - side * .5f, side * 2.3f, side * 3), emblem.Dark.Darker(.5f));
        foreach ((SKRect square, SKColor colour) in pixels)
        {
            canvas.Fill(square, colour);
            canvas.Fill(Box(square.Left, square.Top, side, side * .2f), White.Fade(.35f));
            canvas.Fill(Box(square.Left, square.Bottom - side * .2f, side, side * .2f), Night.Fade(.3f));
        }
    }
}
