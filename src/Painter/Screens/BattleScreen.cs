/*
 * Paints one frozen moment of a fight from fixed values. Rows 0 and 1 of the grid belong to the
 * defenders, rows 2 and 3 to the attackers, and Columns and Rows hold the upper left corners that
 * the card methods share. Draw works from back to front: ground and card beds, defenders, clock,
 * attackers, and then Strike, whose missile crosses the rail and must cover what lies beneath.
 * Texts, life shares and the clock are separate literals, so related ones have to be changed
 * together.
 */
namespace Fortress.Painter.Screens;

/// <summary>The middle of a battle: it is the player's turn, and one card hits another.</summary>
public static class BattleScreen
{
    const float CardWidth = 250;
    /// <summary>
    /// The columns are 313 apart and leave 102 free on either side of a picture 1080 wide.
    /// </summary>
    static readonly float[] Columns = [102, 415, 728];
    /// <summary>
    /// A card is 250 * 424 / 300 = 353.3 high, so row 1 ends near 839 and row 2 starts at 1020; the
    /// rail and clock at y 940 fit between.
    /// </summary>
    static readonly float[] Rows = [122, 486, 1020, 1384];

    static readonly SKColor Usable = Hex("#8CFF6A");
    static readonly SKColor Acting = Hex("#FFC23A");
    static readonly SKColor Hit = Hex("#FF4A3A");

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.BattleGround();
        foreach (float y in Rows)
        {
            // The bed stands out 9 on the left and right and about 8 below the card, so its rim
            // stays visible under an upright one.
            foreach (float x in Columns)
                canvas.CardBed(Box(x - 9, y + 6, CardWidth + 18, CardWidth * 424 / 300 + 2));
        }

        canvas.Defenders();
        canvas.TurnClock();
        canvas.Attackers();
        canvas.Strike();

