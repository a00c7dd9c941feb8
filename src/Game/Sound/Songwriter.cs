using System.Numerics;

namespace Fortress.Game.Sound;

/// <summary>One note of a tune: its beginning and length in signs of the meter, and its step of the scale.</summary>
readonly record struct Tone(int At, int Length, int Step);

/// <summary>
/// Writes tunes of four bars. They lie above their first step, to which they come down in the end. The third bar takes up the first
/// one, strong beats rest on the drone or on the witness of the scale, and of many drafts the one wins that is the easiest to sing
/// and to remember.
/// </summary>
sealed class Songwriter(Scale scale, int key, Meter meter, Random dice)
{
    const int Drafts = 400;

    // A little below the first step lies the leading tone, and above the octave there is room for a cry.
    const int Lowest = -1, Highest = 11;

    // Each draft asks for many of them.
    readonly Dictionary<(int Step, char Drone), bool> resting = [];

    int Bar => meter.Bar;

    /// <summary>The pitch of a step, in the octave where most voices are at home.</summary>
    public float Pitch(int step) => 55 + (key + 5) % 12 + scale.Pitch(step);

    /// <summary>A rhythm for four bars.</summary>
    public string[] Rhythm()
    {
        string first = Any(meter.Rhythms), second = Any([.. meter.Rhythms.Where(one => one != first)]);
        return [first, second, first, Any(meter.Ends)];
    }

    /// <summary>
    /// The best of many tunes over the drones of four bars, which keeps around a step of the scale. It may begin like another one,
    /// whose first half it takes over.
    /// </summary>
    public Tone[] Write(string[] rhythm, string drones, int middle, Tone[]? beginning = null)
    {
        Tone[] kept = [.. (beginning ?? []).Where(tone => tone.At < 2 * Bar)];
        return Enumerable.Range(0, Drafts)
            .Select(_ => Draft(rhythm, drones, middle, kept))
            .MaxBy(tones => Ease(tones, drones, middle))!;
    }

    Tone[] Draft(string[] rhythm, string drones, int middle, Tone[] kept)
    {
        List<Tone> tones = [.. kept];
        int step = kept.Length > 0 ? kept[^1].Step : middle + dice.Next(-2, 3);
        for (int n = kept.Length > 0 ? 2 : 0; n < 4; n++)
        {
            int first = tones.Count;
            // A line goes on for a while before it turns.
            int way = dice.Next(2) * 2 - 1;
            for (int at = rhythm[n].IndexOf('x'); at >= 0; at = rhythm[n].IndexOf('x', at + 1))
            {
                // The third bar moves like the first one, from wherever it begins.
                int place = tones.Count - first;
                if (dice.Next(4) == 0)
                    way = -way;
                step = n == 2 && place > 0 ? tones[first].Step + tones[place].Step - tones[0].Step : step + way * Reach();

                int length = 1 + rhythm[n].AsSpan(at + 1).IndexOfAnyExcept('-');
                if (length == 0)
                    length = Bar - at;
                if (meter.Strong.Contains(at) || length > meter.Beat)
                    step = Rest(step, drones[n]);
                step = Math.Clamp(step, Lowest, Highest);
                tones.Add(new(n * Bar + at, length, step));
            }
        }
        return [.. tones];
    }

    /// <summary>How easily a tune is sung and remembered.</summary>
    float Ease(Tone[] tones, string drones, int middle)
    {
        float ease = 0;
        int leaps = 0;
        for (int i = 1; i < tones.Length; i++)
        {
            int way = tones[i].Step - tones[i - 1].Step;
            bool isLeap = Math.Abs(way) > 2;
            leaps += isLeap ? 1 : 0;
            ease += Math.Abs(way) switch { 0 => -.3f, 1 => 1, 2 => .3f, 3 => 0, 4 => -.3f, _ => -3 };
            // Nor does it jump just before it comes to rest.
            if (isLeap && i > tones.Length - 4)
                ease -= 3;
            // After a leap the voice likes to turn back.
            if (isLeap && i + 1 < tones.Length && Math.Sign(tones[i + 1].Step - tones[i].Step) == Math.Sign(way))
                ease -= 1.5f;
            // Going to and fro between two notes says nothing.
            if (i > 2 && tones[i - 2].Step == tones[i].Step && tones[i - 3].Step == tones[i - 1].Step)
                ease -= 2.5f;
        }

        Steps all = default;
        foreach (Tone tone in tones)
            all.Add(tone.Step);

        // One or two leaps make it known again. It has many notes but spans only about an octave, and has one summit.
        ease += leaps is 1 or 2 ? 2 : -leaps * .5f;
        ease += Math.Min(all.Count, 7) * 1.2f;
        int top = tones.Max(tone => tone.Step);
        ease -= Math.Abs(Pitch(top) - Pitch(tones.Min(tone => tone.Step)) - 11) * .5f;
        ease -= (tones.Count(tone => tone.Step == top) - 1) * .7f;
        ease -= Math.Abs((float)tones.Average(tone => tone.Step) - middle) * 1.5f;
        ease -= tones.Count(tone => tone.Length >= meter.Beat && !Rests(tone.Step, drones[tone.At / Bar])) * 1.5f;

        // It goes somewhere: no two bars begin on the same note or lie at the same height.
        (int beginnings, int heights) = CountBars(tones);
        ease += beginnings;
        ease += heights;

        // It closes on the first step of the scale, which it reaches from its neighbour, best from above; or it stays open.
        int last = tones[^2].Step - tones[^1].Step;
        if (drones[^1] == '1')
            return ease + (Degree(tones[^1].Step) == 1 ? 6 : -6) + (tones[^1].Step == 1 ? 1.5f : 0) + last switch { 1 => 3, -1 => 1, 0 or 2 => 0, _ => -5 };
        return ease + (Degree(tones[^1].Step) == 1 ? -3 : 1) + (Degree(tones[^1].Step) == scale.Witness ? 1.5f : 0);
    }

