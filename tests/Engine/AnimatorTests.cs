/*
 * Checks how an Animator chooses clips, calls their events and leaves its object behind. Each test
 * gets a stage of its own with one card at (100, 100) and a witness on that card, which logs the
 * events it answers. A test adds an animator, asks for clips by trigger, boolean or integer, and
 * moves time on only by calling Frame, directly or through Pass. Then it compares the log or the
 * card's place, size, turn and opacity.
 */
namespace Fortress.Tests.Engine;

public class AnimatorTests
{
    /// <summary>Answers the events of the clips and writes them down.</summary>
    sealed class Witness(List<string> log) : Component, IAnswerEvents
    {
        /// <summary>
        /// Runs inside the End event, so a test can change the card or the animator while the
        /// events of a frame are still being called.
        /// </summary>
        public Action? Also { get; set; }

        public void Begin() => log.Add("Begin");

        public void End()
        {
            log.Add("End");
            Also?.Invoke();
        }

        /// <summary>
        /// Begin and End reach the methods of those names; other events are asked for here. Null
        /// means that nobody answers, which the last test relies on.
        /// </summary>
        public Action? AnswerTo(string name) => name.StartsWith("Hit") ? () => log.Add(name) : null;
    }

    readonly List<string> log = [];
    readonly Stage stage = new();
    readonly SceneObject card;
    readonly Witness witness;

    public AnimatorTests()
    {
        card = stage.Keep(new SceneObject { Name = "Card", At = (100, 100) });
        witness = card.Add(new Witness(log));
    }

    void Pass(float seconds, float frame = .05f)
    {
        // Time moves in whole frames, so the clock may pass the end by less than one frame.
        for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
            stage.Frame(frame);
    }

    [Theory]
    [InlineData(.016f)]
    [InlineData(.1f)]
    [InlineData(3)]
    public void Events_come_once_and_in_order_however_late_the_frame(float frame)
    {
        // The events are given out of order on purpose. They must come by time, and those of one
        // moment, Hit2 and Hit3, in the order in which they were added. The one at .4 lies on the
        // very end of the clip and still counts.
        Clip first = new Clip(.4f).At(.4f, "End").At(.2f, "Hit2").At(0, "Begin").At(.2f, "Hit3");
        Clip second = new Clip(.3f).At(0, "HitAgain").At(.3f, "End");
        Animator animator = card.Add(new Animator().On("First", first).On("Second", second));

        // In the order in which they were asked for, the second one while the first still plays.
        animator.Trigger("First");
        stage.Frame(frame);
        animator.Trigger("Second");
        // With frames of 3 seconds, one step is longer than both clips together, and yet no event
        // may be lost or come twice.
        Pass(6, frame);

        Assert.Equal(["Begin", "Hit2", "Hit3", "End", "HitAgain", "End"], log);
    }

    [Fact]
    public void A_loop_calls_its_events_each_round()
    {
        card.Add(new Animator().Rest("Idle", new Clip(.5f) { Loops = true }.At(0, "Begin").At(.5f, "End")));
        stage.Frame(0);
        // 1.2 seconds are two full rounds of .5 and a part of the third, so Begin comes three
        // times and End twice. The end of one round comes before the start of the next, although
        // both fall on the same moment.
        stage.Frame(1.2f);
        Assert.Equal(["Begin", "End", "Begin", "End", "Begin"], log);
    }

    [Fact]
    public void Events_of_the_moment_that_switches_the_object_off_still_come_and_later_ones_do_not()
    {
        card.Add(new Animator().On("Close", new Clip(1).At(.5f, "End").At(.5f, "Hit1").At(.6f, "Hit2"))).Trigger("Close");
        witness.Also = () => card.Active = false;
        // One frame of a second covers all three events. End switches the card off at .5; Hit1
        // belongs to that same moment and still comes, Hit2 at .6 doesn't.
        Pass(3, 1);
        Assert.Equal(["End", "Hit1"], log);
    }

