namespace Fortress.Game;

/// <summary>A player on a leaderboard.</summary>
/// <param name="Place">1 to 100.</param>
/// <param name="IsPlayer">Whoever looks at the board.</param>
public sealed record Ranked(int Place, string Name, int Cups, string? Avatar, bool HasTicket, bool IsPlayer)
{
    /// <summary>The player's own face is the one that was chosen; those of others differ, though there are only three to choose from.</summary>
    public string? Face => IsPlayer ? Avatar : PictureOf.Kin(Avatar, Name);

    /// <summary>All places of a board that are taken.</summary>
    /// <param name="player">The id of whoever looks at it.</param>
    public static IEnumerable<Ranked> On(LeaderBoard_Data board, string? player, bool showsTickets) =>
        from place in Enumerable.Range(1, board.Players)
        select new Ranked(place, board.Text($"userName_{place}")!, board.Int($"cup_{place}"), board.Text($"Avatar_{place}"),
            showsTickets && board.Bool($"QuintarTicket_{place}"), board.Text($"userID_{place}") == player);
}
