namespace Fortress.Game;

/// <summary>The strong button of a page that sells something: golden for coins, turquoise for gems. A price that the player can't pay is red.</summary>
public sealed class BuyButton : MainButton
{
    static readonly SKColor ShortEdge = 0xFF8A1420;

    readonly bool isShort;

    /// <param name="token">"coin" or "gem".</param>
    /// <param name="purse">What the player has of it.</param>
    public BuyButton(int price, string token, int purse)
        : base($"{price}", token == "coin" ? Tone.Gold : Tone.Teal, 600, 176, 112, $"tokens/{token}")
    {
        Costs = true;
        isShort = purse < price;
        if (isShort)
            Label.Colour = Palette.Short;
    }

    protected override void Arrange(Tone tone)
    {
        base.Arrange(tone);
        if (isShort)
            Label.Edge = ShortEdge;
    }
}
