namespace Fortress.Engine;

/// <summary>
/// An object that takes taps, and keeps them from what lies behind it. A touch ends as a click or as a drag, never as both.
/// Points are seen from the control.
/// </summary>
public class Control : SceneObject
{
    /// <summary>It is on its way out: what lies on it can still be seen, but no longer be tapped.</summary>
    public bool Leaves { get; protected set; }

    /// <summary>A tap on it costs the player something or can't be taken back, so it counts only from a finger that isn't in haste.</summary>
    public bool Costs { get; init; }

    /// <summary>Whether nothing lies above its middle.</summary>
    public bool IsFree => Stage?.Hand.ControlAt(MatrixToCanvas.MapPoint(Width / 2, Height / 2)) == this;

    /// <summary>How far beside it a finger still hits it, sideways and up or down, if it hits nothing better.</summary>
    protected internal virtual (float X, float Y) Reach => default;

    /// <summary>Whether it wants to follow a finger that sets out this way; otherwise the control that it lies in is asked.</summary>
    protected internal virtual bool Drags(SKPoint way) => false;

    /// <summary>
    /// Whether a touch is a drag from the start: what moves fast can only be meant to be held, and in a text each letter counts.
    /// </summary>
    protected internal virtual bool Catches => false;

    protected internal virtual void PointerDown(SKPoint at) { }

    /// <summary>A finger in haste came down on it, which doesn't count.</summary>
    protected internal virtual void TouchedTooSoon() { }

    /// <summary>The finger left the canvas, or the touch became a drag of another control.</summary>
    protected internal virtual void PointerUp() { }

    /// <summary>The finger went down and up on the control without a drag.</summary>
    protected internal virtual void Click(SKPoint at) { }

    /// <summary>It follows the finger from now on.</summary>
    protected internal virtual void DragBegin() { }

    /// <summary>The finger moved by this way since the last call.</summary>
    protected internal virtual void Drag(SKPoint at, SKPoint way) { }

    protected internal virtual void DragEnd() { }

    /// <summary>The wheel was turned; returns false to leave it to the control that this one lies in.</summary>
    protected internal virtual bool Wheel(float lines) => false;

    internal bool IsHit(SKPoint at, bool exactly) =>
        Contains(at.X, at.Y) || (!exactly && Reach != default
            && at.X >= -Reach.X && at.Y >= -Reach.Y && at.X < Width + Reach.X && at.Y < Height + Reach.Y);
}
