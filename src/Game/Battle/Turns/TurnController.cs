namespace Fortress.Game;

/// <summary>The clock of the battle. Both sides take turns of fifteen seconds; who has acted passes the turn on.</summary>
public sealed class TurnController(Board board) : Component
{
    public const float TurnSeconds = 15;

    /// <summary>The player may still choose while the clock shows 0.</summary>
    const float Grace = .2f;

    /// <summary>Seconds after which an action that hasn't ended is given up.</summary>
    const float LongestAction = 25;

    /// <summary>The clock runs.</summary>
    public static bool StartedTurn;

    /// <summary>What is left of the turn.</summary>
    public static float Main_TurnTime = TurnSeconds;

    /// <summary>The player has chosen a target, so this turn can't run out any more.</summary>
    public static bool is_ActionPlaying;

    /// <summary>The steps of a turn, each with a name of its own below.</summary>
    public static readonly bool[] TurnStatus = new bool[4];

    public static ref bool OpponentActs => ref TurnStatus[0];
    public static ref bool OpponentHasActed => ref TurnStatus[1];
    public static ref bool PlayerHasActed => ref TurnStatus[2];

    /// <summary>The player's choice went out.</summary>
    public static ref bool PlayerActs => ref TurnStatus[3];

    /// <summary>The opponent acts or has acted, so the player's turn comes next. What is chosen now is served when it begins.</summary>
    public static bool IsPlayerNext;

    /// <summary>Nobody has to look after a clock that stands: the battle hasn't begun, or somebody looks already.</summary>
    public static bool check_ActiveTime;

    public required Text Text_TurnTime { get; init; }
    public required Text Text_TurnNumber { get; init; }

    /// <summary>"Turn_AnimNum" tells it the <see cref="TurnNews"/>.</summary>
    public required Animator TurnChangeStatus_Animator { get; init; }

    readonly GameSceneData GameSceneData = board.Data;
    double quietAt;
    int shownSecond;

    /// <summary>Nothing of the battle before reaches this one.</summary>
    public static void Reset()
    {
        StartedTurn = is_ActionPlaying = IsPlayerNext = false;
        check_ActiveTime = true;
        Main_TurnTime = TurnSeconds;
        Array.Clear(TurnStatus);
    }

    protected override void Started()
    {
        Text_TurnNumber.Value = "15/1";
        Text_TurnTime.Value = $"{shownSecond = (int)TurnSeconds}";
    }

    protected override void Update()
    {
        if (GameSceneData.ItsEndGame || !Server_Game_Scene.IsConnected_GameServer)
        {
            StartedTurn = false;
            return;
        }
        RunClock();
        if (GameSceneData.Turn ? Main_TurnTime <= -Grace && !is_ActionPlaying : Main_TurnTime <= 0 && !SideActions.OPP.HasBegun)
            RunOut();
        LookAfterClock();
        LookAfterAction();
        FollowAction();
    }

    void RunClock()
    {
        if (!StartedTurn || GameSceneData.ActioninPlaying || ConnectionManager.Error_NotConnectin)
            return;
        Main_TurnTime -= Stage.Clock.Delta;
        int second = Math.Max(0, (int)MathF.Round(Main_TurnTime, 3));
        if (second != shownSecond)
            Text_TurnTime.Value = $"{shownSecond = second}";
    }

    void FollowAction()
    {
        if (Take(ref OpponentActs))
        {
            StopClock(TurnNews.OpponentActs);
            IsPlayerNext = true;
            Tutorial_MGR_GameScence.HandHelper_Step16_Removed |= !Server.PassedTutorial;
        }
        if (Take(ref PlayerActs))
            StopClock(TurnNews.PlayerActs);
        if (Take(ref OpponentHasActed))
            Run(HandOver(toPlayer: true));
        if (Take(ref PlayerHasActed))
            Run(HandOver(toPlayer: false));
    }

    void StopClock(TurnNews news)
    {
        TurnChangeStatus_Animator.Set("Turn_AnimNum", (int)news);
        Text_TurnTime.Active = StartedTurn = false;
        LightAroundCards.NotActiveLightAllCards = true;
        CardPaperBack_Button.BackCardPaper_PLYAndOPP = true;
    }

    /// <summary>Nobody has acted in time: the turn passes at once.</summary>
    void RunOut()
    {
        Server_Game_Scene.TurnChangerInServer = true;
        SideActions.Of(GameSceneData.Turn ? Party.PLY : Party.OPP).Playing_StarterAction = false;
        Announce(GameSceneData.Turn ? TurnNews.PlayerWasLate : TurnNews.OpponentWasLate);
        PassTurn(toPlayer: !GameSceneData.Turn);
        GameSceneData.Target_Origin = GameSceneData.Target_Destination = null;
        board.Aim(Party.PLY, null);
        board.Aim(Party.OPP, null);
    }

