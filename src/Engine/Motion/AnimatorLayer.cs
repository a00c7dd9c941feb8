namespace Fortress.Engine;

/// <summary>Decides which clip plays, one at a time.</summary>
sealed class AnimatorLayer
{
    int beganAt;

    public AnimatorState? Rest { get; set; }
    public List<AnimatorState> States { get; } = [];
    public AnimatorState? Now { get; private set; }

    public IEnumerable<AnimatorState> All =>
        States.Concat(States.Select(state => state.Then)).Append(Rest).OfType<AnimatorState>();

    public void Play(Animator animator, float seconds)
    {
        // A clip that ends within the frame hands the rest of it to the next one.
        float rest = Now?.Player!.Advance(seconds) ?? 0;
        while (animator.Awake && Next() is AnimatorState next)
        {
            next.Player!.Begin();
            Now?.Player!.Finish();
            Now = next;
            beganAt = next.Parameter?.Raised ?? 0;
            if (next.Once)
                next.Parameter!.Lower();
            rest = next.Player.Advance(rest);
            if (rest == 0)
                return;
        }
    }

    /// <summary>Begins anew; booleans and integers stay as they are.</summary>
    public void Forget()
    {
        Now = null;
        foreach (AnimatorState state in States)
        {
            if (state.Once)
                state.Parameter!.Lower();
        }
    }

    AnimatorState? Next()
    {
        bool held = Now is { IsWanted: true } && Now.Parameter!.Raised == beganAt;
        bool free = Now is null || Now == Rest || (Now.Player!.MayLeave && !held);
        if (free && Now?.Then is not null)
            return Now.Then;

        AnimatorState? next = null;
        foreach (AnimatorState state in States)
        {
            if (state.IsWanted && (free || state.AtOnce) && !(state == Now && held)
                && (next is null || state.Parameter!.Raised < next.Parameter!.Raised))
                next = state;
        }
        return next ?? (free && Now != Rest ? Rest : null);
    }
}

/// <summary>A clip and what asks for it.</summary>
sealed record AnimatorState(string Name, Clip Clip)
{
    public Parameter? Parameter { get; init; }
    public int Wanted { get; init; }
    public bool Once { get; init; }
    public bool AtOnce { get; init; }
    public AnimatorState? Then { get; init; }
    public ClipPlayer? Player { get; set; }

    public bool IsWanted => Parameter?.Value == Wanted;
}

/// <summary>A trigger, boolean or integer, and in which order it was set among the others.</summary>
sealed class Parameter
{
    public int Value { get; private set; }
    public int Raised { get; private set; }

    public void Set(int value, int order)
    {
        if (value != Value)
            (Value, Raised) = (value, order);
    }

    public void Lower() => Value = 0;
}
