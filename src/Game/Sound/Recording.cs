using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Game.Sound;

/// <summary>
/// Mixes notes of the band in the great hall. What rings on after the end of a loop is heard at its beginning, and a jingle dies
/// away with its end. A note that comes again is not played again but copied.
/// </summary>
sealed class Recording(double seconds, bool loops = true)
{
    // In so many seconds the last echo of a jingle dies away.
    const float Fade = .4f;

    readonly float[] left = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly float[] right = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly float[] hall = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly Dictionary<(string Instrument, float Pitch, float Length), float[]> played = [];

    /// <summary>
    /// Adds a note of an instrument, or a stroke of a drum, at a time in seconds. Pitch 60 is middle C, 60.5 a quarter-tone higher.
    /// A side of -1 is left, 1 right.
    /// </summary>
    public void Add(string instrument, float pitch, float at, float length, float level, float side)
    {
        if (!played.TryGetValue((instrument, pitch, length), out float[]? note))
            played[(instrument, pitch, length)] = note = Play(instrument, pitch, length);

        int start = (int)(at * SoundClip.Rate) % left.Length;
        Mix(note, left, start, level * MathF.Sqrt((1 - side) / 2));
        Mix(note, right, start, level * MathF.Sqrt((1 + side) / 2));
        Mix(note, hall, start, level * Band.All[instrument].Echo);
    }

    /// <summary>The mix, so loud on average, or in its loudest moment of so many seconds.</summary>
    public float[] Finish(float decibels, float? moment = null)
    {
        var room = new Hall(1, 1.7f);
        if (loops)
            room.Fill(hall.AsSpan(Math.Max(0, hall.Length - 2 * SoundClip.Rate)));
        room.AddTo(left, right, hall, .5f);
        if (!loops)
        {
            DieAway(left);
            DieAway(right);
        }
        return Loudness.Finish(left, right, decibels, moment ?? (float)seconds);
    }

    static void DieAway(Span<float> ear)
    {
        int fade = Math.Min((int)(Fade * SoundClip.Rate), ear.Length);
        for (int i = 0; i < fade; i++)
            ear[^(i + 1)] *= (float)i / fade;
    }

    /// <summary>A note of an instrument, as loud as all others.</summary>
    public static float[] Play(string instrument, float pitch, float length)
    {
        float[] note = Band.All[instrument].Play(instrument, pitch, length);
        // Over so long a time a plucked string, which dies away, becomes stronger than a flute.
        Loudness.Even(note, .5f);
        return note;
    }

    void Mix(float[] note, float[] track, int start, float level)
    {
        for (int from = 0; from < note.Length && (loops || from == 0); start = 0)
        {
            int length = Math.Min(note.Length - from, track.Length - start);
            Add(note.AsSpan(from, length), track.AsSpan(start, length), level);
            from += length;
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Add(ReadOnlySpan<float> note, Span<float> track, float level)
    {
        ReadOnlySpan<Vector<float>> notes = MemoryMarshal.Cast<float, Vector<float>>(note);
        Span<Vector<float>> tracks = MemoryMarshal.Cast<float, Vector<float>>(track);
        for (int i = 0; i < notes.Length; i++)
            tracks[i] += notes[i] * level;
        for (int i = notes.Length * Vector<float>.Count; i < note.Length; i++)
            track[i] += note[i] * level;
    }
}
