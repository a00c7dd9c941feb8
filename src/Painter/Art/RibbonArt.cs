/*
 * Draws an arched ribbon with a title by scaling small paths made around 0, 0. Ribbon paints both
 * tails first, so that the body hides their inner ends, and then lays gloss, gold lines and
 * letters on top. Tail takes the sign of its side and mirrors itself with it.
 */
namespace Fortress.Painter.Art;

/// <summary>Banners with folded tails: red for pages and sections, blue for places, purple for things.</summary>
public static class RibbonArt
{
    /// <summary>A ribbon around its middle, with a title that shrinks to its width.</summary>
    public static void Ribbon(this SKCanvas canvas, float x, float y, float width, float height, string title,
        Tone? tone = null, float size = 0, SKColor[]? letters = null)
    {
        tone ??= Tone.Red;
        foreach (int side in (int[])[-1, 1])
            canvas.Tail(x + side * width / 2, y, height, side, tone);

        // The corners lie at 50 units, but both long edges rise 6 units at the middle. The gold
        // lines have the same arch, and the title is lifted by .06 of the height to sit in it.
        SKPath body = Svg("M-50 -50Q0 -62 50 -50V50Q0 38 -50 50Z").Placed(x, y, width / 100, height / 100);
        canvas.Shadow(body, 10, 10);
        canvas.Solid(body, Down(tone.Top, tone.Bottom, tone.Bottom.Mix(tone.Lip, .35f)).Between(y - height / 2, y + height / 2));
        canvas.TileWork(body, height * .42f, White.Fade(.07f), 1.5f);
        canvas.Fill(body, Down(White.Fade(.35f), White.Fade(0)).Between(y - height / 2, y));
        canvas.Rim(body, 3.5f, .8f, .4f, .8f);

        SKPath curve = Svg("M-50 0Q0 -12 50 0");
        float inside = (width - 12) / 100;
        canvas.Line(curve.Placed(x, y - height / 2 + 9, inside, height / 100), 2.5f, LightGold);
        canvas.Line(curve.Placed(x, y + height / 2 - 9, inside, height / 100), 2.5f, LightGold);

        canvas.Write(title, x, y - height * .06f, Title(size > 0 ? size : height * .58f, Math.Max(3, height * .05f)) with
        {
            Edge = tone.Ink,
            Letters = letters,
        }, width - 30);
    }

    /// <summary>
    /// Both scales come from the height, so a tail keeps its form on a wide ribbon: at height 100
    /// it reaches 62 beyond the body and 30 beneath it.
    /// </summary>
    static void Tail(this SKCanvas canvas, float x, float y, float height, int side, Tone tone)
    {
        SKPath tail = Svg("M-30 -26H62L38 20L62 66H-30Z").Placed(x, y, side * height / 100, height / 100);
        canvas.Shadow(tail, 6, 6, .5f);
        canvas.Solid(tail, Down(tone.Bottom.Mix(tone.Lip, .3f), tone.Bottom.Mix(tone.Lip, .75f)), 7);
        canvas.Line(tail, 2.5f, DeepGold.Fade(.8f));
        canvas.Fill(Svg("M0 50H-30V66Z").Placed(x, y, side * height / 100, height / 100), tone.Lip.Darker(.45f));
    }
}
