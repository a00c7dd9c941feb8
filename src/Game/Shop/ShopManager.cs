namespace Fortress.Game;

/// <summary>Fills the shop with what the server has told, counts down to the next day, and welcomes it while the shop is open.</summary>
public sealed class ShopManager : Component
{
    /// <summary>What the player has taken in the shop has changed.</summary>
    public static bool Start_initShop;

    /// <summary>For which shelf the player comes, by its title; null where it is for none.</summary>
    public static string? WantedShelf;

    public required Assets Assets { get; init; }
    public required ShopRoom Room { get; init; }
    public required Till Till { get; init; }

    /// <summary>Called when the offers that are shown hold no more.</summary>
    public required Action DayBegan { get; init; }

    DateTime Start_TimeSave, counted;
    Sequence? appearing, opening;

    protected override void SwitchedOn() => Land();

    protected override void SwitchedOff() => Land();

    /// <summary>Nobody who comes or goes waits for coins and gems that still fly: they are in the purse already.</summary>
    void Land() => (Assets.MainData.CoinRW, Assets.MainData.GemRW) = (0, 0);

    protected override void Started()
    {
        Start_initShop = InitDayliOffers.StartInitDayliOffers = LVLBar_DayliOffers.Update_DayliOfferValue = false;
        Start_TimeSave = TimeManager.TimeNow_FromServer;
        Room.Market.Opacity = 0;
        // What was there last time stands there until the server has told how it is now.
        if (Server_Shop_Scenes.Shop_Data is ShopClass known)
            Fill(known);
    }

    protected override void Update()
    {
        if (counted != TimeManager.TimeNow_FromServer)
        {
            counted = TimeManager.TimeNow_FromServer;
            Room.TimeLeft = TimeLeft;
        }
        foreach (Ware ware in Room.Stands)
            ware.IsAwaited = Till.IsAwaited(ware.Name);
        if (Start_TimeSave.Date != TimeManager.TimeNow_FromServer.Date)
            ReFreshShop_NewDay();
        if (Server_Shop_Scenes.Shop_Data is ShopClass taken
            && (Take(ref Start_initShop) | Take(ref InitDayliOffers.StartInitDayliOffers) | Take(ref LVLBar_DayliOffers.Update_DayliOfferValue)))
        {
            Fill(taken);
            opening ??= Run(Open());
        }
    }

    /// <summary>The player comes in when all that the shop has is told and seen. What is late by then can come later: its place is free.</summary>
    IEnumerable<Wait> Open()
    {
        yield return Till.Connection.UntilTold;
        yield return Wait.For(appearing!);
        Server_Shop_Scenes.Load2_Shop = true;
    }

    void Fill(ShopClass taken)
    {
        Room.Show(new Wares(
            InitDayliOffers.Read(Assets.CardPageData), Tables.Chests.ShopArenaAt(Assets.MainData.cup), TicketGiver.State,
            taken.Int, pack => taken.Int(pack.DayField)));
        if (WantedShelf is string shelf)
            Room.ShowShelf(shelf);
        WantedShelf = null;
        appearing ??= Run(Appear());
    }

    /// <summary>The goods are seen together, as soon as their pictures are there.</summary>
    IEnumerable<Wait> Appear()
    {
        yield return NextFrame;
        yield return Wait.Until(() => Stage.Textures.AreReady, atMost: .5f);
        Room.Market.FadeTo(1, .15f);
    }

    /// <summary>Until the next day brings new offers and super cards, in words.</summary>
    public static string TimeLeft
    {
        get
        {
            TimeSpan left = TimeManager.Until(TimeManager.TimeNow_FromServer.Date.AddDays(1));
            return string.Format(Tables.Shop.NextDayText, (int)left.TotalHours, left.Minutes);
        }
    }

    /// <summary>The stock of super cards is full again at once; the offers come from the server.</summary>
    void ReFreshShop_NewDay()
    {
        Start_TimeSave = TimeManager.TimeNow_FromServer;
        Server_Shop_Scenes.NewDay_ReFresh_Shop = true;
        foreach (SuperCardPack pack in Tables.Shop.SuperCardPacks)
            Server_Shop_Scenes.Shop_Data?.Set(pack.DayField, pack.DayStock);
        Start_initShop = true;
        DayBegan();
    }
}
