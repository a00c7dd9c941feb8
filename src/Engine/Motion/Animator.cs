using System.Reflection;

namespace Fortress.Engine;

/// <summary>
/// Plays clips on its object as triggers, booleans and integers ask for it, which are set by name.
/// A clip that has begun plays to its end before the next one; what asked first comes first. Clips that go round and round, and
/// those that rest at their end, give way at once. Layers play side by side.
/// Switched off and on again it begins anew, with the booleans and integers as they were.
/// </summary>
public sealed class Animator : Component
{
    readonly Dictionary<string, Parameter> parameters = [];
    readonly Dictionary<string, Action> answers = [];
    readonly Dictionary<Clip, Parameter> played = [];
    readonly List<Pose> poses = [];
    readonly List<AnimatorLayer> layers = [new()];
    readonly AnimatorLayer uppermost = new();
    int raised;

    /// <summary>Who answers clip events besides the components of its object.</summary>
    public IEnumerable<object> Listeners { private get; init; } = [];

    /// <summary>Whether it plays on as ever while everything else is slowed down.</summary>
    public bool KeepsTime { get; init; }

    /// <summary>After the others, so that what they set is seen in the same frame.</summary>
    protected internal override int Order => 1000;

    /// <summary>What plays on this layer while nothing else is asked for. The name is only for those who ask what plays.</summary>
    public Animator Rest(string name, Clip clip)
    {
        layers[^1].Rest = Bound(new AnimatorState(name, clip));
        return this;
    }

    /// <summary>Plays a clip once for each trigger of this name.</summary>
    public Animator On(string trigger, Clip clip) =>
        Add(new AnimatorState(trigger, clip) { Parameter = Known(trigger), Wanted = 1, Once = true });

    /// <summary>Plays a clip when this boolean becomes true, and stays at its end until it is false.</summary>
    /// <param name="then">Plays after that, to lead back.</param>
    public Animator While(string boolean, Clip clip, Clip? then = null) =>
        Add(new AnimatorState(boolean, clip)
        {
            Parameter = Known(boolean),
            Wanted = 1,
            Then = then is null ? null : Bound(new AnimatorState(boolean, then)),
        });

    /// <summary>Plays a clip when this integer takes a value, and stays at its end until that changes.</summary>
    public Animator When(string integer, int value, Clip clip) =>
        Add(new AnimatorState($"{integer} {value}", clip) { Parameter = Known(integer), Wanted = value });

    /// <summary>What follows plays beside what was said before.</summary>
    public Animator Layer()
    {
        layers.Add(new());
        return this;
    }

    /// <summary>Whether a clip waits for this name.</summary>
    public bool Has(string name) =>
        parameters.TryGetValue(name, out Parameter? one) && layers.Any(layer => layer.States.Any(state => state.Parameter == one));

    public void Trigger(string name) => Set(name, 1);

    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    public void Set(string name, int value) => Known(name).Set(value, ++raised);

    /// <summary>
    /// Plays a clip beside everything else, at once and from the beginning. It cuts off the one that was played like this before:
    /// of that, everything jumps to its end and the later events don't come.
    /// </summary>
    public void Play(Clip clip)
    {
        if (!played.TryGetValue(clip, out Parameter? wish))
        {
            played[clip] = wish = new Parameter();
            uppermost.States.Add(Bound(new AnimatorState("", clip) { Parameter = wish, Wanted = 1, Once = true, AtOnce = true }));
        }
        wish.Set(1, ++raised);
    }

    /// <summary>The name of the clip that plays on the first layer, or rests at its end; null when none has begun.</summary>
    public string? Playing => layers[0].Now?.Name;

    protected internal override void Started()
    {
        foreach (AnimatorState state in layers.Append(uppermost).SelectMany(layer => layer.All))
            Bound(state);
    }

    protected override void SwitchedOn()
    {
        foreach (Pose pose in poses)
            pose.Reset();
    }

    protected override void SwitchedOff()
    {
        foreach (AnimatorLayer layer in layers.Append(uppermost))
            layer.Forget();
    }

    protected internal override void Update()
    {
        float seconds = KeepsTime ? Stage.Clock.Delta : Stage.Clock.SlowDelta;
        for (int i = 0; i < layers.Count && Awake; i++)
            layers[i].Play(this, seconds);
        if (Awake)
            uppermost.Play(this, seconds);
    }

    /// <summary>What a clip moves here; remembers how it was before it was first moved.</summary>
    internal Pose PoseOf(string? child, Property property)
    {
        SceneObject one = child is null ? Object : Object.Find(child)
            ?? throw new InvalidOperationException($"A clip moves \"{child}\", but {Object.Name} holds nothing of that name.");
        Pose? pose = poses.Find(known => known.Is(one, property));
        if (pose is null)
            poses.Add(pose = new Pose(one, property));
        return pose;
    }

    /// <summary>The methods of this name: of the components of its object, then of the listeners.</summary>
    internal Action AnswerTo(string name)
    {
        if (answers.TryGetValue(name, out Action? known))
            return known;
        Action? answer = null;
        foreach (object one in Object.Components.Concat(Listeners))
        {
            answer += (one as IAnswerEvents)?.AnswerTo(name) ?? one.GetType()
                .GetMethod(name, BindingFlags.Public | BindingFlags.Instance, [])?.CreateDelegate<Action>(one);
        }
        return answers[name] = answer
            ?? throw new InvalidOperationException($"A clip of {Object.Name} calls \"{name}\", but no component answers.");
    }

    Animator Add(AnimatorState state)
    {
        layers[^1].States.Add(Bound(state));
        return this;
    }

    // Objects and listeners are looked up when all of the scene is there.
    AnimatorState Bound(AnimatorState state)
    {
        if (HasStarted)
            state.Player ??= new ClipPlayer(this, state.Clip);
        return state;
    }

    Parameter Known(string name)
    {
        if (!parameters.TryGetValue(name, out Parameter? parameter))
            parameters[name] = parameter = new Parameter();
        return parameter;
    }
}

/// <summary>Answers to clip events by the pattern of their names, where a method for each would be one of hundreds.</summary>
public interface IAnswerEvents
{
    /// <summary>What to do at an event of this name; null if it is not one of these.</summary>
    Action? AnswerTo(string name);
}
