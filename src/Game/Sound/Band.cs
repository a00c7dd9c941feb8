using static Fortress.Game.Sound.Sources;

namespace Fortress.Game.Sound;

/// <summary>
/// How an instrument sounds a note of so many hertz and seconds, or how a hand drum sounds for each way to strike it. Without either
/// it is a recorded one.
/// </summary>
sealed record Instrument(Func<float, float, IEnumerable<Stroke>>? Strokes = null)
{
    // Between two notes nobody leaves a longer gap.
    const float Breath = .05f;

    const float Tremolo = .1f, BriefRing = .5f;

    public Func<Skin, IEnumerable<Stroke>>? Beats { get; init; }

    /// <summary>By how many octaves it plays lower than written.</summary>
    public int Lower { get; init; }

    /// <summary>
    /// The lowest key note with which it still sounds like itself: a recording that is slowed down too much is another instrument. In
    /// lower keys it plays an octave higher.
    /// </summary>
    public float Lowest { get; init; }

    /// <summary>So many seconds a recorded one rings at least, however short the note is.</summary>
    public float Ring { get; init; }

    /// <summary>Long notes are struck again and again, as on a santur.</summary>
    public bool Trembles { get; init; }

    /// <summary>From how many semitones below a voice slides into its longer notes.</summary>
    public float Slide { get; init; }

    /// <summary>How much of it the hall gives back.</summary>
    public float Echo { get; init; } = .3f;

    /// <summary>Writes a sound and returns its length.</summary>
    public int Play(Sound sound, Span<float> note)
    {
        float pitch = sound.Pitch - 12 * Lower;
        if (Strokes is null && Beats is null)
        {
            // The next stroke of a tremolo falls on a string that still rings, and takes its sound away.
            bool brief = Trembles && sound.Length < Tremolo;
            int rings = Orchestra.Play(sound.Instrument, pitch, Math.Max(sound.Length - Math.Min(sound.Length * .1f, Breath), Ring),
                sound.Length > .3f ? Slide : 0, brief ? note[..(int)(BriefRing * SoundClip.Rate)] : note);
            for (int i = 0; brief && i < rings; i++)
                note[i] *= 1 - (float)i / rings;
            return rings;
        }

        Stroke[] strokes = [.. Beats?.Invoke((Skin)sound.Pitch) ?? Strokes!(Tuning.Hertz(pitch), sound.Length)];
        int length = (int)(strokes.Max(stroke => stroke.End) * SoundClip.Rate) + 1;
        note[..length].Clear();
        uint seed = (uint)(pitch * 100);
        foreach (Stroke stroke in strokes)
            stroke.AddTo(note[..length], seed: ++seed);
        return length;
    }
}

/// <summary>Where a hand drum is struck: deep in the middle, bright at the rim, or softly by a finger.</summary>
enum Skin { Middle, Rim, Finger }

/// <summary>All who can play in the music, drums included.</summary>
static class Band
{
    static readonly Func<uint, Source> Sine = Wave.Sine.Play, Saw = Wave.Saw.Play, Square = Wave.Square.Play;
    static readonly Func<uint, Source> Warm = new Wave(1, .35f, .2f, .06f).Play;
    static readonly Func<uint, Source> Pipe = new Wave(.8f, .5f, 0, .25f, 0, 0, 0, .1f).Play;
    static readonly Instrument Held = new(), Struck = new() { Ring = 1.5f }, Drum = new() { Ring = 9, Echo = .12f };

    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        ["santur"] = Struck with { Trembles = true },
        ["tar"] = Struck with { Ring = .5f, Trembles = true },
        ["setar"] = Struck with { Ring = .6f, Trembles = true },
        ["qanun"] = Struck with { Trembles = true },
        ["barbat"] = Struck with { Ring = .6f, Lower = 1 },
        ["harp"] = Struck,
        ["guitar"] = Struck with { Lower = 1 },
        ["contrabass"] = Held,
        ["bass"] = Held,
        ["grit bass"] = Together(Saw, .004f, new() { Low = new(1500, 400, .2f), Decay = .15f }),

        ["ney"] = Held with { Slide = .35f, Lowest = 57 },
        ["sorna"] = Held with { Slide = .4f },
        ["ney-anban"] = Held,
        ["kamancheh"] = Held with { Slide = .6f },
        ["flute"] = Held,
        ["clarinet"] = Held with { Lower = 1 },
        ["bass clarinet"] = Held,
        ["trumpet"] = Held,
        ["horn"] = Held with { Lower = 1 },
        ["brass"] = Held with { Lower = 1, Lowest = 45 },
        ["tuba"] = Held,
        ["bowed saw"] = Blown(Sine, new() { Attack = .16f, Decay = .35f, Vibrato = .5f }),
        ["theremin"] = Blown(Warm, new() { Low = 2000, Attack = .1f, Decay = .25f, Vibrato = .45f }, scoop: .06f),
        ["square"] = Blown(Square, new() { Low = 3200, Attack = .004f, Decay = .1f, Vibrato = .1f }),

        ["strings"] = Held,
        ["short strings"] = Held,
        ["plucked strings"] = Struck with { Ring = .5f },
        ["choir"] = Held,
        ["accordion"] = Held,
        ["organ"] = Held with { Lower = 1, Lowest = 45 },
        ["barrel organ"] = Together(Pipe, .009f, new() { Low = 2600, Attack = .03f, Decay = .1f }),
        ["glass"] = Together(Sine, .003f, new() { Attack = .4f, Decay = 1.2f }),
        ["synth"] = new((hertz, _) =>
            Group(Saw, hertz, .005f, new() { Low = new(2600, 700, .15f), Attack = .004f, Hold = .03f, Decay = .25f })),
        ["reversed piano"] = new((hertz, seconds) =>
            [new(Warm, hertz) { Low = 2000, Attack = Math.Min(seconds, 1.2f), Decay = .06f }]),

