/*
 * Draws a white ground through a Soft as large as the stage's canvas, at two picture widths, and
 * looks for pixels that aren't white.
 */
namespace Fortress.Tests.Engine;

public class SoftTests
{
    sealed class Ground : SceneObject
    {
        protected override void Draw(SKCanvas canvas, float opacity) => canvas.DrawRect(Box, new SKPaint { Color = SKColors.White });
    }

    /// <summary>It has few pixels of its own, which hardly ever fill the picture exactly.</summary>
    [Theory]
    [InlineData(546)]
    [InlineData(513)]
    public void What_fills_the_screen_fills_it_to_its_edges(int width)
    {
        SceneObject page = new Stage().Keep(new SceneObject { Size = (Stage.CanvasWidth, Stage.CanvasHeight) });
        page.Add(new Soft { Size = page.Size }).Add(new Ground { Size = page.Size });
        using SKImage picture = page.Picture(width);
        using SKBitmap pixels = SKBitmap.FromImage(picture);
        // The comparison includes alpha, so an edge that is only partly covered counts as a fault
        // even if its colour is white.
        Assert.Equal(0, pixels.Pixels.Count(pixel => pixel != SKColors.White));
    }
}
