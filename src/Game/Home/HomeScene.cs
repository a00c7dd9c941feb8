namespace Fortress.Game;

/// <summary>Where the player is at home: between all battles, chests and cards.</summary>
public sealed class HomeScene(World world) : Scene
{
    protected override void Build()
    {
        Add(new Picture("home/sky"));
        Add(new Palace { Y = 200 });
        Add(new Picture("home/ground") { Y = 900 });
        Add(new Arrival { MainData = world.Assets.MainData });
        Add(new ScenesLoadController());
        Add(new EntryPages(world));
    }

    /// <summary>Tells the loading page when the player's belongings can be seen.</summary>
    sealed class Arrival : Component
    {
        public required MainData MainData { get; init; }

        protected override void Update()
        {
            if (MainData.DataReceived)
                Server.Load1 = Server.Load2 = Server.Load3 = Server.Load4 = true;
        }
    }
}
