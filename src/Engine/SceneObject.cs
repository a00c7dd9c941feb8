namespace Fortress.Engine;

/// <summary>
/// One thing of a scene, with a place in the tree of things. It draws itself, then what it holds, in the order in which
/// that was added. Places and sizes are units of the 1080 x 1920 canvas, counted from the upper left corner of the parent.
/// </summary>
public class SceneObject : SceneMember
{
    /// <summary>How far away the eye is; the nearer, the more a thing that swings or tilts is distorted.</summary>
    const float EyeDistance = 1400;

    readonly List<SceneObject> children = [];
    readonly List<Component> components = [];
    bool active = true;

    /// <summary>The first of what it holds that is drawn; those before it lie hidden.</summary>
    int firstSeen;

    /// <summary>By what <see cref="Find"/> knows it; the name of its class unless something better is given.</summary>
    public string Name { get => field ?? GetType().Name; set; }

    public SceneObject? Parent { get; private set; }
    public IReadOnlyList<SceneObject> Children => children;
    public IReadOnlyList<Component> Components => components;

    /// <summary>Where it lives; null before it is on a stage and after it was destroyed.</summary>
    public Stage? Stage { get; private set; }

    public float X { get; set; }
    public float Y { get; set; }
    public float Width { get; set; }
    public float Height { get; set; }
    public float ScaleX { get; set; } = 1;
    public float ScaleY { get; set; } = 1;

    /// <summary>Degrees, clockwise.</summary>
    public float Turn { get; set; }

    /// <summary>Degrees around its upright axis, as a door turns: at 180 its back is seen.</summary>
    public float Swing { get; set; }

    /// <summary>Degrees around its level axis, as a lid turns: at 180 its back is seen.</summary>
    public float Tilt { get; set; }

    /// <summary>0 is gone, 1 is solid; what it holds fades along.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>The point that stays in place when the object is scaled or turned, as shares of its size.</summary>
    public (float X, float Y) Pivot { get; set; } = (.5f, .5f);

    /// <summary>Cuts off what its children draw outside its box.</summary>
    public bool Clips { get; set; }

    public (float X, float Y) At { get => (X, Y); set => (X, Y) = value; }
    public (float Width, float Height) Size { get => (Width, Height); set => (Width, Height) = value; }

    /// <summary>Where its pivot lies in the parent; set the size first.</summary>
    public (float X, float Y) Middle
    {
        get => (X + Width * Pivot.X, Y + Height * Pivot.Y);
        set => (X, Y) = (value.X - Width * Pivot.X, value.Y - Height * Pivot.Y);
    }

    /// <summary>Both scales at once.</summary>
    public float Scale { get => ScaleX; set => ScaleX = ScaleY = value; }

    /// <summary>Its box, seen from itself.</summary>
    public SKRect Box => SKRect.Create(0, 0, Width, Height);

