using static Fortress.Game.Answer;

namespace Fortress.Game;

/// <summary>
/// The card room's own connection to the game server. It fetches the collection and carries every change of it: decks, levels, super
/// cards, and what players show of themselves. Whenever it is unclear whether a change was made, it asks how things stand.
/// </summary>
public sealed partial class Server_Card_Scenes(Assets assets) : SceneConnection(assets.Purse)
{
    /// <summary>The player's record as told in the card room.</summary>
    public static UserClass? UserClass_CardScenes;
    public static MyCardClass? DSJson2;

    /// <summary>The card room can go on, as far as anybody knows.</summary>
    public static bool IsConnected_CardServer = true;

    /// <summary>Seconds that the server has for a change after it has confirmed the request, and for the list after that: as long as a request lives.</summary>
    const float LongestChange = 15;

    /// <summary>How often it is asked in vain what became of a change.</summary>
    const int MostQuestions = 3;

    const string Switched = "Successfully_CardSwitching", Upgraded = "Successfully_CardUpgraded", Added = "Successfully_AddSuperCards";

    public static readonly Request
        Greeting = new("autologin", "VerifySend_auto_login", QuintarID),
        CardList = new("GetCardList", "VerifySend_Get_CardList", QuintarID),
        Collection = new("GetCollectionData", "VerifySend_GetCollection_Data", QuintarID);

    static readonly Request
        SwitchBD = ToChange("CardSwitchBD", "VerifySend_CardSwitch_BD", "CardNameBD", "CardPlaceBD"),
        SwitchFD = ToChange("CardSwitchFD", "VerifySend_CardSwitch_FD", "CardNameFD", "CardPlaceFD"),
        UpgradeForCoins = ToChange("UpgradeCardValue", "VerifySend_Upgrade_CardValue", "UPGDCard"),
        UpgradeForGems = ToChange("UpgradeCard_WithGem", "VerifySend_UpgradeCard_With_Gem", "UPGDCard"),
        AddToCard = new("AddSuperCardsToCard", "VerifySend_Add_SuperCardsToCard", SessionID, QuintarID, DisposableToken, "CardName", "CardType");

    readonly CardPageData CardPageData = assets.CardPageData;
    readonly Dictionary<string, Change> changes = [];

    /// <summary>All cards have been told since the player came in.</summary>
    bool hasTold;

    /// <summary>Changes that have ended without a word, so that a late one may still come.</summary>
    int unclear;

    protected override string Space => "/CardController";

    protected override ref bool IsConnected => ref IsConnected_CardServer;

    protected override Request[] FirstRequests => [Greeting, CardList, Collection];

    static Request ToChange(string name, string acknowledgedBy, params string[] keys) =>
        new(name, acknowledgedBy, [DisposableToken, SessionID, QuintarID, .. keys]) { WaitBefore = .1f };

    /// <summary>Puts a card into a place of its deck, 0 to 5.</summary>
    public Change Switch(Card card, int place) =>
        Begin(Switched, card.Deck == Deck.BD ? SwitchBD : SwitchFD, card.BaseId, "Card" + card.Deck.Place(place));

    /// <summary>Lets a card rise to its next level.</summary>
    public Change Upgrade(Card card, bool withGems) => Begin(Upgraded, withGems ? UpgradeForGems : UpgradeForCoins, card.BaseId);

    /// <summary>Turns super cards into the copies that a card lacks.</summary>
    public Change AddSuperCards(Card card) =>
        Begin(Added, AddToCard, card.AmountKey, Tables.Upgrade.Of(card.Rarity).SuperCards[..^1]);

    /// <summary>All is there and drawn: the room opens.</summary>
    public void StartPage()
    {
        if (!loadpage.Active || !hasTold)
            return;
        LoadBar.RunTo(1);
        loadpage.Active = false;
    }

    protected override void SendWhatWasAsked() => ChangeDecorations();

    Change Begin(string answer, Request request, params string[] values)
    {
        Change change = changes[answer] = new Change();
        Run(Follow(change, Deliver(request, values)));
        return change;
    }

    IEnumerable<Wait> Follow(Change change, Delivery request)
    {
        yield return Wait.Until(() => change.IsDone || request.HasEnded);
        if (request.Outcome == Outcome.Acknowledged)
            yield return Wait.Until(() => change.IsDone, atMost: LongestChange);
        bool isClear = change.IsKnown = change.IsDone;
        // Perhaps only the word was lost. The cards themselves tell.
        for (int questions = 0; !change.IsKnown && !IsOver && questions < MostQuestions; questions++)
        {
            MyCardClass? before = DSJson2;
            Deliver(CardList);
            yield return Wait.Until(() => DSJson2 != before || IsOver, atMost: LongestChange);
            change.IsKnown = DSJson2 != before;
        }
        change.HasEnded = true;
        if (isClear)
            yield break;
        if (!change.IsDone)
            unclear++;
        // By now the change is paid here too, if it was made, and the server's word on coins and gems holds.
        yield return Seconds(.1f);
        Deliver(Greeting);
    }

    void AskHowThingsStand()
    {
        Deliver(Greeting);
        Deliver(CardList);
    }

    protected override IEnumerable<Answer> Answers() =>
    [
        new("userdata", "VerifySendUserData", "Verify_SendUserData", Latch, Record(() => UserClass_CardScenes, player =>
        {
            UserClass_CardScenes = player;
            CardPageData.savedData(player);
            AddProgress(10);
        })),
        new("cardlist", "VerifySendcardlist", "Verify_Sendcardlist", Latch, Record(() => DSJson2, cards =>
        {
            DSJson2 = cards;
            hasTold = true;
            CardPageData.savedCardData(cards);
            AddProgress(10);
            CardsSliderController.Start_InitSlider = true;
        })),
        new("cardBDlist", "VerifySendcardBDlist", "Verify_SendcardBDlist", Latch, TakeDeck<BDFull>(deck => Server.BD_Full_List?.CopyFrom(deck))),
        new("cardFDlist", "VerifySendcardFDlist", "Verify_SendcardFDlist", Latch, TakeDeck<FDCardClass>(_ => { })),
        .. Decorations,
        Success(Switched, "VerifySend_Successfully_CardSwitching", "VerifySend_SuccessfullyCardSwitching"),
        Success(Upgraded, "VerifySend_Successfully_CardUpgraded", "VerifySend_SuccessfullyCardUpgraded"),
        Success(Added, "VerifySend_Successfully_AddSuperCards", "VerifySend_SuccessfullyAddSuperCards"),
        new("Upgraded", _ => { }),
    ];

    Action<System.Text.Json.JsonElement> TakeDeck<T>(Action<T> tellOthers) where T : Reply, new()
    {
        T? held = null;
        return Record(() => held, deck =>
        {
            CardPageData.CopyFrom(held = deck);
            tellOthers(deck);
        });
    }

    /// <summary>Names no card, so it belongs to the change that is under way.</summary>
    Answer Success(string name, string reply, string replyText)
    {
        StatusReply? last = null;
        return new(name, reply, replyText, 0, Record(() => last, result =>
        {
            last = result;
            Change? change = changes.GetValueOrDefault(name);
            bool isExpected = change is { IsDone: false, HasEnded: false };
            bool isLate = change is { IsDone: false, HasEnded: true };
            if (isExpected || isLate)
                change!.IsDone = true;
            if (isLate)
                change!.DoneLate?.Invoke();
            if (isExpected && unclear == 0)
                return;
            unclear = Math.Max(0, unclear - 1);
            AskHowThingsStand();
        }));
    }
}
