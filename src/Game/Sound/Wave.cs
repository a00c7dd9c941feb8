/*
 * Sums overtones into tables of one period and reads them back at a wanted pitch. Play returns a
 * closure that picks a table by pitch at each call; Table builds it from the sine in Circle at
 * first use and keeps it for later sounds.
 */
namespace Fortress.Game.Sound;

/// <summary>A steady wave, told by the strength of its overtones. High notes leave out those that would hurt the ear.</summary>
sealed class Wave
{
    public static readonly Wave Sine = new(1);
    public static readonly Wave Saw = new(overtone => .6f / overtone);
    public static readonly Wave Square = new(overtone => overtone % 2 == 1 ? .8f / overtone : 0);

    const int Length = 2048;
    const int Octaves = 8;
    const float Highest = 9000;

    readonly Func<int, float> strength;

    // One table for 1, 2, 4 ... 128 overtones, each made when it is first played.
    readonly float[]?[] tables = new float[]?[Octaves];

    public Wave(params float[] strengths) : this(overtone => overtone <= strengths.Length ? strengths[overtone - 1] : 0)
    {
    }

    Wave(Func<int, float> strength) => this.strength = strength;

    float[] Table(int octave)
    {
        if (tables[octave] is float[] made)
            return made;
        // The extra last entry repeats the first, so that blending from entry 2047 can read its
        // neighbour.
        var table = new float[Length + 1];
        int overtones = 1 << octave;
        for (int overtone = 1; overtone <= overtones; overtone++)
        {
            // Fades the upper overtones: of 16, the first keeps its full strength, the last about
            // 12%.
            float share = (overtone - 1f) / overtones;
            float level = strength(overtone) * (1 - share * share);
            for (int i = 0; level != 0 && i <= Length; i++)
                table[i] += level * Circle[i * overtone % Length];
        }
        return tables[octave] = table;
    }

    static float[] Circle => field ??= [.. Enumerable.Range(0, Length).Select(i => MathF.Sin(i * MathF.Tau / Length))];

    public Source Play(uint seed)
    {
        // Outlives each call, so that the next stretch continues without a click.
        float phase = 0;
        return (stretch, hertz) =>
        {
            // 440 Hz gives log2(20.45), cut to 4: 16 overtones, up to 7040 Hz. Above 9000 Hz only
            // the first remains.
            float[] table = Table(Math.Clamp((int)MathF.Log2(Highest / hertz), 0, Octaves - 1));
            float step = hertz / SoundClip.Rate * Length;
            for (int i = 0; i < stretch.Length; i++)
            {
                int whole = (int)phase;
                float a = table[whole];
                stretch[i] = a + (table[whole + 1] - a) * (phase - whole);
                phase += step;
                // One subtraction suffices while hertz stays below the sample rate.
                if (phase >= Length)
                    phase -= Length;
            }
        };
    }
}
