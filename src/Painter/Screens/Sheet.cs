/*
 * Paints one fixed picture of shared components, from card frames at the top to two pop-ups at the
 * bottom. Draw lays the ground and then calls the extension methods group by group; they share
 * nothing but the canvas, and what is drawn later lies on top. Heights are absolute numbers, so a
 * group that grows means moving the captions and groups below it by hand. Cards, buttons, chests
 * and badges run from right to left, so x falls as the index rises.
 */
namespace Fortress.Painter.Screens;

/// <summary>The component sheet: everything that more than one screen uses, in all its states.</summary>
public static class Sheet
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#1D2E78", "#0D1540");

        canvas.Caption("قاب کارت: حمله و دفاع در چهار کمیابی", 34);
        canvas.CardFrames();
        canvas.Caption("دکمه‌ها: عادی، فشرده، خاموش", 748);
        canvas.Buttons();
        canvas.Switches();
        canvas.Caption("نوارها و شمارنده‌ها", 1066);
        canvas.Bars();
        canvas.Caption("صندوقچه‌ها", 1236);
        canvas.Chests();
        canvas.Caption("نشان‌ها", 1510);
        canvas.Badges();
        canvas.Caption("پنجره و کادر نوشتن", 1682);
        canvas.CoinPopUp(Box(550, 1714, 500, 190));
        canvas.NamePopUp(Box(34, 1714, 486, 190));
    }

    /// <summary>
    /// The plate is fitted to its text and hangs from a fixed right edge at 1050. A text 264 wide
    /// gets a plate of 264 + 36 = 300, from 750 to 1050, with the text centred on 900 and 18 free
    /// on either side.
    /// </summary>
    static void Caption(this SKCanvas canvas, string text, float y)
    {
        // The rule runs the full width and goes first, so that the plate covers its right end.
        canvas.Fill(Box(30, y + 1, 1020, 3), Across(LightGold.Fade(.1f), LightGold.Fade(.9f)));
        TextStyle style = Title(30, 0) with { Colour = LightGold };
        float width = Lettering.Width(text, style) + 36;
        SKPath plate = Round(Box(1050 - width, y - 22, width, 46), 14);
        canvas.Fill(plate, "#0C1540");
        canvas.Line(plate, 2.5f, DeepGold);
        canvas.Write(text, 1050 - width / 2, y, style);
    }

    static void CardFrames(this SKCanvas canvas)
    {
        (string Code, string Level)[] cards =
        [
            ("ELG", "3"), ("ECHD", "7"), ("SAMR", "12"), ("MGCN", "18"),
            ("PGSS", "3"), ("GR", "7"), ("CDSW", "12"), ("GRGN", "18"),
        ];
        for (int i = 0; i < cards.Length; i++)
        {
            // Column is i % 4 and row is i / 4: card 5 lands at x = 820 - 262 = 558, y = 70 + 330
            // = 400.
            canvas.Card(820 - i % 4 * 262, 70 + i / 4 * 330, 222, cards[i].Code,
                new() { Level = cards[i].Level, Health = "820", Power = "145" });
        }
    }

    static void Buttons(this SKCanvas canvas)
    {
        (Tone Tone, string Text)[] buttons =
        [
            (Tone.Gold, "نبرد"), (Tone.Green, "ارتقاء"), (Tone.Blue, "اطلاعات"),
            (Tone.Red, "لغو"), (Tone.Purple, "جایزه"), (Tone.Teal, "خرید"),
        ];
        for (int i = 0; i < buttons.Length; i++)
        {
            (Tone tone, string text) = buttons[i];
            canvas.Button(Box(884 - i * 171, 782, 158, 76), tone, text, 38, lip: 10, radius: 22);
            canvas.Button(Box(884 - i * 171, 872, 158, 76), tone, text, 38, lip: 10, radius: 22, pressed: true);
        }
        canvas.Button(Box(884, 962, 158, 76), Tone.Slate, "ارتقاء", 38, lip: 10, radius: 22);
        canvas.IconButton(800, 1000, 36, Tone.Blue, "cog");
        canvas.IconButton(708, 1000, 36, Tone.Red, "cancel");
        canvas.IconButton(616, 1000, 36, Tone.Purple, "laurel-crown");
        canvas.NewsDot(590, 974, "3");
    }

    /// <summary>
    /// These stand left of the icon buttons, in the same row near y = 1000, so moving either group
    /// means checking the other.
    /// </summary>
    static void Switches(this SKCanvas canvas)
    {
        canvas.Toggle(440, 1001, on: true);
        canvas.Toggle(320, 1001, on: false);

        canvas.CheckBox(Box(238, 974, 54, 54));
        canvas.CheckMark(Box(246, 980, 40, 40));

        canvas.NewsDot(186, 1000, "5", 26);
        canvas.LevelStar(96, 1000, 46, "14");
    }

    static void Bars(this SKCanvas canvas)
    {
        // Share and label are passed separately and nothing ties them together: if 14/20 changes,
        // .7 has to change with it.
        canvas.Bar(Box(726, 1100, 320, 40), .7f, Tone.Green, "14/20", 30);
        canvas.Bar(Box(726, 1154, 320, 40), .35f, Tone.Red, "210", 30);
        canvas.Bar(Box(380, 1100, 320, 40), .55f, Tone.Gold, "248/450", 30);
        canvas.Bar(Box(380, 1154, 320, 40), .62f, Tone.Blue, "248/400", 30);
        canvas.Counter(Box(34, 1096, 310, 52), "12 450", TreasureArt.Coin);
        canvas.Counter(Box(34, 1160, 200, 46), "385", TreasureArt.Gem);
        canvas.Counter(Box(250, 1160, 110, 46), "540", TreasureArt.Cup, plus: false);
    }

    static void Chests(this SKCanvas canvas)
    {
        // Steps of 258 put four chests at 920, 662, 404 and 146; a fifth would fall at -112, off
        // the picture.
        float x = 920;
        foreach (Rarity rarity in Rarity.All)
        {
            canvas.Chest(x, 1440, 190, rarity, ready: rarity == Rarity.Legend);
            canvas.Write(rarity.PersianName, x, 1466, Number(30) with { Colour = rarity.Colour });
            x -= 258;
        }
    }

    static void Badges(this SKCanvas canvas)
    {
        string[] names = ["YearsOfPlaying_Badg", "AllKilledCards_Badg", "AllCardsEarned_Badg", "AllWinnedGames_Badg", "AllSuccessfulDefense_Badg"];
        for (int i = 0; i < names.Length; i++)
            canvas.Badge(970 - i * 146, 1588, 49, names[i], tier: i + 1);
        canvas.Badge(244, 1588, 49, "BattleWonWithBOXRCard_Badg", tier: 1, earned: false);
        canvas.Badge(100, 1588, 49, "BattleWonWithMNTRCard_Badg", tier: 3);
    }

    /// <summary>
    /// Everything is placed from the edges of the box, so the box can be moved. The buttons reach
    /// 240 in from either side, so they would overlap in a box narrower than 480.
    /// </summary>
    static void CoinPopUp(this SKCanvas canvas, SKRect box)
    {
        canvas.Panel(box, 30, Down("#7A2FB0", "#2C0F5E"));
        canvas.Coin(box.Right - 64, box.Top + 54, 34);
        canvas.Write("سکه کافی نداری!", box.Right - 114, box.Top + 40, Title(42) with { Align = Align.Right });
        canvas.Write("بقیه‌اش رو با الماس می‌دی؟", box.Right - 114, box.Top + 80,
            Running(28) with { Align = Align.Right, Colour = VioletText });
        canvas.PriceButton(Box(box.Right - 240, box.Top + 114, 206, 64), Tone.Teal, "25", TreasureArt.Gem, 38, 8, 18);
        canvas.Button(Box(box.Left + 34, box.Top + 114, 206, 64), Tone.Red, "لغو", 34, lip: 8, radius: 18);
    }

    static void NamePopUp(this SKCanvas canvas, SKRect box)
    {
        canvas.Panel(box, 30);
        canvas.Ribbon(box.MidX, box.Top + 8, 300, 54, "تغییر نام", Tone.Red, 34);

        var field = Box(box.Left + 30, box.Top + 48, 426, 62);
        canvas.InputField(field, FieldState.Focused);
        // Write returns the width it drew, which puts the caret at the left end, where the next
        // Persian letter goes. With a width of 100 the text spans 368 to 468 and the caret 362 to
        // 365.
        float width = canvas.Write("شیر البرز", field.Right - 22, field.MidY, Label(34, 0) with { Align = Align.Right });
        canvas.Fill(Box(field.Right - 28 - width, field.Top + 12, 3, 38), Turquoise3);

        canvas.Button(Box(box.Right - 236, box.Top + 122, 206, 58), Tone.Green, "ذخیره", 32, lip: 8, radius: 18);
        canvas.Button(Box(box.Left + 30, box.Top + 122, 206, 58), Tone.Red, "لغو", 32, lip: 8, radius: 18);
    }
}
