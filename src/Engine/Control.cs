namespace Fortress.Engine;

/// <summary>
/// An object that takes taps, and keeps them from what lies behind it. A touch ends as a click or as a drag, never as both.
/// Points are seen from the control.
/// </summary>
public class Control : SceneObject
{
    /// <summary>Whether it wants to follow the finger; otherwise a drag goes to the control that it lies in.</summary>
    protected internal virtual bool Drags => false;

    protected internal virtual void PointerDown(SKPoint at) { }

    /// <summary>The finger left the canvas, or the touch became a drag of another control.</summary>
    protected internal virtual void PointerUp() { }

    /// <summary>The finger went down and up on the control without a drag.</summary>
    protected internal virtual void Click(SKPoint at) { }

    /// <summary>The finger moved by this way since the last call.</summary>
    protected internal virtual void Drag(SKPoint at, SKPoint way) { }

    protected internal virtual void DragEnd() { }

    /// <summary>The wheel was turned; returns false to leave it to the control that this one lies in.</summary>
    protected internal virtual bool Wheel(float lines) => false;
}
