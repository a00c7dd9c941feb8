namespace Fortress.Game;

/// <summary>One thing out of a chest. It rises by itself; a tap before it can be seen makes it hurry.</summary>
abstract class Treasure : SceneObject
{
    protected Treasure()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Opacity = 0;
        Add(new Rising());
    }

    /// <summary>In whose light it rises; null for what has none.</summary>
    public Rarity? Rarity { get; protected init; }

    /// <summary>Whether the player can see what it is.</summary>
    public bool IsSeen { get; protected set; }

    /// <summary>The player doesn't want to wait.</summary>
    public bool IsHurried { protected get; set; }

    protected abstract IEnumerable<Wait> Rise();

    /// <summary>Springs out of the chest as a whole.</summary>
    protected void Spring()
    {
        IsSeen = true;
        (Scale, Pivot) = (.3f, (.5f, .72f));
        this.ScaleTo(1, .35f, Ease.OutBack);
        this.FadeTo(1, .1f);
    }

    sealed class Rising : Component
    {
        protected override void Started() => Run(((Treasure)Object).Rise());
    }
}
