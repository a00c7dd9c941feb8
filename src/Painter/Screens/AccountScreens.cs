/*
 * Paints finished examples of the account pages with fixed sample data, one public method for each
 * state. All but the welcome page go through Page, which lays down the background, the panel, a
 * picture and the title; the method then paints its steps, fields, messages and buttons on top.
 * The canvas keeps whatever was painted last uppermost, so the order of the calls is the order of
 * the layers. Places are fixed numbers on a page whose middle is at x 540, and rows are laid out
 * for Persian, from right to left.
 */
namespace Fortress.Painter.Screens;

/// <summary>The pages on which a player signs up or in.</summary>
public static class AccountScreens
{
    /// <summary>
    /// The relief ramp of the error sign, in the same order as Cream: light, middle, shade, edge.
    /// </summary>
    static readonly SKColor[] Warning = Hex("#FFE6DE", "#FF8A70", "#E0402E", "#060A20");
    const string Email = "shir.alborz@example.com";
    /// <summary>
    /// Steps puts the first name at the far right, so the order here is the order in which the
    /// player goes through them.
    /// </summary>
    static readonly string[] SignUpSteps = ["ایمیل و رمز", "کد", "ثبت"];
    static readonly string[] CodeSteps = ["ایمیل", "کد", "ورود"];

    /// <summary>The first start, with all ways into the game.</summary>
    public static void Welcome(SKCanvas canvas)
    {
        canvas.PalaceEvening();
        canvas.Glow(540, 380, 520, Hex("#FFC46A"), .35f);
        canvas.Logo(540, 334, .76f);
        canvas.Glow(540, 1430, 460, Hex("#FFB030"), .5f);
        canvas.Write("به بازی خوش اومدی!", 540, 1292, Title(64, 6) with { Letters = TitleLetters });
        // Icon and words are placed from the returned face, not from the box. The words are
        // centred 72 left of its middle, which leaves the right end to the swords.
        SKRect face = canvas.MainButton(Box(130, 1356, 820, 182), Tone.Gold, studs: true);
        canvas.Relief("crossed-swords", Centred(face.Right - 122, face.MidY, 116, 116), Cream);
        canvas.Write("شروع به‌عنوان مهمان", face.MidX - 72, face.MidY, Title(74, 6) with { Colour = White, Edge = GoldInk }, 590);

        // The two boxes span 552 to 1012 and 68 to 528, so they mirror each other around 540 with
        // a gap of 24.
        canvas.Way(Box(552, 1598, 460, 216), "envelope", "ورود با", "ایمیل و کد");
        canvas.Way(Box(68, 1598, 460, 216), "key", "ورود با", "ایمیل و رمز");
        TextStyle version = Running(26) with { Colour = SecondText.Fade(.8f) };
        canvas.Write("نسخه", 564, 1864, version);
        canvas.Write("1.0", 516, 1864, version);
    }

    /// <summary>The account of a guest.</summary>
    public static void Account(SKCanvas canvas)
    {
        // Page runs this picture after the panel and before the title, so the title and the close
        // button lie over it.
        canvas.Page("حساب بازی", canvas =>
        {
            canvas.PictureField(Box(68, 320, 944, 530), Hex("#8CE8FF"), Hex("#2450B8"), 600);
            canvas.Glow(540, 600, 300, Gold, .4f);
            canvas.Avatar(540, 596, 176, People.Avatars[0]);
            canvas.Ribbon(540, 806, 520, 92, "شیر البرز", Tone.Blue, 54, TitleLetters);
        });
        canvas.Button(Box(96, 980, 888, 190), Tone.Green, "ثبت ایمیل", 88, "envelope", 18, 46);
        canvas.Button(Box(96, 1240, 888, 170), Tone.Blue, "ورود به حساب دیگر", 72, "key", 16, 42);
    }

