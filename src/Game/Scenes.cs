namespace Fortress.Game;

/// <summary>All scenes of the game, by the names under which they are loaded.</summary>
public static class Scenes
{
    public const string Home = "SampleScene", Cards = "Cards", Shop = "Shop", Game = "Game";

    public static void AddTo(Stage stage, World world)
    {
        stage.Scenes[Home] = () => new HomeScene(world);
        stage.Scenes[Cards] = () => new CardsScene(world);
        stage.Scenes[Shop] = () => new ShopScene(world);
        stage.Scenes[Game] = () => new GameScene(world);
    }
}
