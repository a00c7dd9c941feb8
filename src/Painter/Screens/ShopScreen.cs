/*
 * Paints the shop as three titled sections of tiles: six offers, four chests and three coin packs.
 * Draw describes what is sold as Goods and hands it to Tile, which draws the ground, the Picture
 * callback, the frame, the texts and the button, in that order. CardOffer builds the Goods for
 * cards. Price and Currency alone decide which button appears. The menu and the top bar go last,
 * over the rest.
 */
namespace Fortress.Painter.Screens;

/// <summary>The shop: offers of the day, chests and coins.</summary>
public static class ShopScreen
{
    /// <summary>One thing for sale. Without a currency it is free; without a price it is sold.</summary>
    sealed record Goods(string Name, Rarity? Rarity, string? Price, Token? Currency, Action<SKCanvas, SKRect> Picture)
    {
        public string Amount { get; init; } = "";
        public string? Tag { get; init; }
    }

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#3A1C6E", "#0E1040");

        canvas.Section(180, "پیشنهادهای امروز");
        canvas.Chip(Box(36, 156, 186, 48), "9:42:18", 29, Turquoise, "stopwatch");
        Goods[] offers =
        [
            new("سکه طلا", null, "رایگان", null, (c, box) => c.Sack(box.MidX + 26, box.Top + 152, 78, TreasureArt.Coin, Hex("#A8642E"))) { Amount = "100", Tag = "هدیه" },
            CardOffer("SRN", "×23", "138"), CardOffer("MNTR", "×23", null), CardOffer("NRS", "×11", "165"),
            CardOffer("ZUS", "×3", "135"), CardOffer("GRGN", "×4", "240"),
        ];
        // Three to a row, from the right: offer 4 lands at x = 729 - 342.5 = 386.5, y = 240 + 331
        // = 571.
        for (int i = 0; i < offers.Length; i++)
            canvas.Tile(Box(729 - i % 3 * 342.5f, 240 + i / 3 * 331, 322, 316), offers[i]);

        canvas.Section(952, "صندوقچه‌ها");
        string[] prices = ["40", "95", "180", "320"];
        for (int i = 0; i < prices.Length; i++)
        {
            // The prices run parallel to Rarity.All, which needs at least as many entries. The
            // local is declared inside the loop, so the callback below keeps its own rarity.
            Rarity rarity = Rarity.All[i];
            canvas.Tile(Box(805 - i * 258, 1012, 244, 284), new(RewardArt.WordFor(rarity), rarity, prices[i], TreasureArt.Gem,
                (c, box) => c.Chest(box.MidX, box.Top + 198, 146, rarity, ready: rarity == Rarity.Legend)));
        }

        canvas.Section(1346, "سکه طلا");
        Goods[] coins =
        [
            new("کیسه طلا", null, "90", TreasureArt.Gem, (c, box) => c.Sack(box.MidX, box.Top + 134, 62, TreasureArt.Coin, Hex("#A8642E"))),
            new("سطل طلا", null, "800", TreasureArt.Gem, (c, box) => c.Heap(TreasureArt.Coin, box.MidX, box.Top + 176, 3, 30, 1)),
            new("واگن طلا", null, "7 000", TreasureArt.Gem, (c, box) => c.Heap(TreasureArt.Coin, box.MidX, box.Top + 176, 4, 27, 2)),
        ];
        for (int i = 0; i < coins.Length; i++)
            canvas.Tile(Box(729 - i * 342.5f, 1410, 322, 296), coins[i]);

        canvas.Menu(2);
        canvas.TopBar();
    }

    /// <summary>
    /// A null price is passed on and marks the offer as sold, although the currency is still set.
    /// The code must be one that Cards.Find knows, since name and rarity are read from the result
    /// straight away.
    /// </summary>
    static Goods CardOffer(string code, string amount, string? price)
    {
        Card card = Cards.Find(code)!;
        return new(card.NameFa, card.Rarity, price, TreasureArt.Coin, (c, box) => c.Card(box.MidX - 50, box.Top + 62, 134, code))
        {
            Amount = amount,
        };
    }

    static void Section(this SKCanvas canvas, float y, string title)
    {
        canvas.Hairline(40, 1040, y, LightGold);
        canvas.Ribbon(540, y, 480, 78, title, Tone.Red, 50, TitleLetters);
    }

    static void Tile(this SKCanvas canvas, SKRect box, Goods goods)
    {
        SKPath tile = canvas.GoodsTile(box, goods.Rarity);
        // The picture has to come between tile and frame, so that the frame lies over whatever
        // reaches the edge.
        goods.Picture(canvas, box);
        canvas.GoodsFrame(tile, goods.Rarity);
        canvas.Fill(Round(Box(box.Left + 12, box.Top + 12, box.Width - 24, 44), 20), Night.Fade(.62f));
        canvas.Write(goods.Name, box.MidX, box.Top + 34, Number(30, 2), box.Width - 50);
        canvas.Write(goods.Amount, box.Left + 26, box.Bottom - 116, Number(50, 5) with { Align = Align.Left, Letters = AmountLetters });

        SKRect button = Box(box.Left + 18, box.Bottom - 86, box.Width - 36, 72);
        // Price is tested before Currency, because a sold card still carries a currency. The free
        // gift has a price text but no currency, so its word lands on the green button.
        if (goods.Price is null)
            canvas.Button(button, Tone.Slate, "خریدی!", 38);
        else if (goods.Currency is null)
            canvas.Button(button, Tone.Green, goods.Price, 46, lip: 9, radius: 24);
        else
            canvas.PriceButton(button, goods.Currency == TreasureArt.Coin ? Tone.Gold : Tone.Teal, goods.Price, goods.Currency);

        if (goods.Tag is not null)
            canvas.Tag(box, goods.Tag);
    }

    static void Tag(this SKCanvas canvas, SKRect box, string text)
    {
        // The lean lasts until the method returns, so plate and word tilt together around one
        // point.
        using var leaning = canvas.Leaning(-8, box.Left + 60, box.Top + 76);
        canvas.WordPlate(Box(box.Left - 14, box.Top + 58, 132, 46), Tone.Red);
        canvas.Write(text, box.Left + 52, box.Top + 81, Title(32, 2.5f) with { Colour = White });
    }
}
