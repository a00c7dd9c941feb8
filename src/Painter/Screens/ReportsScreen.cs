/*
 * Paints four fixed battle reports below each other, with the header, the tabs and the fade laid
 * over them at the end. Row turns the result into word, colours and look, then fills the box from
 * the right: seal, opponent and age, score, cups. Score draws the stars and kills of both sides,
 * and Strip is used twice, for the player's own deck and for the other one.
 */
namespace Fortress.Painter.Screens;

/// <summary>The last battles: result, opponent, stars, and both decks as strips of small cards.</summary>
public static class ReportsScreen
{
    enum Result { Won, Lost, Equal }

    /// <summary>
    /// Result, kills, stars and cups are independent entries; nothing checks that they fit
    /// together, so a new report has to be consistent in itself.
    /// </summary>
    sealed record Report(string Opponent, string Age, Result Result, int Kills, int OtherKills,
        int Stars, int OtherStars, string Cups, string[] Deck);

    /// <summary>
    /// Shown in the upper strip of each report, whereas the lower strip takes the deck stored in
    /// the report.
    /// </summary>
    static readonly string[] OwnDeck = ["ZUS", "FRDG", "MGCN", "SAMR", "SRN", "ELG"];

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#223A92", "#0C143E");
        Report[] reports =
        [
            new("آریوبرزن", "12 دقیقه پیش", Result.Won, 6, 3, 3, 1, "+30", ["GRGN", "MNTR", "SNKG", "PXRL", "PIRT", "CYR"]),
            new("ماه‌پیشونی", "3 ساعت پیش", Result.Lost, 3, 6, 1, 3, "-10", ["PGSS", "GR", "CDSW", "SPX", "PIRT", "MNTR"]),
            new("DarkFox", "دیروز", Result.Won, 6, 5, 3, 2, "+30", ["TRHS", "SNKG", "PNX", "ANA", "WBLK", "CHMR"]),
            new("شیردل", "2 روز پیش", Result.Equal, 4, 4, 2, 2, "0", ["GR", "ADSDR", "IBVK", "MNTR", "RMSO", "STR"]),
        ];
        // The rows start at 344, 748, 1152 and 1556.
        for (int i = 0; i < reports.Length; i++)
            canvas.Row(344 + i * 404, reports[i]);
        canvas.HeaderBand("گزارش نبردها", 312, 620);
        canvas.TwoTabs(214, "حمله‌های من", "دفاع‌های من", true, "crossed-swords", "checked-shield");
        canvas.FadeOut(1830);
    }

    /// <summary>
    /// The last case of the switch takes Equal and whatever might be added to Result later. It
    /// hands over no letter colours, so the cups are written with White alone.
    /// </summary>
    static void Row(this SKCanvas canvas, float top, Report report)
    {
        (string word, Tone tone, RowLook emblem, SKColor[]? cupLetters) = report.Result switch
        {
            Result.Won => ("بُرد", Tone.Green, RowLook.Won, GainLetters),
            Result.Lost => ("باخت", Tone.Red, RowLook.Lost, LossLetters),
            _ => ("مساوی", Tone.Slate, RowLook.Equal, (SKColor[]?)null),
        };
        // This is the Row with three arguments, not a call of the method itself. It returns the
        // box from which nearly everything below is measured.
        SKRect box = canvas.Row(24, top, emblem);
        SKRect seal = Box(box.Right - 190, box.Top + 18, 168, 68);
        canvas.WordPlate(seal, tone);
        canvas.Write(word, seal.MidX, seal.MidY, Title(48, 4) with { Colour = White, Edge = tone.Ink });

        canvas.Write(report.Opponent, box.Right - 214, box.Top + 38,
            Number(44, 3.5f) with { Align = Align.Right, AsTyped = true }, 240);
        canvas.Write(report.Age, box.Right - 214, box.Top + 78,
            Running(27, 1.5f) with { Align = Align.Right, Colour = BodyText });
        canvas.Score(box.Top + 52, report);
        canvas.Cup(box.Left + 54, box.Top + 52, 32);
        canvas.Write(report.Cups, box.Left + 96, box.Top + 52,
            Number(48, 4) with { Align = Align.Left, Colour = White, Letters = cupLetters });

        // The strips start 136 apart and their grounds are 132 high, which leaves 4 between them.
        canvas.Strip(box, box.Top + 104, "crossed-swords", Ember, OwnDeck);
        canvas.Strip(box, box.Top + 240, "checked-shield", Ice, report.Deck);
    }

    /// <summary>
    /// Both sides mirror each other around the dash at 407: kills 41 away, stars 129 away. The
    /// player's own side is on the right and has the brighter number.
    /// </summary>
    static void Score(this SKCanvas canvas, float y, Report report)
    {
        canvas.RatingStars(536, y, report.Stars, 17);
        canvas.Write($"{report.Kills}", 448, y, Number(64, 4.5f) with { Colour = White });
        canvas.Write("–", 407, y - 2, Number(40) with { Colour = LightGold });
        canvas.Write($"{report.OtherKills}", 366, y, Number(64, 4.5f) with { Colour = PaleText });
        canvas.RatingStars(278, y, report.OtherStars, 17);
    }

    static void Strip(this SKCanvas canvas, SKRect row, float top, string icon, SKColor[] ramp, string[] deck)
    {
        canvas.Fill(Round(Box(row.Left + 14, top - 4, row.Width - 28, 132), 22), Night.Fade(.42f));
        canvas.Relief(icon, Box(row.Right - 78, top + 38, 48, 50), ramp, 3.5f);
        // Cards run from right to left, 138 wide with gaps of 12. The number on a card comes from
        // its place and not from the deck: six cards show 9, 8, 7, 9, 8, 7.
        for (int i = 0; i < deck.Length; i++)
            canvas.SmallCard(Box(row.Right - 236 - i * 150, top + 5, 138, 114), deck[i], $"{9 - i % 3}");
    }
}
