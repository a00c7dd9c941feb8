namespace Fortress.Game;

/// <summary>
/// Shows what the last battle has brought: coins fly into the purse, and a star for each beaten card into the season. All of it is the
/// player's already; only the numbers on the home screen wait for what still flies.
/// </summary>
public sealed class AdderGameRewards : Component
{
    /// <summary>Nobody leaves while the season's score is being counted.</summary>
    public static bool Is_AddingScore;

    /// <summary>The player wants to go on: the rest of the score comes at once.</summary>
    public static bool IsInHurry;

    /// <summary>Stars that are still to arrive.</summary>
    public static int Avilable_AddingScore;

    const int FlyingCoins = 5;

    public required MainData MainData { get; init; }
    public required SceneObject LoadPage { get; init; }
    public required Counter Purse { get; init; }
    public required SeasonBox Season { get; init; }
    public required SceneObject CoinIcon_Pose { get; init; }

    Flight coins = null!;
    ScoreStars stars = null!;
    bool adding, hasCounted;

    protected override void Created() => (coins, stars) = (Object.Add(new Flight("tokens/coin", 70)), Object.Add(new ScoreStars()));

    protected override void Started() => (Is_AddingScore, IsInHurry, Avilable_AddingScore) = (false, false, 0);

    protected override void Update()
    {
        if (LoadPage.Shown)
            return;
        if (MainData.CoinRW > 0 && !adding)
            Run(StartAddCoin());
        if (Server.Number_GameScore > 0 && !hasCounted)
            Run(AddGameScore());
    }

    /// <summary>Each coin brings its share, so that the purse counts until the last one has landed.</summary>
    IEnumerable<Wait> StartAddCoin()
    {
        adding = true;
        int flying = FlyingCoins;
        for (int coin = 0; coin < FlyingCoins; coin++)
        {
            yield return Seconds(.2f);
            coins.Send(1, CoinIcon_Pose, Purse.Token, _ => AddShare());
        }
        yield return Wait.Until(() => flying == 0);
        adding = false;

        void AddShare()
        {
            MainData.CoinRW -= MainData.CoinRW / flying--;
            UISoundEffectController_HomeScenes.UISound_AddCoin_Play = true;
        }
    }

    /// <summary>A score that finds no season, or a full one, waits for the next time that the player comes home.</summary>
    IEnumerable<Wait> AddGameScore()
    {
        hasCounted = Is_AddingScore = true;
        if (Server.IsCurrentSeason && Server.userSeason_Data is userSeason season && season.UserScore < Tables.Season.TopScore)
        {
            Avilable_AddingScore = Math.Min(Server.Number_GameScore, Tables.Season.TopScore - season.UserScore);
            season.UserScore += Avilable_AddingScore;
            Server.Number_GameScore = 0;
        }
        yield return Wait.Until(() => IsInHurry, atMost: 2);
        if (Avilable_AddingScore > 0)
            yield return Wait.For(Run(stars.Send(Avilable_AddingScore, CoinIcon_Pose, Season, Land)));
        Is_AddingScore = false;
    }

    static void Land()
    {
        Avilable_AddingScore--;
        UISoundEffectController_HomeScenes.UISound_AddScore_Play = true;
    }
}