    [Fact]
    public void A_card_starts_acts_once_and_comes_back_to_rest()
    {
        Animator animator = null!;
        // Rest plays when nothing else is asked for, While as long as its boolean is set. Null as
        // a first value starts from whatever the object has at that moment. Layer opens a second
        // row of clips that runs beside the first, so Paper can fade the card during an action;
        // its "then" clip plays once the boolean is lowered.
        animator = card.Add(new Animator()
            .Rest("Idle", new Clip(1) { Loops = true }.Scale(1, 1.04f, end: .5f).Scale(null, 1, start: .5f))
            .While("Starter", new Clip(.3f).Scale(null, 1.2f).At(.3f, "End"))
            .While("Devil_Hits3", new Clip(.4f).Move((0, 0), (0, -300), end: .2f).Move(null, (0, 0)).At(.2f, "Hit3"))
            .While("Die", new Clip(.2f).Turn(0, 10))
            .Layer().While("Paper", new Clip(.1f).Fade(1, .5f), then: new Clip(.1f).Fade(.5f, 1)));
        // As the game does it: the starter's own event lowers its boolean and lets the action begin.
        witness.Also = () =>
        {
            animator.Set("Starter", false);
            animator.Set("Devil_Hits3", true);
        };

        List<string?> names = [];
        animator.Set("Starter", true);
        for (int frame = 0; frame < 30; frame++)
        {
            stage.Frame(.05f);
            // Only changes are noted, so a clip that began twice with another between would appear
            // twice.
            if (names.LastOrDefault() != animator.Playing)
                names.Add(animator.Playing);
            // Lowered as soon as the clip plays, so that it isn't played again. It still runs on
            // to its Hit3.
            if (animator.Playing == "Devil_Hits3")
                animator.Set("Devil_Hits3", false);
            if (frame == 8)
                animator.Set("Paper", true);
            if (frame == 10)
                animator.Set("Die", true);
        }

        Assert.Equal(["Starter", "Devil_Hits3", "Die"], names);
        Assert.Equal(["End", "Hit3"], log);
        // What a clip has set stays until another one sets it: 1.2 comes from Starter, 10 from Die
        // and .5 from Paper, while the move of Devil_Hits3 has come back to nothing.
        Assert.Equal(((100, 100), 1.2f, 10, .5f), (card.At, card.Scale, card.Turn, card.Opacity));

        animator.Set("Die", false);
        animator.Set("Paper", false);
        Pass(.2f);
        Assert.Equal(("Idle", 1f), (animator.Playing, card.Opacity));
    }

    [Fact]
    public void An_integer_chooses_a_clip_and_children_follow()
    {
        SceneObject lid = card.Add(new SceneObject { Name = "Lid" });
        SceneObject flash = card.Add(new SceneObject { Name = "Flash" });
        // On names the child that the following steps act upon, so one clip can move several
        // objects. The flash is shown at .1 and hidden at .2.
        Animator animator = card.Add(new Animator()
            .When("Turn", 1, new Clip(.2f).On("Lid").Turn(0, -30).On("Flash").Show(.1f).Hide(.2f))
            .When("Turn", 2, new Clip(.2f).On("Lid").Turn(null, 0)));
        animator.Set("Turn", 1);
        stage.Frame(.05f);
        Assert.False(flash.Active);
        Pass(.15f);
        Assert.True(flash.Active);
        Pass(1);
        // The lid stays at -30 after its clip, and the second clip starts from there because its
        // first value is null.
        Assert.Equal((-30, false), (lid.Turn, flash.Active));

        animator.Set("Turn", 2);
        Pass(.5f);
        Assert.Equal(0, lid.Turn);
    }

    [Fact]
    public void Switched_off_and_on_it_begins_anew_from_where_the_object_lies_now()
    {
        Animator animator = card.Add(new Animator().On("Leave", new Clip(.5f).Move((0, 0), (50, 0)).Scale(1, 0)));
        animator.Trigger("Leave");
        Pass(1);
        Assert.Equal(((150, 100), 0), (card.At, card.Scale));

        card.Active = false;
        card.X += 100;
        card.Active = true;
        Pass(1);
        // Moves are offsets from the object's own place. The card lay at 150, of which 50 were the
        // clip's; moved by 100 and switched on again it has lost these 50 and lies at 200, with
        // its size back at 1.
        Assert.Equal(((200, 100), 1), (card.At, card.Scale));
    }

    [Fact]
    public void A_clip_that_is_played_again_before_it_is_over_leaves_the_object_in_place()
    {
        Clip shake = new Clip(.26f).Move((0, 0), (14, 0), end: .13f).Move(null, (0, 0), start: .13f);
        for (int hit = 0; hit < 3; hit++)
        {
            card.Play(shake);
            // .1 of the .26 seconds, so the next play begins while the card is still off its
            // place. If that became the new starting point, the card would creep to the right with
            // each hit.
            Pass(.1f, .02f);
            Assert.NotEqual(100, card.X);
        }
        Pass(.3f);
        Assert.Equal(100, card.X);
    }

    [Fact]
    public void A_missing_object_or_answer_is_told_at_the_start()
    {
        // The event is due after a second, but the very first frame must fail and name it, so a
        // misspelt event shows even if its moment isn't reached.
        card.Add(new Animator().On("Open", new Clip(1).At(1, "Nobody")));
        Assert.Contains("Nobody", Assert.Throws<InvalidOperationException>(() => stage.Frame(0)).Message);
    }
}
