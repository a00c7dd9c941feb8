namespace Fortress.Game;

/// <summary>Something that the shop has, named as the server knows it. A tap asks for it.</summary>
public abstract class Ware : Button
{
    /// <summary>What is seen of it.</summary>
    protected SceneObject Goods
    {
        get;
        init
        {
            field = value;
            field.Add(new Awaiting(() => IsAwaited, opacity: .5f));
        }
    } = null!;

    /// <summary>It has been asked for and isn't here yet.</summary>
    public bool IsAwaited { get; set; }
}
