/*
 * Checks how pictures are drawn, how missing ones behave and when textures are asked for and let
 * go. The tests share one folder on disk, painted and registered once for the class, and read a
 * drawn picture back as a string of eight colour letters. The scene and list tests use a whole
 * stage instead, where frames and draws together move the loading along.
 */
namespace Fortress.Tests.Engine;

public class PictureTests
{
    /// <summary>A folder with one picture: left half red, right half blue, in a box 10 inside the file, corners of 4 to keep.</summary>
    static readonly string Folder = Paint();

    /// <summary>
    /// Writes a single image file but lists two pictures in the index, so "test/lost" is known and
    /// yet has no file. The box of 80 by 40 at a scale of .5 gives the flag its size of 160 by 80.
    /// </summary>
    static string Paint()
    {
        string folder = Scratch.Folder().FullName;
        Directory.CreateDirectory(Path.Combine(folder, "test"));
        using var surface = SKSurface.Create(new SKImageInfo(100, 60));
        using var paint = new SKPaint { Color = SKColors.Red };
        surface.Canvas.DrawRect(10, 10, 40, 40, paint);
        paint.Color = SKColors.Blue;
        surface.Canvas.DrawRect(50, 10, 40, 40, paint);
        using SKData data = surface.Snapshot().Encode(SKEncodedImageFormat.Webp, 100);
        File.WriteAllBytes(Path.Combine(folder, "test", "flag.webp"), data.Span);
        File.WriteAllText(Path.Combine(folder, "index.json"), """
            {
              "test/flag": { "size": [100, 60], "box": [10, 10, 80, 40], "scale": 0.5 },
              "test/lost": { "size": [100, 60], "box": [10, 10, 80, 40], "scale": 1.0, "slice": [4, 4, 4, 4] }
            }
            """);
        PictureFile.AddFolder(folder);
        return folder;
    }

    /// <summary>
    /// Reading the field makes sure that the folder is painted and registered before a test asks
    /// for a picture.
    /// </summary>
    public PictureTests() => Assert.True(Directory.Exists(Folder));

    /// <summary>The colours from left to right at the middle of each eighth: red, blue, grey or nothing.</summary>
    static string Look(Picture picture)
    {
        using SKImage image = picture.Picture(160);
        using var pixels = SKBitmap.FromImage(image);
        // An eighth is 20 pixels wide, so the samples lie at 10, 30 and so on up to 150. The
        // letter g takes whatever is neither clear, red nor blue, so blue under a red tint counts
        // as g too.
        return string.Concat(Enumerable.Range(0, 8).Select(eighth => pixels.GetPixel(eighth * 20 + 10, 30) switch
        {
            { Alpha: < 20 } => '.',
            { Red: > 200, Blue: < 60 } => 'r',
            { Blue: > 200, Red: < 60 } => 'b',
            _ => 'g',
        }));
    }

    [Fact]
    public void A_picture_shows_the_painted_thing_in_its_box_and_only_the_part_that_is_asked_for()
    {
        var flag = new Picture("test/flag");
        Assert.Equal((160, 80), flag.Size);
        Assert.Equal("rrrrbbbb", Look(flag));

        (string, Action<Picture>)[] looks =
        [
            ("......bb", one => one.Fill = .25f),
            ("rr......", one => (one.Fill, one.FillFrom) = (.25f, Side.Left)),
            ("....bbbb", one => (one.Fill, one.FillFrom) = (.4f, Side.Clock)),
            ("rrrrbb..", one => one.CutRight = .25f),
            ("....bb..", one => (one.Fill, one.CutRight) = (.5f, .25f)),
            ("........", one => one.Fill = 0),
            ("gggggggg", one => one.Grey = 1),
            ("rrrrgggg", one => one.Tint = SKColors.Red),
        ];
        // Fill keeps the right end unless FillFrom says otherwise, and it is measured on the whole
        // picture: a Fill of .5 leaves the last four eighths, of which a CutRight of .25 takes
        // two, hence "....bb..".
        foreach ((string expected, Action<Picture> change) in looks)
        {
            var one = new Picture("test/flag");
            change(one);
            Assert.Equal(expected, Look(one));
        }
    }

    /// <summary>
    /// One name is in the index without a file, the other isn't in the index at all.
    /// </summary>
    [Theory]
    [InlineData("test/lost")]
    [InlineData("test/never painted")]
    public void A_missing_picture_is_seen_but_stops_nothing(string name) => Assert.NotEqual("........", Look(new Picture(name)));

    sealed class Gallery(string picture) : Scene
    {
        protected override void Build() => Add(new Picture(picture));
    }

    [Fact]
    public void A_scene_appears_when_its_pictures_are_there_and_those_of_the_old_one_go()
    {
        var stage = new Stage();
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        surface.Canvas.Scale(.5f);
        stage.Scenes["First"] = () => new Gallery("test/flag");
        stage.Scenes["Second"] = () => new Gallery("test/none");

        stage.Load("First");
        stage.Frame(.1f);
        // The scene has been asked for, but it is held back until its texture is ready.
        Assert.Null(stage.Scene);
        // Both calls belong in the loop, since the scene can only change in a frame and textures
        // need draws to get ready.
        OtherThreads.Until(() =>
        {
            stage.Draw(surface.Canvas);
            stage.Frame(.1f);
            return stage.Scene is not null;
        });
        Assert.True(stage.Textures["test/flag"].IsReady);

        // This picture has no file, so there is nothing to wait for and one frame is enough for
        // the change. The flag's texture goes because the new scene doesn't use it.
        stage.Load("Second");
        stage.Frame(.1f);
        Assert.Equal("Second", stage.Scene!.Name);
        Assert.False(stage.Textures["test/flag"].IsReady);
    }

    [Fact]
    public void A_long_list_asks_for_its_pictures_as_the_player_comes_near()
    {
        var stage = new Stage();
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        var list = stage.Keep(new ScrollView { Size = (1000, 1000) });
        for (int row = 0; row < 10; row++)
            list.Content.Add(new Picture($"test/row {row}") { At = (0, row * 1000), Size = (1000, 1000) });
        // The view is as high as one row. Row 1 begins right at its lower edge and is asked for in
        // advance; row 2, a whole view further down, is not.
        Assert.Equal("0 1", Asked());
        // The view now spans 5200 to 6200, which shows rows 5 and 6 and has 4 and 7 near. Rows 0
        // and 1 are still listed because they have no files and stay missing.
        list.ScrollTo(5200);
        Assert.Equal("0 1 4 5 6 7", Asked());

        string Asked()
        {
            stage.Frame(.1f);
            stage.Draw(surface.Canvas);
            // The last character of a name is its row, which works for up to ten rows.
            return string.Join(' ', stage.Textures.Missing.Select(name => name[^1]).Order());
        }
    }
}
