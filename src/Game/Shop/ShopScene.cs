namespace Fortress.Game;

/// <summary>Where the player spends coins and gems, and finds something new every day.</summary>
public sealed class ShopScene(World world) : Scene
{
    protected override void Build()
    {
        Assets assets = world.Assets;
        var loadPage = new RoomLoadPage("shop");
        var trouble = new ConnectionPages();
        Server_Shop_Scenes server = Add(new Server_Shop_Scenes(assets)
        {
            loadpage = loadPage,
            LoadBar = loadPage.Bar,
            DisconnectError_MassagePage = trouble.Lost,
            CheckInternetConnection_Massage = trouble.Offline,
        });
        var till = new Till { Purse = assets.Purse, Connection = server };
        var leaving = new LeavingPage();
        ScenesLoadController ways = Add(new ScenesLoadController
        {
            Dis_Socket = server.Disconnected_Socket,
            MayGo = () => till.MayBeLeft,
            Scenes_LoadingPage = leaving,
        });
        ShopRoom room = Add(new ShopRoom(ways));
        Add(new ResourcesValueManager { Maindata = assets.MainData, CoinValueMain = room.Header.Coins, GemValueMain = room.Header.Gems });
        Add(new initLevelIcon
        {
            MainData = assets.MainData,
            levelicon = room.Header.Level,
            LevelBar = room.Header.Experience,
            Drawn = () => Server_Shop_Scenes.Load1_Shop = true,
        });

        var wayToGems = new WayToGems { Purse = assets.Purse, Room = room };
        var offers = new OfferSeller { Assets = assets, Room = room, Till = till, WayToGems = wayToGems };
        Add(new ShopManager { Assets = assets, Room = room, Till = till, DayBegan = offers.Close });
        // Each has a place of its own for the pages that it opens; what is told of any purchase lies above them.
        foreach (Component one in (Component[])
        [
            offers,
            new ChestSeller { Assets = assets, Room = room, Till = till, WayToGems = wayToGems, Connection = server },
            new CoinSeller { Assets = assets, Room = room, Till = till, WayToGems = wayToGems },
            new GiftGiver { Assets = assets, Room = room, Till = till, WayToGems = wayToGems },
            new TicketGiver { Assets = assets, Room = room, Till = till, WayToGems = wayToGems },
            wayToGems,
            till,
        ])
            Add(new SceneObject()).Add(one);
        Add(new UISoundEffectController_ShopScenes { LoadPage = loadPage, Offers = offers });
        Add(leaving);
        Add(loadPage);
        Add(trouble).Watch(server);
        Add(new BackButtonHandler());
    }
}
