using System.Text;
using System.Text.RegularExpressions;

namespace Fortress.Engine;

/// <summary>How a stretch of a text differs from the rest.</summary>
readonly record struct Look(SKColor? Colour, float Size, int Picture = -1);

/// <summary>Reads the tags of a stored text. What is no tag is shown as typed; a tag left open runs to the end.</summary>
static partial class Markup
{
    /// <summary>Stands in the letters where a picture is shown.</summary>
    public const char PictureMark = '\uFFFC';

    // The pure colours of the stored texts can't be read on a dark ground.
    static readonly Dictionary<string, SKColor> Colours = new(StringComparer.OrdinalIgnoreCase)
    {
        ["red"] = new(0xFF, 0x6A, 0x55),
        ["green"] = new(0x8C, 0xFF, 0x7A),
        ["blue"] = new(0x8F, 0xC4, 0xFF),
        ["#0000FF"] = new(0x8F, 0xC4, 0xFF),
        ["white"] = SKColors.White,
        ["black"] = SKColors.Black,
        ["yellow"] = new(0xFF, 0xE0, 0x8A),
        ["orange"] = new(0xFF, 0xA9, 0x3A),
        ["purple"] = new(0xC1, 0x84, 0xFF),
    };

    [GeneratedRegex("<(?:(?<end>/)(?<name>color|size)|(?<name>br)|(?<name>color|size|sprite)=\"?(?<value>[#.\\w]{1,20})\"?)>",
        RegexOptions.IgnoreCase | RegexOptions.ExplicitCapture)]
    private static partial Regex Tag { get; }

    /// <summary>The letters without tags, and from which letter on they look how.</summary>
    public static (string Letters, List<(int Start, Look Look)> Looks) Read(string text, float size)
    {
        List<(int, Look)> looks = [(0, new Look(null, size))];
        if (!text.Contains('<'))
            return (text, looks);

        var letters = new StringBuilder(text.Length);
        var colours = new Stack<SKColor?>([null]);
        var sizes = new Stack<float>([size]);
        int done = 0;
        foreach (Match tag in Tag.Matches(text))
        {
            letters.Append(text, done, tag.Index - done);
            done = tag.Index + tag.Length;
            if (!Obey(tag, letters, colours, sizes, looks))
                letters.Append(tag.Value);
            looks.Add((letters.Length, new Look(colours.Peek(), sizes.Peek())));
        }
        letters.Append(text, done, text.Length - done);
        return (letters.ToString(), looks);
    }

    static bool Obey(Match tag, StringBuilder letters, Stack<SKColor?> colours, Stack<float> sizes, List<(int, Look)> looks)
    {
        bool end = tag.Groups["end"].Success;
        string value = tag.Groups["value"].Value;
        switch (tag.Groups["name"].Value.ToLowerInvariant())
        {
            case "br":
                letters.Append('\n');
                return true;

            case "color" when end:
                if (colours.Count > 1)
                    colours.Pop();
                return true;

            case "color" when Colours.TryGetValue(value, out SKColor colour) || value[0] == '#' && SKColor.TryParse(value, out colour):
                colours.Push(colour);
                return true;

            case "size" when end:
                if (sizes.Count > 1)
                    sizes.Pop();
                return true;

            case "size" when float.TryParse(value, out float size) && size is >= 1 and <= 400:
                sizes.Push(size);
                return true;

            case "sprite" when int.TryParse(value, out int number) && number >= 0:
                looks.Add((letters.Length, new Look(colours.Peek(), sizes.Peek(), number)));
                letters.Append(PictureMark);
                return true;

            default:
                return false;
        }
    }
}
