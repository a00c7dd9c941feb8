/*
 * Checks how the canvas of 1080 by 1920 is fitted into a window, how frames are paced against the
 * display, and when a picture counts as blank. The pacing test has no real clock: it plays the
 * time itself, calling Begin at the start of a frame and Rest after its work.
 */
namespace Fortress.Tests.Engine;

public class WindowTests
{
    [Theory]
    [InlineData(540, 960, 270, 480)]
    [InlineData(1000, 960, 500, 480)]
    [InlineData(540, 1500, 270, 750)]
    [InlineData(3000, 1920, 1500, 960)]
    public void The_middle_of_any_window_is_the_middle_of_the_canvas_and_the_canvas_fits(int width, int height, float x, float y)
    {
        // A window of 1000 by 960 shows the canvas at half size, 540 wide, with bars of 230 on
        // either side.
        var box = new Letterbox(width, height);
        Assert.Equal(new SKPoint(540, 960), box.ToCanvas(x, y));
        Assert.True(SKRect.Create(width, height).Contains(box.Canvas));
        Assert.Equal(width * 16 != height * 9, box.HasBars);
    }

    /// <summary>Windows have whole pixels, so that their shape is hardly ever exactly that of the canvas.</summary>
    [Fact]
    public void Without_bars_every_pixel_of_the_window_is_painted() => Assert.All(Enumerable.Range(270, 811), width =>
    {
        // The height is cut to whole pixels: 271 wide gives 481 instead of 481.8. Such a remainder
        // must not count as bars, and the canvas must still cover it.
        var box = new Letterbox(width, (int)(width * 1920 / 1080f));
        Assert.False(box.HasBars);
        Assert.True(SKRect.Inflate(box.Canvas, .01f, .01f).Contains(SKRect.Create(box.Width, box.Height)));
    });

    /// <summary>Plays a second on a display and counts the frames that it shows.</summary>
    [Theory]
    [InlineData(60, true, 60)]
    [InlineData(60, false, 60)]
    [InlineData(0, false, 60)]
    [InlineData(75, true, 75)]
    [InlineData(120, true, 60)]
    [InlineData(144, true, 72)]
    public void About_sixty_frames_a_second_whether_the_display_waits_or_not(int redraws, bool waits, int expected)
    {
        const double Work = .004, Oversleep = .0003;
        var pace = new Pace(redraws);
        double now = 0;
        int frames = 0;
        for (; now < 1 - 1e-6; frames++)
        {
            pace.Begin(now);
            now += Work;
            // Waiting moves the time on to the next redraw that shows a frame. At 144 with two
            // redraws a frame, .004 becomes .0139, which makes 72 frames. The small subtraction
            // keeps a time already on a redraw from slipping to the next.
            if (waits)
                now = Math.Ceiling(now * redraws / pace.Redraws - 1e-6) * pace.Redraws / redraws;
            double rest = pace.Rest(now);
            // If each late waking delayed the frames after it, they would lie .01697 apart and
            // only 59 would fit into the second.
            now += rest > 0 ? rest + Oversleep : 0;
        }
        Assert.Equal(expected, frames);
    }

    [Fact]
    public void The_game_does_not_jump_after_a_hitch()
    {
        var pace = new Pace(60);
        pace.Begin(10);
        // Five seconds have gone by, but the game is told of a tenth.
        Assert.Equal(.1f, pace.Begin(15));
        Assert.Equal(0, pace.Rest(15.5));
    }

    [Fact]
    public void A_picture_with_next_to_nothing_on_it_is_blank()
    {
        var page = new SceneObject { Size = (90, 160) };
        Assert.True(page.Picture(90).IsBlank());
        page.Add(new Rainbow { Size = (30, 30) });
        Assert.False(page.Picture(90).IsBlank());
    }

    sealed class Rainbow : SceneObject
    {
        protected override void Draw(SKCanvas canvas, float opacity)
        {
            // Thirty stripes with steps of 12 degrees go once round the colours.
            for (int x = 0; x < Width; x++)
                canvas.DrawRect(x, 0, 1, Height, new SKPaint { Color = SKColor.FromHsl(x * 12, 90, 50) });
        }
    }
}
