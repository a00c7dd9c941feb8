namespace Fortress.Game;

/// <summary>The player's standing and purse, the arena with the way into battle, and four places for chests.</summary>
public sealed class HomePage : SceneObject
{
    readonly MainData data;

    public HomePage(MainData data)
    {
        this.data = data;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Arena arena = data.Arena ?? Tables.Arenas.At(0);
        StartBattlePage = new BattleStartPage(arena);
        var notFull = new PagePlace(() => new MessagePage(Messages.Home.BattleDeck_NotFullError));
        var ways = new ScenesLoadController { StartGameLoadingPage = StartBattlePage, BattleDeck_NotFullError = notFull };

        AddArena(arena.Number);
        AddStanding();
        AddFlag();
        Coins = Add(new Counter("coin", 300) { At = (300, 30) });
        AddPurse();
        BattleButton = AddBattleButton(ways);
        AddChests();
        Add(new Menu(1, ways));
        Add(StartBattlePage);
        Add(notFull);
        Add(ways);
    }

    /// <summary>Shown on the way into a battle.</summary>
    public BattleStartPage StartBattlePage { get; }

    public Counter Coins { get; }

    /// <summary>What a battle has won comes from here.</summary>
    public SceneObject BattleButton { get; }

    void AddArena(int arena) => Add(new initArenaButton
    {
        MainData = data,
        ArenaButton = Add(new ArenaEvening(arena)),
        Arena_Name = Add(new Ribbon("", Tone.Blue, 520, 84, 46) { Middle = (540, 1120) }).Title,
        Arena_LoadGamePage = StartBattlePage,
    });

    void AddStanding()
    {
        Add(new Text("", TextStyle.Number(44) with { Align = Align.Right }) { At = (640, 28), Size = (262, 52) }).Add(new PlayerNameManager());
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
            Cups = Add(new Counter("cup", 300, 52) { At = (300, 108), Format = "0" }),
            Cupicon = Add(new Picture(PictureOf.Medal(1)) { Size = (110, 110), Middle = (838, 1114) }),
        });
    }

    MainButton AddBattleButton(ScenesLoadController ways)
    {
        SceneObject place = Add(new SceneObject());
        place.Add(new WayTo(Scenes.Game));
        place.Add(new Picture("lights/warm") { Size = (900, 560), Middle = (540, 1270), Opacity = .4f });
        return place.Add(new MainButton(Labels.Home.Battle, Tone.Gold, 540, 168, 104, "icons/battle")
        {
            At = (270, 1186),
            Clicked = ways.Load_GameScenes,
        });
    }

    /// <summary>The first of them on the right.</summary>
    void AddChests() => Add(new ChestPlace_Init
    {
        maindata = data,
        Places = [.. data.Chests.Select((_, number) => Add(new ChestPlace { At = (808 - number * 262, 1392) }))],
    });
}
