namespace Fortress.Game;

/// <summary>A card in the room: in colour with its copies if the player has it, grey and locked if not.</summary>
public sealed class GridCard : Button
{
    public const float CardWidth = 218, Tallness = 424 / 300f;

    readonly CardFace face;
    readonly Copies copies;
    readonly SceneObject missing;

    public GridCard(Card card)
    {
        Card = card;
        Name = $"{card.Name}Card";
        Size = (CardWidth, CardWidth * Tallness);
        face = Add(new CardFace(card, CardWidth));
        copies = Add(new Copies(CardWidth) { Y = Height + 6 });
        missing = Add(new Chip(Labels.Cards.NotOwned, CardWidth - 12, 36, Palette.SecondText, "lock") { At = (6, Height + 6) });
    }

    public Card Card { get; }

    public void Show(CardPageData collection)
    {
        int level = collection.LevelOf(Card);
        face.Show(collection);
        copies.Active = level > 0;
        missing.Active = level == 0;
        if (level > 0)
            copies.Show(collection[Card, "cardAmount"], Levels.CopiesAfter(Card.Rarity, level));
    }
}
