namespace Fortress.Game;

/// <summary>How often the player has taken what the shop gives away, and how often super cards can still be taken today.</summary>
public sealed class ShopClass : Reply
{
    public string? SuperCardBuyCount_ReFreshTime { get => Text(); set => Put(value); }

    protected internal override IEnumerable<Field> Families() =>
        from name in Tables.Shop.SuperCardPacks.SelectMany(pack => new[] { pack.CountField, pack.DayField })
            .Concat(Tables.Shop.GemPacks.Select(pack => pack.CountField))
        select Field.Int(name);
}

/// <summary>The six offers of the day. The first is free.</summary>
public sealed class DailyOffer : Reply
{
    public string? Offer1_Type { get => Text(); set => Put(value); }
    public string? lastOffer { get => Text(); set => Put(value); }

    protected internal override IEnumerable<Field> Families() =>
        from number in Enumerable.Range(1, 6)
        from field in new[] { Field.Text($"Offer{number}"), Field.Int($"AmountOffer{number}"), Field.Int($"PriceOffer{number}") }
        select field;
}
