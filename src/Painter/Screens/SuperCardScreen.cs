/*
 * Paints four pictures of one flow: using super cards, choosing a card, confirming the amount and
 * watching it arrive. DrawUse lies over the collection screen and DrawConfirm over DrawList, so a
 * change to the list shows in the confirmation too. Kind colours the super cards in the use,
 * confirm and add pictures, while Targets feeds the list through Tile. The amounts in DrawConfirm
 * and DrawAdd are written out by hand and have to agree with the first target, ECHD.
 */
namespace Fortress.Painter.Screens;

/// <summary>Super cards on their way into a card: the kind, the list of its cards, the question, and the moment itself.</summary>
public static class SuperCardScreen
{
    /// <summary>
    /// Shown both on the plate of DrawUse and in the header of DrawList.
    /// </summary>
    const int Stock = 48;
    static readonly Rarity Kind = Rarity.Epic;

    /// <summary>A card of the list. Level 0 is not owned, 18 the highest.</summary>
    sealed record Target(string Code, int Level = 0, int Have = 0, int Need = 0)
    {
        /// <summary>
        /// False for a card that is not owned, is at the highest level or has enough copies
        /// already: 84 of 120 takes, 80 of 80 and 45 of 40 do not. Tile picks its colours by this.
        /// </summary>
        public bool Takes => Level is > 0 and < 18 && Have < Need;
    }

    /// <summary>The beginning of the list of epic cards, in its fixed order.</summary>
    static readonly Target[] Targets =
    [
        new("ECHD", 6, 84, 120), new("STR", 4, 18, 40), new("CRBS", 5, 80, 80), new("SPX", 6, 31, 120), new("PRGIRL", 3, 6, 15),
        new("PNX", 5, 57, 80), new("GR"), new("DVRK", 2, 4, 10), new("SNKG"), new("WTOL", 18), new("BOMB", 4, 22, 40),
        new("DR", 7, 166, 200), new("NRS", 4, 45, 40), new("CBY"), new("SPGD", 3, 9, 15), new("CRPR", 1, 2, 5),
    ];

    /// <summary>One kind of super cards and how many there are.</summary>
    public static void DrawUse(SKCanvas canvas)
    {
        CollectionScreen.DrawSuperCards(canvas);
        SKRect box = Box(70, 300, 940, 1340);
        canvas.Window(box, "اَبَر کارت", tone: Tone.Purple);

        SKPath field = Round(Box(118, 400, 844, 640), 40);
        // Haze, rays and sparks are wider than the field and are held inside it while this block
        // is open. The edge is drawn after the block, so that it is not cut.
        using (canvas.Within(field))
        {
            canvas.Fill(field, Down("#A86BFA", "#5A22B8", "#220A58"));
            canvas.Haze(540, 700, 460, Hex("#E9C8FF"), .7f);
            canvas.Sunbeams(540, 700, 800, 20, Sunlight, .8f);
            canvas.Sparks(field.Bounds, 40, Kind.Colour, 4);
        }
        canvas.Sunk(field, 8, .5f, 8);
        canvas.Line(field, 3, Hex("#E9C8FF").Fade(.6f));
        canvas.Fan(540, 706, 330, Kind);

        canvas.ValuePlate(Box(552, 1078, 410, 116), Kind.PersianName, Hex("#FFFFFF", "#E9C8FF"));
        canvas.ValuePlate(Box(118, 1078, 410, 116), $"{Stock}/950", AmountLetters);
        canvas.Write("از ابر کارت استفاده کن تا به پیشرفت ارتقاء", 540, 1254, Running(40, 2) with { Colour = BodyText }, 840);
        canvas.Write("هر کدام از کارت ها اضافه کنی!", 540, 1312, Running(40, 2) with { Colour = BodyText }, 840);

        SKRect face = canvas.MainButton(Box(240, 1402, 600, 170), Tone.Green);
        canvas.Write("استفاده", face.MidX, face.MidY, Title(98, 5) with { Colour = White, Edge = Tone.Green.Ink });
    }

