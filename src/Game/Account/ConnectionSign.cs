/*
 * Shows a lost-connection icon that starts out inactive; while active, its opacity swings between
 * .4 and 1, about once a second.
 */
namespace Fortress.Game;

/// <summary>Blinks while the server's answers are missing.</summary>
public sealed class ConnectionSign : SceneObject
{
    public ConnectionSign()
    {
        Size = (96, 96);
        Active = false;
        Add(new Picture("icons/connectionLost") { Size = Size });
        Add(new Blinking());
    }

    sealed class Blinking : Component
    {
        protected override void Update() => Object.Opacity = .7f + .3f * MathF.Sin((float)Stage.Clock.Now * 6);
    }
}
