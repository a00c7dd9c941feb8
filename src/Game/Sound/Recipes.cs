/*
 * Turns the name of an effect into strokes, each a source with its pitch, filter, level and
 * timing, and renders nothing itself. A caller picks a recipe from the table, calls it with a
 * length and the dice, and goes through the strokes it gets back. Recipes mix strokes of their own
 * with those of the helpers below, while Repeat and Scatter move whole groups of strokes along in
 * time by adding to their At. The set of tuned names is found by running each recipe once for one
 * second and looking for a stroke with a Note. This happens while the class is being initialised,
 * so the sources and the table have to stand above that set.
 */
using static Fortress.Game.Sound.Sources;

namespace Fortress.Game.Sound;

/// <summary>
/// How each kind of effect is made of strokes. A recipe knows how many seconds it has, so that a run of notes fits into a short
/// tick, and takes what is left to chance from the dice.
/// </summary>
static class Recipes
{
    /// <summary>
    /// The length is a measure to scale by and not a hard end: many recipes let a decay run past
    /// it, and some ignore it. Go through the result only once, since a recipe that returns Repeat
    /// or Scatter directly, as "zap" and "stones" do, rolls the dice while it is being read, and a
    /// second pass would give other strokes.
    /// </summary>
    public delegate IEnumerable<Stroke> Recipe(float seconds, Random dice);

    /// <summary>
    /// Static fields are set in the order they are written, and the recipes are already run when
    /// Tuned is set. If these stood below it, they would still be null at that moment.
    /// </summary>
    static readonly Func<uint, Source> Sine = Wave.Sine.Play, Saw = Wave.Saw.Play, Square = Wave.Square.Play;

    // Overtones let small speakers hint at a blow that they can't play.
    static readonly Func<uint, Source> Blow = new Wave(1, .25f, .11f, .06f).Play;

    /// <summary>
    /// Giving any stroke a Note, even 0 as "riser" does, puts its recipe among the tuned ones, so
    /// add or drop a Note with care. Runs of notes shrink to fit a short length: "magic" starts its
    /// five notes the smaller of .07 and an eighth of the length apart, so at .4 seconds they are
    /// .05 apart and the last starts at .2, while at one second it starts at .28. Names are matched
    /// with regard to case.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, Recipe> All = new Dictionary<string, Recipe>
    {
        // Weapons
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
            new(Noise) { High = 1500, Low = 9000, Attack = .0005f, Decay = .05f },
            new(Noise) { Band = new(3200, 900, .1f), Sharpness = .8f, Level = .6f, Decay = .18f },
            new(Sine, new(900, 200, .03f)) { Level = .4f, Decay = .1f },
        ],
        ["claw"] = (_, _) => Repeat(3, .07f, n => Slash(1 - .17f * n, .5f).Select(stroke => stroke with { Level = stroke.Level * (1 - .28f * n) })),
        ["shot"] = (_, _) => Shot(1),
        ["burst"] = (_, _) => Repeat(4, .07f, n => Shot(n == 0 ? 1 : .7f - .1f * n)),
        ["bow"] = (_, _) =>
        [
            .. Knock(0, 380, 1),
            .. Crack(700, .5f),
            new(String(.6f, .8f), 220) { Level = .5f, Hold = .1f, Decay = .3f },
        ],
        ["laser"] = (_, _) => Repeat(3, .1f, n =>
            [new(Sine, new(2400, 250, .18f)) { Level = MathF.Pow(.3f, n), Hold = .02f, Decay = .2f }]),

