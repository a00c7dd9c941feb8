/*
 * Checks how tweens carry the values of a scene object over time, and what becomes of them when
 * the object is switched off, destroyed or given a newer tween. xUnit makes a new instance for
 * each case, so that stage and object start fresh. Most tests start tweens, let Pass run frames by
 * the stage's clock and compare what was reached; the easings are asked directly.
 */
namespace Fortress.Tests.Engine;

public class TweenTests
{
    readonly Stage stage = new();
    readonly SceneObject one;

    public TweenTests() => one = stage.Keep(new SceneObject { Name = "One", Size = (100, 100) });

    /// <summary>
    /// Whole frames run until the clock has reached the end, so the time that passes can be longer
    /// than asked by part of a frame.
    /// </summary>
    void Pass(float seconds, float frame = 1 / 60f)
    {
        for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
            stage.Frame(frame);
    }

    /// <summary>
    /// Five frames of .0997 come to .4985 of .5. The .003 of the way still left is 2.7e-8 when
    /// cubed, too little for a float to tell from 1.
    /// </summary>
    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(.0997f)] // leaves a last frame so close to the end that the easing rounds to it
    [InlineData(5)]
    public void The_end_value_arrives_exactly_and_once(float frame)
    {
        List<float> values = [];
        List<int> ends = [];
        one.Tween(3, 7.1f, .5f, values.Add, Ease.OutCubic).Then(() => ends.Add(values.Count));

        Pass(5, frame);

        Assert.Equal(7.1f, values[^1]);
        Assert.Single(values, 7.1f);
        // The callback noted how many values had come by then: one entry, equal to the final
        // count, shows that it ran once and after the last value.
        Assert.Equal(values.Count, Assert.Single(ends));
    }

    [Fact]
    public void Whole_numbers_count_exactly_up_and_down()
    {
        // Above 16,777,216 a float can't hold every whole number, so counting through floats would
        // skip some of these.
        List<int> up = [], down = [];
        one.Count(20_000_001, 20_000_004, 1, up.Add, Ease.Linear);
        one.Count(3, 0, 1, down.Add, Ease.Linear);
        Pass(2);
        Assert.Equal([20_000_001, 20_000_002, 20_000_003, 20_000_004], up.Distinct());
        Assert.Equal([3, 2, 1, 0], down.Distinct());
        Assert.Single(up, 20_000_004);
    }

    [Fact]
    public void It_goes_on_while_its_object_is_off_and_ends_with_it()
    {
        int ends = 0;
        one.ScaleTo(2, .5f).Then(() => ends++);
        one.Active = false;
        Pass(1);
        Assert.Equal((2, 1), (one.Scale, ends));

        one.ScaleTo(3, .5f).Then(() => ends++);
        Pass(.1f);
        one.Destroy();
        float left = one.Scale;
        Pass(1);
        Assert.Equal((left, 1), (one.Scale, ends));
    }

    [Fact]
    public void A_new_one_takes_over_from_where_the_old_one_is()
    {
        one.ScaleTo(.9f, .2f);
        one.MoveTo(50, 0, .5f);
        Pass(.1f);
        one.ScaleTo(1, .1f);
        // Read after the new tween was started, so a jump at its start would show here. The move
        // in X must go on undisturbed.
        float before = one.Scale;
        Assert.InRange(before, .901f, .99f);
        Pass(.05f);
        Assert.InRange(one.Scale, before, 1);
        Pass(.4f);
        Assert.Equal((1, 50), (one.Scale, one.X));
    }

    [Fact]
    public void It_can_fly_to_an_object_elsewhere_in_the_tree()
    {
        SceneObject goal = stage.Keep(new SceneObject { Name = "Page", At = (200, 300), Scale = .5f, Pivot = (0, 0) })
            .Add(new SceneObject { At = (100, 0), Size = (40, 40) });
        one.MoveTo(goal, .8f).After(.5f);
        Pass(.4f);
        Assert.Equal((0, 0), one.At);
        Pass(1);
        // The goal's middle is (120, 20) on its page; halved and shifted by (200, 300) that makes
        // (260, 310).
        Assert.Equal((260, 310), one.Middle);
    }

    [Fact]
    public void Every_easing_goes_from_0_to_1()
    {
        // Reflection finds the easings, so that a new field of this type is tested without a
        // change here.
        foreach (var field in typeof(Ease).GetFields().Where(field => field.FieldType == typeof(Ease)))
        {
            var ease = (Ease)field.GetValue(null)!;
            Assert.Equal((0, 1), (ease.At(0), ease.At(1)));
            if (ease != Ease.Jump)
                Assert.InRange(ease.At(.999f), .97f, 1.03f);
            Assert.InRange(ease.At(.001f), -.03f, .03f);
        }
    }

    [Fact]
    public void Slow_motion_holds_up_nothing_but_what_is_seen()
    {
        float moved = 0;
        one.Tween(0, 1, 1, share => moved = share, Ease.Linear);
        Sequence waits = stage.Run([new Wait(1)]);
        stage.Clock.Pace = .25f;
        Pass(1);
        Assert.True(waits.HasEnded);
        Assert.Equal(.25f, moved, .02f);
        stage.Clock.Pace = 1;
        // A quarter is done, and .76 at full pace takes it just past the end.
        Pass(.76f);
        Assert.Equal(1, moved);
    }
}
