/*
 * Plays with buttons, lists, a two-sided card and a bar as a finger or a wheel would, and checks
 * where they end up and which callbacks ran. Keep puts a widget on the stage, Swipe and Pass drive
 * the hand and the clock frame by frame, and the callbacks write into the log that is compared at
 * the end. The expected numbers follow from the sizes set up in List: rows of 200 in a window of
 * 600. xUnit makes a new instance for each case, so log and stage are not shared.
 */
namespace Fortress.Tests.Engine;

public class WidgetTests
{
    const float Frame = 1 / 60f;

    readonly List<string> log = [];
    readonly Stage stage = new();

    void Pass(float seconds)
    {
        for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
            stage.Frame(Frame);
    }

    /// <summary>Moves a finger over the canvas, a frame for each stretch, and lifts it.</summary>
    void Swipe(float x, float y, float wayX, float wayY, int frames = 6, float hold = 0)
    {
        // With no way to go this is a tap that lasts six frames, a tenth of a second.
        stage.Hand.Down(x, y);
        for (int i = 1; i <= frames; i++)
        {
            stage.Hand.Move(x + wayX * i / frames, y + wayY * i / frames);
            stage.Frame(Frame);
        }
        // The finger rests here while still down, which takes away its speed: a list let go after
        // a hold stays put, one let go at once glides on.
        Pass(hold);
        stage.Hand.Up(x + wayX, y + wayY);
    }

    /// <summary>A list with twenty rows of 200, shown through a window of 600.</summary>
    ScrollView List(string name, bool sideways = false)
    {
        // Twenty rows make 4000; with the margin of 50 and less the window of 600, the furthest
        // position is 3450.
        var list = new ScrollView { Name = name, Size = (600, 600), Sideways = sideways, Margin = 50 };
        for (int i = 0; i < 20; i++)
        {
            string row = $"{name} {i}";
            list.Content.Add(new Button
            {
                Name = row,
                At = sideways ? (i * 200, 0) : (0, i * 200),
                Size = sideways ? (200, 600) : (600, 200),
                Clicked = () => log.Add(row),
            });
        }
        return list;
    }

    [Fact]
    public void A_button_shrinks_under_the_finger_and_says_why_it_does_nothing()
    {
        Button button = stage.Keep(new Button
        {
            At = (100, 100),
            Size = (300, 100),
            Scale = .5f,
            Pressed = () => log.Add("pressed"),
            Released = () => log.Add("released"),
            Clicked = () => log.Add("clicked"),
            Refused = () => log.Add("refused"),
        });

        // Around its middle (250, 150) the half-sized button reaches from 175 to 325 and from 125
        // to 175, so this touch lies just inside the corner. Pressed to .45 it begins at 182.5 and
        // 127.5, yet the release must still count as a click.
        stage.Hand.Down(176, 126);
        Pass(.3f);
        Assert.Equal(.45f, button.Scale, 6);
        // The edge that was touched has moved away from the finger by now.
        stage.Hand.Up(176, 126);
        Pass(.3f);
        Assert.Equal(.5f, button.Scale);

        button.Enabled = false;
        Swipe(200, 150, 0, 0);
        // The disabled button adds only its refusal: no press, release or click.
        Assert.Equal(["pressed", "released", "clicked", "refused"], log);
    }

    [Fact]
    public void A_button_that_is_tapped_while_it_still_grows_reaches_its_full_size()
    {
        Button button = stage.Keep(new Button { Size = (300, 100), Scale = .5f });
        button.ScaleTo(1, .3f);
        Pass(.1f);
        // The tap falls in the middle of the growth. If the button took its scale at that moment
        // for its resting size, it would stay too small.
        Swipe(150, 50, 0, 0);
        Pass(1);
        Assert.Equal(1, button.Scale);
    }

