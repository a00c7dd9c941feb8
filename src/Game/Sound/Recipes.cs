using static Fortress.Game.Sound.Sources;

namespace Fortress.Game.Sound;

/// <summary>
/// How each kind of effect is made of strokes. A recipe knows how many seconds it has, so that a run of notes fits into a short
/// tick, and takes what is left to chance from the dice.
/// </summary>
static class Recipes
{
    public delegate IEnumerable<Stroke> Recipe(float seconds, Random dice);

    static readonly Func<uint, Source> Sine = Wave.Sine.Play, Saw = Wave.Saw.Play, Square = Wave.Square.Play;

    // Overtones let small speakers hint at a blow that they can't play.
    static readonly Func<uint, Source> Blow = new Wave(1, .25f, .11f, .06f).Play;

    public static readonly IReadOnlyDictionary<string, Recipe> All = new Dictionary<string, Recipe>
    {
        ["slash"] = (_, _) => Slash(),
        ["stab"] = (_, _) =>
        [
            new(Blow, new(190, 80, .06f)) { Level = .6f, Decay = .25f },
            .. Crack(900, .8f),
        ],
        ["punch"] = (_, _) =>
        [
            new(Blow, new(170, 55, .08f)) { Level = .7f, Decay = .3f },
            .. Crack(520, 1),
        ],
        ["whip"] = (_, _) =>
        [
            new(Noise) { Band = new(400, 2600, .12f), Level = .5f, Attack = .12f, Decay = .02f },
            new(Noise) { At = .12f, High = 1200, Low = 6000, Decay = .06f },
            new(Sine, new(900, 200, .03f)) { At = .12f, Level = .5f, Decay = .08f },
        ],
        ["claw"] = (_, _) => Repeat(3, .07f, n => Slash(1 - .17f * n, .5f)),
        ["bite"] = (_, _) =>
        [
            .. Repeat(2, .06f, n =>
            [
                new(Noise) { Low = 3200, Decay = .04f },
                new(Sine, new(420 - 90 * n, 110, .03f)) { Level = .8f, Decay = .08f },
            ]),
            .. Growl(.3f, .5f),
        ],
        ["growl"] = (seconds, _) => Growl(seconds, 1),
        ["hiss"] = (seconds, _) => [new(Noise) { High = 3000, Low = 6500, Attack = .08f, Decay = seconds }],
        ["shot"] = (_, _) => Shot(1),
        ["burst"] = (_, _) => Repeat(4, .07f, n => Shot(1 - .2f * n)),
        ["bow"] = (_, _) =>
        [
            new(String(.6f, .8f), 220) { Level = .8f, Hold = .2f, Decay = .3f },
            new(Noise) { At = .03f, Band = new(700, 2000, .1f), Level = .5f, Attack = .05f, Decay = .08f },
            .. Knock(.15f, 380, 1),
        ],
        ["blast"] = (seconds, _) =>
        [
            new(Blow, new(90, 30, .5f)) { Level = .6f, Decay = seconds },
            new(Noise) { Low = new(5000, 250, seconds * .8f), Level = .9f, Attack = .004f, Decay = seconds * 1.2f },
            .. Crack(600, 1.2f),
        ],
        ["fire"] = (seconds, dice) =>
        [
            new(Noise) { High = 300, Low = new(900, 2200, seconds, AndBack: true), Attack = seconds * .35f, Decay = seconds * .65f },
            .. Scatter((int)(seconds * 30), seconds * .8f, dice, _ =>
                [new(Noise) { Band = Between(900, 3000, dice), Level = .8f, Decay = Between(.01f, .04f, dice) }]),
        ],
        ["ice"] = (_, dice) =>
        [
            .. Scatter(6, .05f, dice, n => [new(Sine, 2500 + 700 * n) { Level = .5f / (1 + n * .4f), Decay = .35f }]),
            .. Scatter(9, .3f, dice, _ => [new(Sine, Between(2500, 6000, dice)) { Level = .15f, Decay = .06f }]),
            new(Noise) { Band = 2200, Level = .6f, Decay = .05f },
        ],
        ["zap"] = (seconds, dice) =>
            Repeat((int)(seconds * .7f / .02f), .02f, n =>
                [new(Saw, Between(700, 3000, dice)) { Low = 3500, Level = 1 - n * .02f / seconds, Hold = .01f, Decay = .008f }]),
        ["wind"] = (seconds, _) =>
            [new(Noise) { Band = new(400, 1600, seconds, AndBack: true), Sharpness = 3, Attack = seconds / 2, Decay = seconds / 2 }],
        ["water"] = (seconds, dice) =>
        [
            .. Repeat(5, Math.Min(.08f, seconds / 7), n =>
                [new(Sine, new(300 + 40 * n, Between(700, 900, dice), .07f)) { Attack = .01f, Hold = .03f, Decay = .06f }]),
            new(Noise) { Band = new(1400, 600, seconds), Level = .35f, Attack = .05f, Decay = seconds },
        ],
        ["magic"] = (seconds, _) =>
        [
            .. Repeat(5, Math.Min(.07f, seconds / 8), n =>
            [
                new(Sine, 1046) { Note = n, Level = .6f, Decay = seconds * .7f },
                new(Sine, 1046) { Note = n, Partial = 2.003f, Level = .15f, Decay = seconds * .5f, Tremolo = 11 },
            ]),
        ],
        ["dark"] = (seconds, _) =>
        [
            new(Noise) { Low = 700, Level = .8f, Attack = seconds * .3f, Decay = .04f },
            .. Repeat(4, seconds * .1f, n =>
                Pair(330, -n, new() { At = seconds * .25f, Low = 900, Attack = .02f, Decay = seconds * .45f })),
        ],
        ["bell"] = (seconds, _) => Partials(523, seconds * 1.2f, (1, 1), (2, .5f), (2.4f, .3f), (3, .2f), (4.5f, .1f)),
        ["laugh"] = (_, _) => Repeat(4, .1f, n => Voice(new(300 - 32 * n, 240 - 32 * n, .08f), 700, 1200, .02f, .07f)),
        ["cry"] = (seconds, _) => Voice(new(300, 520, seconds, AndBack: true), 500, 900, seconds * .3f, seconds * .6f),
        ["metal"] = (_, _) => Partials(440, .5f, (1, 1), (1.41f, .8f), (.41f, .3f), (2.41f, .5f), (1.82f, .4f), (3.82f, .2f)),
        ["laser"] = (_, _) => Repeat(3, .1f, n =>
            [new(Sine, new(2400, 250, .18f)) { Level = MathF.Pow(.3f, n), Hold = .06f, Decay = .14f }]),
        ["pixel"] = (seconds, _) => Repeat(4, Math.Min(.08f, seconds / 5), n =>
            [new(Square, 523) { Note = n, Low = 4000, Hold = Math.Min(.07f, seconds / 6), Decay = .01f }]),
        ["drum"] = (_, _) =>
        [
            .. Skin(110, .8f, .45f),
            .. Crack(700, .5f),
        ],
        ["horn"] = (seconds, _) =>
        [
            .. Horn(0, 0, seconds * .3f, seconds * .12f),
            .. Horn(seconds * .3f, 3, seconds * .35f, seconds * .3f),
        ],
        ["bones"] = (_, dice) => Scatter(9, .3f, dice, _ => Knock(0, Between(500, 1400, dice), Between(.4f, 1, dice))),
        ["glass"] = (_, dice) =>
        [
            new(Noise) { High = 1500, Low = 6000, Decay = .04f },
            .. Scatter(16, .18f, dice, _ =>
                [new(Sine, Between(3000, 8000, dice)) { Level = .3f, Decay = Between(.06f, .35f, dice) }]),
        ],
        ["card"] = (_, _) =>
        [
            new(Noise) { Band = new(2200, 5000, .05f), Sharpness = .8f, Level = .22f, Attack = .045f, Decay = .02f },
            new(Noise) { At = .05f, High = 1500, Level = 1, Attack = .0005f, Decay = .022f },
            new(Noise) { At = .05f, Band = 700, Level = .5f, Decay = .07f },
        ],
        ["flick"] = (_, _) =>
        [
            new(Noise) { Band = 2600, Sharpness = .8f, Decay = .04f },
            new(Sine, new(900, 500, .02f)) { Level = .5f, Decay = .05f },
        ],
        ["coin"] = (seconds, _) =>
        [
            .. Coin(0, 0, seconds * .5f, .6f),
            .. Coin(Math.Min(.05f, seconds / 4), 3, seconds, 1),
        ],
        ["thud"] = (_, _) =>
        [
            new(Blow, new(95, 62, .06f)) { Level = .8f, Decay = .4f },
            .. Crack(330, 1),
        ],
    };

