/*
 * Checks the life of components, sequences, scenes and touches by what they write into one shared
 * log. Show only asks for a scene; the next frame builds it, so most tests run one frame before
 * they look. LogOf then clears the log, acts and returns just the lines this produced, in order.
 */
namespace Fortress.Tests.Engine;

public class StageTests
{
    /// <summary>Writes down all that happens to it.</summary>
    sealed class Witness(string name, List<string> log, int order = 0) : Component
    {
        /// <summary>
        /// A lower order comes first, both in starting and in updating.
        /// </summary>
        protected override int Order => order;
        protected override void Created() => log.Add($"{name} created");
        protected override void Started() => log.Add($"{name} started");
        protected override void Update() => log.Add($"{name} updates");
        protected override void SwitchedOff() => log.Add($"{name} off");

        public Sequence Count(params float[] waits) => Wait([.. waits.Select(Seconds)]);

        public Sequence Wait(params Wait[] waits) => Run(Steps(waits));

        IEnumerable<Wait> Steps(Wait[] waits)
        {
            // Written before the first wait, so it shows that a sequence has begun; step n is
            // written once the nth wait is over.
            log.Add($"{name} step 0");
            for (int step = 1; step <= waits.Length; step++)
            {
                yield return waits[step - 1];
                log.Add($"{name} step {step}");
            }
        }
    }

    sealed class TestScene(Action<Scene> build) : Scene
    {
        protected override void Build() => build(this);
    }

    readonly List<string> log = [];
    readonly Stage stage = new();

    /// <summary>
    /// Replaces the recipe under the same name, so a second call leads to a new scene and not to
    /// the old one.
    /// </summary>
    void Show(Action<Scene> build)
    {
        stage.Scenes["Test"] = () => new TestScene(build);
        stage.Load("Test");
    }

    string[] LogOf(Action act)
    {
        log.Clear();
        act();
        // A copy, because the next call clears the list that witnesses go on writing to.
        return [.. log];
    }

    [Fact]
    public void All_components_of_a_scene_are_created_before_any_starts_and_update_in_their_order()
    {
        Show(scene =>
        {
            scene.Add(new Witness("late", log, order: 1));
            scene.Add(new SceneObject()).Add(new Witness("inner", log));
            scene.Add(new SceneObject { Active = false }).Add(new Witness("asleep", log));
        });
        // Creation follows the order of adding, but starting and updating follow Order, so "inner"
        // overtakes "late". The witness on the inactive object doesn't appear at all.
        Assert.Equal(
            ["late created", "inner created", "inner started", "late started", "inner updates", "late updates"],
            LogOf(() => stage.Frame(.1f)));
    }

    [Fact]
    public void A_component_that_is_switched_off_and_on_within_a_frame_still_updates_once()
    {
        SceneObject one = null!;
        Show(scene => (one = scene.Add(new SceneObject())).Add(new Witness("w", log)));
        stage.Frame(.1f);
        one.Active = false;
        one.Active = true;
        // A component entered twice would update four times in these two frames.
        Assert.Equal(["w updates", "w updates"], LogOf(() => { stage.Frame(.1f); stage.Frame(.1f); }));
    }

    [Fact]
    public void A_sequence_runs_at_once_then_in_the_first_frame_after_its_wait()
    {
        Witness witness = null!;
        Show(scene => witness = scene.Add(new Witness("w", log)));
        stage.Frame(.1f);

        // The code up to the first wait runs within the call itself, without a frame.
        Assert.Equal(["w step 0"], LogOf(() => witness.Count(.3f, 0)));
        Assert.Equal(["w updates", "w updates"], LogOf(() => { stage.Frame(.1f); stage.Frame(.1f); }));
        // The third frame completes .3 seconds, and the sequence goes on after the updates of that
        // frame. The wait of 0 that follows still lasts until the next one.
        Assert.Equal(["w updates", "w step 1"], LogOf(() => stage.Frame(.1f)));
        Assert.Equal(["w updates", "w step 2"], LogOf(() => stage.Frame(.1f)));
    }