    /// <summary>
    /// Its own switch. An object that is off, or lies in one that is off, is neither drawn nor tapped, its components rest and
    /// their sequences end.
    /// </summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            bool inLife = Stage is not null && (Parent?.Shown ?? true);
            active = value;
            if (inLife && value)
                SwitchOn();
            else if (inLife)
                SwitchOff();
        }
    }

    /// <summary>On a stage and switched on together with all that it lies in.</summary>
    public bool Shown => Stage is not null && active && (Parent is null || Parent.Shown);

    /// <summary>Puts an object or a component into this one and returns it.</summary>
    public T Add<T>(T member) where T : SceneMember
    {
        member.JoinTo(this);
        return member;
    }

    /// <summary>The first object of this name in here, at any depth, switched on or not.</summary>
    public SceneObject? Find(string name)
    {
        foreach (SceneObject child in children)
        {
            if (child.Name == name)
                return child;
            if (child.Find(name) is SceneObject found)
                return found;
        }
        return null;
    }

    /// <summary>The first component of this kind on the object itself.</summary>
    public T? Get<T>() where T : class => components.OfType<T>().FirstOrDefault();

    /// <summary>Takes it off the stage for good, with all that it holds.</summary>
    public void Destroy()
    {
        SwitchOff();
        Parent?.children.Remove(this);
        Parent = null;
        Leave();
    }

    /// <summary>Destroys what it holds, but not itself.</summary>
    public void Clear()
    {
        while (children.Count > 0)
            children[^1].Destroy();
    }

    /// <summary>Draws it after its sisters.</summary>
    public void ToFront()
    {
        if (Parent is null || Parent.children[^1] == this)
            return;
        Parent.children.Remove(this);
        Parent.children.Add(this);
    }

    /// <summary>Draws the object itself, its upper left corner at 0, 0. The opacity includes that of its parents.</summary>
    protected virtual void Draw(SKCanvas canvas, float opacity)
    {
    }

    /// <summary>Asks for the pictures that it is going to draw, so that they are there when its scene appears.</summary>
    protected virtual void Prepare(Textures textures)
    {
    }

    /// <summary>Gives back the memory of what it drew; called when it leaves the stage for good.</summary>
    protected virtual void Free()
    {
    }

    /// <summary>Whether a point, seen from the object, lies on it.</summary>
    protected internal virtual bool Contains(float x, float y) => x >= 0 && y >= 0 && x < Width && y < Height;

    /// <summary>From its own places to those of its parent.</summary>
    public SKMatrix Matrix
    {
        get
        {
            (float x, float y) = (Width * Pivot.X, Height * Pivot.Y);
            SKMatrix matrix = SKMatrix.CreateScaleTranslation(ScaleX, ScaleY, 0, 0);
            if (Swing != 0 || Tilt != 0)
                matrix = matrix.PostConcat(InDepth());
            if (Turn != 0)
                matrix = matrix.PostConcat(SKMatrix.CreateRotationDegrees(Turn));
            return SKMatrix.CreateTranslation(-x, -y).PostConcat(matrix).PostConcat(SKMatrix.CreateTranslation(X + x, Y + y));
        }
    }

    // A point swings around the upright axis, then tilts around the level one; the further away it comes to lie, the closer it
    // moves to the middle.
    SKMatrix InDepth()
    {
        (float swingSin, float swingCos) = Around(Swing);
        (float tiltSin, float tiltCos) = Around(Tilt);
        return new SKMatrix(
            swingCos, 0, 0,
            swingSin * tiltSin, tiltCos, 0,
            swingSin * tiltCos / EyeDistance, -tiltSin / EyeDistance, 1);
    }

    /// <summary>
    /// What has been turned right over lies exactly flat: the last trace of depth would cost Skia ten times as much as the picture.
    /// </summary>
    static (float Sin, float Cos) Around(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return (MathF.Abs(sin) < 1e-6f ? 0 : sin, cos);
    }

    /// <summary>From its own places to those of the whole canvas.</summary>
    public SKMatrix MatrixToCanvas => Parent is null ? Matrix : Matrix.PostConcat(Parent.MatrixToCanvas);

    /// <summary>Draws it and all that it holds.</summary>
    public void Render(SKCanvas canvas, float opacity = 1)
    {
        opacity *= Opacity;
        if (!active || opacity <= 0 || ScaleX == 0 || ScaleY == 0)
            return;

        int state = canvas.Save();
        canvas.Concat(Matrix);
        Draw(canvas, opacity);
        if (Clips)
            canvas.ClipRect(Box);
        RenderChildren(canvas, opacity);
        canvas.RestoreToCount(state);
    }

    /// <summary>Draws what it holds, from back to front.</summary>
    protected virtual void RenderChildren(SKCanvas canvas, float opacity)
    {
        for (int i = firstSeen; i < children.Count; i++)
            children[i].Render(canvas, opacity);
    }

    /// <summary>Whether it paints every pixel of the canvas, as long as it lies still and is solid.</summary>
    protected virtual bool FillsCanvas => false;

    /// <summary>Whether what it holds is seen as it is; otherwise nothing in it can hide what lies behind.</summary>
    protected virtual bool IsClear => Opacity >= 1 && !Clips && At == (0, 0) && (ScaleX, ScaleY) == (1, 1) && (Turn, Swing, Tilt) == (0, 0, 0);

    /// <summary>
    /// Finds the foremost thing that fills the canvas. What lies behind it, such as the home screen behind a page, isn't drawn until
    /// <see cref="ShowAll"/>.
    /// </summary>
    internal SceneObject? HideWhatIsCovered()
    {
        if (!active || !IsClear)
            return null;
        for (int i = children.Count - 1; i >= 0; i--)
        {
            if (children[i].HideWhatIsCovered() is SceneObject ground)
            {
                firstSeen = i;
                return ground;
            }
        }
        return FillsCanvas ? this : null;
    }

    internal void ShowAll()
    {
        for (SceneObject? one = Parent; one is not null; one = one.Parent)
            one.firstSeen = 0;
    }

    internal void PrepareAll(Textures textures)
    {
        Prepare(textures);
        PrepareChildren(textures);
    }

    /// <summary>Lets what it holds ask for pictures, as far as it may soon be seen.</summary>
    internal virtual void PrepareChildren(Textures textures)
    {
        foreach (SceneObject child in children)
            child.PrepareAll(textures);
    }

    internal override void JoinTo(SceneObject owner)
    {
        if (Parent is not null)
            throw new InvalidOperationException($"{Name} already lies in {Parent.Name}.");
        Parent = owner;
        owner.children.Add(this);
        if (owner.Stage is not Stage stage)
            return;
        stage.Textures.HasNewcomers = true;
        Enter(stage);
    }

    internal void Attach(Component component)
    {
        components.Add(component);
        if (Shown)
            component.SwitchOn(Stage!);
    }

    /// <summary>Brings it and all that it holds onto a stage. Every component is created before any of them starts.</summary>
    internal void Enter(Stage stage)
    {
        Settle(stage);
        if (Shown)
            SwitchOn();
    }

    void Settle(Stage stage)
    {
        Stage = stage;
        foreach (SceneObject child in children)
            child.Settle(stage);
    }

    void Leave()
    {
        Stage = null;
        Free();
        foreach (Component component in components)
            component.Leave();
        foreach (SceneObject child in children)
            child.Leave();
    }

    // Components may add, remove and switch objects while they are being switched themselves, so these walk by index.
    void SwitchOn()
    {
        for (int i = 0; i < components.Count; i++)
            components[i].SwitchOn(Stage!);
        for (int i = 0; i < children.Count && Shown; i++)
        {
            if (children[i].active)
                children[i].SwitchOn();
        }
    }

    void SwitchOff()
    {
        for (int i = 0; i < components.Count; i++)
            components[i].SwitchOff();
        // Also those that are off: one of the components may have switched them just now.
        for (int i = 0; i < children.Count; i++)
            children[i].SwitchOff();
    }
}
