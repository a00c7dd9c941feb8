namespace Fortress.Painter.Screens;

/// <summary>How a whole screen should look, with sample names and amounts: what the game is measured by.</summary>
public sealed record Sketch(string Name, Action<SKCanvas> Draw)
{
    /// <summary>Every sketch, in the order in which a player meets the screens.</summary>
    public static readonly Sketch[] All =
    [
        new("leaderboard", LeaderboardScreen.Draw),
        new("profile", ProfileScreen.Draw),
        new("reports", ReportsScreen.Draw),
        new("customise", CustomiseScreen.Draw),
        new("collection-flags", CollectionScreen.DrawFlags),
        new("collection-badges", CollectionScreen.DrawBadges),
    ];

    /// <summary>Writes the sketch into artifacts.</summary>
    public void Save()
    {
        using SKSurface surface = SKSurface.Create(new SKImageInfo(1080, 1920));
        Draw(surface.Canvas);
        Save(surface, Name);
    }

    /// <summary>Writes a finished surface into artifacts.</summary>
    public static void Save(SKSurface surface, string name)
    {
        string path = Folder.Artifacts($"{name}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using SKImage image = surface.Snapshot();
        using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
        using FileStream file = File.Create(path);
        png.SaveTo(file);
        Console.WriteLine(Path.GetFullPath(path));
    }
}
