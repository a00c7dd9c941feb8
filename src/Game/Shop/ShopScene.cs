/*
 * Builds the shop's object tree once and wires its parts by hand. The server connection comes
 * first, since the navigation, the till and the trouble pages all lean on it; the room needs the
 * navigation, and the till needs the room. Sellers reach assets, room and purse through the one
 * till they share. What is added later lies above what was added before, so the order of the Add
 * calls is also the order of the layers.
 */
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
        // Declared early because MayGo below captures the variable, while the till itself needs
        // the room, which needs these ways. MayGo must not be called before the till is assigned.
        Till till = null!;
        var leaving = new LeavingPage();
        ScenesLoadController ways = Add(new ScenesLoadController
        {
            Dis_Socket = server.Disconnected_Socket,
            // What has come is shown to the player first.
            MayGo = () => server.Errands.AreTold && !till.IsAsking && !till.HasOpenPage,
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

        till = new Till { Assets = assets, Room = room, Connection = server, WayToGems = new WayToGems { Purse = assets.Purse, Go = _ => room.ShowGems() } };
        if (WayToGems.Wanted is (int gems, string from))
            till.WayToGems.ComeFor(gems, from == Scenes.Cards ? ways.Load_CardScenes : ways.Load_HomeScenes);
        // Made ahead of the loop because the manager takes its Close for the day's change.
        var offers = new OfferSeller { Till = till };
        Add(new ShopManager { Assets = assets, Room = room, Till = till, DayBegan = offers.Close });
        // Each has a place of its own for the pages that it opens; what is told of any purchase lies above them.
        var counters = new SceneObject();
        // Till.HasOpenPage looks through the children of its parent's children, so a seller placed
        // outside counters would not keep the player from leaving while its page is open. The till
        // comes last to lie on top.
        foreach (Component one in (Component[])
        [
            offers,
            new ChestSeller { Till = till },
            new CoinSeller { Till = till },
            new GiftGiver { Till = till },
            new TicketGiver { Till = till },
            till.WayToGems,
            till,
        ])
            counters.Add(new SceneObject()).Add(one);
        Add(leaving);
        Add(counters);
        Add(new UISoundEffectController_ShopScenes { LoadPage = loadPage, Offers = offers });
        Add(loadPage);
        Add(trouble).Watch(server);
        Add(new BackButtonHandler());
    }
}
