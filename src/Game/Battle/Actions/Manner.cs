namespace Fortress.Game;

/// <summary>A way to strike.</summary>
public sealed record Manner
{
    static readonly Dictionary<string, Manner> All = new()
    {
        ["strike"] = new() { Leaps = true, Stamps = true },
        ["projectile"] = new() { Tail = 260, Bend = .08f },
        ["swarm"] = new() { Count = 5, Apart = .05f, Tail = 110, Size = 84, Bend = .22f },
        ["hail"] = new() { Count = 2, Apart = .07f, Tail = 150, Size = 64, Bend = .05f, Quakes = true },
        ["beam"] = new() { Tail = 2000, Size = 0, Stays = .22f },
        ["blast"] = new() { Tail = 90, Size = 130, Bend = .3f, Rounds = 1.5f, Quakes = true },
        ["spell"] = new() { FromAbove = true, Tail = 500, Size = 0, Stays = .18f, Stamps = true, Quakes = true },
        ["wave"] = new() { Count = 4, Apart = .08f, Rings = true, Size = 260, Stamps = true },
    };

    public static Manner Of(Card card) => All[card.Action.Manner];

    /// <summary>The card itself leaps at its target, and nothing flies.</summary>
    public bool Leaps { get; init; }

    /// <summary>What the card strikes with shows on the card that is hit.</summary>
    public bool Stamps { get; init; }

    /// <summary>The whole board feels it.</summary>
    public bool Quakes { get; init; }

    /// <summary>How many things fly, and how many seconds they are apart.</summary>
    public int Count { get; init; } = 1;
    /// <inheritdoc cref="Count"/>
    public float Apart { get; init; }

    /// <summary>Their width; 0 is only light.</summary>
    public float Size { get; init; } = 112;

    /// <summary>They are rings of sound, which widen on their way.</summary>
    public bool Rings { get; init; }

    /// <summary>Length of the light behind them, as far as they have come.</summary>
    public float Tail { get; init; }

    /// <summary>How many seconds the light stays when they have hit.</summary>
    public float Stays { get; init; }

    /// <summary>How far to the side their way goes, as a share of its length.</summary>
    public float Bend { get; init; }

    /// <summary>How often they turn over on their way.</summary>
    public float Rounds { get; init; }

    /// <summary>They fall on the target instead of coming from the card.</summary>
    public bool FromAbove { get; init; }
}
