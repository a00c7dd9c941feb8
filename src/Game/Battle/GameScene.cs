/*
 * Puts a battle together: Build makes the shared data, the board and the pages, then adds the
 * server connection and the controllers that work on them. The parts meet through that one data
 * object, through the board, and through the animators and pages handed to them here.
 */
namespace Fortress.Game;

/// <summary>A battle, from the meeting of both players to its result.</summary>
public sealed class GameScene(World world) : Scene
{
    protected override void Build()
    {
        // Must be in the assets before the server connection is constructed, which reads it from
        // there into a field.
        GameSceneData data = world.Assets.GameSceneData = new();
        var board = new Board(world);
        // The three need each other: the server takes its pages from pages, pages takes
        // Load_HomeScenes from ways, and ways disconnects the server. The lambda reads the
        // variable only when it is called, which must not happen before the assignment below.
        Server_Game_Scene server = null!;
        var ways = new ScenesLoadController { Dis_Socket = () => server.Disconnected_Socket() };
        var pages = new BattlePages(world, board, ways.Load_HomeScenes);

        // First, so that nothing here meets what an earlier battle has left.
        server = Add(new Server_Game_Scene(world.Assets)
        {
            loadpage = pages.loadpage,
            LoadBar = pages.IntroPage.LoadBar,
            StartGamePage_Animators = pages.IntroPage.Animator,
            DisconnectError_MassagePage = pages.Trouble.Lost,
            CheckInternetConnection_Massage = pages.Trouble.Offline,
        });
        Add(ways);
        Add(board);
        Add(pages);
        Add(new initGame(board));
        AddTurns(board, pages);
        AddHands(board, pages);

        board.Listeners.Add(new CardsActions(data));
        board.DisconnectError_Pages = [pages.Trouble.Lost];
        Add(new CardDeathController(board));
        Add(new ScoreController(data) { ScoreCardAnimator_PLYAndOPP = pages.ScoreCardAnimator_PLYAndOPP });
        pages.Trouble.Watch(server, retries: 3);
    }

    void AddTurns(Board board, BattlePages pages)
    {
        Add(new TurnController(board)
        {
            Text_TurnTime = pages.Clock.Text_TurnTime,
            Text_TurnNumber = pages.Clock.Text_TurnNumber,
            TurnChangeStatus_Animator = pages.TurnChangeStatus_Animator,
        });
        Add(new UsePLYCardController(board.Data.Player));
    }

    /// <summary>What the player can do: choose cards, and read about them.</summary>
    void AddHands(Board board, BattlePages pages)
    {
        // Slots of both sides get one, and they share a single page.
        foreach (BattleSlot slot in board.Slots)
            Add(new ClickCard(slot, board) { BackPaperCardEvent_Page = pages.BackPaperCardEvent_Page });
        Add(new CardPaperBack_Button(board.Data) { BackPaperCardEvent_Page = pages.BackPaperCardEvent_Page });
    }
}
