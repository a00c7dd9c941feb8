using static Fortress.Game.Answer;

namespace Fortress.Game;

// The rewards along the road of arenas.
public sealed partial class Server
{
    /// <summary>Those that the player has taken.</summary>
    public static UseArenaRewards_Class? UseArenaRewards_Data;
    public static bool ReceivedArenaRewards_SendEvent;
    public static string? ReceivedArenaRewards_RewardName;
    public static StatusReply? ResultReceivedArenaRewardsData;

    public static readonly Request ArenaReward =
        new("Received_ArenaRewards", "VerifySend_ReceivedArenaRewards", QuintarID, SessionID, DisposableToken, "RewardName");

    void AskForArenaRewards()
    {
        if (ReceivedArenaRewards_RewardName is not null && Take(ref ReceivedArenaRewards_SendEvent))
            Run(ClaimArenaReward());
    }

    IEnumerable<Wait> ClaimArenaReward()
    {
        yield return Wait.For(Deliver(ArenaReward, ReceivedArenaRewards_RewardName));
        yield return Seconds(.1f);
        ReceivedArenaRewards_RewardName = null;
    }

    IEnumerable<Answer> ArenaRewards =>
    [
        new("UseArenaRewardsData", "VerifySend_UseArenaRewards_Data", "VerifySend_UseArenaRewardsData", Short,
            Record(() => UseArenaRewards_Data, claimed => UseArenaRewards_Data = claimed)),
        new("Successfully_ReceivedArenaRewards", "VerifySendSuccessfullyReceivedArenaRewards", "VerifySend_SuccessfullyReceivedArenaRewards", Short,
            Record(() => ResultReceivedArenaRewardsData, status =>
            {
                ResultReceivedArenaRewardsData = status;
                ArenaRewardPage.ReceivedArenaRewards_ServerIsSuccessfully = true;
            })),
    ];
}

/// <summary>The road through the arenas, with its rewards.</summary>
public sealed partial class ArenaRewardPage
{
    public static bool ReceivedArenaRewards_ServerIsSuccessfully;
    /// <summary>The kind of chest that was claimed.</summary>
    public static string? Chest_Type_ArenaRewardPage;
}
