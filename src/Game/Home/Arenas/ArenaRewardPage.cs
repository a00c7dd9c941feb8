namespace Fortress.Game;

public sealed partial class ArenaRewardPage : Component
{
    public required MainData MainData { get; init; }
    public required RewardClaims Claims { get; init; }

    /// <summary>The road with its rewards.</summary>
    public PagePlace Arena_Page { get; private set; } = null!;

    protected override void Created() => Arena_Page = Object.Add(new PagePlace(() => new ArenaTrackPage(MainData, Claim)));

    /// <summary>How many rewards wait to be claimed.</summary>
    public int Waiting => Tables.ArenaRewards.Rewards.Count(CanClaim);

    /// <summary>The road opens once the server has told what was taken.</summary>
    public void Open()
    {
        if (Server.UseArenaRewards_Data is not null)
            Arena_Page.Open();
    }

    bool CanClaim(ArenaReward reward) => MainData.cup >= reward.Cups && Server.UseArenaRewards_Data?.Bool(reward.Name) is false;

    void Claim(ArenaReward reward)
    {
        if (CanClaim(reward))
            Claims.Take(new ArenaClaim(reward) { Ended = () => (Arena_Page.Page as ArenaTrackPage)?.Refresh() });
    }
}
