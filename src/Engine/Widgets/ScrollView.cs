namespace Fortress.Engine;

/// <summary>
/// A window onto something longer than itself: it follows the finger, glides on, gives way softly at its ends and springs
/// back. Its reach is that of the objects in <see cref="Content"/>; a list may also grow upwards, or to the left.
/// </summary>
public class ScrollView : Control
{
    /// <summary>How much of its speed a glide loses; the higher, the shorter it is.</summary>
    const float Friction = 2.4f;

    const float Spring = 14;

    /// <summary>How far it can be pulled beyond its ends.</summary>
    const float Give = 320;

    const float Slow = 30, TooFastToTap = 80;
    const float WheelStep = 180, WheelSeconds = .25f;

    float speed;
    float before;
    Tween? run;
    float goal;

    public ScrollView()
    {
        Clips = true;
        Content = Add(new Strip(this));
        Add(new Glide(this));
    }

    /// <summary>Holds the things to scroll.</summary>
    public SceneObject Content { get; }

    /// <summary>Scrolls from side to side instead of up and down.</summary>
    public bool Sideways { get; init; }

    /// <summary>Free space after the last thing.</summary>
    public float Margin { get; set; }

    /// <summary>The player can't move it.</summary>
    public bool Locked { get; set; }

    /// <summary>Whether a finger moves it now.</summary>
    public bool IsDragged { get; private set; }

    /// <summary>How far it has been scrolled from where it began; down and to the right are positive.</summary>
    public float Position
    {
        get => Sideways ? -Content.X : -Content.Y;
        private set => Content.At = Sideways ? (-value, Content.Y) : (Content.X, -value);
    }

    /// <summary>The positions between which it rests.</summary>
    public (float First, float Last) Limits
    {
        get
        {
            float first = 0, last = Length;
            for (int i = 0; i < Content.Children.Count; i++)
            {
                (float start, float end) = Span(Content.Children[i]);
                if (Content.Children[i].Active)
                    (first, last) = (Math.Min(first, start), Math.Max(last, end));
            }
            return (first < 0 ? first - Margin : 0, last > Length ? last + Margin - Length : 0);
        }
    }

    float Length => Sideways ? Width : Height;

    /// <summary>Brings it to a position, at once or in so many seconds.</summary>
    public void ScrollTo(float position, float seconds = 0)
    {
        run?.Stop();
        speed = 0;
        goal = Within(position);
        if (seconds > 0)
            run = this.Tween(Position, goal, seconds, value => Position = value);
        else
            Position = goal;
    }

    /// <summary>Brings one thing to the beginning of the window, or so far into it.</summary>
    public void ScrollTo(SceneObject one, float seconds = 0, float into = 0)
    {
        (float x, float y) = one.At;
        for (SceneObject? group = one.Parent; group != Content; group = group.Parent)
        {
            if (group is null)
                throw new ArgumentException($"{one.Name} doesn't lie in {Name}.", nameof(one));
            (x, y) = (x + group.X, y + group.Y);
        }
        ScrollTo((Sideways ? x : y) - into, seconds);
    }

    protected internal override bool Catches => speed is > TooFastToTap or < -TooFastToTap || run is { Running: true };

    protected internal override bool Drags(SKPoint way) => CanScroll && Sideways == Math.Abs(way.X) > Math.Abs(way.Y);

    protected internal override void DragBegin()
    {
        run?.Stop();
        IsDragged = true;
        speed = 0;
        before = Position;
    }

    protected internal override void Drag(SKPoint at, SKPoint way)
    {
        if (Locked)
            return;
        float move = Sideways ? -way.X : -way.Y;
        float beyond = Position - Within(Position);
        if (beyond * move > 0)
            move *= Math.Max(0, 1 - Math.Abs(beyond) / Give) / 2;
        Position += move;
    }

    protected internal override void DragEnd()
    {
        IsDragged = false;
        if (Math.Abs(speed) < Slow)
            speed = 0;
    }

