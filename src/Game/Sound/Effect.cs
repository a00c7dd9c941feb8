namespace Fortress.Game.Sound;

/// <summary>Makes an effect from its line in the sound table.</summary>
static class Effect
{
    const float Decibels = -17;

    public static float[] Make(SoundRow row, int step)
    {
        int length = (int)(row.Seconds * SoundClip.Rate);
        var sound = new float[length];
        string[] recipes = row.Recipe!.Split('+');
        for (int n = 0; n < recipes.Length; n++)
        {
            int start = length / 3 * n;
            float[] layer = Cook(recipes[n], length - start, row, step, seed: row.Clip.Length * 31 + n);
            for (int i = 0; i < layer.Length; i++)
                sound[start + i] += layer[i];
        }
        Soften(sound);

        float[] left = [.. sound], right = [.. sound];
        new Hall(.25f, .5f).AddTo(left, right, sound, .25f);
        End(left);
        End(right);
        return Loudness.Finish(left, right, Decibels - row.Softer);
    }

    static float[] Cook(string recipe, int length, SoundRow row, int step, int seed)
    {
        var layer = new float[length];
        float shift = MathF.Pow(2, step * row.SemitoneStep / 12f);
        foreach (Stroke stroke in Recipes.All[recipe]((float)length / SoundClip.Rate, new Random(seed)))
            stroke.AddTo(layer, row.Pitch, shift, (uint)seed++);
        Loudness.Even(layer);
        return layer;
    }

    /// <summary>Takes the edge off: nothing of the game is shrill.</summary>
    static void Soften(Span<float> sound)
    {
        Filter low = default, high = default;
        low.Low(sound, 12000, .6f);
        high.High(sound, 35);
    }

    /// <summary>The last fifth dies away.</summary>
    static void End(Span<float> sound)
    {
        int tail = sound.Length / 5;
        for (int i = 1; i <= tail; i++)
            sound[^i] *= .5f - .5f * MathF.Cos(MathF.PI * (i - 1) / tail);
    }
}
