/*
 * Cuts a white plate into shards and measures how much of the page they cover before, during and
 * after their flight. The order matters: cut, draw once, wait until the shards are ready, hide the
 * plate, and only then let them fly.
 */
namespace Fortress.Tests.Engine;

public class ShardsTests
{
    /// <summary>A white plate.</summary>
    sealed class Plate : SceneObject
    {
        protected override void Draw(SKCanvas canvas, float opacity) => canvas.DrawRect(Box, new SKPaint { Color = SKColors.White });
    }

    /// <summary>
    /// The web starts once inside the plate and once in its lower left corner.
    /// </summary>
    [Theory]
    [InlineData(60, 50, 5, 2)]
    [InlineData(0, 160, 13, 5)]
    public void Pieces_are_all_of_a_thing_before_they_fly_and_gone_afterwards(float x, float y, int rays, int around)
    {
        var stage = new Stage();
        SceneObject page = stage.Keep(new SceneObject { Size = (120, 160) });
        var plate = page.Add(new Plate { Size = page.Size });
        var shards = page.Add(new Shards { Speed = (500, 900), Gravity = 900, Spin = 90, Life = .5f });
        shards.Cut(plate, new Web(plate.Box, new(x, y), rays, around));
        page.Picture(120).Dispose();
        OtherThreads.Until(() => shards.AreReady);

        plate.Active = false;
        // Shards that are ready stay unseen until they fly.
        Assert.Equal(0, Share(page));
        shards.Fly();
        Assert.Equal(1, Share(page), .03f);
        stage.Frame(.3f);
        Assert.InRange(Share(page), 0, .8f);
        // By now .6 seconds have passed, more than the life of .5.
        stage.Frame(.3f);
        Assert.Equal(0, Share(page));
    }

    /// <summary>How much of the page is covered.</summary>
    static float Share(SceneObject page)
    {
        using SKImage picture = page.Picture((int)page.Width);
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        // The picture has one pixel for each unit of the page, so width times height is the number
        // of pixels.
        return pixels.Pixels.Count(pixel => pixel.Alpha > 127) / (page.Width * page.Height);
    }
}
