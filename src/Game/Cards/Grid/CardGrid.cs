namespace Fortress.Game;

/// <summary>All cards in rows of four, the first on the right.</summary>
public sealed class CardGrid : ScrollView
{
    const float Right = 827, Step = 264, Top = 34, RowHeight = 362;

    public CardGrid(Action<GridCard> tapped)
    {
        // The chosen third of the menu rises over the last row.
        Margin = 100;
        Slots = [.. Cards.All.Select(card =>
        {
            GridCard slot = Content.Add(new GridCard(card) { At = (Right - card.Index % 4 * Step, Top + card.Index / 4 * RowHeight) });
            slot.Clicked = () => tapped(slot);
            return slot;
        })];
    }

    /// <summary>In the order of the cards.</summary>
    public GridCard[] Slots { get; }
}
