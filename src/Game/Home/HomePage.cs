namespace Fortress.Game;

/// <summary>The player's standing and purse, the arena with the way into battle, and four places for chests.</summary>
public sealed class HomePage : SceneObject
{
    readonly MainData data;
    readonly SceneObject loadPage;

    /// <param name="loadPage">Lies above the home page until the game has been loaded.</param>
    public HomePage(Assets assets, SceneObject loadPage)
    {
        (data, this.loadPage) = (assets.MainData, loadPage);
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Arena arena = data.Arena ?? Tables.Arenas.At(0);
        StartBattlePage = new BattleStartPage(arena);
        var notFull = new PagePlace(() => new MessagePage(Messages.Home.BattleDeck_NotFullError));
        var leaving = new LeavingPage();
        var ways = new ScenesLoadController
        {
            StartGameLoadingPage = StartBattlePage,
            BattleDeck_NotFullError = notFull,
            Scenes_LoadingPage = leaving,
            // The other scenes are told how many coins there are, so home has to know first what has become of all that was asked for.
            // What has come is shown first.
            MayGo = () => Server.Instance is not { Errands.Awaited: not null } && !Rewards!.HasOpenPage && !Claims!.Object.Children.Any(page => page.Active),
        };

        var wayToGems = new WayToGems { Purse = assets.Purse, Go = ways.GoToGems };

        AddArena(arena.Number);
        AddStanding();
        AddFlag();
        Coins = Add(new Counter("coin", 300) { At = (300, 30) });
        AddPurse();
        BattleButton = AddBattleButton(ways);
        (Chests, ChestPlaces) = AddChests(wayToGems);
        Menu = Add(new Menu(1, ways));
        Claims = new RewardClaims { MainData = data };
        Arenas = new ArenaRewardPage { MainData = data, Claims = Claims };
        Season = new QuintarTicket_PageButton { MainData = data, Claims = Claims, GoToTicket = ways.GoToTicket };
        Settings = new SettingsButtons { MainData = data, WayToGems = wayToGems, LoadPage = loadPage };
        AddRooms();
        Add(Chests.Pages);
        Add(new SceneObject()).Add(wayToGems);
        Add(leaving);
        Add(StartBattlePage);
        Rewards = Add(new SceneObject()).Add(new ChestRewardsPage { maindata = data, CardPageData = assets.CardPageData, Places = ChestPlaces });
        Add(new SceneObject()).Add(new Tutorial_MGR_HomeScence(this, assets) { LoadPage = loadPage, LeavingPage = leaving });
        Add(new SceneObject()).Add(Claims);
        Add(notFull);
        Add(ways);
    }

    /// <summary>Shown on the way into a battle.</summary>
    public BattleStartPage StartBattlePage { get; }

    public Counter Coins { get; }

    /// <summary>What a battle has won comes from here.</summary>
    public SceneObject BattleButton { get; }

    public Menu Menu { get; }

    /// <summary>What taps on the chests do.</summary>
    public ChestButton Chests { get; }

    /// <summary>The four places for them, the first on the right.</summary>
    public ChestPlace[] ChestPlaces { get; }

    /// <summary>Where chests open.</summary>
    public ChestRewardsPage Rewards { get; }

    /// <summary>The road through the arenas.</summary>
    public ArenaRewardPage Arenas { get; }

    /// <summary>What was claimed on one of the roads.</summary>
    public RewardClaims Claims { get; }

    /// <summary>The season and its road.</summary>
    public QuintarTicket_PageButton Season { get; }

    public SettingsButtons Settings { get; }

    void AddArena(int arena) => Add(new initArenaButton
    {
        MainData = data,
        ArenaButton = Add(new ArenaEvening(arena)),
        Arena_Name = Add(new Ribbon("", Tone.Blue, 520, 84, 46) { Middle = (540, 1120) }).Title,
        Arena_LoadGamePage = StartBattlePage,
    });

    void AddStanding()
    {
        Add(new Text("", TextStyle.Number(44) with { Align = Align.Right }) { At = (624, 28), Size = (278, 52) }).Add(new PlayerNameManager());
        Add(new initLevelIcon
        {
            MainData = data,
            levelicon = Add(new LevelStar(70) { Middle = (984, 86) }),
            LevelBar = Add(new PaintedBar(Tone.Blue, 262, 36, 27) { At = (640, 86) }),
            Drawn = () => Server.Load1 = true,
        });
    }

