namespace Fortress.Engine;

/// <summary>
/// A share that runs to its new value, and the old one, which stays behind for a moment as a pale rest.
/// How it looks is up to those who draw it.
/// </summary>
public class Bar : SceneObject
{
    const float RunSeconds = .18f, RestSeconds = .45f;

    Tween? run;
    Tween? follow;

    /// <summary>What it shows now, from 0 to 1.</summary>
    public float Value { get; private set; }

    /// <summary>Where the pale rest ends; never less than the value.</summary>
    public float Rest { get; private set; }

    /// <summary>Shows a value at once.</summary>
    /// <param name="rest">Where a pale rest ends that stays.</param>
    public void Show(float value, float rest = 0)
    {
        run?.Stop();
        follow?.Stop();
        (Value, Rest) = (value, Math.Max(value, rest));
    }

    /// <summary>Runs to a value; what was lost follows.</summary>
    public Tween RunTo(float value, float seconds = RunSeconds)
    {
        run?.Stop();
        follow?.Stop();
        follow = this.Tween(Rest, value, RestSeconds, rest => Rest = Math.Max(rest, Value)).After(seconds);
        return run = this.Tween(Value, value, seconds, now => (Value, Rest) = (now, Math.Max(Rest, now)));
    }
}
