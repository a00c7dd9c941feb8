/*
 * Holds the recipes from which Effects builds its particle sources: blood, chips, motes, and
 * sparks once for each Blaze. Effects keeps one source per recipe and moves it to the spot of each
 * new burst, so StayBehind is needed to keep particles in flight from being dragged along. How
 * many fly is up to the caller of the burst.
 */
namespace Fortress.Game;

/// <summary>The small things that fly about in a battle.</summary>
static class Showers
{
    /// <summary>
    /// Y points down, so directions from -170 to -10 degrees fan upwards, and the positive gravity
    /// then pulls the drops back down.
    /// </summary>
    public static readonly Emitter Blood = new("lights/round")
    {
        Most = 60,
        Life = (.4f, .8f),
        Direction = (-170, -10),
        Speed = (150, 700),
        Gravity = (0, 1900),
        Size = (16, 46),
        Sizes = [1, .5f],
        Colours = [0xFFE8203A, 0xFF8A0A1E],
        Opacities = [1, 1, 0],
        StayBehind = true,
    };

    /// <summary>Splinters of a broken card.</summary>
    public static readonly Emitter Chips = new("effects/chip")
    {
        Most = 60,
        Life = (.5f, .9f),
        Direction = (-160, -20),
        Speed = (250, 800),
        Gravity = (0, 2200),
        Size = (20, 44),
        Spin = (-500, 500),
        Colours = [0xFFB8C4DE],
        Opacities = [1, 1, 0],
        StayBehind = true,
    };

    /// <summary>Light that rises.</summary>
    public static readonly Emitter Motes = new("lights/spark")
    {
        Most = 60,
        Life = (.5f, 1.1f),
        Direction = (-100, -80),
        Speed = (90, 320),
        Size = (16, 34),
        Colours = [0xFFF8FFD8, 0xFF7BE04A],
        Opacities = [0, 1, 0],
        Blend = SKBlendMode.Plus,
        StayBehind = true,
    };

    /// <summary>Sparks in the colours of a card.</summary>
    public static Emitter Sparks(Blaze blaze) => new("lights/spark")
    {
        Most = 120,
        Life = (.25f, .7f),
        Speed = (80, 620),
        Air = 3,
        Gravity = (0, 500),
        Size = (9, 24),
        Sizes = [1, .9f, .3f],
        Colours = [blaze.Heart, blaze.Flame, blaze.Glow],
        Opacities = [1, .9f, 0],
        Blend = SKBlendMode.Plus,
        StayBehind = true,
    };
}