    static Stroke[] Slash(float pitch = 1, float length = 1) =>
    [
        new(Noise)
            { Band = new(4000 * pitch, 900 * pitch, .12f * length), Attack = .012f, Hold = .03f * length, Decay = .16f * length },
        new(Sine, 2400 * pitch) { At = .04f, Level = .04f, Decay = .4f },
    ];

    static Stroke[] Shot(float level) =>
    [
        new(Noise) { Low = new(9000, 400, .15f), Level = level, Decay = .3f },
        new(Blow, new(140, 80, .03f)) { Level = level * .5f, Decay = .2f },
    ];

    /// <summary>What makes a blow a blow, on small speakers too: a snap, and the knock of what was struck.</summary>
    static Stroke[] Crack(float hertz, float level) =>
    [
        new(Noise) { High = 2200, Low = 9000, Level = .5f * level, Decay = .03f },
        new(Noise) { Band = new(hertz * 2, hertz, .04f), Sharpness = 1.2f, Level = level, Decay = .22f },
        new(Sine, new(hertz * 1.25f, hertz, .03f)) { Level = .3f * level, Decay = .16f },
    ];

    /// <summary>A drum's skin doesn't ring in whole overtones.</summary>
    static Stroke[] Skin(float hertz, float level, float seconds) =>
    [
        .. new[] { (1f, 1f), (1.59f, .6f), (2.14f, .4f), (2.65f, .3f), (3.16f, .2f) }.Select(mode =>
            new Stroke(Sine, new(hertz * 1.3f * mode.Item1, hertz * mode.Item1, .04f)) { Level = level * mode.Item2, Decay = seconds / mode.Item1 }),
    ];

