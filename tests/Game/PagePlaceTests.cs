/*
 * Checks the life of a page in a PagePlace: made when the place is switched on, taken away when it
 * has closed, and made anew the next time. The counter made numbers the pages, closed counts how
 * often one reported its closing, and Beats grows as long as a page's routine is running.
 */
using Fortress.Game;

namespace Fortress.Tests.Game;

public class PagePlaceTests
{
    readonly Stage stage = new();
    readonly PagePlace place;
    int made, closed;

    public PagePlaceTests()
    {
        SceneObject scene = stage.Keep(new SceneObject { Size = (Stage.CanvasWidth, Stage.CanvasHeight) });
        place = scene.Add(new PagePlace(() => new TestPage { Number = ++made, Closed = () => closed++ }));
        Pass(.1f);
    }

    sealed class TestPage : PopUp
    {
        public TestPage() : base("", 800, 600) { }

        public int Number { get; init; }
        public int Beats { get; private set; }

        protected override void Build() => Run(Beat());

        /// <summary>
        /// Never ends by itself, so a count that stands still shows that the page was stopped from
        /// outside.
        /// </summary>
        IEnumerable<Wait> Beat()
        {
            for (; ; Beats++)
                yield return new Wait(.01f);
        }
    }

    [Fact]
    public void A_page_is_made_when_its_place_is_switched_on_and_gone_when_it_has_closed()
    {
        Assert.Equal((0, false, 0), (made, place.Shown, place.Children.Count));
        place.Active = true;
        Assert.True(place.Shown);
        Pass(.5f);
        var page = (TestPage)place.Page!;
        Assert.Equal((1, 1, 1f), (page.Number, page.Opacity, page.Panel.Opacity));

        page.Close();
        // A second call during the closing must do nothing, so that closed is 1 and not 2.
        page.Close();
        Pass(.5f);
        Assert.Equal((false, 0, 1), (place.Shown, place.Children.Count, closed));
        int beats = page.Beats;
        Pass(.5f);
        Assert.Equal(beats, page.Beats);

        place.Open();
        Pass(.5f);
        Assert.Equal((2, true), (made, place.Shown));
    }

    [Fact]
    public void Whoever_switches_a_place_off_and_on_gets_a_new_page_and_the_old_one_rests()
    {
        place.Open();
        Pass(.02f);
        var first = (TestPage)place.Page!;
        (place.Active, place.Active) = (false, true);
        // Taken right after the switch. The old page must not beat again, and closed stays 0,
        // because being switched off is not the same as closing.
        int beats = first.Beats;
        Pass(.5f);
        Assert.Equal((2, 1, beats, 0), (made, place.Children.Count, first.Beats, closed));
    }

    [Fact]
    public void A_page_that_is_closed_before_it_appeared_or_whose_scene_ends_is_no_trouble()
    {
        place.Open();
        place.Close();
        Pass(.5f);
        Assert.Equal((false, 1), (place.Shown, closed));

        place.Open();
        place.Close();
        // The scene ends before the second page has finished closing, so its report never comes
        // and closed keeps the 1 from the first round.
        place.Parent!.Destroy();
        Pass(.5f);
        Assert.Equal(1, closed);
    }

    void Pass(float seconds)
    {
        for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
            stage.Frame(.01f);
    }
}
