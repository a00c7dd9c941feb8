/*
 * Paints the card page in states other than the plain one: not owned, at level 18, or with an
 * upgrade that may lack coins or copies. The three public methods share a frame: Page lays ground,
 * field, tabs and description, Facts adds the medallions, Head the title and close button, and
 * Studs the corners. Page has to come first because it fills the background, and Head follows the
 * artwork so that nothing dims or covers the title. What differs is the lower part: NotOwned,
 * Triumph, or a bar with UpgradeButton.
 */
namespace Fortress.Painter.Screens;

/// <summary>What the next level of a card lacks; it decides how the upgrade button looks.</summary>
public enum Lack { Nothing, Coins, Copies, Both }

/// <summary>The page of a card in its other states: not owned, at the highest level, or short of something.</summary>
public static class CardStateScreen
{
    /// <summary>A card that is still to be found: its values at level 1, and a seal where the copies would be.</summary>
    public static void DrawLocked(SKCanvas canvas)
    {
        Card card = Card.Of("MTD");
        canvas.Page(card);
        // Darkens the field before the chains and card are drawn, so these stay brighter than
        // their background.
        canvas.Fill(Round(Box(56, 116, 968, 764), 36), Night9.Fade(.22f));
        // Drawn before the card, which hides the inner links; the seal later covers the spot where
        // the two chains meet.
        canvas.Chains();
        canvas.Card(325, 210, 430, card.Code);
        // Lays a thin blue wash over the card in its own outline, scaled from 300 wide to 430. The
        // f matters, because 430 / 300 in integers would be 1.
        canvas.Fill(CardArt.Attack.Outer.Placed(325, 210, 430 / 300f), Hex("#101A4E").Fade(.12f));
        canvas.Seal(540, 800, 84);
        canvas.Facts(card, "1");
        canvas.Head(card);

        canvas.Value(Box(550, 1136, 452, 148), TreasureArt.Heart, "جان", "110");
        canvas.Value(Box(78, 1136, 452, 148), TreasureArt.Power, "آسیب به هدف", "74");
        canvas.NotOwned(Box(78, 1336, 924, 408));
        canvas.Studs();
    }

    /// <summary>Nothing is left to do: gold, laurels and no button.</summary>
    public static void DrawHighest(SKCanvas canvas)
    {
        Card card = Card.Of("MGCN");
        canvas.Page(card);
        // Keeps glow and rays inside the rounded field; the clip ends before the card is drawn.
        using (canvas.Within(Round(Box(56, 116, 968, 764), 36)))
        {
            canvas.Glow(540, 500, 460, GoldGlow, .75f);
            canvas.Rays(540, 500, 640, 20, Shine, .4f, .1f);
        }
        canvas.Card(325, 210, 430, card.Code, new() { Glow = Hex("#FFD24A"), Health = "642", Power = "318" });
        canvas.Facts(card, "18");
        // Follows Facts because the crown overlaps the top of the level star at 890, 360.
        canvas.Relief("jewel-crown", Centred(890, 276, 96, 66), Gold, 5);
        foreach ((float x, float y, float size) in (ReadOnlySpan<(float, float, float)>)[(322, 236, 40), (770, 760, 46), (300, 700, 26), (782, 250, 24)])
            canvas.Twinkle(x, y, size, PaleGold);
        canvas.Head(card);

        canvas.Value(Box(550, 1136, 452, 148), TreasureArt.Heart, "جان", "642");
        canvas.Value(Box(78, 1136, 452, 148), TreasureArt.Power, "آسیب به هدف", "318");
        canvas.Triumph(Box(78, 1336, 924, 408));
        canvas.Studs();
    }

    /// <summary>An ordinary page whose next level lacks something.</summary>
    public static void DrawShort(SKCanvas canvas, Lack lack, int have, int need, string price)
    {
        // The lack is taken as given and not derived from have and need, so the caller must pass
        // values that agree: the bar follows the counts, the button follows lack.
        Card card = Card.Of("FRDG");
        canvas.Page(card);
        canvas.Card(325, 210, 430, card.Code, new() { Health = "280", Power = "175" });
        canvas.Facts(card, "9");
        canvas.Head(card);
        canvas.Value(Box(550, 1136, 452, 148), TreasureArt.Heart, "جان", "280");
        canvas.Value(Box(78, 1136, 452, 148), TreasureArt.Power, "آسیب به هدف", "175");

        canvas.Write("کارت‌های جمع‌شده", 984, 1376, Label(38) with { Align = Align.Right });
        // The cast keeps the fraction, so 30 of 60 fills half, and 82 of 60 is capped at 1. need
        // must be above 0, since 0 of 0 is not a number. Having exactly enough already turns the
        // bar green.
        canvas.Bar(Box(84, 1412, 912, 64), Math.Min(1, have / (float)need), have >= need ? Tone.Green : Tone.Blue, $"{have}/{need}", 46);
        canvas.UpgradeButton(Box(84, 1536, 912, 168), lack, price);
        canvas.Studs();
    }