    /// <summary>An action has ended: everybody may see what it did, then the turn passes.</summary>
    IEnumerable<Wait> HandOver(bool toPlayer)
    {
        board.Aim(toPlayer ? Party.OPP : Party.PLY, null);
        if (toPlayer)
            InvitePlayer();
        else
            LightAroundCards.NotActiveLightAllCards = true;
        yield return Seconds(ActionPlan.Aftermath);
        if (GameSceneData.ItsEndGame)
            yield break;
        UsePLYCardController.start_PLYUseCon = true;
        Announce(toPlayer ? TurnNews.PlayerIsNext : TurnNews.OpponentIsNext);
        yield return Seconds(ActionPlan.Announcement);
        if (GameSceneData.ItsEndGame)
            yield break;
        PassTurn(toPlayer);
        StartedTurn = true;
        if (!toPlayer)
            yield return Seconds(.4f);
        SideActions.Of(toPlayer ? Party.OPP : Party.PLY).Playing_StarterAction = false;
        is_ActionPlaying = GameSceneData.Target_Destination is not null;
    }

    /// <summary>The player may choose while everybody still looks at what the opponent did. Who has fallen by it was chosen in vain.</summary>
    void InvitePlayer()
    {
        IsPlayerNext = !Ending.IsReached(GameSceneData.TurnNumber + 1, GameSceneData.Opponent.Beaten, GameSceneData.Player.Beaten);
        UsePLYCardController.start_PLYUseCon = true;
        if (!board.Slots.Any(slot => slot.Data.Health <= 0 && (slot.Name == GameSceneData.Target_Origin || slot.Name == GameSceneData.Target_Destination)))
            return;
        GameSceneData.Target_Origin = GameSceneData.Target_Destination = null;
        is_ActionPlaying = false;
        board.Aim(Party.PLY, null);
        LightAroundCards.NotActiveLightAllCards = true;
    }

    /// <summary>Nobody hears of a turn that will never come, but why there is none.</summary>
    void Announce(TurnNews news)
    {
        if (GameSceneData.EndsBy(GameSceneData.TurnNumber + 1))
        {
            if (!GameSceneData.EndsBy(GameSceneData.TurnNumber))
                TurnChangeStatus_Animator.Trigger("TimeIsUp");
            IsPlayerNext = false;
            LightAroundCards.NotActiveLightAllCards = true;
            return;
        }
        TurnChangeStatus_Animator.Set("Turn_AnimNum", (int)news);
        if (GameSceneData.TurnNumber == Ending.LastTurn)
            TurnChangeStatus_Animator.Trigger("Overtime");
        IsPlayerNext = news == TurnNews.PlayerIsNext;
    }

    void PassTurn(bool toPlayer)
    {
        IsPlayerNext = false;
        GameSceneData.TurnNumber++;
        if (!toPlayer)
        {
            foreach (BattleSlot slot in board.Opponent)
                Grow(slot);
        }
        // The battle is over: the rail goes on showing its last turn.
        if (GameSceneData.EndsBy(GameSceneData.TurnNumber))
            return;
        GameSceneData.Turn = toPlayer;
        Main_TurnTime = TurnSeconds;
        Text_TurnNumber.Value = $"15/{GameSceneData.TurnNumber}";
        Text_TurnTime.Active = true;
        CardPaperBack_Button.BackCardPaper_PLYAndOPP = true;
        if (toPlayer)
        {
            LightAroundCards.ActiveLight_Origins = GameSceneData.Target_Destination is null;
            return;
        }
        LightAroundCards.NotActiveLightAllCards = true;
        Tutorial_MGR_GameScence.HandHelper_Step16_Removed |= !Server.PassedTutorial;
    }

    /// <summary>Two kinds of defence cards grow for as long as they live.</summary>
    static void Grow(BattleSlot slot)
    {
        BattleCard card = slot.Data;
        if (card.Killed || slot.Card?.Action.Grows is not string stat)
            return;
        bool ofHealth = stat == "health";
        int before = ofHealth ? card.Health : card.Power;
        card.Grow(stat);
        if (ofHealth)
            slot.ShowHealth(card.Health);
        else
            slot.ShowPower(0, card.Power);
        if (card.Exposed)
            slot.ShowGrowth(ofHealth, (ofHealth ? card.Health : card.Power) - before);
    }

    /// <summary>An action that the server never names, or that never ends, must not hold up the battle.</summary>
    void LookAfterAction()
    {
        if (!GameSceneData.ActioninPlaying)
            quietAt = Stage.Clock.Now;
        else if (Stage.Clock.HasReached(quietAt + LongestAction))
        {
            GameSceneData.ActioninPlaying = is_ActionPlaying = false;
            RunOut();
            StartedTurn = true;
        }
    }

    /// <summary>Sets a clock going that stands without a reason.</summary>
    void LookAfterClock()
    {
        if (!StartedTurn && Text_TurnTime.Active && !check_ActiveTime && !ConnectionManager.Error_NotConnectin && Server.TutorialStep >= 17)
            Run(CheckActiveTime());
    }

    IEnumerable<Wait> CheckActiveTime()
    {
        check_ActiveTime = true;
        yield return Seconds(2);
        StartedTurn = !GameSceneData.ActioninPlaying;
        check_ActiveTime = false;
    }
}

/// <summary>What the board is told of the turn. The animator of its banner knows these by number.</summary>
public enum TurnNews { PlayerWasLate = 1, OpponentWasLate, OpponentActs, PlayerActs, PlayerIsNext, OpponentIsNext }
