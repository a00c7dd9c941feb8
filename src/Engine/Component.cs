namespace Fortress.Engine;

/// <summary>
/// Brings a scene object to life. A component is created when its object is switched on for the first time, starts before its
/// first update, and rests while its object is off.
/// </summary>
public abstract class Component : SceneMember
{
    readonly List<Sequence> sequences = [];
    bool created;

    /// <summary>What it belongs to.</summary>
    public SceneObject Object { get; private set; } = null!;

    public Stage Stage => Object.Stage ?? throw new InvalidOperationException($"{GetType().Name} is not on a stage.");

    /// <summary>Components with a lower order update first; equal ones in the order in which they were created.</summary>
    protected internal virtual int Order => 0;

    internal int Serial { get; private set; }
    internal bool Awake { get; private set; }
    internal bool HasStarted { get; set; }

    /// <summary>Whether the stage has it among those that update.</summary>
    internal bool Listed { get; set; }

    /// <summary>Called once, before any component of the scene starts.</summary>
    protected virtual void Created() { }

    /// <summary>Called once, when all components of the scene have been created.</summary>
    protected internal virtual void Started() { }

    /// <summary>Called every frame.</summary>
    protected internal virtual void Update() { }

    /// <summary>Called each time its object is switched on, and before it starts.</summary>
    protected virtual void SwitchedOn() { }

    /// <summary>Called each time its object is switched off or destroyed.</summary>
    protected virtual void SwitchedOff() { }

    /// <summary>Called when it leaves the stage for good.</summary>
    protected virtual void Destroyed() { }

    /// <summary>The system puts the program to sleep (true) or wakes it (false).</summary>
    protected internal virtual void Paused(bool asleep) { }

    /// <summary>The program ends.</summary>
    protected internal virtual void Quit() { }

    /// <summary>
    /// Starts a timed sequence. Its first stretch runs before this returns; it ends with its last step, or when the object of
    /// this component is switched off or destroyed.
    /// </summary>
    protected internal Sequence Run(IEnumerable<Wait> steps)
    {
        var sequence = new Sequence(steps);
        if (!Awake)
            return sequence;
        sequences.RemoveAll(one => !one.Running);
        sequences.Add(sequence);
        Stage.Begin(sequence);
        return sequence;
    }

    /// <summary>Waits so many seconds of game time.</summary>
    protected static Wait Seconds(float seconds) => new(seconds);

    /// <summary>Waits until the next frame.</summary>
    protected static Wait NextFrame => default;

    /// <summary>Whether the flag was raised; it is lowered by asking.</summary>
    protected static bool Take(ref bool flag)
    {
        bool raised = flag;
        flag = false;
        return raised;
    }

    internal override void JoinTo(SceneObject owner)
    {
        if (Object is not null)
            throw new InvalidOperationException($"{GetType().Name} already belongs to {Object.Name}.");
        Object = owner;
        owner.Attach(this);
    }

    internal void SwitchOn(Stage stage)
    {
        if (Awake)
            return;
        Awake = true;
        if (!created)
        {
            created = true;
            Serial = stage.NextSerial();
            Created();
        }
        if (!Awake)
            return;
        SwitchedOn();
        stage.Wake(this);
    }

    internal void SwitchOff()
    {
        if (!Awake)
            return;
        Awake = false;
        foreach (Sequence sequence in sequences)
            sequence.Stop();
        sequences.Clear();
        SwitchedOff();
    }

    internal void Leave()
    {
        if (created)
            Destroyed();
    }
}