    /// <summary>Green when the card can rise, gold when coins are short, blue when copies are, grey when both are.</summary>
    static void UpgradeButton(this SKCanvas canvas, SKRect box, Lack lack, string price)
    {
        // The last arm stands for Both, and a new member of Lack would fall into it as well.
        Tone tone = lack switch { Lack.Nothing => Tone.Green, Lack.Coins => Tone.Gold, Lack.Copies => Tone.Blue, _ => Tone.Slate };
        SKRect face = canvas.Button(box, tone, 18, 42);
        canvas.Write("ارتقاء", face.Right - 230, face.MidY, Title(92, 6) with { Colour = White, Edge = tone.Ink });
        canvas.Fill(Box(face.MidX - 2, face.Top + 26, 3, face.Height - 52), tone.Ink.Fade(.4f));
        canvas.Coin(face.MidX - 92, face.MidY, 42);
        // The price turns to the loss colour when coins are short, with or without copies. When
        // copies alone are lacking it stays white.
        bool poor = lack is Lack.Coins or Lack.Both;
        canvas.Write(price, face.Left + 190, face.MidY, Number(66, 6) with
        {
            Colour = poor ? Loss : White,
            Edge = poor ? Hex("#8A1420") : tone.Ink,
        });
    }

    static void Page(this SKCanvas canvas, Card card)
    {
        canvas.PageGround("#2A1458", "#0E0A30");
        canvas.Panel(Box(36, 96, 1008, 1740), 48, Down("#33509F", "#0E1642"), 8);
        canvas.CardField(Box(56, 116, 968, 764), card.Look);
        canvas.Tab(Box(548, 880, 462, 84), "اطلاعات", true, "info");
        canvas.Tab(Box(70, 880, 462, 84), "معرفی", false, "scroll-unfurled");
        canvas.GoldLine(964, 56, 968);
        // Single throws if no rule or more than one has this code, so a card shown here needs
        // exactly one entry in the rules.
        canvas.WriteLines(Rules.Cards.All.Single(one => one.Code == card.Code).DescFa, Box(96, 988, 888, 120), Running(36) with { Colour = BodyText });
    }

    static void Head(this SKCanvas canvas, Card card)
    {
        canvas.PageTitle(card.Name, 128, 620, size: 70);
        canvas.CloseButton(92, 132);
    }

    static void Facts(this SKCanvas canvas, Card card, string level)
    {
        // The number of stones picks the colour of the rarity medallion: 1 slate, 2 purple, 3 red,
        // and any other number gold.
        Tone rarity = card.Rarity.Stones switch { 1 => Tone.Slate, 2 => Tone.Purple, 3 => Tone.Red, _ => Tone.Gold };
        canvas.Fact(190, 360, Tone.Red, "crossed-swords", "نوع کارت", "حمله");
        canvas.Fact(190, 590, rarity, "emerald", "کمیابی", card.Rarity.PersianName);
        canvas.LevelStar(890, 360, 70, level);
        canvas.FactText(890, 360, "سطح از 18", $"سطح {level}");
        canvas.Fact(890, 590, Tone.Gold, card.Look.Icon, "گونه", card.Kind);
    }

    static void Fact(this SKCanvas canvas, float x, float y, Tone tone, string icon, string label, string value)
    {
        // Tone and icon are separate layers; the icon is 60 wide and painted second so that it
        // lies on the medal.
        canvas.Medallion(x, y, tone);
        canvas.Relief(icon, Centred(x, y, 60, 60), Cream);
        canvas.FactText(x, y, label, value);
    }

    static void FactText(this SKCanvas canvas, float x, float y, string label, string value)
    {
        canvas.Write(label, x, y + 92, Running(28, 2) with { Colour = Hex("#FFE6D4") });
        canvas.Write(value, x, y + 128, Title(42, 4));
    }

    static void Value(this SKCanvas canvas, SKRect box, Token token, string name, string value)
    {
        // A larger tile than the one on the card info page, with no increase or multiplier: the
        // icon's centre is 72 from the right edge and the texts end at 136.
        SKPath well = Round(box, 26);
        canvas.Well(well, Down("#0C1540", "#1C2D70"), 5, outline: 6);
        canvas.Line(well, 2, Lapis3.Fade(.35f));
        token(canvas, box.Right - 72, box.MidY, 42);
        canvas.Write(name, box.Right - 136, box.MidY - 32, Running(34) with { Align = Align.Right });
        canvas.Write(value, box.Right - 136, box.MidY + 22, Number(62) with { Align = Align.Right });
    }

