namespace Fortress.Game;

/// <summary>A place of a deck, with its card if one stands there.</summary>
public sealed class DeckCard : Button
{
    readonly Picture empty;
    CardFace? face;
    Card? card;
    int level;

    public DeckCard(float width)
    {
        Size = (width, width * GridCard.Tallness);
        empty = Add(new Picture("card-parts/veil-attack") { Size = Size });
    }

    public Action<Card>? Tapped { get; init; }

    public void Show(Card? newCard, Deck deck, CardPageData collection)
    {
        int newLevel = newCard is null ? 0 : collection.LevelOf(newCard);
        empty.Texture = deck == Deck.BD ? "card-parts/veil-attack" : "card-parts/veil-defence";
        if ((newCard, newLevel) == (card, level))
            return;
        (card, level) = (newCard, newLevel);
        empty.Active = newCard is null;
        Clicked = newCard is null ? null : () => Tapped?.Invoke(newCard);
        if (newCard is null)
        {
            face?.Active = false;
            return;
        }
        face ??= Add(new CardFace(newCard, Width));
        (face.Active, face.Card, face.Level) = (true, newCard, $"{newLevel}");
    }
}
