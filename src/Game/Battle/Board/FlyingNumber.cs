namespace Fortress.Game;

/// <summary>What a card has just lost or gained, in large numbers that fly off.</summary>
public sealed class FlyingNumber : Text
{
    static readonly TextStyle Large = TextStyle.Number(104, 8) with { LeftToRight = true };

    static readonly TextStyle Loss = Large with { Edge = 0xFF6A0A14, Letters = [0xFFFFFFFF, 0xFFFFF0A0, 0xFFFF9A3A] };
    static readonly TextStyle Gain = Large with { Edge = 0xFF0B3F1C, Letters = [0xFFFFFFFF, 0xFFD6FF8F, 0xFF5CC843] };

    readonly char sign;
    int total;

    public FlyingNumber(bool isGain) : base("", isGain ? Gain : Loss) => (sign, Opacity) = (isGain ? '+' : '-', 0);

    /// <summary>Blows that follow each other count up in one number.</summary>
    public void Fly(int amount, float x, float y)
    {
        bool counts = Opacity == 1;
        total = counts ? total + amount : amount;
        Value = $"{sign}{total}";
        At = counts ? At : (x, y);
        Opacity = 1;
        this.Land(from: 1.6f, seconds: .14f);
        this.MoveTo(x, y - 70, .7f, Ease.OutCubic);
        this.FadeTo(0, .35f, Ease.InQuad).After(.95f);
    }
}
