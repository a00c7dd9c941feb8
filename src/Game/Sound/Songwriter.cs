namespace Fortress.Game.Sound;

/// <summary>One note of a tune: its beginning and length in quarters of a beat, and its step on the songwriter's ladder.</summary>
readonly record struct Tone(int At, int Length, int Step);

/// <summary>
/// Writes tunes of four bars. The third bar takes up the first one, strong beats rest on the chord, and of many drafts the one
/// wins that is the easiest to sing.
/// </summary>
sealed class Songwriter(Scale scale, int key, int bar, Random dice, bool lilt = false)
{
    const int Drafts = 400;

    // The voice reaches from the A below the middle C to the A two octaves above.
    const int Lowest = 57, Highest = 81;

    // One sign for each quarter of a beat: x begins a note, - holds it, . is silence.
    static readonly string[] Fours =
    [
        "x---x---x---x---", "x-----x-x---x---", "x---x-x-x---x---", "x-x-x---x-------",
        "x-------x---x---", "x-----x-x-------", "x---x-x-x-x-x---", "x--x--x-x---x---",
    ];
    static readonly string[] FourEnds = ["x-------x---....", "x-----------....", "x---x-------...."];
    static readonly string[] Lilts = ["x---x-x---x-", "x-x-x-x---x-", "x-----x-x-x-", "x---x-x-----", "x-x-x-x-x-x-"];
    static readonly string[] LiltEnds = ["x-----......", "x---x-x-----", "x-----------"];
    static readonly string[] Threes = ["x---x---x---", "x-------x---", "x-----x-x---", "x---x-x-x---"];
    static readonly string[] ThreeEnds = ["x-------....", "x-----------"];

    /// <summary>All pitches that a tune may use, from below.</summary>
    readonly int[] ladder = [.. Enumerable.Range(Lowest, Highest - Lowest + 1).Where(pitch => Has(scale.Tune, pitch, key))];

    // Which steps of the ladder rest on each chord.
    readonly Dictionary<char, bool[]> rests = [];

    /// <summary>The pitch of a step, or of the nearest one that the voice reaches.</summary>
    public int Pitch(int step) => ladder[Math.Clamp(step, 0, ladder.Length - 1)];

    /// <summary>A rhythm for four bars.</summary>
    public string[] Rhythm()
    {
        (string[] bars, string[] ends) = lilt ? (Lilts, LiltEnds) : bar == 12 ? (Threes, ThreeEnds) : (Fours, FourEnds);
        string first = Any(bars), second = Any([.. bars.Where(one => one != first)]);
        return [first, second, first, Any(ends)];
    }

    /// <summary>
    /// The most singable tune over four chords, around a height between the lowest (0) and the highest (1) note. It may begin like
    /// another one, whose first half it takes over.
    /// </summary>
    public Tone[] Write(string[] rhythm, string chords, float height, Tone[]? beginning = null)
    {
        float middle = height * (ladder.Length - 1);
        Tone[] kept = [.. (beginning ?? []).Where(tone => tone.At < 2 * bar)];
        return Enumerable.Range(0, Drafts)
            .Select(_ => Draft(rhythm, chords, (int)middle, kept))
            .MaxBy(tones => Ease(tones, chords, middle))!;
    }

    Tone[] Draft(string[] rhythm, string chords, int middle, Tone[] kept)
    {
        List<Tone> tones = [.. kept];
        int step = kept.Length > 0 ? kept[^1].Step : middle + dice.Next(-2, 3);
        for (int n = kept.Length > 0 ? 2 : 0; n < 4; n++)
        {
            int first = tones.Count;
            for (int at = rhythm[n].IndexOf('x'); at >= 0; at = rhythm[n].IndexOf('x', at + 1))
            {
                // The third bar moves like the first one, from wherever it begins.
                int place = tones.Count - first;
                step = n == 2 && place > 0 ? tones[first].Step + tones[place].Step - tones[0].Step : step + Leap();

                int length = 1 + rhythm[n].AsSpan(at + 1).IndexOfAnyExcept('-');
                if (length == 0)
                    length = bar - at;
                if (IsStrong(at) || length > 4)
                    step = Rest(step, chords[n]);
                step = Math.Clamp(step, 0, ladder.Length - 1);
                tones.Add(new(n * bar + at, length, step));
            }
        }
        return [.. tones];
    }

