namespace Fortress.Game;

/// <summary>The best players of the own arena and of all arenas, a hundred each.</summary>
public sealed class LeaderboardPage : FullPage
{
    readonly PlaceList[] boards;
    readonly AnswerPlace[] waiting;
    readonly SceneObject[] own;
    readonly SceneObject[] halves;
    readonly Tabs tabs;

    /// <param name="tapped">Called with the number of the board and the place that was tapped.</param>
    public LeaderboardPage(Action<int, int> tapped) : base(Labels.Home.Leaderboard, "lists", "lists")
    {
        boards = [.. Enumerable.Range(0, 2).Select(number => new PlaceList { Tapped = place => tapped(number, place), Active = false })];
        waiting = [.. boards.Select(_ => new AnswerPlace(Server.BothBoards) { Middle = (540, 1060) })];
        own = [.. boards.Select(_ => new SceneObject())];
        halves = [.. boards.Select(_ => new SceneObject())];
        tabs = new Tabs(1012, 92, 12, [("home", Labels.Home.BoardArena), ("leaderboard", Labels.Home.BoardAll)]) { At = (34, 212), Changed = Show };
    }

    protected override string[] Expected =>
    [
        "podium/1", "podium/2", "podium/3", "podium/sun", "podium/star-1", "podium/star-2", "podium/star-3", "podium/star-other", "podium/star-player",
        "marks/crown", "tiles/value-dark", "pills/counter", "rows/other", "rows/player", "menu/band",
    ];

    protected override void Build()
    {
        for (int i = 0; i < halves.Length; i++)
        {
            foreach (SceneObject part in (SceneObject[])[boards[i], waiting[i], own[i]])
                halves[i].Add(part);
            Content.Add(halves[i]);
        }
        Header.Add(tabs);
        Show(0);
    }

    public void Show(int board)
    {
        tabs.Chosen = board;
        for (int i = 0; i < halves.Length; i++)
            halves[i].Active = i == board;
    }

    /// <summary>Fills a board whose players are known. A newer answer takes the place of the one before.</summary>
    public void Fill(int number, IEnumerable<Ranked> players)
    {
        own[number].Clear();
        boards[number].Empty();
        foreach (Ranked player in players)
        {
            boards[number].Place(player);
            if (player.IsPlayer)
                own[number].Add(new OwnPlace(player, boards[number]));
        }
        waiting[number].Active = false;
        boards[number].Active = true;
    }

    /// <summary>Brings a place into the middle of the list.</summary>
    public void ScrollTo(int board, float position) => boards[board].ScrollTo(position);
}
