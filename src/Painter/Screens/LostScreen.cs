/*
 * Paints a fixed defeat from back to front: hall, ash, result, shield, the cups lost and the
 * button. Ash comes before the result so that no speck lies over it.
 */
namespace Fortress.Painter.Screens;

/// <summary>A lost battle: cold light, ash and the broken shield.</summary>
public static class LostScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.DefeatHall();
        canvas.Ash();
        canvas.Result("شکست!", won: false, stars: 1, kills: 3, otherStars: 3, otherKills: 6);
        canvas.BrokenShield(540, 1062, .66f);
        canvas.RewardBox(Box(397, 1376, 286, 214), TreasureArt.Cup, "-10", "جام", LossLetters);
        canvas.ContinueButton(1652);
    }

    static void Ash(this SKCanvas canvas)
    {
        // The fixed seed gives the same ash on each drawing; another call to random in the loop
        // would move the specks.
        var random = new Random(8);
        for (int i = 0; i < 90; i++)
        {
            (float x, float y) = (random.NextSingle() * 1080, random.NextSingle() * 1600);
            // Squaring favours small specks: .5 gives 2.5, while the largest stay just under 5.5.
            float size = 1.5f + 4 * MathF.Pow(random.NextSingle(), 2);
            bool ember = i % 6 == 0;
            if (ember)
                canvas.Glow(x, y, size * 5, Hex("#FF8A4A"), .5f);
            canvas.Fill(Circle(x, y, size), ember ? "#FFC08A" : Hex("#B8C6F0").Fade(.4f));
        }
    }
}
