namespace Fortress.Tests.Gallery;

/// <summary>Draws all that the game shows into artifacts/pictures, to look at it side by side.</summary>
public class GalleryTests
{
    static readonly string Folder = Path.Combine(Root(AppContext.BaseDirectory), "artifacts", "pictures");

    static string Root(string folder) =>
        File.Exists(Path.Combine(folder, "Fortress.slnx")) ? folder : Root(Path.GetDirectoryName(folder)!);

    [Fact]
    public void Sheet()
    {
        var stage = new Stage();
        stage.Scenes["Sheet"] = () => new Sheet();
        stage.Load("Sheet");
        while (stage.Scene is null)
            stage.Frame(.1f);
        stage.Frame(.1f);
        using SKImage picture = stage.Scene.Picture(1080);
        picture.Save(Path.Combine(Folder, "sheet.png"));
        Assert.Empty(stage.Textures.Missing);
    }
}
