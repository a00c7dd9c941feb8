namespace Fortress.Game;

/// <summary>
/// Opens chests: those of the home screen, and those that the road of arenas and the season give away. What a chest holds is the
/// player's as soon as the server has told it; the page that opens only shows it.
/// </summary>
public sealed class ChestRewardsPage : Component
{
    /// <summary>Where a chest comes from that doesn't stand on the home screen.</summary>
    public const int ArenaReward = 4, SeasonReward = 5;

    /// <summary>Seconds in which the server tells what was in a chest that a road has given.</summary>
    const float LongestTelling = 2;

    /// <summary>Asks to open a chest: the first four are those of the home screen, then one from the road of arenas and one from the season.</summary>
    public static bool[] StartOpenChest_Anim = new bool[6];

    /// <summary>By which the server was asked for the chest that opens.</summary>
    public static Errand? Asked;

    /// <summary>By which it has given chests whose contents haven't come yet, the first one first.</summary>
    static Errand[] owed = [];

    public required MainData maindata { get; init; }
    public required CardPageData CardPageData { get; init; }

    /// <summary>Where the chests of the home screen stand.</summary>
    public required ChestPlace[] Places { get; init; }

    /// <summary>Shown while a chest is opened.</summary>
    public RevealPage? Page { get; private set; }

    /// <summary>Nobody leaves before they have seen what became of a chest.</summary>
    public bool HasOpenPage => Page is not null || answer.Active;

    /// <summary>Says why nothing comes out of a chest.</summary>
    PagePlace answer = null!;
    Message reason = Messages.Home.ChestOpened;

    /// <summary>What is in the chest that opens hasn't come yet.</summary>
    bool isWaiting;

    protected override void Created() => answer = Object.Add(new PagePlace(() => new MessagePage(reason)));

    protected override void Update()
    {
        for (int source = 0; source < StartOpenChest_Anim.Length && Page is null; source++)
        {
            if (Take(ref StartOpenChest_Anim[source]) && KindOf(source) is ChestKind kind)
                Run(Open(kind, source));
        }
        if (isWaiting || maindata.CoinAmu <= 0)
            return;
        // A chest whose contents come when nobody waits for them any more is no less the player's. A purse told since has them in it.
        if (owed is [{ PurseBefore: var before }, ..] && before != maindata.Purse.Told)
            maindata.ForgetChest();
        else
            _ = Haul.Take(maindata, CardPageData);
        owed = [.. owed.Skip(1)];
    }

    ChestKind? KindOf(int source) => source switch
    {
        ArenaReward => ChestName.Read(ArenaRewardPage.Chest_Type_ArenaRewardPage)?.Kind,
        SeasonReward => ChestName.Read(QuintarTicket_RewardsHandler.Chest_Type_QuintarTicketRewardPage)?.Kind,
        _ => maindata.Chests[source].Kind,
    };

    IEnumerable<Wait> Open(ChestKind kind, int source)
    {
        HomeChest? place = maindata.Chests.ElementAtOrDefault(source);
        bool wasLocked = place?.ChesStatus == HomeChest.Lock;
        Page = Object.Add(new RevealPage(kind.Rarity) { Source = Places.ElementAtOrDefault(source)?.Chest, Closed = () => Page = null });
        place?.Empty();
        Errand asked = Asked!;
        isWaiting = true;
        yield return Wait.Until(() => maindata.CoinAmu > 0 || asked.HasEnded);
        // A road may agree before it tells what is in the chest.
        if (asked.Word == true)
            yield return Wait.Until(() => maindata.CoinAmu > 0, atMost: LongestTelling);
        isWaiting = false;
        if (maindata.CoinAmu > 0)
        {
            Page.Show(Haul.Take(maindata, CardPageData));
            yield break;
        }
        Page.Close();
        if (asked.IsMade)
            owed = [.. owed, asked];
        // Opened on another machine, or what it held got lost on the way here. No lock closes again: then the next chest stands there.
        if (asked.IsMade || !wasLocked && place?.ChesStatus == HomeChest.Lock)
            Tell(Messages.Home.ChestOpened);
        // Of the others the road tells that they come from.
        else if (source < ArenaReward)
            Tell(Messages.Home.QuintarTicketReward_ErrorPage);
    }

    void Tell(Message why)
    {
        reason = why;
        answer.Open();
    }
}
