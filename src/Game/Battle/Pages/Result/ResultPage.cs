using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>
/// How a battle ended: the stars and beaten cards of both sides, and what it brought. A victory brings large stars and a chest, a
/// defeat only costs cups. A tap shows all of it at once.
/// </summary>
public sealed class ResultPage : Control
{
    /// <summary>By this a server says that the battle moves no cups. Nobody is congratulated then.</summary>
    const int NoCups = 9999;

    const int MostFlyingCoins = 10;
    const float SecondsForStar = .28f;

    readonly GameSceneData data;
    readonly Ribbon title;
    readonly RatingStars? stars;
    readonly RatingStars[] score;
    readonly Action showPrize;
    readonly Flight coins;
    readonly RewardBox[] rewards;
    readonly SoundPlayer[] landing;
    readonly Rotation clinks;
    bool isHurried;

    public ResultPage(GameSceneData data, SceneSounds sounds, bool won, Action goHome)
    {
        this.data = data;
        landing = sounds.Players("StarLands");
        clinks = new(sounds.Stage!.Clock, sounds.Players("UISound_AddCoin_RewardPage"));
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        bool celebrated = won && data.PLYCupValue != NoCups;
        int cups = data.PLYCupValue == NoCups ? 0 : data.PLYCupValue;

        SceneObject head = Add(new SceneObject { Y = won ? 0 : -180 });
        score = AddScore(head, won);
        title = head.Add(new Ribbon(celebrated ? Labels.Game.Won : Labels.Game.Ended, won ? Tone.Red : Tone.Blue, 800, 176, 120) { Middle = (540, 470) });
        if (won)
        {
            stars = Add(new RatingStars(92) { Middle = (540, 250) });
            showPrize = Add(new WonChest(data.chest, sounds.Player("ChestLands"))).Drop;
            rewards =
            [
                Add(new RewardBox("coin", data.CoinReward) { At = (719, 1372) }),
                Add(new RewardBox("cup", cups) { At = (397, 1372) }),
                Add(new RewardBox("season-star", data.Player.NumberKilledCard) { At = (75, 1372) }),
            ];
        }
        else
        {
            showPrize = Add(new BrokenShield(sounds.Player("ShieldBreaks"))).Fall;
            rewards = [Add(new RewardBox("cup", -cups) { At = (397, 1400) })];
        }
        coins = Add(new Flight("tokens/coin", 80));
        OKButton = Add(new ContinueButton(1640) { Clicked = goHome });
    }

    /// <summary>Leads home. Switched on when all has been shown.</summary>
    public ContinueButton OKButton { get; }

    /// <summary>Shows one thing after the other; the way home is the last.</summary>
    /// <param name="risen">The stars that hover above the board already.</param>
    public IEnumerable<Wait> Open(IReadOnlyList<SceneObject> risen)
    {
        title.Land(1.8f, .3f);
        stars?.ToFront();
        stars?.Catch(risen, number => landing[number - 1].Play());
        yield return Pause(.35f);
        score[1].Earn(data.Opponent.Score);
        yield return Pause(.1f);
        score[0].Earn(data.Player.Score);
        if (stars?.Earned < data.Player.Score)
        {
            stars.Earn(data.Player.Score, number => landing[number - 1].Play());
            yield return Pause(data.Player.Score * SecondsForStar);
        }
        yield return Pause(.1f);
        showPrize();
        yield return Pause(.5f);
        coins.Send(Math.Min(MostFlyingCoins, data.CoinReward), this, rewards[0].Token, Clink);
        foreach (RewardBox reward in rewards)
        {
            reward.Count();
            yield return Pause(.12f);
        }
        yield return Pause(.25f);
        OKButton.Come();
    }

    protected override void Click(SKPoint at) => isHurried = true;

    Wait Pause(float seconds) => Wait.Until(() => isHurried, seconds);

    void Clink(int coin)
    {
        rewards[0].Token.Beat();
        clinks.Play();
    }

    /// <summary>Names, stars and beaten cards of both; the player stands on the right.</summary>
    RatingStars[] AddScore(SceneObject head, bool won)
    {
        head.Add(new Picture("panels/score") { At = (110, 600) });
        head.Add(new Picture(won ? "results/score-won" : "results/score-lost") { At = (428, 586) });
        TextStyle kills = TextStyle.Number(100, 6) with { Colour = SKColors.White };
        head.Add(new Text($"{data.Player.NumberKilledCard}", kills) { At = (594, 680) });
        head.Add(new Text($"{data.Opponent.NumberKilledCard}", kills with { Colour = won ? Palette.Loss : SKColors.White }) { At = (486, 680) });
        head.Add(new Text("–", TextStyle.Number(60, 4) with { Colour = Palette.Gold }) { At = (540, 676) });
        return [.. new[] { (Party.PLY, 812), (Party.OPP, 268) }.Select(side =>
        {
            (Party party, int x) = side;
            head.Add(new Text("", TextStyle.Number(44)) { Size = (280, 70), Middle = (x, 650) }).Add(new PlayerNameManager_GameScenes(party));
            return head.Add(new RatingStars(25) { Middle = (x, 712) });
        })];
    }
}
