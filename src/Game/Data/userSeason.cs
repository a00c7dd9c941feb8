namespace Fortress.Game;

/// <summary>The player's season: score, ticket, and which of the 60 rewards have been claimed.</summary>
public sealed class userSeason : Reply
{
    public string? SeasonID { get => Text(); set => Put(value); }
    public bool QuintarTicket { get => Bool(); set => Put(value); }
    public string? SeasonName { get => Text(); set => Put(value); }
    public int UserScore { get => Int(); set => Put(value); }
    public string? EndOfSeasonDate { get => Text(); set => Put(value); }
    public string? createdAt { get => Text(); set => Put(value); }

    public bool IsReceived(int reward) => Bool($"Received_RW_{reward}");

    /// <summary>Whether the score has reached a reward that waits; whether it needs the ticket is another question.</summary>
    public bool IsWaiting(int reward) => UserScore >= Tables.Season.ScoreFor(reward) && !IsReceived(reward);

    protected internal override IEnumerable<Field> Families() =>
        from reward in Enumerable.Range(1, 60)
        from field in new[]
        {
            Field.Text($"RewardName_{reward}"), Field.Int($"RewardValue_{reward}"), Field.Bool($"Received_RW_{reward}"),
        }
        select field;
}
