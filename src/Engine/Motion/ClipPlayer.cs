namespace Fortress.Engine;

/// <summary>A clip together with the objects that it moves and the methods that it calls, and how far it has come.</summary>
sealed class ClipPlayer
{
    // Sums of frame times miss round numbers by a hair; nothing must take a frame longer for that.
    const float Hair = 1e-5f;

    readonly Animator animator;
    readonly Clip clip;
    readonly (Pose Pose, (float X, float Y) Begin)[] moved;
    readonly Action[] calls;
    float time;

    public ClipPlayer(Animator animator, Clip clip)
    {
        (this.animator, this.clip) = (animator, clip);
        moved = [.. clip.Curves.Select(curve => (animator.PoseOf(curve.Child, curve.Property), default((float, float))))];
        calls = [.. clip.Events.Select(one => animator.AnswerTo(one.Name))];
    }

    /// <summary>Whether all has been played, or goes round and round.</summary>
    public bool MayLeave => clip.Loops || time + Hair >= clip.Seconds;

    public void Begin()
    {
        time = -1;
        for (int i = 0; i < moved.Length; i++)
        {
            moved[i].Pose.FindHome();
            moved[i].Begin = moved[i].Pose.Value;
        }
    }

    /// <summary>Leaves everything as it is at the end of the clip.</summary>
    public void Finish()
    {
        if (clip.Loops || time < clip.Seconds)
            Show(clip.Seconds);
    }

    /// <summary>Plays on and returns by how much the end was passed just now.</summary>
    public float Advance(float seconds)
    {
        if (!clip.Loops && time >= clip.Seconds)
            return 0;

        float before = time;
        time = Math.Max(time, 0) + seconds;
        Show(clip.Loops ? time % clip.Seconds : time);
        for (; clip.Loops && time + Hair >= clip.Seconds; time = Math.Max(time - clip.Seconds, 0), before = -1)
            Call(before, clip.Seconds);
        Call(before, time);
        if (time + Hair < clip.Seconds)
            return 0;

        float passed = Math.Max(time - clip.Seconds, 0);
        time = clip.Seconds;
        return passed;
    }

    void Show(float at)
    {
        for (int i = 0; i < moved.Length; i++)
            moved[i].Pose.Value = clip.Curves[i].At(at + Hair, moved[i].Begin);
    }

    // When an event switches the object off, those of the same moment still come, later ones don't.
    void Call(float after, float until)
    {
        float last = -1;
        for (int i = 0; i < calls.Length; i++)
        {
            float due = clip.Events[i].Time;
            if (due <= after + Hair || due > until + Hair)
                continue;
            if (!animator.Awake && due > last)
                return;
            last = due;
            calls[i]();
        }
    }
}

/// <summary>A property of one object that an animator moves, and what it was before.</summary>
sealed class Pose(SceneObject one, Property property)
{
    (float X, float Y) home = property.Get(one);
    (float X, float Y) away;

    public bool Is(SceneObject other, Property what) => one == other && property == what;

    /// <summary>Places are seen from home, everything else is taken as it is.</summary>
    public (float X, float Y) Value
    {
        get => property == Property.Place ? away : property.Get(one);
        set
        {
            if (property == Property.Place)
                away = value;
            property.Set(one, property == Property.Place ? (home.X + away.X, home.Y + away.Y) : value);
        }
    }

    /// <summary>Takes note if somebody else has given the object another place.</summary>
    public void FindHome()
    {
        if (property == Property.Place)
            home = (one.X - away.X, one.Y - away.Y);
    }

    public void Reset()
    {
        FindHome();
        away = default;
        property.Set(one, home);
    }
}
