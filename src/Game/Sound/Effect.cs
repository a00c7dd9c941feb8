namespace Fortress.Game.Sound;

/// <summary>Makes an effect or a jingle from its line in the sound table.</summary>
sealed class Effect
{
    const float Decibels = -17;

    /// <summary>Seconds in which the last sounds may ring out, and how soft they are when nobody hears them any more.</summary>
    const float Ringing = 2.5f, Silence = .0015f;

    /// <summary>Signs of written notes a second, unless the line says otherwise.</summary>
    const float Pace = 8;

    readonly SoundRow row;
    readonly Tuning tuning;
    readonly int number;
    readonly Random dice;
    readonly float[] left, right, echo;
    readonly Dictionary<(string Instrument, float Pitch, int Length), float[]> played = [];

    Effect(SoundRow row, Tuning tuning, int number)
    {
        (this.row, this.tuning, this.number) = (row, tuning, number);
        dice = new Random(row.Clip.Sum(letter => letter) * 31 + number);
        int length = (int)((row.Seconds + Ringing) * SoundClip.Rate) & ~1;
        (left, right, echo) = (new float[length], new float[length], new float[length]);
    }

    /// <param name="number">Its place in a list of players.</param>
    public static float[] Make(SoundRow row, Tuning tuning, int number)
    {
        var effect = new Effect(row, tuning, number);
        foreach (Layer layer in row.Layers!)
            effect.Add(layer);
        return effect.Finish();
    }

    void Add(Layer layer)
    {
        if (layer.From > number)
            return;
        if (layer.Notes is not null)
            Play(layer);
        else
            Cook(layer);
    }

    void Cook(Layer layer)
    {
        Stroke[] strokes = [.. Recipes.All[layer.Of](layer.Seconds ?? row.Seconds - layer.At, dice)];
        var sound = new float[(int)(strokes.Max(stroke => stroke.End) * SoundClip.Rate) + 1];
        foreach (Stroke stroke in strokes)
            stroke.AddTo(sound, layer.Pitch, (uint)dice.Next(), tuning, number * row.Climb);
        Loudness.Even(sound);
        Mix(sound, layer.At, layer, echoes: 1);
    }

    void Play(Layer layer)
    {
        float step = 1 / (row.Pace ?? Pace);
        int octaves = (int)MathF.Round(MathF.Log2(layer.Pitch));
        foreach (string voice in layer.Notes!.Split('/'))
        {
            for (int at = 0; at < voice.Length; at++)
            {
                if (voice[at] is '-' or '.')
                    continue;
                int length = 1;
                while (at + length < voice.Length && voice[at + length] == '-')
                    length++;
                int note = (char.IsDigit(voice[at]) ? voice[at] - '0' : voice[at] - 'a' + 10) - 1 + number * row.Climb;
                float pitch = tuning.Written(note) + 12 * octaves;
                if (!played.TryGetValue((layer.Of, pitch, length), out float[]? sound))
                    played[(layer.Of, pitch, length)] = sound = Recording.Play(layer.Of, pitch, length * step);
                // Nobody plays like a clock.
                float late = .006f * dice.NextSingle();
                Mix(sound, layer.At + at * step + late, layer, Band.All[layer.Of].Echo / .3f);
            }
        }
    }

    void Mix(float[] sound, float at, Layer layer, float echoes)
    {
        int start = (int)(at * SoundClip.Rate), length = Math.Min(sound.Length, left.Length - start);
        float level = MathF.Pow(10, layer.Level / 20);
        (float atLeft, float atRight) = (level * MathF.Sqrt(1 - layer.Side), level * MathF.Sqrt(1 + layer.Side));
        for (int i = 0; i < length; i++)
        {
            left[start + i] += sound[i] * atLeft;
            right[start + i] += sound[i] * atRight;
            echo[start + i] += sound[i] * level * echoes;
        }
    }

    float[] Finish()
    {
        if (row.Layers!.Any(layer => layer.Notes is not null))
            new Hall(1, 1.7f).AddTo(left, right, echo, .16f);
        else
            AddRoom();
        int end = End();
        Soften(left.AsSpan(0, end));
        Soften(right.AsSpan(0, end));
        return Loudness.Finish(left.AsSpan(0, end), right.AsSpan(0, end), Decibels - row.Softer);
    }

    /// <summary>
    /// Small walls throw each tone back more strongly at one ear than at the other, and the notes of a bell would jump from ear to ear. So
    /// both hear the same echo, only late in different ways.
    /// </summary>
    void AddRoom()
    {
        float[] one = new float[echo.Length], other = new float[echo.Length];
        new Hall(.25f, .5f).AddTo(one, other, echo, .14f);
        for (int i = 0; i < one.Length; i++)
            one[i] += other[i];
        Scatter(one, left, SoundClip.Rate / 190);
        Scatter(one, right, SoundClip.Rate / 130);
    }

    /// <summary>Adds a sound whose frequencies are all as strong as they were, but none is on time.</summary>
    static void Scatter(float[] sound, float[] ear, int late)
    {
        const float again = .6f;
        var scattered = new float[sound.Length];
        for (int i = late; i < sound.Length; i++)
            ear[i] += scattered[i] = sound[i - late] + again * (scattered[i - late] - sound[i]);
    }

    /// <summary>Where nothing more is heard.</summary>
    int End()
    {
        float highest = 0;
        for (int i = 0; i < left.Length; i++)
            highest = Math.Max(highest, Math.Abs(left[i]) + Math.Abs(right[i]));
        int end = left.Length - 1;
        while (Math.Abs(left[end]) + Math.Abs(right[end]) < highest * Silence)
            end--;
        return Math.Max(end, (int)(row.Seconds * SoundClip.Rate)) + 1 & ~1;
    }

    /// <summary>Takes off what only speakers suffer from, and lets the very last of it die away.</summary>
    static void Soften(Span<float> sound)
    {
        Filter low = default, high = default;
        low.Low(sound, 12000, .6f);
        high.High(sound, 35);
        int tail = SoundClip.Rate / 50;
        for (int i = 1; i <= tail; i++)
            sound[^i] *= (i - 1f) / tail;
    }
}
