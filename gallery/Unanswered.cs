namespace Fortress.Gallery;

/// <summary>A page for which the server says nothing, however often the player asks.</summary>
public abstract class Unanswered(Func<Page> make) : Sample
{
    protected override void Build() => Open(make);
}

public sealed class LeaderboardUnanswered() : Unanswered(() => new LeaderboardPage((_, _) => { }));

public sealed class ProfileUnanswered() : Unanswered(() => new ProfilePage(Server.OwnProfile));

public sealed class ReportsUnanswered() : Unanswered(() => new ReportsPage());
