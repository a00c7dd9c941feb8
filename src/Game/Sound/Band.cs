using static Fortress.Game.Sound.Sources;

namespace Fortress.Game.Sound;

/// <summary>How an instrument sounds a note of so many hertz and seconds, and by how many octaves it plays lower than written.</summary>
sealed record Instrument(Func<float, float, IEnumerable<Stroke>> Play, int Lower = 0);

/// <summary>All who can play in the music: the instruments, and the drums, which are short effects.</summary>
static class Band
{
    static readonly Func<uint, Source> Sine = Wave.Sine.Play, Saw = Wave.Saw.Play, Square = Wave.Square.Play;
    static readonly Func<uint, Source> Warm = new Wave(overtone => overtone switch { 1 => 1, 2 => .35f, 3 => .2f, 4 => .06f, _ => 0 }).Play;
    static readonly Func<uint, Source> Pipe = new Wave(overtone => overtone switch { 1 => .8f, 2 => .5f, 4 => .25f, 8 => .1f, _ => 0 }).Play;

    public static readonly IReadOnlyDictionary<string, Instrument> Instruments = new Dictionary<string, Instrument>
    {
        ["lyre"] = Plucked(.5f, 2.2f),
        ["harp"] = Plucked(.35f, 3),
        ["tar"] = Plucked(.7f, 1.2f),
        ["guitar"] = Plucked(.8f, 2.5f, lower: 1),
        ["contrabass"] = new((hertz, seconds) =>
        [
            new(String(.3f, 2), hertz) { Hold = seconds * .6f, Decay = .35f },
            new(Warm, hertz) { Level = .5f, Attack = .01f, Decay = .8f },
        ]),
        ["bass"] = new((hertz, seconds) => [new(Warm, hertz) { Low = 700, Attack = .008f, Hold = seconds * .5f, Decay = .3f }]),
        ["grit bass"] = new((hertz, seconds) => [.. Pair(Saw, hertz, .004f, new() { Low = new(1500, 400, .2f), Hold = seconds * .6f, Decay = .15f })]),

        ["flute"] = Blown(Warm, new() { Attack = .06f, Decay = .15f, Vibrato = .18f, Low = 2500 }, breath: .06f),
        ["clarinet"] = Blown(Square, new() { Attack = .05f, Decay = .12f, Vibrato = .08f, Low = 1300 }, breath: .02f, lower: 1),
        ["horn"] = Blown(Saw, new() { Attack = .08f, Decay = .25f, Vibrato = .08f, Low = new(500, 1100, .2f) }, breath: 0, lower: 1),
        ["trumpet"] = Blown(Saw, new() { Attack = .04f, Decay = .12f, Vibrato = .12f, Band = 1300, Sharpness = 1.2f }, breath: .02f),
        ["tuba"] = Blown(Saw, new() { Attack = .04f, Decay = .12f, Low = 420 }, breath: 0),
        ["bass clarinet"] = new((hertz, seconds) => [new(Square, hertz) { Low = 700, Attack = .03f, Hold = seconds * .7f, Decay = .12f }]),
        ["brass"] = new((hertz, seconds) => Pair(Saw, hertz, .003f, new() { Attack = .04f, Hold = seconds * .8f, Decay = .2f, Low = new(600, 1700, .12f) }), 1),
        ["accordion"] = new((hertz, seconds) => Pair(Square, hertz, .005f, new() { Attack = .05f, Hold = seconds * .85f, Decay = .1f, Low = 2200 })),
        ["barrel organ"] = new((hertz, seconds) => Pair(Pipe, hertz, .009f, new() { Attack = .03f, Hold = seconds * .8f, Decay = .1f, Low = 2600 })),
        ["organ"] = new((hertz, seconds) => Pair(Pipe, hertz, .002f, new() { Attack = .15f, Hold = seconds, Decay = .5f, Low = 1800 }), 1),

        ["strings"] = new((hertz, seconds) => Pair(Saw, hertz, .004f, new() { Attack = .18f, Hold = seconds * .9f, Decay = .5f, Low = 1500, Vibrato = .1f })),
        ["short strings"] = new((hertz, _) => Pair(Saw, hertz, .004f, new() { Attack = .015f, Hold = .05f, Decay = .3f, Low = new(1900, 800, .2f) })),
        ["choir"] = new((hertz, seconds) =>
        [
            .. Pair(Saw, hertz, .006f, new() { Attack = .35f, Hold = seconds * .9f, Decay = .8f, Band = 550, Sharpness = 1.5f, Vibrato = .12f }),
            .. Pair(Saw, hertz, .004f, new() { Level = .3f, Attack = .4f, Hold = seconds * .9f, Decay = .7f, Band = 1050, Sharpness = 4, Vibrato = .15f }),
        ]),
        ["glass"] = new((hertz, seconds) =>
        [
            .. Pair(Sine, hertz, .003f, new() { Attack = .4f, Hold = seconds * .8f, Decay = 1.2f }),
            new(Sine, hertz * 3.01f) { Level = .12f, Attack = .5f, Hold = seconds * .5f, Decay = 1 },
        ]),
        ["saw"] = Blown(Sine, new() { Attack = .16f, Decay = .35f, Vibrato = .5f }, breath: .01f),
        ["theremin"] = Blown(Warm, new() { Attack = .1f, Decay = .25f, Vibrato = .45f, Low = 2000 }, breath: 0, scoop: .06f),

        ["celesta"] = Struck(1.4f, (1, 1), (2, .15f), (4, .12f)),
        ["music box"] = Struck(1.1f, (1, 1), (3.01f, .18f), (5.4f, .08f)),
        ["bells"] = Struck(2.4f, (1, 1), (2, .4f), (2.4f, .2f), (3, .15f)),
        ["xylophone"] = Struck(.35f, (1, 1), (3, .3f), (6.1f, .06f)),
        ["piano"] = Struck(1.8f, (1, 1), (2.001f, .45f), (3.003f, .2f), (4.01f, .08f)),
        ["reversed piano"] = new((hertz, seconds) => [new(Warm, hertz) { Attack = Math.Min(seconds, 1.2f), Decay = .06f, Low = 2000 }]),
        ["square"] = new((hertz, seconds) => [new(Square, hertz) { Low = 3200, Attack = .004f, Hold = seconds * .6f, Decay = .1f, Vibrato = .1f }]),
        ["synth"] = new((hertz, _) => Pair(Saw, hertz, .005f, new() { Attack = .004f, Hold = .03f, Decay = .25f, Low = new(2600, 700, .15f) })),
    };