    /// <summary>How easily a tune is sung and remembered.</summary>
    float Ease(Tone[] tones, string chords, float middle)
    {
        float ease = 0;
        for (int i = 1; i < tones.Length; i++)
        {
            int way = tones[i].Step - tones[i - 1].Step;
            ease += Math.Abs(way) switch { 0 => -.4f, 1 => 1, 2 => .5f, 3 => 0, 4 => -.7f, _ => -3 };
            // After a leap the voice likes to turn back.
            if (i + 1 < tones.Length && Math.Abs(way) > 2 && Math.Sign(tones[i + 1].Step - tones[i].Step) == Math.Sign(way))
                ease -= 1.5f;
        }

        // It has many notes but spans only about an octave, has one summit, and stays around its height.
        ease += Math.Min(tones.Select(tone => tone.Step).Distinct().Count(), 7);
        int top = tones.Max(tone => tone.Step), span = ladder[top] - ladder[tones.Min(tone => tone.Step)];
        ease -= Math.Abs(span - 11) * .4f;
        ease -= (tones.Count(tone => tone.Step == top) - 1) * .7f;
        ease -= Math.Abs((float)tones.Average(tone => tone.Step) - middle);
        ease -= tones.Count(tone => tone.Length >= 4 && !Rests(tone.Step, chords[tone.At / bar])) * 1.5f;

        // Over the first chord of the scale a tune wants to end on the first note.
        if (chords[^1] == '1')
            ease += (ladder[tones[^1].Step] - key) % 12 == 0 ? 4 : -4;
        return ease;
    }

    int Leap() => dice.Next(16) switch { < 5 => 1, < 10 => -1, < 12 => 2, < 14 => -2, 14 => 0, _ => dice.Next(-4, 5) };

    bool IsStrong(int at) => at == 0 || bar == 16 && at == 8 || lilt && at == 6;

    /// <summary>The nearest step that rests on the chord.</summary>
    int Rest(int step, char chord)
    {
        for (int way = 0; ; way++)
        {
            if (Rests(step - way, chord))
                return step - way;
            if (Rests(step + way, chord))
                return step + way;
        }
    }

    bool Rests(int step, char chord)
    {
        if (!rests.TryGetValue(chord, out bool[]? steps))
            rests[chord] = steps = [.. ladder.Select(pitch => Has(scale.Chord(chord), pitch, key))];
        return step >= 0 && step < steps.Length && steps[step];
    }

    static bool Has(int[] notes, int pitch, int key) => notes.Contains((pitch - key) % 12);

    /// <summary>The same tune, told again: long notes are turned around, and some gaps are filled by a step between.</summary>
    public Tone[] Vary(Tone[] tones) =>
    [
        .. tones.SelectMany((tone, n) => (tone.Length, dice.Next(3)) switch
        {
            ( >= 6, _) when n + 1 < tones.Length =>
                [tone with { Length = 2 }, new(tone.At + 2, 2, tone.Step + 1), new(tone.At + 4, tone.Length - 4, tone.Step)],
            (4, > 0) when n + 1 < tones.Length && Math.Abs(tones[n + 1].Step - tone.Step) == 2 =>
                [tone with { Length = 2 }, new(tone.At + 2, 2, (tone.Step + tones[n + 1].Step) / 2)],
            (4, 2) => [tone with { Length = 2 }, new(tone.At + 2, 1, tone.Step + 1), new(tone.At + 3, 1, tone.Step)],
            _ => (Tone[])[tone],
        }),
    ];

    string Any(string[] rhythms) => rhythms[dice.Next(rhythms.Length)];
}
