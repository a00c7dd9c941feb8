/*
 * Paints one frozen moment of signing in: the second of three steps, with six code boxes, an error
 * line and two buttons. Draw lays the evening scene, a dark veil and the panel, and then calls
 * Steps, Code and ResendButton for the larger groups. Digits, address and times are written into
 * the calls, so nothing here follows a real code or clock.
 */
namespace Fortress.Painter.Screens;

/// <summary>Signing in with the code that was sent by e-mail: one digit is typed, the last code was wrong.</summary>
public static class SignInScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PalaceEvening();
        canvas.Fill(GroundArt.Screen, Night9.Fade(.62f));
        canvas.Panel(Box(48, 300, 984, 1290), 48, Down("#33509F", "#0E1642"), 8);
        canvas.LetterField(Box(68, 320, 944, 410));
        canvas.PageTitle("ورود با ایمیل و کد", 324, 560, 108, 58);
        canvas.CloseButton(84, 336);
        canvas.Steps();

        canvas.Write("کد شش‌رقمی رسید به:", 540, 922, Running(36) with { Colour = BodyText });
        canvas.Write("shir.alborz@example.com", 540, 976, Number(40, 0) with { Colour = Turquoise3, AsTyped = true });
        canvas.Code();
        // The text is centred on 518 and its drawn width places the sign: at 500 wide it ends at
        // 768, and the sign starts at 532 + 250 = 782, 14 further right.
        float width = canvas.Write("کد قبلی درست نبود؛ دوباره بنویس!", 518, 1240, Label(36, 2) with { Colour = Hex("#FFB8A8") });
        canvas.Relief("hazard-sign", Box(532 + width / 2, 1218, 44, 42), Hex("#FFE6DE", "#FF8A70", "#E0402E", "#060A20"), 3);

        canvas.Button(Box(96, 1296, 888, 132), Tone.Slate, "تأیید کد", 64, lip: 14, radius: 36);
        canvas.ResendButton(Box(270, 1452, 540, 92));
        canvas.Stud(72, 1564, 26);
        canvas.Stud(1008, 1564, 26);
    }

    /// <summary>Three steps from the right: done, now, to come.</summary>
    static void Steps(this SKCanvas canvas)
    {
        // The state of a step is spread over rail, disc, numeral and label, so showing another
        // step means changing them together.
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
    static void Code(this SKCanvas canvas)
    {
        for (int number = 0; number < 6; number++)
        {
            // Boxes of 134 with gaps of 14 fill 103 to 977, which centres the row on 540.
            SKRect box = Box(103 + number * 148, 1030, 134, 164);
            // Look and content are chosen separately by number; the typed digit and the caret
            // below must stay with the filled and the focused box.
            canvas.CodeBox(box, number switch { 0 => FieldState.Filled, 1 => FieldState.Focused, _ => FieldState.Idle });
            if (number == 0)
                canvas.Write("4", box.MidX, box.MidY, Number(98) with { AsTyped = true });
            else if (number == 1)
                canvas.Fill(Round(Centred(box.MidX, box.MidY, 6, 84), 3), Turquoise3);
        }
    }

    static void ResendButton(this SKCanvas canvas, SKRect box)
    {
        // Text and chip are placed from the returned face, not from the box, so they follow the
        // surface of the button.
        SKRect face = canvas.Button(box, Tone.Slate, 10, 28);
        canvas.Write("ارسال دوباره", face.Right - 158, face.MidY, Title(42) with { Colour = White, Edge = Tone.Slate.Ink });
        canvas.Chip(Box(face.Left + 26, face.Top + 16, 186, face.Height - 32), "0:42", 38, Turquoise3, "stopwatch");
    }
}
