namespace Fortress.Engine;

/// <summary>Something to tap, made of whatever objects it holds. Mostly it shrinks a little under the finger.</summary>
public class Button : Control
{
    const float PressSeconds = .2f;

    /// <summary>What a finger hits without aiming.</summary>
    const float Finger = 88;

    /// <summary>How far a finger may slip off while it taps.</summary>
    const float Slip = 30;

    Tween? press;
    (float X, float Y) rest;

    /// <summary>How large it is under the finger.</summary>
    protected float PressedScale { get; init; } = .9f;

    /// <summary>Whether a tap does anything. When not, it only says why, if somebody listens to <see cref="Refused"/>.</summary>
    public bool Enabled { get; set; } = true;

    /// <summary>Whether it works even while taps don't count, because it closes something or leads out.</summary>
    public bool Always { get; set; }

    public bool IsPressed { get; private set; }

    public Action? Pressed { get; set; }
    public Action? Released { get; set; }
    public Action? Clicked { get; set; }

    /// <summary>It was tapped while it was not enabled.</summary>
    public Action? Refused { get; set; }

    protected internal override (float X, float Y) Reach
    {
        get
        {
            (float x, float y) = (Math.Max(0, Finger - Width) / 2, Math.Max(0, Finger - Height) / 2);
            return IsPressed ? (x + Slip + Width * (1 - PressedScale), y + Slip + Height * (1 - PressedScale)) : (x, y);
        }
    }

    protected internal override void PointerDown(SKPoint at)
    {
        if (!Enabled)
            return;
        if (press is not { Running: true })
            rest = Stage!.GoalOf(this, Property.Scale) ?? (ScaleX, ScaleY);
        IsPressed = true;
        press = this.Tween(Property.Scale, (rest.X * PressedScale, rest.Y * PressedScale), PressSeconds);
        Pressed?.Invoke();
    }

    protected internal override void PointerUp()
    {
        if (!IsPressed)
            return;
        IsPressed = false;
        if (Stage is not null)
            press = this.Tween(Property.Scale, rest, PressSeconds, Ease.OutBack);
        Released?.Invoke();
    }

    protected internal override void Click(SKPoint at)
    {
        if (!Enabled)
            Refused?.Invoke();
        else if (Clicked is not null && (Always || Stage!.Hand.Allows(this)))
            Clicked();
    }
}
