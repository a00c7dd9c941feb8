namespace Fortress.Game;

/// <summary>Where the player is at home: between all battles, chests and cards.</summary>
public sealed class HomeScene(World world) : Scene
{
    protected override void Build()
    {
        HomePage home = Add(new HomePage(world.Assets.MainData));
        EntryPages entry = Add(new EntryPages(world));
        Add(new UISoundEffectController_HomeScenes { LoadPage = entry.LoadPage, StartBattlePage = home.StartBattlePage });
        Add(new AdderGameRewards
        {
            MainData = world.Assets.MainData,
            LoadPage = entry.LoadPage,
            Purse = home.Coins,
            CoinIcon_Pose = home.BattleButton,
        });
    }
}