    public static readonly IReadOnlyDictionary<string, Stroke[]> Drums = new Dictionary<string, Stroke[]>
    {
        ["frame"] = [new(Sine, new(125, 92, .05f)) { Decay = .35f }, new(Noise) { Low = 900, Level = .5f, Decay = .06f }],
        ["daf"] = [new(Sine, new(170, 130, .04f)) { Level = .8f, Decay = .25f }, new(Noise) { Band = 1500, Level = .6f, Decay = .08f }, new(Noise) { High = 4500, Level = .15f, Decay = .16f }],
        ["war"] = [new(Sine, new(95, 58, .09f)) { Decay = .7f }, new(Noise) { Low = 500, Level = 1.2f, Decay = .12f }],
        ["kick"] = [new(Sine, new(150, 52, .05f)) { Decay = .28f }, new(Noise) { Low = 2000, Level = .25f, Decay = .015f }],
        ["heart"] = [new(Sine, new(70, 50, .06f)) { Attack = .01f, Decay = .22f }, new(Sine, new(62, 46, .06f)) { At = .17f, Level = .7f, Attack = .01f, Decay = .2f }],
        ["snare"] = [new(Sine, new(210, 180, .03f)) { Level = .6f, Decay = .1f }, new(Noise) { Band = 2200, Sharpness = .6f, Level = .8f, Decay = .17f }],
        ["hand"] = [new(Sine, new(330, 240, .03f)) { Decay = .13f }, new(Noise) { Band = 1100, Level = .4f, Decay = .04f }],
        ["clap"] = [.. new[] { 0, .011f, .023f }.Select(at => new Stroke(Noise) { At = at, Band = 1300, Decay = at > .02f ? .14f : .02f })],
        ["shaker"] = [new(Noise) { Band = 5000, Attack = .02f, Decay = .07f }],
        ["tick"] = [new(Sine, 1900) { Decay = .025f }, new(Noise) { Band = 3000, Level = .3f, Decay = .015f }],
        ["wood"] = [new(Sine, 880) { Decay = .07f }, new(Sine, 2350) { Level = .3f, Decay = .03f }],
        ["low wood"] = [new(Sine, 620) { Decay = .08f }, new(Sine, 1650) { Level = .3f, Decay = .03f }],
        ["anvil"] = [.. new[] { 1f, 1.41f, 2.41f, 3.1f }.Select(partial => new Stroke(Sine, 720 * partial) { Level = .6f / partial, Decay = .5f / partial })],
        ["whip"] = [new(Noise) { Band = new(500, 2600, .1f), Level = .3f, Attack = .1f, Decay = .02f }, new(Noise) { At = .1f, Band = 2600, Sharpness = .7f, Decay = .07f }],
        ["rattle"] = [.. Enumerable.Range(0, 6).Select(n => new Stroke(Sine, 900 + 137 * (n * 5 % 7)) { At = n * .022f, Level = .9f - n * .12f, Decay = .03f })],
        ["cymbal"] = [new(Noise) { Band = 5200, Sharpness = .5f, Attack = .01f, Decay = 1.3f }],
    };

    static Instrument Plucked(float brightness, float ring, int lower = 0) =>
        new((hertz, _) => [new(String(brightness, ring), hertz) { Decay = ring }], lower);

    static Instrument Blown(Func<uint, Source> source, Stroke manner, float breath, int lower = 0, float scoop = 0) => new((hertz, seconds) =>
    [
        manner with { Source = source, Pitch = new(hertz * (1 - scoop), hertz, .12f), Hold = seconds * .8f },
        new(Noise) { Band = 2 * hertz, Level = breath, Attack = .03f, Hold = seconds * .6f, Decay = .15f },
    ], lower);

    static Instrument Struck(float ring, params (float Partial, float Level)[] partials) => new((hertz, _) =>
        partials.Select(one => new Stroke(Sine, hertz * one.Partial) { Level = one.Level, Decay = ring / one.Partial }));

    /// <summary>Two of them, a little out of tune with each other, which makes the sound wide.</summary>
    static IEnumerable<Stroke> Pair(Func<uint, Source> source, float hertz, float apart, Stroke manner) =>
        new[] { 1 - apart, 1 + apart }.Select(tune => manner with { Source = source, Pitch = hertz * tune });
}
