/*
 * Describes the claim of one season reward to the base class Claim: the request, the name and
 * answer that go with it, and where the record keeps that it was taken.
 */
namespace Fortress.Game;

/// <summary>A reward on the road of the season.</summary>
sealed class SeasonClaim(SeasonReward reward) : Claim(reward.What, reward.Value)
{
    public SeasonReward Reward => reward;

    public override Request Request => Server.SeasonReward;
    public override object Name => reward.Number;
    public override string Answer => "Successfully_ReceivedSeasonReward";
    public override Question Question => Server.SeasonNow;

    public override bool IsTaken
    {
        // Needs a loaded season record. Getter and setter go by the reward's number; for number 7
        // the setter writes Received_RW_7.
        get => Server.userSeason_Data!.IsReceived(reward.Number);
        set => Server.userSeason_Data!.Set($"Received_RW_{reward.Number}", value);
    }

    public override void OpenChest() =>
        (QuintarTicket_RewardsHandler.Chest_Type_QuintarTicketRewardPage, ChestRewardsPage.StartOpenChest_Anim[ChestRewardsPage.SeasonReward]) = (What, true);
}
