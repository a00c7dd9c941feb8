/*
 * Paints the first page from back to front: evening ground, logo, guest button, then a dividing
 * line with two ways to sign in below it. GuestButton places its emblem and texts by the face that
 * MainButton returns, so they follow when the button's box changes.
 */
namespace Fortress.Painter.Screens;

/// <summary>The first start: play at once as a guest, or sign in.</summary>
public static class WelcomeScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PalaceEvening();
        canvas.Glow(540, 380, 520, Hex("#FFC46A"), .35f);
        canvas.Logo(540, 334, .76f);
        canvas.GuestButton();

        canvas.Hairline(120, 960, 1622, LightGold.Fade(.8f));
        TextStyle question = Title(36, 2) with { Colour = LightGold };
        // The extra 44 leaves 22 on each side of the words. The plate has to come after the
        // hairline and before the text, since it interrupts the line behind them.
        float width = Lettering.Width("حساب داری؟", question) + 44;
        canvas.Fill(Round(Centred(540, 1623, width, 50), 25), Night8);
        canvas.Write("حساب داری؟", 540, 1622, question);

        canvas.Button(Box(552, 1676, 460, 124), Tone.Blue, "ایمیل و کد", 50, "envelope", 13, 32);
        canvas.Button(Box(68, 1676, 460, 124), Tone.Blue, "ایمیل و رمز", 50, "key", 13, 32);
        canvas.Write("نسخه 1.0", 540, 1862, Running(26) with { Colour = SecondText.Fade(.8f) });
    }

    static void GuestButton(this SKCanvas canvas)
    {
        canvas.Glow(540, 1440, 460, Hex("#FFB030"), .5f);
        SKRect face = canvas.MainButton(Box(170, 1352, 740, 190), Tone.Gold, studs: true);
        canvas.Relief("crossed-swords", Centred(face.Right - 148, face.MidY, 116, 116), Cream);
        // Both texts are centred 60 left of the middle, which leaves room for the swords at the
        // right.
        canvas.Write("شروع بازی", face.MidX - 60, face.MidY - 22, Title(88, 6) with { Colour = White, Edge = GoldInk });
        canvas.Write("با حساب مهمان", face.MidX - 60, face.MidY + 50, Number(38, 3.5f) with { Edge = GoldInk });
    }
}
