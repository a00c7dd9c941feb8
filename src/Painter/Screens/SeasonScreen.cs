/*
 * Paints nine steps of a season, with a reward on either side of a rail. Draw puts the rail down
 * first, then for each step the connecting bar, both cells and the step's sign, and lays header
 * and fade over it all at the end. The constants tie the parts together: Top and StepHeight place
 * steps and rail alike, and Reached decides which steps look reached. Cell draws both sides,
 * mirrored by its ticket flag.
 */
namespace Fortress.Painter.Screens;

/// <summary>The season track: the free row on the right, the row of the ticket on the left, steps between them.</summary>
public static class SeasonScreen
{
    const int FirstStep = 13;
    const int Reached = 16;
    /// <summary>
    /// The middle of the first step, not its upper edge; cells begin 76 above it.
    /// </summary>
    const float Top = 556;
    const float StepHeight = 172;

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#4A1E86", "#170C40");
        canvas.Rail();
        // Both dictionaries are read by step number, so each needs an entry for 13 to 21. A
        // missing one would throw at the lookup in the loop.
        Dictionary<int, Reward> free = Reward.OfSeason(ticket: false);
        Dictionary<int, Reward> ticket = Reward.OfSeason(ticket: true);
        for (int step = FirstStep; step < FirstStep + 9; step++)
        {
            float y = Top + (step - FirstStep) * StepHeight;
            // Steps 13 and 14 are claimed, 15 and 16 ready, and from 17 on locked. The bound of 14
            // is written here, apart from Reached, so look at both when the score moves.
            Claim claim = step <= 14 ? Claim.Claimed : step <= Reached ? Claim.Ready : Claim.Locked;
            // The bar runs from 452 to 628 and so reaches 12 under each cell. It must be drawn
            // before them, and before the sign of the step that covers its middle.
            canvas.Fill(Box(452, y - 5, 176, 10), step <= Reached ? Down("#FFF0A6", "#E8901A") : Down("#2A2A6E", "#12123C"));
            canvas.Cell(Box(616, y - 76, 440, 152), free[step], claim, ticket: false);
            canvas.Cell(Box(24, y - 76, 440, 152), ticket[step], claim, ticket: true);
            canvas.Step(y, step);
        }
        canvas.Header();
        canvas.FadeOut();
    }

    /// <summary>The rail is golden as far as the score goes.</summary>
    static void Rail(this SKCanvas canvas)
    {
        // The factor counts steps from the first one: 556 + 172 * 3.53 is about 1163, between step
        // 16 at 1072 and step 17 at 1244. It isn't derived from Reached and has to stay between
        // that step and the next.
        float score = Top + StepHeight * 3.53f;
        canvas.SeasonRail(Box(518, 480, 44, 1500), reached: false);
        // The golden piece lies over the dark rail with the same left edge and top, and just ends
        // earlier, at the score.
        canvas.SeasonRail(Box(518, 480, 44, score - 480), reached: true);
        canvas.Glow(540, score, 70, Gold, .9f);
    }

    static void Step(this SKCanvas canvas, float y, int step)
    {
        bool reached = step <= Reached;
        canvas.SeasonStep(540, y, reached);
        canvas.Write($"{step}", 540, y, Number(42, 3.5f) with { Colour = reached ? White : SecondText });
    }

    /// <summary>One reward: its picture on the outer side, amount and name towards the rail.</summary>
    static void Cell(this SKCanvas canvas, SKRect box, Reward reward, Claim claim, bool ticket)
    {
        // The ticket's side is the mirror of the free side. For the box from 616 to 1056 the
        // picture stands at 964 and the text at 759; for 24 to 464 they stand at 116 and 321.
        float pictureX = ticket ? box.Left + 92 : box.Right - 92;
        float textX = ticket ? box.Right - 143 : box.Left + 143;
        float widest = box.Width - 196;
        SKPath cell = canvas.RewardGround(box, claim, ticket, pictureX);
        canvas.RewardPicture(reward, pictureX, box.MidY, box.Height * .68f);

        string amount = RewardArt.AmountOf(reward);
        TextStyle number = Number(54, 4.5f) with { Letters = AmountLetters };
        // The button takes the lower half of a ready cell, so there is room for one line: the
        // amount, or the name if the amount is empty. Other cells show both, or the name alone
        // near the middle.
        if (claim == Claim.Ready)
        {
            if (amount.Length > 0)
                canvas.Write(amount, textX, box.MidY - 34, number);
            else
                canvas.Write(RewardArt.NameOf(reward), textX, box.MidY - 34, Number(30), widest);
            canvas.Button(Box(textX - 104, box.MidY - 4, 208, 66), Tone.Green, "بگیر", 42, lip: 8, radius: 20);
        }
        else if (amount.Length > 0)
        {
            canvas.Write(amount, textX, box.MidY - 18, number);
            canvas.Write(RewardArt.NameOf(reward), textX, box.MidY + 34,
                Label(27, 2) with { Colour = ticket ? VioletText : SecondText }, widest);
        }
        else
        {
            canvas.Write(RewardArt.NameOf(reward), textX, box.MidY + 10, Number(31), widest);
        }

        // The frame follows the path that RewardGround returned and comes after picture and text,
        // so that its edge stays on top.
        canvas.RewardFrame(cell, claim, ticket);
        // The sign sits in the corner next to the rail, away from the picture. A ready cell gets
        // none, as its button already tells the state.
        float cornerX = ticket ? box.Right - 40 : box.Left + 40;
        if (claim == Claim.Claimed)
            canvas.Tick(cornerX, box.Top + 36, 27);
        else if (claim == Claim.Locked)
            canvas.Padlock(cornerX, box.Top + 36, 46);
    }

    static void Header(this SKCanvas canvas)
    {
        canvas.HeaderBand("فصل تاج و آتش", 480, 640, Down("#7A2FB0", "#4A1A82", "#2C0F5E"));
        canvas.Chip(Box(330, 204, 236, 56), "12 روز مانده", 31, Turquoise, "stopwatch");
        canvas.SeasonStar(984, 312, 51);
        // Share and text are given separately: 248 / 450f fills about .55 of the bar. The golden
        // end of the rail is set in Rail and doesn't follow from this.
        canvas.Bar(Box(330, 286, 590, 56), 248 / 450f, Tone.Gold, "248/450", 42);
        canvas.Write("امتیاز فصل", 916, 256, Label(32) with { Align = Align.Right, Colour = VioletText });

        SKRect ticket = Box(36, 238, 250, 128);
        canvas.TicketPlate(ticket);
        canvas.Write("بلیت فعال", ticket.MidX, ticket.Bottom - 28, Title(32) with { Colour = White, Edge = GoldInk });
        canvas.Tick(ticket.Left + 18, ticket.Top + 18, 28);

        canvas.RowHead(Box(616, 398, 440, 62), Tone.Blue, "رایگان");
        canvas.RowHead(Box(24, 398, 440, 62), Tone.Gold, "بلیت فصل");
        canvas.Relief("ticket", Box(372, 407, 46, 44), Cream, 3);
    }

    static void RowHead(this SKCanvas canvas, SKRect box, Tone tone, string name)
    {
        canvas.WordPlate(box, tone);
        canvas.Write(name, box.MidX, box.MidY, Title(42, 4) with { Colour = White, Edge = tone.Ink });
    }
}
