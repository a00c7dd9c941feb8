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

    readonly Voice?[] voices = new Voice?[MostVoices];
    readonly Limiter limiter = new(Block);

    /// <summary>Tells of every clip that begins to play, also when there are no speakers.</summary>
    public event Action<SoundClip>? Played;

    /// <summary>Whether somebody takes the mixed sound. Otherwise no clip is ever made.</summary>
    public bool Heard { get; set; }

    /// <summary>While asleep everything stands still in silence.</summary>
    public volatile bool Asleep;

    internal Voice? Play(SoundClip clip, float volume, float fadeIn)
    {
        Played?.Invoke(clip);
        int place = Array.IndexOf(voices, null);
        if (!Heard || place < 0)
            return null;

        clip.Prepare();
        var voice = new Voice(clip, volume, fadeIn);
        Volatile.Write(ref voices[place], voice);
        return voice;
    }

    /// <summary>Writes the next block of sound.</summary>
    public void Mix(Span<float> block)
    {
        block.Clear();
        if (Asleep)
            return;
        for (int i = 0; i < voices.Length; i++)
        {
            if (Volatile.Read(ref voices[i]) is Voice voice && !voice.AddTo(block))
                Volatile.Write(ref voices[i], null);
        }
        limiter.Apply(block);
    }
}
