/*
 * Paints four versions of the same refusal: coins, copies, both, or even the gems are missing.
 * Each public method first lets CardStateScreen.DrawShort paint the page behind, then lays a
 * window over it and fills that with its own content. Fan, Amount and Close are the shared pieces
 * of the windows, while Tile and Plus serve the offer to pay with gems. Amounts, shares and texts
 * are written out by hand in each method and must agree with each other.
 */
namespace Fortress.Painter.Screens;

/// <summary>What the next level of a card still takes, and the way out with gems.</summary>
public static class NotEnoughScreen
{
    /// <summary>All coins and a few gems together pay the next level.</summary>
    public static void DrawCoins(SKCanvas canvas)
    {
        // Here 712 copies stand against the 700 needed, so coins alone are short; the pages that
        // lack copies pass 482 instead.
        CardStateScreen.DrawShort(canvas, Lack.Coins, 712, 700, "3 800");
        SKRect box = Box(70, 520, 940, 960);
        canvas.Window(box, "سکه کم داری!");

        // The offer adds up from right to left: 2 960 coins of the 3 800 needed leave 840 open,
        // and the 70 gems on the other tile stand for these.
        canvas.Tile(Box(566, 640, 396, 420), null, "2 960", "سکه‌هات", tile => canvas.CoinHeap(tile.MidX, tile.Top + 206, 4, 38, 2));
        canvas.Tile(Box(118, 640, 396, 420), Rarity.Normal, "70", "الماس", tile => canvas.GemHeap(tile.MidX, tile.Top + 190));
        canvas.Plus(540, 850);

        canvas.Write("با همه‌ی سکه‌هات و 70 الماس ارتقاء بده", 540, 1134, Label(42, 3), 840);
        // Gem and number are placed from the face that MainButton returns, not from the outer box,
        // so they stay centred on the part that carries them.
        SKRect face = canvas.MainButton(Box(240, 1220, 600, 180), Tone.Teal);
        canvas.Gem(face.MidX + 96, face.MidY, 54);
        canvas.Write("70", face.MidX - 50, face.MidY, Number(108, 8) with { Colour = White, Edge = Tone.Teal.Ink });
    }

    /// <summary>Copies can't be bought here: the page only says how many are missing.</summary>
    public static void DrawCopies(SKCanvas canvas)
    {
        CardStateScreen.DrawShort(canvas, Lack.Copies, 482, 700, "3 800");
        canvas.Window(Box(70, 500, 940, 980), "کارت کم داری!");
        canvas.Fan(540, 604);
        canvas.Amount(1040, "482/700", 482 / 700f, Tone.Blue, canvas => canvas.Relief("poker-hand", Centred(926, 1072, 92, 88), Gold, 5));
        // The 218 is 700 - 482, worked out by hand; it has to follow when the bar above changes.
        canvas.Write("218 کارت دیگه تا سطح 10", 540, 1180, Label(44, 3), 840);
        canvas.Close(1260);
    }

    /// <summary>Neither coins nor copies suffice.</summary>
    public static void DrawBoth(SKCanvas canvas)
    {
        CardStateScreen.DrawShort(canvas, Lack.Both, 482, 700, "3 800");
        canvas.Window(Box(70, 500, 940, 1010), "سکه و کارت کم داری!", width: 700);
        canvas.Fan(540, 604);
        canvas.Amount(1036, "482/700", 482 / 700f, Tone.Blue, canvas => canvas.Relief("poker-hand", Centred(926, 1068, 92, 88), Gold, 5));
        canvas.Amount(1156, "2 960/3 800", 2960 / 3800f, Tone.Gold, canvas => canvas.Coin(926, 1188, 46));
        canvas.Close(1290);
    }

    /// <summary>The gems don't suffice either.</summary>
    public static void DrawGems(SKCanvas canvas)
    {
        CardStateScreen.DrawShort(canvas, Lack.Coins, 712, 700, "3 800");
        canvas.Window(Box(70, 560, 940, 860), "الماس کافی نداری", tone: Tone.Purple, width: 660);
        canvas.Rays(540, 830, 420, 18, Turquoise3, .35f);
        canvas.Glow(540, 830, 300, Turquoise5, .8f);
        canvas.GemHeap(540, 830, 1.35f);
        // The bar is about .64 full: 45 gems of the 70 that the offer in DrawCoins asks for.
        canvas.Amount(1030, "45/70", 45 / 70f, Tone.Teal, canvas => canvas.Gem(926, 1062, 50));
        canvas.Close(1196);
    }

