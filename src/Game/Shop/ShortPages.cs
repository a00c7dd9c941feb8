using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The coins don't pay for something, but together with some gems they would.</summary>
/// <param name="price">Of what is to be bought.</param>
public sealed class CoinsShortPage(int price, int coins, int gems) : PopUp(Labels.Cards.CoinsShort, 940, 980, middle: 990)
{
    /// <summary>Pays with all coins and some gems.</summary>
    public required Action Pay { get; init; }

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        int needed = Levels.GemsFor(price, coins);
        Panel.Add(new CoinsAndGems(coins, needed, gems, string.Format(Labels.Shop.PayBoth, needed))).Pay.Clicked = Pay;
    }
}

/// <summary>The gems don't pay for something: the way leads to the packs of gems.</summary>
public sealed class GemsShortPage(int price, int gems) : PopUp(Labels.Cards.GemsShort, PanelWidth, 1010, "pop-up-purple", Tone.Purple, middle: 990)
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    /// <summary>Leads to the packs of gems.</summary>
    public required Action Go { get; init; }

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        Panel.Add(new Picture("lights/few-rays") { Size = (860, 860), Middle = (Centre, 300), Opacity = .18f });
        Panel.Add(new Picture("goods-large/DiamondBucket") { Size = (520, 390), Middle = (Centre, 310) });
        PaintedBar bar = Panel.Add(new PaintedBar(Tone.Teal, 800, 76, 56) { At = (52, 570) });
        bar.Label.Value = $"{Counter.Group(price)}/{Counter.Group(gems)}";
        bar.Show(gems / (float)price);
        Panel.Add(new Picture("tokens/gem") { Size = (112, 112), Middle = (848, 606) });
        Panel.Add(new Text(Labels.Shop.SeeGems, TextStyle.Label(48)) { At = (50, 680), Size = (840, 80) });
        Panel.Add(new TextButton(Labels.Shop.Yes, Tone.Green, 410, 148, 78, "icons/gem") { At = (482, 792), Clicked = Go });
        Panel.Add(new TextButton(Labels.Shop.Later, Tone.Blue, 410, 148, 72) { At = (48, 792), Clicked = Close, Always = true });
    }
}

/// <summary>No more super cards of a rarity: the stock is full, or the shop has none left today.</summary>
/// <param name="first">What is wrong.</param>
/// <param name="then">What helps.</param>
/// <param name="stock">Of the player; null where that isn't the trouble.</param>
public sealed class NoSuperCardsPage(RarityRules kind, string first, string then, int? stock = null)
    : PopUp(Labels.SuperCard(kind.Rarity), PanelWidth, stock is null ? 1010 : 1090, ribbon: Tone.Purple, middle: 970)
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    /// <summary>Until there are new ones, in words.</summary>
    public string TimeLeft { get; init; } = "";

    protected override void Build()
    {
        SceneObject field = Panel.Add(new Picture(PictureOf.Rarity("picture-fields", kind.Rarity)) { At = (48, 92), Size = (844, 400) });
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(-110, -13), (110, 13), (0, 0)])
        {
            field.Add(new Picture(PictureOf.Rarity("super-cards", kind.Rarity))
            {
                Size = (232, 328),
                Middle = (422 + x, turn == 0 ? 200 : 212),
                Turn = turn,
                Grey = stock is null ? 1 : 0,
            });
        }
        float y = 524;
        if (stock is int full)
        {
            Panel.Add(new StockBar(kind, full) { At = (60, y) });
            y += 156;
        }
        Panel.Add(new Text(first, TextStyle.Label(44, 3)) { At = (40, y), Size = (860, 70) });
        Panel.Add(new Text(then, TextStyle.Running(38)) { At = (40, y + 72), Size = (860, 70) });
        if (stock is null)
            Panel.Add(new Chip(TimeLeft, 640, 56, icon: "clock") { Middle = (Centre, y + 186) });
        Panel.Add(new TextButton(Labels.Home.Close, Tone.Blue, 480, 148, 78) { At = (Centre - 240, Panel.Height - 206), Clicked = Close, Always = true });
    }
}
