namespace Fortress.Game;

/// <summary>Where the player is at home: between all battles, chests and cards.</summary>
public sealed class HomeScene(World world) : Scene
{
    protected override void Build()
    {
        Add(new HomePage(world.Assets.MainData));
        Add(new EntryPages(world));
    }
}