    /// <summary>The e-mail that gets the code is not known.</summary>
    public static void SignInEmail(SKCanvas canvas)
    {
        canvas.Page("ورود با ایمیل و کد", LetterField);
        canvas.Steps(0, CodeSteps);
        canvas.Field(978, "ایمیل", "envelope", Email, FieldState.Wrong, caret: true);
        canvas.ErrorLine(1196, "این ایمیل در سیستم وجود ندارد", 40);
        canvas.Button(Box(96, 1340, 888, 160), Tone.Green, "ادامه", 80, lip: 16, radius: 42);
    }

    /// <summary>Both are typed in.</summary>
    public static void SignInPassword(SKCanvas canvas)
    {
        canvas.Page("ورود با ایمیل و رمز", KeyField);
        canvas.Steps(0, ["ایمیل و رمز", "ورود"]);
        canvas.Field(926, "ایمیل", "envelope", Email, FieldState.Idle);
        canvas.Field(1120, "رمز ورود", "key", "•••••••••", FieldState.Focused, caret: true);
        canvas.Button(Box(96, 1362, 888, 150), Tone.Green, "ورود", 80, lip: 15, radius: 40);
    }

    /// <summary>A new e-mail, written twice.</summary>
    public static void SignUpEmail(SKCanvas canvas)
    {
        canvas.Page("ثبت ایمیل", LetterField);
        canvas.Steps(0, SignUpSteps);
        canvas.Field(926, "ایمیل", "envelope", Email, FieldState.Right);
        canvas.Field(1120, "تکرار ایمیل", "envelope", Email, FieldState.Right, caret: true);
        canvas.TwoButtons(1370, "ادامه", Tone.Green, "لغو");
    }

    /// <summary>The passwords differ.</summary>
    public static void SignUpPassword(SKCanvas canvas)
    {
        canvas.Page("ثبت ایمیل", KeyField);
        canvas.Steps(0, SignUpSteps);
        canvas.Field(926, "رمز ورود", "key", "•••••••••", FieldState.Idle);
        // Fewer dots than in the field above make the mismatch visible, and the slate button below
        // goes with it.
        canvas.Field(1120, "تکرار رمز ورود", "key", "•••••••", FieldState.Wrong, caret: true);
        canvas.ErrorLine(1316, "پسورد وارد شده با تکرار آن مغایرت دارد", 36);
        canvas.TwoButtons(1370, "ثبت", Tone.Slate, "برگشت");
    }

    /// <summary>All six digits are typed.</summary>
    public static void SignUpCode(SKCanvas canvas) => canvas.CodePage("ثبت ایمیل", SignUpSteps, "482913");

    /// <summary>The game was closed before the code was typed; it opens where the player left.</summary>
    public static void CodeWaiting(SKCanvas canvas) => canvas.CodePage("ورود با ایمیل و کد", CodeSteps, "");

    /// <summary>The code that the player left behind has run out.</summary>
    public static void CodeExpired(SKCanvas canvas)
    {
        // The sign is painted within the picture step, after the letter, so that it lies on top of
        // it. Without a close button, the two buttons below are the ways on that this page shows.
        canvas.Page("کد تأیید", canvas =>
        {
            LetterField(canvas);
            canvas.Sign(724, 640, 88, Down("#650F22", "#D02F3A"));
            canvas.Relief("sands-of-time", Centred(724, 640, 74, 80), Cream, 4);
        }, closes: false);
        canvas.Write("کد تأیید صحت ارسال شده به", 540, 826, Label(46));
        canvas.Write(Email, 540, 902, Number(50, 0) with { Colour = Turquoise, AsTyped = true });
        canvas.Write("منقضی شده است.", 540, 978, Label(46));
        canvas.Write("لطفا کد جدید دریافت کنید", 540, 1076, Running(40) with { Colour = LightGold });
        canvas.Button(Box(96, 1160, 888, 160), Tone.Green, "ارسال دوباره‌ی کد", 70, "envelope", 15, 40);
        canvas.Button(Box(270, 1366, 540, 124), Tone.Red, "لغو", 58, lip: 12, radius: 32);
    }

