namespace Fortress.Gallery;

/// <summary>The home screen of any player.</summary>
/// <param name="page">Which of its pages is open.</param>
public class HomeOf(UserClass player, string page = "") : Sample
{
    protected override void Build()
    {
        MainData data = World.Assets.MainData;
        data.savedData(player);
        data.Chests[1].ChesDate = 10_020_000;
        (Server.DSJson1, Server.BD_Full_List, Server.PassedTutorial) = (player, Players.Deck, true);
        ChestPlace_Init.StartInit_ChestPlace = true;
        SceneObject home = Add(new HomePage(World.Assets, new SceneObject()));
        if (page != "")
            home.Find(page)!.Active = true;
    }
}

public sealed class Home(string page = "") : HomeOf(Players.Rich, page);

/// <summary>The home screen of somebody who has come as far as this arena.</summary>
public sealed class HomeInArena(int arena = 1) : HomeOf(Players.In(arena));

public sealed class HomeAtFirst() : HomeOf(Players.Guest);

public sealed class HomeToBattle() : HomeOf(Players.Rich, nameof(BattleStartPage));

/// <summary>Back from the battle that has led into this arena.</summary>
public sealed class NewArena(int arena = 2) : HomeOf(Players.In(arena - 1))
{
    protected override void Build()
    {
        base.Build();
        World.Assets.MainData.new_Cup = Tables.Arenas.Arenas[arena - 1].CupsFrom;
    }
}

/// <summary>Back from a battle that was won.</summary>
public sealed class HomeWithSpoils() : HomeOf(Players.Rich)
{
    protected override void Build()
    {
        base.Build();
        World.Assets.MainData.Chests[3].IsNew = true;
    }
}

/// <summary>Players as the server might send them.</summary>
static class Players
{
    public static UserClass Guest => KeyedRecord.Read<UserClass>("""
        {"userName": "کاربر مهمان", "coin": 100, "gem": 20, "level": 1, "levelRate": 0, "levelRateEnd": 100, "cup": 0, "Avatar": "Avatar1", "Flag": "SwordsManCard_Flag",
        "FlagStiker": "SwordsManCard_FlagSticker",
        "ChesStatus1": "NotChest", "ChesStatus2": "NotChest", "ChesStatus3": "NotChest", "ChesStatus4": "NotChest"}
        """);

    /// <summary>Six cards, without which nobody goes into battle.</summary>
    public static BDFull Deck => KeyedRecord.Read<BDFull>($"{{{string.Join(',', BDFull.Places.Select(place => $"\"{place}\": \"ZUSCard\""))}}}");

    public static UserClass Rich => KeyedRecord.Read<UserClass>("""
        {"userID": "U7", "userName": "شیر البرز", "coin": 12450, "gem": 385, "level": 14, "levelRate": 248, "levelRateEnd": 1400, "cup": 540, "Avatar": "Avatar2", "Flag": "KingPalace_Flag", "CardCover": "SwordsManCard_CoverCard",
        "FlagStiker": "AssassinationToTheKingsLife_FlagSticker",
        "OpenedChestsNumber": 20, "Ches1": "NormalChestCup1", "ChesStatus1": "Opened", "Ches2": "EpicChestCup2", "ChesStatus2": "Opening",
        "Ches3": "ScarceChestCup3", "ChesStatus3": "Lock", "Ches4": "LegendChestCup3", "ChesStatus4": "Lock"}
        """);

    public static UserClass In(int arena)
    {
        UserClass player = Rich;
        player.cup = Tables.Arenas.Arenas[arena - 1].CupsFrom;
        return player;
    }
}
