namespace Fortress.Game.Sound;

/// <summary>One note of a tune: where it begins and how long it is, in quarters of a beat, and its pitch in semitones.</summary>
readonly record struct Tone(int At, int Length, int Pitch);

/// <summary>
/// Writes tunes of four bars. Bar three takes up bar one, strong beats rest on the chord, and of many drafts the one wins that is
/// the easiest to sing.
/// </summary>
sealed class Songwriter(Scale scale, int key, int quartersInBar, Random dice)
{
    const int Drafts = 400;

    // Where tunes live: between the A below the middle C and the A two octaves above.
    const int Lowest = 57, Highest = 81, Middle = 69;

    // One sign for each quarter of a beat: x begins a note, - holds it, . is silence.
    static readonly string[] Bars4 =
        ["x---x---x---x---", "x-----x-x---x---", "x---x-x-x---x---", "x-x-x---x-------", "x-------x---x---", "x-----x-x-------", "x---x-x-x-x-x---", "x--x--x-x---x---"];
    static readonly string[] Ends4 = ["x-------x---....", "x-----------....", "x---x-------...."];
    static readonly string[] Bars3 = ["x---x---x---", "x-------x---", "x-----x-x---", "x---x-x-x---"];
    static readonly string[] Ends3 = ["x-------....", "x-----------"];

    readonly int[] pitches = [.. Enumerable.Range(Lowest, Highest - Lowest + 1).Where(pitch => scale.Tune.Contains((pitch - key + 120) % 12))];

    // Which pitches rest on each chord.
    readonly Dictionary<char, bool[]> rests = [];

    /// <summary>A rhythm for four bars.</summary>
    public string[] Rhythm()
    {
        (string[] bars, string[] ends) = quartersInBar == 12 ? (Bars3, Ends3) : (Bars4, Ends4);
        string first = Any(bars), second = Any(bars.Where(bar => bar != first));
        return [first, second, first, Any(ends)];
    }

    /// <summary>The most singable tune over four chords. It may begin like another one, whose first half it takes over.</summary>
    public Tone[] Write(string[] rhythm, string chords, int height, Tone[]? beginning = null) =>
        Enumerable.Range(0, Drafts).Select(_ => Draft(rhythm, chords, height, beginning)).MaxBy(tones => Ease(tones, chords, height))!;

    /// <summary>The note that sounds well below another one: a third lower in the scale.</summary>
    public int Below(int pitch) => pitches[Math.Max(Place(pitch) - 2, 0)];

    Tone[] Draft(string[] rhythm, string chords, int height, Tone[]? beginning)
    {
        List<Tone> tones = beginning is null ? [] : [.. beginning.Where(tone => tone.At < 2 * quartersInBar)];
        int place = tones.Count > 0 ? Place(tones[^1].Pitch) : Place(Middle + height) + dice.Next(-2, 3);
        for (int bar = tones.Count > 0 ? 2 : 0; bar < 4; bar++)
        {
            Tone[] model = bar == 2 ? [.. tones.Where(tone => tone.At < quartersInBar)] : [];
            int lift = 0;
            int count = 0;
            for (int at = 0; at < quartersInBar; at++)
            {
                if (rhythm[bar][at] != 'x')
                    continue;
                if (count > 0 && count < model.Length)
                    place = Place(model[count].Pitch) + lift;
                else
                    place += Leap();
                int length = rhythm[bar].AsSpan(at + 1).IndexOfAnyExcept('-') + 1;
                if (length == 0)
                    length = quartersInBar - at;
                if (IsStrong(at) || length > 4)
                    place = Rest(place, chords[bar]);
                if (model.Length > 0 && count == 0)
                    lift = place - Place(model[0].Pitch);
                place = Math.Clamp(place, 0, pitches.Length - 1);
                tones.Add(new(bar * quartersInBar + at, length, pitches[place]));
                count++;
            }
        }
        return [.. tones];
    }

    /// <summary>How easily a tune is sung and remembered.</summary>
    float Ease(Tone[] tones, string chords, int height)
    {
        float ease = 0;
        for (int i = 1; i < tones.Length; i++)
        {
            int way = Place(tones[i].Pitch) - Place(tones[i - 1].Pitch);
            ease += Math.Abs(way) switch { 0 => -.4f, 1 => 1, 2 => .5f, 3 => 0, 4 => -.7f, _ => -3 };
            // After a leap the voice likes to turn back.
            if (i + 1 < tones.Length && Math.Abs(way) > 2)
                ease -= Math.Sign(Place(tones[i + 1].Pitch) - Place(tones[i].Pitch)) == Math.Sign(way) ? 1.5f : 0;
        }
        int top = tones.Max(tone => tone.Pitch), range = top - tones.Min(tone => tone.Pitch);
        ease -= Math.Abs(range - 11) * .4f;
        ease -= (tones.Count(tone => tone.Pitch == top) - 1) * .7f;
        ease -= Math.Abs((float)tones.Average(tone => tone.Pitch) - Middle - height) * .5f;
        ease -= tones.Count(tone => tone.Length >= 4 && !Fits(Place(tone.Pitch), chords[tone.At / quartersInBar])) * 1.5f;
        // A closed tune comes home, an open one does not.
        if (chords[^1] == '1')
            ease += (tones[^1].Pitch - key) % 12 == 0 ? 4 : -4;
        return ease;
    }

    int Leap() => dice.Next(16) switch { < 5 => 1, < 10 => -1, < 12 => 2, < 14 => -2, 14 => 0, _ => dice.Next(-4, 5) };

    bool IsStrong(int at) => at % (quartersInBar == 12 ? 12 : 8) == 0;

    bool Fits(int place, char chord) => (rests.TryGetValue(chord, out bool[]? fits)
        ? fits
        : rests[chord] = [.. pitches.Select(pitch => scale.Chord(chord).Contains((pitch - key + 120) % 12))])[place];

    /// <summary>The nearest place that fits the chord.</summary>
    int Rest(int place, char chord)
    {
        for (int way = 0; ; way++)
        {
            if (place - way >= 0 && place - way < pitches.Length && Fits(place - way, chord))
                return place - way;
            if (place + way >= 0 && place + way < pitches.Length && Fits(place + way, chord))
                return place + way;
        }
    }

    /// <summary>The place of a pitch, or of the next one above.</summary>
    int Place(int pitch) => Math.Min(Array.FindIndex(pitches, one => one >= pitch) is >= 0 and int place ? place : pitches.Length, pitches.Length - 1);

    string Any(IEnumerable<string> rhythms) => rhythms.ElementAt(dice.Next(rhythms.Count()));
}
