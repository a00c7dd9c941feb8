namespace Fortress.Game;

/// <summary>The six cards of the army, or those that guard the fortress.</summary>
public sealed class DeckBox : SceneObject
{
    const float CardWidth = 155, Right = 886, Step = 171;

    readonly CardPageData collection;
    readonly DeckCard[] places;

    /// <param name="tapped">Called with the card that was tapped.</param>
    public DeckBox(CardPageData collection, Action<Card> tapped)
    {
        this.collection = collection;
        Size = (Stage.CanvasWidth, 350);
        Add(new Picture("panels/deck") { At = (16, 86) });
        Add(new Tabs(1012, 90, 12, [("attackDeck", Labels.Cards.AttackDeck), ("defenceDeck", Labels.Cards.DefenceDeck)])
        {
            X = 34,
            Changed = chosen => Deck = (Deck)chosen,
        });
        places = [.. Enumerable.Range(0, 6).Select(place => Add(new DeckCard(CardWidth) { At = (Right - place * Step, 104) }))];
        foreach (DeckCard place in places)
            place.Clicked = () =>
            {
                if (place.Card is Card card)
                    tapped(card);
            };
        Add(new Watch());
    }

    public Deck Deck { get; private set; }

    void Show()
    {
        string[] names = CardPageData.PlacesOf(Deck);
        for (int place = 0; place < places.Length; place++)
            places[place].Show(collection.Text(names[place]), Deck, collection);
    }

    sealed class Watch : Component
    {
        protected override void Update() => ((DeckBox)Object).Show();
    }
}
