namespace Fortress.Game;

// What the pages of a battle are asked for. Each page owns its flags.

public sealed partial class PlayGround_Init
{
    public static bool init_PlayGround;
}

public sealed partial class Flag_Init
{
    public static bool init_Flag;
}

public sealed partial class InitCupIcons_StartPage
{
    public static bool init_CupIcon;
}

public sealed partial class InitBadges_IntroPage
{
    public static bool Init_BadgIcon;
}

public sealed partial class LevelCardsController
{
    public static bool StartInitLevelCards;
}

public sealed partial class InitMusicBackground
{
    public static bool init_BackgroundMusic, Play_BackgroundMusic;
}

public sealed partial class EndGamePages
{
    public static bool WaitingPage_Active, Init_WinPage, Init_GameOverPage;
}

public sealed partial class Tutorial_MGR_GameScence
{
    public static bool HandHelper_Step16_Removed;
}