        ["celesta"] = Struck with { Lowest = 60 },
        ["music box"] = Struck with { Lowest = 60 },
        ["bells"] = Struck with { Ring = 2.5f, Lowest = 72 },
        ["xylophone"] = Struck,
        ["piano"] = Struck,

        ["frame"] = Drum,
        ["daf"] = new() { Beats = Daf, Echo = .15f },
        ["tombak"] = new() { Beats = Tombak, Echo = .12f },
        ["war"] = Drum,
        ["kick"] = Drum,
        ["snare"] = Drum,
        ["hand"] = Drum,
        ["clap"] = Drum,
        ["shaker"] = Drum,
        ["tick"] = Drum,
        ["wood"] = Drum,
        ["low wood"] = Drum,
        ["cymbal"] = Drum,
        ["heart"] = Beaten(
        [
            new(Sine, new(70, 50, .06f)) { Attack = .01f, Decay = .22f },
            new(Sine, new(62, 46, .06f)) { At = .17f, Level = .7f, Attack = .01f, Decay = .2f },
        ]),
        ["anvil"] = Beaten(new[] { 1f, 1.41f, 2.41f, 3.1f }.Select(partial =>
            new Stroke(Sine, 720 * partial) { Level = .6f / partial, Decay = .5f / partial })),
        ["whip"] = Beaten(
        [
            new(Noise) { Band = new(500, 2600, .1f), Level = .3f, Attack = .1f, Decay = .02f },
            new(Noise) { At = .1f, Band = 2600, Sharpness = .7f, Decay = .07f },
        ]),
        ["rattle"] = Beaten(Enumerable.Range(0, 6).Select(n =>
            new Stroke(Sine, 900 + 137 * (n * 5 % 7)) { At = n * .022f, Level = .9f - n * .12f, Decay = .03f })),
    };

    // A skin sounds at these shares of its lowest pitch, and the higher ones die away first.
    static IEnumerable<Stroke> Membrane(float hertz, float decay, params float[] levels) =>
        levels.Zip([1, 1.59f, 2.14f, 2.3f, 2.65f, 2.92f, 3.5f]).Select(mode => new Stroke(Sine, new(hertz * mode.Second * 1.06f, hertz * mode.Second, .05f))
        {
            Level = mode.First,
            Decay = decay / mode.Second,
        });

    /// <summary>A large frame drum, with rings along its inside that follow each stroke.</summary>
    static IEnumerable<Stroke> Daf(Skin place) =>
    [
        .. place switch
        {
            Skin.Middle => Membrane(96, .8f, .8f, 1, .3f, .2f),
            Skin.Rim => Membrane(96, .5f, .1f, .25f, .5f, .5f, .6f, .5f, .4f),
            _ => Membrane(96, .3f, 0, .15f, .2f, .2f),
        },
        new(Noise) { Band = place == Skin.Middle ? 700 : 2300, Level = place == Skin.Middle ? .5f : .9f, Decay = .035f },
        .. Enumerable.Range(0, 7).Select(ring => new Stroke(Noise)
        {
            At = .006f + ring * (.012f + ring % 3 * .004f),
            Band = 5200 + 700 * (ring * 3 % 5),
            Sharpness = 5,
            Level = (place == Skin.Middle ? .2f : .4f) * (1 - ring * .11f),
            Attack = .003f,
            Decay = .09f,
        }),
    ];

    /// <summary>A goblet drum: its belly hums under the middle of the skin, its rim cracks.</summary>
    static IEnumerable<Stroke> Tombak(Skin place) => place switch
    {
        Skin.Middle =>
        [
            .. Membrane(104, .55f, 1, .5f, .15f),
            new(Noise) { Low = 900, Level = .7f, Decay = .03f },
        ],
        Skin.Rim =>
        [
            .. Membrane(205, .3f, .2f, .5f, .6f, .5f, .5f, .4f, .3f),
            new(Noise) { Band = 2600, Level = .9f, Decay = .025f },
        ],
        _ =>
        [
            .. Membrane(205, .16f, .1f, .4f, .4f, .3f),
            new(Noise) { Band = 1900, Level = .5f, Decay = .015f },
        ],
    };

    static Instrument Beaten(IEnumerable<Stroke> strokes) => Drum with { Strokes = (_, _) => strokes };

    /// <summary>One voice, which may slide up into the note from below.</summary>
    static Instrument Blown(Func<uint, Source> source, Stroke manner, float scoop = 0) => new((hertz, seconds) =>
        [manner with { Source = source, Pitch = new(hertz * (1 - scoop), hertz, .12f), Hold = seconds * .8f }]);

    /// <summary>Many who play the same note, a little out of tune with each other.</summary>
    static Instrument Together(Func<uint, Source> source, float apart, Stroke manner) =>
        new((hertz, seconds) => Group(source, hertz, apart, manner with { Hold = seconds * .85f }));

    static IEnumerable<Stroke> Group(Func<uint, Source> source, float hertz, float apart, Stroke manner) =>
        new[] { 1 - apart, 1, 1 + apart * .7f }.Select(tune => manner with { Source = source, Pitch = hertz * tune });
}
