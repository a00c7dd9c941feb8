namespace Fortress.Game;

/// <summary>All that lies above the board: loading, the meeting of both players, clock and stars, the result, and what can go wrong.</summary>
public sealed class BattlePages : SceneObject
{
    /// <param name="goHome">What the button of the result page does.</param>
    public BattlePages(World world, Board board, Action goHome)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Text_TurnTime = board.Rail.Add(new Text("", TextStyle.Number(60)) { At = (540, 925) });
        Text_TurnNumber = board.Rail.Add(new Text("", TextStyle.Number(34)) { At = (540, 980) });
        TurnChangeStatus_Animator = Add(new SceneObject()).Add(new Animator());
        ScoreCardAnimator_PLYAndOPP = [Add(new SceneObject()).Add(new Animator()), Add(new SceneObject()).Add(new Animator())];
        BackPaperCardEvent_Page = Add(new Control { Size = Size, Active = false });

        loadpage = Add(new ArenaPage(world.Assets.MainData.Arena ?? Tables.Arenas.At(0)));
        IntroPage = Add(new VersusPage(world, board));

        EndGamePage = Add(new Control { Size = Size, Active = false });
        EndGamePage.Add(new Picture("grounds/battle"));
        EndGamePage.Add(new TextButton(Labels.Game.Continue, Tone.Green, 400, 130, 54) { At = (340, 1500), Clicked = goHome });

        AddOpening(board);
        ErrorConnection_Icon = Add(new ConnectionSign { At = (24, 780) });
        DisconnectError_MassagePage =
            Add(new MessagePage(Messages.Home.DisconnectError_MassagePage, () => ScenesLoadController.Restart_App_in_Android = true));
        Add(new StandIn(this));
    }

    public SceneObject loadpage { get; }
    public VersusPage IntroPage { get; }
    public Text Text_TurnTime { get; }
    public Text Text_TurnNumber { get; }
    /// <summary>Plays what "Turn_AnimNum" tells, 1 to 6.</summary>
    public Animator TurnChangeStatus_Animator { get; }
    /// <summary>The stars of the player and of the opponent, for the triggers "AddScore_PLY" and "AddScore_OPP".</summary>
    public Animator[] ScoreCardAnimator_PLYAndOPP { get; }
    /// <summary>Tells about the card that <see cref="CardPaperBack_Button.Paper_CardName"/> names.</summary>
    public SceneObject BackPaperCardEvent_Page { get; }
    public SceneObject EndGamePage { get; }
    public SceneObject ErrorConnection_Icon { get; }
    /// <summary>For every reason for which a battle can't go on; its button starts the game anew.</summary>
    public SceneObject DisconnectError_MassagePage { get; }

    /// <summary>All that has to be ready before a battle, besides its cards.</summary>
    void AddOpening(Board board)
    {
        var sounds = Add(new UISoundEffectController_GameScenes(board.Sounds) { LoadPage = loadpage, IntroPage = IntroPage, EndGamePage = EndGamePage });
        Add(new PlayGround_Init(board));
        Add(new Flag_Init(board.Data, IntroPage));
        Add(new LevelCardsController(board));
        Add(new InitCupIcons_StartPage(board.Data, IntroPage));
        Add(new InitBadges_IntroPage(board.Data, IntroPage));
        Add(new InitMusicBackground(board.Data, board.Sounds, sounds.Music_Game_MainTheme));
        Add(new initCardCovers_inGame(board, IntroPage));
    }

    /// <summary>Until the real ones are there: reports what has to be ready before a battle, and opens the result page.</summary>
    sealed class StandIn(BattlePages pages) : Component
    {
        protected override void Update()
        {
            if (Take(ref EndGamePages.Init_WinPage) | Take(ref EndGamePages.Init_GameOverPage))
                pages.EndGamePage.Active = true;
        }
    }
}
