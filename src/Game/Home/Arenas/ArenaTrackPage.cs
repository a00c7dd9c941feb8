namespace Fortress.Game;

/// <summary>The road through all arenas, from the bottom up, with its hundred rewards. It opens where the player stands.</summary>
public sealed class ArenaTrackPage(MainData data, Action<ArenaReward> claim) : FullPage(Labels.Home.Arenas, "lists", "arenas")
{
    const float Top = 236, Step = 612, BeforeCurrent = 648;

    readonly List<ArenaRewardCell> cells = [];

    protected override void Build()
    {
        var list = Content.Add(new ScrollView { At = (0, 200), Size = (Width, Height - 200), Margin = 40 });
        Arena? current = data.Arena;
        ArenaPanel? here = null;
        for (int row = 0; row < Tables.Arenas.Arenas.Length; row++)
        {
            Arena arena = Tables.Arenas.Arenas[^(row + 1)];
            var panel = new ArenaPanel(arena, data, claim) { At = (132, Top - 200 + row * Step) };
            list.Content.Add(panel);
            cells.AddRange(panel.Cells);
            if (arena == current)
                here = panel;
        }
        if (here is not null)
            list.ScrollTo(here, into: BeforeCurrent);
        Content.Add(new ArenaRail(current?.Number ?? 0, arena => list.ScrollTo(list.Content.Children[^arena], seconds: .5f, into: BeforeCurrent))
        {
            At = (14, 232),
        });
        Header.Add(new Counter("cup", 196, 64) { At = (866, 62), Format = "0", Amount = data.cup });
    }

    /// <summary>Shows what has been claimed since.</summary>
    public void Refresh()
    {
        foreach (ArenaRewardCell cell in cells)
            cell.Refresh();
    }
}
