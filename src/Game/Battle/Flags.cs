namespace Fortress.Game;

// What the pages of a battle are asked for. Each page owns its flags.

public sealed partial class EndGamePages
{
    public static bool WaitingPage_Active, Init_WinPage, Init_GameOverPage;
}

public sealed partial class Tutorial_MGR_GameScence
{
    public static bool HandHelper_Step16_Removed;
}
