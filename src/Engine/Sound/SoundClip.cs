namespace Fortress.Engine;

/// <summary>One sound, by its name: an effect, or music without end. It is made in the background.</summary>
public sealed class SoundClip
{
    /// <summary>Samples a second for each ear; they lie left, right, left, right.</summary>
    public const int Rate = 44100;

    // One clip after the other, so that a scene full of new sounds leaves the other processors to the game.
    static readonly TaskFactory Workshop = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly Func<float[]>? make;
    readonly Func<IEnumerable<float[]>>? play;
    Task<float[]>? making;
    Performance? ready;

    /// <summary>An effect, made as soon as somebody may want to play it.</summary>
    public SoundClip(string name, double seconds, Func<float[]> make) => (Name, Seconds, this.make) = (name, seconds, make);

    /// <summary>Music of which the next part is made while one is heard, so that it can be long and costs little memory.</summary>
    public SoundClip(string name, Func<IEnumerable<float[]>> play) => (Name, Seconds, this.play) = (name, double.PositiveInfinity, play);

    public string Name { get; }

    /// <summary>Seconds until all has been said. What rings on after that belongs to the samples, too.</summary>
    public double Seconds { get; }

    public bool IsMusic => play is not null;

    /// <summary>Whether no two plays of it sound quite alike. What has a pitch of its own had better not.</summary>
    public bool Varies { get; init; }

    /// <summary>Whether music steps back while it is heard.</summary>
    public bool Leads { get; init; }

    /// <summary>Seconds from its beginning until the blow in it, for which the rest only draws back.</summary>
    public float RunUp { get; init; }

    /// <summary>Null until they are made.</summary>
    internal float[]? Samples => making is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Begins to make an effect, or the first part of the music, unless that was done before.</summary>
    public Task Prepare() => play is null
        ? making ??= Workshop.StartNew(make!)
        : (ready ??= new Performance(play())).NextPart;

    /// <summary>Lets go of music that was prepared but won't be played.</summary>
    public void Forget() => ready = null;

    /// <summary>Makes the samples of an effect here and now.</summary>
    public float[] Make() => make!();

    /// <summary>The parts of the music, from its beginning. Each is only good until the second one after it is asked for.</summary>
    public IEnumerable<float[]> Play() => play!();

    /// <summary>The music from its beginning, for one voice; null for an effect.</summary>
    internal Performance? Perform()
    {
        if (play is null)
            return null;
        Performance first = ready ?? new Performance(play());
        ready = null;
        return first;
    }
}
