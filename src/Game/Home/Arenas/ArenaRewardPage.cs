namespace Fortress.Game;

public sealed partial class ArenaRewardPage : Component
{
    /// <summary>The server confirms a claim within fifteen seconds or not at all.</summary>
    const float Patience = 16;

    public required MainData MainData { get; init; }

    /// <summary>The road with its rewards.</summary>
    public PagePlace Arena_Page { get; private set; } = null!;
    /// <summary>Shows the coins, gems or super cards that were claimed.</summary>
    public PagePlace ArenaRewards_Page { get; private set; } = null!;
    public PagePlace SuperCardError_Page { get; private set; } = null!;

    Sequence? claim;
    Claimed claimed = null!;
    Rarity fullKind;

    protected override void Created()
    {
        Arena_Page = Object.Add(new PagePlace(() => new ArenaTrackPage(MainData, Claim)));
        ArenaRewards_Page = Object.Add(new PagePlace(() => new ClaimPage(claimed)));
        SuperCardError_Page = Object.Add(new PagePlace(() => new MessagePage(new Message("superCard",
            $"نمی تونی جایزه رو برداری!<br>چون تعداد ابر کارت های {Labels.Of(fullKind)}<br>از حد مجاز بیشتر شده!", Labels.Home.Close))));
    }

    protected override void Started() => ReceivedArenaRewards_ServerIsSuccessfully = false;

    /// <summary>How many rewards wait to be claimed.</summary>
    public int Waiting => Tables.ArenaRewards.Rewards.Count(CanClaim);

    /// <summary>The road opens once the server has told what was taken.</summary>
    public void Open()
    {
        if (Server.UseArenaRewards_Data is not null)
            Arena_Page.Open();
    }

    bool CanClaim(ArenaReward reward) => MainData.cup >= reward.Cups && Server.UseArenaRewards_Data?.Bool(reward.Name) is false;

    /// <summary>One claim is under way at a time.</summary>
    void Claim(ArenaReward reward)
    {
        if (claim is { Running: true } || !CanClaim(reward) || Server.MagicalObjects_Data is null)
            return;
        if (reward.Kind == "superCards" && !HasRoom(reward))
        {
            fullKind = KindOf(reward).Rarity;
            SuperCardError_Page.Open();
            return;
        }
        ReceivedArenaRewards_ServerIsSuccessfully = false;
        (Server.ReceivedArenaRewards_RewardName, Server.ReceivedArenaRewards_SendEvent) = (reward.Name, true);
        claim = Run(reward.Kind == "chest" ? TakeChest(reward) : TakeWhenConfirmed(reward));
    }

    /// <summary>A chest opens at once; what it holds comes from the server anyway.</summary>
    IEnumerable<Wait> TakeChest(ArenaReward reward)
    {
        UseArenaRewards_Class taken = Server.UseArenaRewards_Data!;
        Tick(reward);
        MainData.OpenedChestsNumber++;
        Chest_Type_ArenaRewardPage = reward.What;
        ChestRewardsPage.StartOpenChest_Anim[4] = true;
        yield return Wait.Until(() => ReceivedArenaRewards_ServerIsSuccessfully, Patience);
        if (ReceivedArenaRewards_ServerIsSuccessfully)
            yield break;
        // What the server has told since then holds.
        taken.Set(reward.Name, false);
        (Arena_Page.Page as ArenaTrackPage)?.Refresh();
    }

    IEnumerable<Wait> TakeWhenConfirmed(ArenaReward reward)
    {
        yield return Wait.Until(() => ReceivedArenaRewards_ServerIsSuccessfully, Patience);
        if (!Take(ref ReceivedArenaRewards_ServerIsSuccessfully))
        {
            (Arena_Page.Page as ArenaTrackPage)?.Refresh();
            yield break;
        }
        Tick(reward);
        claimed = Give(reward);
        ArenaRewards_Page.Open();
    }

    void Tick(ArenaReward reward)
    {
        Server.UseArenaRewards_Data!.Set(reward.Name, true);
        (Arena_Page.Page as ArenaTrackPage)?.Refresh();
    }

    Claimed Give(ArenaReward reward)
    {
        if (reward.Kind == "superCards")
        {
            RarityRules kind = KindOf(reward);
            int stock = Server.MagicalObjects_Data!.Int(reward.What);
            Server.MagicalObjects_Data.Set(reward.What, stock + reward.Amount);
            return new Claimed(reward.What, reward.Amount, stock, kind);
        }
        int before = MainData.Int(reward.What);
        MainData.Purse.Add(coins: reward.What == "coin" ? reward.Amount : 0, gems: reward.What == "gem" ? reward.Amount : 0);
        return new Claimed(reward.What, reward.Amount, before);
    }

    static RarityRules KindOf(ArenaReward reward) => Tables.Upgrade.Rarities.First(kind => kind.SuperCards == reward.What);

    static bool HasRoom(ArenaReward reward) =>
        Server.MagicalObjects_Data!.Int(reward.What) + reward.Amount <= KindOf(reward).SuperCardCap;
}

/// <summary>A reward that was taken.</summary>
/// <param name="What">The player's value that it raised.</param>
/// <param name="Before">How much of it the player had.</param>
/// <param name="SuperCards">The rules of its super cards, if it is some.</param>
public sealed record Claimed(string What, int Amount, int Before, RarityRules? SuperCards = null);
