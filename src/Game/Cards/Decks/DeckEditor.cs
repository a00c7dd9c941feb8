namespace Fortress.Game;

/// <summary>
/// Puts cards into the decks. The player sees at once who comes and who goes. When the server has done it too, the page closes; if not, they
/// can choose again.
/// </summary>
public sealed class DeckEditor : Component
{
    /// <summary>Every new player puts this card first.</summary>
    static readonly Card First = Cards.All[0];

    public required CardPageData CardPageData { get; init; }
    public required Server_Card_Scenes Connection { get; init; }

    /// <summary>Called when the player has come back to all cards.</summary>
    public required Action Closed { get; init; }

    /// <summary>The six places of the deck to which the chosen card belongs.</summary>
    public PagePlace UsePage { get; private set; } = null!;
    public PagePlace UseCard_Error { get; private set; } = null!;
    public PagePlace AlreadyExistsInDeck_MassagePage { get; private set; } = null!;

    Card card = null!;
    bool waits;

    protected override void Created()
    {
        UsePage = Object.Add(new PagePlace(() => new DeckPage(card, CardPageData) { Chosen = Put, MayLeave = () => !waits && IsLessonLearnt, Closed = Closed }));
        UseCard_Error = Object.Add(new PagePlace(() => new MessagePage(Messages.Cards.UseCard_Error)));
        AlreadyExistsInDeck_MassagePage = Object.Add(new PagePlace(() => new MessagePage(Messages.Cards.AlreadyExistsInDeck_MassagePage)));
    }

    bool IsLessonLearnt => Server.PassedTutorial || card.Deck == Deck.FD || CardPageData.CardIn(Deck.BD, 0) == First;

    public void Open(Card card)
    {
        this.card = card;
        UsePage.Open();
    }

    void Put(int place)
    {
        if (waits)
            return;
        var page = (DeckPage)UsePage.Page!;
        Card? old = CardPageData.CardIn(card.Deck, place);
        int from = Array.FindIndex(CardPageData.PlacesOf(card.Deck), name => CardPageData.Text(name) == card.BaseId);
        if (from >= 0 && old is null)
            UseCard_Error.Open();
        else if (Server.PassedTutorial || card.Deck == Deck.FD || place == 0)
            Run(Put(page, place, from, old));
        else
            page[place].Shake();
    }

    IEnumerable<Wait> Put(DeckPage page, int place, int from, Card? old)
    {
        waits = true;
        page.Hold(place, from);
        Errand change = Connection.Switch(card, place);
        if (from == place)
            AlreadyExistsInDeck_MassagePage.Open();
        else
            page.Move(place, from, old);
        page.IsAwaited = true;
        yield return Wait.For(change);
        page.IsAwaited = false;
        // Long enough to see who has come, and who has gone.
        yield return Seconds(.5f);
        waits = false;
        if (change.IsMade)
            page.Close();
        else
            page.LetGo();
    }
}
