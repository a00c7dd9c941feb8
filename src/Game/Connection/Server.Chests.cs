using static Fortress.Game.Answer;

namespace Fortress.Game;

// The chests on the home screen. Their places are named "Chest1" to "Chest4".
public sealed partial class Server
{
    /// <summary>Asks how long the chest in each place stays locked.</summary>
    public static bool[] Update_ChestTime = new bool[4];

    static readonly string[] ChestPlaces = ["Chest1", "Chest2", "Chest3", "Chest4"];

    public static readonly Request
        ChestTime = new("UpdateChestTime", "VerifySend_UpdateChest_Time", QuintarID, "Chest"),
        UnlockChest = ForChest("UnlockChest", "VerifySend_Unlock_Chest"),
        OpenChest = ForChest("OpenChest", "VerifySend_Open_Chest"),
        OpenChestWithGems = ForChest("OpenChest_WithDiamond", "VerifySend_OpenChestWithDiamond"),
        OpenOtherChestWithGems = ForChest("OpenOtherChest_WithDiamond", "VerifySend_OpenOtherChestWithDiamond");

    readonly ChestTimeClass?[] chestTimes = new ChestTimeClass?[4];
    readonly ChestDateClass?[] chestDates = new ChestDateClass?[4];
    RewardsChestClass? chestReward;

    static Request ForChest(string name, string acknowledgedBy) =>
        new(name, acknowledgedBy, SessionID, DisposableToken, QuintarID, "Chest");

    void AskForChests()
    {
        for (int i = 0; i < ChestPlaces.Length; i++)
        {
            if (Take(ref Update_ChestTime[i]))
                Deliver(ChestTime, ChestPlaces[i]);
        }
    }

    /// <summary>Has the lock of a chest opened, or the chest itself, by one of the requests for that.</summary>
    /// <param name="place">Counted from 0.</param>
    public Errand Ask(Request request, int place, int gems = 0)
    {
        bool unlocks = request == UnlockChest;
        ChestTimeClass? before = chestTimes[place];
        HomeChest chest = maindata.Chests[place];
        (string? name, string? status, float time) = (chest.Ches, chest.ChesStatus, chest.ChesDate);
        return Errands.Run(new Errand
        {
            Request = request,
            Values = [ChestPlaces[place]],
            Answer = unlocks ? $"ChestTime{place + 1}" : "RewardsChest",
            Question = new(() => Deliver(ChestTime, ChestPlaces[place]), () => chestTimes[place]),
            Held = () => chestTimes[place] is { } told && told != before
                && (unlocks ? told.Status(place + 1) != HomeChest.Lock : told.Status(place + 1) == HomeChest.NotChest) ? 1 : 0,
            Gems = gems,
            Made = () => maindata.OpenedChestsNumber += unlocks ? 0 : 1,
            Unmade = () =>
            {
                // It stands there as before, or as the server has told since.
                chest.Ches = name;
                if (chestTimes[place] == before)
                    (chest.ChesStatus, chest.ChesDate) = (status, time);
            },
        });
    }

    /// <summary>Takes over which chests there are by now, and asks how long one still takes that another machine has begun to open.</summary>
    void TakeChests(UserClass player)
    {
        maindata.savedChests(player);
        for (int place = 0; place < ChestPlaces.Length; place++)
        {
            string end = $"ChesDate{place + 1}";
            DSJson1!.Set(end, player.Text(end));
            Update_ChestTime[place] |= maindata.Chests[place] is { ChesStatus: HomeChest.Opening, SecondsLeft: <= 0 };
        }
    }

    /// <summary>Whether it isn't known yet what becomes of the chest in a place.</summary>
    public bool IsAsked(int place) => Errands.Has(ChestPlaces[place]);

    IEnumerable<Answer> Chests =>
    [
        new("RewardsChest", "VerifySend_ChestRW", "VerifySendChestReward", Short, Record(() => chestReward, reward =>
        {
            chestReward = reward;
            maindata.CopyFrom(reward);
            Errands.Hear("RewardsChest");
        })),
        .. Enumerable.Range(1, 4).SelectMany(Chest),
    ];

    IEnumerable<Answer> Chest(int place) =>
    [
        new($"ChestTime{place}", $"VerifySend_ChestTime_{place}", $"VerifySend_ChestTime{place}", Short, Record(() => chestTimes[place - 1], chest =>
        {
            chestTimes[place - 1] = chest;
            HomeChest shown = maindata.Chests[place - 1];
            // What comes late tells of the chest that stood there before.
            if (shown.Ches is null && chest.Status(place) != HomeChest.NotChest && maindata.DataReceived && !IsAsked(place - 1))
                return;
            (shown.ChesDate, shown.ChesStatus) = (chest.Time(place), chest.Status(place));
            // A name that stays behind would keep the place from the next chest.
            if (shown.ChesStatus == HomeChest.NotChest)
                shown.Ches = null;
            ChestPlace_Init.StartInit_ChestPlace = true;
            if (shown.ChesStatus == HomeChest.Opening)
                Errands.Hear($"ChestTime{place}");
        })),
        new($"ChestDate{place}", $"VerifySend_ChestDate_{place}", $"VerifySend_ChestDate{place}", Short, Record(() => chestDates[place - 1], chest =>
        {
            chestDates[place - 1] = chest;
            DSJson1?.Set($"ChesDate{place}", chest.Date(place));
            DSJson1?.Set($"ChesStatus{place}", chest.Status(place));
        })),
    ];
}

/// <summary>The four places for chests on the home screen.</summary>
public sealed partial class ChestPlace_Init
{
    public static bool StartInit_ChestPlace;
}
