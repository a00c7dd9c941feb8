namespace Fortress.Game;

/// <summary>What a tap on a chest does, and the buttons of the page that it opens.</summary>
public sealed class ChestButton : Component
{
    const float SecondsBeforeEnd = 5, SecondsOfRest = 8;

    /// <summary>Taps on chests are ignored while a lock is about to open.</summary>
    public static bool Off_ChestButton;

    /// <summary>A countdown has run since the game was started.</summary>
    public static bool ChestTimerIsActive;

    public required MainData MainData { get; init; }
    public required SceneObject LoadPage { get; init; }
    public required ChestPages Pages { get; init; }
    public required WayToGems WayToGems { get; init; }

    /// <summary>Whoever left while taps were ignored finds them working again.</summary>
    protected override void Started() => Off_ChestButton = false;

    protected override void Update()
    {
        if (!LoadPage.Shown && ChestTimerIsActive && !Off_ChestButton && Array.Exists(MainData.Chests, IsEnding))
            Run(UnlockChest_Page_DeActive());
    }

    /// <summary>The last seconds of each hour count too. A lock that has only begun to open has no time written yet.</summary>
    static bool IsEnding(HomeChest chest) =>
        chest.ChesStatus == HomeChest.Opening && chest.TimeLeft != "" && (int)chest.SecondsLeft % 3600 < SecondsBeforeEnd;

    IEnumerable<Wait> UnlockChest_Page_DeActive()
    {
        Off_ChestButton = true;
        Pages.DeActivatePages();
        yield return Seconds(SecondsOfRest);
        Off_ChestButton = false;
    }

    /// <summary>A tap on the chest in a place, counted from 0.</summary>
    public void Tap(int place)
    {
        // A chest with an hourglass on it has no page: that would go on offering what has been done.
        if (Off_ChestButton || IsAsked(place))
            return;
        bool anotherOpens = MainData.Chests.Where((chest, other) => other != place && (chest.ChesStatus == HomeChest.Opening || IsAsked(other))).Any();
        switch (MainData.Chests[place].ChesStatus)
        {
            case HomeChest.Opened:
                Reveal(place, Server.OpenChest);
                break;
            case HomeChest.Lock:
                (anotherOpens ? Pages.UnlockDMOtherChest_Page : Pages.UnlockChest_Page)[place].Open();
                break;
            case HomeChest.Opening when !anotherOpens:
                Pages.UnlockDMChest_Page[place].Open();
                break;
        }
    }

    static bool IsAsked(int place) => Server.Instance?.IsAsked(place) == true;

    /// <summary>Lets the lock begin to open; there is time for one at once.</summary>
    public void Unlock(int place)
    {
        if (MainData.Chests[place].ChesStatus != HomeChest.Lock || MainData.Chests.Any(chest => chest.ChesStatus == HomeChest.Opening)
            || Server.Instance is not { Errands.Awaited: null } server)
            return;
        server.Ask(Server.UnlockChest, place);
        Pages.DeActivatePages();
    }

    /// <summary>Opens the chest whose time runs, for what is left of it.</summary>
    public void OpenNow(int place)
    {
        HomeChest chest = MainData.Chests[place];
        if (chest.ChesDate > 0 && WayToGems.CanPay(chest.PriceNow))
            Reveal(place, Server.OpenChestWithGems, chest.PriceNow);
    }

    /// <summary>Opens a locked chest while the time of another one runs.</summary>
    public void OpenLocked(int place)
    {
        HomeChest chest = MainData.Chests[place];
        if (chest.ChesStatus == HomeChest.Lock && chest.Kind is ChestKind kind && WayToGems.CanPay(kind.OpenNowGems))
            Reveal(place, Server.OpenOtherChestWithGems, kind.OpenNowGems);
    }

    void Reveal(int place, Request request, int gems = 0)
    {
        // Whoever taps twice opens it once, and two chests one after the other.
        if (Server.Instance is not { } server || ChestRewardsPage.Asked is { HasEnded: false })
            return;
        Pages.DeActivatePages();
        ChestRewardsPage.Asked = server.Ask(request, place, gems);
        ChestRewardsPage.StartOpenChest_Anim[place] = true;
    }
}
