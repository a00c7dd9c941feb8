using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The coins don't pay for something, but together with some gems they would.</summary>
/// <param name="price">Of what is to be bought.</param>
public sealed class CoinsShortPage(int price, int coins, int gems) : PopUp(Labels.Cards.CoinsShort, 940, 980, middle: 990)
{
    /// <summary>Pays with all coins and some gems.</summary>
    public required Action Pay { get; init; }

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        int needed = Levels.GemsFor(price, coins);
        Panel.Add(new CoinsAndGems(coins, needed, gems, string.Format(Labels.Shop.PayBoth, needed))).Pay.Clicked = Pay;
    }
}
