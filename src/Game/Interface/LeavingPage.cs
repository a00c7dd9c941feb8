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
        Add(new Dusk());
    }

    /// <summary>Comes slowly: mostly the next scene is there before anybody would have seen it.</summary>
    sealed class Dusk : Component
    {
        protected override void SwitchedOn()
        {
            Object.Opacity = 0;
            Object.FadeTo(1, .6f, Ease.InCubic);
        }
    }
}