    /// <summary>
    /// Shared by the empty and the full code page; the length of the code decides everything. Boxes
    /// before that length show their digit, the box at that length has the focus and a caret, and
    /// the rest are idle. With "" the first box waits and the button is slate; with "482913" all
    /// six are filled, no box has a caret and the button is green.
    /// </summary>
    static void CodePage(this SKCanvas canvas, string title, string[] steps, string code)
    {
        canvas.Page(title, LetterField);
        canvas.Steps(1, steps);
        canvas.Write("کد تأیید صحت ایمیل به", 540, 920, Running(38) with { Colour = BodyText });
        canvas.Write(Email, 540, 976, Number(46, 0) with { Colour = Turquoise, AsTyped = true });
        canvas.Write("فرستاده شده است. برای ادامه، این کد را وارد کنید.", 540, 1032, Running(38) with { Colour = BodyText }, 880);
        for (int number = 0; number < 6; number++)
        {
            // Digits run from left to right, against the direction of the steps above. The left
            // edges go from 103 to 843 and the last box ends at 977, which leaves 103 free on both
            // sides of a page 1080 wide.
            SKRect digit = Box(103 + number * 148, 1080, 134, 164);
            bool typed = number < code.Length;
            canvas.CodeBox(digit, typed ? FieldState.Filled : number == code.Length ? FieldState.Focused : FieldState.Idle);
            if (typed)
                canvas.Write(code[number..(number + 1)], digit.MidX, digit.MidY, Number(98) with { AsTyped = true });
            else if (number == code.Length)
                canvas.Fill(Round(Centred(digit.MidX, digit.MidY, 6, 84), 3), Turquoise);
        }
        canvas.Button(Box(96, 1362, 888, 150), code.Length == 6 ? Tone.Green : Tone.Slate, "تأیید", 80, lip: 15, radius: 40);
    }

    /// <summary>
    /// The frame of a page. It covers the whole canvas, so it must be called before anything else
    /// on the page; the picture comes in between because it has to lie on the panel but under the
    /// title, the close button and the studs.
    /// </summary>
    static void Page(this SKCanvas canvas, string title, Action<SKCanvas> picture, bool closes = true)
    {
        canvas.PalaceEvening();
        canvas.StepBack(.62f);
        SKRect box = Box(48, 300, 984, 1290);
        canvas.Panel(box, 48, Down("#33509F", "#0E1642"), 8);
        picture(canvas);
        canvas.PageTitle(title, 324, 580, 112, 62);
        if (closes)
            canvas.CloseButton(84, 336);
        canvas.Stud(72, box.Bottom - 26, 26);
        canvas.Stud(1008, box.Bottom - 26, 26);
    }

    static void LetterField(SKCanvas canvas) => canvas.Field(Hex("#4FD8E8"), LetterArt.Letter);

    static void KeyField(SKCanvas canvas) => canvas.Field(Hex("#FFD98A"), LetterArt.LockAndKey);

    /// <summary>
    /// The art is drawn around 0, 0 and moved to its place by At. The shift ends with the using
    /// block, so the twinkles after it are placed in page coordinates again.
    /// </summary>
    static void Field(this SKCanvas canvas, SKColor light, Action<SKCanvas> picture)
    {
        canvas.PictureField(Box(68, 320, 944, 410), light, Hex("#2B56C8"), 530);
        using (canvas.At(540, 566))
            picture(canvas);
        canvas.Twinkle(326, 456, 38, PaleGold);
        canvas.Twinkle(766, 520, 28, PaleGold);
    }

    /// <summary>A field under its name; what is typed keeps its letters and digits.</summary>
    static void Field(this SKCanvas canvas, float y, string name, string icon, string typed, FieldState state, bool caret = false)
    {
        canvas.Write(name, 970, y, Label(36, 2) with { Align = Align.Right, Colour = PaleText });
        // The field ends 144 below y, so two fields 194 apart, at 926 and 1120, leave 50 between
        // the first box and the next name.
        SKRect box = Box(96, y + 28, 888, 116);
        // The glow is painted before the field, which then lies over it. Its colour follows the
        // state: red for a wrong entry, turquoise otherwise.
        if (caret)
            canvas.Line(Round(box, 28), 16, (state == FieldState.Wrong ? Tone.Red.Top : Turquoise).Fade(.5f), blur: 8);
        canvas.InputField(box, state, 28);
        canvas.Relief(icon, Centred(box.Right - 66, box.MidY, 62, 62), PaleBlue);
        // The text ends at 124 from the right edge, clear of the icon, and reads from left to
        // right. Its last letter is therefore at the right, and the caret is centred 10 beyond it.
        canvas.Write(typed, box.Right - 124, box.MidY, Number(46, 0) with { Align = Align.Right, AsTyped = true, LeftToRight = true });
        if (caret)
            canvas.Fill(Round(Centred(box.Right - 114, box.MidY, 5, 70), 2.5f), Turquoise);
    }

