namespace Fortress.Gallery;

/// <summary>Home with the ways to the profile, the leaderboard and the reports on its left side.</summary>
public sealed class WaysFromHome() : HomeOf(Players.Rich)
{
    protected override void Build()
    {
        base.Build();
        Add(new ProfileButton(124) { Middle = (92, 400) });
        Add(new IconButton("leaderboard", Tone.Blue, 116, Labels.Home.Leaderboard) { Middle = (92, 584) });
        Add(new IconButton("reports", Tone.Blue, 116, Labels.Home.Reports) { Middle = (92, 760) });
    }
}
