using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fortress.Painter;

/// <summary>The folder of finished pictures, with the index by which the game finds and places them.</summary>
public static class Album
{
    static readonly string Index = Folder.Game("pictures/index.json");

    static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web)
    {
        DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    };

    /// <summary>Where the file of a picture lies.</summary>
    public static string FileOf(string name) => Folder.Game($"pictures/{name}.webp");

    /// <summary>Every picture that is in the index.</summary>
    public static SortedDictionary<string, PictureEntry> Read() => new(
        File.Exists(Index) ? JsonSerializer.Deserialize<Dictionary<string, PictureEntry>>(File.ReadAllText(Index), Format)! : [],
        StringComparer.Ordinal);

    /// <summary>Paints pictures on all cores. A file that would stay the same is not written.</summary>
    public static void Paint(IReadOnlyCollection<Picture> pictures)
    {
        SortedDictionary<string, PictureEntry> index = Read();
        int changed = 0;
        long bytes = 0;
        Parallel.ForEach(pictures, picture =>
        {
            PaintedPicture painted = picture.Paint();
            string path = FileOf(picture.Name);
            bool same = File.Exists(path) && File.ReadAllBytes(path).AsSpan().SequenceEqual(painted.File);
            if (!same)
            {
                Directory.CreateDirectory(Path.GetDirectoryName(path)!);
                File.WriteAllBytes(path, painted.File);
                Interlocked.Increment(ref changed);
            }
            Interlocked.Add(ref bytes, painted.File.Length);
            lock (index)
                index[picture.Name] = painted.Entry;
        });
        Write(index);
        Console.WriteLine($"{pictures.Count} pictures, {changed} of them new or changed, {bytes / 1024} KB");
    }

    /// <summary>Removes what is no longer painted.</summary>
    public static void RemoveOthers(IReadOnlyCollection<Picture> pictures)
    {
        HashSet<string> names = [.. pictures.Select(picture => picture.Name)];
        SortedDictionary<string, PictureEntry> index = Read();
        foreach (string gone in index.Keys.Where(name => !names.Contains(name)).ToArray())
        {
            index.Remove(gone);
            File.Delete(FileOf(gone));
            Console.WriteLine($"{gone} is gone");
        }
        Write(index);
    }

    /// <summary>One line a picture, so that a change shows as one line.</summary>
    static void Write(SortedDictionary<string, PictureEntry> index) =>
        File.WriteAllText(Index, "{\n" + string.Join(",\n", index.Select(picture =>
            $"  \"{picture.Key}\": {JsonSerializer.Serialize(picture.Value, Format)}")) + "\n}\n");
}
