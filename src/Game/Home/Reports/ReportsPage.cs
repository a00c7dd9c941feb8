/*
 * Keeps two halves in one array, attacks at index 0 and defences at index 1, and shows one of them
 * at a time. The constructor gives each half an AnswerPlace for Server.BothReports, and Build
 * hangs the halves and the tabs into the page and starts with the attacks. Fill then swaps what a
 * half holds for a scrolling list of rows, or for a banner when there are no battles. Tabs, Show
 * and Fill share the same index, so their order must stay in step.
 */
namespace Fortress.Game;

/// <summary>The last ten attacks of the player, and the last ten on the player's fortress.</summary>
public sealed class ReportsPage : FullPage
{
    const float Top = 312, FirstRow = 34, Step = 458;

    readonly SceneObject[] halves;
    readonly Tabs tabs;

    public ReportsPage() : base(Labels.Home.Reports, "lists", "lists")
    {
        halves = [new SceneObject(), new SceneObject()];
        foreach (SceneObject half in halves)
            half.Add(new AnswerPlace(Server.BothReports) { Middle = (540, 1060) });
        tabs = new Tabs(1012, 92, 12, [("attackDeck", Labels.Home.ReportsAttack), ("defenceDeck", Labels.Home.ReportsDefence)]) { At = (34, 212), Changed = Show };
    }

    protected override string[] Expected => ["rows/won", "rows/lost", "results/score-won", "results/score-lost", "tokens-small/skull", "tokens/cup", "tokens-small/cup"];

    protected override void Build()
    {
        foreach (SceneObject half in halves)
            Content.Add(half);
        Header.Add(tabs);
        Show(0);
    }

    /// <summary>Shows a half from its newest battle on.</summary>
    public void Show(int half)
    {
        tabs.Chosen = half;
        for (int i = 0; i < halves.Length; i++)
            halves[i].Active = i == half;
        // A half has a ScrollView only after Fill got at least one report; before that there is
        // nothing to scroll and the loop does nothing.
        foreach (ScrollView list in halves[half].Children.OfType<ScrollView>())
            list.ScrollTo(0);
    }

    /// <summary>Fills a half whose battles are known, the newest first.</summary>
    public void Fill(int half, IReadOnlyList<Report> reports)
    {
        // Takes out the AnswerPlace or the rows of an earlier Fill, so that a second call doesn't
        // lay a list over the old one.
        halves[half].Clear();
        if (reports.Count == 0)
        {
            AddNothing(halves[half], half == 0 ? "attack" : "defence");
            return;
        }
        var list = halves[half].Add(new ScrollView { Y = Top, Size = (Width, Height - Top), Margin = 30 });
        // Rows stand at fixed distances in the order given: the first at 34, the second at 492,
        // the third at 950.
        for (int i = 0; i < reports.Count; i++)
            list.Content.Add(new ReportRow(reports[i]) { At = (24, FirstRow + i * Step) });
    }

    static void AddNothing(SceneObject half, string side)
    {
        half.Add(new Picture("lights/rays") { Size = (1400, 1400), Middle = (540, 860), Tint = 0xFF9FC0FF, Blend = SKBlendMode.Plus, Opacity = .16f });
        half.Add(new Picture("lights/round") { Size = (1100, 1100), Middle = (540, 860), Tint = 0xFF4E7DFF, Blend = SKBlendMode.Plus, Opacity = .5f });
        half.Add(new Picture($"deck/banner-{side}") { Size = (302, 602), Middle = (540, 880) });
        half.Add(new Text(Labels.Home.NoReport, TextStyle.Title(72, 5) with { Letters = Palette.TitleLetters }) { At = (60, 1250), Size = (960, 110) });
    }
}
