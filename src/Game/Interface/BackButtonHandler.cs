namespace Fortress.Game;

/// <summary>The back key asks whether the player wants to leave. The page that asks lies above all that its object holds by then.</summary>
public sealed class BackButtonHandler : Component
{
    public SceneObject ExitGame_Page { get; private set; } = null!;

    protected override void Created() =>
        ExitGame_Page = Object.Add(new PagePlace(() => new MessagePage(Messages.Home.ExitGame_Page, () => Stage.End()) { LeadsOut = true }));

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
