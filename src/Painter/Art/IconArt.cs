using System.Collections.Concurrent;
using System.Text.Json;

namespace Fortress.Painter.Art;

/// <summary>Icons of the set, flat or in relief.</summary>
public static class IconArt
{
    static readonly JsonElement Data = Folder.OwnTable("icons.json");
    static readonly ConcurrentDictionary<string, SKPath> Known = [];

    /// <summary>What each icon of the interface is called by its use, and the icon that is drawn.</summary>
    public static readonly (string Role, string Icon)[] Roles =
        [.. Folder.OwnTable("card-icons.json").GetProperty("interface").EnumerateObject().Select(role => (role.Name, role.Value.GetString()!))];

    /// <summary>The outline of an icon, as large as the box allows and in its middle.</summary>
    public static SKPath Icon(string name, SKRect box)
    {
        SKPath icon = Known.GetOrAdd(name, name => Svg(Data.GetProperty(name).GetString()!));
        SKRect bounds = icon.TightBounds;
        float scale = Math.Min(box.Width / bounds.Width, box.Height / bounds.Height);
        return icon.Placed(box.MidX - bounds.MidX * scale, box.MidY - bounds.MidY * scale, scale);
    }

    /// <summary>An icon in one colour, for small signs.</summary>
    public static void FlatIcon(this SKCanvas canvas, string name, SKRect box, Ink ink, float outline = 0)
    {
        SKPath icon = Icon(name, box);
        if (outline > 0)
            canvas.Line(icon, outline * 2, Night.Fade(.9f));
        canvas.Fill(icon, ink);
    }

    /// <summary>An icon as a solid thing: dark below, edge, three colours of the ramp, rim.</summary>
    public static void Relief(this SKCanvas canvas, string name, SKRect box, SKColor[] ramp, float outline = 4)
    {
        SKPath icon = Icon(name, box);
        canvas.Line(icon.Placed(0, outline * .9f), outline * 2, Night.Fade(.9f));
        canvas.Line(icon, outline * 2, ramp[3].Darker(.35f));
        canvas.Fill(icon, Down(ramp[..3]).Between(box.Top, box.Bottom));
        canvas.Rim(icon, Math.Max(1.5f, box.Height * .025f), .8f, .35f, .6f);
    }

    /// <summary>The ramp of an icon in any colour.</summary>
    public static SKColor[] ReliefIn(SKColor tint) => [tint.Lighter(.75f), tint, tint.Darker(.3f), Night];
}
