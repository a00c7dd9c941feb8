namespace Fortress.Game;

/// <summary>Blinks while the server's answers are missing.</summary>
public sealed class ConnectionSign : SceneObject
{
    public ConnectionSign()
    {
        Size = (124, 76);
        Active = false;
        Add(new Picture("pills/chip") { Size = Size });
        Picture plug = Add(new Picture("icons-flat/connectionLost") { Size = (64, 64), Middle = (Width / 2, Height / 2), Tint = Palette.Error });
        plug.Add(new Blinking());
    }

    sealed class Blinking : Component
    {
        protected override void Update() => Object.Opacity = .65f + .35f * MathF.Sin((float)Stage.Clock.Now * 6);
    }
}
