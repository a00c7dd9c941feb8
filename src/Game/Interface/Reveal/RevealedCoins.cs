/*
 * Shows the coins won from a chest and counts them into the purse. The constructor lays out heap,
 * purse and flight; Rise, started by the base class, then springs the whole into view, sends
 * tokens from heap to purse and raises the amount.
 */
using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The coins of a chest, which run into the purse.</summary>
sealed class RevealedCoins : Treasure
{
    const float CountSeconds = 1.2f;
    const int MostFlying = 14;

    readonly Haul haul;
    readonly SceneObject heap;
    readonly Flight flight;
    readonly Counter purse;

    public RevealedCoins(Haul haul)
    {
        this.haul = haul;
        Add(new Ribbon(Labels.Shop.Coins, Tone.Purple, 520, 124, 72) { Middle = (540, 110) });
        heap = Add(new Picture("rewards/coin-sack") { Middle = (540, 540) });
        Add(new Text($"+{haul.Coins}", TextStyle.Number(150, 9) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (540, 880) });
        purse = Add(new Counter("coin", 460, 96)
        {
            At = (310, 980),
            Amount = haul.CoinsBefore,
            Seconds = CountSeconds,
            Counted = () => ChestSounds.UISound_AddCoin_RewardPage_Play = true,
        });
        flight = Add(new Flight("tokens/coin", 76));
    }

    protected override IEnumerable<Wait> Rise()
    {
        Spring();
        yield return new Wait(.35f);
        // At most 14 tokens fly: 500 coins send 14, 5 coins send 5.
        flight.Send(Math.Min(MostFlying, haul.Coins), heap, purse.Token, _ => purse.Token.Beat());
        yield return new Wait(.25f);
        // Starting from CoinsBefore, this ends on the full new total, however few tokens flew.
        purse.Amount += haul.Coins;
    }
}
