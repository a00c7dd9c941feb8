namespace Fortress.Game;

/// <summary>Where the player looks at cards, builds both decks and lets cards rise.</summary>
public sealed class CardsScene(World world) : Scene
{
    protected override void Build()
    {
        // Purse and army are those of home until the server has told them anew, so that the room stands at once.
        world.Assets.CardPageData.CopyFrom(world.Assets.MainData);
        if (Server.BD_Full_List is BDFull army)
            world.Assets.CardPageData.CopyFrom(army);
        var loadPage = new RoomLoadPage("cards");
        var trouble = new ConnectionPages();
        Server_Card_Scenes server = Add(new Server_Card_Scenes(world.Assets)
        {
            loadpage = loadPage,
            LoadBar = loadPage.Bar,
            DisconnectError_MassagePage = trouble.Lost,
            CheckInternetConnection_Massage = trouble.Offline,
        });
        CardRoom room = null!;
        ScenesLoadController ways = Add(new ScenesLoadController
        {
            Dis_Socket = server.Disconnected_Socket,
            // Home has to know what the player still has, and the player what wasn't kept, and of a new level.
            MayGo = () => server.Errands.AreTold && !room.Choices.Change_Error.Active && !room.Level.Congratulates,
            Scenes_LoadingPage = new LeavingPage(),
        });
        room = Add(new CardRoom(world, server, ways));
        Add(new CardsSliderController(room.Grid)
        {
            CardPageData = world.Assets.CardPageData,
            MainData = world.Assets.MainData,
            Built = server.StartPage,
        });
        Add(new UISoundEffectController_CardScenes { LoadPage = loadPage });
        Add(new SceneObject()).Add(new Tutorial_MGR_CardScence(room) { LoadPage = loadPage });
        Add(loadPage);
        Add(trouble).Watch(server);
        Add(new BackButtonHandler());
    }
}
