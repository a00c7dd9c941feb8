namespace Fortress.Game;

/// <summary>What every card of a deck gains from level to level: MUMCard_Power_LVL1 on the step to level 2, and so on.</summary>
/// <remarks>Starters have none: they grow by the bands of <see cref="CardInfoData"/>.</remarks>
public abstract class CardsAmountUpgrade : KeyedRecord
{
    protected abstract Deck Deck { get; }

    protected internal override IEnumerable<Field> Families() =>
        from card in Cards.Of(Deck)
        from column in Increments.Columns(card)
        from step in column.Value.Index()
        select Field.Int($"{card.Code}Card_{column.Key}_LVL{step.Index + 1}", step.Item);
}

public sealed class CardsBD_AmountUpgrade : CardsAmountUpgrade
{
    protected override Deck Deck => Deck.BD;
}

public sealed class CardsFD_AmountUpgrade : CardsAmountUpgrade
{
    protected override Deck Deck => Deck.FD;
}
