/*
 * Builds the shop from fixed wares and lets each sample decide what happens in it. Build creates
 * the Room, ties its taps to pages, fills it from Wares and adds a Starting, which calls Open once
 * everything is there. Derived samples replace Wares or SeasonLeft, or override Open to scroll, to
 * show a page or to call the same handlers that a tap would. ShopReveal stands apart: it needs no
 * room and borrows the chest opening from Reveal.
 */
namespace Fortress.Gallery;

/// <summary>The shop as a player finds it in the evening.</summary>
public abstract class InShop : Sample
{
    /// <summary>
    /// The order counts: ShopOffer takes number - 1 as the index, and ShopLater reuses the entries
    /// 2, 3 and 5.
    /// </summary>
    static readonly Offer[] Offers =
    [
        new(1, null, 120),
        new(2, Cards.Find("SRN"), 23, 138, 7, 20),
        new(3, Cards.Find("MNTR"), 23, 138, 44, 50),
        new(4, Cards.Find("NRS"), 11, 165, 9, 10) { IsBought = true },
        new(5, Cards.Find("ZUS"), 3, 135, 1, 4),
        new(6, Cards.Find("GRGN"), 4, 240, 6, 4),
    ];

    /// <summary>
    /// Null until Build has run. Open may use it, since Starting calls it later.
    /// </summary>
    protected ShopRoom Room { get; private set; } = null!;

    /// <summary>
    /// Made anew at each reading, so an override can change a copy using "with", and the handlers
    /// below see the overridden wares. A count of 0 in Taken marks a first purchase, which the gem
    /// and super card handlers pass on.
    /// </summary>
    protected virtual Wares Wares => new(
        Offers, 3, TicketState.Offered,
        Taken: count => count is "NumDiamondBagBuys" or "NumDiamondBasketBuys" or "NumNormalSPBuys" ? 1 : 0,
        Left: pack => pack.Rarity == Rarity.Normal ? 3 : 4);

    protected virtual string SeasonLeft => string.Format(Tables.Shop.SeasonTicket.LeftTexts[0], 12, 5);

    protected override void Build()
    {
        Room = Add(new ShopRoom(Add(new ScenesLoadController()))
        {
            TimeLeft = string.Format(Tables.Shop.NextDayText, 9, 42),
            SeasonLeft = SeasonLeft,
            OfferTapped = offer => Show(offer),
            ChestTapped = chest => Show(() => new ShopChestPage(chest, Wares.Arena, Gems) { Buy = () => { } }),
            CoinsTapped = Show,
            GemsTapped = pack => Show(pack, Wares.Taken(pack.CountField) == 0),
            SuperCardsTapped = pack => Show(() => new GainPage(Gain.Of(pack, Wares.Taken(pack.CountField) == 0, 120))),
            TicketTapped = () => Show(() => new TicketGranted("شیر البرز")),
        });
        Room.Show(Wares);
        (Room.Header.Coins.Amount, Room.Header.Gems.Amount, Room.Header.Level.Number.Value) = (Coins, Gems, "14");
        // Label and bar are set separately: 248 of 1400 is about .18.
        Room.Header.Experience.Label.Value = "1400/248";
        Room.Header.Experience.Show(.18f);
        Add(new Starting(Open));
    }

    /// <summary>
    /// What the player starts with. Receive raises only the counters in the header, not these.
    /// </summary>
    protected const int Coins = 12450, Gems = 385;

    /// <summary>
    /// Does nothing by itself, which leaves the bare shop on view, as ShopAtMidnight wants it.
    /// </summary>
    protected virtual void Open()
    {
    }

    /// <summary>
    /// Adds a new place for each page. Unlike the Open of Sample, it doesn't bring the page back
    /// after it has been closed.
    /// </summary>
    protected void Show(Func<Page> make) => Add(new PagePlace(make)).Open();

    /// <param name="buys">Seconds after which somebody buys it.</param>
    protected void Show(Offer offer, int coins = Coins, float buys = 0) => Show(() =>
    {
        // Declared first so that Buy can refer to the page it belongs to; by the time somebody
        // buys, the variable is set.
        OfferPage page = null!;
        page = new OfferPage(offer, coins) { Buy = () => page.Celebrate() };
        // With 0 nobody buys, and the page waits for a real tap.
        if (buys > 0)
            Stage!.Run(BuyAfter(buys, page));
        return page;
    });

