namespace Fortress.Game;

/// <summary>
/// The front of a card with what changes on it: level, values, and grey when it is not owned or dead.
/// It can show another card at any time.
/// </summary>
public class CardFace : SceneObject
{
    /// <summary>The units in which everything on a card is placed.</summary>
    const float PaintedWidth = 300, PaintedHeight = 424;

    /// <summary>Wider cards need the pictures with more pixels.</summary>
    const float WidestSmallCard = 280;

    readonly string folder;
    readonly Picture shadow;
    readonly Picture front;
    readonly LevelStar star;
    CardValues? values;

    public CardFace(Card card, float width)
    {
        Size = (width, width * PaintedHeight / PaintedWidth);
        folder = width > WidestSmallCard ? "cards-large" : "cards";
        Face = Add(new SceneObject { Size = (PaintedWidth, PaintedHeight), Pivot = (0, 0), Scale = width / PaintedWidth });
        shadow = Face.Add(new Picture("card-parts/shadow-attack") { Size = Face.Size });
        front = Face.Add(new Picture($"{folder}/{card.Code}") { Size = Face.Size });
        star = Face.Add(new LevelStar(37) { Middle = (266, 44), Active = false });
        Card = card;
    }

    /// <summary>Which card it is.</summary>
    public Card Card
    {
        get;
        set
        {
            field = value;
            string shape = value.Deck == Deck.BD ? "attack" : "defence";
            front.Texture = $"{folder}/{value.Code}";
            shadow.Texture = $"card-parts/shadow-{shape}";
            star.Rarity = value.Rarity;
        }
    }

    /// <summary>What lies on the card, in a box of 300 x 424.</summary>
    public SceneObject Face { get; }

    /// <summary>What stands in the star; without it there is no star.</summary>
    public string Level
    {
        get => star.Number.Value;
        set => (star.Number.Value, star.Active) = (value, value.Length > 0);
    }

    /// <summary>Shows the card as the player has it: its level, and what it is worth in battle. One that is still to be found is grey.</summary>
    public void Show(CardPageData collection)
    {
        int level = collection.LevelOf(Card);
        Grey = level > 0 ? 0 : 1;
        Level = level > 0 ? $"{level}" : "";
        values ??= Face.Add(new CardValues());
        values.Active = level > 0;
        values.Health.Value = $"{collection[Card, Card.Lines[0].Field]}";
        // Who strikes twice with 80 isn't weaker than who strikes once with 100.
        StatLine power = Card.Lines[1];
        string often = power.Marker is null or "x1" ? "" : power.Marker.Replace('x', '×');
        values.Power.Value = $"{collection[Card, power.Field]}{often}";
    }

    /// <summary>Whether it lies on something; not while somebody else draws the shadow.</summary>
    public bool CastsShadow { set => shadow.Active = value; }

    /// <summary>0 is in colour, 1 grey: not owned, or dead.</summary>
    public float Grey { get => front.Grey; set => front.Grey = star.Grey = value; }
}
