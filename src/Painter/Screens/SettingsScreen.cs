/*
 * Paints the menu, both states of the settings page and the dialogs for name and face. Menu, Page
 * and Avatar start from HomeChestsScreen.Draw and darken it with StepBack before their own panel.
 * Linked and Guest call Page for the common upper part and go on at the height it returns. Name
 * and ConfirmName draw the whole of Linked first and darken it once more, so a change to Page or
 * Linked also shows behind them.
 */
namespace Fortress.Painter.Screens;

/// <summary>The menu of the home screen, the settings, and what the player changes there: name and face.</summary>
public static class SettingsScreen
{
    static readonly SKColor PriceGreen = Hex("#9BFF8A");

    /// <summary>The menu hangs from its button.</summary>
    public static void Menu(SKCanvas canvas)
    {
        HomeChestsScreen.Draw(canvas);
        canvas.StepBack(.58f);
        canvas.Glow(988, 404, 150, Lapis3, .7f);
        // Drawn after the veil, so the button stays bright while the page around it is dark.
        canvas.IconButton(988, 400, 58, Tone.Blue, "hamburger-menu");
        canvas.Write("منو", 974, 486, Label(30, 3.5f));

        canvas.MenuPanel(Box(528, 550, 520, 490));
        (string Name, string Icon, Tone Tone)[] items =
            [("تنظیمات", "cog", Tone.Blue), ("حساب بازی", "id-card", Tone.Blue), ("خروج از حساب", "power-button", Tone.Red)];
        // Entries 126 high follow at 148, which leaves gaps of 22. The third ends at 1004, inside
        // the panel that ends at 1040; a fourth would need a taller panel.
        for (int i = 0; i < items.Length; i++)
            canvas.Item(Box(556, 582 + i * 148, 464, 126), items[i].Name, items[i].Icon, items[i].Tone, 56);
    }

    /// <summary>The account has an e-mail.</summary>
    public static void Linked(SKCanvas canvas)
    {
        float y = canvas.Page("shir.alborz@example.com");
        SKRect box = Box(92, y, 896, 248);
        canvas.AccountGround(box, linked: true);
        canvas.Tick(box.Right - 82, box.MidY - 4, 54);
        canvas.Write("بازی شما به حساب بازی متصل است", box.Right - 164, box.Top + 76, Label(40) with { Align = Align.Right }, 690);
        canvas.InputField(Box(box.Left + 34, box.Top + 126, 698, 90), FieldState.Right, 26);
        // The address is centred in the field by hand: 34 + 698 / 2 = 383 across and 126 + 90 / 2
        // = 171 down. It has to move with the field.
        canvas.Write("shir.alborz@example.com", box.Left + 383, box.Top + 171, Number(38, 0) with { Colour = Turquoise3, AsTyped = true });
    }

    /// <summary>A guest may lose the game.</summary>
    public static void Guest(SKCanvas canvas)
    {
        float y = canvas.Page("");
        SKRect box = Box(92, y, 896, 296);
        canvas.AccountGround(box, linked: false);
        canvas.Relief("shield", Centred(box.Right - 86, box.Top + 78, 92, 100), Gold, 5);
        canvas.Write("برای حفاظت از بازی هات و", box.Right - 164, box.Top + 54, Label(38) with { Align = Align.Right });
        canvas.Write("بازی کردن روی چند دستگاه به حساب بازی متصل شو!", box.Right - 164, box.Top + 108, Label(38) with { Align = Align.Right }, 690);
        canvas.Button(Box(box.Left + 34, box.Top + 158, 828, 116), Tone.Green, "حساب بازی", 58, "envelope", 13, 34);
    }

