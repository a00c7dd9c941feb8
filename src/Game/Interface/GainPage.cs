/*
 * Celebrates one Gain in a timed sequence. Build lays out the picture, the texts, the rain and the
 * button, and Play then brings them in one after another. If the gain says how much there was
 * before, AddPurse or AddStock puts up a counter and hands back the action that starts it. The
 * Gain record supplies amount, words and picture, and its SuperCards decides between the two kinds
 * of counter, ground, sound and rain.
 */
using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>Coins, gems or super cards that the player has got: more of them rain down, and they are counted into what there was.</summary>
public sealed class GainPage(Gain gain) : Hall(GroundOf(gain), (540, 700))
{
    const float CountSeconds = 1.2f;
    /// <summary>
    /// A gain of 500 sends 14 tokens flying, a gain of 3 sends 3.
    /// </summary>
    const int MostFlying = 14;

    Particles shower = null!;
    Picture thing = null!;
    Text amount = null!, words = null!;
    /// <summary>
    /// Null unless the gain is a first one; Play skips the star then.
    /// </summary>
    FirstTime? first;
    ContinueButton button = null!;

    /// <summary>
    /// Static because its result goes to the base constructor, before there is an instance.
    /// </summary>
    static string GroundOf(Gain gain) => gain.SuperCards is RarityRules kind ? PictureOf.NameOf(kind.Rarity) : gain.What == "gem" ? "epic" : "rewards";

    protected override void Build()
    {
        shower = Add(new Particles(Shower()) { At = (0, -80), Size = (1080, 10), Runs = false });
        Add(new Ribbon(gain.Title, Tone.Purple, 720, 132, 76) { Middle = (540, 190) });
        Far.Add(new Picture("lights/warm") { Size = (1100, 1100), Middle = (540, 700), Opacity = .55f });
        thing = Add(new Picture($"goods-large/{gain.Picture}") { Size = (800, 600), Middle = (540, 700) });
        // Cuts at the first space only: "30 new gems" gives "30" and "new gems". A text without a
        // space, such as "×20", leaves the words empty.
        string[] parts = gain.Text.Split(' ', 2);
        amount = Add(new Text(parts[0], TextStyle.Number(200, 12) with { Letters = Palette.GoldLetters }) { At = (540, 1120) });
        words = Add(new Text(parts.ElementAtOrDefault(1) ?? "", TextStyle.Title(56, 5)) { At = (60, 1210), Size = (960, 150) });
        if (gain.IsFirst)
            first = Add(new FirstTime { Middle = (868, 430), Active = false });
        button = Add(new ContinueButton(1640) { Clicked = Close });
    }

    protected override IEnumerable<Wait> Play()
    {
        thing.Scale = .3f;
        // Land does nothing to what isn't shown, so each text is made active again just before it
        // lands.
        amount.Active = words.Active = false;
        yield return new Wait(.05f);
        // Super cards set their rarity here and leave the next sound false; coins and gems set
        // null here and true there.
        ChestSounds.Rarity_Play = gain.SuperCards?.Rarity;
        ChestSounds.RewardClaimed_Play = gain.SuperCards is null;
        thing.ScaleTo(1, .4f, Ease.OutBack);
        shower.Runs = true;
        yield return new Wait(.3f);
        amount.Active = true;
        amount.Land(1.6f, .25f);
        yield return new Wait(.2f);
        words.Active = true;
        words.Land(.8f, .2f);
        if (first is not null)
        {
            first.Active = true;
            first.Scale = 4;
            first.ScaleTo(1.7f, .28f, Ease.OutBounce);
        }
        yield return new Wait(.3f);
        // Without an earlier amount there is no counter, and the button comes at once.
        if (gain.Before is int before)
        {
            // The counter lands with the old amount first; counting waits the .2 seconds that this
            // takes.
            Action count = gain.SuperCards is RarityRules kind ? AddStock(kind, before) : AddPurse(before);
            yield return new Wait(.2f);
            count();
            yield return new Wait(CountSeconds);
        }
        // The player can leave from here on, while the rain goes on for two more seconds.
        button.Come();
        yield return new Wait(2);
        shower.Runs = false;
    }

    /// <summary>Between the words and the button.</summary>
    (float X, float Y) CounterPlace => (540, words.Value == "" ? 1370 : 1488);

