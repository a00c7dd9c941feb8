namespace Fortress.Game;

/// <summary>Shows the cups of both players, each beside the medal of the arena to which they have led.</summary>
public sealed class InitCupIcons_StartPage(GameSceneData GameSceneData, VersusPage page) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool init_CupIcon;

    protected override void Started() => init_CupIcon = false;

    protected override void Update()
    {
        if (!Take(ref init_CupIcon))
            return;
        initCup(page.Player.Cups, GameSceneData.Player.cup);
        initCup(page.Opponent.Cups, GameSceneData.Opponent.cup);
        Server_Game_Scene.Start_Game[4] = true;
    }

    static void initCup(Counter counter, int cups)
    {
        counter.Amount = cups;
        if (Tables.Arenas.Find(cups) is Arena arena)
            counter.Token.Texture = PictureOf.Medal(arena.Number);
    }
}
