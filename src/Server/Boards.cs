/*
 * Ranks stored players and the crowd together by cups, and looks up one player's profile by
 * number, each sent as an answer on the call.
 */
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The leaderboards, and what one player may see of another.</summary>
static class Boards
{
    const int Rows = 100;

    public static void Show(Call call)
    {
        bool own = call.Text("LeaderBoardMood") == "MyArena";
        Arena arena = Tables.Arenas.At(call.Player.Cup);
        (int from, int to) = own ? (arena.CupsFrom, arena.CupsTo) : (0, int.MaxValue);
        // The first pass ends here, as Slowly throws until the stored rows are there; the request
        // then runs anew. Rows limits the merged list again, since both sources add to it.
        IEnumerable<Player> best = call.Slowly(() => call.Store.Best(from, to, Rows))
            .Concat(Crowd.At(call.Now).Where(player => player.Cup >= from && player.Cup <= to))
            .OrderByDescending(player => player.Cup).Take(Rows);
        call.Answer(own ? "LeaderBoard_MyArena" : "LeaderBoard_All", Records.LeaderBoard(best, call.Now));
    }

    public static string? ShowProfile(Call call)
    {
        string id = call.Text("userID");
        // "U12" gives 12; "12", "Ux" or a number too big for an int gives 0.
        int number = id.StartsWith('U') && int.TryParse(id[1..], out int read) ? read : 0;
        if ((Crowd.Find(number, call.Now) ?? call.Store.ByNumber(number)) is not { } player)
            return "names no player";
        call.Answer("Profile_LB_User_Data", Records.Profile(player, call.Now));
        return null;
    }
}
