/*
 * Checks when the stage may leave out an object that lies behind a page, by drawing and looking at
 * flags. Each case in the table resets the page, draws until its textures are there, makes one
 * change and draws a last time. Of the two flagged objects, the one behind tells whether the page
 * was taken to hide it, the one on the page whether the page itself was drawn.
 */
namespace Fortress.Tests.Engine;

public class CoveredTests
{
    /// <summary>Remembers whether it was drawn.</summary>
    sealed class Behind : SceneObject
    {
        public bool WasDrawn;

        protected override void Draw(SKCanvas canvas, float opacity) => WasDrawn = true;
    }

    static readonly (string, bool Covers, Action<SceneObject> Change)[] Pages =
    [
        ("at rest", true, _ => { }),
        ("that fades in", false, page => page.Opacity = .9f),
        ("that slides in", false, page => page.X = -40),
        ("that grows", false, page => page.Scale = .99f),
        ("that is shut", false, page => page.Active = false),
        ("of light", false, page => ((Picture)page.Children[0]).Blend = SKBlendMode.Plus),
        ("of half a picture", false, page => ((Picture)page.Children[0]).Fill = .5f),
    ];

    [Fact]
    public void Only_what_a_page_at_rest_covers_is_left_out()
    {
        var stage = new Stage();
        using var surface = SKSurface.Create(new SKImageInfo(540, 960));
        surface.Canvas.Scale(.5f);
        Behind behind = stage.Keep(new Behind());
        SceneObject page = stage.Keep(new SceneObject { Name = "Page" });
        Behind onIt;
        foreach ((string which, bool covers, Action<SceneObject> change) in Pages)
        {
            // One page serves the whole table, so a change such as the opacity of .9 would
            // otherwise leak into the next case.
            page.Clear();
            (page.Opacity, page.At, page.Scale, page.Active) = (1, (0, 0), 1, true);
            page.Add(new Picture("grounds/lists"));
            onIt = page.Add(new Behind());
            OtherThreads.Until(() =>
            {
                stage.Frame(.1f);
                stage.Draw(surface.Canvas);
                return stage.Textures.AreReadyFor(page);
            });
            change(page);
            // The draws of the waiting loop have set these flags already.
            behind.WasDrawn = onIt.WasDrawn = false;
            stage.Draw(surface.Canvas);
            Assert.True(behind.WasDrawn != covers, $"Behind a page {which}");
            Assert.Equal(page.Active, onIt.WasDrawn);
        }
    }
}
