namespace Fortress.Game;

/// <summary>A reward on the road through the arenas. Asked for it again, the server gives it, or tells that it was taken.</summary>
sealed class ArenaClaim(ArenaReward reward) : Claim(reward.What, reward.Amount)
{
    public override bool? Word => ArenaRewardPage.ReceivedArenaRewards_ServerIsSuccessfully
        ? Server.ResultReceivedArenaRewardsData is { Status: "Successfully" }
        : null;

    public override KeyedRecord? Record => Server.UseArenaRewards_Data;

    public override bool IsTaken
    {
        get => Server.UseArenaRewards_Data!.Bool(reward.Name);
        set => Server.UseArenaRewards_Data!.Set(reward.Name, value);
    }

    public override void OpenChest() => (ArenaRewardPage.Chest_Type_ArenaRewardPage, ChestRewardsPage.StartOpenChest_Anim[ChestRewardsPage.ArenaReward]) = (What, true);

    public override void Ask() => (Server.ReceivedArenaRewards_RewardName, Server.ReceivedArenaRewards_SendEvent) = (reward.Name, true);

    public override void ForgetWord() => ArenaRewardPage.ReceivedArenaRewards_ServerIsSuccessfully = false;

    public override void AskHowThingsStand() => Ask();
}
