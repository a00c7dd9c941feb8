namespace Fortress.Game;

/// <summary>Shows the coins of the last battle: a few of them fly into the purse, which then counts them.</summary>
public sealed class AdderGameRewards : Component
{
    /// <summary>Nobody leaves while the season's score is being counted.</summary>
    public static bool Is_AddingScore;

    const int FlyingCoins = 5;

    public required MainData MainData { get; init; }
    public required SceneObject LoadPage { get; init; }
    public required Counter Purse { get; init; }
    public required SceneObject CoinIcon_Pose { get; init; }

    Flight coins = null!;
    bool adding;

    protected override void Created() => coins = Object.Add(new Flight("tokens/coin", 70));

    protected override void Update()
    {
        if (MainData.CoinRW > 0 && !adding && !LoadPage.Shown)
            Run(StartAddCoin());
    }

    IEnumerable<Wait> StartAddCoin()
    {
        adding = true;
        yield return Seconds(.2f);
        Run(AnimCoinMaker());
        yield return Seconds(.5f);
        MainData.CoinRW = 0;
        adding = false;
    }

    IEnumerable<Wait> AnimCoinMaker()
    {
        for (int coin = 0; coin < FlyingCoins; coin++)
        {
            coins.Send(1, CoinIcon_Pose, Purse.Token, _ => UISoundEffectController_HomeScenes.UISound_AddCoin_Play = true);
            yield return Seconds(.2f);
        }
    }
}