        // Voices
        ["bite"] = (_, _) =>
        [
            .. Repeat(2, .06f, n =>
            [
                new(Noise) { Low = 3200, Level = 1 - .3f * n, Decay = .05f },
                new(Sine, new(420 - 90 * n, 110, .03f)) { Level = .8f, Decay = .08f },
            ]),
            .. Growl(.3f, .4f),
        ],
        ["growl"] = (seconds, _) => Growl(seconds, 1),
        ["hiss"] = (seconds, _) => [new(Noise) { High = 3000, Low = 8500, Attack = seconds * .2f, Decay = seconds }],
        ["laugh"] = (_, _) => Repeat(4, .1f, n => Voice(new(300 - 32 * n, 240 - 32 * n, .08f), 700, 1200, .02f, .07f)),
        ["cry"] = (seconds, _) => Voice(new(300, 520, seconds, AndBack: true), 500, 900, seconds * .3f, seconds * .6f),

        // Elements
        ["blast"] = (seconds, _) =>
        [
            new(Blow, new(90, 30, .5f)) { Level = .6f, Decay = seconds },
            new(Noise) { Low = new(5000, 250, seconds * .8f), Level = .9f, Attack = .004f, Decay = seconds * 1.2f },
            .. Crack(600, 1.2f),
        ],
        ["flare"] = (seconds, dice) =>
        [
            new(Noise) { High = 250, Low = new(4200, 700, seconds), Attack = .012f, Decay = seconds * 1.3f },
            .. Crack(420, .8f),
            .. Scatter((int)(seconds * 26), seconds, dice, _ =>
                [new(Noise) { Band = Between(1200, 4000, dice), Level = .3f, Decay = Between(.01f, .04f, dice) }]),
        ],
        ["ice"] = (_, dice) =>
        [
            new(Noise) { Band = 2200, Level = .8f, Decay = .07f },
            .. Crack(800, .6f),
            .. Scatter(6, .03f, dice, n => [new(Sine, 2500 + 700 * n) { Level = .3f / (1 + n * .4f), Decay = .35f }]),
            .. Scatter(9, .35f, dice, _ => [new(Sine, Between(2500, 6000, dice)) { Level = .12f, Decay = .08f }]),
        ],
        ["zap"] = (seconds, dice) =>
            Repeat((int)(seconds * .7f / .02f), .02f, n =>
                [new(Saw, Between(700, 3000, dice)) { Low = 5000, Level = 1 - n * .02f / seconds, Hold = .01f, Decay = .008f }]),
        ["wind"] = (seconds, _) =>
            [new(Noise) { Band = new(400, 1600, seconds, AndBack: true), Sharpness = 3, Attack = seconds / 2, Decay = seconds / 2 }],
        ["water"] = (seconds, dice) =>
        [
            new(Noise) { Band = new(2600, 700, seconds * .6f), Sharpness = .8f, Level = 1.2f, Attack = .004f, Decay = seconds * 1.1f },
            .. Repeat(6, Math.Min(.07f, seconds / 7), n =>
                [new(Sine, new(320 + 50 * n, Between(700, 1100, dice), .06f)) { Level = .55f, Attack = .008f, Hold = .02f, Decay = .07f }]),
        ],
        ["dark"] = (seconds, _) =>
        [
            new(Noise) { Band = new(900, 260, seconds * .7f), Level = .8f, Attack = .01f, Decay = seconds * 1.2f },
            .. Repeat(3, seconds * .09f, n =>
                Pair(330, -n, new() { Low = new(1600, 500, seconds), Level = .6f, Attack = .02f, Decay = seconds * .9f })),
        ],
        ["magic"] = (seconds, _) =>
            Repeat(5, Math.Min(.07f, seconds / 8), n =>
            [
                new(Sine, 1046) { Note = n, Level = .6f, Decay = seconds * .9f },
                new(Sine, 1046) { Note = n, Partial = 2.003f, Level = .2f, Decay = seconds * .6f, Tremolo = 11 },
                new(Sine, 1046) { Note = n, Partial = 4.01f, Level = .08f, Decay = seconds * .3f },
            ]),
        ["riser"] = (seconds, _) =>
        [
            new(Noise) { Band = new(400, 5000, seconds), Sharpness = 2, Attack = seconds, Decay = .05f },
            new(Saw, new(220, 440, seconds)) { Note = 0, Low = new(500, 3500, seconds), Level = .5f, Attack = seconds, Decay = .05f },
        ],

