namespace Fortress.Game;

/// <summary>Lies over a scene that the player wants to leave, as long as something in it has still to end.</summary>
public sealed class LeavingPage : Control
{
    public LeavingPage()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        Add(new Scrim { Size = Size });
        Add(new Hourglass { Middle = (Width / 2, Height / 2) });
        Add(new Arrival());
    }

    sealed class Arrival : Component
    {
        protected override void SwitchedOn() => Object.ComeSlowly();
    }
}
