// Cuts the band of the game out of a large General MIDI sound font:
//
//     dotnet run CutFont.cs FluidR3_GM.sf2 band.sf2
//
// Each instrument becomes a preset that bears the name by which src/Game/Sound/Band.cs calls it. It keeps one strength of stroke,
// one ear and every few notes one recording: the game mixes loudness, place and hall itself.

using System.Buffers.Binary;
using System.Text;

Part[] band =
[
    new("santur", [new(15)]),
    // A skin under double metal strings: the banjo has the skin, the taisho koto the strings.
    new("tar", [new(105), new(107, Softer: 3) { Bank = 8 }]) { Longest = 1.5f, Fade = .5f },
    new("setar", [new(25) { Bank = 16 }]) { Longest = 1.5f, Fade = .6f },
    new("qanun", [new(107)]) { Longest = 1.8f, Fade = .8f },
    new("barbat", [new(24)]) { Highest = 74, Longest = 1.8f, Fade = .5f },
    // The recorded harp is all warmth; the guitar lends it the fingers.
    new("harp", [new(46), new(24, Softer: 5)]) { Longest = 1.8f },
    new("guitar", [new(25)]) { Lowest = 45, Highest = 76, Longest = 1.8f, Apart = 7 },
    new("contrabass", [new(32)]) { Lowest = 33, Highest = 60, Longest = 2, Rate = 22050 },
    new("bass", [new(33)]) { Lowest = 33, Highest = 60, Longest = 1.5f, Rate = 22050 },

    // The shakuhachi is blown over its edge like the ney, with as much breath in the tone.
    new("ney", [new(77)]),
    // No violin sounds as much through the nose as a viola played high.
    new("kamancheh", [new(41)]) { Retuned = [(88, -19)] },
    new("ney-anban", [new(109)]),
    new("sorna", [new(111)]),
    new("flute", [new(73)]),
    new("clarinet", [new(71)]),
    new("bass clarinet", [new(71)]),
    new("trumpet", [new(56)]),
    new("horn", [new(60)]) { Lowest = 45, Highest = 72, Rate = 22050, Apart = 12 },
    new("brass", [new(61)]) { Lowest = 48, Highest = 72, Rate = 22050, Apart = 12 },
    new("tuba", [new(58)]) { Lowest = 28, Highest = 60, Rate = 22050 },
    new("strings", [new(48)]),
    new("short strings", [new(48)]) { Fade = .3f },
    new("plucked strings", [new(45)]) { Highest = 80, Longest = .9f, Rate = 22050, Apart = 7, Retuned = [(59, -22)] },
    new("choir", [new(53)]) { Highest = 80, Rate = 22050 },
    new("accordion", [new(21)]) { Highest = 80, Rate = 16000, Apart = 12 },
    new("organ", [new(19)]) { Lowest = 45, Highest = 72, Rate = 16000, Apart = 12 },

    new("celesta", [new(8)]),
    new("music box", [new(10)]),
    new("bells", [new(14)]),
    new("xylophone", [new(13)]) { Longest = .6f, Apart = 12 },
    new("piano", [new(0)]) { Longest = 1.5f, Apart = 7 },

    // A daf is a frame drum with rings in it.
    new("frame", [new(128, 64, Higher: -3)]),
    new("daf", [new(128, 63, Higher: -2), new(128, 54, Softer: 16)]),
    new("war", [new(116, 52)]),
    new("kick", [new(128, 36)]),
    new("snare", [new(128 + 48, 38)]),
    new("hand", [new(128, 63)]),
    new("clap", [new(128, 39)]),
    new("shaker", [new(128, 82)]),
    new("tick", [new(128, 75)]),
    new("wood", [new(128, 76)]),
    new("low wood", [new(128, 77)]),
    new("cymbal", [new(128 + 48, 59)]) { Longest = 3 },
];

string? fault = args.Length != 2 ? "This takes the names of two sound fonts"
    : !File.Exists(args[0]) ? $"There is no sound font {args[0]}"
    : null;
