namespace Fortress.Engine;

/// <summary>
/// A kind of small things that fly about: sparks, confetti, dust, embers. Each thing takes its own value from every range.
/// </summary>
/// <param name="Texture">What one of them looks like.</param>
public sealed record Emitter(string Texture)
{
    /// <summary>How many pictures of one thing stand side by side in the texture; they are shown one after the other.</summary>
    public int Frames { get; init; } = 1;

    /// <summary>How often a thing goes through its frames in a second.</summary>
    public float Rounds { get; init; } = 1;

    /// <summary>How many are born each second while it runs.</summary>
    public float PerSecond { get; init; }

    /// <summary>How many there may be at a time.</summary>
    public int Most { get; init; } = 100;

    /// <summary>Seconds.</summary>
    public (float From, float To) Life { get; init; } = (1, 1);

    /// <summary>Degrees in which they set out: 0 is to the right, -90 up.</summary>
    public (float From, float To) Direction { get; init; } = (0, 360);

    /// <summary>Units a second at the start.</summary>
    public (float From, float To) Speed { get; init; }

    /// <summary>What pulls at them, in units a second each second.</summary>
    public (float X, float Y) Gravity { get; init; }

    /// <summary>How strongly the air slows them down: at 1 about two thirds of the speed are gone after a second.</summary>
    public float Air { get; init; }

    /// <summary>Width in units.</summary>
    public (float From, float To) Size { get; init; } = (20, 20);

    /// <summary>Shares of the size, spread evenly over the life.</summary>
    public float[] Sizes { get; init; } = [1];

    /// <summary>Degrees a second.</summary>
    public (float From, float To) Spin { get; init; }

    /// <summary>Spread evenly over the life.</summary>
    public SKColor[] Colours { get; init; } = [SKColors.White];

    /// <summary>Each keeps one of the colours for life instead of going through them.</summary>
    public bool Motley { get; init; }

    /// <summary>Shares of the opacity, spread evenly over the life.</summary>
    public float[] Opacities { get; init; } = [1, 0];

    /// <summary>Plus for light.</summary>
    public SKBlendMode Blend { get; init; } = SKBlendMode.SrcOver;

    /// <summary>They stay where they are when what sends them out moves on: a trail.</summary>
    public bool StayBehind { get; init; }
}
