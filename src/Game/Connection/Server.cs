namespace Fortress.Game;

/// <summary>
/// The main connection to the game server, one for the whole run. It signs the player in, keeps what the server tells, and sends
/// what the screens ask for.
/// </summary>
public sealed partial class Server : Connection
{
    /// <summary>What the client fills into its requests by itself: the player's ids, and the facts about this machine.</summary>
    readonly Dictionary<string, string?> known = new(Device.Facts) { [SessionID] = null, [QuintarID] = null, [DisposableToken] = null };

    readonly MainData maindata;
    readonly CardPageData cardPageData;
    readonly Settings settings;
    readonly Task<string> address;
    readonly Func<string, string, ILine> lines;
    readonly SessionFile sessionFile;
    readonly PendingEmailFile pendingEmail;
    readonly Task<string> publicAddress;

    DateTime dayOfShop;
    bool cardsAsked, deckAsked, seasonWanted;
    /// <summary>The address whose code was tried last, also after its file was emptied.</summary>
    string? emailOfCode;
    bool wasPaused;

    /// <param name="address">Where the game server is; the game's own one may still be starting.</param>
    /// <param name="lines">Makes a line to an address, for a client with this token.</param>
    public Server(Settings settings, Assets assets, Task<string> address, Func<string, string, ILine> lines)
    {
        (this.settings, this.address, this.lines) = (settings, address, lines);
        maindata = assets.MainData;
        cardPageData = assets.CardPageData;
        sessionFile = new SessionFile(settings.DataFolder, settings.Cipher());
        pendingEmail = new PendingEmailFile(settings.DataFolder);
        publicAddress = Device.PublicAddress(settings.AddressEcho);
        known["MarketName"] = settings.Market_Name;
        known["DeviceIP"] = null;
    }

    /// <summary>The address that all connections begin with; null until it is known.</summary>
    public string? Server_URL => address.IsCompleted ? address.GetAwaiter().GetResult() : null;

    /// <summary>A new line to a part of the server, such as "/Ping". It has to be known where the server is.</summary>
    public ILine LineTo(string space) => lines(Server_URL + space, settings.ClientToken);

    public string? Session_ID => known[SessionID];
    public string? Quintar_ID => known[QuintarID];
    public string? Disposable_Token => known[DisposableToken];

    /// <summary>The values by which the server knows the player, for the other connections.</summary>
    public IReadOnlyDictionary<string, string?> Known => known;

    protected override void Created() => Instance = this;

    protected override string Space => "";

    protected override ref bool IsConnected => ref DesconnectPage_Controller.IsConnected_MainServer;

    /// <summary>The other scenes talk on lines of their own.</summary>
    protected override bool IsNeeded => isHomeScene;

    protected override void Started()
    {
        Disconnected_AllServer = false;
        Load1 = Load2 = Load3 = Load4 = Load5 = IsLoad = false;
        Number_GameScore = 0;
        isHomeScene = true;
        maindata.DataReceived = false;
        foreach (HomeChest place in maindata.Chests)
            (place.ChesStatus, place.ChesDate) = (null, 0);
        base.Started();
        Run(Scene_Manager());
    }

    protected override void Update()
    {
        base.Update();
        if (Load1 && Load2 && Load3 && Load4 && Load5 && !IsLoad)
            LoadComplate();
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        Instance = null;
    }

    protected override void Paused(bool asleep)
    {
        if (!asleep && wasPaused)
            ScenesLoadController.Restart_App_in_Android = true;
        wasPaused = asleep;
    }

    protected override IEnumerable<Wait> Greet()
    {
        LoadPageController.Loading_Number = 1;
        Say("GetTimeNow", "Get_TimeNow");
        Deliver(VersionCheck, settings.VS_APP);
        yield return Wait.Until(() => TimeManager.IsKnown);
        dayOfShop = TimeManager.TimeNow_FromServer;
    }

    void TakeVersionCheck(string verdict)
    {
        if (verdict == "Supported")
            Run(getData());
        else if (verdict == "UnSupported")
            UpdatePage.UpdatePage_Active = true;
    }

    /// <summary>Signs in whoever played here last, or shows the welcome page.</summary>
    IEnumerable<Wait> getData()
    {
        User_Data? session = sessionFile.Read();
        TakeIds(session?.SessionID, session?.QuintarID);
        yield return Seconds(.3f);

        if (Quintar_ID is { Length: > 3 })
        {
            yield return Seconds(.1f);
            Run(SignIn(AutoLogin));
        }
        else
            LoginController.ShowWelcom_Page = true;
        LoadPageController.Loading_Number = 2;
    }

    /// <summary>Keeps the new session for the next start.</summary>
    IEnumerable<Wait> RememberSession(Action? then)
    {
        yield return Seconds(.5f);
        sessionFile.Write(Session_ID, Quintar_ID);
        then?.Invoke();
    }

    /// <summary>The card list follows the player's record, the deck follows the cards; each is asked for once in a run.</summary>
    void AskForBelongings()
    {
        if (Quintar_ID is null)
            return;
        if (!cardsAsked && DSJson1 is not null)
        {
            cardsAsked = true;
            Deliver(CardList);
        }
        if (!deckAsked && cards is not null)
        {
            deckAsked = true;
            Deliver(BattleDeck);
        }
        if (seasonWanted && Disposable_Token is { Length: > 3 } && Session_ID is { Length: > 3 } && Quintar_ID.Length > 3)
        {
            seasonWanted = false;
            Deliver(Season);
        }
    }

    void savedData()
    {
        UserClass player = DSJson1!;
        (PassedTutorial, TutorialStep) = (player.PassedTutorial, player.TutorialStep);
        LoadPageController.Loading_Number = 3;
        maindata.savedData(player);
    }

    /// <summary>Everything on the home screen is ready to be seen.</summary>
    static void LoadComplate()
    {
        IsLoad = true;
        LoadPageController.Loading_Number = 4;
    }

    /// <summary>Watches which scene plays: the loading page of the way home, the purse of the card scene, and the new day.</summary>
    IEnumerable<Wait> Scene_Manager()
    {
        yield return Seconds(.8f);
        while (true)
        {
            string? scene = Stage.Scene?.Name;
            if (scene == Scenes.Home && !isHomeScene)
                LoadPageController.Local_Loading = true;
            isHomeScene = scene is not (Scenes.Cards or Scenes.Shop or Scenes.Game);
            if (scene == Scenes.Cards)
                TakePurse();
            if (scene != Scenes.Shop)
                WelcomeNewDay();
            yield return Seconds(.5f);
        }
    }

    /// <summary>Coins spent on cards are gone at home too.</summary>
    void TakePurse() =>
        (maindata.coin, maindata.gem, maindata.level, maindata.levelRate, maindata.levelRateEnd) =
        (cardPageData.coin, cardPageData.gem, cardPageData.level, cardPageData.levelRate, cardPageData.levelRateEnd);

    void WelcomeNewDay()
    {
        if (dayOfShop == default || dayOfShop.Day == TimeManager.TimeNow_FromServer.Day)
            return;
        dayOfShop = TimeManager.TimeNow_FromServer;
        Deliver(NewDay);
    }
}
