namespace Fortress.Gallery;

/// <summary>The road of the season above the home screen.</summary>
/// <param name="score">0 to 450.</param>
/// <param name="waiting">How many of the last steps have not been claimed yet.</param>
public sealed class Season(int score = 248, bool ticket = true, int waiting = 2) : AboveHome
{
    int claims;

    protected override void Open()
    {
        (Server.userSeason_Data, Server.IsCurrentSeason) = (Seasons.Of(score, ticket, waiting), true);
        HomePage.Season.Open();
    }

    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) =>
        request == "GetSeasonReward" ? [("Successfully_ReceivedSeasonReward", $$"""{"Status": "Successfully", "Response_ID": "{{++claims}}"}""")] : [];
}

/// <summary>Seasons as the server might send them.</summary>
static class Seasons
{
    public static userSeason Of(int score, bool ticket, int waiting)
    {
        TimeManager.TimeNow_FromServer = new DateTime(2025, 6, 1);
        var season = new userSeason { UserScore = score, QuintarTicket = ticket, EndOfSeasonDate = "2025-06-13T05:00:00Z" };
        for (int step = 1; step <= score / Tables.Season.PointsPerStep - waiting; step++)
        {
            season.Set($"Received_RW_{step}", true);
            season.Set($"Received_RW_{step + Tables.Season.Steps}", ticket);
        }
        return season;
    }
}

/// <summary>A flag or a sticker that was claimed.</summary>
/// <param name="number">Of the reward.</param>
public sealed class SeasonDecoration : Sample
{
    readonly int number;

    public SeasonDecoration(int number = 30) => (this.number, Moment) = (number, 2.8f);

    protected override void Build() =>
        Open(() => new DecorationWon(Tables.Badges.Decorations.Find(Tables.Season.Reward(number).Name)!));
}

/// <summary>Coins, gems or super cards that were claimed.</summary>
/// <param name="number">Of the reward.</param>
public sealed class SeasonClaim : Sample
{
    readonly int number;

    public SeasonClaim(int number = 52) => (this.number, Moment) = (number, 2.6f);

    protected override void Build()
    {
        SeasonReward one = Tables.Season.Reward(number);
        Open(() => new GainPage(new Gain(one.What, one.Value, 123)));
    }
}

/// <summary>The home screen with the season.</summary>
public class HomeInSeason(int score) : HomeOf(Players.Rich)
{
    protected override void Build()
    {
        (Server.userSeason_Data, Server.IsCurrentSeason) = (Seasons.Of(score, ticket: true, waiting: 2), true);
        base.Build();
    }
}

public sealed class HomeSeason(int score = 248) : HomeInSeason(score);

/// <summary>Back from a battle that was won: coins fly into the purse, and a star for each beaten card into the season.</summary>
public sealed class HomeSpoils : HomeInSeason
{
    readonly int stars;

    public HomeSpoils(int stars = 4, int score = 252) : base(score) => (this.stars, Moment) = (stars, 3.15f);

    protected override void Build()
    {
        base.Build();
        (World.Assets.MainData.CoinRW, Server.Number_GameScore) = (350, stars);
        World.Assets.Purse.Add(coins: 350);
    }
}

/// <param name="why">Ticket: the reward needs one. Room: the player has too many super cards.</param>
public sealed class SeasonRefuses(string why = "Ticket", int number = 45) : AboveHome
{
    protected override void Open()
    {
        Add(new SeasonPage(Seasons.Of(248, ticket: false, waiting: 2), "Avatar2", "12 روز، 5 ساعت") { Claim = _ => { }, GetTicket = () => { } });
        RarityRules normal = Tables.Upgrade.Of(Rarity.Normal);
        Add(new PagePlace(() => why == "Ticket"
            ? new TicketOfferPage(Tables.Season.Reward(number)) { Go = () => { } }
            : new NoSuperCardsPage(normal, "نمی تونی جایزه رو برداری!", "چون تعداد ابر کارت های عادی از حد مجاز بیشتر شده!", 2496, 30))).Open();
    }
}
