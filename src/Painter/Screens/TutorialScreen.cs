/*
 * Paints three tutorial pictures over the empty home screen. King and General differ in speaker,
 * side and words and share Speech, which puts the avatar on one side and the bubble on the other.
 * Battle darkens the screen around one box and draws rings and a hand inside it.
 */
namespace Fortress.Painter.Screens;

/// <summary>A new player is spoken to, and shown what to tap.</summary>
public static class TutorialScreen
{
    /// <summary>The king greets; the general stands on the other side.</summary>
    public static void King(SKCanvas canvas) => canvas.Speech(0, right: true, "بعدی", "خوش اومدی، فرمانده!", "من پادشاه این سرزمینم.");

    /// <inheritdoc cref="King"/>
    public static void General(SKCanvas canvas) => canvas.Speech(3, right: false, "بعدی", "ارتش آماده‌ست، فرمانده!", "دکمه‌ی نبرد رو بزن!");

    /// <summary>The hand taps on the battle button.</summary>
    public static void Battle(SKCanvas canvas)
    {
        HomeChestsScreen.Empty(canvas);
        canvas.NightAround(Box(232, 1148, 616, 246));
        (float x, float y) = (322, 1266);
        canvas.Line(Circle(x, y, 64), 16, White.Fade(.5f), 6);
        canvas.Line(Circle(x, y, 64), 7, White);
        canvas.Line(Circle(x, y, 100), 5, White.Fade(.5f));
        canvas.Glow(x, y, 76, Shine, .7f);
        // Moves the origin to the middle of the rings, since Hand takes no position.
        using (canvas.At(x, y))
            canvas.Hand();
    }

    static void Speech(this SKCanvas canvas, int speaker, bool right, string next, params string[] words)
    {
        HomeChestsScreen.Empty(canvas);
        canvas.StepBack(.6f);
        float x = right ? 842 : 238;
        canvas.Glow(x, 780, 380, Hex("#FFC45C"), .6f);
        canvas.Rays(x, 780, 460, 18, Shine, .3f);

        SKRect box = Box(right ? 36 : 404, 640, 640, 300);
        using (new SKAutoCanvasRestore(canvas))
        {
            // Flips the bubble around its own middle, so it stays in place and faces the other
            // side. The canvas is restored before the words are written, or they would be mirrored
            // too.
            if (!right)
                canvas.Scale(-1, 1, box.MidX, 0);
            canvas.Bubble(box);
        }
        canvas.Avatar(x, 780, 206, People.Speakers[speaker]);

        canvas.Lines(box.MidX, box.MidY - 12, 84, Title(58, 0) with { Colour = Hex("#3A1C4E") }, words);
        // Starts 34 above the lower edge of the bubble and hangs below it, 36 in from the side
        // away from the speaker.
        SKRect button = Box(right ? box.Left + 36 : box.Right - 316, box.Bottom - 34, 280, 124);
        canvas.Button(button, Tone.Green, next, 62, lip: 14, radius: 36);
    }
}