if (fault is not null)
{
    Console.Error.WriteLine($"{fault}. An example: dotnet run src/Band/CutFont.cs FluidR3_GM.sf2 src/Game/Assets/band.sf2");
    return 1;
}

var source = new Font(File.ReadAllBytes(args[0]));
byte[] cut = new Cutter(source).Cut(band);
File.WriteAllBytes(args[1], cut);
Console.WriteLine($"{band.Length} instruments, {cut.Length / 1e6:0.0} MB");
return 0;

/// <summary>An instrument of the game: what it is made of, the notes it reaches, and how much of it is worth keeping.</summary>
record Part(string Name, Origin[] Origins)
{
    public int Lowest { get; init; } = 50;
    public int Highest { get; init; } = 88;
    public int Rate { get; init; } = 32000;

    /// <summary>So many semitones lie between two recordings at least.</summary>
    public int Apart { get; init; } = 5;

    /// <summary>Seconds after which a recording that dies away anyway is faded out. Others are held by a loop.</summary>
    public float Longest { get; init; } = float.MaxValue;

    /// <summary>Seconds in which a note dies away at most when it is let go.</summary>
    public float Fade { get; init; } = 1.2f;

    /// <summary>Recordings that were out of tune, by their key, and the cents that mend them.</summary>
    public (int Key, int Cents)[] Retuned { get; init; } = [];
}

/// <summary>A General MIDI program; drum kits count from 128. With a key it is a drum, which sounds the same on all keys.</summary>
record Origin(int Program, int Key = -1, int Higher = 0, int Softer = 0)
{
    public int Bank { get; init; }
}

/// <summary>The settings in a sound font that the cutter has to know by number.</summary>
static class Setting
{
    public const int Chorus = 15, Echo = 16, Pan = 17, Fade = 38, Instrument = 41, Keys = 43, Strengths = 44, Softer = 48,
        Semitones = 51, Cents = 52, Sample = 53, Looping = 54, CentsPerKey = 56, Root = 58;
}

record Sample(string Name, int Start, int End, int LoopStart, int LoopEnd, int Rate, int Pitch, int Tune, bool IsRight);

/// <summary>A sound font, taken apart. A zone is a list of settings for some keys.</summary>
class Font
{
    readonly Dictionary<string, byte[]> chunks = [];

    public Font(byte[] file) => Read(file);

    public byte[] Sound => chunks["smpl"];

    void Read(ReadOnlySpan<byte> part)
    {
        while (part.Length >= 8)
        {
            string name = Encoding.ASCII.GetString(part[..4]);
            int length = BinaryPrimitives.ReadInt32LittleEndian(part[4..]);
            if (name is "RIFF" or "LIST")
                Read(part.Slice(12, length - 4));
            else
                chunks[name] = part.Slice(8, length).ToArray();
            part = part[Math.Min(part.Length, 8 + length + length % 2)..];
        }
    }

    int Short(string chunk, int at) => BinaryPrimitives.ReadUInt16LittleEndian(chunks[chunk].AsSpan(at));
    int Int(string chunk, int at) => BinaryPrimitives.ReadInt32LittleEndian(chunks[chunk].AsSpan(at));

    public IEnumerable<Dictionary<int, short>> Preset(Origin origin)
    {
        (int bank, int number) = origin.Program < 128 ? (origin.Bank, origin.Program) : (128, origin.Program - 128);
        int at = 0;
        while (Short("phdr", at + 20) != number || Short("phdr", at + 22) != bank)
            at += 38;
        return Zones("pbag", "pgen", Short("phdr", at + 24), Short("phdr", at + 38 + 24), Setting.Instrument);
    }

    public IEnumerable<Dictionary<int, short>> Instrument(int number) =>
        Zones("ibag", "igen", Short("inst", number * 22 + 20), Short("inst", number * 22 + 42), Setting.Sample);