        // Metal, stone, wood and glass
        ["metal"] = (_, _) =>
        [
            .. Partials(440, .6f, (1, 1), (1.41f, .8f), (.41f, .3f), (2.41f, .5f), (1.82f, .4f), (3.82f, .3f), (5.9f, .2f)),
            new(Noise) { High = 3000, Level = .5f, Attack = .0005f, Decay = .02f },
        ],
        ["lock"] = (_, _) =>
        [
            .. Tooth(0, 1700, .5f),
            .. Tooth(.06f, 1900, .45f),
            .. Tooth(.11f, 1800, .55f),
            .. Tooth(.2f, 1050, 1),
            .. Crack(620, .9f).Select(stroke => stroke with { At = .2f }),
        ],
        ["creak"] = (seconds, _) =>
        [
            .. new[] { (470, 1f), (1150, .9f), (2300, .7f), (3700, .35f) }.Select(wood =>
                new Stroke(Saw, new(62, 138, seconds, AndBack: true))
                {
                    Band = wood.Item1,
                    Sharpness = 5,
                    Level = wood.Item2,
                    Tremolo = 13,
                    Attack = seconds * .25f,
                    Hold = seconds * .4f,
                    Decay = seconds * .35f,
                }),
        ],
        ["lid"] = (_, _) =>
        [
            .. Crack(300, 1),
            new(Blow, new(150, 92, .06f)) { Level = .5f, Decay = .3f },
            .. new[] { 640, 1130, 1730, 2690 }.Select(iron => new Stroke(Sine, iron) { Level = .13f, Decay = .5f }),
        ],
        ["bones"] = (_, dice) =>
        [
            .. Knock(0, 620, 1),
            .. Scatter(9, .3f, dice, _ => Knock(0, Between(500, 1400, dice), Between(.3f, .75f, dice))),
        ],
        ["glass"] = (_, dice) =>
        [
            new(Noise) { High = 1500, Low = 9000, Attack = .0005f, Decay = .06f },
            .. Scatter(16, .18f, dice, _ =>
                [new(Sine, Between(2600, 8000, dice)) { Level = .22f, Decay = Between(.06f, .4f, dice) }]),
        ],
        ["crystal"] = (seconds, _) =>
        [
            .. Partials(1046, seconds * 1.4f, (1, 1), (2.76f, .7f), (5.4f, .45f)),
            new(Noise) { High = 5000, Level = .3f, Attack = .0005f, Decay = .012f },
        ],
        ["stones"] = (seconds, dice) => Scatter((int)(seconds * 16), seconds, dice, _ =>
        [
            new(Noise) { Band = Between(260, 900, dice), Level = Between(.3f, 1, dice), Decay = Between(.05f, .16f, dice) },
            .. Knock(0, Between(240, 620, dice), .25f),
        ]),
        ["flick"] = (_, _) =>
        [
            new(Noise) { Band = 2600, Sharpness = .8f, Decay = .04f },
            new(Sine, new(900, 500, .02f)) { Level = .5f, Decay = .05f },
        ],
        ["button"] = (_, _) =>
        [
            new(Sine, new(760, 590, .012f)) { Attack = .0005f, Decay = .09f },
            new(Sine, 1680) { Level = .4f, Attack = .0005f, Decay = .045f },
            new(Blow, 250) { Level = .3f, Decay = .09f },
            new(Noise) { Band = 3400, Sharpness = .7f, Level = .4f, Attack = .0005f, Decay = .014f },
        ],
        ["thud"] = (_, _) =>
        [
            new(Blow, new(95, 62, .06f)) { Level = .8f, Decay = .4f },
            .. Crack(330, 1),
        ],

