using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Fortress.Game.Sound;

/// <summary>
/// Mixes notes to a loop. Whatever rings on after its end is heard at its beginning. A note that comes again is not played again
/// but copied.
/// </summary>
sealed class Recording(double seconds)
{
    readonly float[] left = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly float[] right = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly float[] hall = new float[(int)(seconds * SoundClip.Rate) & ~1];
    readonly Dictionary<(string Instrument, int Pitch, float Length), float[]> played = [];

    /// <summary>Adds a note of an instrument, or a stroke of a drum. A side of -1 is left, 1 right.</summary>
    public void Add(string instrument, int pitch, float at, float length, float level, float side)
    {
        if (!played.TryGetValue((instrument, pitch, length), out float[]? note))
            played[(instrument, pitch, length)] = note = Play(instrument, pitch, length);

        int start = (int)(at * SoundClip.Rate) % left.Length;
        Mix(note, left, start, level * MathF.Sqrt((1 - side) / 2));
        Mix(note, right, start, level * MathF.Sqrt((1 + side) / 2));
        Mix(note, hall, start, level * Band.All[instrument].Echo);
    }

    public float[] Finish(float decibels)
    {
        var room = new Hall(1, 1.7f);
        room.Fill(hall.AsSpan(Math.Max(0, hall.Length - 2 * SoundClip.Rate)));
        room.AddTo(left, right, hall, .5f);
        return Loudness.Finish(left, right, decibels, (float)seconds);
    }

    static float[] Play(string instrument, int pitch, float length)
    {
        Stroke[] strokes = Band.All[instrument].Play(pitch, length);
        var note = new float[(int)(strokes.Max(stroke => stroke.End) * SoundClip.Rate) + 1];
        uint seed = (uint)pitch;
        foreach (Stroke stroke in strokes)
            stroke.AddTo(note, seed: ++seed);
        // Over so long a time a plucked string, which dies away, becomes stronger than a flute.
        Loudness.Even(note, .5f);
        return note;
    }

    static void Mix(float[] note, float[] track, int start, float level)
    {
        for (int from = 0; from < note.Length; start = 0)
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
