namespace Fortress.Engine;

/// <summary>The finger or mouse: finds what it touches, and decides between click and drag.</summary>
public sealed class Hand
{
    /// <summary>How far a finger may tremble before a touch becomes a drag.</summary>
    const float DragBegins = 18;

    /// <summary>
    /// Whoever taps again this soon after lifting the finger hasn't seen yet what the last tap has brought. Three taps a second are slow
    /// enough: each of them presses for a while.
    /// </summary>
    const float BlindSeconds = .255f;

    /// <summary>What is this close to the last click lies in its place.</summary>
    const float SamePlace = 40;

    /// <summary>Whoever still taps there without a rest this long after a click means what is there now.</summary>
    const float LongestHaste = .65f;

    /// <summary>Whoever taps there again this soon still means the button that has gone with its page, not the one that lay behind it.</summary>
    const float RestSeconds = .4f;

    readonly SceneObject root;
    readonly Clock clock;
    (Control? On, SKPoint At, double Time) click;
    Control[] behindClick = [];
    double lifted = double.NegativeInfinity;
    Control? touched;
    Control? dragged;
    SKPoint start;
    SKPoint last;

    internal Hand(SceneObject root, Clock clock) => (this.root, this.clock) = (root, clock);

    /// <summary>Whether it touches the canvas.</summary>
    public bool IsDown { get; private set; }

    /// <summary>Where it is on the canvas: a mouse is somewhere also while it touches nothing.</summary>
    public SKPoint At => last;

    /// <summary>Whether a tap on a button does anything now. Buttons that always work don't ask.</summary>
    public Func<bool> Counts { get; set; } = () => true;

    /// <summary>A button was tapped while taps don't count.</summary>
    public event Action<Button>? TappedInVain;

    /// <summary>What it touched last; a text field loses the focus when this changes.</summary>
    public event Action<Control?>? Touched;

    public void Down(float x, float y)
    {
        if (IsDown)
            return;
        IsDown = true;
        start = last = new SKPoint(x, y);
        Control? found = ControlAt(last);
        if (found is not null && IsBlindTo(found))
        {
            found.TouchedTooSoon();
            return;
        }
        touched = found;
        Touched?.Invoke(touched);
        if (touched is null)
            return;
        dragged = Upwards(touched).FirstOrDefault(control => control.Catches);
        if (dragged is null)
        {
            touched.PointerDown(SeenFrom(touched, last));
            return;
        }
        touched = null;
        dragged.PointerDown(SeenFrom(dragged, last));
        dragged.DragBegin();
    }

    public void Move(float x, float y)
    {
        var now = new SKPoint(x, y);
        SKPoint before = last;
        last = now;
        if (!IsDown)
            return;

        if (dragged is null && touched is not null && SKPoint.Distance(now, start) > DragBegins)
        {
            dragged = Upwards(touched).FirstOrDefault(control => control.Drags(now - start));
            dragged?.DragBegin();
            if (dragged is not null && dragged != touched)
            {
                touched.PointerUp();
                touched = null;
            }
        }
        dragged?.Drag(SeenFrom(dragged, now), SeenFrom(dragged, now) - SeenFrom(dragged, before));
    }

    public void Up(float x, float y)
    {
        if (!IsDown)
            return;
        Move(x, y);
        (IsDown, lifted) = (false, clock.Now);
        (Control? control, Control? drag) = (touched, dragged);
        touched = dragged = null;

        bool clicked = drag is null && control is not null && control.IsHit(SeenFrom(control, last), exactly: false);
        control?.PointerUp();
        drag?.DragEnd();
        if (!clicked || !control!.Shown || Upwards(control).Any(one => one.Leaves))
            return;
        click = (control, last, clock.Now);
        behindClick = [.. ControlsAt(root, last, exactly: true).Where(one => one is Button).Except(Upwards(control))];
        control.Click(SeenFrom(control, last));
    }

    /// <summary>Whether a tap on a button counts now. If not, whoever listens can tell the player.</summary>
    public bool Allows(Button button)
    {
        if (Counts())
            return true;
        TappedInVain?.Invoke(button);
        return false;
    }

    /// <summary>A blind tap pays for nothing, and doesn't mean what has come to the place of the last click meanwhile.</summary>
    bool IsBlindTo(Control control)
    {
        bool inPlace = SKPoint.Distance(last, click.At) < SamePlace;
        if (inPlace && behindClick.Contains(control))
            return !clock.HasReached(lifted + RestSeconds);
        return !clock.HasReached(lifted + BlindSeconds)
            && (control.Costs || control != click.On && inPlace && !clock.HasReached(click.Time + LongestHaste));
    }

    public void Wheel(float x, float y, float lines)
    {
        last = new SKPoint(x, y);
        if (ControlAt(last) is not Control control)
            return;
        foreach (Control one in Upwards(control))
        {
            if (one.Wheel(lines))
                return;
        }
    }

    /// <summary>
    /// The uppermost control at a point of the canvas, or close to it. Between two small neighbours the one under the finger
    /// is meant, and a small one rather than a large one behind it.
    /// </summary>
    public Control? ControlAt(SKPoint point)
    {
        Control? near = ControlsAt(root, point, exactly: false).FirstOrDefault();
        if (near is null || near.IsHit(SeenFrom(near, point), exactly: true))
            return near;
        return ControlsAt(root, point, exactly: true).FirstOrDefault() is Control hit && hit.Reach != default ? hit : near;
    }

    /// <summary>All controls at a point, the uppermost first.</summary>
    static IEnumerable<Control> ControlsAt(SceneObject one, SKPoint point, bool exactly)
    {
        if (!one.Active || !one.Matrix.TryInvert(out SKMatrix inward))
            yield break;
        point = inward.MapPoint(point);
        if (one is not Control { Leaves: true } && (!one.Clips || one.Contains(point.X, point.Y)))
        {
            for (int i = one.Children.Count - 1; i >= 0; i--)
            {
                foreach (Control found in ControlsAt(one.Children[i], point, exactly))
                    yield return found;
            }
        }
        if (one is Control control && control.IsHit(point, exactly))
            yield return control;
    }

    static SKPoint SeenFrom(SceneObject one, SKPoint point) =>
        one.MatrixToCanvas.TryInvert(out SKMatrix inward) ? inward.MapPoint(point) : default;

    static IEnumerable<Control> Upwards(SceneObject control)
    {
        for (SceneObject? one = control; one is not null; one = one.Parent)
        {
            if (one is Control found)
                yield return found;
        }
    }
}
