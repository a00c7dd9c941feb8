using static Fortress.Game.Answer;

namespace Fortress.Game;

// What the player has: cards, the battle deck, super cards.
public sealed partial class Server
{
    public static BDFull? BD_Full_List;
    public static MagicalObjects? MagicalObjects_Data;

    public static readonly Request
        CardList = new("CardList", "VerifySend_Card_List", QuintarID) { WaitBefore = .01f },
        BattleDeck = new("GetBDFull", "VerifySend_Get_BDFull", QuintarID) { WaitBefore = .01f };

    /// <summary>Seconds in which the server tells what the player has by now, also over a line that stands still for a while.</summary>
    const float LongestCatchingUp = 15;

    Sequence? catchingUp;
    MyCardClass? cards;
    bool cardsAsked, deckAsked;

    /// <summary>The card list follows the player's record, the deck follows the cards; each is asked for once in a run.</summary>
    void AskForBelongings()
    {
        if (Quintar_ID is null)
            return;
        if (!cardsAsked && DSJson1 is not null)
        {
            cardsAsked = true;
            Deliver(CardList);
        }
        if (!deckAsked && cards is not null)
        {
            deckAsked = true;
            Deliver(BattleDeck);
        }
    }

    /// <summary>Whoever asks again wants to know of something that an earlier answer may not hold yet.</summary>
    public override void CatchUp()
    {
        catchingUp?.Stop();
        catchingUp = Run(AskAtTheCardRoom());
    }

    /// <summary>On the main line the server tells the purse only to those who sign in, but it tells the card room at each visit.</summary>
    IEnumerable<Wait> AskAtTheCardRoom()
    {
        // The other rooms are told by themselves.
        bool IsAway() => IsOver || Stage.Scene?.Name != Scenes.Home;
        // An errand that the player has sent may be missing in what is told before it ends.
        yield return Wait.Until(() => !Errands.HasAsked || IsAway());
        if (IsAway())
            yield break;
        UserClass? player = null;
        MyCardClass? all = null;
        var room = new Link(Stage, LineTo(Server_Card_Scenes.Room), known,
        [
            new("userdata", "VerifySendUserData", "Verify_SendUserData", Short, Record(() => player, told => player = told)),
            new("cardlist", "VerifySendcardlist", "Verify_Sendcardlist", Short, Record(() => all, told => all = told)),
        ]);
        room.Connected += () => Run(Greet());
        // As in the card room itself: it has to know who asks first.
        IEnumerable<Wait> Greet()
        {
            foreach (Request request in Request.AsOneMessage(Server_Card_Scenes.Greeting, Server_Card_Scenes.CardList))
                yield return Wait.For(room.Deliver(request));
        }
        try
        {
            room.Open();
            yield return Wait.Until(() => player is not null && all is not null || Errands.HasAsked || IsAway(), atMost: LongestCatchingUp);
        }
        finally
        {
            _ = room.Close();
        }
        if (Errands.HasAsked)
        {
            CatchUp();
            yield break;
        }
        if (player is null || all is null || IsAway())
            yield break;
        maindata.Purse.Hear(player);
        cardPageData.savedCardData(all);
        // Not every server tells the card room of all else.
        if (player.Text("ChesStatus1") is null)
            yield break;
        TakeChests(player);
        foreach (PlayerValues shown in (PlayerValues[])[DSJson1!, maindata])
            (shown.userName, shown.Avatar, shown.cup) = (player.userName, player.Avatar, player.cup);
        DSJson1!.NumberOfUserNameEdit = player.NumberOfUserNameEdit;
    }

    IEnumerable<Answer> Belongings =>
    [
        new("CardListdata", "VerifySend_CardList_data", "VerifySend_CardListdata", Long, Record(() => cards, list =>
        {
            cards = list;
            cardPageData.savedCardData(list);
        })),
        new("List_BDFull", "VerifySend_ListBDFull", "Verify_Send_List_BDFull", Long, Record(() => BD_Full_List, deck => BD_Full_List = deck)),
        new("MagicalObjectsdata", "VerifySend_MagicalObjects_data", "VerifySend_MagicalObjectsdata", Long,
            Record(() => MagicalObjects_Data, stock => MagicalObjects_Data = stock)),
    ];
}
