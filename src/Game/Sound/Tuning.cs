namespace Fortress.Game.Sound;

/// <summary>The notes of all tuned effects: C, D, E, G and A, which fit the music of every scene.</summary>
static class Tuning
{
    static readonly int[] Semitones = [0, 2, 4, 7, 9];

    const float MiddleC = 261.63f;

    /// <summary>The note nearest to a pitch, or so many notes above that one.</summary>
    public static float Nearest(float hertz, int above = 0)
    {
        float semitones = 12 * MathF.Log2(hertz / MiddleC);
        int octave = (int)MathF.Floor(semitones / 12);
        int nearest = Enumerable.Range(0, 6).MinBy(n => Math.Abs(semitones - octave * 12 - Above(n)));
        return MiddleC * MathF.Pow(2, octave + Above(nearest + above) / 12f);
    }

    static int Above(int note) => (int)MathF.Floor(note / 5f) * 12 + Semitones[(note % 5 + 5) % 5];
}
