namespace Fortress.Game;

/// <summary>All that lies around the board: loading, the meeting of both players, clock and stars, the result, and what can go wrong.</summary>
public sealed class BattlePages : SceneObject
{
    /// <param name="goHome">What the button of the result page does.</param>
    public BattlePages(World world, Board board, Action goHome)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Clock = board.Rail.Add(new TurnClock(board.Data, board.Sounds.Player("ClockTick")));
        SoundPlayer[] chimes = board.Sounds.Players("StarLands");
        PlayerPlate own = board.Rail.Add(new PlayerPlate(Party.PLY, board.Data.Player, chimes) { At = (250, 1796) });
        PlayerPlate others = board.Rail.Add(new PlayerPlate(Party.OPP, board.Data.Opponent, chimes) { At = (250, 8) });
        ScoreCardAnimator_PLYAndOPP = [own.Animator, others.Animator];

        loadpage = new ArenaPage(world.Assets.MainData.Arena ?? Tables.Arenas.At(0));
        IntroPage = new VersusPage(world, board);
        var finale = Add(new Finale(board));
        TurnChangeStatus_Animator = Add(new TurnBanner(board.Data, IntroPage, board.Sounds)).Animator;
        BackPaperCardEvent_Page = Add(new PagePlace(() => new CardPaper(board)));
        var waiting = Add(new WaitingPage());
        EndGamePage = Add(new Control { Size = Size, Active = false });
        var result = Add(new EndGamePages(board, finale, EndGamePage, waiting, goHome));
        Add(new SceneObject()).Add(new Tutorial_MGR_GameScence(board, world.Assets.CardPageData) { LoadPage = loadpage, IntroPage = IntroPage, Result = result });
        Add(loadpage);
        Add(IntroPage);
        AddOpening(board);

        Trouble = Add(new ConnectionPages());
    }

    public SceneObject loadpage { get; }
    public VersusPage IntroPage { get; }
    public TurnClock Clock { get; }

    /// <summary>Plays the <see cref="TurnNews"/> that "Turn_AnimNum" tells.</summary>
    public Animator TurnChangeStatus_Animator { get; }

    /// <summary>The stars of the player and of the opponent, for the triggers "AddScore_PLY" and "AddScore_OPP".</summary>
    public Animator[] ScoreCardAnimator_PLYAndOPP { get; }

    /// <summary>Tells about the card that <see cref="CardPaperBack_Button.Paper_CardName"/> names.</summary>
    public SceneObject BackPaperCardEvent_Page { get; }
    public SceneObject EndGamePage { get; }
    public ConnectionPages Trouble { get; }

    /// <summary>All that has to be ready before a battle, besides its cards.</summary>
    void AddOpening(Board board)
    {
        var sounds = Add(new UISoundEffectController_GameScenes(board.Sounds)
        {
            LoadPage = loadpage,
            IntroPage = IntroPage,
            EndGamePage = EndGamePage,
        });
        Add(new PlayGround_Init(board));
        Add(new Flag_Init(board.Data, IntroPage));
        Add(new LevelCardsController(board));
        Add(new InitCupIcons_StartPage(board.Data, IntroPage));
        Add(new InitBadges_IntroPage(board.Data, IntroPage));
        Add(new InitMusicBackground(board.Data, board.Sounds, sounds.Music_Game_MainTheme));
        Add(new initCardCovers_inGame(board, IntroPage));
    }
}
