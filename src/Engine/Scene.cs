namespace Fortress.Engine;

/// <summary>One scene of the game. It builds itself while the old scene still plays, and appears when it is ready.</summary>
public abstract class Scene : SceneObject
{
    bool built;

    /// <summary>Adds everything that the scene shows and does.</summary>
    protected abstract void Build();

    /// <summary>Whether all that it needs has been loaded.</summary>
    public virtual bool IsReady => true;

    internal void BuildOnce()
    {
        if (built)
            return;
        built = true;
        Build();
    }
}
