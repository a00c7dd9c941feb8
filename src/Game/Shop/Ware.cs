namespace Fortress.Game;

/// <summary>Something that the shop has, named as the server knows it. A tap asks for it.</summary>
public abstract class Ware : Button
{
    AwaitedThing? awaited;

    /// <summary>What is seen of it.</summary>
    protected SceneObject Goods { get; init; } = null!;

    /// <summary>It has been asked for and isn't here yet.</summary>
    public bool IsAwaited
    {
        get => awaited?.IsAwaited == true;
        set => (awaited ??= new AwaitedThing(Goods)).IsAwaited = value;
    }
}
