namespace Fortress.Game;

/// <summary>The chosen card looks for its place among the six of its deck. An arrow leads to where it would go.</summary>
public sealed class DeckPage : Page
{
    const float PlaceWidth = 264, Right = 738, Step = 330, Top = 908, RowHeight = 450, ChosenWidth = 344, ChosenTop = 214;
    const float FlySeconds = .26f, LeaveSeconds = .2f;

    readonly Card card;
    readonly CardPageData collection;
    readonly DeckCard[] places;
    readonly SceneObject chosen;
    readonly Hourglass hourglass = new() { Middle = (540, ChosenTop + ChosenWidth * GridCard.Tallness / 2), Active = false };
    readonly DeckArrow arrow;
    readonly Text words;
    int flying;
    bool holds;

    public DeckPage(Card card, CardPageData collection)
    {
        (this.card, this.collection) = (card, collection);
        chosen = new SceneObject { Size = (ChosenWidth, ChosenWidth * GridCard.Tallness), At = (368, ChosenTop) };
        chosen.Add(new CardGlow(card.Deck) { Size = chosen.Size }).Colour = Palette.Gold;
        chosen.Add(Face(card, ChosenWidth));
        places = [.. Enumerable.Range(0, 6).Select(place => new DeckCard(PlaceWidth, card.Deck)
        {
            Name = "Card" + card.Deck.Place(place),
            At = (Right - place % 3 * Step, Top + place / 3 * RowHeight),
        })];
        arrow = new DeckArrow(places);
        words = new Text(Labels.Cards.WhichPlace, TextStyle.Title(48, 4)) { At = (40, 1826), Size = (1000, 72) };
    }

    /// <summary>Called with the number of a place that was tapped, 0 to 5.</summary>
    public required Action<int> Chosen { get; init; }

    /// <summary>Whether the player may leave without a choice.</summary>
    public required Func<bool> MayLeave { get; init; }

    protected override bool MayClose => MayLeave();

    /// <summary>Whether the server still has to say something to the choice. An hourglass stands where the card came from.</summary>
    public bool IsAwaited { set => hourglass.Show(value); }

    /// <summary>Where a card can be put.</summary>
    public SceneObject this[int place] => places[place];

    protected override void Build()
    {
        bool attacks = card.Deck == Deck.BD;
        var far = Add(new Soft { Size = Size });
        string side = attacks ? "attack" : "defence";
        far.Add(new Picture($"grounds/{side}") { Size = Size });
        far.Add(new TurningRays(540, 470) { Opacity = .65f });
        foreach (float x in (float[])[184, 896])
            Add(new Picture($"deck/banner-{side}") { At = (x - 108, 214) });
        Add(new Picture($"deck/field-{side}") { At = (36, 842), Size = (1008, 964) });
        foreach (float x in (float[])[62, 1018])
            Add(new Picture("marks/stud") { Size = (52, 52), Middle = (x, 1780) });
        foreach (DeckCard place in places)
            Add(place);
        Add(arrow);
        Add(hourglass);
        Add(chosen);
        Add(new Ribbon(attacks ? Labels.Cards.AttackDeck : Labels.Cards.DefenceDeck, attacks ? Tone.Red : Tone.Blue, 600, 112, 66) { Middle = (540, 96) });
        Add(words);
        AddClose(this, (84, 92));
        for (int place = 0; place < places.Length; place++)
        {
            int number = place;
            places[place].Clicked = () => Chosen(number);
        }
        ShowPlaces();
        Add(new Watch());
        Run(Breathe());
        Run(Invite());
    }

    /// <summary>What the deck holds, unless its cards are just flying from place to place.</summary>
    void ShowPlaces()
    {
        if (flying > 0)
            return;
        string[] names = CardPageData.PlacesOf(card.Deck);
        for (int place = 0; place < places.Length; place++)
        {
            places[place].Show(collection.Text(names[place]), collection);
            places[place].IsLeft = !holds && places[place].Card == card;
        }
    }

    /// <summary>A card of the deck only changes its place with another one.</summary>
    bool CanTake(int place) => places[place].Card != card && (places[place].Card is not null || places.All(other => other.Card != card));

