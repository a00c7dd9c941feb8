namespace Fortress.Game;

/// <summary>
/// The battle's own connection to the game server. It fetches the battle, hands the actions of both sides to the board, and tells
/// the server whom the player attacks, when a turn has run out, and that the battle is over.
/// </summary>
public sealed partial class Server_Game_Scene(Assets assets) : Component
{
    /// <summary>The battle as the server began it; null until it has come.</summary>
    public static GameDataClass? Game_DataClass;

    /// <summary>What has to be ready before the battle begins, in the order of <see cref="Parts"/>.</summary>
    public static readonly bool[] Start_Game = new bool[7];

    static readonly string[] Parts = ["cards", "ground", "flags", "levels", "cups", "badges", "music"];

    /// <summary>Asks to tell the server that a turn has run out.</summary>
    public static bool TurnChangerInServer;

    /// <summary>Asks to tell the server that the battle is over.</summary>
    public static bool End_Game;

    /// <summary>The battle can go on, as far as anybody knows.</summary>
    public static bool IsConnected_GameServer = true;

    /// <summary>Raised by every sign of life; the connection watch lowers it.</summary>
    public static bool Connected_GameServer;

    /// <summary>Asks for a ping.</summary>
    public static bool PingTo_GameServer;

    /// <summary>The battle is being left, so nobody needs to hear that its connection ends.</summary>
    public static bool Exit_GameScenes;

    /// <summary>Seconds after which a battle that is still being loaded will never begin.</summary>
    const float LongestLoading = 30;

    /// <summary>Seconds from the end of the battle that the server has heard of to the result.</summary>
    const float LongestWaitForResult = 10;

    static readonly Request
        StartGame = new("startgame", "VerifySend_start_game", "DisposableToken", "SessionID", "QuintarID") { WaitBefore = .01f },
        Target = new("DeterminationOfTarget_PLY", "VerifySend_DeterminationOfTargetPLY", "BattleID", "CardName", "TargetName") { WaitBefore = .01f },
        TurnChange = new("TurnChange", "VerifySend_Turn_Change", "BattleID") { WaitBefore = .01f },
        EndGame = new("EndGame", "VerifySend_End_Game", "BattleID", "TurnNumber");

    public required SceneObject loadpage { get; init; }
    public required Bar LoadBar { get; init; }

    /// <summary>The page on which both players meet. "OffIntroPage" opens it onto the board.</summary>
    public required Animator StartGamePage_Animators { get; init; }

    /// <summary>Says that the battle can't go on, and leads out of it.</summary>
    public required SceneObject DisconnectError_MassagePage { get; init; }

    /// <summary>Says that there is no network.</summary>
    public required SceneObject CheckInternetConnection_Massage { get; init; }

    readonly GameSceneData GameSceneData = assets.GameSceneData;
    Link? link;
    bool Send_PLYAction;
    float LoadAmount = 35;

    /// <summary>This connection as the battle watches it.</summary>
    public WatchedConnection Watched => new("GameScene", Retries: 3)
    {
        Answer = () => Connected_GameServer = true,
        TakeAnswer = () => Take(ref Connected_GameServer),
        AskForPing = () => PingTo_GameServer = true,
        IsLeaving = () => Exit_GameScenes,
        Drop = Fail,
    };

    protected override void Created() => ClearData();

    protected override void Started()
    {
        LoadBar.Show(LoadAmount / 100);
        Run(ServerConnection());
        Run(WatchLoading());
    }

    protected override void Update()
    {
        if (!IsConnected_GameServer)
            DisconnectError_MassagePage.Active = true;
        if (link is null)
            return;
        if (link.IsConnected && Take(ref PingTo_GameServer))
            PingHandler.PingTo_Server = true;
        if (Start_Game.All(ready => ready))
            Run(StarterGame());
        if (Game_DataClass?.BattleID is string battle)
            SendWhatWasAsked(battle);
        if (Server.Disconnected_AllServer)
            Fail();
    }

    protected override void Destroyed() => Disconnected_Socket();

    protected override void Quit() => link?.Close().Wait(TimeSpan.FromSeconds(1));

    /// <summary>Nothing of the battle before reaches this one.</summary>
    static void ClearData()
    {
        Game_DataClass = null;
        Array.Clear(Start_Game);
        TurnChangerInServer = End_Game = Connected_GameServer = PingTo_GameServer = Exit_GameScenes = false;
        IsConnected_GameServer = true;
        SideActions.Reset();
        TurnController.Reset();
    }