    void Show(CoinPack pack)
    {
        CoinPackPage page = null!;
        // Buy only closes the page, and the coins arrive on Closed, so they reach the header when
        // nothing covers it any more.
        Show(() => page = new CoinPackPage(pack, Gems) { Buy = () => page.Close(), Closed = () => Receive("coin", pack.Coins) });
    }

    /// <summary>
    /// The first purchase may bring another amount, so isFirst must choose the same one for the
    /// page and for the counter.
    /// </summary>
    protected void Show(GemPack pack, bool isFirst) =>
        Show(() => new GainPage(Gain.Of(pack, isFirst)) { Closed = () => Receive("gem", isFirst ? pack.FirstGems : pack.Gems) });

    /// <summary>
    /// Any token but "coin" counts as gems.
    /// </summary>
    void Receive(string token, int amount)
    {
        (token == "coin" ? Room.Header.Coins : Room.Header.Gems).Amount += amount;
        Room.Receive(token, amount);
    }

    static IEnumerable<Wait> BuyAfter(float seconds, OfferPage page)
    {
        yield return new Wait(seconds);
        page.Celebrate();
    }
}

/// <param name="position">How far it has been scrolled.</param>
public sealed class Shop(int position = 0) : InShop
{
    protected override void Open() => Room.ScrollTo(position);
}

/// <summary>The shop of somebody who has been here before: bought, complete, sold out, and with the ticket in hand.</summary>
/// <param name="position">How far it has been scrolled.</param>
public sealed class ShopLater(int position = 0, bool over = false) : InShop
{
    /// <summary>
    /// Entries 2, 3 and 5 are the third, fourth and sixth offer of the usual shop. Taken is 1 for
    /// everything, so no pack counts as a first purchase. Left is the number of the rarity, which
    /// makes the normal pack, with 0, the one that is sold out.
    /// </summary>
    protected override Wares Wares => base.Wares with
    {
        Offers =
        [
            new(1, Cards.Find("MTD"), 0) { IsComplete = true },
            new(2, Cards.Find("SRN"), 0) { IsComplete = true },
            base.Wares.Offers[2],
            base.Wares.Offers[3],
            new(5, null, 0) { IsComplete = true, IsGone = true },
            base.Wares.Offers[5] with { IsBought = true },
        ],
        Ticket = over ? TicketState.SeasonOver : TicketState.Owned,
        Taken = _ => 1,
        Left = pack => (int)pack.Rarity,
    };

    /// <summary>
    /// Follows the same switch as Ticket above, so that the text and the state of the ticket agree.
    /// </summary>
    protected override string SeasonLeft => over ? Tables.Shop.SeasonTicket.EndedText : base.SeasonLeft;

    protected override void Open() => Room.ScrollTo(position);
}

/// <summary>The server hasn't told yet what the new day brings.</summary>
public sealed class ShopAtMidnight : InShop
{
    protected override Wares Wares => base.Wares with { Offers = [] };
}

/// <param name="number">1 to 6; 4 is bought already.</param>
/// <param name="buys">Seconds after which somebody buys it.</param>
public sealed class ShopOffer(int number = 2, int coins = 12450, float buys = 0) : InShop
{
    /// <summary>
    /// A number outside 1 to 6 throws, as there is no offer at that index.
    /// </summary>
    protected override void Open() => Show(Wares.Offers[number - 1], coins, buys);
}

/// <param name="pack">0 to 2.</param>
public sealed class ShopCoins(int pack = 2) : InShop
{
    /// <summary>
    /// Takes the way of a real tap, so closing the page also pays the coins into the header.
    /// </summary>
    protected override void Open() => Room.CoinsTapped!(Tables.Shop.CoinPacks[pack]);
}

/// <param name="chest">0 to 2.</param>
public sealed class ShopGreatChest(int chest = 2, int gems = 9000) : InShop
{
    /// <summary>
    /// Doesn't go through ChestTapped, because that handler always passes the fixed Gems, and here
    /// the amount can be chosen.
    /// </summary>
    protected override void Open() => Show(() => new ShopChestPage(Tables.Chests.ShopChests[chest], Wares.Arena, gems) { Buy = () => { } });
}

