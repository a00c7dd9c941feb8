namespace Fortress.Gallery;

/// <summary>The road of the season above the home screen.</summary>
/// <param name="score">0 to 450.</param>
/// <param name="waiting">How many of the last steps have not been claimed yet.</param>
public sealed class Season(int score = 248, bool ticket = true, int waiting = 2) : AboveHome
{
    protected override void Open()
    {
        userSeason season = Seasons.Of(score, ticket, waiting);
        Add(new PagePlace(() => new SeasonPage(season, "Avatar2", "12 روز، 5 ساعت")
        {
            Claim = (reward, cell) =>
            {
                if (!season.IsWaiting(reward.Number) || (reward.NeedsTicket && !ticket))
                    return;
                season.Set($"Received_RW_{reward.Number}", true);
                cell.Take();
            },
            GetTicket = () => { },
        })).Open();
    }
}

/// <summary>Seasons as the server might send them.</summary>
static class Seasons
{
    public static userSeason Of(int score, bool ticket, int waiting)
    {
        var season = new userSeason { UserScore = score, QuintarTicket = ticket };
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
        Open(() => new DecorationWon(Tables.Badges.Decorations.All.First(one => one.Name == Tables.Season.Reward(number).Name)));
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
        string what = one.Type == "Coin_RW" ? "coin" : "gem";
        Open(() => new ClaimPage(new Claimed(what, one.Value, 123, one.SuperCards is Rarity rarity ? Tables.Upgrade.Of(rarity) : null)));
    }
}

/// <summary>The home screen with the season.</summary>
public class HomeInSeason(int score = 248) : HomeOf(Players.Rich)
{
    protected SeasonBox Season { get; private set; } = null!;

    protected override void Build()
    {
        base.Build();
        Season = Children.OfType<HomePage>().First().Add(new SeasonBox { At = (26, 186), Score = score, Waiting = 4 });
    }
}

public sealed class HomeSeason(int score = 248) : HomeInSeason(score);

/// <summary>Back from a battle that was won: coins fly into the purse, and a star for each beaten card into the season.</summary>
public sealed class HomeSpoils : HomeInSeason
{
    readonly int stars;

    public HomeSpoils(int stars = 4, int score = 252) : base(score) => (this.stars, Moment) = (stars, 1.15f);

    protected override void Build()
    {
        base.Build();
        HomePage home = Children.OfType<HomePage>().First();
        World.Assets.MainData.CoinRW = 350;
        World.Assets.Purse.Add(coins: 350);
        Add(new AdderGameRewards { MainData = World.Assets.MainData, LoadPage = new SceneObject(), Purse = home.Coins, CoinIcon_Pose = home.BattleButton });
        var flight = Add(new ScoreStars());
        Add(new Playing(flight.Send(stars, home.BattleButton, Season)));
    }
}

/// <param name="why">Ticket: the reward needs one. Room: the player has too many super cards.</param>
public sealed class SeasonRefuses(string why = "Ticket", int number = 45) : AboveHome
{
    protected override void Open()
    {
        Add(new SeasonPage(Seasons.Of(248, ticket: false, waiting: 2), "Avatar2", "12 روز، 5 ساعت") { Claim = (_, _) => { }, GetTicket = () => { } });
        RarityRules normal = Tables.Upgrade.Of(Rarity.Normal);
        Add(new PagePlace(() => why == "Ticket"
            ? new TicketOfferPage(Tables.Season.Reward(number)) { Go = () => { } }
            : new NoSuperCardsPage(normal, "نمی تونی جایزه رو برداری!", "چون تعداد ابر کارت های عادی از حد مجاز بیشتر شده!", 2496))).Open();
    }
}