    /// <summary>Leaves the battle.</summary>
    public void Disconnected_Socket()
    {
        Exit_GameScenes = true;
        DisconnectSocket();
    }

    void DisconnectSocket()
    {
        _ = link?.Close();
        link = null;
    }

    /// <summary>The battle can't go on.</summary>
    void Fail()
    {
        IsConnected_GameServer = false;
        DisconnectSocket();
    }

    IEnumerable<Wait> ServerConnection()
    {
        // Nobody comes here from home without an account, but who builds the game may begin with a battle.
        yield return Wait.Until(() => Server.DSJson1 is not null || LoginController.ShowWelcom_Page);
        if (Take(ref LoginController.ShowWelcom_Page))
            Server.Send_CreatGuestAccount = true;
        yield return Wait.Until(() => Server.DSJson1 is not null);

        Server server = Server.Instance!;
        if (!Device.IsOnline(server.Server_URL!))
        {
            CheckInternetConnection_Massage.Active = ConnectionManager.Error_NotConnectin = true;
            yield break;
        }

        Link opened = link = new Link(Stage, server.LineTo("/GameNamespace"), server.Known, Answers());
        bool connected = false;
        opened.Connected += () =>
        {
            connected = Connected_GameServer = true;
            ConnectionManager.Error_NotConnectin = false;
            Run(opened.KeepAlive(() => true));
        };
        opened.Disconnected += () =>
        {
            // A connection that the battle has closed by itself is no loss.
            if (link != opened)
                return;
            Server.Disconnected_AllServer = true;
            MarkLost();
        };
        opened.Open();
        yield return Wait.Until(() => connected);
        yield return Wait.For(opened.Deliver(StartGame));
        AddProgress(20);
    }

    static void MarkLost()
    {
        Connected_GameServer = IsConnected_GameServer = false;
        ConnectionManager.Error_NotConnectin = true;
    }

    IEnumerable<Wait> WatchLoading()
    {
        yield return Seconds(LongestLoading);
        if (!loadpage.Active || CheckInternetConnection_Massage.Active)
            yield break;
        Console.Error.WriteLine(Game_DataClass is null
            ? "The server has sent no battle."
            : $"The battle can't begin without {string.Join(", ", Parts.Where((_, i) => !Start_Game[i]))}.");
        Fail();
    }

    /// <summary>All is ready: the pages before the battle open.</summary>
    IEnumerable<Wait> StarterGame()
    {
        Array.Clear(Start_Game);
        yield return Seconds(.2f);
        loadpage.Active = false;
        StartGamePage_Animators.Set("OffIntroPage", true);
    }

    void AddProgress(float percent)
    {
        LoadAmount += percent;
        LoadBar.RunTo(LoadAmount / 100);
    }

    void SendWhatWasAsked(string battle)
    {
        if (Take(ref End_Game))
            Run(EndGame_Emit(battle));
        if (Take(ref TurnChangerInServer))
            link!.Deliver(TurnChange, battle);
        if (GameSceneData is { Turn: true, ItsEndGame: false, Target_Origin: string attacker, Target_Destination: string target } && !Send_PLYAction)
            Run(DTRofTarget_PLY(battle, attacker, target));
    }

    /// <summary>Nobody waits for ever for a result that doesn't come.</summary>
    IEnumerable<Wait> EndGame_Emit(string battle)
    {
        yield return Wait.For(link!.Deliver(EndGame, battle, GameSceneData.TurnNumber));
        yield return Seconds(LongestWaitForResult);
        if (DSJson2 is null)
            Fail();
    }

    /// <summary>Tells the server whom the player attacks, and with which card.</summary>
    IEnumerable<Wait> DTRofTarget_PLY(string battle, string attacker, string target)
    {
        Send_PLYAction = TurnController.TurnStatus[3] = true;
        GameSceneData.Target_Origin = GameSceneData.Target_Destination = null;
        GameSceneData.ActioninPlaying = GameSceneData.Player.Cards[attacker[^1] - '1'].Used = true;
        yield return Wait.For(link!.Deliver(Target, battle, attacker, target));
        Send_PLYAction = false;
    }
}
