namespace Fortress.Game;

/// <summary>A place of a deck, with its card if one stands there.</summary>
public sealed class DeckCard : Button
{
    const float TurnSeconds = .15f;

    readonly SceneObject inside;
    readonly CardGlow glow;
    readonly Picture empty;
    CardFace? face;
    string? shown;
    int level;

    public DeckCard(float width, Deck deck)
    {
        Size = (width, width * GridCard.Tallness);
        inside = Add(new SceneObject { Size = Size });
        string shape = deck == Deck.BD ? "attack" : "defence";
        empty = inside.Add(new Picture($"card-parts/place-{shape}") { Size = Size });
        empty.Add(new Picture($"icons-flat/{shape}Deck") { Size = (width / 2, width / 2), Middle = (width / 2, Height / 2), Opacity = .16f });
        glow = inside.Add(new CardGlow(deck) { Size = Size });
    }

    public Card? Card { get; private set; }

    /// <summary>Its light calls for another card, and the one that stands here leans aside.</summary>
    public bool MakesRoom
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            glow.Colour = value ? Palette.Gain : null;
            bool leans = value && Card is not null;
            inside.TurnTo(leans ? -5 : 0, TurnSeconds);
            inside.ScaleTo(leans ? .94f : 1, TurnSeconds);
        }
    }

    /// <summary>The card is only remembered here: it is on its way to another place.</summary>
    public bool IsLeft { set => inside.Opacity = value ? .4f : 1; }

    /// <param name="id">Of the card, as decks hold it.</param>
    public void Show(string? id, CardPageData collection)
    {
        if (id != shown)
        {
            shown = id;
            Card = Cards.Find(id);
            empty.Active = Card is null;
            if (Card is not null)
                (face ??= inside.Add(new CardFace(Card, Width))).Card = Card;
            face?.Active = Card is not null;
            level = 0;
        }
        if (Card is null || collection.LevelOf(Card) == level)
            return;
        level = collection.LevelOf(Card);
        face!.Show(collection);
    }
}