    [Fact]
    public void A_sequence_waits_for_what_is_not_true_yet_and_for_other_sequences()
    {
        Witness witness = null!;
        Show(scene => witness = scene.Add(new Witness("w", log)));
        stage.Frame(.1f);
        bool came = false;
        Sequence first = null!;

        // A condition that is true already costs no frame, so step 1 comes within the call.
        Assert.Equal(["w step 0", "w step 1"], LogOf(() => first = witness.Wait(Wait.Until(() => true), Wait.Until(() => came))));
        Assert.Equal(["w step 0", "w updates", "w updates", "w step 1"], LogOf(() =>
        {
            // The condition is never met, so it is the limit of .2 that ends the wait, in the
            // second frame.
            witness.Wait(Wait.Until(() => false, atMost: .2f));
            stage.Frame(.1f);
            stage.Frame(.1f);
        }));
        witness.Wait(Wait.For(first));
        came = true;
        // The first sequence ends with its step 2, and the one waiting for it goes on in the same
        // frame.
        Assert.Equal(["w updates", "w step 2", "w step 1"], LogOf(() => stage.Frame(.1f)));
    }

    [Fact]
    public void Sequences_end_for_good_when_a_parent_is_switched_off()
    {
        Witness witness = null!;
        SceneObject parent = null!;
        Show(scene =>
        {
            parent = scene.Add(new SceneObject());
            witness = parent.Add(new SceneObject()).Add(new Witness("w", log));
        });
        stage.Frame(.1f);
        Sequence sequence = witness.Count(.1f);

        Assert.Equal(["w off"], LogOf(() => { parent.Active = false; stage.Frame(1); }));
        // A full second is far more than the wait of .1, yet no step follows: switching the parent
        // on brings back the updates, not the sequence.
        Assert.Equal(["w updates"], LogOf(() => { parent.Active = true; stage.Frame(1); }));
        Assert.False(sequence.Running);
    }

    [Fact]
    public void A_new_scene_takes_the_place_of_the_old_one_and_kept_objects_stay()
    {
        Show(scene => scene.Add(new Witness("old", log)));
        stage.Frame(.1f);
        SceneObject kept = stage.Keep(new SceneObject { Name = "Kept" });
        // The second object of that name is not taken; the first one is returned.
        Assert.Same(kept, stage.Keep(new SceneObject { Name = "Kept" }));

        Show(scene => scene.Add(new Witness("new", log)));
        // The old scene is switched off before anything of the new one is created.
        Assert.Equal(["old off", "new created", "new started", "new updates"], LogOf(() => stage.Frame(.1f)));
        Assert.Same(kept, stage.Find("Kept"));
    }

    /// <summary>Says which kind of touch it got.</summary>
    sealed class Pad(string name, List<string> log, bool drags = false) : Control
    {
        /// <summary>
        /// Decides whether a pad takes a moving touch; one that refuses leaves it to what it lies
        /// in.
        /// </summary>
        protected override bool Drags(SKPoint way) => drags;
        protected override void Click(SKPoint at) => log.Add($"{name} click {at.X:0},{at.Y:0}");
        protected override void Drag(SKPoint at, SKPoint way) => log.Add($"{name} drag {way.X:0}");
    }

    [Fact]
    public void A_touch_is_a_click_on_what_lies_on_top_or_a_drag_of_what_it_lies_in()
    {
        Show(scene =>
        {
            SceneObject list = scene.Add(new Pad("list", log, drags: true) { At = (100, 100), Size = (400, 400), Clips = true });
            list.Add(new Pad("row", log) { At = (0, 300), Size = (200, 200), Scale = .5f });
        });
        stage.Frame(.1f);

        // The row shows at half its size around its middle, from 150, 450 on; what hangs out of the list can't be touched.
        Assert.Equal(["row click 30,30"], LogOf(() => Touch(160, 460, 165, 465)));
        // This point is within the row's full size but left of the part that shows, so the list
        // gets it, in its own coordinates.
        Assert.Equal(["list click 10,310"], LogOf(() => Touch(110, 410, 110, 410)));
        // The touch begins on the row, which doesn't drag, so the list around it does.
        Assert.Equal(["list drag 60"], LogOf(() => Touch(160, 460, 220, 460)));
        // The row reaches down to 550, but the list ends at 500 and clips it.
        Assert.Equal([], LogOf(() => Touch(160, 520, 160, 520)));
    }

    /// <summary>
    /// There is no move in between, so lifting the finger decides between click and drag. A click
    /// reports the place of lifting: 165 is 15 from the row's left edge at 150, which at half size
    /// makes 30.
    /// </summary>
    void Touch(float x, float y, float toX, float toY)
    {
        stage.Hand.Down(x, y);
        stage.Hand.Up(toX, toY);
    }
}
