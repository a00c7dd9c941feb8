namespace Fortress.Game;

/// <summary>The health that a card has just lost, in large numbers that fly off.</summary>
public sealed class Loss : Text
{
    static readonly TextStyle Large = TextStyle.Number(104, 8) with
    {
        Edge = 0xFF6A0A14,
        Letters = [0xFFFFFFFF, 0xFFFFF0A0, 0xFFFF9A3A],
        LeftToRight = true,
    };

    int total;

    public Loss() : base("", Large) => Opacity = 0;

    /// <summary>Blows that follow each other count up in one number.</summary>
    public void Fly(int amount, float x, float y)
    {
        bool counts = Opacity == 1;
        total = counts ? total + amount : amount;
        Value = $"-{total}";
        At = counts ? At : (x, y);
        Opacity = 1;
        this.Land(from: 1.6f, seconds: .14f);
        this.MoveTo(x, y - 70, .7f, Ease.OutCubic);
        this.FadeTo(0, .35f, Ease.InQuad).After(.95f);
    }
}
