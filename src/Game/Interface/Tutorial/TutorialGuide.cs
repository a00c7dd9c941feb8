namespace Fortress.Game;

/// <summary>
/// Leads a new player through a scene. In every frame it finds out which lesson is due from how things stand, so that there is always a
/// next step, wherever an earlier run has broken off. Its object holds nothing but who speaks or points now, and the dark around them.
/// </summary>
/// <param name="cards">What the player has.</param>
public abstract class TutorialGuide(CardCollection cards) : Component
{
    const float UntilNext = 2;

    /// <summary>Who is pointed at something later than this has time to look around first, in the light.</summary>
    const float Soon = 1;

    (Lesson? Lesson, SceneObject? Target) shown;
    Dusk? dusk;
    Speech? speech;
    PointingHand? hand;
    bool isHurried;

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
        if ((lesson, target) != shown)
            GoOn(lesson, target);
        else if (dusk is { HasLostItsTarget: true })
            LetLightIn();
    }

    /// <summary>Begins the next lesson. What the one before has left goes, or stays for it.</summary>
    void GoOn(Lesson? lesson, SceneObject? target)
    {
        (shown, isHurried) = ((lesson, target), false);
        hand?.Leave();
        hand = null;
        if (speech?.End(next: lesson?.Says?.Speaker) is false)
            speech = null;
        if (lesson is null)
            return;
        if (lesson is { Says: not null, Target: null })
            dusk ??= Object.Add(new Dusk { Tapped = Hurry });
        else if (lesson.Target is null || lesson.Delay > Soon)
            LetLightIn();
        else if (target is not null)
            dusk?.Light(target);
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
        yield return Wait.Until(() => isHurried, lesson.Delay);
        if (IsOver())
            yield break;
        if (lesson.Says is Bubble words)
        {
            if (lesson.Target is null)
                dusk?.Fall();
            Speak(words, target);
            yield return Wait.Until(() => isHurried && speech is { IsSaid: true }, lesson.Target is null ? UntilNext : 1);
            if (IsOver())
                yield break;
        }
        if (target is not null)
        {
            dusk ??= Object.Add(new Dusk());
            dusk.Light(target);
            dusk.Fall();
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

    /// <summary>A tap in the dark brings all that is said and the button that leads on. Another one only shows where that is.</summary>
    void Hurry()
    {
        isHurried = true;
        speech?.Next.Beat();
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
}
