namespace Fortress.Game;

/// <summary>
/// Gets the player what they claim on the road of arenas or of the season, one reward at a time. With the server's word it is the player's;
/// where the word fails to come, the server is asked how things stand until it is known what became of the claim.
/// </summary>
public sealed class RewardClaims : Component
{
    /// <summary>Seconds without a word after which the server is asked how things stand.</summary>
    const float FirstDoubt = 4;

    /// <summary>Seconds after which a reward that the server still hasn't given won't be given any more.</summary>
    const float Patience = 20;

    public required MainData MainData { get; init; }

    /// <summary>Shows what was claimed.</summary>
    public PagePlace ArenaRewards_Page { get; private set; } = null!;
    /// <summary>Says that a stock of super cards has no room for more.</summary>
    public PagePlace SuperCardError_Page { get; private set; } = null!;
    /// <summary>Says that nothing has come of a claim.</summary>
    public PagePlace QuintarTicketReward_ErrorPage { get; private set; } = null!;

    Func<Page> feast = null!;
    RarityRules full = null!;

    /// <summary>A word has failed to come. When it comes after all, it may be taken for that of another claim.</summary>
    bool owesWord;

    /// <summary>Of which it isn't known yet what becomes of it.</summary>
    public Claim? Awaited { get; private set; }

    static MagicalObjects Stock => Server.MagicalObjects_Data!;

    static bool IsOver => Server.Instance is not { IsOver: false };

    protected override void Created()
    {
        ArenaRewards_Page = Object.Add(new PagePlace(() => feast()));
        SuperCardError_Page = Object.Add(new PagePlace(() => new NoSuperCardsPage(
            full, Labels.Home.NoRoomForReward, string.Format(Labels.Home.WhyNoRoom, Labels.Of(full.Rarity)), Stock[full])));
        QuintarTicketReward_ErrorPage = Object.Add(new PagePlace(() => new MessagePage(Messages.Home.QuintarTicketReward_ErrorPage)));
    }

    public void Take(Claim claim)
    {
        if (Awaited is not null || ArenaRewards_Page.Active || Server.MagicalObjects_Data is null)
            return;
        if (claim.SuperCards is RarityRules kind && !Stock.HasRoom(kind, claim.Amount))
        {
            full = kind;
            SuperCardError_Page.Open();
        }
        else
            Run(Serve(claim));
    }

    IEnumerable<Wait> Serve(Claim claim)
    {
        Awaited = claim;
        claim.ForgetWord();
        if (claim.IsChest)
            claim.OpenChest();
        claim.Ask();
        bool given;
        double end = Stage.Clock.Now + Patience;
        while (true)
        {
            yield return Wait.Until(() => claim.Word is not null || IsOver, atMost: FirstDoubt);
            bool? word = claim.Word;
            given = word == true && !owesWord;
            if (given)
                break;
            KeyedRecord? told = claim.Record;
            claim.AskHowThingsStand();
            yield return Wait.Until(() => claim.Record != told || IsOver, atMost: FirstDoubt);
            // What was refused may have been taken on another machine, whose record has it already.
            given = claim.IsTaken && (word != false || owesWord);
            if (given || word == false || IsOver || Stage.Clock.HasReached(end))
                break;
            // A word for something that the player doesn't have was meant for the claim before.
            if (word == true)
                claim.ForgetWord();
        }
        owesWord = claim.Word is null;
        Awaited = null;
        // The pages of a lost connection lead to a new start, which knows all.
        if (!IsOver)
            Show(claim, given);
    }

    void Show(Claim claim, bool given)
    {
        if (!given)
        {
            ChestRewardsPage.IsRefused = claim.IsChest;
            QuintarTicketReward_ErrorPage.Open();
        }
        else
        {
            claim.IsTaken = true;
            feast = Give(claim);
            ArenaRewards_Page.Active = !claim.IsChest;
        }
        if (ArenaRewards_Page.Page is Page page)
            page.Closed = claim.Ended;
        else
            claim.Ended?.Invoke();
    }

    /// <returns>The page that shows it.</returns>
    Func<Page> Give(Claim claim)
    {
        if (claim.Decoration is Decoration won)
            return () => new DecorationWon(won);
        int before = 0;
        if (claim.IsChest)
            MainData.OpenedChestsNumber++;
        else if (claim.SuperCards is RarityRules kind)
            Stock[kind] = (before = Stock[kind]) + claim.Amount;
        else
        {
            before = MainData.Int(claim.What);
            MainData.Purse.Add(coins: claim.What == "coin" ? claim.Amount : 0, gems: claim.What == "gem" ? claim.Amount : 0);
        }
        return () => new ClaimPage(new Claimed(claim.What, claim.Amount, before));
    }
}

/// <summary>A reward that was taken.</summary>
/// <param name="What">The player's value that it raised.</param>
/// <param name="Before">How much of it the player had.</param>
public sealed record Claimed(string What, int Amount, int Before)
{
    /// <summary>The rules of its super cards, if it is some.</summary>
    public RarityRules? SuperCards => Tables.Upgrade.OfSuperCards(What);
}
