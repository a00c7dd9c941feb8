/*
 * Shows one card at level 9 with its values and two buttons for the upgrade. Draw lays the ground
 * and panel, lets Hero paint the field with the card and four facts, and then adds title, tabs,
 * description and value tiles before Upgrade fills the lower part. The numbers are literals:
 * health, power and level appear in more than one method and have to be kept equal by hand.
 */
namespace Fortress.Painter.Screens;

/// <summary>Everything about one card, and the buttons that raise its level.</summary>
public static class CardInfoScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        Card card = Card.Of("FRDG");
        canvas.PageGround("#2A1458", "#0E0A30");
        canvas.Panel(Box(36, 96, 1008, 1740), 48, Down("#33509F", "#0E1642"), 8);
        // Has to come before the title and close button, because the card field starts at y 116
        // and would cover them.
        canvas.Hero(card);
        canvas.PageTitle(card.Name, 128, 620, size: 70);
        canvas.CloseButton(92, 132);

        canvas.Tab(Box(548, 880, 462, 84), "اطلاعات", true, "info");
        canvas.Tab(Box(70, 880, 462, 84), "معرفی", false, "scroll-unfurled");
        canvas.GoldLine(964, 56, 968);
        canvas.WriteLines("از سه سو شعله می‌دمد و یک کارت حریف را می‌سوزاند.", Box(96, 984, 888, 120),
            Running(35) with { Colour = BodyText });

        canvas.Value(Box(550, 1122, 452, 128), TreasureArt.Heart, "جان", "780", "+42");
        canvas.Value(Box(78, 1122, 452, 128), TreasureArt.Power, "آسیب به هدف", "175", "+12");
        canvas.Value(Box(550, 1264, 452, 128), TreasureArt.SidePower, "آسیب به اطراف", "60", "+4", "×2");
        // Has no increase and no multiplier, so the left side of this tile stays empty.
        canvas.Value(Box(78, 1264, 452, 128), TreasureArt.Target, "هدف", "یک کارت");
        canvas.Upgrade();
    }

    /// <summary>The card before a light in its own colours.</summary>
    static void Hero(this SKCanvas canvas, Card card)
    {
        canvas.CardField(Box(56, 116, 968, 764), card.Look);
        // At 430 wide the card is centred on x 540 and about 608 high, ending near 818 inside a
        // field that reaches 880. Its level is left out because the star beside it shows it.
        canvas.Card(325, 210, 430, card.Code, new() { Health = "780", Power = "175" });

        canvas.Medallion(190, 360, Tone.Red, "crossed-swords");
        canvas.MedallionText(190, 360, "نوع کارت", "حمله");
        canvas.Medallion(190, 590, Tone.Slate, "emerald");
        canvas.MedallionText(190, 590, "کمیابی", card.Rarity.PersianName);
        canvas.LevelStar(890, 360, 70, "9");
        canvas.MedallionText(890, 360, "سطح از 18", "سطح 9");
        canvas.Medallion(890, 590, Tone.Gold, "spiked-dragon-head");
        canvas.MedallionText(890, 590, "گونه", card.Kind);
    }

    static void Medallion(this SKCanvas canvas, float x, float y, Tone tone, string icon)
    {
        // Calls the overload without an icon, not itself; the icon then goes on top.
        canvas.Medallion(x, y, tone);
        canvas.Relief(icon, Centred(x, y, 60, 60), Cream);
    }

    static void MedallionText(this SKCanvas canvas, float x, float y, string label, string value)
    {
        // Label and value hang 92 and 128 below the centre of the medallion or star, so both take
        // the same x and y as the shape above them.
        canvas.Write(label, x, y + 92, Running(28, 2) with { Colour = Hex("#FFD9C0") });
        canvas.Write(value, x, y + 128, Title(42, 4));
    }

    /// <summary>A value with what the next level adds, and how often it counts.</summary>
    static void Value(this SKCanvas canvas, SKRect box, Token token, string name, string value, string increase = "", string? times = null)
    {
        // The tile reads from right to left: the icon's centre is 56 from the right edge, name and
        // value end at 106 from it, and the increase starts at the left.
        SKPath well = Round(box, 24);
        canvas.Well(well, Down("#0C1540", "#1C2D70"), 5, outline: 6);
        canvas.Line(well, 2, Lapis3.Fade(.35f));
        // The token is a delegate that paints its own icon at the given centre and size.
        token(canvas, box.Right - 56, box.MidY, 32);
        canvas.Write(name, box.Right - 106, box.MidY - 24, Running(30) with { Align = Align.Right });
        canvas.Write(value, box.Right - 106, box.MidY + 18, Number(50) with { Align = Align.Right });
        canvas.Write(increase, box.Left + 26, box.MidY + 20, Number(38) with { Align = Align.Left, Colour = Gain });
        // A null means no badge. The text is centred on it: 22 + 74 / 2 = 59 across and 12 + 40 /
        // 2 = 32 down.
        if (times is not null)
        {
            canvas.Solid(Round(Box(box.Left + 22, box.Top + 12, 74, 40), 14), Down("#FF9A5A", "#D0303A"), 5);
            canvas.Write(times, box.Left + 59, box.Top + 32, Number(30, 0));
        }
    }

    static void Upgrade(this SKCanvas canvas)
    {
        canvas.Write("کارت‌های جمع‌شده", 984, 1434, Label(34) with { Align = Align.Right });
        canvas.Write("آماده‌ی ارتقاء!", 96, 1434, Title(38) with { Align = Align.Left, Colour = Gain });
        // The share is given as 1 because 82 copies are more than the 60 needed; it is not
        // computed from the text.
        canvas.Bar(Box(84, 1462, 912, 56), 1, Tone.Green, "82/60", 42);

        // Button returns the rectangle of its face, and the name, divider, coin and price are
        // placed from that, so they follow if the button moves.
        SKRect face = canvas.Button(Box(396, 1556, 600, 148), Tone.Green, 16, 38);
        TextStyle style = Title(84, 6) with { Colour = White, Edge = Tone.Green.Ink };
        canvas.Write("ارتقاء", face.Right - 150, face.MidY, style);
        canvas.Fill(Box(face.MidX - 10, face.Top + 24, 3, face.Height - 48), Tone.Green.Ink.Fade(.4f));
        canvas.Coin(face.MidX - 62, face.MidY, 36);
        canvas.Write("1 200", face.Left + 110, face.MidY, Number(56, 5) with { Colour = White, Edge = Tone.Green.Ink });
        // Ends at x 368, 28 before the large button, so the pair spans 84 to 996 like the bar
        // above.
        canvas.PriceButton(Box(84, 1556, 284, 148), Tone.Teal, "25", TreasureArt.Gem, 64, 16, 38);

        // Names level 10, the one after the 9 that Hero shows.
        canvas.Write("با ارتقاء به سطح 10 می‌رسه و 30 امتیاز تجربه می‌گیری", 540, 1762, Running(31));
        canvas.Stud(60, 1812, 26);
        canvas.Stud(1020, 1812, 26);
    }
}
