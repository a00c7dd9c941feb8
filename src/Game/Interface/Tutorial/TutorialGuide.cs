namespace Fortress.Game;

/// <summary>
/// Leads a new player through a scene. In every frame it finds out which lesson is due from how things stand, so that there is always a
/// next step, wherever an earlier run has broken off. Its object holds nothing but who speaks or points now.
/// </summary>
public abstract class TutorialGuide : Component
{
    const float UntilNext = 2;

    (Lesson? Lesson, SceneObject? Target) shown;

    /// <summary>Whether something covers the scene.</summary>
    protected abstract bool IsCovered { get; }

    /// <summary>The lesson that is due at a step; null while the player needs no help.</summary>
    protected abstract Lesson? Due(int step);

    /// <summary>What the scene calls by this name.</summary>
    protected abstract SceneObject? Find(string target);

    protected override void Update()
    {
        if (Server.PassedTutorial || IsCovered)
        {
            Object.Clear();
            shown = default;
            return;
        }
        Lesson? lesson = Due(Server.TutorialStep);
        SceneObject? target = lesson?.Target is string name ? Find(name) : null;
        if ((lesson, target) == shown)
            return;
        shown = (lesson, target);
        Object.Clear();
        if (lesson is null)
            return;
        Server.TutorialStep = lesson.Step;
        Server.Tutorial_Update = true;
        Run(Teach(lesson, target));
    }

    IEnumerable<Wait> Teach(Lesson lesson, SceneObject? target)
    {
        bool IsOver() => shown != (lesson, target);
        yield return Seconds(lesson.Delay);
        if (IsOver())
            yield break;
        Speech? speech = lesson.Says is Bubble words ? Object.Add(new Speech(words, dims: lesson.Target is null)) : null;
        if (target is not null)
            speech?.MakeRoomFor(target);
        if (speech is not null)
            yield return Seconds(lesson.Target is null ? UntilNext : 1);
        if (IsOver())
            yield break;
        if (target is not null)
        {
            Object.Add(new PointingHand(target));
            speech?.ToFront();
        }
        else if (speech is not null)
            ShowNext(speech.Next);
    }

    static void ShowNext(TextButton button)
    {
        button.Add(new Tutorial_NextButton());
        button.Active = true;
        button.Land(.6f, .25f);
    }
}
