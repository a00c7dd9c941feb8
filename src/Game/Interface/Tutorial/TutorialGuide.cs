namespace Fortress.Game;

/// <summary>
/// Leads a new player through a scene. In every frame it finds out which lesson is due from how things stand, so that there is always a
/// next step, wherever an earlier run has broken off. Its object holds nothing but who speaks or points now, and the dark around them.
/// </summary>
/// <param name="cards">What the player has.</param>
public abstract class TutorialGuide(CardCollection cards) : Component
{
    const float UntilNext = 2;

    (Lesson? Lesson, SceneObject? Target) shown;
    Dusk? dusk;
    Speech? speech;
    PointingHand? hand;

    /// <summary>Whether something covers the scene.</summary>
    protected abstract bool IsCovered { get; }

    /// <summary>The lesson that is due at a step; null while the player needs no help.</summary>
    protected abstract Lesson? Due(int step);

    /// <summary>What the scene calls by this name.</summary>
    protected abstract SceneObject? Find(string target);

    protected override void Update()
    {
        if (!Server.PassedTutorial && Server.TutorialStep >= Lessons.ToUpgrade.Step && cards.LevelOf(Cards.All[0]) > 1)
            End();
        if (Server.PassedTutorial || IsCovered)
        {
            Object.Clear();
            (shown, dusk, speech, hand) = (default, null, null, null);
            return;
        }
        Lesson? lesson = Due(Server.TutorialStep);
        SceneObject? target = lesson?.Target is string name ? Find(name) : null;
        if ((lesson, target) == shown)
            return;
        shown = (lesson, target);
        hand?.Leave();
        hand = null;
        if (speech?.End(next: lesson?.Says?.Speaker) is false)
            speech = null;
        if (lesson is null or { Says: null, Target: null })
            LetLightIn();
        if (lesson is null)
            return;
        // What is to be tapped next can be tapped at once, also in the dark.
        dusk?.TakesTaps = lesson.Target is null;
        Server.TutorialStep = lesson.Step;
        Server.Tutorial_Update = true;
        Run(Teach(lesson, target));
    }

    /// <summary>
    /// The first upgrade ends the tutorial. What the server tells of the card counts too: the page that celebrates it may never have come.
    /// </summary>
    static void End()
    {
        (Server.PassedTutorial, Server.TutorialStep) = (true, Lessons.Upgrade.Step);
        Server.DSJson1?.PassedTutorial = true;
        Server.DSJson1?.TutorialStep = Lessons.Upgrade.Step;
        Server.Tutorial_Update = true;
    }

    IEnumerable<Wait> Teach(Lesson lesson, SceneObject? target)
    {
        bool IsOver() => shown != (lesson, target);
        yield return Seconds(lesson.Delay);
        if (IsOver())
            yield break;
        if (lesson.Says is Bubble words)
        {
            if (lesson.Target is null)
                dusk ??= Object.Add(new Dusk());
            Speak(words, target);
            yield return Seconds(lesson.Target is null ? UntilNext : 1);
            if (IsOver())
                yield break;
        }
        if (target is not null)
        {
            LetLightIn();
            hand = Object.Add(new PointingHand(target));
            speech?.ToFront();
        }
        else if (lesson.Says is not null)
            ShowNext(speech!.Next);
    }

    void Speak(Bubble words, SceneObject? target)
    {
        Speech? before = speech;
        speech = Object.Add(new Speech(words, isThere: before is not null));
        if (target is not null)
            speech.MakeRoomFor(target);
        if (before is null)
            return;
        float y = speech.Y;
        speech.Y = before.Y;
        speech.MoveTo(speech.X, y, .3f);
        before.Destroy();
    }

    void LetLightIn()
    {
        dusk?.Leave();
        dusk = null;
    }

    static void ShowNext(TextButton button)
    {
        button.Add(new Tutorial_NextButton());
        button.Active = true;
        button.Land(.6f, .25f);
    }

    /// <summary>The dark in which everything waits for the end of a speech.</summary>
    sealed class Dusk : SceneObject
    {
        const float FadeSeconds = .25f;

        readonly Control lid;

        public Dusk()
        {
            Size = (Stage.CanvasWidth, Stage.CanvasHeight);
            Opacity = 0;
            Add(new Scrim { Size = Size });
            lid = Add(new Control { Size = Size });
            Add(new Fall());
        }

        /// <summary>Whether nothing that lies in it can be tapped.</summary>
        public bool TakesTaps { set => lid.Active = value; }

        public void Leave()
        {
            TakesTaps = false;
            this.FadeTo(0, FadeSeconds).Then(Destroy);
        }

        sealed class Fall : Component
        {
            protected override void Started() => Object.FadeTo(1, FadeSeconds);
        }
    }
}
