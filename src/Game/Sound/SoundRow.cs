namespace Fortress.Game.Sound;

/// <summary>One line of the sound table: an effect and its layers, or a piece of music, its key and its band.</summary>
/// <param name="Count">A list of players that play in turn, or one for each of several places.</param>
sealed record SoundRow(string Clip, int Count = 1)
{
    /// <summary>Length of an effect. It may ring on after that.</summary>
    public float Seconds { get; init; }

    public Layer[]? Layers { get; init; }

    /// <summary>By how many steps of the scale each player of a list sounds higher than the one before.</summary>
    public int Climb { get; init; }

    /// <summary>Signs of written notes a second.</summary>
    public float? Pace { get; init; }

    /// <summary>Seconds from the beginning until the blow that is seen.</summary>
    public float Blow { get; init; }

    /// <summary>Decibels below the other sounds, for what is heard often or many times in a row.</summary>
    public float Softer { get; init; }

    /// <summary>Whether music steps back for it.</summary>
    public bool Leads { get; init; }

    /// <summary>Beats a minute of a piece of music, and how they make a bar ("4/4").</summary>
    public float Bpm { get; init; }
    public string? Meter { get; init; }

    public string? Key { get; init; }
    public string? Scale { get; init; }

    /// <summary>So many quarters of a beat its second halves come late; two thirds make a shuffle.</summary>
    public float Swing { get; init; }

    /// <summary>
    /// The band. The lead plays the theme, the answer plays the bridge, the soloist sings alone before all come together, and the
    /// pad holds the drone. The others have a pattern behind their name, one sign for each sixteenth, and perhaps a second one for
    /// the livelier phrases. Chords and bass: 1 to 6 are the notes of the drone from below, C all of them at once, and a to h the
    /// steps of the scale above its root. Drums: x in the middle of the skin, o at the rim, - with a finger.
    /// </summary>
    public string? Lead { get; init; }
    public string? Answer { get; init; }
    public string? Solo { get; init; }
    public string? Pad { get; init; }
    public string? Chords { get; init; }
    public string? Bass { get; init; }
    public string[]? Drums { get; init; }

    /// <summary>The notes of a piece of music.</summary>
    public Tuning Tuning => new(Array.IndexOf(Music.Keys, Key), Fortress.Game.Sound.Scale.All[Scale!]);

    /// <summary>Its clips. "Coin" with a count of 5 gives "Coin 0" to "Coin 4", and "Hit 12-17" gives "Hit 12" to "Hit 17".</summary>
    /// <param name="music">What plays in the same scene. Jingles keep to its scale, and so does music without one of its own.</param>
    public IEnumerable<SoundClip> Clips(SoundRow music)
    {
        if (Layers is null)
        {
            SoundRow row = Key is null ? this with { Key = music.Key, Scale = music.Scale } : this;
            return [new SoundClip(Clip, () => Music.Play(row))];
        }
        if (Count == 1)
            return [Effect(Clip, 0, music)];

        string[] name = Clip.Split(' ', '-');
        int first = name.Length > 1 ? int.Parse(name[1]) : 0;
        return Enumerable.Range(0, Count).Select(n => Effect($"{name[0]} {first + n}", n, music));
    }

    SoundClip Effect(string name, int number, SoundRow music) =>
        new(name, Seconds, () => Fortress.Game.Sound.Effect.Make(this, music.Tuning, number))
        {
            RunUp = Blow,
            Leads = Leads,
            Varies = Layers!.All(layer => layer.Notes is null && !Recipes.Tuned.Contains(layer.Of)),
        };
}
