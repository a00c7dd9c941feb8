namespace Fortress.Game;

/// <summary>
/// The battle's own connection to the game server. It fetches the battle, hands the actions of both sides to the board, and tells
/// the server whom the player attacks, when a turn has run out, and that the battle is over.
/// </summary>
public sealed partial class Server_Game_Scene(Assets assets) : SceneConnection(assets.Purse)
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

    /// <summary>Seconds from the end of the battle that the server has heard of to the result.</summary>
    const float LongestWaitForResult = 10;

    static readonly Request
        StartGame = new("startgame", "VerifySend_start_game", DisposableToken, SessionID, QuintarID) { WaitBefore = .01f },
        Target = new("DeterminationOfTarget_PLY", "VerifySend_DeterminationOfTargetPLY", "BattleID", "CardName", "TargetName") { WaitBefore = .01f },
        TurnChange = new("TurnChange", "VerifySend_Turn_Change", "BattleID") { WaitBefore = .01f },
        EndGame = new("EndGame", "VerifySend_End_Game", "BattleID", "TurnNumber");

    /// <summary>The page on which both players meet. "OffIntroPage" opens it onto the board.</summary>
    public required Animator StartGamePage_Animators { get; init; }

    readonly GameSceneData GameSceneData = assets.GameSceneData;
    bool Send_PLYAction;

    protected override string Space => "/GameNamespace";

    protected override ref bool IsConnected => ref IsConnected_GameServer;

    protected override Request[] FirstRequests => [StartGame];

    protected override string WhatIsMissing => Game_DataClass is null
        ? "The server has sent no battle."
        : $"The battle can't begin without {string.Join(", ", Parts.Where((_, i) => !Start_Game[i]))}.";

    protected override void Created()
    {
        base.Created();
        ClearData();
    }

    /// <summary>Nothing of the battle before reaches this one.</summary>
    static void ClearData()
    {
        Game_DataClass = null;
        Array.Clear(Start_Game);
        TurnChangerInServer = End_Game = false;
        SideActions.Reset();
        TurnController.Reset();
    }

    /// <summary>All is ready: the pages before the battle open.</summary>
    IEnumerable<Wait> StarterGame()
    {
        Array.Clear(Start_Game);
        LoadBar.RunTo(1);
        yield return Seconds(.2f);
        loadpage.Active = false;
        StartGamePage_Animators.Set("OffIntroPage", true);
    }

    protected override void SendWhatWasAsked()
    {
        if (Start_Game.All(ready => ready))
            Run(StarterGame());
        if (Game_DataClass?.BattleID is not string battle)
            return;
        if (Take(ref End_Game))
            Run(EndGame_Emit(battle));
        if (Take(ref TurnChangerInServer))
            Deliver(TurnChange, battle);
        if (GameSceneData is { Turn: true, ItsEndGame: false, Target_Origin: string attacker, Target_Destination: string target } && !Send_PLYAction)
            Run(DTRofTarget_PLY(battle, attacker, target));
    }

    /// <summary>Nobody waits for ever for a result that doesn't come.</summary>
    IEnumerable<Wait> EndGame_Emit(string battle)
    {
        yield return Wait.For(Deliver(EndGame, battle, GameSceneData.TurnNumber));
        yield return Seconds(LongestWaitForResult);
        if (DSJson2 is null)
            Lose();
    }

    /// <summary>Tells the server whom the player attacks, and with which card.</summary>
    IEnumerable<Wait> DTRofTarget_PLY(string battle, string attacker, string target)
    {
        Send_PLYAction = TurnController.PlayerActs = true;
        GameSceneData.Target_Origin = GameSceneData.Target_Destination = null;
        GameSceneData.ActioninPlaying = GameSceneData.Player.Cards[attacker[^1] - '1'].Used = true;
        yield return Wait.For(Deliver(Target, battle, attacker, target));
        Send_PLYAction = false;
    }
}
