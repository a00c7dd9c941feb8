/*
 * Opens the leaderboard page and fills its two boards as the server's answers come in.
 * Show_LeaderBoard forgets the old answers, asks for both boards and opens the page; Update then
 * looks in each frame for an answer that isn't shown yet. Choose turns a tapped place back into a
 * player and shows the profile.
 */
namespace Fortress.Game;

/// <summary>The leaderboards behind their button. They are asked for anew each time, and a tap on a player leads to the profile.</summary>
public sealed class LeaderBoardController : Component
{
    /// <summary>What the page shows already.</summary>
    readonly LeaderBoard_Data?[] shown = new LeaderBoard_Data?[2];

    LB_User_ProfileManager profiles = null!;

    public PagePlace LeaderBoardPage { get; private set; } = null!;

    protected override void Created()
    {
        LeaderBoardPage = Object.Add(new PagePlace(() => new LeaderboardPage(Choose)));
        profiles = Object.Add(new LB_User_ProfileManager());
    }

    public void Show_LeaderBoard()
    {
        (Server.LeaderBoard_MyArena_Data, Server.LeaderBoard_All_Data) = (null, null);
        // Forgotten together with the server's answers, so that the freshly opened page is filled
        // anew.
        Array.Clear(shown);
        Server.BothBoards.Ask();
        LeaderBoardPage.Open();
    }

    protected override void Update()
    {
        for (int board = 0; board < shown.Length; board++)
        {
            // An answer that comes before the page exists isn't marked as shown, so a later frame
            // still fills it in.
            if (LeaderBoardPage.Page is not LeaderboardPage page || Data(board) is not { } data || data == shown[board])
                continue;
            shown[board] = data;
            page.Fill(board, Ranked.On(data, Server.DSJson1?.userID, showsTickets: Server.userSeason_Data is not null));
        }
    }

    void Choose(int board, int place)
    {
        // Places count from 1, as in the keys: a tap on the fourth row reads userID_4 and
        // userName_4.
        if (Data(board) is { } data)
            profiles.Show(data.Text($"userID_{place}"), data.Text($"userName_{place}"));
    }

    static LeaderBoard_Data? Data(int board) => board == 0 ? Server.LeaderBoard_MyArena_Data : Server.LeaderBoard_All_Data;
}
