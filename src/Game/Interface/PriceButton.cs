namespace Fortress.Game;

/// <summary>A button that shows what it costs: golden for coins, turquoise for gems.</summary>
public sealed class PriceButton : TextButton
{
    /// <param name="token">"coin" or "gem".</param>
    public PriceButton(string price, string token, float width, float height, float size)
        : base(price, token == "coin" ? Tone.Gold : Tone.Teal, width, height, size, $"tokens/{token}") =>
        Label.Style = TextStyle.Number(size, size * .09f) with { Colour = SKColors.White };
}
