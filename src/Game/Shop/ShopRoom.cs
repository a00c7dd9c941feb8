namespace Fortress.Game;

/// <summary>What the shop has today.</summary>
/// <param name="Taken">How often each pack has been taken, by its field.</param>
/// <param name="Left">How often super cards of each rarity can still be taken today.</param>
public sealed record Wares(Offer[] Offers, int Arena, TicketState Ticket, Func<string, int> Taken, Func<SuperCardPack, int> Left);

/// <summary>The shop: one shelf below the other under its awning.</summary>
public sealed class ShopRoom : SceneObject
{
    /// <summary>Seconds until the first coin or gem reaches the purse.</summary>
    public const float Flying = .45f;

    const float Top = 124, MenuTop = 1744, First = 48, Apart = 24;

    readonly ScrollView list;
    readonly Dictionary<string, Flight> flights;
    readonly Text offersTime;
    readonly Dictionary<string, (object[] State, Shelf Shelf)> shelves = [];
    Shelf? gems, coins;
    TicketStand? ticket;
    float foot;

    public ShopRoom(ScenesLoadController ways)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture("grounds/shop"));
        list = Add(new ScrollView { At = (0, Top), Size = (Width, MenuTop - Top), Margin = 64 });
        offersTime = list.Content.Add(new Chip("", 620, 50, icon: "clock") { Middle = (Width / 2, First + 148) }).Label;
        Add(new Picture("shop/awning") { Y = Top });
        Header = Add(new TopBar(() => ShowCoins(), () => ShowGems()));
        Add(new Menu(2, ways));
        flights = new() { ["coin"] = Add(new Flight("tokens/coin", 78)), ["gem"] = Add(new Flight("tokens/gem", 78)) };
    }

    public TopBar Header { get; }

    /// <summary>All that lies under the awning.</summary>
    public SceneObject Market => list;

    /// <summary>All that stands on the shelves.</summary>
    public Ware[] Stands { get; private set; } = [];

    public Action<Offer>? OfferTapped { get; set; }
    public Action<ShopChest>? ChestTapped { get; set; }
    public Action<CoinPack>? CoinsTapped { get; set; }
    public Action<GemPack>? GemsTapped { get; set; }
    public Action<SuperCardPack>? SuperCardsTapped { get; set; }
    public Action? TicketTapped { get; set; }

    /// <summary>Until the next day brings new offers, in words.</summary>
    public string TimeLeft { set => offersTime.Value = value; }

    /// <summary>Until the season ends, in words.</summary>
    public string SeasonLeft
    {
        get;
        set
        {
            field = value;
            ticket?.TimeLeft = value;
        }
    } = "";

    /// <summary>Fills the shelves. Those on which nothing changes stay, and the player stays where they are.</summary>
    public void Show(Wares wares)
    {
        foot = First;
        // Offers that come later than the rest push nothing down.
        if (wares.Offers.Length > 0)
            Lay(Labels.Shop.Offers, 3, wares.Offers, offer => new OfferStand(offer) { Clicked = () => OfferTapped?.Invoke(offer) });
        else
            Lay(Labels.Shop.Offers, 3, new int[InitDayliOffers.OfferName.Length], _ => new OfferPlace());
        // What can't be had any more steps back.
        if (wares.Ticket == TicketState.Offered)
            LayTicket(wares.Ticket);
        Lay(Labels.Shop.Chests, 3, Tables.Chests.ShopChests, chest => new ChestStand(chest, wares.Arena) { Clicked = () => ChestTapped?.Invoke(chest) }, wares.Arena);
        coins = Lay(Labels.Shop.Coins, 3, Tables.Shop.CoinPacks, pack => new CoinStand(pack) { Clicked = () => CoinsTapped?.Invoke(pack) });
        gems = Lay(Labels.Shop.Gems, 3, Tables.Shop.GemPacks,
            pack => new GemStand(pack, isFirst: wares.Taken(pack.CountField) == 0) { Clicked = () => GemsTapped?.Invoke(pack) },
            [.. Tables.Shop.GemPacks.Select<GemPack, object>(pack => wares.Taken(pack.CountField) == 0)]);
        Lay(Labels.Shop.SuperCards, 2, Tables.Shop.SuperCardPacks,
            pack => new SuperCardStand(pack, wares.Left(pack), isFirst: wares.Taken(pack.CountField) == 0) { Clicked = () => SuperCardsTapped?.Invoke(pack) },
            [.. Tables.Shop.SuperCardPacks.Select<SuperCardPack, object>(pack => (wares.Left(pack), wares.Taken(pack.CountField) == 0))]);
        if (wares.Ticket != TicketState.Offered)
            LayTicket(wares.Ticket);
        Stands = [.. shelves.Values.SelectMany(known => known.Shelf.Children).OfType<Ware>()];
    }

    public void ShowCoins(float seconds = .4f) => list.ScrollTo(coins!, seconds, into: 48);

    public void ShowGems(float seconds = .4f) => list.ScrollTo(gems!, seconds, into: 48);

    /// <summary>Begins at the shelf of this title.</summary>
    public void ShowShelf(string title) => list.ScrollTo(shelves[title].Shelf, into: 48);

    public void ScrollTo(float position) => list.ScrollTo(position);

    /// <summary>Coins or gems that the player has got fly to the purse.</summary>
    /// <param name="token">"coin" or "gem".</param>
    /// <param name="from">The middle of the page, when it isn't given.</param>
    public void Receive(string token, int amount, SceneObject? from = null)
    {
        const int MostFlying = 15;
        bool isCoin = token == "coin";
        Counter purse = isCoin ? Header.Coins : Header.Gems;
        flights[token].Send(Math.Min(MostFlying, amount), from ?? this, purse.Token, _ =>
        {
            purse.Token.Beat();
            UISoundEffectController_ShopScenes.UISound_AddCoin_Play_Shop |= isCoin;
            UISoundEffectController_ShopScenes.UISound_AddDiamond_Play_Shop |= !isCoin;
        });
    }

    void LayTicket(TicketState state) => Lay(Labels.Shop.Ticket, 1, [state], _ => ticket = new TicketStand(state, SeasonLeft) { Clicked = () => TicketTapped?.Invoke() });

    /// <param name="details">What the goods look like, apart from what they are.</param>
    Shelf Lay<T>(string title, int columns, IReadOnlyList<T> goods, Func<T, SceneObject> make, params object[] details) where T : notnull
    {
        object[] state = [.. goods, .. details];
        if (!shelves.TryGetValue(title, out var known) || !known.State.SequenceEqual(state))
        {
            known.Shelf?.Destroy();
            var shelf = new Shelf(title) { Lead = title == Labels.Shop.Offers ? 68 : 0 }.Lay(columns, goods.Select(make));
            shelves[title] = known = (state, list.Content.Add(shelf));
        }
        known.Shelf.Y = foot;
        foot += known.Shelf.Height + Apart;
        return known.Shelf;
    }
}
