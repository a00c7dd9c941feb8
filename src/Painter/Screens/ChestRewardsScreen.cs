/*
 * Shows the open chest above four reward tiles in two columns. Reward draws the common tile and
 * lets a callback paint the picture inside it; CardReward looks up a card and passes its rarity,
 * name and picture on to Reward.
 */
namespace Fortress.Painter.Screens;

/// <summary>Everything that was in a chest.</summary>
public static class ChestRewardsScreen
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.RewardHall();
        canvas.HallLight(700);
        canvas.OpenChest(540, 640, 400, Rarity.Legend);
        canvas.PageTitle("جایزه‌های صندوقچه", 748, 640, size: 62);

        // Coins have no rarity, so null is passed and the strip's edge falls back to lapis.
        canvas.Reward(Box(552, 880, 460, 330), null, "+1 250", "سکه", box => canvas.Heap(TreasureArt.Coin, box.MidX + 74, box.Top + 160, 3, 38, 2));
        canvas.CardReward(Box(68, 880, 460, 330), "TRHS", "×4");
        canvas.CardReward(Box(552, 1236, 460, 330), "ZUS", "×6");
        canvas.CardReward(Box(68, 1236, 460, 330), "NRS", "×18");
        canvas.ContinueButton(1650);
    }

    static void CardReward(this SKCanvas canvas, SKRect box, string code, string amount)
    {
        // Rarity and name come from the card itself, so a caller gives only code and amount.
        Card card = Card.Of(code);
        canvas.Reward(box, card.Rarity, amount, card.Name, tile => canvas.Card(tile.MidX - 90, tile.Top + 26, 232, code));
    }

    /// <summary>The picture is cut off by a dark strip with the name.</summary>
    static void Reward(this SKCanvas canvas, SKRect box, Rarity? rarity, string amount, string name, Action<SKRect> picture)
    {
        SKPath tile = canvas.GoodsTile(box, rarity);
        // Rays, picture and strip are clipped to the tile, as a picture may be larger than it: a
        // card 232 wide is about 328 high and starts 26 down in a tile of 330. Frame and texts
        // follow outside the clip, on top of it all.
        using (canvas.Within(tile))
        {
            canvas.Rays(box.MidX, box.MidY - 20, box.Width * .8f, 14, White, .14f);
            picture(box);
            // SKRect takes the right and bottom edges here, while Box takes width and height.
            canvas.Fill(new SKRect(box.Left, box.Bottom - 66, box.Right, box.Bottom), Down("#18225A", "#0A0F30"));
            canvas.Fill(Box(box.Left, box.Bottom - 69, box.Width, 4), (rarity?.Metal ?? LapisMetal)[1]);
        }
        canvas.GoodsFrame(tile, rarity);
        canvas.Write(amount, box.Left + 26, box.Bottom - 112, Number(64, 6) with { Align = Align.Left, Letters = AmountLetters });
        canvas.Write(name, box.MidX, box.Bottom - 36, Number(36, 2), box.Width - 50);
    }
}
