namespace Fortress.Game;

/// <summary>Gets the player what they claim on the road of arenas or of the season, one reward at a time, and shows it.</summary>
public sealed class RewardClaims : Component
{
    public required MainData MainData { get; init; }

    /// <summary>Shows what was claimed.</summary>
    public PagePlace ArenaRewards_Page { get; private set; } = null!;
    /// <summary>Says that a stock of super cards has no room for more.</summary>
    public PagePlace SuperCardError_Page { get; private set; } = null!;
    /// <summary>Says that nothing has come of a claim.</summary>
    public PagePlace QuintarTicketReward_ErrorPage { get; private set; } = null!;

    Func<Page> feast = null!;
    Claim tooMuch = null!;

    /// <summary>On another machine.</summary>
    bool wasTaken;

    /// <summary>Of which it isn't known yet what becomes of it.</summary>
    public Claim? Awaited { get; private set; }

    static MagicalObjects Stock => Server.MagicalObjects_Data!;

    protected override void Created()
    {
        ArenaRewards_Page = Object.Add(new PagePlace(() => feast()));
        SuperCardError_Page = Object.Add(new PagePlace(() => Refuse(tooMuch.SuperCards!)));
        QuintarTicketReward_ErrorPage = Object.Add(new PagePlace(() =>
            new MessagePage(wasTaken ? Messages.Home.RewardTaken : Messages.Home.QuintarTicketReward_ErrorPage)));
    }

    NoSuperCardsPage Refuse(RarityRules kind) =>
        new(kind, Labels.Home.NoRoomForReward, string.Format(Labels.Home.WhyNoRoom, Labels.Of(kind.Rarity)), Stock[kind], tooMuch.Amount);

    public void Take(Claim claim)
    {
        if (Awaited is not null || ArenaRewards_Page.Active || Server.MagicalObjects_Data is null || Server.Instance is not Server server)
            return;
        if (claim.SuperCards is RarityRules kind && !Stock.HasRoom(kind, claim.Amount))
        {
            tooMuch = claim;
            SuperCardError_Page.Open();
        }
        else
            Run(Serve(claim, server.Errands));
    }

    IEnumerable<Wait> Serve(Claim claim, Errands errands)
    {
        Awaited = claim;
        Errand errand = errands.Run(new Errand
        {
            Request = claim.Request,
            Values = [claim.Name],
            Answer = claim.Answer,
            Question = claim.Question,
            Held = () => claim.IsTaken ? 1 : 0,
            Give = () => MainData.Purse.Add(coins: claim.What == "coin" ? claim.Amount : 0, gems: claim.What == "gem" ? claim.Amount : 0),
            Made = () => Keep(claim),
        });
        if (claim.IsChest)
        {
            ChestRewardsPage.Asked = errand;
            claim.OpenChest();
        }
        yield return Wait.For(errand);
        Awaited = null;
        wasTaken = !errand.IsMade && claim.IsTaken;
        if (wasTaken)
            Keep(claim);
        if (!errand.IsMade)
            QuintarTicketReward_ErrorPage.Open();
        else if (!claim.IsChest)
        {
            feast = PageOf(claim);
            ArenaRewards_Page.Open();
        }
        if (ArenaRewards_Page.Page is Page page)
            page.Closed = claim.Ended;
        else
            claim.Ended?.Invoke();
    }

    /// <summary>Marks what was taken, and gives all of it that is no part of the purse.</summary>
    void Keep(Claim claim)
    {
        claim.IsTaken = true;
        if (claim.IsChest)
            MainData.OpenedChestsNumber++;
        else if (claim.SuperCards is RarityRules kind)
            Stock[kind] += claim.Amount;
    }

    Func<Page> PageOf(Claim claim)
    {
        if (claim.Decoration is Decoration won)
            return () => new DecorationWon(won);
        int now = claim.SuperCards is RarityRules kind ? Stock[kind] : MainData.Int(claim.What);
        return () => new GainPage(new Gain(claim.What, claim.Amount, now - claim.Amount));
    }
}
