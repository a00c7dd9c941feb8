/*
 * Shows one of two rows of six cards, with tabs to turn between them. The constructor makes a row
 * for each Deck value, and the Deck setter activates the matching one, whether a tab or Show asked
 * for it. Watch reads the collection again in every update, so a changed deck, level or number of
 * copies appears without anyone announcing it. A tap on a filled place hands its card to the
 * callback.
 */
namespace Fortress.Game;

/// <summary>The six cards of the army, or those that guard the fortress.</summary>
public sealed class DeckBox : SceneObject
{
    const float CardWidth = 155, Right = 886, Step = 171;

    readonly CardPageData collection;
    /// <summary>
    /// Indexed by the number of the Deck value. The values must therefore count up from 0 without
    /// gaps, and the tabs must stand in the same order.
    /// </summary>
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
        // Nothing has set Deck yet, so it still has the value numbered 0, and that row starts
        // active.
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
        readonly SceneObject[] arrows;

        public DeckRow(Deck deck, Action<Card> tapped)
        {
            Deck = deck;
            // Places run from right to left: place 0 stands at 886, place 5 at 886 - 5 × 171 = 31.
            Places = [.. Enumerable.Range(0, 6).Select(place => Add(new DeckCard(CardWidth, deck) { At = (Right - place * Step, 104) }))];
            foreach (DeckCard place in Places)
                place.Clicked = () =>
                {
                    // Read at the time of the tap, because the card of a place changes; an empty
                    // place ignores the tap.
                    if (place.Card is Card card)
                        tapped(card);
                };
            arrows = [.. Places.Select(place => place.Add(UpgradeArrow()))];
        }

        public Deck Deck { get; }
        public DeckCard[] Places { get; }

        /// <summary>Shows who stands there now, and whose copies are enough for another level.</summary>
        public void Show(CardPageData collection)
        {
            string[] names = CardPageData.PlacesOf(Deck);
            for (int place = 0; place < Places.Length; place++)
            {
                // This comes before the arrow, which depends on the Card that Show has just set.
                Places[place].Show(collection.Text(names[place]), collection);
                arrows[place].Active = Places[place].Card is Card card && collection.HasCopiesToRise(card);
            }
        }

        static SceneObject UpgradeArrow()
        {
            var arrow = new SceneObject { At = (16, 24) };
            arrow.Add(new Picture("lights/round") { Size = (100, 100), Middle = (0, 0), Tint = Palette.Gain, Opacity = .6f });
            arrow.Add(new Picture("bars/arrow-green") { Middle = (0, 0) });
            return arrow;
        }
    }

    sealed class Watch : Component
    {
        protected override void Update()
        {
            var box = (DeckBox)Object;
            // The hidden row is left as it was and catches up once it is chosen. DeckCard compares
            // id and level first, so repeating this with unchanged cards costs little.
            box.decks[(int)box.Deck].Show(box.collection);
        }
    }
}
