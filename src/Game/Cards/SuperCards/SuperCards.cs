namespace Fortress.Game;

/// <summary>
/// Super cards become copies of any card of their rarity. The player chooses a kind, then a card; the server has its say, and the copies
/// are counted before the player's eyes.
/// </summary>
public sealed class SuperCards : Component
{
    public required Assets Assets { get; init; }
    public required Server_Card_Scenes Connection { get; init; }

    /// <summary>Tells about a kind, and leads to its cards.</summary>
    public PagePlace MagicalObjects_UsePage { get; private set; } = null!;
    /// <summary>All cards of that kind.</summary>
    public PagePlace SuperCards_Scroller { get; private set; } = null!;
    /// <summary>Asks whether so many are to go into the chosen card.</summary>
    public PagePlace SuperCards_UsePage { get; private set; } = null!;
    /// <summary>Shows them go.</summary>
    public PagePlace AddSuperCardsinCard_Page { get; private set; } = null!;

    /// <summary>Says that none went in.</summary>
    public PagePlace AddSuperCards_Error { get; private set; } = null!;

    RarityRules kind = null!;
    Addition addition = null!;

    protected override void Created()
    {
        MagicalObjects_UsePage = Object.Add(new PagePlace(() => new SuperCardPage(kind) { Use = SuperCard_UseButton }));
        SuperCards_Scroller = Object.Add(new PagePlace(() => new SuperCardList(kind, Assets.CardPageData) { Chosen = Selected_Card }));
        SuperCards_UsePage = Object.Add(new PagePlace(() => new SuperCardQuestion(addition) { Yes = () => Run(Add()) }));
        AddSuperCardsinCard_Page = Object.Add(new PagePlace(() => new AddSuperCardsPage(addition) { Closed = CloseAll }));
        AddSuperCards_Error = Object.Add(new PagePlace(() => new MessagePage(Messages.Cards.AddSuperCards_Error)));
    }

    public static int StockOf(RarityRules kind) => Server.MagicalObjects_Data?[kind] ?? 0;

    /// <summary>Tells about a kind.</summary>
    public void Open(RarityRules kind)
    {
        this.kind = kind;
        MagicalObjects_UsePage.Open();
    }

    void SuperCard_UseButton()
    {
        if (StockOf(kind) > 0)
            SuperCards_Scroller.Open();
    }

    public void Selected_Card(Card card)
    {
        addition = Addition.For(card, kind, Assets.CardPageData);
        if (addition.Added > 0)
            SuperCards_UsePage.Open();
    }

    /// <summary>What goes where was settled when the player was asked.</summary>
    IEnumerable<Wait> Add()
    {
        (Addition added, CardPageData collection) = (addition, Assets.CardPageData);
        Errand errand = Connection.Errands.Run(new Errand
        {
            Request = Server_Card_Scenes.AddToCard,
            Values = [added.Card.AmountKey, added.Kind.SuperCards[..^1]],
            Answer = Server_Card_Scenes.Added,
            Question = Connection.HowThingsStand,
            Held = () => collection[added.Card, "cardAmount"],
            Give = () =>
            {
                // A server may have told of the copies before it agrees.
                if (collection[added.Card, "cardAmount"] <= added.Held)
                    collection[added.Card, "cardAmount"] += added.Added;
            },
            // The stock is told only when the player comes into the game.
            Made = () => Server.MagicalObjects_Data?[added.Kind] -= added.Added,
        });
        yield return Wait.For(errand);
        if (errand.IsMade)
            AddSuperCardsinCard_Page.Open();
        else
        {
            SuperCards_UsePage.Close();
            AddSuperCards_Error.Open();
        }
    }

    void CloseAll()
    {
        foreach (PagePlace place in (PagePlace[])[SuperCards_UsePage, SuperCards_Scroller, MagicalObjects_UsePage])
            place.Active = false;
    }
}

/// <summary>Super cards on their way into a card.</summary>
/// <param name="Held">Copies that the card had before.</param>
/// <param name="Need">Copies that its next level takes.</param>
public sealed record Addition(Card Card, RarityRules Kind, int Level, int Held, int Need, int Added)
{
    /// <summary>As many as the card lacks, or as there are. None go into a card that the player doesn't have, or that can't rise.</summary>
    public static Addition For(Card card, RarityRules kind, CardPageData collection)
    {
        int level = collection.LevelOf(card), held = collection[card, "cardAmount"];
        int need = Levels.CopiesAfter(card.Rarity, level);
        return new Addition(card, kind, level, held, need, Math.Max(0, Math.Min(need - held, SuperCards.StockOf(kind))));
    }
}
