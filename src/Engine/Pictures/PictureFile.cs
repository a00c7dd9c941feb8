using System.Text.Json;

namespace Fortress.Engine;

/// <summary>
/// One painted file and where in it the thing lies. The outline, shadow and glow of the thing hang over its box.
/// </summary>
/// <param name="Pixels">Size of the whole file.</param>
/// <param name="Box">The thing itself, in pixels of the file.</param>
/// <param name="Scale">Pixels for each unit of the canvas.</param>
/// <param name="Slice">How far the corners reach in from the edges of the box, where the picture may be stretched between them.</param>
public sealed record PictureFile(string Path, SKSizeI Pixels, SKRect Box, float Scale, SKRect? Slice)
{
    static readonly Lock adding = new();
    static volatile Dictionary<string, PictureFile> all = [];

    static PictureFile() => AddFolder(System.IO.Path.Combine(AppContext.BaseDirectory, "Assets", "pictures"));

    /// <summary>Size of the thing in units of the canvas, as it was painted.</summary>
    public (float Width, float Height) Size => (Box.Width / Scale, Box.Height / Scale);

    /// <summary>The file of this name, such as "chests/legend"; null when nobody painted it.</summary>
    public static PictureFile? Find(string name) => all.GetValueOrDefault(name);

    /// <summary>Takes in the pictures of one more folder. Those of the game are there from the start.</summary>
    public static void AddFolder(string folder)
    {
        string index = System.IO.Path.Combine(folder, "index.json");
        if (!File.Exists(index))
            return;
        lock (adding)
        {
            var more = new Dictionary<string, PictureFile>(all);
            Read(folder, File.ReadAllBytes(index), more);
            all = more;
        }
    }

    // Read by hand because it lies on the way to the first frame: a serializer takes longer to warm up than all this.
    static void Read(string folder, byte[] index, Dictionary<string, PictureFile> into)
    {
        var json = new Utf8JsonReader(index);
        json.Read();
        while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
        {
            string name = json.GetString()!;
            var file = new PictureFile(System.IO.Path.Combine(folder, name + ".webp"), default, default, 1, null);
            json.Read();
            while (json.Read() && json.TokenType == JsonTokenType.PropertyName)
            {
                string? field = json.GetString();
                float[] n = ReadNumbers(ref json);
                file = field switch
                {
                    "size" => file with { Pixels = new SKSizeI((int)n[0], (int)n[1]) },
                    "box" => file with { Box = SKRect.Create(n[0], n[1], n[2], n[3]) },
                    "scale" => file with { Scale = n[0] },
                    "slice" => file with { Slice = new SKRect(n[0], n[1], n[2], n[3]) },
                    _ => file,
                };
            }
            into[name] = file;
        }
    }

    /// <summary>One number, or up to four in brackets.</summary>
    static float[] ReadNumbers(ref Utf8JsonReader json)
    {
        var numbers = new float[4];
        json.Read();
        if (json.TokenType == JsonTokenType.StartArray)
        {
            for (int i = 0; json.Read() && json.TokenType != JsonTokenType.EndArray; i++)
                numbers[i] = json.GetSingle();
        }
        else
        {
            numbers[0] = json.GetSingle();
        }
        return numbers;
    }
}
