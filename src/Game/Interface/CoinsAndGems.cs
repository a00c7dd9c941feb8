namespace Fortress.Game;

/// <summary>All coins that the player has and the gems for what is missing, side by side, with the button that pays with both.</summary>
public sealed class CoinsAndGems : SceneObject
{
    /// <param name="coins">Of the player.</param>
    /// <param name="gems">For what the coins don't pay.</param>
    /// <param name="words">What both together buy.</param>
    public CoinsAndGems(int coins, int gems, int purse, string words)
    {
        Size = (940, 980);
        AddTile(496, "legend", "rewards/coin-pile", coins, Labels.Cards.YourCoins);
        AddTile(48, "gems", "rewards/gem-pile", gems, Labels.Shop.Gems);
        Add(new Picture("marks/plus") { Middle = (Width / 2, 330) });
        Add(new Text(words, TextStyle.Label(42)) { At = (50, 576), Size = (840, 80) });
        Pay = Add(new BuyButton(gems, "gem", purse) { At = (170, 710) });
    }

    public BuyButton Pay { get; }

    void AddTile(float x, string tile, string heap, int amount, string name)
    {
        SceneObject box = Add(new Picture($"tiles/{tile}") { At = (x, 120), Size = (396, 420) });
        box.Add(new Picture("lights/few-rays") { Size = (420, 420), Middle = (198, 160), Opacity = .2f });
        box.Add(new Picture(heap) { Middle = (198, 156) });
        box.Add(new Text($"{amount}", TextStyle.Number(84, 7) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (20, 264), Size = (356, 100) });
        box.Add(new Text(name, TextStyle.Label(38)) { At = (20, 356), Size = (356, 50) });
    }
}
