/*
 * Tells the player what keeps a card from its next level, in one of two layouts chosen by the
 * lack. With coins alone missing, Build adds the coins and gems with a button that closes the page
 * and calls PayWithGems. Otherwise it shows the card, a bar for the copies, a bar for the coins if
 * those are short too, and a close button. Level, price and gems are fixed in the constructor, so
 * the offer doesn't change while the page is open.
 */
using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>What the next level of a card still takes. Coins that are missing can be paid with gems; copies have to be found.</summary>
public sealed class NotEnoughPage : PopUp
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    readonly Card card;
    readonly Lack lack;
    readonly CardPageData collection;
    /// <summary>
    /// The level to be reached, one above the present one. It is set before the price, which is
    /// looked up by it.
    /// </summary>
    readonly int level, price, gems;

    public NotEnoughPage(Card card, Lack lack, CardPageData collection)
        : base(TitleOf(lack), PanelWidth, lack == Lack.Coins ? 980 : 1070, middle: lack == Lack.Coins ? 990 : 1000)
    {
        (this.card, this.lack, this.collection, level) = (card, lack, collection, collection.LevelOf(card) + 1);
        (price, gems) = (Levels.Coins(level), collection.GemsFor(card));
    }

    /// <summary>Pays with all coins and so many gems.</summary>
    public required Action<int> PayWithGems { get; init; }

    /// <summary>
    /// Static because the title goes to the base constructor, before any field of this page is set.
    /// Whatever is neither coins nor copies alone gets the title for both.
    /// </summary>
    static string TitleOf(Lack lack) => lack switch
    {
        Lack.Coins => Labels.Cards.CoinsShort,
        Lack.Copies => Labels.Cards.CopiesShort,
        _ => Labels.Cards.BothShort,
    };

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        if (lack == Lack.Coins)
        {
            AddTiles();
            return;
        }
        AddCopies();
        int have = collection[card, "cardAmount"], need = Levels.Copies(card.Rarity, level);
        AddAmount(540, "icons-gold/cards", Tone.Blue, have, need);
        // The second bar takes the room of the sentence that names the missing copies, such as 20
        // - 7 = 13, and pushes the hint below from 712 to 744.
        if (lack == Lack.Both)
            AddAmount(660, "tokens/coin", Tone.Gold, collection.coin, price);
        else
            Panel.Add(new Text(string.Format(Labels.Cards.MissingCopies, need - have, level), TextStyle.Label(44)) { At = (50, 632), Size = (840, 80) });
        Panel.Add(new Text(Labels.Cards.LookInChests, TextStyle.Label(40) with { Colour = Palette.SecondText }) { At = (50, lack == Lack.Both ? 744 : 712), Size = (840, 70) });
        Panel.Add(new TextButton(Labels.Home.Close, Tone.Blue, 480, 148, 78) { At = (230, 848), Clicked = Close, Always = true });
    }

    void AddTiles()
    {
        BuyButton pay = Panel.Add(new CoinsAndGems(collection.coin, gems, collection.gem, string.Format(Labels.Cards.PayBoth, gems))).Pay;
        // The page closes before the payment starts, so whatever PayWithGems opens or shows comes
        // after it. The number passed on is the one written in the offer.
        pay.Clicked = () =>
        {
            Close();
            PayWithGems(gems);
        };
    }

    /// <summary>The card between the copies that are still to come.</summary>
    void AddCopies()
    {
        Panel.Add(new Picture("lights/few-rays") { Size = (900, 900), Middle = (Centre, 300), Opacity = .14f });
        string shape = card.Deck == Deck.BD ? "card-parts/ghost-attack" : "card-parts/ghost-defence";
        // The outer pair is added before the inner one and lies a little lower: 320 + 23 = 343
        // against about 332.
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(-230, -16), (230, 16), (-122, -8), (122, 8)])
            Panel.Add(new Picture(shape) { Size = (236, 334), Middle = (Centre + x, 320 + Math.Abs(x) * .1f), Turn = turn });
        // Takes 1 off again, since the card still has its present level; 138 is half its width.
        Panel.Add(new CardFace(card, 276) { At = (Centre - 138, 104), Level = $"{level - 1}" });
    }

    void AddAmount(float y, string sign, Tone tone, int have, int need)
    {
        PaintedBar bar = Panel.Add(new PaintedBar(tone, 800, 66, 50) { At = (60, y) });
        bar.Label.Value = $"{need}/{have}";
        // Cast and limit matter here as well: the bar gets a fraction, and never more than 1.
        bar.Show(Math.Min(1, have / (float)need));
        Panel.Add(new Picture(sign) { Size = (96, 96), Middle = (856, y + 32) });
    }
}
