namespace Fortress.Game;

/// <summary>A hand that taps on what the player should tap next. It takes no taps itself.</summary>
public sealed class PointingHand : SceneObject
{
    /// <summary>Wider buttons have their word on the right and their price on the left. They are touched between both.</summary>
    const float WideTarget = 800;

    /// <summary>What is lower is a button. It is touched on its upper edge, so that the hand hides neither its words nor its price.</summary>
    const float TallTarget = 200;

    /// <summary>Left of this the hand would reach over the edge and comes from the other side.</summary>
    const float Room = 230;

    static readonly Clip Tap = new Clip(1.1f) { Loops = true }
        .On("Hand").Move((-46, -46), (0, 0), Ease.InOutQuad, end: .4f).Scale(1, .9f, start: .4f, end: .5f)
        .Scale(null, 1, start: .5f, end: .65f).Move(null, (-46, -46), Ease.InOutQuad, .65f)
        .On("Ring").Scale(.3f, 1.3f, start: .42f, end: .9f).Fade(0, 0, end: .42f).Fade(.9f, 0, start: .42f, end: .9f);

    readonly SceneObject finger;

    public PointingHand(SceneObject target)
    {
        Target = target;
        Opacity = 0;
        finger = Add(new SceneObject());
        finger.Add(new Picture("lights/ring") { Name = "Ring", Middle = (0, 0) });
        finger.Add(new Picture("speech/hand") { Name = "Hand", At = (-268, -252), Pivot = (.94f, .88f) });
        finger.Add(new Animator()).Rest(nameof(Tap), Tap);
        Add(new Aim());
    }

    /// <summary>What the player should tap.</summary>
    public SceneObject Target { get; }

    /// <summary>It has been understood.</summary>
    public void Leave()
    {
        Name = "Leaving";
        this.FadeTo(0, .15f).Then(Destroy);
    }

    /// <summary>Follows its target, which may still be on its way.</summary>
    void Point()
    {
        if (!Target.Shown)
            return;
        SKRect box = Parent!.BoxOf(Target);
        float third = box.Width > WideTarget ? box.Width / 2 : Math.Min(box.Width / 4, 120);
        bool fromRight = box.Left + third < Room;
        finger.At = (fromRight ? box.Right - third : box.Left + third, box.Height < TallTarget ? box.Top + box.Height / 6 : box.MidY);
        finger.ScaleX = fromRight ? -1 : 1;
    }

    sealed class Aim : Component
    {
        protected override void Started() => Object.FadeTo(1, .25f);

        protected override void Update() => ((PointingHand)Object).Point();
    }
}