    /// <summary>
    /// Whether rarity is null decides between the golden look for coins and the turquoise one for
    /// gems; which rarity it is makes no difference here. The picture callback gets the outer box
    /// and places itself in it.
    /// </summary>
    static void Tile(this SKCanvas canvas, SKRect box, Rarity? rarity, string amount, string name, Action<SKRect> picture)
    {
        SKPath tile = canvas.Plate(box, 36, rarity is null ? Down("#E8A83A", "#A8601C", "#4A200A") : Down("#2FC8C0", "#0E7488", "#083048"), 64, 12);
        // Rays, picture and the dark foot are drawn while Within holds the shape of the tile. The
        // frame and both texts follow after the block has ended, so the shape doesn't cut them.
        using (canvas.Within(tile))
        {
            canvas.Rays(box.MidX, box.Top + 160, 340, 16, White, .25f);
            picture(box);
            canvas.Fill(new SKRect(box.Left, box.Bottom - 148, box.Right, box.Bottom), Down(Night9.Fade(0), Night9.Fade(.62f)));
        }
        canvas.Metal(tile, rarity is null ? Gold : TurquoiseMetal, 6, 0);
        canvas.Write(amount, box.MidX, box.Bottom - 104, Number(84, 7) with { Letters = AmountLetters });
        canvas.Write(name, box.MidX, box.Bottom - 38, Label(38, 3) with { Colour = BodyText });
    }

    static void GemHeap(this SKCanvas canvas, float x, float y, float scale = 1)
    {
        // Later gems cover earlier ones, so the order of the list is the depth of the heap. The
        // scale stretches distances and sizes alike: at 1.35 the first gem moves 86.4 to the left
        // instead of 64.
        foreach ((float dx, float dy, float size) in (ReadOnlySpan<(float, float, float)>)
            [(-64, -58, 44), (64, -54, 46), (0, -86, 58), (-104, 18, 46), (104, 18, 48), (-36, 14, 60), (44, 24, 56)])
            canvas.Gem(x + dx * scale, y + dy * scale, size * scale);
    }

    static void Plus(this SKCanvas canvas, float x, float y)
    {
        canvas.MetalDisc(x, y, 56, Gold);
        canvas.Well(Circle(x, y, 42), Down("#101A4E", "#2F52B8"), 5);
        // The sign is drawn in units from -1 to 1 and enlarged by 25, which makes its arms 15
        // thick. The dark line goes first, and the white fill then covers its inner half, leaving
        // a rim of 4.
        SKPath plus = Svg("M-1 -.3H-.3V-1H.3V-.3H1V.3H.3V1H-.3V.3H-1Z").Placed(x, y, 25);
        canvas.Line(plus, 8, Night9);
        canvas.Fill(plus, White);
    }

    /// <summary>The card between the copies that are still to come.</summary>
    static void Fan(this SKCanvas canvas, float x, float y)
    {
        canvas.Rays(x, y + 200, 460, 20, Lapis3, .35f);
        canvas.Glow(x, y + 200, 320, Lapis4, .9f);
        // The outer pair comes before the inner pair and the real card last, so that each lies
        // over the one further out.
        foreach ((float dx, float degrees) in (ReadOnlySpan<(float, float)>)[(-230, -16), (230, 16), (-122, -8), (122, 8)])
        {
            // The lean ends with each turn of the loop; otherwise the angles would add up from
            // card to card.
            using var lean = canvas.Leaning(degrees, x + dx, y + 240);
            // Half of 236 is taken off to centre the ghost on its place. Those further out hang
            // lower: 23 at a distance of 230, about 12 at 122.
            SKPath ghost = CardArt.Attack.Outer.Placed(x + dx - 118, y + 44 + Math.Abs(dx) * .1f, 236 / 300f);
            canvas.Solid(ghost, Down("#2A3F92", "#101A4C"), 8);
            canvas.Line(ghost, 4, Lapis3.Fade(.7f));
            canvas.TileWork(ghost, 52, Lapis3.Fade(.12f));
        }
        canvas.Card(x - 138, y, 276, "FRDG", new() { Level = "9", Lifted = true });
    }

    /// <summary>
    /// The sign gets the canvas and no position, so the callers give it fixed coordinates, about 32
    /// below y to meet the middle of the bar. Moving a bar means moving its sign as well.
    /// </summary>
    static void Amount(this SKCanvas canvas, float y, string text, float share, Tone tone, Action<SKCanvas> sign)
    {
        canvas.Bar(Box(130, y, 800, 66), share, tone, text, 50);
        sign(canvas);
    }

    static void Close(this SKCanvas canvas, float y) =>
        canvas.Button(Box(300, y, 480, 148), Tone.Blue, "بستن", 78, lip: 16, radius: 38);
}
