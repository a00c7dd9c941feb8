/*
 * Builds the pop-up that shows a coin pack's picture, amount and question above a button with its
 * price in gems. The button runs Buy, which whoever creates the page must supply.
 */
namespace Fortress.Game;

/// <summary>Asks whether the player wants a pack of coins for gems.</summary>
public sealed class CoinPackPage(CoinPack pack, int gems) : PopUp(pack.TitleFa, 940, 1190, ribbon: Tone.Red, middle: 960)
{
    /// <summary>What the button does.</summary>
    public required Action Buy { get; init; }

    protected override void Build()
    {
        Picture field = Panel.Add(new Picture("picture-fields/blue") { At = (48, 92), Size = (844, 640) });
        field.Add(new Picture("lights/warm") { Size = (820, 820), Middle = (422, 300), Opacity = .6f });
        field.Add(new Picture($"goods-large/{pack.Name}") { Size = (660, 495), Middle = (422, 262) });
        Text amount = field.Add(new Text($"{pack.Coins}", TextStyle.Number(128, 9) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (376, 572) });
        // Placed from the measured right edge of the number, so it moves along with longer
        // amounts: 74 to its middle, less half its 112, leaves a gap of 18.
        field.Add(new Picture("tokens/coin") { Size = (112, 112), Middle = (amount.X + amount.Extent.Right + 74, 572) });
        Panel.Add(new Text(pack.QuestionFa, TextStyle.Title(66, 5)) { At = (50, 762), Size = (840, 110) });
        Panel.Add(new BuyButton(pack.Gems, "gem", gems) { At = (170, 926), Clicked = Buy });
    }
}