    /// <summary>A name that is too short.</summary>
    public static void Name(SKCanvas canvas)
    {
        Linked(canvas);
        canvas.StepBack(.7f);
        SKRect box = Box(48, 330, 984, 880);
        canvas.Panel(box, 48, Down("#33509F", "#0E1642"), 8);
        canvas.PageTitle("تغییر نام", 340, 560, 116, 70);
        canvas.CloseButton(76, 358);

        SKRect field = Box(box.Left + 48, box.Top + 146, 888, 144);
        // The blurred red line goes under the field, so just its outer glow is seen around the
        // edge.
        canvas.Line(Round(field, 30), 18, Tone.Red.Top.Fade(.5f), blur: 9);
        canvas.InputField(field, FieldState.Wrong, 30);
        canvas.Relief("pencil", Centred(field.Right - 70, field.MidY, 66, 66), PaleBlue);
        float width = canvas.Write("شیر", field.Right - 130, field.MidY, Number(64, 0) with { Align = Align.Right, AsTyped = true });
        // The cursor stands to the left of the text, where writing from right to left goes on. It
        // is found from the width Write returned plus a space of 12, so it follows a longer name.
        canvas.Fill(Round(Centred(field.Right - 142 - width, field.MidY, 6, 78), 3), Turquoise3);
        canvas.ErrorLine(box.Top + 342, "تعداد کاراکتر کمتر از حد مجاز است", 38);

        SKRect price = Box(box.Left + 48, box.Top + 402, 888, 206);
        SKPath plate = canvas.Plate(price, 34, Down("#1F6A52", "#0C2F3A"), 58, 6);
        canvas.Line(plate, 3, Tone.Green.Top.Fade(.6f));
        canvas.Write("رایگان", 540, price.Top + 66, Title(70, 4) with { Colour = PriceGreen });
        canvas.Write("فقط یک بار دیگه میتونی اسمت رو رایگان تغییر بدی", 540, price.Top + 144, Label(36, 2) with { Colour = PriceGreen }, 780);
        // Placed from the bottom of the panel, unlike the parts above it: 226 up and 166 high
        // leaves 60 below.
        canvas.Button(Box(box.Left + 48, box.Bottom - 226, 888, 166), Tone.Green, "ذخیره", 84, "check-mark", 16, 42);
    }

    /// <summary>A change that costs gems is asked for once more.</summary>
    public static void ConfirmName(SKCanvas canvas)
    {
        Linked(canvas);
        canvas.StepBack(.7f);
        canvas.Message("pencil", Cream, ["می خوای اسمت رو به", "", "تغییر بدی؟"], ("بله", Tone.Green), ("نه", Tone.Red));
        // The new name is written separately to have its own colour inside the message. Its height
        // of 884 is worked out here and not returned by Message, so it must be checked when the
        // question or its layout changes.
        canvas.Write("پلنگ زاگرس", 540, 940 - 317 + 156 + 105, Number(64, 4) with { Colour = Turquoise3 });
    }

    /// <summary>Choosing a face, with a large preview.</summary>
    public static void Avatar(SKCanvas canvas)
    {
        HomeChestsScreen.Draw(canvas);
        canvas.StepBack(.7f);
        SKRect box = Box(48, 270, 984, 1380);
        canvas.Panel(box, 48, Down("#33509F", "#0E1642"), 8);
        canvas.PictureField(Box(68, 290, 944, 600), Hex("#D9B0FF"), Hex("#5A34B8"), 620);
        canvas.PageTitle("تغییر چهره", 290, 560, 116, 68);
        canvas.CloseButton(88, 312);
        canvas.Glow(540, 630, 330, GoldGlow, .5f);
        // The preview shows the face of index 2, the one the tiles below mark as chosen. The index
        // is written in each of these places and has to be changed in all of them.
        canvas.Avatar(540, 640, 214, People.Avatars[2]);

        for (int i = 0; i < 3; i++)
        {
            // The tiles go from right to left, at 700, 396 and 92, with gaps of 16.
            SKRect tile = Box(700 - i * 304, 938, 288, 340);
            canvas.ChoiceTile(tile, chosen: i == 2);
            canvas.Avatar(tile.MidX, tile.MidY + 8, 116, People.Avatars[i], i == 2 ? Gold : Silver);
            // The tick and the chosen look are two different marks: the tick is on face 0, which
            // is also the one Page shows for the player, while the choice has moved on to face 2.
            if (i == 0)
                canvas.Tick(tile.Left + 42, tile.Top + 42, 34);
        }
        SKRect face = canvas.MainButton(Box(250, 1378, 580, 176), Tone.Green);
        canvas.Write("ذخیره", face.MidX, face.MidY, Title(96, 5) with { Colour = White, Edge = Tone.Green.Ink });
    }

