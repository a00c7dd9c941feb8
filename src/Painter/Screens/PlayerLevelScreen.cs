/*
 * Paints the fixed celebration of level 15 from back to front. Sky, sunbeams, rainbow, haze and
 * confetti make the background; laurels, star and crown are stacked over it, and ribbon, message
 * and button come last. Arch and Confetti share the Rainbow colours, so a change there shows in
 * both.
 */
namespace Fortress.Painter.Screens;

/// <summary>The player reaches a new level under a rainbow.</summary>
public static class PlayerLevelScreen
{
    /// <summary>
    /// Runs from the outermost band to the innermost. Another colour would add a further band
    /// inside the arch.
    /// </summary>
    static readonly SKColor[] Rainbow = Hex("#FF5A5A", "#FF9F3A", "#FFE14A", "#6FE05A", "#3FC8F0", "#5A7BFF", "#B86BFA");

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.Hall(540, 860, "#9FE0FF", "#2F6FE0", "#1A2F96", "#0C1248");
        canvas.Sunbeams(540, 860, 1700, 28, Sunlight, .7f, .05f);
        canvas.Arch(540, 1010);
        canvas.Haze(540, 860, 470, Hex("#FFF3C8"), .8f);
        canvas.Confetti();

        canvas.Relief("laurels", Centred(540, 900, 850, 640), Gold, 11);
        canvas.Glow(540, 850, 380, GoldGlow, .55f);
        canvas.LevelStar(540, 850, 246, "15");
        canvas.Relief("crown", Centred(540, 566, 214, 142), Gold, 8);
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)
            [(306, 690, 66), (776, 660, 84), (790, 1010, 54), (284, 1030, 46), (650, 580, 36)])
            canvas.Twinkle(x, y, size, PaleGold);

        canvas.Ribbon(540, 236, 720, 168, "تبریک!", Tone.Red, 126, TriumphLetters);
        canvas.Panel(Box(90, 1330, 900, 176), 52, Down("#3A5CC4", "#101A4C"), 7);
        canvas.Write("شما به سطح 15 ارتقاء یافتید", 540, 1416, Title(70, 5) with { Letters = TitleLetters }, 820);
        canvas.ContinueButton(1630);
    }

    /// <summary>The rainbow stands behind the star and fades towards its feet.</summary>
    static void Arch(this SKCanvas canvas, float x, float y)
    {
        for (int i = 0; i < Rainbow.Length; i++)
        {
            float radius = 560 - i * 27;
            SKPath band = Built(path => path.AddArc(Centred(x, y, radius * 2, radius * 2), 180, 180));
            // The colour holds almost steady down to .45 of the gradient and then fades to nothing
            // at the feet.
            canvas.Line(band, 28, Down(Rainbow[i].Fade(.95f), Rainbow[i].Fade(.85f), Rainbow[i].Fade(0)).At(0, .45f, 1));
        }
        // A bright line of radius 566 lies on the outermost band, which reaches from 546 to 574.
        SKPath edge = Built(path => path.AddArc(Centred(x, y, 1132, 1132), 180, 180));
        canvas.Line(edge, 5, Down(White.Fade(.85f), White.Fade(0)));
    }

    static void Confetti(this SKCanvas canvas)
    {
        // A fixed seed repeats the same confetti. Place, scale and turn are drawn from it in this
        // order, so swapping the calls scatters the pieces anew.
        var random = new Random(15);
        for (int i = 0; i < 110; i++)
        {
            (float x, float y) = (random.NextSingle() * 1080, 120 + random.NextSingle() * 1240);
            // Place, scale and turn sit in the canvas until the end of this turn of the loop,
            // which is why the piece itself is drawn around 0, 0.
            using var place = canvas.At(x, y, .7f + random.NextSingle() * .7f, random.Next(360));
            canvas.Fill(Round(Centred(0, 0, 24, 12), 3), Rainbow[i % Rainbow.Length].Lighter(.15f).Fade(.9f));
        }
    }
}