    /// <summary>On how many different steps its bars begin, and at how many different heights they lie.</summary>
    (int Beginnings, int Heights) CountBars(Tone[] tones)
    {
        Steps beginnings = default, heights = default;
        for (int first = 0, next; first < tones.Length; first = next)
        {
            int sum = 0;
            for (next = first; next < tones.Length && tones[next].At / Bar == tones[first].At / Bar; next++)
                sum += tones[next].Step;
            beginnings.Add(tones[first].Step);
            heights.Add((int)Math.Round((double)sum / (next - first)));
        }
        return (beginnings.Count, heights.Count);
    }

    /// <summary>The same tune, told again: long notes are turned around, and some gaps are filled by a step between.</summary>
    public Tone[] Vary(Tone[] tones) =>
    [
        .. tones.SelectMany((tone, n) => (tone.Length, dice.Next(3)) switch
        {
            _ when n + 1 == tones.Length => (Tone[])[tone],
            ( >= 6, < 2) => [tone with { Length = 2 }, new(tone.At + 2, 2, tone.Step + 1), new(tone.At + 4, tone.Length - 4, tone.Step)],
            (4, _) when Math.Abs(tones[n + 1].Step - tone.Step) == 2 =>
                [tone with { Length = 2 }, new(tone.At + 2, 2, (tone.Step + tones[n + 1].Step) / 2)],
            (4, 2) => [tone with { Length = 2 }, new(tone.At + 2, 1, tone.Step + 1), new(tone.At + 3, 1, tone.Step)],
            _ => [tone],
        }),
    ];

    /// <summary>The first bar of a tune again and again, each time a step higher.</summary>
    public Tone[] Climb(Tone[] tones) =>
    [
        .. Enumerable.Range(0, 4).SelectMany(n => tones
            .Where(tone => tone.At < Bar)
            .Select(tone => tone with { At = tone.At + n * Bar, Step = tone.Step + n })),
    ];

    int Reach() => dice.Next(16) switch { < 11 => 1, < 13 => 2, 13 => 0, _ => dice.Next(3, 5) };

    /// <summary>The nearest step that rests on the drone.</summary>
    int Rest(int step, char drone)
    {
        for (int way = 0; ; way++)
        {
            if (Rests(step - way, drone))
                return step - way;
            if (Rests(step + way, drone))
                return step + way;
        }
    }

    bool Rests(int step, char drone) =>
        resting.TryGetValue((step, drone), out bool rests) ? rests : resting[(step, drone)] = RubsAgainstNothing(step, drone);

    // Above the root lie the fifth or the fourth. The witness is at home wherever it doesn't rub against them.
    bool RubsAgainstNothing(int step, char drone)
    {
        float[] apart = [.. scale.Drone(drone - '0').Select(pitch => Math.Abs(scale.Pitch(step) - pitch) % 12)];
        return apart.Contains(0) || Degree(step) == scale.Witness && apart.All(distance => distance is >= 1.5f and <= 10.5f);
    }

    static int Degree(int step) => (step + 6) % 7 + 1;

    string Any(string[] rhythms) => rhythms[dice.Next(rhythms.Length)];

    /// <summary>Steps of the scale, each counted once.</summary>
    struct Steps
    {
        uint marks;

        public void Add(int step) => marks |= 1u << (step - Lowest);
        public readonly int Count => BitOperations.PopCount(marks);
    }
}
