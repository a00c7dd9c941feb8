namespace Fortress.Game;

/// <summary>
/// The road through all arenas, from the bottom up, with its hundred rewards. It opens where the player stands, and then
/// leads down to the first reward that waits.
/// </summary>
public sealed class ArenaTrackPage(MainData data, Action<ArenaReward> claim) : FullPage(Labels.Home.Arenas, "lists", "arenas")
{
    const float Top = 236, Step = 612, BeforeCurrent = 648, LookSeconds = .7f, WaySeconds = 1;

    /// <summary>The highest first.</summary>
    readonly List<ArenaPanel> panels = [];

    ScrollView list = null!;
    ArenaPanel? here;

    protected override void Build()
    {
        list = Content.Add(new ScrollView { At = (0, 200), Size = (Width, Height - 200), Margin = 40 });
        Arena? current = data.Arena;
        for (int row = 0; row < Tables.Arenas.Arenas.Length; row++)
        {
            Arena arena = Tables.Arenas.Arenas[^(row + 1)];
            var panel = new ArenaPanel(arena, data, claim) { At = (132, Top - 200 + row * Step) };
            list.Content.Add(panel);
            panels.Add(panel);
            if (arena == current)
                here = panel;
        }
        if (here is not null)
            list.ScrollTo(here, into: BeforeCurrent);
        Content.Add(new ArenaRail(current?.Number ?? 0, arena => list.ScrollTo(list.Content.Children[^arena], seconds: .5f, into: BeforeCurrent))
        {
            At = (14, 232),
        });
        Header.Add(new Counter("cup", 196, 64) { At = (866, 62), Amount = data.cup });
    }

    /// <summary>Shows what has been claimed since.</summary>
    public void Refresh()
    {
        foreach (ArenaPanel panel in panels)
            panel.Refresh();
    }

    protected override void Appear()
    {
        base.Appear();
        if (panels.FindLast(panel => panel.Waits) is ArenaPanel first && first != here)
            Run(LeadTo(first));
    }

    /// <summary>Whoever has begun to scroll finds the way alone.</summary>
    IEnumerable<Wait> LeadTo(ArenaPanel panel)
    {
        float before = list.Position;
        yield return new Wait(LookSeconds);
        if (list.Position == before && !list.IsDragged)
            list.ScrollTo(panel, WaySeconds, BeforeCurrent);
    }
}
