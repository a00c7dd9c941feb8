namespace Fortress.Game;

/// <summary>Lays the ground of the player's arena under the board. In the upper half of an arena it is evening.</summary>
public sealed class PlayGround_Init(Board board) : Component
{
    const int CupsUntilEvening = 100;

    static readonly SKColor Evening = 0xFFFFC8A8;

    /// <summary>The battle has come.</summary>
    public static bool init_PlayGround;

    protected override void Started() => init_PlayGround = false;

    protected override void Update()
    {
        if (Take(ref init_PlayGround))
            initPlayGround(board.Data.Player.cup);
    }

    void initPlayGround(int cups)
    {
        if (Tables.Arenas.Find(cups) is Arena arena)
        {
            board.Ground.Texture = PictureOf.Battlefield(arena.Number);
            board.Ground.Tint = cups - arena.CupsFrom < CupsUntilEvening ? SKColors.White : Evening;
        }
        Server_Game_Scene.Start_Game[1] = true;
    }
}