    static Stroke[] Growl(float seconds, float level) =>
    [
        new(Saw, new(70, 95, seconds, AndBack: true))
            { Low = 600, Level = level, Tremolo = 28, Attack = seconds * .3f, Decay = seconds * .7f },
    ];

    static Stroke[] Knock(float at, float hertz, float level) =>
    [
        new(Sine, hertz) { At = at, Level = level, Decay = .07f },
        new(Sine, hertz * 2.7f) { At = at, Level = level * .3f, Decay = .03f },
    ];

    static Stroke[] Partials(float hertz, float seconds, params (float Partial, float Level)[] partials) =>
    [
        .. partials.Select(one => new Stroke(Sine, hertz)
            { Note = 0, Partial = one.Partial, Level = one.Level, Decay = seconds / MathF.Sqrt(one.Partial) }),
    ];

    static Stroke[] Voice(Slide pitch, float vowel, float brightness, float attack, float decay) =>
    [
        new(Saw, pitch) { Band = vowel, Sharpness = 4, Attack = attack, Decay = decay, Vibrato = .3f },
        new(Saw, pitch) { Band = brightness, Sharpness = 5, Level = .6f, Attack = attack, Decay = decay, Vibrato = .3f },
    ];

    static Stroke[] Horn(float at, int note, float hold, float decay) =>
        Pair(220, note, new() { At = at, Low = new(350, 1500, .3f), Attack = .05f, Hold = hold, Decay = decay, Vibrato = .1f });

    /// <summary>Two saws that are a little out of tune with each other.</summary>
    static Stroke[] Pair(float hertz, int note, Stroke manner) =>
        [.. new[] { .997f, 1.004f }.Select(tune => manner with { Source = Saw, Pitch = hertz, Note = note, Partial = tune })];

    // A disc rings far from whole overtones, and most of all in the first hundredths of a second.
    static Stroke[] Coin(float at, int note, float seconds, float level) =>
    [
        .. new[] { (1f, .45f, 1f), (2.33f, .5f, .7f), (3.91f, .45f, .5f), (6.3f, .3f, .3f) }.Select(disc => new Stroke(Sine, 1320)
            { At = at, Note = note, Partial = disc.Item1, Level = level * disc.Item2, Attack = .0005f, Decay = seconds * disc.Item3 }),
        new(Noise) { At = at, Band = 6500, Sharpness = .8f, Level = level * .6f, Attack = .0005f, Decay = .02f },
    ];

    static IEnumerable<Stroke> Repeat(int times, float apart, Func<int, IEnumerable<Stroke>> make) =>
        Enumerable.Range(0, times).SelectMany(n => make(n).Select(stroke => stroke with { At = stroke.At + n * apart }));

    static IEnumerable<Stroke> Scatter(int times, float seconds, Random dice, Func<int, IEnumerable<Stroke>> make) =>
        Enumerable.Range(0, times).SelectMany(n =>
        {
            float at = dice.NextSingle() * seconds;
            return make(n).Select(stroke => stroke with { At = stroke.At + at });
        });

    static float Between(float low, float high, Random dice) => low + (high - low) * dice.NextSingle();
}
