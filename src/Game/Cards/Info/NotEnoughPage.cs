using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>What the next level of a card still takes. Coins that are missing can be paid with gems; copies have to be found.</summary>
public sealed class NotEnoughPage : PopUp
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    readonly Card card;
    readonly Lack lack;
    readonly CardPageData collection;
    readonly int level, price, gems;
    SceneObject content = null!;

    public NotEnoughPage(Card card, Lack lack, CardPageData collection)
        : base(TitleOf(lack), PanelWidth, lack == Lack.Coins ? 980 : 1070, middle: lack == Lack.Coins ? 990 : 1000)
    {
        (this.card, this.lack, this.collection, level) = (card, lack, collection, collection.LevelOf(card) + 1);
        (price, gems) = (Levels.Coins(level), Levels.GemsFor(Levels.Coins(level), collection.coin));
    }

    /// <summary>Pays with all coins and some gems.</summary>
    public required Action PayWithGems { get; init; }

    /// <summary>Leads to where there are more gems.</summary>
    public required Action GoToGems { get; init; }

    static string TitleOf(Lack lack) => lack switch
    {
        Lack.Coins => Labels.Cards.CoinsShort,
        Lack.Copies => Labels.Cards.CopiesShort,
        _ => Labels.Cards.BothShort,
    };

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        content = Panel.Add(new SceneObject { Size = Panel.Size });
        if (lack == Lack.Coins)
        {
            AddTiles();
            return;
        }
        AddCopies();
        int have = collection[card, "cardAmount"], need = Levels.Copies(card.Rarity, level);
        AddAmount(540, "icons-gold/cards", Tone.Blue, have, need);
        if (lack == Lack.Both)
            AddAmount(660, "tokens/coin", Tone.Gold, collection.coin, price);
        else
            content.Add(new Text(string.Format(Labels.Cards.MissingCopies, need - have, level), TextStyle.Label(44)) { At = (50, 632), Size = (840, 80) });
        content.Add(new Text(Labels.Cards.LookInChests, TextStyle.Label(40) with { Colour = Palette.SecondText }) { At = (50, lack == Lack.Both ? 744 : 712), Size = (840, 70) });
        AddClose(848);
    }

    void AddTiles()
    {
        BuyButton pay = content.Add(new CoinsAndGems(collection.coin, gems, collection.gem, string.Format(Labels.Cards.PayBoth, gems))).Pay;
        pay.Clicked = () =>
        {
            if (collection.gem < gems)
            {
                ShowTooFewGems();
                return;
            }
            PayWithGems();
            Close();
        };
    }

    /// <summary>The card between the copies that are still to come.</summary>
    void AddCopies()
    {
        content.Add(new Picture("lights/few-rays") { Size = (900, 900), Middle = (Centre, 300), Opacity = .14f });
        string shape = card.Deck == Deck.BD ? "card-parts/ghost-attack" : "card-parts/ghost-defence";
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(-230, -16), (230, 16), (-122, -8), (122, 8)])
            content.Add(new Picture(shape) { Size = (236, 334), Middle = (Centre + x, 320 + Math.Abs(x) * .1f), Turn = turn });
        content.Add(new CardFace(card, 276) { At = (Centre - 138, 104), Level = $"{level - 1}" });
    }

    void AddAmount(float y, string sign, Tone tone, int have, int need)
    {
        PaintedBar bar = content.Add(new PaintedBar(tone, 800, 66, 50) { At = (60, y) });
        bar.Label.Value = $"{need}/{have}";
        bar.Show(Math.Min(1, have / (float)need));
        content.Add(new Picture(sign) { Size = (96, 96), Middle = (856, y + 32) });
    }

    void AddClose(float y) =>
        content.Add(new TextButton(Labels.Home.Close, Tone.Blue, 480, 148, 78) { At = (230, y), Clicked = Close, Always = true });

    /// <summary>The gems don't suffice either: the panel stays, and says how many there are.</summary>
    void ShowTooFewGems()
    {
        content.Destroy();
        Title!.Value = Labels.Cards.GemsShort;
        Ribbon!.Tone = Tone.Purple;
        content = Panel.Add(new SceneObject { Size = Panel.Size, X = -80, Opacity = 0 });
        content.Add(new Picture("lights/few-rays") { Size = (800, 800), Middle = (Centre, 300), Opacity = .16f });
        content.Add(new Picture("rewards/gem-pile") { Size = (420, 325), Middle = (Centre, 300) });
        AddAmount(560, "tokens/gem", Tone.Teal, collection.gem, gems);
        content.Add(new TextButton(Labels.Shop.Yes, Tone.Green, 410, 148, 78, "icons/shop") { At = (482, 740), Clicked = GoToGems });
        content.Add(new TextButton(Labels.Shop.Later, Tone.Blue, 410, 148, 72) { At = (48, 740), Clicked = Close, Always = true });
        content.FadeTo(1, .2f);
        content.MoveTo(0, 0, .2f);
    }
}
