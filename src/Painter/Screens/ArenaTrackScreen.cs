/*
 * Draws a fixed scene of the arena rewards for a player with 540 cups. Draw stacks three arena
 * panels beside a rail of stars. Arena fills one panel and hands it to RoadOfCups, which sets the
 * rewards out from right to left and asks Place how far the gold line reaches. The constants Cups,
 * Current and CupsPerArena decide what counts as reached, claimed or locked, so they have to agree
 * with each other.
 */
namespace Fortress.Painter.Screens;

/// <summary>The rewards of the arenas: the road of cups runs from right to left, the arenas from the bottom up.</summary>
public static class ArenaTrackScreen
{
    /// <summary>
    /// The counter in Draw repeats 540 as text and Rail uses 2.7, which is 540 / 200, so both must
    /// change along with this value.
    /// </summary>
    const int Cups = 540;
    /// <summary>
    /// Must be the arena that holds Cups: arena 3 covers 400 to 599, and 540 lies in it.
    /// </summary>
    const int Current = 3;
    const int CupsPerArena = 200;

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#223A92", "#0C143E");
        // Runs from the next arena down to the previous one, so higher arenas stand higher: arena
        // 4 starts at y 236, arena 3 at 848 and arena 2 at 1460, with 32 between panels that are
        // 580 high.
        for (int arena = Current + 1; arena >= Current - 1; arena--)
            canvas.Arena(Box(132, 236 + (Current + 1 - arena) * 612, 924, 580), arena);
        canvas.Rail(Box(14, 232, 104, 1670));
        canvas.HeaderBand("جایزه‌ی زمین‌ها", 200, 480);
        canvas.Counter(Box(866, 62, 196, 64), "540", TreasureArt.Cup, plus: false);
        canvas.FadeOut();
    }

    static void Arena(this SKCanvas canvas, SKRect box, int arena)
    {
        bool locked = arena > Current;
        bool current = arena == Current;
        canvas.ArenaPanel(box, current, locked);
        using (canvas.Greyed(locked))
            canvas.ArenaWindow(Box(box.Left + 12, box.Top + 12, box.Width - 24, 306), arena);

        canvas.Ribbon(box.MidX, box.Top + 322, 560, 78, ArenaArt.NameOf(arena),
            locked ? Tone.Slate : Tone.Blue, 46, current ? TitleLetters : null);
        canvas.LevelStar(box.Right - 72, box.Top + 72, 54, $"{arena}");
        if (locked)
            canvas.Padlock(box.Right - 170, box.Top + 96, 96);
        if (arena < Current)
            canvas.Tick(box.Left + 70, box.Top + 70, 40);
        // The range ends one below the next arena's start, so arena 3 shows 400 to 599. In a
        // passed arena the chip moves down from 34 to 118 to clear the tick above it.
        canvas.Chip(Box(box.Left + 34, box.Top + (arena < Current ? 118 : 34), 196, 52),
            $"{(arena - 1) * CupsPerArena} تا {arena * CupsPerArena - 1}", 30, locked ? SecondText : LightGold);
        canvas.RoadOfCups(box, arena);
    }

    static void RoadOfCups(this SKCanvas canvas, SKRect panel, int arena)
    {
        float y = panel.Top + 392;
        Reward[] rewards = Reward.OfArena(arena);
        // Places run leftwards from the first reward. With the panel's right edge at 1056 they are
        // 928, 705, 482 and so on; the step of 223 leaves 15 between cells that are 208 wide.
        float[] places = [.. Enumerable.Range(0, rewards.Length).Select(i => panel.Right - 128 - i * 223)];

        canvas.Solid(Round(Box(panel.Left + 20, y - 10, panel.Width - 40, 20), 10), Down("#050820", "#1B2758"));
        float reached = Place(panel, arena, rewards, places);
        // Place returns Right - 20 when nothing of this road is reached, which fails this test, so
        // a locked arena gets neither gold nor glow.
        if (reached < panel.Right - 21)
        {
            canvas.Fill(Round(new SKRect(reached, y - 7, panel.Right - 23, y + 7), 7), Down("#FFF0A6", "#FFC93F", "#E8901A"));
            canvas.Glow(reached, y, 40, Shine, .9f);
        }

        // Comes after the road so that the thresholds lie on top of it. A reward at exactly 540
        // cups counts as reached, because a higher From is what locks it.
        for (int i = 0; i < rewards.Length; i++)
        {
            // One reward of the current arena still waits to be claimed.
            Claim claim = rewards[i].From > Cups ? Claim.Locked : arena == Current && i == 1 ? Claim.Ready : Claim.Claimed;
            canvas.Cell(Box(places[i] - 104, y + 30, 208, 144), rewards[i], claim);

            canvas.Threshold(Centred(places[i], y, 104, 44), reached: claim != Claim.Locked);
            canvas.Write($"{rewards[i].From}", places[i], y,
                Number(30) with { Colour = White, Edge = claim == Claim.Locked ? Night9 : GoldInk });
        }
    }

    /// <summary>Where the player's cups lie on the road: between two thresholds, or at one of its ends.</summary>
    static float Place(SKRect panel, int arena, Reward[] rewards, float[] places)
    {
        (float x, int cups) = (panel.Right - 20, (arena - 1) * CupsPerArena);
        // Guards the loop below: from here on Cups is greater than cups, so the divisor there
        // stays above zero.
        if (Cups <= cups)
            return x;

        for (int i = 0; i < rewards.Length; i++)
        {
            // Interpolates between the last threshold passed and this one, which needs rewards in
            // rising order of From. Between 500 cups at x 705 and 600 at x 482, 540 cups give 705
            // - 223 * 40 / 100 = 615.8.
            if (Cups <= rewards[i].From)
                return x + (places[i] - x) * (Cups - cups) / (rewards[i].From - cups);
            (x, cups) = (places[i], rewards[i].From);
        }
        // With the last threshold passed, the road is filled to its left end.
        return panel.Left + 20;
    }

    static void Cell(this SKCanvas canvas, SKRect box, Reward reward, Claim claim)
    {
        // The path returned here is used again by RewardFrame, which has to follow the picture and
        // the amount so that the frame lies over them.
        SKPath cell = canvas.RewardGround(box, claim, ticket: false, box.MidX);
        bool chest = reward.Kind == RewardKind.Chest;
        // The grey ends with the picture, so the amount, frame and padlock of a locked reward keep
        // their colours.
        using (canvas.Greyed(claim == Claim.Locked))
            canvas.RewardPicture(reward, box.MidX, chest ? box.MidY : box.MidY - 12, chest ? 104 : 90);
        string amount = RewardArt.AmountOf(reward);
        canvas.Write(amount, box.MidX, box.Bottom - 26, Number(38, 4.5f) with { Letters = claim == Claim.Ready ? AmountLetters : null });
        canvas.RewardFrame(cell, claim, ticket: false);
        if (claim == Claim.Claimed)
            canvas.Tick(box.MidX, box.MidY, 34);
        else if (claim == Claim.Locked)
            canvas.Padlock(box.Left + 26, box.Top + 26, 42);
    }

    /// <summary>All 25 arenas in one look.</summary>
    static void Rail(this SKCanvas canvas, SKRect box)
    {
        canvas.ArenaRail(box);

        const float Step = 65.6f;
        float foot = box.Bottom - 50;
        // Arena n sits n - 1 steps above the foot, so 2.7 steps end between the stars of arenas 3
        // and 4, in proportion to 540 cups at 200 per arena.
        canvas.Fill(Round(new SKRect(59, foot - 2.7f * Step, 73, foot), 7), DeepGold);
        for (int arena = 1; arena <= 25; arena++)
        {
            // With the foot at 1852, arena 1 lies there and arena 25 at 1852 - 24 * 65.6 = 277.6.
            float y = foot - (arena - 1) * Step;
            bool reached = arena <= Current;
            if (arena == Current)
            {
                canvas.Glow(66, y, 80, Shine, .8f);
                canvas.LevelStar(66, y, 44, $"{arena}");
            }
            else
            {
                canvas.ArenaStar(66, y, reached);
                canvas.Write($"{arena}", 66, y,
                    Number(26, 2.5f) with { Colour = reached ? White : SecondText, Edge = reached ? GoldInk : Night9 });
            }
        }
    }
}
