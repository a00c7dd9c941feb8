namespace Fortress.Game;

/// <summary>What an opened chest held: coins, and copies of up to three cards named by their keys.</summary>
public class RewardsChestClass : Reply
{
    public int CoinAmu { get => Int(); set => Put(value); }

    protected virtual int Cards => 3;

    protected internal override IEnumerable<Field> Families() =>
        from slot in Enumerable.Range(1, Cards)
        from field in new[] { Field.Text($"CardName{slot}"), Field.Int($"CardAmu{slot}") }
        select field;
}

/// <summary>A great chest from the shop held copies of five cards.</summary>
public sealed class RewardsChestShop : RewardsChestClass
{
    protected override int Cards => 5;
}

/// <summary>How long a chest stays locked. Each place has an event of its own and its own names in it.</summary>
public sealed class ChestTimeClass : Reply
{
    /// <summary>Milliseconds.</summary>
    public float Time(int slot) => Float($"chest{slot}Time");
    public string? Status(int slot) => Text($"ChesStatus{slot}");

    protected internal override IEnumerable<Field> Families() =>
        from slot in Enumerable.Range(1, 4)
        from field in new[] { Field.Float($"chest{slot}Time"), Field.Text($"ChesStatus{slot}") }
        select field;
}

/// <summary>When a chest's lock opens; named like the time that is left.</summary>
public sealed class ChestDateClass : Reply
{
    public string? Date(int slot) => Text($"ChesDate{slot}");
    public string? Status(int slot) => Text($"ChesStatus{slot}");

    protected internal override IEnumerable<Field> Families() =>
        from name in new[] { "ChesDate", "ChesStatus" }
        from slot in Enumerable.Range(1, 4)
        select Field.Text(name + slot);
}
