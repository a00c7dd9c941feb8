using Fortress.Game.Sound;

namespace Fortress.Gallery;

/// <summary>The sounds of a scene as a table of what they are like, for those who can't listen, and as files for those who can.</summary>
public static class Soundings
{
    const int Round = 13;

    public static void Print(string scene, string folder)
    {
        Console.WriteLine($"{"milliseconds, kHz and decibels",-34}{"blow",6}{"attack",8}{"tail",6}{"bright",8}{"loss",6}{"loud",7}{"peak",6}{"seconds",9}");
        foreach (SoundClip clip in SoundTable.Clips(scene))
        {
            // Music goes on for ever. Its first round is kept, and the loudest part of that told.
            float[][] parts = clip.IsMusic ? [.. clip.Play().Take(Round).Select(part => part.ToArray())] : [clip.Make()];
            float[] sound = [.. parts.SelectMany(part => part)];
            Heard heard = Heard.In(parts.MaxBy(Heard.LoudnessOf)!);
            Console.WriteLine($"{clip.Name,-34}{heard.Blow * 1000,6:0}{heard.Attack * 1000,8:0}{heard.Tail * 1000,6:0}{heard.Brightness / 1000,8:0.0}"
                + $"{heard.Loss,6:0.0}{heard.Loudness,7:0.0}{heard.Peak,6:0.00}{sound.Length / 2.0 / SoundClip.Rate,9:0.00}");
            if (folder != "")
                Save(sound, Path.Combine(folder, $"{clip.Name}.wav"));
        }
    }

    /// <summary>Writes a file that every player knows.</summary>
    public static void Save(ReadOnlySpan<float> sound, string file)
    {
        const short ears = 2, bytes = 2;
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using var writer = new BinaryWriter(File.Create(file));
        writer.Write("RIFF"u8);
        writer.Write(36 + sound.Length * bytes);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write(ears);
        writer.Write(SoundClip.Rate);
        writer.Write(SoundClip.Rate * ears * bytes);
        writer.Write((short)(ears * bytes));
        writer.Write((short)(8 * bytes));
        writer.Write("data"u8);
        writer.Write(sound.Length * bytes);
        foreach (float sample in sound)
            writer.Write((short)(Math.Clamp(sample, -1, 1) * short.MaxValue));
    }
}