    /// <summary>All cards of the kind; those that take nothing are grey.</summary>
    public static void DrawList(SKCanvas canvas)
    {
        canvas.PageGround("#3A1C78", "#140A3C");
        // Two to a row, from the right: target 3 lands at x = 552 - 524 = 28, y = 236 + 226 = 462.
        // The sixteen targets make eight rows, the last from 1818 to 2024, so the list runs off a
        // picture 1920 high.
        for (int i = 0; i < Targets.Length; i++)
            canvas.Tile(Box(552 - i % 2 * 524, 236 + i / 2 * 226, 500, 206), Targets[i]);
        canvas.FadeOut();
        canvas.HeaderBand($"افزودن {Stock} ابر کارت", 200, 660, Down("#8A4BD8", "#3A1488"));
    }

    /// <summary>How many go into the chosen card: what it lacks, or all there are.</summary>
    public static void DrawConfirm(SKCanvas canvas)
    {
        DrawList(canvas);
        canvas.Window(Box(70, 430, 940, 1060), "اَبَر کارت", tone: Tone.Purple);
        canvas.Rays(316, 790, 380, 16, Kind.Colour, .35f);
        canvas.Glow(316, 790, 300, Kind.Colour, .5f);

        using (canvas.Leaning(5, 764, 790))
            canvas.SuperCard(764, 790, 270, Kind);
        // What the card lacks is 120 - 84 = 36, which is less than the stock of 48, so the whole
        // gap can be filled.
        canvas.Write("×36", 842, 946, Number(104, 8) with { Letters = AmountLetters });
        canvas.Flight(new(604, 716), new(540, 640), new(452, 752), 44);
        canvas.Card(166, 584, 290, "ECHD", new() { Level = "6", Lifted = true });

        // The f keeps the fraction, since 84 / 120 in whole numbers is 0. The ghost stands at 1
        // because (84 + 36) / 120 = 1.
        canvas.Bar(Box(130, 1058, 820, 72), 84 / 120f, Tone.Blue, "84/120", 54, ghost: 1);
        canvas.UpgradeArrow(130, 1094, Tone.Green);
        canvas.Write("36 ابر کارت به این کارت اضافه بشه؟", 540, 1194, Label(46, 3), 840);

        SKRect face = canvas.MainButton(Box(240, 1266, 600, 164), Tone.Green);
        canvas.SuperCard(face.MidX + 98, face.MidY, 82, Kind);
        canvas.Write("+36", face.MidX - 48, face.MidY, Number(100, 7) with { Colour = White, Edge = Tone.Green.Ink });
    }

