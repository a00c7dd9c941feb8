namespace Fortress.Game;

/// <summary>What the closing of the page before the battle sets going. Lies on that page; its clip calls these methods.</summary>
public sealed class PagesController : Component
{
    public void DeActivateIntroGame_UIPage() => Object.Active = false;

    /// <summary>In the first battle of a player the guide speaks before the clock runs.</summary>
    public void Started_Turn()
    {
        TurnController.StartedTurn = Server.PassedTutorial;
        TurnController.check_ActiveTime = false;
    }

    public void Play_BackGroundMusic() => InitMusicBackground.Play_BackgroundMusic = true;
}
