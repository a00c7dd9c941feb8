using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Game.Sound;

/// <summary>One sound of an instrument. A soft touch is duller than a firm one, which is 1.</summary>
readonly record struct Sound(string Instrument, float Pitch, float Length, float Touch);

/// <summary>A sound on its way into the mix. A side of -1 is left, 1 right.</summary>
readonly record struct Note(Sound Sound, float At, float Level, float Side);

/// <summary>
/// Mixes notes of the band in the great hall, part after part. Whatever rings on after the end of a part is heard in the next one.
/// </summary>
/// <param name="seconds">Length of a part.</param>
sealed class Recording(float seconds) : IDisposable
{
    /// <summary>So many seconds does the longest note ring on.</summary>
    public const float Longest = 8;

    // So many seconds take the drone of two slow bars and what rings on after it.
    const float Drone = 11.8f;

    // Seconds by which the far ear hears later.
    const float AroundTheHead = .0007f;

    // Decibels of notes that are played one after the other, with the hall around them.
    const float Heard = -22;

    readonly int length = LengthOf(seconds);
    readonly Track left = new(seconds + Longest), right = new(seconds + Longest), hall = new(seconds + Longest);
    readonly Hall room = new(1, 1.9f);
    short[] heard = Loudness.Samples(2 * LengthOf(seconds)), part = Loudness.Samples(2 * LengthOf(seconds));
    Filter humLeft, humRight;

    /// <summary>About how loud so many seconds with these notes will be, in decibels. To know it well they would have to be played.</summary>
    public static float Guess(IEnumerable<Note> notes, float seconds) => Heard + 10 * MathF.Log10(notes.Sum(note =>
        note.Level * note.Level * (Band.All[note.Sound.Instrument].Ring > 0 ? .5f : note.Sound.Length + .2f)) / seconds);

    static int LengthOf(double seconds) => (int)(seconds * SoundClip.Rate) & ~1;

    /// <summary>The next part, with these notes. It is written over when the second one after it is made.</summary>
    public short[] Take(IEnumerable<Note> notes, float gain)
    {
        // The same sound is played once and mixed wherever it comes.
        using (var space = new Track(Drone))
        {
            foreach (IGrouping<Sound, Note> same in notes.GroupBy(note => note.Sound))
            {
                ReadOnlySpan<float> sound = Play(same.Key, space.Samples);
                float echo = Band.All[same.Key.Instrument].Echo;
                foreach (Note note in same)
                {
                    int start = (int)(note.At * SoundClip.Rate), way = (int)(note.Side * AroundTheHead * SoundClip.Rate);
                    Mix(sound, left.Samples[(start + Math.Max(way, 0))..], note.Level * MathF.Sqrt((1 - note.Side) / 2));
                    Mix(sound, right.Samples[(start + Math.Max(-way, 0))..], note.Level * MathF.Sqrt((1 + note.Side) / 2));
                    Mix(sound, hall.Samples[start..], note.Level * echo);
                }
            }
        }

        Span<float> atLeft = left.Samples[..length], atRight = right.Samples[..length];
        room.AddTo(atLeft, atRight, hall.Samples[..length], .65f);
        // Some instruments were recorded beside a hum that nobody hears.
        humLeft.High(atLeft, 30);
        humRight.High(atRight, 30);
        // One part is heard while the other one is made.
        (heard, part) = (part, heard);
        Loudness.Join(atLeft, atRight, gain, part);
        left.GoOn(length);
        right.GoOn(length);
        hall.GoOn(length);
        return part;
    }

    public void Dispose()
    {
        left.Dispose();
        right.Dispose();
        hall.Dispose();
    }

    /// <summary>Writes a sound as it is played in a dry room, as loud as every other one, and returns what was written.</summary>
    public static Span<float> Play(Sound sound, Span<float> space)
    {
        Span<float> note = space[..Band.All[sound.Instrument].Play(sound, space)];
        if (sound.Touch < 1)
            default(Filter).Low(note, 900 * MathF.Pow(12, sound.Touch));
        // Over so long a time a plucked string, which dies away, becomes stronger than a flute.
        Loudness.Even(note, .5f);
        return note;
    }

    /// <summary>Adds a sound to a track, as far as there is room.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static void Mix(ReadOnlySpan<float> note, Span<float> track, float level)
    {
        int length = Math.Min(note.Length, track.Length);
        ReadOnlySpan<Vector<float>> notes = MemoryMarshal.Cast<float, Vector<float>>(note[..length]);
        Span<Vector<float>> tracks = MemoryMarshal.Cast<float, Vector<float>>(track[..length]);
        for (int i = 0; i < notes.Length; i++)
            tracks[i] += notes[i] * level;
        for (int i = notes.Length * Vector<float>.Count; i < length; i++)
            track[i] += note[i] * level;
    }
}
