namespace Fortress.Game;

/// <summary>How a battle is seen to end, until its result is there. It stays as it is then for as long as that takes.</summary>
public abstract class Epilogue : SceneObject
{
    /// <summary>Those that have been won, hovering where everybody can see them.</summary>
    public virtual IReadOnlyList<SceneObject> Stars => [];

    /// <param name="last">The card that has just broken; null when time has ended the battle.</param>
    public abstract IEnumerable<Wait> Play(BattleSlot? last);
}