    protected internal override bool Wheel(float lines)
    {
        if (!CanScroll || (Sideways && LiesInList))
            return false;
        float from = run is { Running: true } ? goal : Position;
        float to = Within(from - lines * WheelStep);
        if (to == from)
            return false;
        ScrollTo(to, WheelSeconds);
        return true;
    }

    bool CanScroll => !Locked && Limits is (not 0, _) or (_, not 0);

    /// <summary>Whether the wheel belongs to a list around it that scrolls up and down.</summary>
    bool LiesInList
    {
        get
        {
            for (SceneObject? one = Parent; one is not null; one = one.Parent)
            {
                if (one is ScrollView { Sideways: false, CanScroll: true })
                    return true;
            }
            return false;
        }
    }

    float Within(float position)
    {
        (float first, float last) = Limits;
        return Math.Clamp(position, first, last);
    }

    (float Start, float End) Span(SceneObject one) => Sideways ? (one.X, one.X + one.Width) : (one.Y, one.Y + one.Height);

    void Move(float seconds)
    {
        if (IsDragged)
        {
            // Smoothed over some frames, because a finger's last moves before it lifts are uneven.
            float now = seconds > 0 ? (Position - before) / seconds : 0;
            speed += (now - speed) * (1 - MathF.Exp(-seconds / .025f));
            before = Position;
        }
        else if (run is not { Running: true })
        {
            const float Step = 1 / 60f;
            for (; seconds > 0; seconds -= Step)
                GlideOn(Math.Min(seconds, Step));
        }
    }

    void GlideOn(float seconds)
    {
        float end = Within(Position);
        float beyond = Position - end;
        if (beyond != 0)
        {
            // A spring that comes to rest as fast as it can without swinging.
            float fade = MathF.Exp(-Spring * seconds);
            float pull = speed + Spring * beyond;
            beyond = (beyond + pull * seconds) * fade;
            speed = (speed - Spring * pull * seconds) * fade;
            bool rests = Math.Abs(beyond) < .5f && Math.Abs(speed) < Slow;
            (Position, speed) = rests ? (end, 0) : (end + beyond, speed);
        }
        else if (speed != 0)
        {
            float fade = MathF.Exp(-Friction * seconds);
            Position += speed * (1 - fade) / Friction;
            speed = Math.Abs(speed) < Slow ? 0 : speed * fade;
        }
    }

    /// <summary>Moves the view while no finger does.</summary>
    sealed class Glide(ScrollView view) : Component
    {
        protected internal override void Update() => view.Move(Stage.Clock.Delta);
    }

    /// <summary>
    /// Draws only what can be seen through the window, and groups without a size of their own. Only that has to be there when the list
    /// appears; from then on pictures are held for what lies up to a window's length away.
    /// </summary>
    sealed class Strip(ScrollView view) : SceneObject
    {
        /// <summary>How far shadows and glows may hang over a thing.</summary>
        const float Overhang = 80;

        /// <summary>The position for which pictures are held; null before it has been seen.</summary>
        float? held;

        protected override void RenderChildren(SKCanvas canvas, float opacity)
        {
            if (held is not float position || Math.Abs(view.Position - position) > view.Length / 2)
            {
                held = view.Position;
                PrepareChildren(Stage!.Textures);
            }
            for (int i = 0; i < Children.Count; i++)
            {
                if (IsNear(Children[i], Overhang))
                    Children[i].Render(canvas, opacity);
            }
        }

        internal override void PrepareChildren(Textures textures)
        {
            foreach (SceneObject child in Children)
            {
                if (IsNear(child, held is null ? Overhang : view.Length))
                    child.PrepareAll(textures);
            }
        }

        bool IsNear(SceneObject one, float distance)
        {
            (float start, float end) = view.Span(one);
            return end == start || (end > view.Position - distance && start < view.Position + view.Length + distance);
        }
    }
}
