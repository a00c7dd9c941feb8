namespace Fortress.Engine;

/// <summary>
/// Adds up all that plays at the same time. The game's thread puts voices in, the sound thread takes them out when they have
/// ended, and neither waits for the other.
/// </summary>
public sealed class Mixer
{
    /// <summary>Length of a block: left and right samples for 3 ms.</summary>
    public const int Block = 256;

    const int MostVoices = 64;

    /// <summary>How far music steps back for a clip that leads: 5 decibels, there within a tenth of a second, and slowly back again.</summary>
    const float Behind = .56f, BackPerBlock = .03f, ForthPerBlock = .004f;

    /// <summary>How much a clip that varies differs in speed and loudness each time.</summary>
    const float SpeedRange = .035f, VolumeRange = .14f;

    /// <summary>It falls asleep and wakes within 30 ms, so that no wave is torn off.</summary>
    const float AwakePerBlock = .1f;

    readonly Voice?[] voices = new Voice?[MostVoices];
    readonly Limiter limiter = new(Block);
    readonly Random dice = new(1);
    float music = 1;
    volatile float awake = 1;

    /// <summary>Tells of every clip that begins to play, also when there are no speakers.</summary>
    public event Action<SoundClip>? Played;

    /// <summary>Whether somebody takes the mixed sound. Otherwise no clip is ever made.</summary>
    public bool Heard { get; set; }

    /// <summary>Whether it waits for music that isn't made yet. Who records faster than time passes would hear gaps.</summary>
    public bool Patient { get; set; }

    /// <summary>While asleep everything stands still in silence.</summary>
    public volatile bool Asleep;

    /// <summary>Whether nothing is heard any more, because it sleeps.</summary>
    public bool IsSilent => awake == 0;

    internal Voice? Play(SoundClip clip, Manner manner)
    {
        Played?.Invoke(clip);
        int place = Array.IndexOf(voices, null);
        if (!Heard || place < 0)
            return null;

        clip.Prepare();
        var voice = new Voice(clip, clip.Varies ? Vary(manner) : manner);
        Volatile.Write(ref voices[place], voice);
        return voice;
    }

    Manner Vary(Manner manner) => manner with
    {
        Speed = manner.Speed * (1 + SpeedRange * (2 * dice.NextSingle() - 1)),
        Volume = manner.Volume * (1 - VolumeRange * dice.NextSingle()),
    };

    /// <summary>Writes the next block of sound.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        float before = awake, now = awake = Math.Clamp(before + (Asleep ? -AwakePerBlock : AwakePerBlock), 0, 1);
        if (before + now == 0)
            return;
        bool stepsBack = false;
        for (int i = 0; i < voices.Length && !stepsBack; i++)
            stepsBack = Volatile.Read(ref voices[i]) is { Leads: true };
        music += stepsBack ? (Behind - music) * BackPerBlock : (1 - music) * ForthPerBlock;
        for (int i = 0; i < voices.Length; i++)
        {
            if (Volatile.Read(ref voices[i]) is Voice voice && !voice.AddTo(block, voice.IsMusic ? music : 1, Patient))
                Volatile.Write(ref voices[i], null);
        }
        limiter.Apply(block);
        for (int i = 0; before + now < 2 && i < block.Length; i++)
            block[i] *= before + (now - before) * i / block.Length;
    }
}
