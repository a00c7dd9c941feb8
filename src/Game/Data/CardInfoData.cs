namespace Fortress.Game;

/// <summary>What the card pages say of every card of a deck, and what its next level takes.</summary>
/// <remarks>
/// ZeusNameFA, ZeusDescFA, MummyPowerLV1; CLTFA_3, the words for level 3; EPC_LRE7 and VCoin_UPGC7, copies and coins for level 7.
/// </remarks>
public abstract class CardInfoData : KeyedRecord
{
    protected abstract Deck Deck { get; }

    protected internal override IEnumerable<Field> Families() =>
    [
        .. Cards.Of(Deck).SelectMany(TextsOf),
        .. Enumerable.Range(1, Levels.Highest).Select(level => Field.Text($"CLTFA_{level}", $"سطح {level}")),
        .. from rarity in Tables.Upgrade.Rarities
           from level in Enumerable.Range(2, Levels.Highest - 1)
           select Field.Int($"{rarity.Prefix}_LRE{level}", Levels.Copies(rarity.Rarity, level)),
        .. from level in Enumerable.Range(2, Levels.Highest - 1)
           select Field.Int($"VCoin_UPGC{level}", Levels.Coins(level)),
        Field.Text($"TargetDamadeTitle_{Deck}", "آسیب به هدف"),
        Field.Text($"EnviroDamadeTitle_{Deck}", "آسیب به اطراف"),
        Field.Text($"ZoneDamadeTitle_{Deck}", "آسیب به میدان"),
        Field.Text($"HealthTitle_{Deck}", "جان"),
        Field.Text($"ReverseHealthTitle_{Deck}", "آسیب به خود"),
        .. Increments.Bands(Deck).Select(band => Field.Int(band.Key, band.Value)),
    ];

    /// <summary>Starters are never without an owner, so no page shows them at level 1 for somebody to win.</summary>
    static IEnumerable<Field> TextsOf(Card card) =>
    [
        Field.Text(card.Name + "NameFA", card.NameFa),
        Field.Text(card.Name + "TypeFA", card.TypeFa),
        Field.Text(card.Name + "DescFA", card.DescFa),
        .. from stat in card.Starter ? [] : card.Stats
           select Field.Text(stat.Level1Name(card), $"{stat.Level1}"),
    ];
}

public sealed class CardBDInfoData : CardInfoData
{
    protected override Deck Deck => Deck.BD;
}

public sealed class CardFDInfoData : CardInfoData
{
    protected override Deck Deck => Deck.FD;
}
