using static Fortress.Game.Sound.Sources;

namespace Fortress.Game.Sound;

/// <summary>How an instrument sounds a note of so many hertz and seconds.</summary>
sealed record Instrument(Func<float, float, IEnumerable<Stroke>> Sound)
{
    /// <summary>By how many octaves it plays lower than written.</summary>
    public int Lower { get; init; }

    /// <summary>How much of it the hall gives back.</summary>
    public float Echo { get; init; } = .3f;

    public Stroke[] Play(int pitch, float seconds) => [.. Sound(440 * MathF.Pow(2, (pitch - 69) / 12f - Lower), seconds)];
}

/// <summary>All who can play in the music, drums included.</summary>
static class Band
{
    static readonly Func<uint, Source> Sine = Wave.Sine.Play, Saw = Wave.Saw.Play, Square = Wave.Square.Play;
    static readonly Func<uint, Source> Warm = new Wave(1, .35f, .2f, .06f).Play;
    static readonly Func<uint, Source> Pipe = new Wave(.8f, .5f, 0, .25f, 0, 0, 0, .1f).Play;

    public static readonly IReadOnlyDictionary<string, Instrument> All = new Dictionary<string, Instrument>
    {
        ["lyre"] = Plucked(.5f, 2.2f),
        ["harp"] = Plucked(.35f, 3),
        ["tar"] = Plucked(.6f, 1.2f),
        ["guitar"] = Plucked(.6f, 2.5f, lower: 1),
        ["contrabass"] = new((hertz, seconds) =>
        [
            new(String(.3f, 2), hertz) { Hold = seconds * .6f, Decay = .35f },
            new(Warm, hertz) { Level = .5f, Attack = .01f, Decay = .8f },
        ]),
        ["bass"] = Blown(Warm, new() { Low = 700, Attack = .008f, Decay = .3f }),
        ["grit bass"] = Together(Saw, .004f, new() { Low = new(1500, 400, .2f), Decay = .15f }),

        ["flute"] = Blown(Warm, new() { Low = 2500, Attack = .06f, Decay = .15f, Vibrato = .18f }, breath: .06f),
        ["clarinet"] = Blown(Square, new() { Low = 1300, Attack = .05f, Decay = .12f, Vibrato = .08f }, breath: .02f, lower: 1),
        ["bass clarinet"] = Blown(Square, new() { Low = 700, Attack = .03f, Decay = .12f }, breath: .02f),
        ["horn"] = Blown(Saw, new() { Low = new(500, 1100, .2f), Attack = .08f, Decay = .25f, Vibrato = .08f }, lower: 1),
        ["trumpet"] = Blown(Saw, new() { Band = 1300, Sharpness = 1.2f, Attack = .04f, Decay = .12f, Vibrato = .12f }, breath: .02f),
        ["tuba"] = Blown(Saw, new() { Low = 420, Attack = .04f, Decay = .12f }),
        ["bowed saw"] = Blown(Sine, new() { Attack = .16f, Decay = .35f, Vibrato = .5f }),
        ["theremin"] = Blown(Warm, new() { Low = 2000, Attack = .1f, Decay = .25f, Vibrato = .45f }, scoop: .06f),
        ["square"] = Blown(Square, new() { Low = 3200, Attack = .004f, Decay = .1f, Vibrato = .1f }),

        ["brass"] = Together(Saw, .003f, new() { Low = new(600, 1700, .12f), Attack = .04f, Decay = .2f }, lower: 1),
        ["accordion"] = Together(Square, .005f, new() { Low = 2200, Attack = .05f, Decay = .1f }),
        ["barrel organ"] = Together(Pipe, .009f, new() { Low = 2600, Attack = .03f, Decay = .1f }),
        ["organ"] = Together(Pipe, .002f, new() { Low = 1800, Attack = .15f, Decay = .5f }, lower: 1),
        ["glass"] = Together(Sine, .003f, new() { Attack = .4f, Decay = 1.2f }),
        ["strings"] = Together(Saw, .004f, new() { Low = 1500, Attack = .18f, Decay = .5f, Vibrato = .1f }),
        ["choir"] = new((hertz, seconds) =>
        [
            .. Group(Saw, hertz, .006f, new() { Band = 550, Attack = .35f, Hold = seconds * .9f, Decay = .8f, Vibrato = .12f }),
            new(Saw, hertz) { Band = 1050, Sharpness = 4, Level = .6f, Attack = .4f, Hold = seconds * .9f, Decay = .7f },
        ]),
        ["short strings"] = new((hertz, _) =>
            Group(Saw, hertz, .004f, new() { Low = new(1900, 800, .2f), Attack = .015f, Hold = .05f, Decay = .3f })),
        ["synth"] = new((hertz, _) =>
            Group(Saw, hertz, .005f, new() { Low = new(2600, 700, .15f), Attack = .004f, Hold = .03f, Decay = .25f })),
        ["reversed piano"] = new((hertz, seconds) =>
            [new(Warm, hertz) { Low = 2000, Attack = Math.Min(seconds, 1.2f), Decay = .06f }]),

        ["celesta"] = Struck(1.4f, (1, 1), (2, .15f), (4, .12f)),
        ["music box"] = Struck(1.1f, (1, 1), (3.01f, .18f), (5.4f, .08f)),
        ["bells"] = Struck(2.4f, (1, 1), (2, .4f), (2.4f, .2f), (3, .15f)),
        ["xylophone"] = Struck(.35f, (1, 1), (3, .3f), (6.1f, .06f)),
        ["piano"] = Struck(1.8f, (1, 1), (2.001f, .45f), (3.003f, .2f), (4.01f, .08f)),

        ["frame"] = Drum([new(Sine, new(125, 92, .05f)) { Decay = .35f }, new(Noise) { Low = 900, Level = .5f, Decay = .06f }]),
        ["daf"] = Drum(
        [
            new(Sine, new(170, 130, .04f)) { Level = .8f, Decay = .25f },
            new(Noise) { Band = 1500, Level = .6f, Decay = .08f },
            new(Noise) { High = 4500, Level = .15f, Decay = .16f },
        ]),
        ["war"] = Drum([new(Sine, new(95, 58, .09f)) { Decay = .7f }, new(Noise) { Low = 500, Level = 1.2f, Decay = .12f }]),
        ["kick"] = Drum([new(Sine, new(150, 52, .05f)) { Decay = .28f }, new(Noise) { Low = 2000, Level = .25f, Decay = .015f }]),
        ["heart"] = Drum(
        [
            new(Sine, new(70, 50, .06f)) { Attack = .01f, Decay = .22f },
            new(Sine, new(62, 46, .06f)) { At = .17f, Level = .7f, Attack = .01f, Decay = .2f },
        ]),
        ["snare"] = Drum(
        [
            new(Sine, new(210, 180, .03f)) { Level = .6f, Decay = .1f },
            new(Noise) { Band = 2200, Sharpness = .6f, Level = .8f, Decay = .17f },
        ]),
        ["hand"] = Drum([new(Sine, new(330, 240, .03f)) { Decay = .13f }, new(Noise) { Band = 1100, Level = .4f, Decay = .04f }]),
        ["clap"] = Drum(new[] { 0, .011f, .023f }.Select(at =>
            new Stroke(Noise) { At = at, Band = 1300, Decay = at > .02f ? .14f : .02f })),
        ["shaker"] = Drum([new(Noise) { Band = 5000, Attack = .02f, Decay = .07f }]),
        ["tick"] = Drum([new(Sine, 1900) { Decay = .025f }, new(Noise) { Band = 3000, Level = .3f, Decay = .015f }]),
        ["wood"] = Drum([new(Sine, 880) { Decay = .07f }, new(Sine, 2350) { Level = .3f, Decay = .03f }]),
        ["low wood"] = Drum([new(Sine, 620) { Decay = .08f }, new(Sine, 1650) { Level = .3f, Decay = .03f }]),
        ["anvil"] = Drum(new[] { 1f, 1.41f, 2.41f, 3.1f }.Select(partial =>
            new Stroke(Sine, 720 * partial) { Level = .6f / partial, Decay = .5f / partial })),
        ["whip"] = Drum(
        [
            new(Noise) { Band = new(500, 2600, .1f), Level = .3f, Attack = .1f, Decay = .02f },
            new(Noise) { At = .1f, Band = 2600, Sharpness = .7f, Decay = .07f },
        ]),
        ["rattle"] = Drum(Enumerable.Range(0, 6).Select(n =>
            new Stroke(Sine, 900 + 137 * (n * 5 % 7)) { At = n * .022f, Level = .9f - n * .12f, Decay = .03f })),
        ["cymbal"] = Drum([new(Noise) { Band = 5200, Sharpness = .5f, Attack = .01f, Decay = 1.3f }]),
    };

