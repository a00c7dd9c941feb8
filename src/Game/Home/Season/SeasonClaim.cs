namespace Fortress.Game;

/// <summary>A reward on the road of the season.</summary>
sealed class SeasonClaim(SeasonReward reward) : Claim(reward.What, reward.Value)
{
    public SeasonReward Reward => reward;

    public override bool? Word =>
        QuintarTicket_RewardsHandler.ReceivedQuintarTicketReward_ServerIsSuccessfully ? Server.ResultReceivedSeasonRewardData is { Status: "Successfully" } :
        QuintarTicket_ResponceReward.Error_QuintarTicketReward ? false : null;

    public override KeyedRecord? Record => Server.userSeason_Data;

    public override bool IsTaken
    {
        get => Server.userSeason_Data!.IsReceived(reward.Number);
        set => Server.userSeason_Data!.Set($"Received_RW_{reward.Number}", value);
    }

    public override void OpenChest() =>
        (QuintarTicket_RewardsHandler.Chest_Type_QuintarTicketRewardPage, ChestRewardsPage.StartOpenChest_Anim[ChestRewardsPage.SeasonReward]) = (What, true);

    public override void Ask() => (Server.QuintarTicket_Number_RW, Server.QuintarTicket_Get_RW) = (reward.Number, true);

    public override void ForgetWord() =>
        QuintarTicket_RewardsHandler.ReceivedQuintarTicketReward_ServerIsSuccessfully = QuintarTicket_ResponceReward.Error_QuintarTicketReward = false;

    public override void AskHowThingsStand() => Server.Instance?.Deliver(Server.Season);
}