    [Fact]
    public void Small_buttons_are_easy_to_hit_and_do_not_steal_from_each_other()
    {
        SceneObject page = stage.Keep(new Control { Name = "Page", Size = (1000, 1000) });
        page.Add(new Button { At = (100, 100), Size = (50, 50), Clicked = () => log.Add("left") });
        page.Add(new Button { At = (160, 100), Size = (50, 50), Clicked = () => log.Add("right") });
        // The buttons cover 100 to 150 and 160 to 210. A tap 15 beside and 10 above the left one
        // still hits it, one at 148 stays with the button it is on, and one 30 beyond the right
        // one hits nothing.
        Swipe(85, 90, 0, 0);
        Swipe(148, 125, 0, 0);
        Swipe(225, 160, 0, 0);
        Swipe(240, 125, 0, 0);
        Assert.Equal(["left", "left", "right"], log);
    }

    [Fact]
    public void A_list_follows_the_finger_glides_on_and_a_tap_only_stops_it()
    {
        ScrollView list = stage.Keep(List("row"));

        Swipe(300, 500, 0, -300, hold: .3f);
        Assert.InRange(list.Position, 240, 300);
        float rest = list.Position;
        Pass(1);
        Assert.Equal(rest, list.Position);

        Swipe(300, 500, 0, -300);
        Pass(.2f);
        // The finger went only 300, so anything from 350 on shows that the list glided further by
        // itself.
        Assert.InRange(list.Position, rest + 350, 3450);
        // This tap lands while the list still glides: it must stop it without clicking the row
        // beneath.
        Swipe(300, 300, 0, 0);
        rest = list.Position;
        Pass(1);
        Assert.Equal(rest, list.Position);
        Assert.Empty(log);

        Swipe(300, 300, 0, 0);
        // The cast comes first, then a division of whole numbers. At rest 1000 the finger is at
        // 1300 in the content, which gives row 6.
        Assert.Equal([$"row {(int)(rest + 300) / 200}"], log);
    }

    [Fact]
    public void A_list_gives_way_at_its_ends_and_springs_back()
    {
        ScrollView list = stage.Keep(List("row"));

        Swipe(300, 100, 0, 500, hold: .2f);
        // The finger pulls 500 past the start, but the list yields by 300 at most.
        Assert.InRange(list.Position, -300, -50);
        Pass(2);
        Assert.Equal(0, list.Position);

        // Eight swipes of 500 make 4000, more than the 3450 there are, so the end is reached even
        // without the glide.
        for (int i = 0; i < 8; i++)
            Swipe(300, 550, 0, -500, frames: 3);
        Pass(3);
        Assert.Equal(20 * 200 + 50 - 600, list.Position);

        // However late the frame, it never comes to rest outside.
        Swipe(300, 550, 0, -500, frames: 3);
        stage.Frame(2);
        Assert.Equal(3450, list.Position, 1f);
    }

    [Fact]
    public void Things_in_a_list_can_be_shown_at_once_or_in_time_and_by_the_wheel()
    {
        ScrollView list = stage.Keep(List("row"));
        list.ScrollTo(list.Find("row 5")!, into: 400);
        // Row 5 begins at 1000, and 400 down the window leaves 600. Without seconds it holds at
        // once, before any frame.
        Assert.Equal(600, list.Position);
        list.ScrollTo(list.Find("row 19")!, seconds: .5f);
        Pass(1);
        // Row 19 begins at 3800, but the position stops at the end of the list.
        Assert.Equal(3450, list.Position);
        stage.Hand.Wheel(300, 300, 1);
        stage.Hand.Wheel(300, 300, 1);
        Pass(1);
        // Each notch is worth 180, and the second adds to the first although no frame lies between
        // them.
        Assert.Equal(3450 - 360, list.Position);

        list.Locked = true;
        stage.Hand.Wheel(300, 300, 1);
        Swipe(300, 500, 0, -300);
        Pass(1);
        Assert.Equal(3450 - 360, list.Position);
    }

