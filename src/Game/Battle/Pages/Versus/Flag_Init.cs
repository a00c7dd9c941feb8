/*
 * Waits for init_Flag, gives both sides their flags, holds until the textures are ready, then
 * triggers the meeting and reports itself done in Start_Game[2].
 */
namespace Fortress.Game;

/// <summary>Hangs out the flags of both players, and lets them meet.</summary>
public sealed class Flag_Init(GameSceneData GameSceneData, VersusPage page) : Component
{
    /// <summary>The battle has come.</summary>
    public static bool init_Flag;

    /// <summary>
    /// The field is static, so a value left from an earlier battle would otherwise start this one
    /// too soon.
    /// </summary>
    protected override void Started() => init_Flag = false;

    protected override void Update()
    {
        if (Take(ref init_Flag))
            Run(initFlags());
    }

    IEnumerable<Wait> initFlags()
    {
        initFlag(page.Player.Flag, GameSceneData.Player);
        initFlag(page.Opponent.Flag, GameSceneData.Opponent);
        yield return NextFrame;
        while (!Stage.Textures.AreReady)
            yield return NextFrame;
        page.Animator.Trigger("Meet");
        Server_Game_Scene.Start_Game[2] = true;
    }

    static void initFlag(Flag flag, BattleSide side) => (flag.Cloth, flag.Sticker) = (side.Flag, side.StikerFlag);
}
