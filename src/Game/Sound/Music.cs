namespace Fortress.Game.Sound;

/// <summary>Composes a piece of music from its line in the sound table, always the same one, and records it as a loop.</summary>
sealed class Music
{
    const float Decibels = -24;

    static readonly string[] Keys = ["C", "C#", "D", "Eb", "E", "F", "F#", "G", "Ab", "A", "Bb", "B"];

    enum Melody { None, Theme, Bridge }

    /// <summary>Four bars of a piece: its melody, how that ends, which of the two instruments plays it, and how full the band is.</summary>
    readonly record struct Phrase(Melody Melody, bool Closed, bool Lead, bool Answer, bool Full);

    // The theme twice, the bridge by the other instrument, and the theme once more by both. Longer pieces breathe before they begin again.
    static readonly Phrase[] Long =
    [
        new(Melody.Theme, Closed: false, Lead: true, Answer: false, Full: false),
        new(Melody.Theme, Closed: true, Lead: true, Answer: false, Full: true),
        new(Melody.Bridge, Closed: false, Lead: false, Answer: true, Full: false),
        new(Melody.Bridge, Closed: true, Lead: false, Answer: true, Full: true),
        new(Melody.Theme, Closed: true, Lead: true, Answer: true, Full: true),
        new(Melody.None, Closed: false, Lead: false, Answer: false, Full: false),
    ];
    static readonly Phrase[] Short = [.. Long[..3], Long[4]];
    static readonly Phrase[] Single = [Long[5] with { Full = true }];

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
        bar = row.Beats * 4;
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
        var writer = new Songwriter(scale, key, bar, dice);
        string[] rhythm = writer.Rhythm();
        Tone[] theme = writer.Write(rhythm, scale.Open, height: 0);
        Tone[] themeClosed = writer.Write(rhythm, scale.Closed, height: 0, theme);
        rhythm = writer.Rhythm();
        Tone[] bridge = writer.Write(rhythm, scale.BridgeOpen, height: 3);
        Tone[] bridgeClosed = writer.Write(rhythm, scale.BridgeClosed, height: 3, bridge);

        Phrase[] phrases = row.Bars switch { 24 => Long, 16 => Short, _ => Single };
        for (int n = 0; n < phrases.Length; n++)
        {
            Phrase phrase = phrases[n];
            (Tone[] tones, string chords) = phrase switch
            {
                { Melody: Melody.Bridge, Closed: false } => (bridge, scale.BridgeOpen),
                { Melody: Melody.Bridge } => (bridgeClosed, scale.BridgeClosed),
                { Melody: Melody.Theme, Closed: false } => (theme, scale.Open),
                { Melody: Melody.Theme } => (themeClosed, scale.Closed),
                _ => ([], scale.Open),
            };
            int start = n * 4 * bar;
            foreach (Tone tone in tones)
            {
                if (phrase.Lead)
                    Add(row.Lead, start + tone.At, tone.Length, tone.Pitch, 1, side: -.1f);
                if (phrase.Answer)
                    Add(row.Answer, start + tone.At, tone.Length, phrase.Lead ? writer.Below(tone.Pitch) : tone.Pitch, phrase.Lead ? .5f : .9f, side: .3f);
            }
            for (int i = 0; i < 4; i++)
                Accompany(start + i * bar, chords[i], chords[(i + 1) % 4], phrase, last: i == 3);
        }
    }

    void Accompany(int start, char chord, char next, Phrase phrase, bool last)
    {
        // The chord lies close around the same place whatever its root, so that the hands hardly move.
        int[] notes = scale.Chord(chord);
        int[] close = [.. notes.Select(note => Into(note + key, 55)).Order()];
        int root = Into(notes[0] + key, 36);
        if (phrase.Full || row.Lead is null)
        {
            foreach (int pitch in close)
                Add(row.Pad, start, bar, pitch, .3f, side: .2f);
        }

        Follow(row.Chords, start, (instrument, sign, at, length) =>
        {
            float level = (at % bar == 0 ? .55f : .42f) + .06f * dice.NextSingle();
            if (sign == 'c')
                foreach (int pitch in close)
                    Add(instrument, at, length, pitch, level * .7f, side: -.3f);
            else
                Add(instrument, at, length, close[(sign - '1') % close.Length] + (sign - '1') / close.Length * 12, level, side: -.3f);
        });
        Follow(row.Bass, start, (instrument, sign, at, length) => Add(instrument, at, length, sign switch
        {
            // One step below the root of the next chord, to lead into it.
            'a' => Into(scale.Chord(next)[0] + key - 1, 36),
            '8' => root + 12,
            _ => root + (notes[(sign - '1') / 2] - notes[0] + 12) % 12,
        }, .75f));

        foreach (string drum in phrase.Full ? drums : drums.Take(1))
            Follow(drum, start, (instrument, sign, at, _) => Add(instrument, at, 0, 0, (sign switch { 'x' => .7f, 'o' => .35f, _ => .15f }) * (.9f + .2f * dice.NextSingle())));
        if (last && phrase.Full && drums.Length > 0)
        {
            for (int n = 0; n < 3; n++)
                Add(Split(drums[0]).Instrument, start + bar - 3 + n, 0, 0, .25f + .12f * n);
        }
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

    void Add(string? instrument, int at, int length, int pitch, float level, float side = 0)
    {
        if (instrument is null)
            return;
        float quarter = 15 / row.Bpm;
        float late = at % 4 >= 2 ? row.Swing : 0;
        recording.Add(instrument, pitch, (at + late) * quarter, length * quarter, level, side);
    }

    static (string Instrument, string Pattern) Split(string part)
    {
        int space = part.LastIndexOf(' ');
        return (part[..space], part[(space + 1)..]);
    }

    /// <summary>The same note in the octave above a pitch.</summary>
    static int Into(int pitch, int lowest) => lowest + ((pitch - lowest) % 12 + 12) % 12;
}
