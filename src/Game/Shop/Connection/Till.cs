namespace Fortress.Game;

/// <summary>
/// Where the player pays for all that the shop sells. Who comes first is served first. With the server's word the thing is the player's, and
/// is paid; where the word fails to come, the server is asked how things stand until it is known what became of the purchase.
/// </summary>
public sealed class Till : Component
{
    /// <summary>Seconds without a word after which the server is asked how things stand.</summary>
    const float FirstDoubt = 4;

    /// <summary>Seconds of doubt after which a purchase of which the server still knows nothing won't be made any more.</summary>
    const float Patience = 26;

    public required Purse Purse { get; init; }
    public required Server_Shop_Scenes Connection { get; init; }

    readonly List<Purchase> line = [];
    PagePlace refusal = null!;
    Message told = Messages.Shop.Purchase_Error;
    string? awaitedGift;
    Delivery? givenLast;

    /// <summary>A word has failed to come. When it comes after all, it may be taken for that of another purchase.</summary>
    bool owesWord;

    /// <summary>Something is being bought.</summary>
    public bool IsBusy => line.Count > 0;

    /// <summary>Home has to know what was bought, and the server what was given away.</summary>
    public bool MayBeLeft => !IsBusy && givenLast is not { HasEnded: false };

    /// <summary>Whether something that is bought by this request is on its way. There is one of a kind at a time.</summary>
    public bool IsBuying(Request request) => line.Any(purchase => purchase.Sale.Request == request);

    /// <summary>Whether the thing of this name is on its way.</summary>
    public bool IsBuying(string name)
    {
        foreach (Purchase purchase in line)
        {
            if (purchase.Sale.Name == name)
                return true;
        }
        return name == awaitedGift;
    }

    public Purchase Buy(Sale sale)
    {
        var purchase = new Purchase(sale);
        line.Add(purchase);
        Run(Serve(purchase));
        return purchase;
    }

    /// <summary>
    /// Gives something away, one thing at a time, and tells the server, which says nothing to that. It waits until nothing is being bought:
    /// what the server tells meanwhile of the player's things may not know of the gift.
    /// </summary>
    /// <param name="give">Gives it to the player.</param>
    public void Give(string gift, Action give)
    {
        if (awaitedGift is null)
            Run(Hand(gift, give));
    }

    IEnumerable<Wait> Hand(string gift, Action give)
    {
        awaitedGift = gift;
        yield return Wait.Until(() => !IsBusy && !Connection.IsAsked);
        awaitedGift = null;
        givenLast = Connection.Deliver(Server_Shop_Scenes.BuyCoin, gift);
        give();
    }

    protected override void Created()
    {
        Connection.Decided = Hear;
        refusal = Object.Add(new PagePlace(() => new MessagePage(told)));
    }

    void Hear(string answer, bool agreed)
    {
        if (line.FirstOrDefault() is { Word: null } served && served.Sale.Answer == answer)
            served.Word = agreed;
        else if (!IsBusy)
            Run(Connection.AskHowThingsStand());
    }

    IEnumerable<Wait> Serve(Purchase purchase)
    {
        Sale sale = purchase.Sale;
        bool waits = line[0] != purchase;
        yield return Wait.Until(() => line[0] == purchase);
        // The one before may have taken what this one needs.
        if (!Purse.Holds(sale.Coins, sale.Gems))
        {
            End(purchase);
            yield break;
        }
        int heard = Connection.Told, held = sale.Held();
        Connection.Deliver(sale.Request, sale.Name);
        yield return Wait.Until(() => purchase.Word is not null, atMost: FirstDoubt);
        if (purchase.Word == true && !waits && !owesWord && Connection.Told == heard)
        {
            purchase.IsMade = true;
            Purse.Pay(sale.Coins, sale.Gems);
            sale.Give();
        }
        else
        {
            foreach (Wait wait in FindOut(purchase, held))
                yield return wait;
            // Nobody will know any more. The page of a lost connection leads to a new start.
            if (Connection.IsOver)
                yield break;
        }
        End(purchase);
    }

    /// <summary>
    /// Asks how things stand until it is known whether a purchase was made. What the server tells of the player's things has it in it
    /// already then: nothing may be added to that.
    /// </summary>
    /// <param name="held">What the player had of it before.</param>
    IEnumerable<Wait> FindOut(Purchase purchase, int held)
    {
        Sale sale = purchase.Sale;
        double end = Stage.Clock.Now + Patience;
        while (true)
        {
            yield return Wait.For(Run(Connection.AskHowThingsStand()));
            if (Connection.IsOver)
                yield break;
            purchase.IsMade = sale.Held() > held;
            owesWord = purchase.Word is null;
            if (purchase.IsMade || purchase.Word == false || !Purse.Holds(sale.Coins, sale.Gems) || Stage.Clock.HasReached(end))
                yield break;
            // A word for something that the player doesn't have was meant for the purchase before.
            purchase.Word = null;
            yield return Wait.Until(() => purchase.Word is not null, atMost: FirstDoubt);
        }
    }

    void End(Purchase purchase)
    {
        line.Remove(purchase);
        purchase.HasEnded = true;
        if (purchase.IsMade)
            return;
        told = purchase.Sale.Refusal;
        refusal.Open();
    }
}
