/*
 * Holds three pictures for taking a reward: coins, super cards, and the refusal when there is no
 * room. Coins and SuperCards each paint a hall, a ribbon, the goods, a large amount, the new total
 * and a button to go on. Refused instead draws the arena track, steps it back and lays a message
 * over it.
 */
namespace Fortress.Painter.Screens;

/// <summary>A reward of the arenas comes to the player.</summary>
public static class ClaimScreen
{
    /// <summary>Coins count into the purse.</summary>
    public static void Coins(SKCanvas canvas)
    {
        canvas.RewardHall();
        canvas.HallLight(700);
        canvas.Ribbon(540, 190, 520, 132, "سکه", Tone.Purple, 84, TitleLetters);
        canvas.Glow(540, 680, 460, Hex("#FFE9A0"), .8f);
        canvas.Fill(Oval(540, 950, 420, 40), Night9.Fade(.5f), 18);
        // These two heaps are drawn before the sack and lie behind it; the third follows the sack
        // and lies in front.
        canvas.Heap(TreasureArt.Coin, 236, 930, 2, 46, 3);
        canvas.Heap(TreasureArt.Coin, 844, 930, 2, 46, 4);
        canvas.Sack(540, 700, 292, TreasureArt.Coin, Hex("#A8642E"));
        canvas.Heap(TreasureArt.Coin, 540, 960, 2, 50, 2);
        (float X, float Y, float Size, int Turn)[] coins =
            [(170, 560, 46, 20), (250, 400, 38, -30), (836, 410, 42, 24), (922, 580, 48, -18), (130, 760, 36, 40), (960, 770, 38, -36)];
        foreach ((float x, float y, float size, int turn) in coins)
        {
            // The canvas moves to the coin before it is squeezed, so only the coin gets narrower
            // and its place stays true. Each pass ends by giving up the place, and the next coin
            // starts afresh.
            using var place = canvas.At(x, y, 1, turn);
            canvas.Scale(.72f, 1);
            canvas.Coin(0, 0, size);
        }
        canvas.Twinkle(330, 560, 54, PaleGold);
        canvas.Twinkle(778, 640, 44, PaleGold);

        canvas.Write("1000", 540, 1122, Number(190, 12) with { Edge = Hex("#5A2A06"), Letters = Hex("#FFFFFF", "#FFE27A", "#FFA52E") });
        // Centred on the middle height of the counter, 1310 + 56 = 1366, and drawn first so that
        // it shines from behind.
        canvas.Glow(783, 1366, 170, Shine, .6f);
        canvas.Counter(Box(250, 1310, 580, 112), "12862", TreasureArt.Coin, plus: false);
        canvas.ContinueButton(1620);
    }

    /// <summary>Super cards of one kind join the others.</summary>
    public static void SuperCards(SKCanvas canvas)
    {
        canvas.RarityHall(Rarity.Scarce);
        canvas.HallLight(700);
        canvas.Ribbon(540, 190, 700, 132, "اَبَرکارت کمیاب", Tone.Purple, 78, TitleLetters);
        // Both side cards turn around one point, 540, 900, in opposite directions, which spreads
        // them like a fan. The upright card is drawn last and covers where they meet.
        using (canvas.Leaning(-13, 540, 900))
            canvas.SuperCard(452, 690, 390, Rarity.Scarce);
        using (canvas.Leaning(11, 540, 900))
            canvas.SuperCard(628, 690, 390, Rarity.Scarce);
        canvas.SuperCard(540, 680, 430, Rarity.Scarce);
        canvas.Twinkle(250, 460, 56, PaleGold);
        canvas.Twinkle(860, 520, 44, PaleGold);

        canvas.Write("×3", 540, 1110, Number(190, 12) with { Edge = Hex("#4A0A20"), Letters = Hex("#FFFFFF", "#FFD0C0", "#FF7A6A") });
        canvas.Panel(Box(130, 1290, 820, 136), 48, Down("#8A1F48", "#2A0B33"));
        // The f makes these float divisions; whole numbers would give 0. The bar fills to .21, and
        // the ghost reaches .225, 9 cards further.
        canvas.Bar(Box(236, 1322, 670, 72), 126 / 600f, Tone.Red, "126/600", 50, ghost: 135 / 600f);
        // The arrow is drawn at zero in a place moved and enlarged by 1.6; 1358 is the middle
        // height of the bar.
        using (canvas.At(188, 1358, 1.6f))
            canvas.UpgradeArrow(0, 0, Tone.Red);
        canvas.ContinueButton(1620);
    }

    /// <summary>There is no room for more super cards of this kind.</summary>
    public static void Refused(SKCanvas canvas)
    {
        ArenaTrackScreen.Draw(canvas);
        canvas.StepBack();
        canvas.Message("card-pickup", RubyMetal, ["نمی تونی جایزه رو برداری!", "چون تعداد ابر کارت های کمیاب", "از حد مجاز بیشتر شده!"], ("بستن", Tone.Blue));
    }
}
