/*
 * Works out which season a moment belongs to and hands out the rewards of a player's season.
 * Seasons are numbered from First and have a fixed length, so At and Start need nothing but
 * arithmetic. TakeReward checks score, ticket and earlier taking, lets Give change the player, and
 * then notes the number in Taken, which keeps a reward from being given twice.
 */
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>A player's way through one season.</summary>
public sealed class SeasonProgress
{
    public int Number { get; set; }
    public int Score { get; set; }
    public bool Ticket { get; set; }
    /// <summary>Numbers of the rewards taken.</summary>
    public HashSet<int> Taken { get; set; } = [];

    /// <summary>
    /// True once the season has left any trace: score, ticket or a reward taken.
    /// </summary>
    public bool HasBegun => Score > 0 || Ticket || Taken.Count > 0;
}

/// <summary>Seasons follow each other without a pause.</summary>
static class Seasons
{
    static readonly DateTimeOffset First = new(2025, 1, 1, 0, 0, 0, TimeSpan.Zero);

    /// <summary>
    /// Floor matters before First: with seasons of 30 days, one day earlier is -0.03 and gives -1,
    /// where the cast alone would give 0. Day 29 gives 0 and day 30 gives 1.
    /// </summary>
    public static int At(DateTimeOffset now) => (int)Math.Floor((now - First).TotalDays / Tables.Season.LengthDays);

    /// <summary>
    /// The inverse of At. The number becomes a double first, so the product can't overflow an int.
    /// </summary>
    public static DateTimeOffset Start(int number) => First.AddDays((double)number * Tables.Season.LengthDays);

    public static string? TakeReward(Call call)
    {
        Player player = call.Player;
        SeasonProgress season = player.SeasonAt(call.Now);
        int number = call.Number("Number_RW");
        SeasonReward reward = Tables.Season.Reward(number);
        // Give must stay last: it changes the player, and || reaches it only after all other
        // checks have passed.
        if (season.Score < Tables.Season.ScoreFor(number) || reward.NeedsTicket && !season.Ticket
            || season.Taken.Contains(number) || !Give(call, reward))
        {
            call.Answer("SeasonRewardError", "NotPossible");
            return $"is for season reward {number}, which is out of reach, taken or has no room";
        }
        // Noted only after Give has succeeded, so a reward without room can be asked for again
        // later.
        season.Taken.Add(number);
        call.AnswerStatus("Successfully_ReceivedSeasonReward", "Successfully");
        return null;
    }

    static bool Give(Call call, SeasonReward reward)
    {
        Player player = call.Player;
        switch (reward.Type)
        {
            case "Coin_RW": player.Coin += reward.Value; return true;
            case "Gem_RW": player.Gem += reward.Value; return true;
            case "Flag" or "FlagSticker": player.Decorations.Add(reward.Name); return true;
            case "EpicChest" or "LegendChest": Chests.GiveReward(call, reward.Type); return true;
            // Any other type counts as super cards and must name them in SuperCards. Only this
            // case can fail, when there is no room.
            default: return player.AddSuperCards(reward.SuperCards!, reward.Value);
        }
    }
}
