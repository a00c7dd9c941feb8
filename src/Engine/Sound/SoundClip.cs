namespace Fortress.Engine;

/// <summary>
/// One sound, by its name: an effect, or music without end. It is made in the background, of samples with 16 bits as on a disc.
/// </summary>
public sealed class SoundClip
{
    /// <summary>Samples a second for each ear; they lie left, right, left, right.</summary>
    public const int Rate = 44100;

    // One clip after the other, so that a scene full of new sounds leaves the other processors to the game.
    static readonly TaskFactory Workshop = new(new ConcurrentExclusiveSchedulerPair().ExclusiveScheduler);

    readonly Func<short[]>? make;
    readonly Func<IEnumerable<short[]>>? play;
    Task<short[]>? making;
    Performance? ready;

    /// <summary>An effect, made as soon as somebody may want to play it.</summary>
    public SoundClip(string name, double seconds, Func<short[]> make) => (Name, Seconds, this.make) = (name, seconds, make);

    /// <summary>Music of which the next part is made while one is heard, so that it can be long and costs little memory.</summary>
    public SoundClip(string name, Func<IEnumerable<short[]>> play) => (Name, Seconds, this.play) = (name, double.PositiveInfinity, play);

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
    internal short[]? Samples => making is { IsCompletedSuccessfully: true } made ? made.Result : null;

    /// <summary>Begins to make an effect, or the first part of the music, unless that was done before.</summary>
    public Task Prepare() => play is null
        ? making ??= Workshop.StartNew(make!)
        : (ready ??= new Performance(play())).NextPart;

    /// <summary>Lets go of music that was prepared but won't be played.</summary>
    public void Forget()
    {
        ready?.End();
        ready = null;
    }

    /// <summary>Makes the samples of an effect here and now. The loudest possible one is 1.</summary>
    public float[] Make() => Measure(make!());

    /// <summary>The parts of the music, from its beginning.</summary>
    public IEnumerable<float[]> Play() => play!().Select(Measure);

    static float[] Measure(short[] samples) => Array.ConvertAll(samples, sample => (float)sample / short.MaxValue);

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
