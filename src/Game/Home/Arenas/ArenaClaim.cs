namespace Fortress.Game;

/// <summary>A reward on the road through the arenas.</summary>
sealed class ArenaClaim(ArenaReward reward) : Claim(reward.What, reward.Amount)
{
    public override Request Request => Server.ArenaReward;
    public override object Name => reward.Name;
    public override string Answer => "Successfully_ReceivedArenaRewards";

    /// <summary>Asked for it again, the server gives it, or tells that it was taken.</summary>
    public override Question Question => new(() => Server.Instance?.Deliver(Request, Name), () => Server.UseArenaRewards_Data) { AsksForIt = true };

    public override bool IsTaken
    {
        get => Server.UseArenaRewards_Data!.Bool(reward.Name);
        set => Server.UseArenaRewards_Data!.Set(reward.Name, value);
    }

    public override void OpenChest() => (ArenaRewardPage.Chest_Type_ArenaRewardPage, ChestRewardsPage.StartOpenChest_Anim[ChestRewardsPage.ArenaReward]) = (What, true);
}
