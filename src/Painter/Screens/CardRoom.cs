/*
 * Holds drawing helpers for the card pages: the two-part menu, a framed window and a curved arrow.
 * RoomMenu calls Half twice with opposite flags, so exactly one half looks chosen. Window paints
 * its own shade and frame, and a caller has to draw the content afterwards. Flight builds its
 * outline from points along a curve and then shades it.
 */
namespace Fortress.Painter.Screens;

/// <summary>What the pages of the card room share.</summary>
public static class CardRoom
{
    /// <summary>The two halves of the card room; they keep their place on both.</summary>
    public static void RoomMenu(this SKCanvas canvas, bool collection)
    {
        canvas.Half(Box(548, 148, 496, 84), "کارت‌ها", "poker-hand", !collection);
        canvas.Half(Box(36, 148, 496, 84), "مجموعه", "knight-banner", collection);
    }

    /// <summary>A window over a darkened page: ribbon on its upper edge, close button half outside.</summary>
    public static void Window(this SKCanvas canvas, SKRect box, string title, float scrim = .68f, Tone? tone = null, float width = 600)
    {
        // The shade covers the page drawn so far, so the page must be finished before Window is
        // called.
        canvas.Fill(GroundArt.Screen, Night9.Fade(scrim));
        canvas.Glow(540, box.MidY, 760, Lapis4, .28f);
        canvas.Panel(box, 44, Down("#3A5CC4", "#1C2F7C", "#101A4C"), 8);
        // A null tone gives red. The ribbon is centred on x 540 and not on the box, so the box
        // should be centred there too.
        canvas.Ribbon(540, box.Top + 4, width, 116, title, tone ?? Tone.Red, 66, TitleLetters);
        canvas.CloseButton(box.Left + 20, box.Top + 24);
        canvas.Stud(box.Left + 26, box.Bottom - 26, 24);
        canvas.Stud(box.Right - 26, box.Bottom - 26, 24);
    }

    /// <summary>A golden arrow that bends towards a place and grows on its way.</summary>
    public static void Flight(this SKCanvas canvas, SKPoint from, SKPoint bend, SKPoint to, float size)
    {
        // A quadratic Bézier curve: t = 0 gives from, t = 1 gives to, and t = .5 gives a quarter
        // of each end plus half of bend. The curve is drawn towards bend without passing through
        // it, unless the points lie in line.
        SKPoint At(float t) => new(
            (1 - t) * (1 - t) * from.X + 2 * t * (1 - t) * bend.X + t * t * to.X,
            (1 - t) * (1 - t) * from.Y + 2 * t * (1 - t) * bend.Y + t * t * to.Y);

        // Steps off the curve at a right angle to its direction, which is taken from a point
        // slightly further on. The sign of distance picks the side. The three points must not
        // coincide, or length is 0 and the result is not a number.
        SKPoint Beside(float t, float distance)
        {
            (SKPoint here, SKPoint next) = (At(t), At(t + .01f));
            float length = SKPoint.Distance(here, next);
            return new(here.X - (next.Y - here.Y) / length * distance, here.Y + (next.X - here.X) / length * distance);
        }

        const float Neck = .62f;
        // 21 samples from t = 0 to .62, where the shaft ends and the head begins.
        float[] steps = [.. Enumerable.Range(0, 21).Select(i => Neck * i / 20)];
        // Goes up one side, round the head and back down the other in reverse order, which keeps
        // the outline from crossing itself. The half width grows from .12 to .42 of size along the
        // shaft and jumps to the full size at the barbs.
        SKPath arrow = Polygon(
        [
            .. steps.Select(t => Beside(t, size * (.12f + .3f * t / Neck))),
            Beside(Neck, size), to, Beside(Neck, -size),
            .. steps.Reverse().Select(t => Beside(t, -size * (.12f + .3f * t / Neck))),
        ]);
        canvas.Line(arrow, 30, GoldGlow.Fade(.8f), blur: 15);
        canvas.Shadow(arrow, 10, 8);
        canvas.Solid(arrow, Down("#FFFBE0", "#FFD25A", "#F0941B"), 11);
        canvas.Rim(arrow, 4, .9f, .4f, .8f);
    }

    static void Half(this SKCanvas canvas, SKRect box, string name, string icon, bool chosen)
    {
        canvas.ChoicePill(box, chosen);
        // The returned width places the icon past the end of the name, so a longer name pushes it
        // outwards.
        float width = canvas.Write(name, box.MidX - 30, box.MidY,
            Title(46, 4) with { Colour = chosen ? White : PaleText, Edge = chosen ? GoldInk : Night9 });
        canvas.Relief(icon, Centred(box.MidX + width / 2 + 12, box.MidY, 54, 54), chosen ? Cream : PaleBlue, 3);
    }
}