    /// <summary>The first zone may hold what is common to all.</summary>
    IEnumerable<Dictionary<int, short>> Zones(string bags, string settings, int from, int to, int last)
    {
        Dictionary<int, short> common = [];
        for (int bag = from; bag < to; bag++)
        {
            Dictionary<int, short> zone = new(common);
            for (int n = Short(bags, bag * 4); n < Short(bags, bag * 4 + 4); n++)
                zone[Short(settings, n * 4)] = (short)Short(settings, n * 4 + 2);
            if (zone.ContainsKey(last))
                yield return zone;
            else if (bag == from)
                common = zone;
        }
    }

    public Sample Sample(int number)
    {
        int at = number * 46;
        string name = Encoding.ASCII.GetString(chunks["shdr"], at, 20).TrimEnd('\0', ' ');
        bool isRight = Short("shdr", at + 44) == 2 || name.EndsWith('R') || name.EndsWith("(R)");
        return new(name, Int("shdr", at + 20), Int("shdr", at + 24), Int("shdr", at + 28), Int("shdr", at + 32),
            Int("shdr", at + 36), chunks["shdr"][at + 40], (sbyte)chunks["shdr"][at + 41], isRight);
    }
}

/// <summary>Writes a new sound font with some parts of another one.</summary>
class Cutter(Font source)
{
    // A firm stroke, which is brighter than a soft one.
    const int Strength = 110;

    // The format wants so much silence between two samples.
    const int Gap = 46;

    readonly MemoryStream sound = new();
    readonly Dictionary<string, MemoryStream> lists = "phdr pbag pmod pgen inst ibag imod igen shdr".Split(' ')
        .ToDictionary(name => name, _ => new MemoryStream());
    readonly Dictionary<(string, int), int> written = [];

    public byte[] Cut(Part[] band)
    {
        for (int n = 0; n < band.Length; n++)
        {
            Preset(band[n].Name, n);
            foreach (Origin origin in band[n].Origins)
                Write(band[n], origin);
        }
        Preset("EOP", 0);
        Instrument("EOI");
        Zone("pbag", "pgen", []);
        Zone("ibag", "igen", []);
        Write("pgen", 0, 0);
        Write("igen", 0, 0);
        lists["pmod"].Write(new byte[10]);
        lists["imod"].Write(new byte[10]);
        Header("EOS", 0, 0, 0, 0, 0, 0, 0);

        byte[] about =
        [
            .. Chunk("ifil", [2, 0, 1, 0]), .. Chunk("isng", "EMU8000\0"u8), .. Chunk("INAM", "Band of Fortress\0\0"u8),
            .. Chunk("ICOP", "Cut from FluidR3 GM, (c) 2000-2002, 2008 Frank Wen, MIT licence\0"u8),
        ];
        return Chunk("RIFF",
        [
            .. "sfbk"u8,
            .. Chunk("LIST", [.. "INFO"u8, .. about]),
            .. Chunk("LIST", [.. "sdta"u8, .. Chunk("smpl", sound.ToArray())]),
            .. Chunk("LIST", [.. "pdta"u8, .. lists.SelectMany(list => Chunk(list.Key, list.Value.ToArray()))]),
        ]);
    }

    void Write(Part part, Origin origin)
    {
        foreach (Dictionary<int, short> preset in source.Preset(origin).Where(zone => Holds(zone, origin.Key)))
        {
            // Some have been recorded for one ear only, which may be the right one.
            var zones = source.Instrument((ushort)preset[Setting.Instrument]).Where(zone => Holds(zone, origin.Key))
                .GroupBy(zone => source.Sample(zone[Setting.Sample]).IsRight).MinBy(ear => ear.Key)?.OrderBy(Home).ToList() ?? [];
            if (zones.Count == 0)
                continue;

            // Times are told in twelve hundredths of an octave above a second.
            int longest = (int)(1200 * Math.Log2(part.Fade));
            preset.Remove(Setting.Fade, out short longer);
            foreach (Dictionary<int, short> zone in zones)
                zone[Setting.Fade] = (short)Math.Min(zone.GetValueOrDefault(Setting.Fade, (short)-12000) + longer, longest);

            int instrument = Instrument(part.Name);
            if (origin.Key < 0)
                WriteNotes(part, zones);
            else
                WriteDrum(part, origin, zones[0]);

            preset[Setting.Instrument] = (short)instrument;
            preset[Setting.Softer] = (short)(preset.GetValueOrDefault(Setting.Softer) + origin.Softer * 25);
            Zone("pbag", "pgen", preset);
        }
    }

