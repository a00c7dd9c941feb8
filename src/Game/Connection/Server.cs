namespace Fortress.Game;

/// <summary>
/// The main connection to the game server, one for the whole run, and the message board of the game: screens raise here what they
/// ask for, and find here what the server has told. Each subject has a file of its own, with its flags, requests and answers.
/// </summary>
public sealed partial class Server : Connection
{
    /// <summary>The one main connection; the other connections find its address and the player's ids here.</summary>
    public static Server? Instance;

    /// <summary>A connection was lost. All connections are dropped then, and none comes back in this run.</summary>
    public static bool Disconnected_AllServer;

    /// <summary>Whether the home scene plays.</summary>
    public static bool isHomeScene;

    /// <summary>Seconds for which a repeated event is dropped; what a sign-in brings is held back longer.</summary>
    const float Short = .1f, Long = 4;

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
    bool wasPaused;

    /// <param name="address">Where the game server is; the game's own one may still be starting.</param>
    /// <param name="lines">Makes a line to an address, for a client with this token.</param>
    public Server(Settings settings, Assets assets, SessionFile sessionFile, Task<string> address, Func<string, string, ILine> lines) : base(assets.Purse)
    {
        (this.settings, this.sessionFile, this.address, this.lines) = (settings, sessionFile, address, lines);
        maindata = assets.MainData;
        cardPageData = assets.CardPageData;
        pendingEmail = new PendingEmailFile(settings.DataFolder);
        publicAddress = Device.PublicAddress(settings.AddressEcho);
        known["MarketName"] = settings.Market_Name;
        known["DeviceIP"] = null;
    }

    /// <summary>The address that all connections begin with; null until it is known.</summary>
    public string? Server_URL => address.IsCompletedSuccessfully ? address.Result : null;

    /// <summary>Why nobody can play: there is no server, or what it needs can't be read.</summary>
    public Exception? Fault
    {
        get => field ?? address.Exception?.InnerException;
        set;
    }

    /// <summary>Where the game's own server puts its mails; another one sends them.</summary>
    public string? Mailbox => settings.Server_URL == "" ? Path.Combine(settings.DataFolder, "mail") : null;

    /// <summary>A new line to a part of the server, such as "/Ping". It has to be known where the server is.</summary>
    public ILine LineTo(string space) => lines(Server_URL + space, settings.ClientToken);

    public string? Session_ID => known[SessionID];
    public string? Quintar_ID => known[QuintarID];
    public string? Disposable_Token => known[DisposableToken];

    /// <summary>The values by which the server knows the player, for the other connections.</summary>
    public IReadOnlyDictionary<string, string?> Known => known;

    protected override string Space => "";

    protected override ref bool IsConnected => ref DesconnectPage_Controller.IsConnected_MainServer;

    /// <summary>The other scenes talk on lines of their own.</summary>
    protected override bool IsNeeded => isHomeScene;

    protected override IEnumerable<Answer> Answers() =>
        [.. Greetings, .. Account, .. Belongings, .. Chests, .. ArenaRewards, .. Seasons, .. Boards];

    protected override void SendWhatWasAsked()
    {
        AskForAccount();
        AskForBelongings();
        AskForChests();
        AskForSeason();
        AskForBoards();
        TellSettings();
    }

    protected override void Created()
    {
        base.Created();
        Instance = this;
    }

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
        Run(WatchServerStart());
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

    /// <summary>Without a server there is no connection that could be lost.</summary>
    IEnumerable<Wait> WatchServerStart()
    {
        yield return Wait.Until(() => Fault is not null);
        Console.Error.WriteLine(Fault is InvalidDataException ? Fault.Message : Fault);
        Leave();
    }

    /// <summary>Watches which scene plays: the loading page of the way home, what has changed on other machines by then, and the new day.</summary>
    IEnumerable<Wait> Scene_Manager()
    {
        yield return Seconds(.8f);
        while (true)
        {
            string? scene = Stage.Scene?.Name;
            if (scene == Scenes.Home && !isHomeScene)
            {
                LoadPageController.Local_Loading = true;
                CatchUp();
            }
            isHomeScene = scene is not (Scenes.Cards or Scenes.Shop or Scenes.Game);
            if (scene != Scenes.Shop)
                WelcomeNewDay();
            yield return Seconds(.5f);
        }
    }
}