        canvas.PlayerPlate(Box(250, 8, 580, 92), "نگهبان دژ", "13", "0", BattleArt.OpponentInk);
        canvas.PlayerPlate(Box(250, 1792, 580, 104), "شیر البرز", "14", "1", BattleArt.PlayerInk);
        canvas.IconButton(80, 1842, 46, Tone.Red, "exit-door");
        canvas.IconButton(1000, 1842, 46, Tone.Blue, "sound-on");
    }

    static void Defenders(this SKCanvas canvas)
    {
        canvas.Fighter(2, 0, "GRGN", "9", "820", "145", .82f);
        canvas.Fighter(1, 0, "MNTR", "8", "640", "118", .64f);
        canvas.Fighter(0, 0, "SNKG", "8", "710", "96", .9f);
        canvas.Fighter(1, 1, "PXRL", "9", "930", "130", 1);

        canvas.Card(Columns[2], Rows[1], CardWidth, "PIRT", new() { Level = "7", Grey = true });
        // 125 is half of CardWidth, which centres the glow and skull on the beaten card.
        canvas.Glow(Columns[2] + 125, Rows[1] + 150, 110, Hex("#F0523F"), .25f);
        canvas.RedSkull(Columns[2] + 125, Rows[1] + 150, 116);

        // Lasts until the method ends, so whatever is drawn after it leans too; the struck card
        // therefore comes last. The pivot is the middle of its slot, 227, 663.
        using var leaning = canvas.Leaning(-5, Columns[0] + 125, Rows[1] + 177);
        canvas.Card(Columns[0] - 6, Rows[1] - 8, CardWidth, "CYR",
            new() { Level = "8", Health = "236", Power = "104", Life = .22f, Glow = Hit });
    }

    /// <summary>
    /// Column 1 of row 2 is left out here because Strike draws the acting card there.
    /// </summary>
    static void Attackers(this SKCanvas canvas)
    {
        canvas.Fighter(2, 2, "ZUS", "8", "690", "160", .77f, Usable);
        canvas.Fighter(0, 2, "SAMR", "7", "540", "142", .58f, Usable);
        canvas.Fighter(2, 3, "MGCN", "8", "860", "128", .95f, Usable);
        canvas.Fighter(0, 3, "ELG", "7", "480", "120", .66f, Usable);

        // This one has acted already and waits for the next round.
        canvas.Fighter(1, 3, "SRN", "6", "410", "88", .7f);
        // Scales by 250 / 300, so the outline and the hourglass can be given in the card's own
        // measure of 300 wide. It holds to the end of the method, so upright cards have to be
        // drawn before it.
        using var place = canvas.At(Columns[1], Rows[3], CardWidth / 300);
        canvas.Fill(CardArt.Attack.Outer, Night9.Fade(.55f));
        canvas.Relief("sands-of-time", Box(104, 130, 92, 120), PaleBlue, 6);
    }

    /// <summary>
    /// Takes the column before the row. The life share, from 0 to 1, is passed apart from the
    /// health text and is not worked out from it.
    /// </summary>
    static void Fighter(this SKCanvas canvas, int column, int row, string code, string level,
        string health, string power, float life, SKColor? glow = null) =>
        canvas.Card(Columns[column], Rows[row], CardWidth, code,
            new() { Level = level, Health = health, Power = power, Life = life, Glow = glow });

    /// <summary>The acting card leans towards its target; the missile has just arrived there.</summary>
    static void Strike(this SKCanvas canvas)
    {
        canvas.Glow(540, 1190, 330, Hex("#FFB23E"), .5f);
        canvas.Trail(new(520, 1120), new(230, 742), -120, 34, Blaze.Fire);
        // The lean ends with this block, so the burst and the damage number stay upright and lie
        // over the card.
        using (canvas.Leaning(-8, 540, 1200))
        {
            canvas.Card(Columns[1] - 20, Rows[2] - 8, CardWidth * 1.15f, "FRDG",
                new() { Level = "9", Health = "780", Power = "175", Life = .86f, Lifted = true, Glow = Acting });
        }
        canvas.Burst(222, 722, 80, Blaze.Fire);
        // Repeats the Power of 175 given to the acting card above.
        canvas.Write("-175", 226, 552,
            Number(104, 8) with { Edge = Hex("#6A0A14"), Letters = Hex("#FFFFFF", "#FFF0A0", "#FF9A3A") });
        canvas.Sparks(Box(60, 500, 420, 420), 26, Hex("#FFB84A"), 3);
    }

    /// <summary>The rail between the sides, with the seconds that are left of the turn.</summary>
    static void TurnClock(this SKCanvas canvas)
    {
        canvas.Rail();
        canvas.Clock(540, 940);
        // The f keeps the share at .6, since 9 / 15 in integers would be 0. The 9 is written again
        // as text in the next step.
        canvas.ClockRing(540, 940, 9 / 15f, Usable, Down("#D8FF9A", "#4FD65A"));
        canvas.Write("9", 540, 940, Number(84, 4) with { Colour = White });

        canvas.Write("نوبت تو", 812, 940, Title(50, 4) with { Colour = Hex("#D8FFB0") });
        canvas.Write("دور 4 از 15", 150, 940, Title(38));
    }

    static void PlayerPlate(this SKCanvas canvas, SKRect box, string name, string level, string kills, Ink ink)
    {
        canvas.NamePlate(box, ink);
        canvas.LevelStar(box.Right - 58, box.MidY, box.Height * .48f, level);
        canvas.Write(name, box.Right - 120, box.MidY - 20, Number(37) with { Align = Align.Right });
        // The stars stand at a fixed x instead of one taken from the box, which works because both
        // plates start at x 250.
        canvas.RatingStars(366, box.MidY, 0, 30);
        canvas.Skull(box.Right - 136, box.MidY + 24, 16);
        canvas.Write(kills, box.Right - 174, box.MidY + 25, Number(32, 2.5f));
    }
}
