namespace Fortress.Game.Sound;

/// <summary>Makes an effect from its line in the sound table.</summary>
static class Effect
{
    // Short sounds seem softer than they are: the ear adds up what it hears in this time.
    const float Moment = .2f;

    const float Decibels = -17;

    public static float[] Make(SoundRow row, int step)
    {
        int length = (int)(row.Seconds * SoundClip.Rate);
        float[] sound = new float[length];
        float shift = MathF.Pow(2, step * row.SemitoneStep / 12f);
        uint seed = 0;
        string[] recipes = row.Recipe!.Split('+');
        for (int layer = 0; layer < recipes.Length; layer++)
        {
            int start = length / 3 * layer;
            var dice = new Random(row.Clip.Length * 31 + layer);
            foreach (Stroke stroke in Recipes.All[recipes[layer]]((float)(length - start) / SoundClip.Rate, dice))
                stroke.AddTo(sound.AsSpan(start), row.Pitch, shift, ++seed);
        }
        Soften(sound);

        float[] left = [.. sound], right = [.. sound];
        new Hall(.25f, .5f).AddTo(left, right, sound, .25f);
        End(left);
        End(right);
        return Loudness.Level(left, right, Moment, Decibels - row.Softer);
    }

    /// <summary>Takes the edge off: nothing of the game is shrill.</summary>
    static void Soften(Span<float> sound)
    {
        Filter low = default, high = default;
        low.Low(sound, 5500, .6f);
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