/// <param name="pack">0 to 5.</param>
public sealed class ShopGems : InShop
{
    readonly int pack;

    /// <summary>
    /// Written out as a constructor because Moment has to be set along with the pack.
    /// </summary>
    public ShopGems(int pack = 3) => (this.pack, Moment) = (pack, 2.6f);

    protected override void Open() => Room.GemsTapped!(Tables.Shop.GemPacks[pack]);
}

/// <param name="pack">0 to 3.</param>
public sealed class ShopSuperCards : InShop
{
    readonly int pack;

    public ShopSuperCards(int pack = 0) => (this.pack, Moment) = (pack, 3.4f);

    protected override void Open() => Room.SuperCardsTapped!(Tables.Shop.SuperCardPacks[pack]);
}

public sealed class ShopTicket : InShop
{
    public ShopTicket() => Moment = 3;

    protected override void Open() => Room.TicketTapped!();
}

/// <param name="lack">Coins, Gems, Room or Stock.</param>
public sealed class ShopRefuses(string lack = "Coins", int gems = 385) : InShop
{
    /// <summary>
    /// The words must match exactly; anything unknown ends in the last case, sold out. The amount
    /// of gems matters only to the first two.
    /// </summary>
    protected override void Open() => Show(() => lack switch
    {
        "Coins" => new CoinsShortPage(240, 96, gems) { Pay = () => { } },
        "Gems" => new GemsShortPage(850, gems) { Go = () => Room.ShowGems() },
        "Room" => new NoSuperCardsPage(Tables.Upgrade.Of(Rarity.Legend), Legends.LimitTexts[0], Legends.LimitTexts[1], 213, Legends.FirstAmount),
        _ => new NoSuperCardsPage(Tables.Upgrade.Of(Rarity.Legend), Legends.SoldOutText.Split("<br>")[0], Legends.SoldOutText.Split("<br>")[1])
        {
            TimeLeft = string.Format(Tables.Shop.NextDayText, 9, 42),
        },
    });

    /// <summary>
    /// The pages above name Rarity.Legend themselves, so the first pack in the table has to be the
    /// legendary one.
    /// </summary>
    static SuperCardPack Legends => Tables.Shop.SuperCardPacks[0];
}

/// <summary>The player has asked for something, and the server hasn't told yet what becomes of it.</summary>
public sealed class ShopOrdered(string name = "LightningChest", float position = 1700) : InShop
{
    protected override void Open()
    {
        // The name must belong to a Ware in the room: an unknown one fails on null, and another
        // kind of object fails in the cast.
        Room.ScrollTo(position);
        ((Ware)Room.Find(name)!).IsAwaited = true;
    }
}

/// <summary>A chest of the shop opens: it holds five cards.</summary>
/// <param name="chest">0 to 2.</param>
/// <param name="taps">How often the player taps, a second apart.</param>
public sealed class ShopReveal : Sample
{
    static readonly Haul Found = new(4800, 12450,
    [
        new(Cards.Find("SRN"), 5, 7, 47), new(Cards.Find("MNTR"), 6, 44, 47), new(Cards.Find("NRS"), 4, 9, 32),
        new(Cards.Find("ZUS"), 2, 1, 10), new(Cards.Find("GRGN"), 2, 2, 4),
    ]);

    readonly int chest, taps;

    /// <summary>
    /// The player in Reveal waits 3 seconds and then taps once a second, so Moment moves along.
    /// With 2 taps, at 3 and 4 seconds, the picture is taken at 5.2.
    /// </summary>
    public ShopReveal(int chest = 2, int taps = 0) => (this.chest, this.taps, Moment) = (chest, taps, 3.2f + taps);

    protected override void Build()
    {
        ShopChest bought = Tables.Chests.ShopChests[chest];
        // The chest decides the rarity and the look; the haul is the same for all three.
        Add(Reveal.Open(Tables.Chests.ShopRewards.Best(bought), Found, taps, bought.Look));
    }
}