    /// <summary>Every key is played by the recording that is nearest to it.</summary>
    void WriteNotes(Part part, List<Dictionary<int, short>> zones)
    {
        List<Dictionary<int, short>> kept = [];
        foreach (Dictionary<int, short> zone in zones.Where(zone => Home(zone) >= part.Lowest && Home(zone) <= part.Highest))
        {
            if (kept.Count == 0 || Home(zone) - Home(kept[^1]) >= part.Apart)
                kept.Add(zone);
        }

        for (int n = 0; n < kept.Count; n++)
        {
            int from = n == 0 ? 0 : (Home(kept[n - 1]) + Home(kept[n])) / 2 + 1;
            int to = n == kept.Count - 1 ? 127 : (Home(kept[n]) + Home(kept[n + 1])) / 2;
            Write(part, kept[n], from, to);
        }
    }

    void WriteDrum(Part part, Origin origin, Dictionary<int, short> zone)
    {
        int cents = (origin.Key - Root(zone)) * zone.GetValueOrDefault(Setting.CentsPerKey, (short)100) + origin.Higher * 100;
        zone[Setting.Semitones] = (short)(zone.GetValueOrDefault(Setting.Semitones) + cents / 100);
        zone[Setting.Cents] = (short)(zone.GetValueOrDefault(Setting.Cents) + cents % 100);
        zone[Setting.CentsPerKey] = 0;
        Write(part, zone, 0, 127);
    }

    void Write(Part part, Dictionary<int, short> zone, int from, int to)
    {
        zone[Setting.Keys] = (short)(from | to << 8);
        int cents = part.Retuned.FirstOrDefault(one => one.Key == Home(zone)).Cents;
        zone[Setting.Cents] = (short)(zone.GetValueOrDefault(Setting.Cents) + cents);
        zone[Setting.Root] = (short)Root(zone);
        zone[Setting.Sample] = (short)Sample(part, source.Sample(zone[Setting.Sample]), zone);
        Zone("ibag", "igen", zone);
    }

    /// <summary>Writes a sample at the rate of the part, unless an earlier part has done it.</summary>
    int Sample(Part part, Sample sample, Dictionary<int, short> zone)
    {
        bool loops = zone.GetValueOrDefault(Setting.Looping) % 2 == 1;
        int length = (loops ? sample.LoopEnd : sample.End) - sample.Start;
        bool fades = length > part.Longest * sample.Rate;
        if (fades)
        {
            length = (int)(part.Longest * sample.Rate);
            zone[Setting.Looping] = 0;
            loops = false;
        }
        if (written.TryGetValue((sample.Name, length), out int number))
            return number;

        // A loop has to hold a whole number of samples at the new rate too, or it would be out of tune.
        double slower = Math.Min(1, (double)part.Rate / sample.Rate);
        int loop = sample.LoopEnd - sample.LoopStart;
        if (loops)
            slower = Math.Round(loop * slower) / loop;
        int loopStart = (int)((sample.LoopStart - sample.Start) * slower);
        int loopEnd = loopStart + (int)Math.Round(loop * slower);
        double first = loops ? sample.LoopStart - sample.Start - loopStart / slower : 0;
        int end = loops ? loopEnd : (int)(length * slower);

        var samples = new short[end + Gap];
        for (int i = 0; i < end; i++)
        {
            float fade = fades ? Math.Min(1, (end - i) / (end * .3f)) : 1;
            samples[i] = (short)Math.Clamp(At(sample, first + i / slower, slower) * fade, short.MinValue, short.MaxValue);
        }
        // Whoever reads between two samples looks a little beyond the end of the loop.
        for (int i = 0; loops && i < 8; i++)
            samples[end + i] = samples[loopStart + i % (loopEnd - loopStart)];

        int start = (int)sound.Length / 2;
        foreach (short one in samples)
            Write(sound, one);
        if (!loops)
            (loopStart, loopEnd) = (8, end - 8);
        Header(sample.Name, start, start + end + (loops ? 8 : 0), start + loopStart, start + loopEnd,
            (int)Math.Round(sample.Rate * slower), sample.Pitch, sample.Tune);
        return written[(sample.Name, length)] = (int)lists["shdr"].Length / 46 - 1;
    }

