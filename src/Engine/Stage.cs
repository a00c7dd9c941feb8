using System.Collections.Concurrent;

namespace Fortress.Engine;

/// <summary>
/// Where the game plays: one scene at a time, the objects that outlive scenes, and the frame that moves them all.
/// It knows nothing of windows; something outside gives it time, taps and a canvas.
/// </summary>
public sealed class Stage
{
    /// <summary>Size of the canvas on which everything is placed.</summary>
    public const float CanvasWidth = 1080, CanvasHeight = 1920;

    /// <summary>Seconds for which pictures are kept that nobody shows: what was just closed is often opened again.</summary>
    const float PicturesStay = 5;

    readonly List<Component> awake = [];
    readonly List<Sequence> sequences = [];
    readonly List<Tween> tweens = [];
    readonly ConcurrentQueue<Action> posted = new();
    readonly SceneObject root;
    readonly SceneObject lasting;
    int serial;
    double lettingGo = double.PositiveInfinity;
    bool unsorted;

    public Stage()
    {
        root = new SceneObject { Name = "Stage", Size = (CanvasWidth, CanvasHeight) };
        root.Enter(this);
        lasting = root.Add(new SceneObject { Name = "Lasting", Size = root.Size });
        Hand = new Hand(root, Clock);
        Hand.Touched += control => Keyboard.Field = Keyboard.Field == control ? Keyboard.Field : null;
    }

    public Clock Clock { get; } = new();

    /// <summary>The finger or mouse on the canvas.</summary>
    public Hand Hand { get; }

    public Keyboard Keyboard { get; } = new();

    /// <summary>All that sounds.</summary>
    public Mixer Mixer { get; } = new();

    /// <summary>The pictures in use.</summary>
    public Textures Textures { get; } = new();

    /// <summary>How to make each scene, by name.</summary>
    public Dictionary<string, Func<Scene>> Scenes { get; } = [];

    /// <summary>The scene that plays now.</summary>
    public Scene? Scene { get; private set; }

    /// <summary>The scene that is being made ready; the old one plays until then.</summary>
    public Scene? NextScene { get; private set; }

    /// <summary>The object of this name: in the scene, or among those that outlive scenes.</summary>
    public SceneObject? Find(string name) => root.Find(name);

    /// <summary>Begins to load a scene. It takes the place of the present one as soon as it is ready.</summary>
    public void Load(string name)
    {
        if (!Scenes.TryGetValue(name, out Func<Scene>? make))
            throw new ArgumentException($"There is no scene \"{name}\".", nameof(name));
        NextScene = make();
        NextScene.Name = name;
        NextScene.Size = root.Size;
        NextScene.BuildOnce(Textures);
    }

    /// <summary>Keeps an object across scenes, above them. There is one of each name; a second one is not taken.</summary>
    public T Keep<T>(T one) where T : SceneObject =>
        lasting.Children.FirstOrDefault(child => child.Name == one.Name) as T ?? lasting.Add(one);

    /// <summary>Frees the memory of all pictures that nothing on the stage holds any more, in a while.</summary>
    public void LetGoOfPictures() => lettingGo = Clock.Now + PicturesStay;

    /// <summary>Runs an action at the beginning of the next frame. May be called from any thread.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>
    /// Plays one frame: what was posted, the new scene, starts, tweens, updates, and last the sequences whose wait
    /// is over. Then all stands in its place, and what is new asks for its pictures.
    /// </summary>
    public void Frame(float seconds)
    {
        Clock.Advance(seconds);
        Textures.BeginFrame();
        for (int count = posted.Count; count > 0 && posted.TryDequeue(out Action? action); count--)
            action();
        ChangeScene();
        if (Clock.HasReached(lettingGo) && NextScene is null)
            KeepPicturesInUse();
        Start();
        MoveTweens();
        ForEachAwake(component => component.Update());
        Continue();
        Textures.TakeNewcomers(root);
    }

    /// <summary>Draws all there is to see, in canvas units.</summary>
    public void Draw(SKCanvas canvas)
    {
        Textures.BeginDrawing(canvas);
        SceneObject? ground = root.HideWhatIsCovered();
        root.Render(canvas);
        ground?.ShowAll();
    }

    /// <summary>Tells every component that the program is put to sleep or woken.</summary>
    public void Pause(bool asleep)
    {
        Mixer.Asleep = asleep;
        ForEachAwake(component => component.Paused(asleep));
    }

    /// <summary>Whether the program ends after this frame.</summary>
    public bool Ending { get; private set; }

    /// <summary>Ends the program after this frame.</summary>
    public void End() => Ending = true;

    /// <summary>Tells every component that the program ends.</summary>
    public void Quit() => ForEachAwake(component => component.Quit());

    /// <summary>Starts a timed sequence that no component ends; its first stretch runs before this returns.</summary>
    public Sequence Run(IEnumerable<Wait> steps)
    {
        var sequence = new Sequence(steps);
        Begin(sequence);
        return sequence;
    }

    internal int NextSerial() => serial++;

    internal void Wake(Component component)
    {
        // Whoever was switched off and on again within one frame is still there.
        if (component.Listed)
            return;
        component.Listed = true;
        awake.Add(component);
        unsorted = true;
    }

    internal void Begin(Sequence sequence)
    {
        sequence.Begin(Clock);
        if (sequence.Running)
            sequences.Add(sequence);
    }

    /// <summary>Where a property is on its way to; null while it rests.</summary>
    internal (float X, float Y)? GoalOf(SceneObject one, Property property) => tweens.Find(tween => tween.Moves(one, property))?.Goal;

    internal void Begin(Tween tween)
    {
        foreach (Tween other in tweens)
        {
            if (tween.TakesOverFrom(other))
                other.Stop();
        }
        tweens.Add(tween);
    }

    void ChangeScene()
    {
        if (NextScene is not { IsReady: true } next)
            return;
        NextScene = null;
        Scene?.Destroy();
        Scene = root.Add(next);
        lasting.ToFront();
        KeepPicturesInUse();
    }

    void KeepPicturesInUse()
    {
        lettingGo = double.PositiveInfinity;
        Textures.KeepOnly(root);
    }

    void Start()
    {
        awake.RemoveAll(component => !(component.Listed = component.Awake));
        if (unsorted)
            awake.Sort((a, b) => a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Serial.CompareTo(b.Serial));
        unsorted = false;

        for (int i = 0; i < awake.Count; i++)
        {
            if (awake[i] is { Awake: true, HasStarted: false } component)
            {
                component.HasStarted = true;
                component.Started();
            }
        }
    }

    // By index, because components wake others while they update; those follow in the next frame.
    void ForEachAwake(Action<Component> call)
    {
        for (int i = 0, count = awake.Count; i < count; i++)
        {
            if (awake[i] is { Awake: true, HasStarted: true })
                call(awake[i]);
        }
    }

    void MoveTweens()
    {
        for (int i = 0, count = tweens.Count; i < count; i++)
            tweens[i].Step();
        tweens.RemoveAll(tween => !tween.Running);
    }

    void Continue()
    {
        for (int i = 0, count = sequences.Count; i < count; i++)
            sequences[i].Continue(Clock);
        sequences.RemoveAll(sequence => !sequence.Running);
    }
}