    /// <summary>The chosen card is held in the air.</summary>
    IEnumerable<Wait> Breathe()
    {
        while (true)
        {
            chosen.MoveTo(chosen.X, ChosenTop - 14, .9f, Ease.InOutQuad);
            yield return new Wait(.9f);
            chosen.MoveTo(chosen.X, ChosenTop, .9f, Ease.InOutQuad);
            yield return new Wait(.9f);
        }
    }

    /// <summary>As long as the player points at no place, all that can be chosen are shown one after the other; an empty one is the best.</summary>
    IEnumerable<Wait> Invite()
    {
        int[] free = [.. Enumerable.Range(0, places.Length).Where(CanTake)];
        int[] empty = [.. free.Where(place => places[place].Card is null)];
        int[] best = empty.Length > 0 ? empty : free;
        for (int i = 0; best.Length > 0 && Pointed() < 0 && !holds; i++)
        {
            arrow.Place = best[i % best.Length];
            yield return Wait.Until(() => Pointed() >= 0 || holds, atMost: 1.2f);
        }
    }

    /// <summary>The place under the mouse or finger; -1 if there is none.</summary>
    int Pointed() => Array.IndexOf(places, Stage!.Hand.ControlAt(Stage.Hand.At));

    void Follow()
    {
        ShowPlaces();
        if (!holds && Pointed() is >= 0 and int place)
            arrow.Place = CanTake(place) ? place : -1;
    }

    /// <summary>The server is being asked: no other place can be chosen.</summary>
    /// <param name="changing">The places that stay in the light.</param>
    public void Hold(params ReadOnlySpan<int> changing)
    {
        holds = true;
        arrow.Place = -1;
        for (int other = 0; other < places.Length; other++)
        {
            places[other].Enabled = false;
            places[other].FadeTo(changing.Contains(other) ? 1 : .6f, .15f);
        }
    }

    /// <summary>Nothing came of it: the player can choose again.</summary>
    public void LetGo()
    {
        holds = false;
        words.Value = Labels.Cards.PlaceAgain;
        words.Beat();
        chosen.FadeTo(1, .15f);
        foreach (DeckCard place in places)
        {
            place.Enabled = true;
            place.FadeTo(1, .15f);
        }
    }

    /// <summary>The chosen card flies to its place. The one that stood there leaves, or flies to where the chosen one comes from.</summary>
    /// <param name="from">The old place of the chosen card; -1 if it is new in the deck.</param>
    public void Move(int to, int from, Card? old)
    {
        if (old is not null)
        {
            CardFace leaving = Add(Face(old, PlaceWidth));
            leaving.At = places[to].At;
            places[to].Show(null, collection);
            if (from >= 0)
            {
                places[from].Show(null, collection);
                Fly(leaving, from);
            }
            else
            {
                leaving.MoveTo(leaving.X, leaving.Y + 160, LeaveSeconds, Ease.InQuad);
                leaving.FadeTo(0, LeaveSeconds).Then(leaving.Destroy);
            }
        }
        CardFace coming = Add(Face(card, ChosenWidth));
        (coming.At, coming.Pivot) = (chosen.At, (0, 0));
        coming.ScaleTo(PlaceWidth / ChosenWidth, FlySeconds, Ease.InOutCubic);
        Fly(coming, to);
        chosen.Opacity = 0;
    }

    CardFace Face(Card one, float width)
    {
        var face = new CardFace(one, width);
        face.Show(collection);
        return face;
    }

    void Fly(CardFace face, int place)
    {
        flying++;
        face.MoveTo(places[place].X, places[place].Y, FlySeconds, Ease.InOutCubic).Then(() =>
        {
            flying--;
            face.Destroy();
            ShowPlaces();
            places[place].Beat(1.08f, .25f);
            Picture ring = Add(new Picture("lights/ring") { Middle = places[place].Middle, Blend = SKBlendMode.Plus });
            ring.Scale = .6f;
            ring.ScaleTo(2.4f, .25f);
            ring.FadeTo(0, .25f).Then(ring.Destroy);
        });
    }

    sealed class Watch : Component
    {
        protected override void Update() => ((DeckPage)Object).Follow();
    }
}