    [Fact]
    public void A_list_in_pages_that_turn_sideways_takes_only_its_own_drags()
    {
        ScrollView pages = stage.Keep(new ScrollView { Sideways = true, Size = (600, 600) });
        ScrollView list = pages.Content.Add(List("row"));
        // The next page lies to the left, as one reads.
        pages.Content.Add(new SceneObject { At = (-600, 0), Size = (600, 600) });

        // The way is mainly up, so the inner list takes the whole drag and the pages don't move at
        // all.
        Swipe(300, 500, 10, -300, hold: .2f);
        Assert.True(list.Position > 200 && pages.Position == 0);
        Pass(1);
        float rest = list.Position;

        Swipe(100, 300, 400, 10, hold: .2f);
        Assert.InRange(pages.Position, -400, -300);
        // The pages now stand between -400 and -300, which has shifted the list to the right, but
        // 500 is still over it.
        stage.Hand.Wheel(500, 300, -1);
        Pass(1);
        Assert.Equal(rest + 180, list.Position);
        Assert.Empty(log);
    }

    [Theory]
    [InlineData(.25f)]
    [InlineData(.35f)]
    public void Whoever_clicks_without_a_rest_never_hits_what_the_first_click_has_brought_to_light(float pause)
    {
        stage.Keep(new Button { Name = "behind", Size = (300, 300), Clicked = () => log.Add("behind") });
        Button above = stage.Keep(new Button { Name = "above", Size = (300, 300) });
        above.Clicked = above.Destroy;

        Swipe(100, 100, 0, 0);
        // The last tap comes .6 or .8 seconds after the first click, yet it is still ignored: the
        // rest is counted from the latest tap, not from the click.
        for (int more = 0; more < 2; more++)
        {
            Pass(pause);
            Swipe(110, 100, 0, 0);
        }
        Assert.Empty(log);
        // After this rest taps get through, and the second of two quick ones as well, since the
        // first brought nothing new to light.
        Pass(.4f);
        Swipe(110, 100, 0, 0);
        Swipe(110, 100, 0, 0);
        Assert.Equal(["behind", "behind"], log);
    }

    [Fact]
    public void A_card_that_was_turned_over_is_tapped_on_its_back_as_it_is_seen()
    {
        SceneObject face = new() { Size = (300, 400) }, back = new() { Size = face.Size };
        face.Add(new Button { Size = face.Size, Clicked = () => log.Add("face") });
        back.Add(new Button { Size = (150, 400), Clicked = () => log.Add("back left") });
        back.Add(new Button { At = (150, 0), Size = (150, 400), Clicked = () => log.Add("back right") });
        TwoSided card = stage.Keep(new TwoSided(face, back) { At = (100, 100) });

        card.SwingTo(60, .1f);
        Pass(.2f);
        // The card's middle is at 250. Swung by 60 degrees it shows half its width, about 175 to
        // 325, so 300 hits and 350 misses.
        Swipe(300, 300, 0, 0);
        // Seen from the side it has become narrow.
        Swipe(350, 300, 0, 0);
        card.SwingTo(180, .5f);
        Pass(1);
        // On the back, left must mean left on the screen, not left on a mirrored face. The tilt
        // below turns the card over the other axis, and the same holds there.
        Swipe(120, 300, 0, 0);
        card.Swing = 0;
        card.Tilt = 180;
        Pass(.1f);
        Swipe(380, 300, 0, 0);
        Assert.Equal(["face", "back left", "back right"], log);
    }

    [Fact]
    public void A_bar_leaves_a_rest_that_follows()
    {
        Bar bar = stage.Keep(new Bar());
        bar.Show(.8f);
        bar.RunTo(.3f);
        Pass(.2f);
        Assert.Equal(.3f, bar.Value);
        // The value has arrived, while the rest has still to follow it down from .8.
        Assert.InRange(bar.Rest, .6f, .8f);
        Pass(.5f);
        Assert.Equal(.3f, bar.Rest);
    }
}
