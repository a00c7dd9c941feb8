namespace Fortress.Game;

/// <summary>The back key asks whether the player wants to leave.</summary>
public sealed class BackButtonHandler : Component
{
    public required SceneObject ExitGame_Page { get; init; }

    protected override void SwitchedOn() => Stage.Keyboard.Pressed += Press;

    protected override void SwitchedOff() => Stage.Keyboard.Pressed -= Press;

    /// <summary>A page that is shown already springs up once more.</summary>
    void Press(KeyPress press)
    {
        if (press.Key != Key.Escape)
            return;
        ExitGame_Page.Active = false;
        ExitGame_Page.Active = true;
    }
}
