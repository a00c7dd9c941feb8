namespace Fortress.Game;

/// <summary>One of the four places for chests on the home screen.</summary>
public sealed class HomeChest
{
    /// <summary>The states of a place: empty, waiting, its lock opening, ready.</summary>
    public const string NotChest = "NotChest", Lock = "Lock", Opening = "Opening", Opened = "Opened";

    /// <summary>Kind and arena of the chest, "EpicChestCup12"; null in an empty place.</summary>
    public string? Ches;
    public string? ChesStatus;
    /// <summary>Milliseconds until the lock is open.</summary>
    public float ChesDate;
    /// <summary>
    /// The countdown, which runs on between two words of the server, and how it is written: "2ساعت47دقیقه". Beside hours, a float is too
    /// coarse for the time of a frame.
    /// </summary>
    public double SecondsLeft;
    /// <inheritdoc cref="SecondsLeft"/>
    public string TimeLeft = "";
    /// <summary>Gems that open the lock at once, as they are shown.</summary>
    public int DMRQ_OPChest;

    /// <summary>The same, reckoned by the countdown of this moment.</summary>
    public int PriceNow => Tables.Chests.GemsFor(TimeSpan.FromSeconds(SecondsLeft));

    /// <summary>It was won in the last battle, and the player hasn't seen it here yet.</summary>
    public bool IsNew;

    /// <summary>What kind of chest it is; null if this game knows none of that name.</summary>
    public ChestKind? Kind => ChestName.Read(Ches)?.Kind;

    /// <summary>Number of the arena in which it was won; null if there is none of that number.</summary>
    public int? Arena => ChestName.Read(Ches)?.Arena;

    public void Empty()
    {
        Ches = null;
        ChesStatus = NotChest;
        ChesDate = 0;
    }
}