    /// <summary>Up to five super cards fall into the card while its copies are counted up.</summary>
    public static void DrawAdd(SKCanvas canvas)
    {
        canvas.Hall(540, 960, "#F0C8FF", "#9A4BE8", "#3A1488", "#16083E");
        canvas.Sunbeams(540, 960, 1700, 24, Sunlight, .7f, .05f);
        canvas.Beam(540, 1180, 160, 300, 1000, Hex("#E9C8FF"), .5f);
        canvas.Haze(540, 960, 420, Hex("#FFE9FF"), .6f);
        canvas.Sparks(Box(60, 180, 960, 1200), 90, Kind.Colour, 8, 1.8f, 7);

        for (int i = 0; i < 5; i++)
        {
            // Side runs 2, 1, 0, -1, -2, so the cards go from right to left on an arch: x is 932,
            // 736, 540, 344, 148 and y is 514, 436, 410, 436, 514. The square lowers the outer
            // cards more than the inner ones.
            float side = 2 - i;
            (float x, float y) = (540 + side * 196, 410 + MathF.Abs(side) * MathF.Abs(side) * 26);
            // The trail narrows in towards the top of the big card. It is drawn before the lean,
            // as its ends are already in picture coordinates.
            canvas.Line(x - side * 8, y + 130, 540 + side * 96, 690, 26, Down(Hex("#F3DEFF").Fade(.75f), Hex("#F3DEFF").Fade(0)), 10);
            // Undone at the end of each turn of the loop; otherwise the leans would add up from
            // card to card.
            using var lean = canvas.Leaning(side * 9, x, y);
            canvas.SuperCard(x, y, 172, Kind);
        }
        // Comes after the trails, so that it covers their lower ends.
        canvas.Card(334, 690, 412, "ECHD", new() { Level = "6", Lifted = true, Glow = Hex("#E3B0FF") });
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(350, 720, 56), (742, 700, 64), (540, 668, 44), (300, 1010, 34), (790, 1060, 40)])
            canvas.Twinkle(x, y, size, Hex("#FFF0FF"));

        canvas.Ribbon(540, 150, 640, 128, "اکیدنا", Tone.Purple, 84, TitleLetters);
        canvas.Panel(Box(90, 1370, 900, 190), 48, Down("#4A2AA0", "#160A48"), 7);
        canvas.Bar(Box(130, 1428, 772, 74), 107 / 120f, Tone.Blue, "107/120", 56);
        canvas.Glow(920, 1464, 70, Tone.Blue.Glow, .5f);
        // Position and scale are set here, so the arrow itself is drawn at 0, 0.
        using (canvas.At(918, 1466, 1.7f))
            canvas.UpgradeArrow(0, 0, Tone.Blue);
        canvas.ContinueButton(1660);
    }

    static void Tile(this SKCanvas canvas, SKRect box, Target target)
    {
        Card card = Card.Of(target.Code);
        // The greying ends before the name and the bar, which choose their own muted colours by
        // Takes.
        using (canvas.Greyed(!target.Takes))
        {
            SKPath tile = canvas.Plate(box, 30, target.Takes ? Down("#8F56EA", "#5524A8", "#260C60") : Down("#54608A", "#2A3458", "#141A34"), 60);
            canvas.Metal(tile, target.Takes ? VioletMetal : LapisMetal, target.Takes ? 5 : 3.5f, 0);
            canvas.SmallCard(Box(box.Right - 172, box.Top + 20, 152, 166), card.Code, $"{target.Level}");
        }
        if (!target.Takes)
            canvas.Fill(Round(box, 30), Night9.Fade(.38f));

        float left = box.Left + 24;
        canvas.Write(card.Name, box.Right - 196, box.Top + 62, Number(38, 3) with
        {
            Align = Align.Right,
            Colour = target.Takes ? White : SecondText,
        }, 272);
        // Level 0 has a Need of 0 and gets its own case, which avoids dividing by zero; level 18
        // shows a full bar. Otherwise 84 of 120 gives .7, and 45 of 40 is capped at 1 while the
        // text still reads 45/40.
        SKRect bar = Box(left + 26, box.Bottom - 84, 252, 46);
        (string text, float share) = target.Level switch
        {
            0 => ("0/0", 0f),
            18 => ("سطح نهایی", 1f),
            _ => ($"{target.Have}/{target.Need}", Math.Min(1, target.Have / (float)target.Need)),
        };
        canvas.Bar(bar, share, target.Takes ? Tone.Blue : Tone.Slate, text, 36);
        canvas.UpgradeArrow(bar.Left, bar.MidY, target.Takes ? Tone.Blue : Tone.Slate);
    }

    /// <summary>Three super cards, the middle one in front.</summary>
    static void Fan(this SKCanvas canvas, float x, float y, float width, Rarity rarity)
    {
        canvas.Fill(Oval(x, y + width * .78f, width * .9f, 26), Night9.Fade(.5f), 14);
        // The side cards go first, so that the middle one covers their inner edges. They lean
        // around a point below the fan and spread at the top like a hand of cards.
        foreach (int side in (int[])[-1, 1])
        {
            using var lean = canvas.Leaning(side * 13, x, y + width);
            canvas.SuperCard(x + side * width * .36f, y + 14, width * .9f, rarity);
        }
        canvas.SuperCard(x, y, width, rarity);
    }

    static void ValuePlate(this SKCanvas canvas, SKRect box, string text, SKColor[] letters)
    {
        SKPath plate = Round(box, 34);
        canvas.Well(plate, Down("#0A1038", "#1C2C74"), 6, outline: 6);
        canvas.Metal(plate, Gold, 4, 0);
        canvas.Write(text, box.MidX, box.MidY, Number(66, 5) with { Letters = letters }, box.Width - 40);
    }
}
