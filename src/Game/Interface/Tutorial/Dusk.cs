namespace Fortress.Game;

/// <summary>
/// The dark in which a new player is taught. It is whole while somebody speaks, opens around what is to be tapped, and its light glides
/// on to what comes next.
/// </summary>
public sealed class Dusk : SceneObject
{
    const float Margin = 38, FadeSeconds = .25f, GlideSeconds = .35f;

    readonly Scrim whole;
    readonly Picture open;
    readonly Lid lid;
    SceneObject? lit;
    SKRect from;
    float way = 1, openness;

    public Dusk()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Opacity = 0;
        whole = Add(new Scrim { Size = Size });
        open = Add(new Picture("speech/night"));
        lid = Add(new Lid { Size = Size });
        Add(new Eye());
    }

    /// <summary>What a tap does while nothing is lit.</summary>
    public Action? Tapped { init => lid.Tapped = value; }

    /// <summary>What it is open around isn't there any more.</summary>
    public bool HasLostItsTarget => lit is { Shown: false };

    public void Fall() => this.FadeTo(1, FadeSeconds);

    /// <summary>Opens around something, which can be tapped from now on.</summary>
    public void Light(SceneObject target)
    {
        if (target == lit)
            return;
        lid.Active = false;
        if (lit is not null)
        {
            from = SKRect.Create(open.X, open.Y, open.Width, open.Height);
            this.Tween(0, 1, GlideSeconds, share => way = share, Ease.InOutCubic);
        }
        else if (Opacity > 0)
            this.Tween(0, 1, FadeSeconds, share => openness = share);
        else
            openness = 1;
        lit = target;
    }

    public void Leave()
    {
        lid.Active = false;
        this.FadeTo(0, FadeSeconds).Then(Destroy);
    }

    /// <summary>Follows what is lit, which may still be on its way.</summary>
    void Follow()
    {
        open.Opacity = openness;
        // Both together are as dark as one of them alone.
        whole.Opacity = (1 - openness) / (1 - Scrim.Darkness * openness);
        if (lit is not { Shown: true })
            return;
        SKRect box = this.BoxOf(lit);
        box.Inflate(Margin, Margin);
        open.At = (Between(from.Left, box.Left), Between(from.Top, box.Top));
        open.Size = (Between(from.Width, box.Width), Between(from.Height, box.Height));

        float Between(float before, float now) => before + (now - before) * way;
    }

    sealed class Eye : Component
    {
        protected override void Update() => ((Dusk)Object).Follow();
    }

    /// <summary>Keeps taps from everything that lies in the dark.</summary>
    sealed class Lid : Control
    {
        public Action? Tapped { get; set; }

        protected override void Click(SKPoint at) => Tapped?.Invoke();
    }
}