    static Instrument Drum(IEnumerable<Stroke> strokes) => new((_, _) => strokes) { Echo = .12f };

    static Instrument Plucked(float brightness, float ring, int lower = 0) =>
        new((hertz, _) => [new(String(brightness, ring * 1.5f), hertz) { Hold = ring * .4f, Decay = ring * .4f }]) { Lower = lower };

    static Instrument Struck(float ring, params (float Partial, float Level)[] partials) => new((hertz, _) =>
        partials.Select(one => new Stroke(Sine, hertz * one.Partial) { Level = one.Level, Decay = ring / one.Partial }));

    /// <summary>One voice with a share of breath in it, which may slide up into the note from below.</summary>
    static Instrument Blown(Func<uint, Source> source, Stroke manner, float breath = 0, int lower = 0, float scoop = 0) =>
        new((hertz, seconds) =>
        [
            manner with { Source = source, Pitch = new(hertz * (1 - scoop), hertz, .12f), Hold = seconds * .8f },
            new(Noise) { Band = 2 * hertz, Level = breath, Attack = .03f, Hold = seconds * .6f, Decay = .15f },
        ])
        { Lower = lower };

    /// <summary>Many who play the same note, a little out of tune with each other.</summary>
    static Instrument Together(Func<uint, Source> source, float apart, Stroke manner, int lower = 0) =>
        new((hertz, seconds) => Group(source, hertz, apart, manner with { Hold = seconds * .85f })) { Lower = lower };

    static IEnumerable<Stroke> Group(Func<uint, Source> source, float hertz, float apart, Stroke manner) =>
        new[] { 1 - apart, 1, 1 + apart * .7f }.Select(tune => manner with { Source = source, Pitch = hertz * tune });
}
