namespace Fortress.Engine;

/// <summary>What can be added to a scene object: another object, or a component that brings it to life.</summary>
public abstract class SceneMember
{
    internal abstract void JoinTo(SceneObject owner);
}