    /// <summary>The sound between two samples, without what the slower rate can't hold.</summary>
    float At(Sample sample, double at, double slower)
    {
        const int reach = 16;
        ReadOnlySpan<byte> all = source.Sound;
        int from = (int)Math.Ceiling(at - reach / slower), to = (int)(at + reach / slower);
        double sum = 0, weights = 0;
        for (int i = from; i <= to; i++)
        {
            double way = (i - at) * slower, angle = way * Math.PI;
            double weight = (way == 0 ? 1 : Math.Sin(angle) / angle) * (.5 + .5 * Math.Cos(angle / reach));
            weights += weight;
            if (i >= 0 && sample.Start + i < sample.End)
                sum += weight * BinaryPrimitives.ReadInt16LittleEndian(all[((sample.Start + i) * 2)..]);
        }
        return (float)(sum / weights);
    }

    int Root(Dictionary<int, short> zone) =>
        zone.TryGetValue(Setting.Root, out short root) && root >= 0 ? root : source.Sample(zone[Setting.Sample]).Pitch;

    /// <summary>The key on which a recording sounds as it was played.</summary>
    int Home(Dictionary<int, short> zone) => Root(zone) - zone.GetValueOrDefault(Setting.Semitones);

    static bool Holds(Dictionary<int, short> zone, int key) =>
        Within(zone, Setting.Strengths, Strength) && (key < 0 || Within(zone, Setting.Keys, key));

    static bool Within(Dictionary<int, short> zone, int range, int value) =>
        !zone.TryGetValue(range, out short ends) || value >= (ends & 127) && value <= ends >> 8;

    void Preset(string name, int number)
    {
        MemoryStream list = lists["phdr"];
        Write(list, name);
        Write(list, (short)number);
        Write(list, 0);
        Write(list, (short)(lists["pbag"].Length / 4));
        list.Write(new byte[12]);
    }

    int Instrument(string name)
    {
        MemoryStream list = lists["inst"];
        Write(list, name);
        Write(list, (short)(lists["ibag"].Length / 4));
        return (int)list.Length / 22 - 1;
    }

    /// <summary>The range of keys has to come first, and the instrument or sample last.</summary>
    void Zone(string bags, string settings, Dictionary<int, short> zone)
    {
        Write(bags, (int)lists[settings].Length / 4, 0);
        foreach ((int setting, short value) in zone.OrderBy(one => one.Key switch
        {
            Setting.Keys => -1,
            Setting.Instrument or Setting.Sample => 99,
            _ => one.Key,
        }))
        {
            if (setting is not (Setting.Strengths or Setting.Pan or Setting.Echo or Setting.Chorus))
                Write(settings, setting, value);
        }
    }

    void Header(string name, int start, int end, int loopStart, int loopEnd, int rate, int pitch, int tune)
    {
        MemoryStream list = lists["shdr"];
        Write(list, name);
        foreach (int value in new[] { start, end, loopStart, loopEnd, rate })
        {
            Write(list, (short)value);
            Write(list, (short)(value >> 16));
        }
        list.Write([(byte)pitch, (byte)tune, 0, 0, 1, 0]);
    }

    void Write(string list, int first, int second)
    {
        Write(lists[list], (short)first);
        Write(lists[list], (short)second);
    }

    static void Write(MemoryStream list, short value) => list.Write([(byte)value, (byte)(value >> 8)]);

    static void Write(MemoryStream list, string name) => list.Write(Encoding.ASCII.GetBytes(name.PadRight(20, '\0')));

    static byte[] Chunk(string name, ReadOnlySpan<byte> content) =>
        [.. Encoding.ASCII.GetBytes(name), .. BitConverter.GetBytes(content.Length), .. content];
}
