namespace Fortress.Game;

/// <summary>Hides what leads to a scene that the game doesn't have.</summary>
public sealed class WayTo(string scene) : Component
{
    protected override void Created() => Object.Active = Stage.Scenes.ContainsKey(scene);
}
