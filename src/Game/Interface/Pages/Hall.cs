namespace Fortress.Game;

/// <summary>
/// A great hall around the one thing that matters now: light turns behind it, and sparks rise. It has sounds of its own, for which the
/// music of the scene makes room.
/// </summary>
public abstract class Hall : Page
{
    static int open;

    /// <summary>Whether the player is in one now.</summary>
    public static bool IsOpen => open > 0;

    /// <param name="ground">Which of the grounds it is.</param>
    /// <param name="light">Where the thing is that the light comes from.</param>
    protected Hall(string ground, (float X, float Y) light)
    {
        Far = Add(new Soft { Size = Size });
        Far.Add(new Picture($"grounds/{ground}") { Size = Size });
        Rays = Far.Add(new TurningRays(light.X, light.Y) { Opacity = .6f });
        Add(new Particles(Sparks) { At = (60, 500), Size = (960, 1300) });
        Add(new Doorkeeper());
    }

    /// <summary>What happens in it, from the moment in which it can be seen.</summary>
    protected virtual IEnumerable<Wait> Play() => [];

    protected override void Appear()
    {
        base.Appear();
        Run(Play());
    }

    /// <summary>The ground with all the light that lies on it.</summary>
    protected SceneObject Far { get; }

    protected TurningRays Rays { get; }

    sealed class Doorkeeper : Component
    {
        protected override void SwitchedOn() => open++;

        protected override void SwitchedOff() => open--;
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        PerSecond = 20,
        Most = 80,
        Life = (3, 5),
        Direction = (-110, -70),
        Speed = (30, 110),
        Size = (6, 18),
        Colours = [0xFFFFE08A],
        Opacities = [0, 1, .6f, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
