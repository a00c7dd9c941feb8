namespace Fortress.Painter.Sets;

/// <summary>Cards, and the parts that the game puts on and around them: values, level, glow and shadow change.</summary>
public static class CardSet
{
    /// <summary>Folder and width of the sizes in which every card is painted.</summary>
    static readonly (string Folder, float Width)[] Sizes = [("cards", 250), ("cards-large", 480)];

    static readonly (string Name, CardArt.CardShape Shape)[] Shapes = [("attack", CardArt.Attack), ("defence", CardArt.Defence)];

    /// <summary>What lies around or over a card of either shape. White parts take the colour that the game gives them.</summary>
    static readonly (string Name, Action<SKCanvas, SKPath> Draw)[] Surroundings =
    [
        ("glow", (canvas, outer) => canvas.CardGlow(outer, White)),
        ("shadow", (canvas, outer) => canvas.CardShadow(outer)),
        ("veil", (canvas, outer) => canvas.Fill(outer, White)),
        ("ghost", (canvas, outer) => canvas.Ghost(outer)),
        ("place", (canvas, outer) => canvas.EmptyPlace(outer)),
    ];

    /// <summary>What a power of a card is, where it fights: whom it hits.</summary>
    static readonly (string Name, Token Draw)[] Powers =
        [("power", TreasureArt.Power), ("side-power", TreasureArt.SidePower), ("target", TreasureArt.Target), ("skull", TreasureArt.Skull)];

    public static IEnumerable<Picture> All =>
    [
        .. from size in Sizes
           from card in Cards.All
           select Front(size.Folder, size.Width, card),
        .. from card in Cards.All
           select new Picture($"cards-small/{card.Code}", Box(0, 0, 138, 114), canvas => canvas.SmallCard(Box(0, 0, 138, 114), card)),
        .. from card in Cards.All
           select new Picture($"card-fields/{card.Code}", Box(0, 0, 968, 764), canvas => canvas.CardField(Box(0, 0, 968, 764), card.Emblem)) { Scale = .5f },
        .. from shape in Shapes
           from part in Surroundings
           select new Picture($"card-parts/{part.Name}-{shape.Name}", Box(0, 0, 300, 424), canvas => part.Draw(canvas, shape.Shape.Outer))
           {
               Scale = 250 / 300f,
               Room = 110,
           },
        .. from power in Powers
           select new Picture($"card-parts/{power.Name}", Box(-8, 256, 112, 50), canvas => canvas.PowerPill(power.Draw)),
    ];

    static Picture Front(string folder, float width, Card card) =>
        new($"{folder}/{card.Code}", Box(0, 0, 300, 424), canvas => canvas.CardFront(card)) { Scale = width / 300 };
}
