namespace Fortress.Game;

/// <summary>A place of a deck, with its card if one stands there.</summary>
public sealed class DeckCard : Button
{
    readonly Picture empty;
    CardFace? face;
    string? shown;
    int level;

    public DeckCard(float width)
    {
        Size = (width, width * GridCard.Tallness);
        empty = Add(new Picture("card-parts/place-attack") { Size = Size });
    }

    public Card? Card { get; private set; }

    /// <param name="id">Of the card, as decks hold it.</param>
    public void Show(string? id, Deck deck, CardPageData collection)
    {
        if (id != shown)
        {
            shown = id;
            Card = Cards.Find(id);
            empty.Texture = deck == Deck.BD ? "card-parts/place-attack" : "card-parts/place-defence";
            empty.Active = Card is null;
            if (Card is not null)
                (face ??= Add(new CardFace(Card, Width))).Card = Card;
            face?.Active = Card is not null;
            level = 0;
        }
        if (Card is not null && collection.LevelOf(Card) is var now && now != level)
            face!.Level = $"{level = now}";
    }
}