    /// <summary>The way on is on the right and larger.</summary>
    static void TwoButtons(this SKCanvas canvas, float y, string next, Tone tone, string back)
    {
        // Together the two span 96 to 984, the same as a single wide button, with a gap of 24.
        canvas.Button(Box(400, y, 584, 144), tone, next, 76, lip: 15, radius: 40);
        canvas.Button(Box(96, y, 280, 144), Tone.Red, back, 58, lip: 15, radius: 40);
    }

    static void Way(this SKCanvas canvas, SKRect box, string icon, string first, string second)
    {
        SKRect face = canvas.Button(box, Tone.Blue, 16, 42);
        canvas.Relief(icon, Centred(face.MidX, face.Top + 64, 92, 80), Cream, 4.5f);
        canvas.Write($"{first} {second}", face.MidX, face.Top + 150, Title(50, 4) with { Colour = White, Edge = Tone.Blue.Ink }, face.Width - 44);
    }

    /// <summary>
    /// Draws the row of steps; now counts from 0. Marks stand 290 apart and are centred on 540 for
    /// any number of names: three stand at 830, 540 and 250, two at 685 and 395.
    /// </summary>
    static void Steps(this SKCanvas canvas, int now, string[] names)
    {
        float right = 540 + (names.Length - 1) * 145;
        // One bar fewer than there are names. With three names the first bar runs from 580 to 790,
        // 40 short of the marks at 540 and 830, just clear of the largest disc with its radius of
        // 38. A bar turns green once the step to its right is done.
        for (int i = 0; i < names.Length - 1; i++)
            canvas.Solid(Round(Box(right - 250 - i * 290, 780, 210, 10), 5), i < now ? "#58D05A" : "#24336E", 5);
        for (int i = 0; i < names.Length; i++)
        {
            float x = right - i * 290;
            if (i < now)
                canvas.Tick(x, 785, 32);
            else if (i == now)
                canvas.MetalDisc(x, 785, 38, GoldMetal);
            else
                canvas.Solid(Circle(x, 785, 30), Down("#3A4A8A", "#1A2660"));
            // A finished step has its tick and gets no number; the others show their place counted
            // from 1.
            if (i == now)
                canvas.Write($"{i + 1}", x, 785, Number(46, 4) with { Colour = White, Edge = GoldInk });
            else if (i > now)
                canvas.Write($"{i + 1}", x, 785, Number(34, 0) with { Colour = SecondText });
            canvas.Write(names[i], x, 852, Label(32, 2) with { Colour = i < now ? Hex("#A8F59A") : i == now ? LightGold : SecondText });
        }
    }

    /// <summary>Whatever lies behind a page steps back into the night.</summary>
    static void StepBack(this SKCanvas canvas, float alpha) => canvas.Fill(GroundArt.Screen, Night.Fade(alpha));

    /// <summary>A message of what went wrong, with its sign on the right.</summary>
    static void ErrorLine(this SKCanvas canvas, float y, string text, float size)
    {
        // The text is centred on 518, so half its painted width leads to its right end, and the
        // sign begins 14 beyond that. A text 850 wide ends at 943 and its sign spans 957 to 1001,
        // still inside the panel, which ends at 1032.
        float width = canvas.Write(text, 518, y, Label(size, 2) with { Colour = Hex("#FFB8A8") }, 850);
        canvas.Relief("hazard-sign", Box(532 + width / 2, y - 22, 44, 42), Warning, 3);
    }
}
