using static Fortress.Game.Answer;

namespace Fortress.Game;

/// <summary>
/// The card room's own connection to the game server. It fetches the collection and carries every change of it: decks, levels, super
/// cards, and what players show of themselves.
/// </summary>
public sealed partial class Server_Card_Scenes(Assets assets) : RoomConnection(assets.Purse)
{
    /// <summary>The player's record as told in the card room.</summary>
    public static UserClass? UserClass_CardScenes;

    /// <summary>The card room can go on, as far as anybody knows.</summary>
    public static bool IsConnected_CardServer = true;

    /// <summary>The part of the server that tells of all cards.</summary>
    public const string Room = "/CardController";

    public const string Switched = "Successfully_CardSwitching", Upgraded = "Successfully_CardUpgraded", Added = "Successfully_AddSuperCards";

    public static readonly Request
        Greeting = new("autologin", "VerifySend_auto_login", QuintarID),
        CardList = new("GetCardList", "VerifySend_Get_CardList", QuintarID),
        Collection = new("GetCollectionData", "VerifySend_GetCollection_Data", QuintarID),
        SwitchBD = ToChange("CardSwitchBD", "VerifySend_CardSwitch_BD", "CardNameBD", "CardPlaceBD"),
        SwitchFD = ToChange("CardSwitchFD", "VerifySend_CardSwitch_FD", "CardNameFD", "CardPlaceFD"),
        UpgradeForCoins = ToChange("UpgradeCardValue", "VerifySend_Upgrade_CardValue", "UPGDCard"),
        UpgradeForGems = ToChange("UpgradeCard_WithGem", "VerifySend_UpgradeCard_With_Gem", "UPGDCard"),
        AddToCard = new("AddSuperCardsToCard", "VerifySend_Add_SuperCardsToCard", SessionID, QuintarID, DisposableToken, "CardName", "CardType");

    readonly CardPageData CardPageData = assets.CardPageData;

    /// <summary>What the server has told of each deck.</summary>
    readonly Dictionary<Deck, Reply> decks = [];

    /// <summary>What the player has chosen and the server hasn't agreed to yet.</summary>
    readonly List<(string Name, string? Value)> choices = [];

    /// <summary>All cards have been told since the player came in.</summary>
    bool hasTold;

    protected override string Space => Room;

    protected override ref bool IsConnected => ref IsConnected_CardServer;

    protected override Request[] FirstRequests => [Greeting, CardList, Collection];

    /// <summary>All records in which pages read what the player has chosen.</summary>
    KeyedRecord?[] Shown => [CardPageData, UserClass_CardScenes, Server.DSJson1, Server.BD_Full_List, assets.MainData];

    static Request ToChange(string name, string acknowledgedBy, params string[] keys) =>
        new(name, acknowledgedBy, [DisposableToken, SessionID, QuintarID, .. keys]) { WaitBefore = .1f };

    /// <summary>All is there and drawn: the room opens.</summary>
    public void StartPage()
    {
        if (!loadpage.Active || !hasTold)
            return;
        LoadBar.RunTo(1);
        loadpage.Active = false;
    }

    /// <summary>Puts a card into a place of its deck, 0 to 5. Where it has one already, it changes places with the other card.</summary>
    public Errand Switch(Card card, int place)
    {
        string[] places = CardPageData.PlacesOf(card.Deck);
        int from = Array.FindIndex(places, name => CardPageData.Text(name) == card.BaseId);
        (string, string?)[] leaves = from < 0 || from == place ? [] : [(places[from], CardPageData.Text(places[place]))];
        return Choose(card.Deck == Deck.BD ? SwitchBD : SwitchFD, [card.BaseId, "Card" + card.Deck.Place(place)], Switched,
            () => decks.GetValueOrDefault(card.Deck), [(places[place], card.BaseId), .. leaves]);
    }

    /// <summary>Changes what the player has chosen. That is seen at once, and taken back if nothing comes of it.</summary>
    /// <param name="told">The record in which the server tells of it.</param>
    /// <param name="chosen">The new values. The server's record has to show the first of them.</param>
    Errand Choose(Request request, string[] values, string? answer, Func<KeyedRecord?> told, (string Name, string? Value)[] chosen)
    {
        KeyedRecord? heard = told();
        (string, string?)[] before = [.. from one in chosen select (one.Name, Shown.First(shown => shown?.Has(one.Name) == true)!.Text(one.Name))];
        choices.AddRange(chosen);
        Show(chosen);
        return Errands.Run(new Errand
        {
            Request = request,
            Values = values,
            Answer = answer,
            Question = HowThingsStand,
            Held = () => told() is { } now && now != heard && now.Text(chosen[0].Name) == chosen[0].Value ? 1 : 0,
            Made = () => End(chosen),
            Unmade = () => End(told() is { } now && now != heard ? [.. from one in chosen select (one.Name, now.Text(one.Name))] : before),
        });

        void End((string, string?)[] values)
        {
            choices.RemoveAll(chosen.Contains);
            Show(values);
        }
    }

    void Show(IEnumerable<(string Name, string? Value)> chosen)
    {
        foreach ((string name, string? value) in chosen)
            foreach (KeyedRecord? shown in Shown)
                shown?.Set(name, value);
    }

    void Show(KeyedRecord told, string[] names) => Show(names.Select(name => (name, told.Text(name))));

    protected override IEnumerable<Answer> Answers() =>
    [
        Tells<UserClass>("userdata", "VerifySendUserData", "Verify_SendUserData", player =>
        {
            UserClass_CardScenes = player;
            CardPageData.savedData(player);
            Show(player, Worn);
            AddProgress(10);
        }),
        Tells<MyCardClass>("cardlist", "VerifySendcardlist", "Verify_Sendcardlist", cards =>
        {
            hasTold = true;
            CardPageData.savedCardData(cards);
            AddProgress(10);
            CardsSliderController.Start_InitSlider = true;
        }),
        new("cardBDlist", "VerifySendcardBDlist", "Verify_SendcardBDlist", Latch, TakeDeck<BDFull>(Deck.BD)),
        new("cardFDlist", "VerifySendcardFDlist", "Verify_SendcardFDlist", Latch, TakeDeck<FDCardClass>(Deck.FD)),
        .. Decorations,
        Agrees(Switched, "VerifySend_Successfully_CardSwitching", "VerifySend_SuccessfullyCardSwitching"),
        Agrees(Upgraded, "VerifySend_Successfully_CardUpgraded", "VerifySend_SuccessfullyCardUpgraded"),
        Agrees(Added, "VerifySend_Successfully_AddSuperCards", "VerifySend_SuccessfullyAddSuperCards"),
        new("Upgraded", _ => { }),
    ];

    Action<System.Text.Json.JsonElement> TakeDeck<T>(Deck deck) where T : Reply, new() => Record(() => (T?)decks.GetValueOrDefault(deck), told =>
    {
        string[] places = CardPageData.PlacesOf(deck);
        Show(decks[deck] = told, places);
        // The server may have been asked before the player chose, and no card jumps back for that.
        Show(choices.Where(choice => places.Contains(choice.Name)));
    });
}