        // Money, cards, cloth and paper
        ["coin"] = (seconds, _) =>
        [
            .. Coin(0, 0, seconds * .6f, .55f),
            .. Coin(Math.Min(.04f, seconds / 4), 2, seconds * 1.4f, 1),
        ],
        ["coin heap"] = (seconds, dice) =>
        [
            new(Noise) { Band = new(900, 500, .06f), Level = .5f, Decay = .12f },
            .. Enumerable.Range(0, (int)(seconds * 34)).SelectMany(n =>
            {
                // They come close together first, and the last ones trickle.
                float late = dice.NextSingle();
                // One draw sets both time and loudness. Squaring it crowds the discs towards the
                // start: for one second, a draw of .5 gives a start at .225 and a level of .65, so
                // about half the discs fall into the first .225 seconds. No Note is given, so Disc
                // multiplies each ring's ratio into the pitch itself, and the heap doesn't count
                // as tuned.
                return Disc(Between(1900, 3400, dice), new() { At = late * late * seconds * .9f, Level = 1 - .7f * late }, .3f);
            }),
        ],
        ["card"] = (_, _) =>
        [
            new(Noise) { Band = new(2600, 5000, .03f), Sharpness = .8f, Level = .3f, Attack = .024f, Decay = .02f },
            new(Noise) { At = .024f, High = 1500, Attack = .0005f, Decay = .03f },
            new(Noise) { At = .024f, Band = new(5000, 2600, .05f), Sharpness = .8f, Level = .3f, Decay = .12f },
            new(Noise) { At = .024f, Band = 700, Level = .5f, Decay = .07f },
        ],
        ["riffle"] = (seconds, _) =>
        [
            .. Enumerable.Range(0, (int)(seconds * 40)).Select(n =>
            {
                // Runs from 0 to just below 1, because the count above is rounded down from the
                // same product. That keeps the base of the power below positive. With a length too
                // short for a single card the range is empty, and nothing is divided.
                float share = n / (seconds * 40);
                // The gaps between the cards shrink since the curve flattens towards its end. For
                // one second the first gap is about .042 and the last about .004, and the card
                // with a share of .5 starts only at about .69. Band and level rise with the share
                // too, leading up to the closing stroke, which starts at the full length.
                return new Stroke(Noise)
                {
                    // Faster and faster.
                    At = seconds * (1 - MathF.Pow(1 - share, 1.7f)),
                    Band = 2600 + 2600 * share,
                    Sharpness = .8f,
                    Level = .35f + .65f * share,
                    Attack = .0005f,
                    Decay = .022f,
                };
            }),
            new(Noise) { At = seconds, Band = 1400, Sharpness = .7f, Level = .9f, Attack = .0005f, Decay = .08f },
        ],
        ["cloth"] = (seconds, _) => Repeat(2, seconds * .3f, n =>
        [
            new(Noise)
            {
                // The second swish is lower and softer, from 550 to 1800 at a level of .6. It
                // starts .3 of the length after the first, whose attack and decay take .75 of it,
                // so the two overlap.
                Band = new(700 - 150 * n, 2300 - 500 * n, seconds * .6f, AndBack: true),
                Sharpness = .8f,
                Level = 1 - .4f * n,
                Attack = seconds * .25f,
                Decay = seconds * .5f,
            },
        ]),
        ["seal"] = (_, dice) =>
        [
            new(Blow, new(230, 150, .03f)) { Level = .5f, Decay = .16f },
            .. Crack(460, 1),
            .. Scatter(7, .16f, dice, _ => [new(Noise) { At = .05f, Band = Between(2000, 4200, dice), Level = .25f, Decay = .02f }]),
        ],

