namespace Fortress.Engine;

/// <summary>Plays one clip, from its beginning each time. It falls silent when its object is switched off.</summary>
public sealed class SoundPlayer : Component
{
    Voice? voice;
    bool started;
    double end;

    public SoundClip? Clip
    {
        get;
        set
        {
            if (field == value)
                return;
            Stop();
            field?.Forget();
            field = value;
            Prepare();
        }
    }

    /// <summary>Seconds in which it dies away when stopped.</summary>
    public float FadeOut { get; init; }

    /// <summary>1 is the clip as it was made.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            voice?.Volume = value;
        }
    } = 1;

    /// <summary>Where it is heard from: -1 is left, 1 right.</summary>
    public float Side { get; set; }

    /// <summary>Goes by the game's clock, so that it is right without speakers too.</summary>
    public bool IsPlaying => started && !Stage.Clock.HasReached(end);

    public void Play()
    {
        // A blow that is struck again lets the one before ring out.
        if (Clip is { IsMusic: true })
            Stop();
        if (Clip is null || !Awake)
            return;
        started = true;
        end = Stage.Clock.Now + Clip.Seconds;
        voice = Stage.Mixer.Play(Clip, new(Volume, Side));
    }

    public void Stop()
    {
        started = false;
        voice?.Stop(FadeOut);
        voice = null;
    }

    protected override void Created() => Prepare();

    protected internal override void Update()
    {
        // Music that began in silence begins again when speakers have come.
        if (voice is null && Stage.Mixer.Heard && Clip is { IsMusic: true } && IsPlaying)
            Play();
    }

    protected override void SwitchedOff()
    {
        Stop();
        Clip?.Forget();
    }

    /// <summary>Makes the clip ready to be played at once.</summary>
    public void Prepare()
    {
        if (Awake && Stage.Mixer.Heard)
            Clip?.Prepare();
    }
}
