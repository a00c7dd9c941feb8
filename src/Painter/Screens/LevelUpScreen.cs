/*
 * Paints one fixed moment of a card's upgrade from level 9 to 10. Draw lays down the hall and its
 * light first, then ribbon, card and level star, three rows of values, the bar of copies and the
 * experience gained. Value, NewLevel and Experience each build one of these groups. The numbers
 * are ready-made texts and nothing is calculated from them, so related ones have to be changed
 * together.
 */
namespace Fortress.Painter.Screens;

/// <summary>A card rises to the next level: its values grow and its copies run down.</summary>
public static class LevelUpScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.LevelHall();
        canvas.HallLight(620);
        canvas.Ribbon(540, 140, 680, 132, "ارتقاء!", Tone.Red, 96, TriumphLetters);
        canvas.Card(338, 272, 404, "FRDG", new() { Lifted = true, Glow = Hex("#FFC23A") });
        canvas.NewLevel(764, 330);
        canvas.Chip(Box(168, 300, 176, 72), "سطح 9", 36, SecondText);

        canvas.Value(886, TreasureArt.Heart, "جان", "780", "+42", counted: true);
        canvas.Value(1032, TreasureArt.Power, "آسیب به هدف", "175", "+12", counted: true);
        canvas.Value(1178, TreasureArt.SidePower, "آسیب به اطراف", "60", "+4", counted: false);

        canvas.Write("کپی‌ها", 970, 1362, Label(38, 3) with { Align = Align.Right });
        canvas.Write("-60", 110, 1362, Number(46, 4) with { Align = Align.Left, Colour = Loss });
        // The filled share and the text are given separately: 46 / 80f fills .575 of the bar, and
        // "46/80" has to say the same.
        canvas.Bar(Box(110, 1396, 860, 60), 46 / 80f, Tone.Blue, "46/80", 44, ghost: 1);
        canvas.Experience(Box(300, 1496, 480, 80));
        canvas.ContinueButton(1660);
    }

    /// <summary>The star that has just turned to its new number.</summary>
    static void NewLevel(this SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 200, Hex("#FFF3C8"), .9f);
        canvas.LevelStar(x, y, 112, "10");
        // Ten twinkles stand 36 degrees apart on a circle of radius 150, large and small in turn.
        // An even count keeps two of the same size from meeting where the circle closes.
        for (int i = 0; i < 10; i++)
        {
            SKPoint place = OnCircle(x, y, 150, MathF.Tau * i / 10);
            canvas.Twinkle(place.X, place.Y, i % 2 == 0 ? 30 : 18, PaleGold);
        }
    }

    /// <summary>One value after the other is counted up; the last one still waits.</summary>
    static void Value(this SKCanvas canvas, float top, Token token, string name, string value, string increase, bool counted)
    {
        // The flag counted chooses the look of the row here and the look of the increase below;
        // icon, name and value are drawn alike in both cases.
        SKRect box = canvas.Row(110, top, counted ? RowLook.Counted : RowLook.Value);
        token(canvas, box.Right - 78, box.MidY, 42);
        canvas.Write(name, box.Right - 146, box.MidY, Label(42) with { Align = Align.Right, Colour = BodyText });
        canvas.Write(value, box.Left + 344, box.MidY, Number(66, 4) with { Align = Align.Right });
        if (counted)
        {
            canvas.Glow(box.Left + 120, box.MidY, 110, Gain, .35f);
            canvas.Write(increase, box.Left + 40, box.MidY,
                Number(66, 5) with { Align = Align.Left, Edge = Tone.Green.Ink, Letters = Hex("#F0FFD8", "#8CFF6A", "#3FBF4A") });
        }
        else
        {
            // A value that still waits gets no glow, and its increase is smaller, faded to .4 and
            // 14 lower than a counted one.
            canvas.Write(increase, box.Left + 40, box.MidY + 14, Number(58, 2) with { Align = Align.Left, Colour = Gain.Fade(.4f) });
        }
    }

    /// <summary>
    /// Built from right to left: the star sits at the right end, then "+30", then the word. The
    /// word starts 20 to the left of the number, whose width comes from Write, so a longer number
    /// pushes it along.
    /// </summary>
    static void Experience(this SKCanvas canvas, SKRect box)
    {
        SKPath pill = canvas.Plate(box, 40, Down("#4C79E8", "#1D3590"), 64, 8);
        canvas.Line(pill, 2.5f, Lapis3);
        canvas.LevelStar(box.Right - 44, box.MidY, 44, "14");
        float width = canvas.Write("+30", box.Right - 122, box.MidY, Number(50, 4) with { Align = Align.Right, Letters = GainLetters });
        canvas.Write("تجربه", box.Right - 142 - width, box.MidY, Number(42, 3.5f) with { Align = Align.Right });
    }
}
