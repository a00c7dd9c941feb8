namespace Fortress.Game;

/// <summary>The reports of the last battles behind their button. They are asked for anew each time, first the attacks, then the defences.</summary>
public sealed class BattleReportsPage_Buttons : Component
{
    public PagePlace BattleReports_Page { get; private set; } = null!;

    protected override void Created() => BattleReports_Page = Object.Add(new PagePlace(() => new ReportsPage()));

    public void BattleReportsPage_Show()
    {
        BattleReportsPageBD_Manager.ISData_ReportsPage_BD = BattleReportsPageFD_Manager.ISData_ReportsPage_FD = false;
        Server.BothReports.Ask();
        BattleReports_Page.Open();
    }

    protected override void Update()
    {
        if (BattleReports_Page.Page is not ReportsPage page)
            return;
        if (Server.BattleDeckReports_Data is { } attacks && Take(ref BattleReportsPageBD_Manager.ISData_ReportsPage_BD))
            page.Fill(0, [.. Report.In(attacks, attacked: true)]);
        if (Server.FortressDefensiveReports_Data is { } defences && Take(ref BattleReportsPageFD_Manager.ISData_ReportsPage_FD))
            page.Fill(1, [.. Report.In(defences, attacked: false)]);
    }
}
