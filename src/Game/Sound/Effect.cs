namespace Fortress.Game.Sound;

/// <summary>Makes an effect or a jingle from its line in the sound table.</summary>
sealed class Effect
{
    const float Decibels = -17;

    /// <summary>Seconds in which the last sounds may ring out, and how soft they are when nobody hears them any more.</summary>
    const float Ringing = 2.5f, Silence = .003f;

    /// <summary>Signs of written notes a second, unless the line says otherwise.</summary>
    const float Pace = 8;

    readonly SoundRow row;
    readonly Tuning tuning;
    readonly int number;
    readonly Random dice;
    readonly Track left, right, echo;

    Effect(SoundRow row, Tuning tuning, int number)
    {
        (this.row, this.tuning, this.number) = (row, tuning, number);
        dice = new Random(row.Clip.Sum(letter => letter) * 31 + number);
        (left, right, echo) = (new(row.Seconds + Ringing), new(row.Seconds + Ringing), new(row.Seconds + Ringing));
    }

    /// <param name="number">Its place in a list of players.</param>
    public static short[] Make(SoundRow row, Tuning tuning, int number)
    {
        var effect = new Effect(row, tuning, number);
        using (effect.left)
        using (effect.right)
        using (effect.echo)
        {
            foreach (Layer layer in row.Layers!)
                effect.Add(layer);
            return effect.Finish();
        }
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
        using var sound = new Track(strokes.Max(stroke => stroke.End));
        foreach (Stroke stroke in strokes)
            stroke.AddTo(sound.Samples, layer.Pitch, (uint)dice.Next(), tuning, number * row.Climb);
        Loudness.Even(sound.Samples);
        Mix(sound.Samples, layer.At, layer, echoes: 1);
    }

    void Play(Layer layer)
    {
        Instrument instrument = Band.All[layer.Of];
        float pace = row.Pace ?? Pace;
        using var space = new Track(Recording.Longest);
        // What comes again is played once.
        foreach (var same in layer.Notes!.Split('/').SelectMany(Read).GroupBy(note => (note.Step, note.Length)))
        {
            // A hand drum has no notes, and is struck in the middle.
            float pitch = instrument.Beats is null ? tuning.Written(same.Key.Step) + 12 * MathF.Round(MathF.Log2(layer.Pitch)) : 0;
            Span<float> sound = Recording.Play(new(layer.Of, pitch, same.Key.Length / pace, Touch: 1), space.Samples);
            foreach ((int at, _, _) in same)
            {
                // Nobody plays like a clock.
                float late = .006f * dice.NextSingle();
                Mix(sound, layer.At + at / pace + late, layer, instrument.Echo / .3f);
            }
        }
    }

    /// <summary>The notes of one voice: where they begin, how long they are held, and which steps of the scale they are, from 0.</summary>
    IEnumerable<(int At, int Length, int Step)> Read(string voice)
    {
        for (int at = 0; at < voice.Length; at++)
        {
            if (voice[at] is '-' or '.')
                continue;
            int length = 1;
            while (at + length < voice.Length && voice[at + length] == '-')
                length++;
            yield return (at, length, (char.IsDigit(voice[at]) ? voice[at] - '1' : voice[at] - 'a' + 9) + number * row.Climb);
        }
    }

    void Mix(ReadOnlySpan<float> sound, float at, Layer layer, float echoes)
    {
        int start = (int)(at * SoundClip.Rate);
        float level = Loudness.Gain(layer.Level, 0);
        Recording.Mix(sound, left.Samples[start..], level * MathF.Sqrt(1 - layer.Side));
        Recording.Mix(sound, right.Samples[start..], level * MathF.Sqrt(1 + layer.Side));
        Recording.Mix(sound, echo.Samples[start..], level * echoes);
    }

    short[] Finish()
    {
        Span<float> atLeft = left.Samples, atRight = right.Samples;
        if (row.Layers!.Any(layer => layer.Notes is not null))
            new Hall(1, 1.7f).AddTo(atLeft, atRight, echo.Samples, .16f);
        else
            AddRoom(atLeft, atRight);
        int end = End(atLeft, atRight);
        Soften(atLeft[..end]);
        Soften(atRight[..end]);
        return Loudness.Finish(atLeft[..end], atRight[..end], Decibels - row.Softer);
    }

    /// <summary>
    /// Small walls throw each tone back more strongly at one ear than at the other, and the notes of a bell would jump from ear to ear. So
    /// both hear the same echo, only late in different ways.
    /// </summary>
    void AddRoom(Span<float> atLeft, Span<float> atRight)
    {
        using Track one = new(row.Seconds + Ringing), other = new(row.Seconds + Ringing);
        new Hall(.25f, .5f).AddTo(one.Samples, other.Samples, echo.Samples, .14f);
        Recording.Mix(other.Samples, one.Samples, 1);
        Scatter(one.Samples, atLeft, SoundClip.Rate / 190);
        Scatter(one.Samples, atRight, SoundClip.Rate / 130);
    }

    /// <summary>Adds a sound whose frequencies are all as strong as they were, but none is on time.</summary>
    static void Scatter(ReadOnlySpan<float> sound, Span<float> ear, int late)
    {
        const float again = .6f;
        var before = new float[late];
        for (int i = late; i < sound.Length; i++)
        {
            ref float scattered = ref before[i % late];
            scattered = sound[i - late] + again * (scattered - sound[i]);
            ear[i] += scattered;
        }
    }

    /// <summary>Where nothing more is heard.</summary>
    int End(ReadOnlySpan<float> atLeft, ReadOnlySpan<float> atRight)
    {
        float highest = 0;
        for (int i = 0; i < atLeft.Length; i++)
            highest = Math.Max(highest, Math.Abs(atLeft[i]) + Math.Abs(atRight[i]));
        int end = atLeft.Length - 1;
        while (Math.Abs(atLeft[end]) + Math.Abs(atRight[end]) < highest * Silence)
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
