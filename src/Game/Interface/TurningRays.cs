namespace Fortress.Game;

/// <summary>Beams of light that turn slowly behind something that deserves it.</summary>
public sealed class TurningRays : Picture
{
    const float DegreesPerSecond = 6;

    public TurningRays(float x, float y) : base("lights/sunbeams")
    {
        Size = (2900, 2900);
        Middle = (x, y);
        Blend = SKBlendMode.Overlay;
        Add(new Turning());
    }

    sealed class Turning : Component
    {
        protected override void Update() => Object.Turn += DegreesPerSecond * Stage.Clock.Delta;
    }
}
