using static Fortress.Game.Answer;

namespace Fortress.Game;

// The season and its rewards.
public sealed partial class Server
{
    public static bool IsCurrentSeason;
    public static userSeason? userSeason_Data;

    /// <summary>Season score won in the last battle.</summary>
    public static int Number_GameScore;

    public static readonly Request
        Season = new("GetUserSeasonData", "VerifySend_Get_UserSeason_Data", DisposableToken, SessionID, QuintarID),
        SeasonReward = new("GetSeasonReward", "VerifySend_Get_SeasonReward", DisposableToken, SessionID, QuintarID, "Number_RW");

    /// <summary>What the server knows of the season.</summary>
    public static readonly Question SeasonNow = new(() => Instance?.Deliver(Season), () => userSeason_Data);

    bool seasonWanted;
    StatusReply? seasonWord;

    /// <summary>When the last season ended after which the next one was asked for.</summary>
    string? lastEnd;

    /// <summary>
    /// How long the season still runs; null where the server has told no date that can be read. Who counts down also sees the end: the
    /// server's time comes in steps, so it may have jumped over it.
    /// </summary>
    public static TimeSpan? CountDownSeason()
    {
        DateTime end = TimeManager.ToLocal(userSeason_Data?.EndOfSeasonDate);
        if (end == default)
            return null;
        TimeSpan left = TimeManager.Until(end);
        if (IsCurrentSeason && left.TotalSeconds < 1)
        {
            IsCurrentSeason = userSeason_Data!.QuintarTicket = false;
            if (Instance is { } server && server.lastEnd != userSeason_Data.EndOfSeasonDate)
                server.Run(server.AskForNextSeason());
        }
        return left;
    }

    /// <summary>Whoever stays in the game when a season ends comes into the next one too. A server without any is asked once.</summary>
    IEnumerable<Wait> AskForNextSeason()
    {
        lastEnd = userSeason_Data!.EndOfSeasonDate;
        yield return Seconds(2);
        // What still waits was won in the season before, or is in the next record already.
        Number_GameScore = 0;
        seasonWanted = true;
    }

    void AskForSeason()
    {
        if (Disposable_Token is { Length: > 3 } && Session_ID is { Length: > 3 } && Quintar_ID is { Length: > 3 } && Take(ref seasonWanted))
            Deliver(Season);
    }

    IEnumerable<Answer> Seasons =>
    [
        new("ResUserSeasonCreator", "VerifySend_Res_UserSeasonCreator", "VerifySend_ResUserSeasonCreator", Long, Text(TakeSeasonNews)),
        new("UserSeasonData", "VerifySend_UserSeason_Data", "VerifySend_UserSeasonData", Short, Record(() => userSeason_Data, season =>
        {
            userSeason_Data = season;
            QuintarTicket_PageButton.SeasonDate_ConvertTime = IsCurrentSeason = Load5 = true;
        })),
        new("Successfully_ReceivedSeasonReward", "VerifySendSuccessfullyReceivedSeasonReward", "VerifySend_SuccessfullyReceivedSeasonReward", Short,
            Record(() => seasonWord, status =>
            {
                seasonWord = status;
                Errands.Hear("Successfully_ReceivedSeasonReward", agreed: status.Status == "Successfully");
            })),
        new("SeasonRewardError", "VerifySend_GetSeasonReward_Data", "VerifySend_GetSeasonRewardData", Short, _ =>
            Errands.Hear("Successfully_ReceivedSeasonReward", agreed: false)),
    ];

    void TakeSeasonNews(string news)
    {
        if (news == "ActiveSeason")
            seasonWanted = true;
        else if (news == "NotActiveSeason")
            (IsCurrentSeason, Load5) = (false, true);
    }
}

/// <summary>The season at home: its box, its road, and the time that is left.</summary>
public sealed partial class QuintarTicket_PageButton
{
    /// <summary>The season has changed: its time is counted anew at once.</summary>
    public static bool SeasonDate_ConvertTime;
}

/// <summary>The rewards of the season.</summary>
public static class QuintarTicket_RewardsHandler
{
    /// <summary>The kind of chest that was claimed.</summary>
    public static string? Chest_Type_QuintarTicketRewardPage;
}
