namespace Fortress.Game;

public sealed partial class LoadPageController : Component
{
    /// <summary>By how much each stage of the start moves the bar on, in percent.</summary>
    static readonly float[] Steps = [0, 0, 20, 20, 15];

    /// <summary>Longer than most waits, so that the bar never stands still: for the connection, and from one stage to the next.</summary>
    const float ConnectSeconds = 3, StageSeconds = 1.2f;

    /// <summary>How long the way back home takes once that scene is known to play. All of it is there by then: this is a glance, not a wait.</summary>
    const float ReturnSeconds = .8f;

    /// <summary>Seconds from one stage to the next after which nobody will be home any more.</summary>
    const float LongestStage = 30;

    public required MainData maindata { get; init; }
    public required Control loadpage { get; init; }
    public required Bar LoadBar { get; init; }

    float LoadAmount = 45;
    int Loading_Number_Save;

    /// <summary>Since when the bar stands still, and the player has nothing else to look at.</summary>
    double standsSince;

    /// <summary>The connection may be ahead of the first home scene; only what an earlier visit has left is forgotten.</summary>
    protected override void Started()
    {
        Local_Loading = false;
        standsSince = Stage.Clock.Now;
        if (Server.IsLoad)
            Loading_Number = 0;
        LoadBar.RunTo(Server.IsLoad ? 1 : LoadAmount / 100, ConnectSeconds);
    }

    /// <summary>Home is left. Who is back before anybody has looked for that comes in all the same.</summary>
    protected override void Destroyed() => Server.isHomeScene = false;

    protected override void Update()
    {
        if (Loading_Number != Loading_Number_Save)
        {
            Loading_Number_Save = Loading_Number;
            standsSince = Stage.Clock.Now;
            if (loadpage.Shown)
                Loding_Page();
        }
        if (Server.isHomeScene && loadpage.Shown && maindata.DataReceived && Take(ref Local_Loading))
            Run(Loding_Page_Local());
        WatchBar();
    }

    /// <summary>A server that answers pings may still owe what the way home needs.</summary>
    void WatchBar()
    {
        // Whoever has something to read or to do above the palace may take any time for it.
        if (Server.IsLoad || !loadpage.IsFree)
            standsSince = Stage.Clock.Now;
        else if (Stage.Clock.HasReached(standsSince + LongestStage))
            Server.Instance?.Lose();
    }

    void Loding_Page()
    {
        LoadAmount += Steps[Loading_Number];
        if (Loading_Number == 4)
            LoadBar.RunTo(1).Then(GoIn);
        else
            LoadBar.RunTo(LoadAmount / 100, StageSeconds);
    }

    /// <summary>The player walks through the gate.</summary>
    void GoIn()
    {
        const float seconds = .5f;
        loadpage.ScaleTo(1.8f, seconds, Ease.InQuad);
        loadpage.FadeTo(0, seconds, Ease.InQuad).Then(() => loadpage.Active = false);
    }

    /// <summary>The way back home from another scene.</summary>
    IEnumerable<Wait> Loding_Page_Local()
    {
        LoadBar.RunTo(1, ReturnSeconds - .2f);
        yield return Seconds(ReturnSeconds);
        GoIn();
    }
}
