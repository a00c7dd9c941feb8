namespace Fortress.Game;

/// <summary>The six cards of the army, or those that guard the fortress.</summary>
public sealed class DeckBox : SceneObject
{
    const float CardWidth = 155, Right = 886, Step = 171;

    readonly CardPageData collection;
    readonly DeckRow[] decks;
    readonly Tabs tabs;

    /// <param name="tapped">Called with the card that was tapped.</param>
    public DeckBox(CardPageData collection, Action<Card> tapped)
    {
        this.collection = collection;
        Size = (Stage.CanvasWidth, 350);
        Add(new Picture("panels/deck") { At = (16, 86) });
        tabs = Add(new Tabs(1012, 90, 12, [("attackDeck", Labels.Cards.AttackDeck), ("defenceDeck", Labels.Cards.DefenceDeck)])
        {
            X = 34,
            Changed = chosen => Deck = (Deck)chosen,
        });
        decks = [.. Enum.GetValues<Deck>().Select(deck => Add(new DeckRow(deck, tapped) { Active = deck == Deck }))];
        Add(new Watch());
    }

    /// <summary>The one that is shown.</summary>
    public Deck Deck
    {
        get;
        private set
        {
            field = value;
            foreach (DeckRow row in decks)
                row.Active = row.Deck == value;
        }
    }

    /// <summary>Turns to the deck in which something happens.</summary>
    public void Show(Deck deck) => (tabs.Chosen, Deck) = ((int)deck, deck);

    /// <summary>The six places that are shown.</summary>
    public IReadOnlyList<DeckCard> Places => decks[(int)Deck].Places;

    sealed class DeckRow : SceneObject
    {
        public DeckRow(Deck deck, Action<Card> tapped)
        {
            Deck = deck;
            Places = [.. Enumerable.Range(0, 6).Select(place => Add(new DeckCard(CardWidth, deck) { At = (Right - place * Step, 104) }))];
            foreach (DeckCard place in Places)
                place.Clicked = () =>
                {
                    if (place.Card is Card card)
                        tapped(card);
                };
        }

        public Deck Deck { get; }
        public DeckCard[] Places { get; }
    }

    sealed class Watch : Component
    {
        protected override void Update()
        {
            var box = (DeckBox)Object;
            string[] names = CardPageData.PlacesOf(box.Deck);
            for (int place = 0; place < names.Length; place++)
                box.Places[place].Show(box.collection.Text(names[place]), box.collection);
        }
    }
}
