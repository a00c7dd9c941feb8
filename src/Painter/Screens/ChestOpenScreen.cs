/*
 * Paints one picture in layers: hall and light, flying coins, the open chest, then the card with
 * its amount, its progress and the star that counts what is left. The coins come before chest and
 * card, so both lie over them.
 */
namespace Fortress.Painter.Screens;

/// <summary>The moment a card comes out of an opened chest; two more rewards are waiting.</summary>
public static class ChestOpenScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.ChestHall();
        canvas.HallLight(1330);
        canvas.FlyingCoins();
        canvas.OpenChest(540, 1748, 600, Rarity.Legend);
        canvas.Twinkle(236, 1470, 46, PaleGold);
        canvas.Twinkle(852, 1440, 60, PaleGold);

        canvas.PageTitle("افسانه‌ای!", 140, 640, 124, 80);
        // The lean ends with this using, so the amount after it stands upright.
        using (canvas.Leaning(-3, 540, 666))
            canvas.Card(300, 312, 480, "TRHS", new() { Lifted = true, Glow = Hex("#FFE27A") });
        canvas.Write("×4", 868, 936,
            Number(150, 10) with { Edge = Hex("#5A2A06"), Letters = Hex("#FFFFFF", "#FFE27A", "#FFA52E") });

        canvas.Panel(Box(270, 1060, 540, 104), 40);
        // The filled part and the text are separate values; .7 has to agree with 7/10.
        canvas.Bar(Box(298, 1088, 412, 48), .7f, Tone.Blue, "7/10", 36);
        canvas.Relief("poker-hand", Box(722, 1078, 68, 66), Gold);

        canvas.MetalStar(928, 1690, 98, Gold, .86f);
        canvas.Well(Circle(928, 1690, 72), Down("#0C1540", "#2F52B8"), 9);
        canvas.Write("2", 928, 1680, Number(92, 5) with { Colour = White });
        canvas.Write("جایزه مانده", 928, 1812, Number(34, 4));
        canvas.Write("برای جایزه‌ی بعدی بزن", 540, 1856, Title(40, 4) with { Colour = Hex("#FFF3C8") });
    }

    static void FlyingCoins(this SKCanvas canvas)
    {
        // A fixed seed gives the coins the same tilts and widths in each drawing.
        var random = new Random(9);
        for (int i = 0; i < 9; i++)
        {
            // Nine angles from .08 to .92 of a half turn; the minus sign lifts them, as y grows
            // downwards. Coin 4 points straight up, to about 540, 824.
            float angle = -MathF.PI * (.08f + .84f * i / 8);
            float distance = 470 + 60 * (i % 3);
            (float x, float y) = (540 + MathF.Cos(angle) * distance * .8f, 1380 + MathF.Sin(angle) * distance * 1.05f);
            // Only coin 2, at about 829, 890, is left out. It takes no random numbers, so a change
            // of this test also alters the coins after it.
            if (x > 698 && y < 1010)
                continue; // the amount of the card stands there

            using var place = canvas.At(x, y, 1, random.Next(-40, 40));
            // Squeezes the width alone, which makes the coin look turned. The place ends with each
            // pass, so squeezes do not add up.
            canvas.Scale(.55f + .45f * random.NextSingle(), 1);
            canvas.Coin(0, 0, 34);
        }
    }
}
