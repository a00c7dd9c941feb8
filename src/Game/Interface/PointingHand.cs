namespace Fortress.Game;

/// <summary>A hand that taps on what the player should tap next.</summary>
public sealed class PointingHand : SceneObject
{
    static readonly Clip Tap = new Clip(1.1f) { Loops = true }
        .On("Hand").Move((-46, -46), (0, 0), Ease.InOutQuad, end: .4f).Scale(1, .9f, start: .4f, end: .5f)
        .Scale(null, 1, start: .5f, end: .65f).Move(null, (-46, -46), Ease.InOutQuad, .65f)
        .On("Ring").Scale(.3f, 1.3f, start: .42f, end: .9f).Fade(0, 0, end: .42f).Fade(.9f, 0, start: .42f, end: .9f);

    /// <param name="x">Where its finger taps, on the canvas.</param>
    public PointingHand(float x, float y)
    {
        At = (x, y);
        Add(new Picture("lights/ring") { Name = "Ring", Middle = (0, 0) });
        Add(new Picture("speech/hand") { Name = "Hand", Size = (220, 220), Pivot = (.937f, .881f), Middle = (0, 0) });
        Add(new Animator()).Rest(nameof(Tap), Tap);
    }
}
