using System.Buffers.Binary;
using System.Text;

namespace Fortress.Painter;

/// <summary>The icon that a Mac shows for the game: one file that holds it in every size.</summary>
public static class MacIcon
{
    /// <summary>All icons of a Mac stand in the same room, which leaves so much free on each side of 1024.</summary>
    const float Margin = 100;

    static readonly (string Name, int Size)[] Parts = [("ic11", 32), ("ic12", 64), ("ic07", 128), ("ic08", 256), ("ic09", 512)];

    public static void Paint()
    {
        byte[] parts = [.. Parts.SelectMany(part => Part(part.Name, Paint(part.Size)))];
        File.WriteAllBytes(Folder.Game("../icon.icns"), Part("icns", parts));
    }

    /// <summary>A part, like the whole file, begins with its name and its length.</summary>
    static byte[] Part(string name, byte[] content)
    {
        byte[] length = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(length, 8 + content.Length);
        return [.. Encoding.ASCII.GetBytes(name), .. length, .. content];
    }

    static byte[] Paint(int size)
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(size, size));
        surface.Canvas.Scale(size / 1024f);
        using (surface.Canvas.At(Margin, Margin, (1024 - 2 * Margin) / 1024))
            surface.Canvas.AppIcon();
        using SKImage picture = surface.Snapshot();
        return picture.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }
}
