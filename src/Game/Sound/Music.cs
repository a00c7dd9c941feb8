using System.Collections.Immutable;

namespace Fortress.Game.Sound;

/// <summary>
/// Composes a piece of music from its line in the sound table and plays it without end. It goes in rounds of about two minutes,
/// which rise from a single voice to the whole band. Theme and bridge are always the same; each round has other tunes between
/// their returns, and tells what comes again in other words.
/// </summary>
sealed class Music
{
    const float Decibels = -24;

    // Bars of a phrase, which is also the part that is made at a time.
    const int Bars = 4;

    public static readonly string[] Keys = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "Ab", "A", "Bb", "B"];

    enum Tune { None, Theme, Bridge, Verse, Solo, Climb }

    enum Who { Nobody, Lead, Answer, Soloist, All }

    /// <summary>Four bars: the tune, who plays it, how many play with how much force, and whether it comes home at the end.</summary>
    readonly record struct Phrase(Tune Tune, Who Who, float Energy, bool Closed = false, bool Again = false);

    static readonly Phrase[] Round =
    [
        new(Tune.Theme, Who.Lead, .4f),
        new(Tune.Theme, Who.Lead, .55f, Closed: true),
        new(Tune.Bridge, Who.Answer, .5f),
        new(Tune.Bridge, Who.Answer, .7f, Closed: true),
        new(Tune.Theme, Who.All, .8f, Closed: true, Again: true),
        new(Tune.Solo, Who.Soloist, .1f),
        new(Tune.Solo, Who.Soloist, .3f, Closed: true),
        new(Tune.Verse, Who.Answer, .5f),
        new(Tune.Verse, Who.All, .7f, Closed: true),
        new(Tune.Climb, Who.Lead, .8f),
        new(Tune.Theme, Who.All, 1, Again: true),
        new(Tune.Theme, Who.All, 1, Closed: true),
        new(Tune.None, Who.Nobody, .6f),
    ];

    // A piece without a lead only beats the time, more and more of them.
    static readonly Phrase[] March = [.. new[] { .7f, .85f, 1, 1 }.Select(energy => new Phrase(Tune.None, Who.Nobody, energy))];

    /// <summary>
    /// How often each piece has begun, by its name and key: the rooms share one name. Who comes home for the tenth time hears it go on,
    /// not begin again.
    /// </summary>
    static ImmutableDictionary<(string Clip, string? Key), int> begun = ImmutableDictionary<(string, string?), int>.Empty;

    readonly SoundRow row;
    readonly Scale scale;
    readonly Meter meter;
    readonly int key;
    readonly float sign;
    readonly Dictionary<(Tune Tune, bool Closed), Tone[]> tunes = [];

    // What is being composed.
    Random dice;
    Songwriter writer;
    List<Note> notes = [];
    Phrase phrase;
    float growth;
    int stroke;

    Music(SoundRow row)
    {
        this.row = row;
        scale = Scale.All[row.Scale!];
        meter = Meter.All[row.Meter!];
        key = Array.IndexOf(Keys, row.Key);
        sign = 60 / row.Bpm / meter.Beat;
        (dice, writer) = Throw(0);
        Write(Tune.Theme, middle: 4);
        Write(Tune.Bridge, middle: 6);
    }

    /// <summary>The parts of the piece, one for each phrase.</summary>
    public static IEnumerable<short[]> Play(SoundRow row)
    {
        var music = new Music(row);
        float seconds = Bars * music.meter.Bar * music.sign, gain = 0;
        using var recording = new Recording(seconds);
        for (int round = ImmutableInterlocked.AddOrUpdate(ref begun, (row.Clip, row.Key), 0, (_, before) => before + 1); ; round++)
        {
            List<Note>[] phrases = [.. music.Compose(round)];
            if (gain == 0)
                gain = Loudness.Gain(Decibels - row.Softer, Recording.Guess(phrases.SelectMany(notes => notes), phrases.Length * seconds));
            foreach (List<Note> notes in phrases)
                yield return recording.Take(notes, gain);
        }
    }

    (Random, Songwriter) Throw(int number)
    {
        var dice = new Random(row.Clip.Sum(letter => letter) + (int)row.Bpm + 1000 * number);
        return (dice, new Songwriter(scale, key, meter, dice));
    }

    /// <summary>The notes of a round, phrase by phrase.</summary>
    IEnumerable<List<Note>> Compose(int round)
    {
        (dice, writer) = Throw(round + 1);
        if (row.Lead is null)
            return March.Select(phrase => Compose(phrase, phrase.Energy, round));
        Write(Tune.Solo, middle: 7);
        Write(Tune.Verse, middle: 5);
        // Before the band grows, it is heard coming.
        return Round.Select((phrase, n) => Compose(phrase, Math.Max(phrase.Energy, Round[(n + 1) % Round.Length].Energy), round));
    }

    void Write(Tune tune, int middle)
    {
        string drones = tune is Tune.Theme or Tune.Solo ? scale.Theme : scale.Bridge;
        string[] rhythm = writer.Rhythm();
        tunes[(tune, false)] = writer.Write(rhythm, drones, middle);
        tunes[(tune, true)] = writer.Write(rhythm, Home(drones), middle, tunes[(tune, false)]);
    }

    static string Home(string drones) => drones[..3] + '1';

    List<Note> Compose(Phrase next, float energyAfter, int round)
    {
        phrase = next;
        growth = (energyAfter - next.Energy) / (Bars * meter.Bar);
        notes = [];
        // In every other round the theme waits for the end, and a new tune stands where it stood.
        if (round % 2 == 1 && phrase.Energy < 1)
            phrase = phrase with { Tune = phrase.Tune switch { Tune.Theme => Tune.Verse, Tune.Verse => Tune.Bridge, _ => phrase.Tune } };

        string drones = phrase.Tune is Tune.Bridge or Tune.Verse ? scale.Bridge : scale.Theme;
        if (phrase.Closed)
            drones = Home(drones);
        PlayTune(swapped: round % 2 == 1);
        PlayPad(drones);
        if (phrase.Energy >= .3f)
            Follow(row.Chords, drones, lowest: 48, level: .36f);
        if (phrase.Energy >= .45f)
            Follow(row.Bass, drones, lowest: 36, level: .6f);
        PlayDrums();
        return notes;
    }

    void PlayTune(bool swapped)
    {
        if (phrase.Tune == Tune.None)
            return;
        Tone[] tones = phrase.Tune == Tune.Climb ? writer.Climb(tunes[(Tune.Theme, false)]) : tunes[(phrase.Tune, phrase.Closed)];
        (string lead, string answer) = swapped ? (row.Answer!, row.Lead!) : (row.Lead!, row.Answer!);
        if (phrase.Who is Who.Lead or Who.All)
            Sing(lead, phrase.Again ? writer.Vary(tones) : tones, 1, side: -.35f);
        if (phrase.Who is Who.Answer)
            Sing(answer, tones, 1, side: .35f);
        if (phrase.Who is Who.Soloist)
            Sing(row.Solo ?? answer, writer.Vary(tones), 1, side: 0);
        // The others tell the same tune in their own words.
        if (phrase.Who is Who.All)
            Sing(answer, phrase.Again ? tones : writer.Vary(tones), .7f, side: .6f);
    }

    void Sing(string instrument, Tone[] tones, float level, float side)
    {
        float home = writer.Pitch(1), up = Into(home, Math.Max(home, LowestOf(instrument))) - home;
        foreach (Tone tone in tones)
        {
            float pitch = writer.Pitch(tone.Step) + up, seconds = tone.Length * sign, late = 0;
            float force = tone.At % meter.Bar == 0 ? 1 : meter.Strong.Contains(tone.At % meter.Bar) ? .92f : .8f;

            // A long note is touched from above.
            if (tone.Length >= meter.Beat && dice.Next(3) == 0)
            {
                Add(instrument, tone.At, .06f, writer.Pitch(tone.Step + 1) + up, level * .5f, side, touch: .6f);
                late = .055f;
            }
            if (!Band.All[instrument].Trembles || seconds < .4f)
            {
                Add(instrument, tone.At, seconds - late, pitch, level * force, side, late);
                continue;
            }
            // No two strokes are alike, and together they swell and sink like one breath.
            for (float at = late; at < seconds - .05f; at += .068f + .01f * dice.NextSingle())
            {
                float breath = at == late ? 1 : .35f + .2f * MathF.Sin(MathF.PI * at / seconds) + .1f * (stroke % 2);
                Add(instrument, tone.At, .07f, pitch, level * force * breath, side, at, touch: MathF.Round((breath + .2f) * 5) / 5);
            }
        }
    }

    void PlayPad(string drones)
    {
        for (int n = 0, bars; n < Bars; n += bars)
        {
            bars = n % 2 == 0 && drones[n] == drones[n + 1] ? 2 : 1;
            float root = Into(key + scale.Pitch(drones[n] - '0'), Math.Max(45, LowestOf(row.Pad!))), first = scale.Drone(drones[n] - '0')[0];
            foreach (float pitch in scale.Drone(drones[n] - '0').Select(pitch => root + pitch - first))
            {
                // Two desks, left and right, never quite in tune. They bow on until the next note has begun.
                float seconds = bars * meter.Bar * sign + .2f;
                Add(row.Pad, n * meter.Bar, seconds, pitch - .04f, .24f, side: -1);
                Add(row.Pad, n * meter.Bar, seconds, pitch + .04f, .24f, side: 1, late: .02f);
            }
        }
    }

    void PlayDrums()
    {
        string[] drums = row.Drums ?? [];
        int many = phrase.Energy switch { < .3f => 0, < .5f => 1, < .75f => 2, _ => drums.Length };
        for (int n = 0; n < Math.Min(many, drums.Length); n++)
        {
            (string drum, string pattern) = Split(drums[n]);
            // The last beat rolls into what comes.
            int roll = n == 0 && phrase.Energy >= .5f ? Bars * meter.Bar - meter.Beat : int.MaxValue;
            for (int at = 0; at < Bars * meter.Bar; at++)
            {
                char sign = at >= roll ? '-' : pattern[at % pattern.Length];
                Skin skin = sign switch { 'x' => Skin.Middle, 'o' => Skin.Rim, _ => Skin.Finger };
                float level = sign switch { 'x' => .5f, 'o' => .3f, '-' => at >= roll ? .14f + .05f * (at - roll) : .14f, _ => 0 };
                if (level > 0)
                    Add(drum, at, 0, (int)skin, level * (.85f + .3f * dice.NextSingle()), side: .5f * ((n + 1) % 3 - 1), touch: skin == Skin.Middle ? 1 : .8f);
            }
        }
    }

    /// <summary>Plays the pattern behind an instrument's name over the drone of each bar.</summary>
    void Follow(string? part, string drones, float lowest, float level)
    {
        if (part is null)
            return;
        (string instrument, string pattern) = Split(part);
        lowest = Math.Max(lowest, LowestOf(instrument));
        for (int at = 0; at < Bars * meter.Bar; at++)
        {
            char sign = pattern[at % pattern.Length];
            if (sign == '.')
                continue;
            int length = 1;
            while (length < meter.Bar && pattern[(at + length) % pattern.Length] == '.')
                length++;

            int step = drones[at / meter.Bar] - '0';
            float root = key + scale.Pitch(step), up = Into(root, lowest) - root;
            float[] drone = [.. scale.Drone(step).Select(pitch => key + pitch + up)];
            float[] pitches = sign switch
            {
                'C' => [.. drone, drone[0] + 12],
                >= 'a' => [key + scale.Pitch(step + sign - 'a') + up],
                _ => [drone[(sign - '1') % drone.Length] + 12 * ((sign - '1') / drone.Length)],
            };
            float force = level * (at % meter.Bar == 0 ? 1 : meter.Strong.Contains(at % meter.Bar) ? .85f : .7f);
            // Low notes lie on the left, high ones on the right, as on a santur. The bass stays in the middle.
            for (int n = 0; n < pitches.Length; n++)
                Add(instrument, at, length * this.sign, pitches[n], force, lowest < 40 ? 0 : Math.Clamp((pitches[n] - 56) / 9, -.9f, .9f), n * .012f);
        }
    }

    void Add(string? instrument, int at, float seconds, float pitch, float level, float side = 0, float late = 0, float touch = 1)
    {
        if (instrument is null)
            return;
        // Every third stroke of an instrument is a little higher, so that none sounds like the one before.
        if (Band.All[instrument].Ring > 0)
            pitch += .03f * (stroke++ % 3);
        float swing = meter.Beat == 4 && at % 4 >= 2 ? row.Swing : 0;
        // Nobody plays like a clock.
        late += .006f * dice.NextSingle();
        notes.Add(new(new(instrument, pitch, seconds, touch), (at + swing) * sign + late, level * (.5f + .5f * (phrase.Energy + growth * at)), side));
    }

    /// <summary>An instrument and its pattern. Where there are two of them, the second one is for the livelier phrases.</summary>
    (string Instrument, string Pattern) Split(string part)
    {
        string[] patterns = part.Split('|', StringSplitOptions.TrimEntries);
        int space = patterns[0].LastIndexOf(' ');
        return (patterns[0][..space], phrase.Energy >= .7f && patterns.Length > 1 ? patterns[1] : patterns[0][(space + 1)..]);
    }

    /// <summary>As it is written, before the instrument plays it lower.</summary>
    static float LowestOf(string instrument) => Band.All[instrument].Lowest + 12 * Band.All[instrument].Lower;

    /// <summary>The same note in the octave above a pitch.</summary>
    static float Into(float pitch, float lowest) => lowest + ((pitch - lowest) % 12 + 12) % 12;
}
