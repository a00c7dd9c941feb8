using Fortress.Painter.Screens;

namespace Fortress.Painter;

/// <summary>Finished pictures side by side, each with its box (green) and the lines between which it stretches (red).</summary>
public static class ContactSheet
{
    const int Width = 1600;
    const int Gap = 14;

    /// <summary>Reads the files back as the game does and writes one sheet into artifacts.</summary>
    public static void Save(string name, IEnumerable<Picture> pictures)
    {
        SortedDictionary<string, PictureEntry> index = Album.Read();
        (string Name, PictureEntry Entry, SKPoint Place)[] places = [];
        (float x, float y, float row) = (Gap, Gap, 0);
        foreach (Picture picture in pictures)
        {
            PictureEntry entry = index[picture.Name];
            if (x + entry.Size[0] > Width - Gap && x > Gap)
                (x, y, row) = (Gap, y + row + Gap, 0);
            places = [.. places, (picture.Name, entry, new SKPoint(x, y))];
            x += Math.Max(entry.Size[0], 150) + Gap;
            row = Math.Max(row, entry.Size[1] + 22);
        }

        using SKSurface surface = SKSurface.Create(new SKImageInfo(Width, (int)(y + row + Gap)));
        surface.Canvas.Clear(Hex("#5A6C90"));
        foreach ((string title, PictureEntry entry, SKPoint place) in places)
            surface.Canvas.Show(title, entry, place);
        Sketch.Save(surface, $"sheet-{name.Replace('/', '-')}");
    }

    static void Show(this SKCanvas canvas, string name, PictureEntry entry, SKPoint place)
    {
        using SKImage image = SKImage.FromEncodedData(Album.FileOf(name));
        canvas.DrawImage(image, place, SKSamplingOptions.Default);
        SKRect box = Box(place.X + entry.Box[0], place.Y + entry.Box[1], entry.Box[2], entry.Box[3]);
        canvas.Line(Rectangle(box), 1, Hex("#40FF60").Fade(.5f));
        if (entry.Slice is [var left, var top, var right, var bottom])
            canvas.Line(Rectangle(new SKRect(box.Left + left, box.Top + top, box.Right - right, box.Bottom - bottom)), 1, Hex("#FF4040").Fade(.6f));
        canvas.Write(name, place.X, place.Y + entry.Size[1] + 10, Running(14) with { Align = Align.Left, AsTyped = true, Colour = White });
    }
}
