namespace Fortress.Game;

/// <summary>The chosen card looks for its place among the six of its deck.</summary>
public sealed class DeckPage : Page
{
    const float PlaceWidth = 264, Right = 738, Step = 330, Top = 908, RowHeight = 450, ChosenWidth = 344;
    const float FlySeconds = .26f, LeaveSeconds = .2f;

    readonly Card card;
    readonly CardPageData collection;
    readonly DeckCard[] places;
    readonly CardFace chosen;

    public DeckPage(Card card, CardPageData collection)
    {
        (this.card, this.collection) = (card, collection);
        chosen = new CardFace(card, ChosenWidth) { At = (368, 214), Level = $"{collection.LevelOf(card)}" };
        places = [.. Enumerable.Range(0, 6).Select(place => new DeckCard(PlaceWidth)
        {
            Name = "Card" + card.Deck.Place(place),
            At = (Right - place % 3 * Step, Top + place / 3 * RowHeight),
        })];
    }

    /// <summary>Called with the number of a place that was tapped, 0 to 5.</summary>
    public required Action<int> Chosen { get; init; }

    /// <summary>Whether the player may leave without a choice.</summary>
    public required Func<bool> MayLeave { get; init; }

    protected override bool MayClose => MayLeave();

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
        Add(chosen);
        Add(new Ribbon(attacks ? Labels.Cards.AttackDeck : Labels.Cards.DefenceDeck, attacks ? Tone.Red : Tone.Blue, 600, 112, 66) { Middle = (540, 96) });
        Add(new Text(Labels.Cards.WhichPlace, TextStyle.Title(48, 4)) { At = (40, 1826), Size = (1000, 72) });
        AddClose(this, (84, 92));
        for (int place = 0; place < places.Length; place++)
        {
            int number = place;
            ShowPlace(place);
            places[place].Clicked = () => Chosen(number);
        }
        Run(Breathe());
    }

    void ShowPlace(int place) => places[place].Show(collection.Text(CardPageData.PlacesOf(card.Deck)[place]), card.Deck, collection);

    /// <summary>The chosen card is held in the air.</summary>
    IEnumerable<Wait> Breathe()
    {
        while (true)
        {
            chosen.MoveTo(chosen.X, 200, .9f, Ease.InOutQuad);
            yield return new Wait(.9f);
            chosen.MoveTo(chosen.X, 214, .9f, Ease.InOutQuad);
            yield return new Wait(.9f);
        }
    }

    /// <summary>The server is being asked: no other place can be chosen.</summary>
    public void Hold(int place)
    {
        for (int other = 0; other < places.Length; other++)
        {
            places[other].Enabled = false;
            places[other].FadeTo(other == place ? 1 : .6f, .15f);
        }
    }

    /// <summary>Nothing came of it: the player can choose again.</summary>
    public void LetGo()
    {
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
        if (old is not null && from != to)
        {
            CardFace leaving = Add(new CardFace(old, PlaceWidth) { At = places[to].At, Level = $"{collection.LevelOf(old)}" });
            if (from >= 0)
                leaving.MoveTo(places[from].X, places[from].Y, FlySeconds, Ease.InOutCubic).Then(() => Land(from, leaving));
            else
            {
                leaving.MoveTo(leaving.X, leaving.Y + 160, LeaveSeconds, Ease.InQuad);
                leaving.FadeTo(0, LeaveSeconds).Then(leaving.Destroy);
            }
        }
        CardFace flying = Add(new CardFace(card, ChosenWidth) { At = chosen.At, Pivot = (0, 0), Level = $"{collection.LevelOf(card)}" });
        chosen.Opacity = .25f;
        flying.ScaleTo(PlaceWidth / ChosenWidth, FlySeconds, Ease.InOutCubic);
        flying.MoveTo(places[to].X, places[to].Y, FlySeconds, Ease.InOutCubic).Then(() => Land(to, flying));
    }

    void Land(int place, CardFace flying)
    {
        flying.Destroy();
        ShowPlace(place);
        places[place].Beat(1.08f, .25f);
        Picture ring = Add(new Picture("lights/ring") { Middle = places[place].Middle, Blend = SKBlendMode.Plus });
        ring.Scale = .6f;
        ring.ScaleTo(2.4f, .25f);
        ring.FadeTo(0, .25f).Then(ring.Destroy);
    }
}
