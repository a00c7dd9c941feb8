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
