namespace Fortress.Game;

/// <summary>What the shop has today.</summary>
/// <param name="Taken">How often each pack has been taken, by its field.</param>
/// <param name="Left">How often super cards of each rarity can still be taken today.</param>
public sealed record Wares(Offer[] Offers, int Arena, TicketState Ticket, Func<string, int> Taken, Func<SuperCardPack, int> Left);

/// <summary>The shop: one shelf below the other under its awning.</summary>
public sealed class ShopRoom : SceneObject
{
    const float Top = 124, MenuTop = 1744, Apart = 24;

    readonly ScrollView list;
    readonly Dictionary<string, Flight> flights;
    readonly List<Stand> stands = [];
    Shelf? gems, coins;
    TicketStand? ticket;
    Text? offersTime;
    float foot;

    public ShopRoom(ScenesLoadController ways)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture("grounds/shop"));
        list = Add(new ScrollView { At = (0, Top), Size = (Width, MenuTop - Top), Margin = 64 });
        Add(new Picture("shop/awning") { Y = Top });
        Header = Add(new TopBar(() => ShowCoins(), () => ShowGems()));
        Add(new Menu(2, ways));
        flights = new() { ["coin"] = Add(new Flight("tokens/coin", 78)), ["gem"] = Add(new Flight("tokens/gem", 78)) };
    }

    public TopBar Header { get; }

    /// <summary>Named after what stands on them.</summary>
    public IReadOnlyList<Stand> Stands => stands;

    public Action<Offer>? OfferTapped { get; set; }
    public Action<ShopChest>? ChestTapped { get; set; }
    public Action<CoinPack>? CoinsTapped { get; set; }
    public Action<GemPack>? GemsTapped { get; set; }
    public Action<SuperCardPack>? SuperCardsTapped { get; set; }
    public Action? TicketTapped { get; set; }

    /// <summary>Until the next day brings new offers, in words.</summary>
    public string TimeLeft { get; set => Write(offersTime, field = value); } = "";

    /// <summary>Until the season ends, in words.</summary>
    public string SeasonLeft { get; set => Write(ticket?.TimeLeft, field = value); } = "";

    /// <summary>Fills all shelves. The player stays where they are.</summary>
    public void Show(Wares wares)
    {
        foreach (SceneObject shelf in list.Content.Children.ToArray())
            shelf.Destroy();
        stands.Clear();
        foot = 48;
        ticket = new TicketStand(wares.Ticket, SeasonLeft) { Clicked = () => TicketTapped?.Invoke() };
        Shelf offers = Lay(Labels.Shop.Offers, 3, wares.Offers.Select(offer => new OfferStand(offer) { Clicked = () => OfferTapped?.Invoke(offer) }), lead: 68);
        offersTime = offers.Add(new Chip(TimeLeft, 620, 50, icon: "clock") { Middle = (Width / 2, 148) }).Label;
        // What can't be had any more steps back.
        if (wares.Ticket == TicketState.Offered)
            Lay(Labels.Shop.Ticket, 1, [ticket]);
        Lay(Labels.Shop.Chests, 3, Tables.Chests.ShopChests.Select(chest => new ChestStand(chest, wares.Arena) { Clicked = () => ChestTapped?.Invoke(chest) }));
        coins = Lay(Labels.Shop.Coins, 3, Tables.Shop.CoinPacks.Select(pack => new CoinStand(pack) { Clicked = () => CoinsTapped?.Invoke(pack) }));
        gems = Lay(Labels.Shop.Gems, 3, Tables.Shop.GemPacks.Select(pack =>
            new GemStand(pack, isFirst: wares.Taken(pack.CountField) == 0) { Clicked = () => GemsTapped?.Invoke(pack) }));
        Lay(Labels.Shop.SuperCards, 2, Tables.Shop.SuperCardPacks.Select(pack =>
            new SuperCardStand(pack, wares.Left(pack), isFirst: wares.Taken(pack.CountField) == 0) { Clicked = () => SuperCardsTapped?.Invoke(pack) }));
        if (wares.Ticket != TicketState.Offered)
            Lay(Labels.Shop.Ticket, 1, [ticket]);
        list.ScrollTo(list.Position);
    }

    public void ShowCoins(float seconds = .4f) => list.ScrollTo(coins!, seconds, into: 48);

    public void ShowGems(float seconds = .4f) => list.ScrollTo(gems!, seconds, into: 48);

    public void ScrollTo(float position) => list.ScrollTo(position);

    /// <summary>Coins or gems that the player has got fly to the purse.</summary>
    /// <param name="token">"coin" or "gem".</param>
    /// <param name="from">The middle of the page, when it isn't given.</param>
    public void Receive(string token, int amount, SceneObject? from = null)
    {
        const int MostFlying = 15;
        Counter purse = token == "coin" ? Header.Coins : Header.Gems;
        flights[token].Send(Math.Min(MostFlying, amount), from ?? this, purse.Token, _ => purse.Token.Beat());
    }

    static void Write(Text? label, string words) => label?.Value = words;

    Shelf Lay(string title, int columns, IEnumerable<SceneObject> goods, float lead = 0)
    {
        goods = [.. goods];
        stands.AddRange(goods.OfType<Stand>());
        Shelf shelf = new Shelf(title) { Lead = lead, Y = foot }.Lay(columns, goods);
        foot += shelf.Height + Apart;
        return list.Content.Add(shelf);
    }
}
