using static Fortress.Game.Answer;

namespace Fortress.Game;

// The rewards along the road of arenas.
public sealed partial class Server
{
    /// <summary>Those that the player has taken.</summary>
    public static UseArenaRewards_Class? UseArenaRewards_Data;

    public static readonly Request ArenaReward =
        new("Received_ArenaRewards", "VerifySend_ReceivedArenaRewards", QuintarID, SessionID, DisposableToken, "RewardName");

    StatusReply? arenaWord;

    IEnumerable<Answer> ArenaRewards =>
    [
        new("UseArenaRewardsData", "VerifySend_UseArenaRewards_Data", "VerifySend_UseArenaRewardsData", Short,
            Record(() => UseArenaRewards_Data, claimed => UseArenaRewards_Data = claimed)),
        new("Successfully_ReceivedArenaRewards", "VerifySendSuccessfullyReceivedArenaRewards", "VerifySend_SuccessfullyReceivedArenaRewards", Short,
            Record(() => arenaWord, status =>
            {
                arenaWord = status;
                // Others may agree in other words.
                Errands.Hear("Successfully_ReceivedArenaRewards", agreed: status.Status != "Full");
            })),
    ];
}

/// <summary>The road through the arenas, with its rewards.</summary>
public sealed partial class ArenaRewardPage
{
    /// <summary>The kind of chest that was claimed.</summary>
    public static string? Chest_Type_ArenaRewardPage;
}
