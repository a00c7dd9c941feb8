namespace Fortress.Game;

/// <summary>How many coins and cards a chest holds, side by side.</summary>
sealed class ChestAmounts : SceneObject
{
    /// <param name="coins">A number or a range, like the cards.</param>
    /// <param name="numbers">How they are written.</param>
    public ChestAmounts(string coins, string cards, TextStyle numbers)
    {
        Size = (880, 190);
        TextStyle style = numbers with { Letters = Palette.AmountLetters, LeftToRight = true };
        AddBox(448, "rewards/coins", coins, Labels.Shop.CoinsIn, style);
        AddBox(0, "rewards/cards", cards, Labels.Shop.CardsIn, style);
    }

    void AddBox(float x, string picture, string amount, string name, TextStyle style)
    {
        SceneObject box = Add(new Picture("tiles/value") { X = x, Size = (432, Height) });
        box.Add(new Picture("lights/round") { Size = (186, 186), Middle = (336, 95), Tint = 0xFF86A6F5, Opacity = .5f });
        box.Add(new Picture(picture) { Middle = (336, 92) });
        // Numbers of any size stand on the same line.
        box.Add(new Text(amount, style) { Size = (240, 84), Middle = (136, 108 - style.Size * 7 / 18) });
        box.Add(new Text(name, TextStyle.Label(34, 2) with { Colour = Palette.SecondText }) { At = (16, 124), Size = (240, 48) });
    }
}
