namespace Fortress.Game;

/// <summary>Shows the level of both players, and their cups beside the medal of the arena to which those have led.</summary>
public sealed class InitCupIcons_StartPage(GameSceneData GameSceneData, VersusPage page) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool init_CupIcon;

    protected override void Started() => init_CupIcon = false;

    protected override void Update()
    {
        if (!Take(ref init_CupIcon))
            return;
        initCup(page.Player, GameSceneData.Player);
        initCup(page.Opponent, GameSceneData.Opponent);
        Server_Game_Scene.Start_Game[4] = true;
    }

    static void initCup(VersusSide place, BattleSide side)
    {
        place.Level.Number.Value = $"{side.level}";
        place.Cups.Amount = side.cup;
        if (Tables.Arenas.Find(side.cup) is Arena arena)
            place.Cups.Token.Texture = PictureOf.Medal(arena.Number);
    }
}
