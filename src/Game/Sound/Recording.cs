using System.Buffers;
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
sealed class Recording
{
    /// <summary>So many seconds does the longest note ring on.</summary>
    public const float Longest = 8;

    // Seconds by which the far ear hears later.
    const float AroundTheHead = .0007f;

    // Decibels of notes that are played one after the other, with the hall around them.
    const float Heard = -22;

    readonly Hall room = new(1, 1.9f);
    float[] left = [], right = [], hall = [];
    float[] heard = [], part = [];
    Filter humLeft, humRight;

    /// <summary>About how loud so many seconds with these notes will be, in decibels. To know it well they would have to be played.</summary>
    public static float Guess(IEnumerable<Note> notes, float seconds) => Heard + 10 * MathF.Log10(notes.Sum(note =>
        note.Level * note.Level * (Band.All[note.Sound.Instrument].Ring > 0 ? .5f : note.Sound.Length + .2f)) / seconds);

    /// <summary>The next part, with these notes. It is written over when the second one after it is made.</summary>
    public float[] Take(IEnumerable<Note> notes, double seconds, float gain)
    {
        int length = (int)(seconds * SoundClip.Rate) & ~1;
        int room = length + (int)(Longest * SoundClip.Rate);
        if (left.Length < room)
        {
            Array.Resize(ref left, room);
            Array.Resize(ref right, room);
            Array.Resize(ref hall, room);
        }

        // The same sound is played once and mixed wherever it comes.
        float[] space = ArrayPool<float>.Shared.Rent((int)(Longest * SoundClip.Rate));
        foreach (IGrouping<Sound, Note> same in notes.GroupBy(note => note.Sound))
        {
            ReadOnlySpan<float> sound = Play(same.Key, space);
            float echo = Band.All[same.Key.Instrument].Echo;
            foreach (Note note in same)
            {
                int start = (int)(note.At * SoundClip.Rate), way = (int)(note.Side * AroundTheHead * SoundClip.Rate);
                Mix(sound, left.AsSpan(start + Math.Max(way, 0)), note.Level * MathF.Sqrt((1 - note.Side) / 2));
                Mix(sound, right.AsSpan(start + Math.Max(-way, 0)), note.Level * MathF.Sqrt((1 + note.Side) / 2));
                Mix(sound, hall.AsSpan(start), note.Level * echo);
            }
        }
        ArrayPool<float>.Shared.Return(space);

        this.room.AddTo(left.AsSpan(0, length), right.AsSpan(0, length), hall.AsSpan(0, length), .65f);
        // Some instruments were recorded beside a hum that nobody hears.
        humLeft.High(left.AsSpan(0, length), 30);
        humRight.High(right.AsSpan(0, length), 30);
        // One part is heard while the other one is made.
        (heard, part) = (part, heard.Length == 2 * length ? heard : new float[2 * length]);
        Loudness.Join(left.AsSpan(0, length), right.AsSpan(0, length), gain, part);
        foreach (float[] track in new[] { left, right, hall })
        {
            track.AsSpan(length).CopyTo(track);
            track.AsSpan(track.Length - length).Clear();
        }
        return part;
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