        // Drums and strings
        ["drum"] = (_, _) =>
        [
            .. Skin(110, .8f, .45f),
            .. Crack(700, .5f),
        ],
        ["daf"] = (_, dice) =>
        [
            .. Skin(118, .8f, .4f),
            new(Noise) { Band = 1500, Level = .7f, Attack = .0005f, Decay = .08f },
            new(Noise) { At = .012f, High = 4500, Level = .3f, Attack = .01f, Decay = .26f, Tremolo = 31 },
            .. Scatter(8, .05f, dice, _ => [new(Sine, Between(3800, 7200, dice)) { Level = .07f, Decay = .2f }]),
        ],
        ["drum roll"] = (seconds, _) => Repeat((int)(seconds / .045f) + 1, .045f, n =>
        {
            // How far the roll has come, from 0 to about 1. One second gives 22 whole steps and so
            // 23 strokes, the last at .99 seconds with a share of .99. The extra stroke means that
            // even a very short roll sounds once. The length must be above zero, as it is the
            // divisor here.
            float share = n * .045f / seconds;
            // The share is squared so that the roll stays quiet for long and swells late: the skin
            // goes from .15 towards .65 and the noise from .12 towards .72, but halfway they are
            // only at .275 and .27. The skin's lowest mode decays over .12 seconds, longer than
            // the .045 between strokes, which joins them into a roll.
            return
            [
                .. Skin(170, .15f + .5f * share * share, .12f),
                new(Noise) { Band = 2300, Sharpness = .7f, Level = .12f + .6f * share * share, Attack = .0005f, Decay = .07f },
            ];
        }),
        ["santur run"] = (seconds, _) => Repeat(8, seconds / 8, n => new[] { .9985f, 1.0015f }.Select(tune =>
            new Stroke(String(.75f, 2.4f), 440) { Note = n, Partial = tune, Level = .55f + .06f * n, Hold = .2f, Decay = .6f })),
        ["horn"] = (seconds, _) =>
        [
            .. Horn(0, 0, seconds * .3f, seconds * .12f),
            .. Horn(seconds * .3f, 3, seconds * .35f, seconds * .3f),
        ],
        ["bell"] = (seconds, _) =>
        [
            .. Partials(523, seconds * 1.6f, (1, 1), (2, .45f), (3, .3f), (4.2f, .25f), (5.4f, .15f)),
            new(Noise) { Band = 5000, Level = .2f, Attack = .0005f, Decay = .015f },
        ],
        ["pixel"] = (seconds, _) => Repeat(4, Math.Min(.08f, seconds / 5), n =>
            [new(Square, 523) { Note = n, Low = 6000, Hold = Math.Min(.07f, seconds / 6), Decay = .01f }]),
    };

    /// <summary>Those that sound notes. All others may be a little off.</summary>
    public static readonly IReadOnlySet<string> Tuned =
        All.Where(recipe => recipe.Value(1, new Random(0)).Any(stroke => stroke.Note is not null)).Select(recipe => recipe.Key).ToHashSet();

    /// <summary>
    /// The pitch moves the noise and the steel but not the low blow, and the length stretches the
    /// noise and the blow's start but not the steel. At full length the steel enters at .02 and the
    /// blow at .03, around the end of the noise's attack at .026. "claw" uses half the length and
    /// pitches of 1, .83 and .66, and then lowers the level of the finished strokes.
    /// </summary>
    static Stroke[] Slash(float pitch = 1, float length = 1) =>
    [
        new(Noise)
            { Band = new(1700 * pitch, 380 * pitch, .16f * length), Low = 3600 * pitch, Sharpness = 1.2f, Attack = .026f * length, Hold = .01f, Decay = .22f * length },
        .. new[] { 1180, 1910, 2870 }.Select(steel => new Stroke(Sine, steel * pitch) { At = .02f, Level = .05f, Decay = .4f }),
        new(Blow, new(260, 130, .05f)) { At = .03f * length, Level = .2f, Decay = .12f },
    ];

    /// <summary>
    /// The level scales noise and blow alike, so a softer shot keeps its balance. "burst" asks for
    /// 1, .6, .5 and .4, only .07 seconds apart, and so each shot starts within the .3 second decay
    /// of the one before.
    /// </summary>
    static Stroke[] Shot(float level) =>
    [
        new(Noise) { Low = new(9000, 400, .15f), Level = level, Attack = .0005f, Decay = .3f },
        new(Blow, new(140, 80, .03f)) { Level = level * .5f, Decay = .2f },
    ];

    /// <summary>What makes a blow a blow, on small speakers too: a snap, and the knock of what was struck.</summary>
    static Stroke[] Crack(float hertz, float level) =>
    [
        new(Noise) { High = 2200, Low = 9000, Level = .7f * level, Decay = .04f },
        new(Noise) { Band = new(hertz * 2, hertz, .04f), Sharpness = 1.2f, Level = level, Decay = .22f },
        new(Sine, new(hertz * 1.25f, hertz, .03f)) { Level = .3f * level, Decay = .16f },
    ];

    /// <summary>A drum's skin doesn't ring in whole overtones.</summary>
    static Stroke[] Skin(float hertz, float level, float seconds) =>
    [
        .. new[] { (1f, 1f), (1.59f, .6f), (2.14f, .4f), (2.65f, .3f), (3.16f, .2f) }.Select(mode =>
            new Stroke(Sine, new(hertz * 1.3f * mode.Item1, hertz * mode.Item1, .04f)) { Level = level * mode.Item2, Decay = seconds / mode.Item1 }),
    ];

    /// <summary>
    /// The three saws share one pitch slide and differ only in band and level, so they are heard as
    /// one throat and not as a chord. Attack and decay add up to 1.15 times the length given, so a
    /// growl of .3 seconds takes .345.
    /// </summary>
    static Stroke[] Growl(float seconds, float level) =>
    [
        .. new[] { (420f, 1f), (900, .6f), (2100, .25f) }.Select(throat => new Stroke(Saw, new(70, 105, seconds, AndBack: true))
            { Band = throat.Item1, Level = level * throat.Item2, Tremolo = 28, Attack = seconds * .25f, Decay = seconds * .9f }),
    ];

    /// <summary>
    /// The upper tone, at 2.7 times the pitch, has less than half the decay of the lower one, so
    /// that it colours only the start. Callers inside Scatter pass 0 as the time, since Scatter
    /// adds its own.
    /// </summary>
    static Stroke[] Knock(float at, float hertz, float level) =>
    [
        new(Sine, hertz) { At = at, Level = level, Decay = .07f },
        new(Sine, hertz * 2.7f) { At = at, Level = level * .3f, Decay = .03f },
    ];

    /// <summary>A tooth of a key in a lock.</summary>
    static Stroke[] Tooth(float at, float hertz, float level) =>
    [
        new(Noise) { At = at, High = 2500, Level = level * .6f, Attack = .0005f, Decay = .014f },
        .. new[] { 1, 1.83f, 2.71f }.Select(iron =>
            new Stroke(Sine, hertz * iron) { At = at, Level = level * .4f / iron, Attack = .0005f, Decay = .06f }),
    ];

    /// <summary>
    /// Every stroke keeps the same pitch and Note, and its ratio goes into Partial. The Note of 0
    /// is what makes "metal", "crystal" and "bell" tuned. Higher partials die sooner, by the square
    /// root: one at 4 rings half as long as one at 1, while the .41 of "metal" rings for about .94
    /// seconds instead of .6. A partial must therefore be above zero.
    /// </summary>
    static Stroke[] Partials(float hertz, float seconds, params (float Partial, float Level)[] partials) =>
    [
        .. partials.Select(one => new Stroke(Sine, hertz)
            { Note = 0, Partial = one.Partial, Level = one.Level, Decay = seconds / MathF.Sqrt(one.Partial) }),
    ];

    /// <summary>
    /// Both saws need the same pitch, attack and decay to blend into one voice; only the two narrow
    /// bands tell one vowel from another. In "laugh" each call takes .02 plus .07 seconds and the
    /// next starts after .1, which leaves a short gap between them. The fourth slides from 204 down
    /// to 144.
    /// </summary>
    static Stroke[] Voice(Slide pitch, float vowel, float brightness, float attack, float decay) =>
    [
        new(Saw, pitch) { Band = vowel, Sharpness = 4, Attack = attack, Decay = decay, Vibrato = .3f },
        new(Saw, pitch) { Band = brightness, Sharpness = 5, Level = .6f, Attack = attack, Decay = decay, Vibrato = .3f },
    ];

    /// <summary>
    /// The stroke made here is only a manner: Pair fills in Source, Pitch, Note and Partial for its
    /// two saws, and would overwrite any of these set here. In the "horn" recipe the second note
    /// starts at .3 of the length, just before the first has ended its hold, so they run into each
    /// other.
    /// </summary>
    static Stroke[] Horn(float at, int note, float hold, float decay) =>
        Pair(220, note, new() { At = at, Low = new(500, 2400, .2f), Attack = .03f, Hold = hold, Decay = decay, Vibrato = .1f });

    /// <summary>Two saws that are a little out of tune with each other.</summary>
    static Stroke[] Pair(float hertz, int note, Stroke manner) =>
        [.. new[] { .997f, 1.004f }.Select(tune => manner with { Source = Saw, Pitch = hertz, Note = note, Partial = tune })];

    /// <summary>
    /// As a Note is set, Disc leaves the pitch at 1320 and gives the ratio of each ring through
    /// Partial alone. The "coin" recipe strikes twice, the second time louder and longer, and at
    /// most a quarter of the length later: at .1 seconds it follows after .025 instead of .04.
    /// </summary>
    static Stroke[] Coin(float at, int note, float seconds, float level) =>
        Disc(1320, new() { At = at, Note = note, Level = level }, seconds);

    /// <summary>A disc rings far from whole overtones, and most of all in the first hundredths of a second.</summary>
    static Stroke[] Disc(float hertz, Stroke manner, float seconds) =>
    [
        .. new[] { (1f, .4f, 1f), (2.33f, .5f, .8f), (3.91f, .5f, .6f), (6.3f, .35f, .4f) }.Select(mode => manner with
            {
                Source = Sine,
                Pitch = manner.Note is null ? hertz * mode.Item1 : hertz,
                Partial = mode.Item1,
                Level = manner.Level * mode.Item2,
                Attack = .0005f,
                Decay = seconds * mode.Item3,
            }),
        new(Noise) { At = manner.At, Band = 6500, Sharpness = .8f, Level = manner.Level * .6f, Attack = .0005f, Decay = .02f },
    ];

    /// <summary>
    /// The shift is added to the stroke's own At, so offsets within a group survive. The third shot
    /// of "burst" has n = 2 and is moved by .14 seconds. Zero times gives no strokes, which is what
    /// a very short "zap" comes to, while a negative count throws. The strokes are made only as the
    /// result is read.
    /// </summary>
    static IEnumerable<Stroke> Repeat(int times, float apart, Func<int, IEnumerable<Stroke>> make) =>
        Enumerable.Range(0, times).SelectMany(n => make(n).Select(stroke => stroke with { At = stroke.At + n * apart }));

    /// <summary>
    /// Groups come out in the order of n and not of time, so whoever reads them can't count on
    /// rising starts.
    /// </summary>
    static IEnumerable<Stroke> Scatter(int times, float seconds, Random dice, Func<int, IEnumerable<Stroke>> make) =>
        Enumerable.Range(0, times).SelectMany(n =>
        {
            // Drawn once for each group and outside the inner Select, so that strokes that belong
            // together stay together: in "stones" the knock lands with its noise. It is also drawn
            // before the group is made, and changing the order of draws would change what a given
            // seed sounds like.
            float at = dice.NextSingle() * seconds;
            // Adding keeps a delay that the group brings along. The flakes of "seal" have an At of
            // .05 and are spread over .16, so they start between .05 and .21 seconds.
            return make(n).Select(stroke => stroke with { At = stroke.At + at });
        });

    /// <summary>
    /// Takes exactly one draw, spread evenly: a draw of .5 between 2600 and 8000 gives 5300. Each
    /// call moves the shared dice on, so one more call in a recipe alters all that is drawn after
    /// it.
    /// </summary>
    static float Between(float low, float high, Random dice) => low + (high - low) * dice.NextSingle();
}
