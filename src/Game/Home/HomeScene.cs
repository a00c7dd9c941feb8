namespace Fortress.Game;

/// <summary>Where the player is at home: between all battles, chests and cards.</summary>
public sealed class HomeScene(World world) : Scene
{
    protected override void Build()
    {
        var entry = new EntryPages(world);
        HomePage home = Add(new HomePage(world.Assets, entry.LoadPage));
        Add(entry);
        Add(new UISoundEffectController_HomeScenes { LoadPage = entry.LoadPage, StartBattlePage = home.StartBattlePage });
    }
}