    /// <summary>Two chains that hang from the edges of the field and meet in the padlock.</summary>
    static void Chains(this SKCanvas canvas)
    {
        // Clips both chains to the field. The outermost links are centred at x 30 and 1050, beyond
        // its edges at 56 and 1024, so the chains seem to come from behind the frame.
        using var field = canvas.Within(Round(Box(56, 116, 968, 764), 36));
        // The factor mirrors one chain into the other: -1 runs to the left, 1 to the right.
        foreach (int side in (int[])[-1, 1])
        {
            // Counts from the outer end inwards, so links nearer the padlock overlap those further
            // out.
            for (int i = 14; i >= 0; i--)
            {
                float way = i / 14f;
                float x = 540 + side * (70 + way * 440);
                // The sine lets the chain sag by up to 46 in the middle, and the last term lifts
                // the outer end by 12: y is 806 at the padlock, 846 halfway and 794 at the edge.
                float y = 806 + 46 * MathF.Sin(way * MathF.PI) - way * 12;
                // Turns each link along the chain, using the slope of the sag over a run of 440;
                // the small lift of 12 is left out. On the right this is about 18 degrees at the
                // padlock, 0 halfway and -18 at the edge, and the left has the opposite signs.
                float degrees = side * MathF.Atan(46 * MathF.PI * MathF.Cos(way * MathF.PI) / 440) * 180 / MathF.PI;
                using var place = canvas.At(x, y, 1, degrees);
                // Even links are wide rings and odd ones thin bars, like a chain whose links are
                // turned by a quarter. Centres are about 31 apart across, less than either length,
                // so neighbours overlap.
                SKPath link = i % 2 == 0 ? Round(Centred(0, 0, 54, 32), 16) : Round(Centred(0, 0, 44, 12), 6);
                canvas.Shadow(link, 8, 7, .5f);
                if (i % 2 == 0)
                    canvas.Metal(link, Steel, 11, 4);
                else
                    canvas.Solid(link, Metal(Steel), 7);
            }
        }
    }

    /// <summary>The padlock of a card that is still to be found.</summary>
    static void Seal(this SKCanvas canvas, float x, float y, float radius)
    {
        // Star, well and padlock are sized from radius, so the seal scales as a whole; the well
        // must come second to leave a steel rim around the lock.
        canvas.MetalStar(x, y, radius, Steel, .86f);
        canvas.Well(Circle(x, y, radius * .72f), Down("#0A1030", "#2A3C86"), 8);
        canvas.Padlock(x, y - 2, radius * .84f);
    }

    static void NotOwned(this SKCanvas canvas, SKRect box)
    {
        SKPath well = Round(box, 36);
        canvas.Well(well, Down("#090E30", "#16225C"), 10, outline: 6);
        // Tiles, rays and glow are cut to the well; the line along its edge follows outside the
        // clip so that it keeps its full width.
        using (canvas.Within(well))
        {
            canvas.TileWork(well, 84, Lapis3.Fade(.06f));
            canvas.Rays(box.MidX, box.Top + 170, 620, 18, Lapis3, .16f);
            canvas.Glow(box.MidX, box.Top + 170, 300, Lapis4, .6f);
        }
        canvas.Line(well, 2.5f, Lapis3.Fade(.4f));

        // Three backs of cards: the one that is missing may be any of them.
        foreach ((float x, float degrees) in (ReadOnlySpan<(float, float)>)[(-118, -14), (118, 14), (0, 0)])
            canvas.CardCover(box.MidX + x - 72, box.Top + (degrees == 0 ? 30 : 52), 144, new Look("help", Hex("#FFE3A8"), Hex("#4A6AD0"), Hex("#16225C")), degrees);
        canvas.Write("به دست نیامده", box.MidX, box.Bottom - 84, Title(64, 5) with { Letters = Hex("#FFFFFF", "#C8D6FA") });
    }

    static void Triumph(this SKCanvas canvas, SKRect box)
    {
        // Plate returns its outline, which first clips the light inside and then carries the gold
        // edge. The edge comes after the light, so the beams do not run over it.
        SKPath plate = canvas.Plate(box, 40, Down("#FFD060", "#C8701C", "#5A2408"), 76, 14);
        using (canvas.Within(plate))
        {
            canvas.Sunbeams(box.MidX, box.Top + 160, 760, 22, Sunlight, .8f);
            canvas.Haze(box.MidX, box.Top + 160, 300, Hex("#FFF3C8"), .8f);
            canvas.Sparks(box, 34, GoldGlow, 9, 1.8f, 6);
        }
        canvas.Metal(plate, Gold, 8, 2);
        canvas.Relief("laurels", Centred(box.MidX, box.Top + 154, 360, 256), Gold, 6);
        canvas.LevelStar(box.MidX, box.Top + 140, 78, "18");
        // The share is fixed at 1 because this panel is for a card with no level left to reach.
        canvas.Bar(Box(box.Left + 60, box.Bottom - 116, box.Width - 120, 76), 1, Tone.Gold, "حداکثر لول", 52);
        canvas.Twinkle(box.Left + 190, box.Top + 96, 40, PaleGold);
        canvas.Twinkle(box.Right - 178, box.Top + 190, 48, PaleGold);
        canvas.Twinkle(box.Right - 250, box.Top + 70, 24, PaleGold);
    }

    static void Studs(this SKCanvas canvas)
    {
        // The two studs mirror each other about x 540 and sit at the panel's lower corners.
        canvas.Stud(60, 1812, 26);
        canvas.Stud(1020, 1812, 26);
    }
}
