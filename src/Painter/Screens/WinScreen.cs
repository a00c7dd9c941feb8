/*
 * Paints the page of a won battle with fixed sample values. The order of calls is the order of
 * depth: hall, beams and confetti lie behind the result, and the twinkles and the ribbon come
 * after the chest, so that they lie over it.
 */
namespace Fortress.Painter.Screens;

/// <summary>A won battle: three stars, a chest and the rewards.</summary>
public static class WinScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.VictoryHall();
        canvas.Sunbeams(540, 760, 1700, 24, Sunlight, .8f, .05f);
        canvas.Confetti();
        canvas.Result("پیروزی!", won: true, stars: 3, kills: 6, otherStars: 1, otherKills: 3);

        canvas.Chest(540, 1216, 460, Rarity.Scarce);
        canvas.Twinkle(300, 900, 44, PaleGold);
        canvas.Twinkle(800, 860, 56, PaleGold);
        canvas.Twinkle(760, 1170, 30, PaleGold);
        canvas.Twinkle(330, 1130, 26, PaleGold);
        canvas.Ribbon(540, 1262, 480, 84, "صندوقچه کمیاب", Tone.Purple, 50);

        canvas.RewardBox(Box(736, 1346, 286, 214), TreasureArt.Coin, "+45", "سکه");
        canvas.RewardBox(Box(414, 1346, 286, 214), TreasureArt.Cup, "+30", "جام");
        canvas.RewardBox(Box(92, 1346, 286, 214), MedalArt.SeasonStar, "+6", "امتیاز فصل");
        canvas.ContinueButton(1636);
    }

    static void Confetti(this SKCanvas canvas)
    {
        // The fixed seed gives the same confetti on every run. Each piece takes its numbers from
        // this one sequence, so adding, dropping or reordering a call changes all that follow.
        var random = new Random(11);
        SKColor[] colours = Hex("#FFC93F", "#3BD6C6", "#F7654B", "#A86BFA", "#7BDB45");
        for (int i = 0; i < 90; i++)
        {
            // Disposed at the end of each turn, so that shift, rotation and scale don't add up
            // from piece to piece.
            using var place = canvas.At(random.NextSingle() * 1080, random.NextSingle() * 1500);
            float size = 8 + 12 * random.NextSingle();
            SKColor colour = colours[random.Next(colours.Length)];
            canvas.RotateDegrees(random.Next(360));
            canvas.Scale(1, .35f + .6f * random.NextSingle());
            // The dark piece has the full height and the bright one covers the upper 55%, which
            // leaves a shaded lower edge. With size 10, dark runs from -5 to 5 and bright from -5
            // to .5.
            canvas.Fill(Box(-size, -size / 2, size * 2, size), colour.Darker(.3f));
            canvas.Fill(Box(-size, -size / 2, size * 2, size * .55f), colour);
        }
    }
}
