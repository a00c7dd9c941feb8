using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>Small motions by which things say that something has happened to them.</summary>
public static class Beats
{
    /// <summary>Swells and comes back.</summary>
    public static void Beat(this SceneObject one, float to = 1.15f, float seconds = .2f)
    {
        if (one.Shown)
            one.ScaleTo(to, seconds * .4f).Then(() => one.ScaleTo(1, seconds * .6f, Ease.OutBack));
    }

    /// <summary>Springs up: grows beyond its size and comes back, evenly.</summary>
    public static void Pop(this SceneObject one, float to = 1.2f, float seconds = .2f)
    {
        if (one.Shown)
            one.ScaleTo(to, seconds, Ease.Linear).Then(() => one.ScaleTo(1, seconds, Ease.Linear));
    }

    /// <summary>Falls onto its place from above the page.</summary>
    public static void Land(this SceneObject one, float from = 2, float seconds = .2f)
    {
        if (!one.Shown)
            return;
        one.Scale = from;
        one.ScaleTo(1, seconds, Ease.OutBack);
    }

    /// <summary>Swings out, as something that has just been hung up.</summary>
    public static void HangUp(this SceneObject one, float degrees = 5, float seconds = .6f)
    {
        if (!one.Shown)
            return;
        one.Turn = degrees;
        one.TurnTo(0, seconds, Ease.OutBackBy(3));
    }

    /// <summary>Asks for patience: mostly what is awaited is here before anybody would have seen this.</summary>
    public static void ComeSlowly(this SceneObject one)
    {
        one.Opacity = 0;
        one.FadeTo(1, .6f, Ease.InCubic);
    }

    /// <summary>Says no, so that it is heard too.</summary>
    public static void Refuse(this SceneObject one)
    {
        one.Shake();
        MenuSounds.NotEnough_Play = true;
    }

    /// <summary>Says no, widely enough to be seen also while the page still springs up.</summary>
    public static void Shake(this SceneObject one, float way = 24, float seconds = .4f)
    {
        if (!one.Shown)
            return;
        float before = 0;
        one.Tween(0, 1, seconds, share =>
        {
            float now = way * (1 - share) * MathF.Sin(share * 6 * MathF.PI);
            one.X += now - before;
            before = now;
        }, Ease.Linear);
    }
}