    /// <summary>The player, the music, and room for the account. Returns where that begins.</summary>
    static float Page(this SKCanvas canvas, string email)
    {
        HomeChestsScreen.Draw(canvas);
        canvas.StepBack(.7f);
        // The e-mail is used for nothing but this height; its text is written by the caller. The
        // two heights differ by 48, as do the account boxes of 248 and 296, so both end with 74
        // free below: 1134 + 248 = 1382 in a panel that ends at 1456, and 1430 in one that ends at
        // 1504.
        float height = email.Length > 0 ? 1126 : 1174;
        SKRect box = Box(48, 330, 984, height);
        canvas.Panel(box, 48, Down("#33509F", "#0E1642"), 8);
        SKRect player = Box(92, 426, 896, 390);
        canvas.PlayerField(player);
        canvas.PageTitle("تنظیمات", 340, 560, 116, 70);
        canvas.CloseButton(76, 358);

        canvas.Avatar(852, 566, 108, People.Avatars[0]);
        canvas.Write("شیر البرز", 716, 530, Number(66, 4.5f) with { Align = Align.Right });
        canvas.DarkPill(Box(428, 586, 290, 56));
        canvas.Write("48213907", 573, 614, Number(36, 0) with { Colour = PaleText, AsTyped = true });
        canvas.Item(Box(548, 690, 416, 104), "تغییر چهره", "character", Tone.Blue, 44);
        canvas.Item(Box(116, 690, 416, 104), "تغییر نام", "pencil", Tone.Blue, 44);

        canvas.Switch(Box(92, 840, 896, 128), "موسیقی بازی", "musical-notes", on: true);
        canvas.Switch(Box(92, 984, 896, 128), "موسیقی نبرد", "crossed-swords", on: false);
        // This is 22 below the second switch, which ends at 984 + 128 = 1112. The value is fixed,
        // so it has to be raised by hand if something is added above.
        return 1134;
    }

    static void Switch(this SKCanvas canvas, SKRect box, string name, string icon, bool on)
    {
        canvas.ValueGround(box, Down("#3A4F9C", "#141F58"));
        canvas.Relief(icon, Centred(box.Right - 82, box.MidY, 78, 78), on ? Gold : PaleBlue, 4.5f);
        canvas.Write(name, box.Right - 156, box.MidY, Label(48) with { Align = Align.Right });
        // Shift and scale last until the end of the method, which is why the toggle is drawn at 0,
        // 0. Whatever is added after this line would be moved and enlarged too.
        using var place = canvas.At(box.Left + 42, box.MidY, 1.55f);
        canvas.Toggle(0, 0, on);
    }

    /// <summary>
    /// A linked account gets a green ground with a turquoise frame, a guest violet with gold; the
    /// caller draws the content on top.
    /// </summary>
    static void AccountGround(this SKCanvas canvas, SKRect box, bool linked)
    {
        SKPath plate = canvas.Plate(box, 36, linked ? Down("#1F7A6A", "#0C2F4A") : Down("#6A3FB8", "#24104E"), 64, 8);
        canvas.Metal(plate, linked ? TurquoiseMetal : Gold, 5, 0);
    }

    /// <summary>A button whose icon and text begin on the right, so that several stand in line.</summary>
    static void Item(this SKCanvas canvas, SKRect box, string name, string icon, Tone tone, float size)
    {
        // The radius grows with the height, so large and small entries look alike: about 34 for a
        // height of 126, 28 for 104. Icon and text are then measured from the returned face.
        SKRect face = canvas.Button(box, tone, 12, box.Height * .27f);
        float side = face.Height * .6f;
        // The first three colours of Cream are kept and the ink of the button is put after them,
        // so that the icon matches the edge of the text. The range makes a new array and leaves
        // Cream itself unchanged; it needs at least three colours there.
        canvas.Relief(icon, Centred(face.Right - 30 - side / 2, face.MidY, side, side), [.. Cream[..3], tone.Ink], 3.5f);
        // The text begins 24 to the left of the icon. Its widest extent takes away the icon, the
        // 54 on the right and a margin of 30 on the left, which makes the 84.
        canvas.Write(name, face.Right - 54 - side, face.MidY, Title(size, 4) with { Align = Align.Right, Colour = White, Edge = tone.Ink }, face.Width - side - 84);
    }
}
