namespace Fortress.Engine;

/// <summary>One scene of the game. It builds itself while the old scene still plays, and appears when it is ready.</summary>
public abstract class Scene : SceneObject
{
    Textures? textures;

    /// <summary>Adds everything that the scene shows and does.</summary>
    protected abstract void Build();

    /// <summary>Whether all that it needs has been loaded: to begin with, its pictures.</summary>
    public virtual bool IsReady => textures is { AreDecoded: true };

    internal void BuildOnce(Textures textures)
    {
        if (this.textures is not null)
            return;
        this.textures = textures;
        Build();
        PrepareAll(textures);
    }
}
