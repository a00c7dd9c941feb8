namespace Fortress.Engine;

/// <summary>Pictures of single objects or whole scenes without a window, to look at them and to test them.</summary>
public static class Photograph
{
    /// <summary>Draws the object so wide, alone and upright.</summary>
    public static SKImage Picture(this SceneObject one, int width)
    {
        float scale = width / one.Width;
        using var surface = SKSurface.Create(new SKImageInfo(width, (int)MathF.Ceiling(one.Height * scale)));
        surface.Canvas.Scale(scale);
        if (one.Stage is null)
            new Stage().Keep(one);
        one.PrepareAll(one.Stage!.Textures);
        one.Stage.Textures.Finish(surface.Canvas);
        surface.Canvas.Concat(one.Matrix.Invert());
        one.Render(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Whether there is nothing to see: hardly more than a plain colour or two.</summary>
    public static bool IsBlank(this SKImage picture)
    {
        const int FewColours = 16;
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        var colours = new HashSet<SKColor>();
        for (int y = 0; y < pixels.Height; y++)
        {
            for (int x = 0; x < pixels.Width && colours.Count <= FewColours; x++)
                colours.Add(pixels.GetPixel(x, y));
        }
        return colours.Count <= FewColours;
    }

    /// <summary>Writes the picture as PNG, with the folders that are missing on the way.</summary>
    public static void Save(this SKImage picture, string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        using SKData data = picture.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream stream = File.Create(file);
        data.SaveTo(stream);
    }
}
