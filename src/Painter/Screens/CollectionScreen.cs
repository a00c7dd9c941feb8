/*
 * Draws two lists of the card room, flags and badges, in the same surroundings. Both methods paint
 * the ground, then their tiles, and call Frame last, so that its head, tabs, menu and top bar lie
 * over the list. The number given to Frame is the index of the open tab in Lists.
 */
namespace Fortress.Painter.Screens;

/// <summary>Lists in the card room that are still to come: flags and badges, and the tabs of all.</summary>
public static class CollectionScreen
{
    /// <summary>
    /// The order fixes the tabs from right to left and the numbers the pages pass to Frame: 2 for
    /// flags, 4 for badges.
    /// </summary>
    static readonly (string Icon, string Name)[] Lists =
        [("card-random", "روکش"), ("card-pickup", "اَبَر کارت"), ("knight-banner", "پرچم"), ("wax-seal", "استیکر"), ("achievement", "نشان")];

    /// <summary>The player's flags; the one that flies has a tick.</summary>
    public static void DrawFlags(SKCanvas canvas)
    {
        canvas.Ground();
        (string Emblem, string Name)[] flags =
            [("SwordsManCard_Flag", "پرچم شمشیرزن"), ("KingPalace_Flag", "پرچم کاخ پادشاه"), ("MissileLaunch_Flag", "پرچم پرتاب موشک")];
        for (int i = 0; i < flags.Length; i++)
        {
            SKRect box = Place(i);
            // One test drives the lit tile, the letters and the tick, so they cannot disagree.
            bool flies = i == 1;
            canvas.ChoiceTile(box, flies);
            canvas.Flag(box.MidX, box.Top + 62, 256, 412, Emblem.Decoration(flags[i].Emblem));
            canvas.Write(flags[i].Name, box.MidX, box.Bottom - 62, Number(46, 4) with { Letters = flies ? AmountLetters : null }, 440);
            if (flies)
                canvas.Tick(box.Left + 40, box.Top + 40, 40);
        }
        canvas.Frame(2);
    }

    /// <summary>Badges with their tiers; those still to be earned are grey.</summary>
    public static void DrawBadges(SKCanvas canvas)
    {
        canvas.Ground();
        // Entry i is the tier reached in achievement i of the table, which therefore needs at
        // least as many achievements as there are tiers here. Zero means not yet earned.
        int[] tiers = [1, 3, 2, 2, 3, 3, 4, 1, 2, 1, 0, 1];
        for (int i = 0; i < tiers.Length; i++)
        {
            var badge = Tables.Badges.Achievements[i];
            // Three in a row from the right: badge 10 has column 1 and row 3, so it stands at 378,
            // 1384.
            SKRect box = Box(724 - i % 3 * 346, 436 + i / 3 * 316, 328, 300);
            bool earned = tiers[i] > 0;
            SKPath tile = canvas.Plate(box, 34, earned ? Down("#3E64CC", "#22408F", "#101A4C") : Down("#26356E", "#141C48"));
            using (canvas.Within(tile))
                canvas.Rays(box.MidX, box.Top + 126, 240, 16, White, earned ? .16f : .05f);
            canvas.Metal(tile, LapisMetal, 4, 0);
            // An unearned badge has tier 0 but borrows the picture of tier 1, shown as not earned.
            // Its title below is still read at index 0.
            canvas.Badge(box.MidX, box.Top + 118, 80, badge.Name, Math.Max(1, tiers[i]), earned);
            canvas.Write(badge.Titles[tiers[i]], box.MidX, box.Bottom - 42, Number(34, 3) with { Colour = earned ? Text : SecondText }, 296);
        }
        canvas.Frame(4);
    }

    /// <summary>
    /// Two in a row from the right; place 2 opens the second row at 552, 1084.
    /// </summary>
    static SKRect Place(int i) => Box(552 - i % 2 * 524, 440 + i / 2 * 644, 500, 620);

    static void Ground(this SKCanvas canvas) => canvas.PageGround("#1D2E78", "#0D1540");

    /// <summary>What stays while the lists scroll under it.</summary>
    static void Frame(this SKCanvas canvas, int chosen)
    {
        canvas.Fill(Box(0, 120, 1080, 286), Down("#223680", "#1A2A6C"));
        canvas.TileWork(Box(0, 130, 1080, 276), 120, Lapis3.Fade(.06f), 3);
        for (int i = 0; i < Lists.Length; i++)
        {
            bool open = i == chosen;
            // Five tabs, 208 apart and 200 wide, run from 856 down to 24.
            SKRect box = Box(856 - i * 208, 256, 200, 148);
            canvas.Tab(box, open);
            canvas.Relief(Lists[i].Icon, Centred(box.MidX, box.Top + 54, 74, 70), open ? Cream : PaleBlue, 3.5f);
            canvas.Write(Lists[i].Name, box.MidX, box.Bottom - 32,
                Title(38, 3.5f) with { Colour = open ? White : SecondText, Edge = open ? Tone.Blue.Ink : Night }, 184);
        }
        canvas.GoldLine(404);
        // A shadow of 18 under the gold line, fading to nothing, makes the list seem to pass
        // beneath the head.
        canvas.Fill(Box(0, 413, 1080, 18), Down(Night.Fade(.6f), Night.Fade(0)));
        canvas.Menu(0);
        canvas.TopBar();
    }
}
