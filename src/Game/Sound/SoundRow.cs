namespace Fortress.Game.Sound;

/// <summary>One line of the sound table: an effect and its recipe, or a piece of music, its key and its band.</summary>
/// <param name="Count">A list of players that play in turn, each so many semitones higher than the one before.</param>
/// <param name="Pitch">Factor on all frequencies of an effect.</param>
sealed record SoundRow(string Clip, int Count = 1, float Pitch = 1)
{
    /// <summary>Length of an effect; music is as long as its bars.</summary>
    public float Seconds { get; init; }

    public int SemitoneStep { get; init; }

    /// <summary>One recipe, or two joined by "+", of which the second begins after a third of the length.</summary>
    public string? Recipe { get; init; }

    /// <summary>Decibels below the other sounds, for what is heard often or many times in a row.</summary>
    public float Softer { get; init; }

    /// <summary>Beats a minute, beats a bar and bars of a piece of music.</summary>
    public float Bpm { get; init; }
    public int Beats { get; init; }
    public int Bars { get; init; }

    public string? Key { get; init; }
    public string? Scale { get; init; }

    /// <summary>So many quarters of a beat its second halves come late; two thirds make a shuffle.</summary>
    public float Swing { get; init; }

    /// <summary>Beats of six instead of four parts: the lilt of a Persian dance.</summary>
    public bool Lilt { get; init; }
    public int Parts => Lilt ? 6 : 4;

    /// <summary>
    /// The band. The lead plays the theme, the answer plays the bridge, and the pad holds the chords. The others have a pattern
    /// behind their name, one sign for each quarter of a beat. Chords: 1 to 6 are their notes from below, c all at once. Bass:
    /// 1, 3 and 5 of the chord, a leads to the next one. Drums: x, o and - are strokes, each softer than the one before.
    /// </summary>
    public string? Lead { get; init; }
    public string? Answer { get; init; }
    public string? Pad { get; init; }
    public string? Chords { get; init; }
    public string? Bass { get; init; }
    public string[]? Drums { get; init; }

    static readonly HashSet<string> RunUps =
        ["wind", "hiss", "growl", "fire", "cry", "horn", "dark", "zap", "pixel", "magic", "water"];

    /// <summary>Seconds before its blow at which it has to begin.</summary>
    float RunUp => Recipe!.Split('+') is [string first, _] && RunUps.Contains(first) ? Seconds / 3 : 0;

    /// <summary>Its clips. "Coin" with a count of 5 gives "Coin 0" to "Coin 4", and "Hit 12-17" gives "Hit 12" to "Hit 17".</summary>
    public IEnumerable<SoundClip> Clips()
    {
        if (Recipe is null)
            return [new SoundClip(Clip, Music.Seconds(this), () => Music.Make(this)) { Loops = true }];
        if (Count == 1)
            return [new SoundClip(Clip, Seconds, () => Effect.Make(this, 0)) { RunUp = RunUp }];

        string[] name = Clip.Split(' ', '-');
        int first = name.Length > 1 ? int.Parse(name[1]) : 0;
        return Enumerable.Range(0, Count).Select(n =>
            new SoundClip($"{name[0]} {first + n}", Seconds, () => Effect.Make(this, n)));
    }
}
