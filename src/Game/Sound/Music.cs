namespace Fortress.Game.Sound;

/// <summary>Composes a piece of music from its line in the sound table, always the same one, and records it as a loop.</summary>
sealed class Music
{
    const float Decibels = -24;

    public static readonly string[] Keys = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "Ab", "A", "Bb", "B"];

    enum Melody { None, Theme, Bridge }

    /// <summary>Four bars: the melody, who plays it, whether it comes home at the end, and whether all the band plays.</summary>
    readonly record struct Phrase(Melody Melody, bool Lead = false, bool Answer = false, bool Closed = false, bool Full = false)
    {
        public bool Again { get; init; }
        public float Level { get; init; } = 1;
    }

    // The theme twice, the bridge by the other one, and the theme again by both. Longer pieces breathe before they begin anew.
    static readonly Phrase[] Long =
    [
        new(Melody.Theme, Lead: true),
        new(Melody.Theme, Lead: true, Closed: true, Full: true),
        new(Melody.Bridge, Answer: true),
        new(Melody.Bridge, Answer: true, Closed: true, Full: true),
        new(Melody.Theme, Lead: true, Answer: true, Closed: true, Full: true),
        new(Melody.None),
    ];
    // The second round tells everything in other words: the other one begins, and all come together at its end.
    static readonly Phrase[] Great =
    [
        new(Melody.Theme, Lead: true) { Level = .8f },
        new(Melody.Theme, Lead: true, Closed: true, Full: true) { Level = .9f },
        new(Melody.Bridge, Answer: true) { Level = .75f },
        new(Melody.Bridge, Answer: true, Closed: true, Full: true) { Level = .95f },
        new(Melody.Theme, Lead: true, Closed: true, Full: true) { Again = true },
        new(Melody.None) { Level = .7f },
        new(Melody.Theme, Answer: true) { Level = .7f },
        new(Melody.Theme, Lead: true, Closed: true, Full: true) { Again = true, Level = .9f },
        new(Melody.Bridge, Lead: true) { Again = true, Level = .85f },
        new(Melody.Bridge, Lead: true, Answer: true, Closed: true, Full: true) { Again = true, Level = 1.05f },
        new(Melody.Theme, Lead: true, Answer: true, Closed: true, Full: true) { Level = 1.2f },
        new(Melody.None, Full: true) { Level = .6f },
    ];
    static readonly Phrase[] Short = [.. Long[..3], Long[4]];
    static readonly Phrase[] Single = [new(Melody.None, Full: true)];

    readonly SoundRow row;
    readonly Scale scale;
    readonly Random dice;
    readonly Recording recording;
    readonly string[] drums;
    readonly int key;
    readonly int bar;

    Music(SoundRow row)
    {
        this.row = row;
        scale = Scale.All[row.Scale!];
        key = Array.IndexOf(Keys, row.Key);
        bar = row.Beats * row.Parts;
        drums = row.Drums ?? [];
        dice = new Random(row.Clip.Sum(letter => letter) + (int)row.Bpm);
        recording = new Recording(Seconds(row));
    }

    public static double Seconds(SoundRow row) => row.Bars * row.Beats * 60.0 / row.Bpm;

    public static float[] Make(SoundRow row)
    {
        var music = new Music(row);
        music.Play();
        return music.recording.Finish(Decibels - row.Softer);
    }

    void Play()
    {
        Phrase[] phrases = row.Bars switch { 48 => Great, 24 => Long, 16 => Short, _ => Single };
        string chords = string.Concat(phrases.Select(Chords));
        PlayMelodies(phrases);
        for (int n = 0; n < row.Bars; n++)
        {
            Phrase phrase = phrases[n / 4];
            phraseLevel = phrase.Level;
            PlayChords(n * bar, chords[n], held: phrase.Full || phrase.Melody == Melody.None);
            PlayBass(n * bar, chords[n], next: chords[(n + 1) % row.Bars]);
            PlayDrums(n * bar, phrase.Full, roll: phrase.Full && n % 4 == 3);
        }
    }

    string Chords(Phrase phrase) => phrase switch
    {
        { Melody: Melody.Bridge, Closed: false } => scale.BridgeOpen,
        { Melody: Melody.Bridge } => scale.BridgeClosed,
        { Closed: false } => scale.Open,
        _ => scale.Closed,
    };

    void PlayMelodies(Phrase[] phrases)
    {
        var writer = new Songwriter(scale, key, bar, dice, row.Lilt);
        string[] themeRhythm = writer.Rhythm(), bridgeRhythm = writer.Rhythm();
        Tone[] theme = writer.Write(themeRhythm, scale.Open, height: .5f);
        Tone[] themeClosed = writer.Write(themeRhythm, scale.Closed, height: .5f, theme);
        Tone[] bridge = writer.Write(bridgeRhythm, scale.BridgeOpen, height: .65f);
        Tone[] bridgeClosed = writer.Write(bridgeRhythm, scale.BridgeClosed, height: .65f, bridge);

        for (int n = 0; n < phrases.Length; n++)
        {
            (Melody melody, bool lead, bool answer, bool closed, _) = phrases[n];
            phraseLevel = phrases[n].Level;
            Tone[] tones = melody switch
            {
                Melody.Theme => closed ? themeClosed : theme,
                Melody.Bridge => closed ? bridgeClosed : bridge,
                _ => [],
            };
            foreach (Tone tone in phrases[n].Again ? writer.Vary(tones) : tones)
            {
                int at = n * 4 * bar + tone.At;
                float level = tone.At % (row.Lilt ? 6 : 8) == 0 ? 1 : .8f;
                if (lead)
                    Sing(row.Lead!, at, tone, level, -.1f);
                if (answer && lead)
                    Add(row.Answer, at, tone.Length, writer.Pitch(tone.Step - 2), level * .5f, side: .3f);
                else if (answer)
                    Sing(row.Answer!, at, tone, level, .3f);
            }
        }

        void Sing(string instrument, int at, Tone tone, float level, float side)
        {
            int pitch = writer.Pitch(tone.Step);
            // A strong note is touched from above.
            if (row.Lilt && tone.At % 6 == 0 && tone.Length >= 4 && dice.Next(2) == 0)
                Add(instrument, at, 1, writer.Pitch(tone.Step + 1), level * .45f, side, late: -.055f);
            if (!Band.All[instrument].Trembles || tone.Length < 6)
            {
                Add(instrument, at, tone.Length, pitch, level, side);
                return;
            }
            float seconds = tone.Length * Part, beat = .07f;
            for (int stroke = 0; stroke * beat < seconds - .04f; stroke++)
                Add(instrument, at, 1, pitch, level * (stroke == 0 ? .9f : .34f + .2f * stroke * beat / seconds), side, late: stroke * beat);
        }
    }

    /// <summary>Seconds of one sign of a pattern.</summary>
    float Part => 60 / row.Bpm / row.Parts;
    float phraseLevel = 1;

    void PlayChords(int start, char chord, bool held)
    {
        // Chords lie close around the same place whatever their root, so that the hands hardly move.
        int[] notes = [.. scale.Chord(chord).Select(note => Into(note + key, 52)).Order()];
        // They come from all sides, as from an orchestra.
        for (int n = 0; held && n < notes.Length; n++)
            Add(row.Pad, start, bar, notes[n], .3f, side: n % 3 * .7f - .7f);

        Follow(row.Chords, start, (instrument, sign, at, length) =>
        {
            float level = at % bar == 0 ? .48f : .36f;
            if (sign == 'c')
            {
                for (int n = 0; n < notes.Length; n++)
                    Add(instrument, at, length, notes[n], level * .7f, side: -.5f, late: n * .012f);
            }
            else
            {
                (int octave, int note) = Math.DivRem(sign - '1', notes.Length);
                Add(instrument, at, length, notes[note] + 12 * octave, level, side: -.5f);
            }
        });
    }

    void PlayBass(int start, char chord, char next)
    {
        int[] notes = scale.Chord(chord);
        int root = Into(notes[0] + key, 36);
        Follow(row.Bass, start, (instrument, sign, at, length) => Add(instrument, at, length, sign switch
        {
            // The note just below the next root, which leads there.
            'a' => Into(scale.Chord(next)[0] + key - 1, 36),
            _ => root + (notes[(sign - '1') / 2] - notes[0] + 12) % 12,
        }, .6f));
    }

    void PlayDrums(int start, bool full, bool roll)
    {
        foreach (string drum in full ? drums : drums.Take(1))
        {
            Follow(drum, start, (instrument, sign, at, _) =>
                Beat(instrument, at, sign switch { 'x' => .45f, 'o' => .22f, _ => .1f }));
        }
        for (int n = 1; roll && drums.Length > 0 && n <= 3; n++)
            Beat(Split(drums[0]).Instrument, start + bar - 4 + n, .08f * (n + 1));

        void Beat(string drum, int at, float level) => Add(drum, at, 0, 0, level * (.9f + .2f * dice.NextSingle()));
    }

    /// <summary>Plays the pattern behind an instrument's name for one bar.</summary>
    void Follow(string? part, int start, Action<string, char, int, int> play)
    {
        if (part is null)
            return;
        (string instrument, string pattern) = Split(part);
        for (int at = start; at < start + bar; at++)
        {
            if (pattern[at % pattern.Length] is char sign and not '.')
            {
                int length = 1;
                while (length < bar && pattern[(at + length) % pattern.Length] == '.')
                    length++;
                play(instrument, sign, at, length);
            }
        }
    }

    void Add(string? instrument, int at, int length, int pitch, float level, float side = 0, float late = 0)
    {
        if (instrument is null)
            return;
        float quarter = Part;
        level *= phraseLevel;
        float swing = at % 4 >= 2 ? row.Swing : 0;
        // Nobody plays like a clock.
        late += .005f * dice.NextSingle();
        float lower = scale.Koron.Contains(Into(pitch - key, 0)) ? .5f : 0;
        recording.Add(instrument, pitch - lower, Math.Max(0, (at + swing) * quarter + late), length * quarter, level, side);
    }

    static (string Instrument, string Pattern) Split(string part)
    {
        int space = part.LastIndexOf(' ');
        return (part[..space], part[(space + 1)..]);
    }

    /// <summary>The same note in the octave above a pitch.</summary>
    static int Into(int pitch, int lowest) => lowest + ((pitch - lowest) % 12 + 12) % 12;
}
