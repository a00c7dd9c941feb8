namespace Fortress.Engine;

/// <summary>One sound, by its name. Its samples are made in the background as soon as somebody may want to play it.</summary>
public sealed class SoundClip(string name, double seconds, Func<float[]> make)
{
    /// <summary>Samples a second for each ear; they lie left, right, left, right.</summary>
    public const int Rate = 44100;

    // One clip after the other, so that a scene full of new sounds leaves the other processors to the game.
    static readonly TaskFactory Workshop = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    Task<float[]>? making;

    public string Name => name;

    /// <summary>Seconds until all has been said. What rings on after that belongs to the samples, too.</summary>
    public double Seconds => seconds;

    /// <summary>Whether no two plays of it sound quite alike. What has a pitch of its own had better not.</summary>
    public bool Varies { get; init; }

    /// <summary>Whether music steps back while it is heard.</summary>
    public bool Leads { get; init; }

    /// <summary>Seconds from its beginning until the blow in it, for which the rest only draws back.</summary>
    public float RunUp { get; init; }

    /// <summary>Whether it goes on from its beginning when it has ended, without a gap.</summary>
    public bool Loops { get; init; }

    /// <summary>Null until they are made.</summary>
    internal float[]? Samples => making is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Begins to make the samples, unless that was done before.</summary>
    public Task Prepare() => making ??= Workshop.StartNew(make);

    /// <summary>Makes the samples here and now.</summary>
    public float[] Make() => make();
}
