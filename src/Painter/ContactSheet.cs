/*
 * Lays out the requested pictures in rows, then draws them, because the sheet's height is known
 * only once the last row is placed. Save takes sizes and guides from the album's index, and Show
 * decodes each encoded picture and draws its guides over it. The finished surface is written as a
 * PNG and its full path printed.
 */
namespace Fortress.Painter;

/// <summary>Finished pictures side by side, each with its box (green) and the lines between which it stretches (red).</summary>
public static class ContactSheet
{
    const float Width = 1600;
    const float Gap = 14;
    const float Caption = 22;

    /// <summary>Larger pictures are shown smaller.</summary>
    const float Largest = 520;

    /// <summary>Reads the files back as the game does and writes one sheet into artifacts.</summary>
    public static void Save(string name, IEnumerable<Picture> pictures)
    {
        SortedDictionary<string, PictureEntry> index = Album.Read();
        var places = new List<(string Name, PictureEntry Entry, SKPoint Place, float Scale)>();
        (float x, float y, float row) = (Gap, Gap, 0);
        // Names that the index lacks are skipped silently, so a sheet can hold fewer pictures than
        // were asked for.
        foreach (string title in pictures.Select(picture => picture.Name).Where(index.ContainsKey))
        {
            PictureEntry entry = index[title];
            float scale = Math.Min(1, Largest / entry.Size.Max());
            // At least 150 is reserved to give the caption room: a 1040 by 260 picture is halved
            // to 520 by 130, while one 64 wide keeps its size but takes 150.
            float width = Math.Max(entry.Size[0] * scale, 150);
            if (x + width > Width - Gap)
                (x, y, row) = (Gap, y + row + Gap, 0);
            places.Add((title, entry, new(x, y), scale));
            x += width + Gap;
            row = Math.Max(row, entry.Size[1] * scale + Caption);
        }

        using SKSurface surface = SKSurface.Create(new SKImageInfo((int)Width, (int)(y + row + Gap)));
        surface.Canvas.Clear(Hex("#5A6C90"));
        foreach ((string title, PictureEntry entry, SKPoint place, float scale) in places)
        {
            // The scale ends with this block, so guides shrink with their picture but captions
            // keep their size.
            using (surface.Canvas.At(place.X, place.Y, scale))
                surface.Canvas.Show(title, entry);
            surface.Canvas.Write(title, place.X, place.Y + entry.Size[1] * scale + Caption / 2,
                Running(14) with { Align = Align.Left, AsTyped = true, Colour = White });
        }
        // A slash would otherwise name a subfolder: "a/b" becomes sheet-a-b.png.
        Save(surface, Folder.Artifacts($"sheet-{name.Replace('/', '-')}.png"));
    }

    static void Save(SKSurface surface, string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream file = File.Create(path);
        png.SaveTo(file);
        Console.WriteLine(Path.GetFullPath(path));
    }

    static void Show(this SKCanvas canvas, string name, PictureEntry entry)
    {
        using SKImage image = SKImage.FromEncodedData(Album.FileOf(name));
        canvas.DrawImage(image, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        SKRect box = Box(entry.Box[0], entry.Box[1], entry.Box[2], entry.Box[3]);
        canvas.Line(Rectangle(box), 1, Hex("#40FF60").Fade(.5f));
        // Slice values are insets from the box's edges, not coordinates: a box from 10 to 110 with
        // left 20 and right 30 gets lines at 30 and 80.
        if (entry.Slice is [var left, var top, var right, var bottom])
            canvas.Line(Rectangle(new SKRect(box.Left + left, box.Top + top, box.Right - right, box.Bottom - bottom)), 1, Hex("#FF4040").Fade(.6f));
    }
}