    void AddFlag() => Add(new initFlag_Home
    {
        Flag_Image = Add(new Picture(PictureOf.FlagStrip(null)) { At = (26, 106) }),
        FlagSticker_Image = Add(new Picture(PictureOf.FlagSticker(null)) { Size = (54, 54), Middle = (56, 134) }),
        Avatar_Image = Add(new Picture(PictureOf.Avatar(null)) { Size = (76, 76), Middle = (240, 134) }),
    });

    void AddPurse()
    {
        Add(new ResourcesValueManager
        {
            Maindata = data,
            CoinValueMain = Coins,
            GemValueMain = Add(new Counter("gem", 250) { At = (26, 30) }),
        });
        Add(new initCupIcon
        {
            MainData = data,
            Cups = Add(new Counter("cup", 300, 52) { At = (300, 108) }),
            Cupicon = Add(new ArenaMedal { Middle = (858, 1114) }),
            LoadPage = loadPage,
        });
    }

    MainButton AddBattleButton(ScenesLoadController ways)
    {
        SceneObject place = Add(new SceneObject());
        place.Add(new WayTo(Scenes.Game));
        place.Add(new Picture("lights/battle") { Middle = (540, 1270) });
        return place.Add(new MainButton(Labels.Home.Battle, Tone.Gold, 540, 168, 104, "icons/battle")
        {
            At = (270, 1186),
            Clicked = ways.Load_GameScenes,
        });
    }

    /// <summary>
    /// All that lies behind a button of the home screen, a line each: the button, who opens pages there, and how. The pages lie above the
    /// whole screen, those of a later line above the ones before.
    /// </summary>
    void AddRooms()
    {
        SceneObject buttons = Add(new SceneObject());
        Add(new SceneObject()).Add(new AdderGameRewards
        {
            MainData = data,
            LoadPage = loadPage,
            Purse = Coins,
            Season = Season.QuintarTicket_UIBox,
            CoinIcon_Pose = BattleButton,
        });
        SceneObject pages = Add(new SceneObject());
        AddRoom(Season.QuintarTicket_UIBox, Season, Season.Open);
        AddRoom(new IconButton("arenaRewards", Tone.Purple, 116, Labels.Home.Arenas) { Middle = (988, 576) }, Arenas, Arenas.Open).Add(new ArenaNews(Arenas, data));
        var boards = new LeaderBoardController();
        AddRoom(new IconButton("leaderboard", Tone.Blue, 116, Labels.Home.Leaderboard) { Middle = (92, 584) }, boards, boards.Show_LeaderBoard);
        var profile = new ProfileManager();
        AddRoom(new ProfileButton(124) { Middle = (92, 400) }, profile, profile.ShowProfilePage);
        var reports = new BattleReportsPage_Buttons();
        AddRoom(new IconButton("reports", Tone.Blue, 116, Labels.Home.Reports) { Middle = (92, 760) }, reports, reports.BattleReportsPage_Show);
        AddRoom(new IconButton("menu", Tone.Blue, 116, Labels.Home.Menu) { Middle = (988, 400) }, Settings, Settings.ThreeLine_ShowPage_Button);

        // New players are led by the hand, and come here when they know the way.
        Button AddRoom(Button way, Component room, Action open)
        {
            pages.Add(room);
            way.Clicked = () =>
            {
                if (TapRules.Leads())
                    open();
                else
                    way.Shake();
            };
            return buttons.Add(way);
        }
    }

    (ChestButton, ChestPlace[]) AddChests(WayToGems wayToGems)
    {
        var pages = new ChestPages(data);
        ChestButton taps = pages.Buttons = Add(new ChestButton { MainData = data, Pages = pages, WayToGems = wayToGems, LoadPage = loadPage });
        ChestPlace[] places = [.. data.Chests.Select((chest, number) => Add(new ChestPlace(chest, data)
        {
            At = (808 - number * 262, 1392),
            Clicked = () => taps.Tap(number),
        }))];
        for (int i = 0; i < places.Length; i++)
            places[i].Add(new NewChest(data.Chests[i], loadPage));
        Add(new ChestPlace_Init { maindata = data, Places = places });
        Add(new ChestTimeManager { MainData = data });
        return (taps, places);
    }
}
