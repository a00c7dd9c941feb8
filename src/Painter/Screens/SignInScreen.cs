namespace Fortress.Painter.Screens;

/// <summary>Signing in with the code that was sent by e-mail: one digit is typed, the last code was wrong.</summary>
public static class SignInScreen
{
    enum BoxState { Filled, Focused, Empty }

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PalaceEvening();
        canvas.Fill(GroundArt.Screen, Night9.Fade(.62f));
        canvas.Panel(Box(48, 300, 984, 1290), 48, Down("#33509F", "#0E1642"), 8);
        canvas.LetterField();
        canvas.PageTitle("ورود با ایمیل و کد", 324, 560, 108, 58);
        canvas.CloseButton(84, 336);
        canvas.Steps();

        canvas.Write("کد شش‌رقمی رسید به:", 540, 922, Running(36) with { Colour = BodyText });
        canvas.Write("shir.alborz@example.com", 540, 976, Number(40, 0) with { Colour = Turquoise3, AsTyped = true });
        canvas.CodeBox(0, BoxState.Filled);
        canvas.CodeBox(1, BoxState.Focused);
        for (int number = 2; number < 6; number++)
            canvas.CodeBox(number, BoxState.Empty);
        float width = canvas.Write("کد قبلی درست نبود؛ دوباره بنویس!", 518, 1240, Label(36, 2) with { Colour = Hex("#FFB8A8") });
        canvas.Relief("hazard-sign", Box(532 + width / 2, 1218, 44, 42), Hex("#FFE6DE", "#FF8A70", "#E0402E", "#060A20"), 3);

        canvas.Button(Box(96, 1296, 888, 132), Tone.Slate, "تأیید کد", 64, lip: 14, radius: 36);
        canvas.ResendButton(Box(270, 1452, 540, 92));
        canvas.Stud(72, 1564, 26);
        canvas.Stud(1008, 1564, 26);
    }

    static void LetterField(this SKCanvas canvas)
    {
        SKPath field = Round(Box(68, 320, 944, 410), 36);
        using (canvas.Within(field))
        {
            canvas.Fill(field, Down("#2B56C8", "#1A2F86", "#122058"));
            canvas.Haze(540, 530, 460, Hex("#4FD8E8"), .75f);
            canvas.Sunbeams(540, 530, 760, 18, Sunlight, .7f, .09f);
            canvas.Sparks(field.Bounds, 30, Hex("#9BF5EA"), 4, 1.5f, 4.5f);
            canvas.Fill(Oval(540, 690, 260, 26), Night9.Fade(.5f), 12);
        }
        canvas.Sunk(field, 8, .5f, 8);
        canvas.Letter(540, 560);
        canvas.Twinkle(326, 456, 38, PaleGold);
        canvas.Twinkle(766, 520, 28, PaleGold);
    }

    static void Letter(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        SKPath envelope = Round(Box(-200, -120, 400, 250), 20);
        canvas.Shadow(envelope, 18, 16);
        canvas.Solid(envelope, Down("#FFF9E6", "#F2D9A4", "#C99A5A"), 12);
        using (canvas.Within(envelope))
        {
            SKPath pocket = Svg("M-200 128L-20 -4H20L200 128Z");
            canvas.Line(pocket, 4, "#8A5A2A");
            canvas.Fill(pocket, Down("#FFF1CE", "#DDB474"));
            SKPath flap = Svg("M-204 -124H204L22 32Q0 48 -22 32Z");
            canvas.Shadow(flap, 8, 8, .45f);
            canvas.Line(flap, 4, "#8A5A2A");
            canvas.Fill(flap, Down("#FFFDF2", "#F6E2B4"));
            canvas.Rim(flap, 3, .8f, .3f);
        }
        canvas.Rim(envelope, 4, .9f, .4f);
        canvas.Sticker(0, 26, 62, new Look("castle", Hex("#FFD9B0"), Hex("#D8344A"), Hex("#7A0F2A")));
    }

    /// <summary>Three steps from the right: done, now, to come.</summary>
    static void Steps(this SKCanvas canvas)
    {
        canvas.Solid(Round(Box(580, 780, 210, 10), 5), "#58D05A", 5);
        canvas.Solid(Round(Box(290, 780, 210, 10), 5), "#24336E", 5);
        canvas.Tick(830, 785, 32);
        canvas.MetalDisc(540, 785, 38, Gold);
        canvas.Write("2", 540, 785, Number(46, 4) with { Colour = White, Edge = GoldInk });
        canvas.Solid(Circle(250, 785, 30), Down("#3A4A8A", "#1A2660"));
        canvas.Write("3", 250, 785, Number(34, 0) with { Colour = SecondText });

        canvas.Write("ایمیل", 830, 852, Label(32, 2) with { Colour = Hex("#A8F59A") });
        canvas.Write("کد", 540, 852, Label(32, 2) with { Colour = LightGold });
        canvas.Write("ورود", 250, 852, Label(32, 2) with { Colour = SecondText });
    }

    /// <summary>The boxes fill from the left, like every number.</summary>
    static void CodeBox(this SKCanvas canvas, int number, BoxState state)
    {
        SKRect box = Box(103 + number * 148, 1030, 134, 164);
        SKPath well = Round(box, 26);
        if (state == BoxState.Focused)
            canvas.Line(well, 18, Turquoise3.Fade(.85f), blur: 9);
        canvas.Well(well, state == BoxState.Focused ? Down("#060A24", "#1C3F86") : Down("#060A24", "#16225C"), 9, outline: 10);
        switch (state)
        {
            case BoxState.Filled:
                canvas.Line(well, 4, Gold[1]);
                canvas.Write("4", box.MidX, box.MidY, Number(98) with { AsTyped = true });
                break;
            case BoxState.Focused:
                canvas.Line(well, 5, Turquoise3);
                canvas.Fill(Round(Centred(box.MidX, box.MidY, 6, 84), 3), Turquoise3);
                break;
            default:
                canvas.Line(well, 3, Lapis3.Fade(.35f));
                canvas.Fill(Round(Box(box.MidX - 16, box.Bottom - 46, 32, 7), 3.5f), Lapis3.Fade(.35f));
                break;
        }
    }

    static void ResendButton(this SKCanvas canvas, SKRect box)
    {
        SKRect face = canvas.Button(box, Tone.Slate, 10, 28);
        canvas.Write("ارسال دوباره", face.Right - 158, face.MidY, Title(42) with { Colour = White, Edge = Tone.Slate.Ink });
        canvas.Chip(Box(face.Left + 26, face.Top + 16, 186, face.Height - 32), "0:42", 38, Turquoise3, "stopwatch");
    }
}