    Action AddPurse(int before)
    {
        // Counter writes its first Amount without counting, so the old amount simply stands there.
        // Counted then picks one of two sound fields by reference and sets it for each new number.
        Counter purse = Add(new Counter(gain.What, 580, 112)
        {
            Middle = CounterPlace,
            Amount = before,
            Seconds = CountSeconds,
            Counted = () => (gain.What == "gem" ? ref ChestSounds.UISound_AddGem_Play : ref ChestSounds.UISound_Add_Coin_Play) = true,
        });
        purse.Land(.8f, .2f);
        var flight = Add(new Flight($"tokens/{gain.What}", 90));
        return () =>
        {
            flight.Send(Math.Min(MostFlying, gain.Amount), thing, purse.Token, _ => purse.Token.Beat());
            // Counts from what is shown: 200 and a gain of 50 run from 200 to 250 within
            // CountSeconds.
            purse.Amount += gain.Amount;
        };
    }

    /// <summary>Super cards lie on a stock that can be full.</summary>
    Action AddStock(RarityRules kind, int before)
    {
        var stock = Add(new StockBar(kind, before) { Middle = CounterPlace });
        stock.Land(.8f, .2f);
        return () => stock.CountTo(before + gain.Amount, CountSeconds, () => ChestSounds.UISound_AddSuperCard_Play = true);
    }

    Emitter Shower()
    {
        // Coins and gems rain as their own token, super cards as glints that get their rarity's
        // colour below.
        Emitter rain = new(gain.SuperCards is null ? $"tokens/{gain.What}" : "lights/glint")
        {
            PerSecond = 16,
            Most = 60,
            Life = (2.4f, 3),
            Direction = (80, 100),
            Speed = (200, 420),
            Gravity = (0, 420),
            Size = (42, 72),
            Spin = (-120, 120),
            Opacities = [0, 1, 1, 1, .6f],
        };
        // Plus adds the glints' colour to what lies behind them, so they brighten it like light.
        return gain.SuperCards is RarityRules kind ? rain with { Colours = [Palette.Of(kind.Rarity)], Blend = SKBlendMode.Plus } : rain;
    }
}

/// <summary>What the player has got.</summary>
/// <param name="What">The player's value that it raises: "coin", "gem", or a stock such as "NormalSuperCards".</param>
/// <param name="Before">How much of it there was; null where the player sees it counted later.</param>
public sealed record Gain(string What, int Amount, int? Before)
{
    /// <summary>
    /// Passes null for Before, so the page shows this gain without a counter.
    /// </summary>
    public static Gain Of(GemPack pack, bool isFirst) => new("gem", isFirst ? pack.FirstGems : pack.Gems, null)
    {
        Title = pack.TitleFa,
        Text = isFirst ? pack.FirstGrantText : pack.GrantText,
        Picture = pack.Name,
        IsFirst = isFirst,
    };

    /// <summary>
    /// What is the stock's name from the upgrade table, by which SuperCards looks up the rules
    /// again. Title and Picture keep their defaults.
    /// </summary>
    public static Gain Of(SuperCardPack pack, bool isFirst, int before) =>
        new(Tables.Upgrade.Of(pack.Rarity).SuperCards, isFirst ? pack.FirstAmount : pack.Amount, before)
        {
            Text = isFirst ? pack.FirstGrantText : pack.GrantText,
            IsFirst = isFirst,
        };

    /// <summary>The rules of its super cards, if it is some.</summary>
    public RarityRules? SuperCards { get; } = Tables.Upgrade.OfSuperCards(What);

    /// <summary>
    /// This default is worked out even when the caller sets a Title, so What must be "coin", "gem"
    /// or a stock that OfSuperCards knows; any other name throws here.
    /// </summary>
    public string Title { get; init; } = What switch
    {
        "coin" => Labels.Shop.Coins,
        "gem" => Labels.Shop.Gems,
        _ => Labels.SuperCard(Tables.Upgrade.OfSuperCards(What)!.Rarity),
    };

    /// <summary>Begins with the amount.</summary>
    public string Text { get; init; } = What is "coin" or "gem" ? $"{Amount}" : $"×{Amount}";

    /// <summary>Which of the shop's goods shows it.</summary>
    public string Picture { get; init; } = What switch
    {
        "coin" => "CoinBag",
        "gem" => "DiamondBag",
        _ => What.TrimEnd('s'),
    };

    /// <summary>It is twice as much as it will be from now on.</summary>
    public bool IsFirst { get; init; }
}
