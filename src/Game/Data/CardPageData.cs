namespace Fortress.Game;

/// <summary>The collection as card scene and reward pages show and change it: every card, both decks and the purse.</summary>
public sealed class CardPageData : CardCollection
{
    public CardPageData(Purse purse) => Source = Purse = purse;

    /// <inheritdoc cref="MainData.Purse"/>
    public Purse Purse { get; }

    public string? QuintarID { get => Text(); set => Put(value); }
    public string? userName { get => Text(); set => Put(value); }
    public string? Avatar { get => Text(); set => Put(value); }
    public int coin { get => Int(); set => Put(value); }
    public int gem { get => Int(); set => Put(value); }
    public int level { get => Int(); set => Put(value); }
    public float levelRate { get => Float(); set => Put(value); }
    public float levelRateEnd { get => Float(); set => Put(value); }
    public int cup { get => Int(); set => Put(value); }
    public string? VipPass { get => Text(); set => Put(value); }
    public string? email { get => Text(); set => Put(value); }

    /// <summary>The text of the level bar, the target first.</summary>
    public string? textamountlevel { get => Text(); set => Put(value); }

    /// <summary>Takes over the player's name, level and purse.</summary>
    public void savedData(UserClass player)
    {
        Purse.Hear(player);
        CopyFrom(player);
        textamountlevel = $"{levelRateEnd}/{levelRate}";
    }

    /// <summary>The values that hold the six cards of a deck.</summary>
    public static string[] PlacesOf(Deck deck) => deck == Deck.BD ? BDFull.Places : FDCardClass.Places;

    /// <summary>The card in a place of a deck, 0 to 5; null where none stands.</summary>
    public Card? CardIn(Deck deck, int place) => Cards.Find(Text(PlacesOf(deck)[place]));

    /// <summary>What keeps a card from its next level.</summary>
    public Lack LackOf(Card card)
    {
        int next = LevelOf(card) + 1;
        bool copies = this[card, "cardAmount"] < Levels.Copies(card.Rarity, next), coins = coin < Levels.Coins(next);
        return copies ? coins ? Lack.Both : Lack.Copies : coins ? Lack.Coins : Lack.Nothing;
    }

    /// <summary>Gems that pay what the coins lack for a card's next level.</summary>
    public int GemsFor(Card card) => Levels.GemsFor(Levels.Coins(LevelOf(card) + 1), coin);

    /// <summary>Takes over every card. Decks and purse stay as they are.</summary>
    public void savedCardData(MyCardClass cards) => CopyFrom(cards);

    protected internal override IEnumerable<Field> Families() =>
    [
        .. Cards.All.SelectMany(card => FieldsOf(card, card.Stats.Select(stat => stat.Field))),
        .. BDFull.Places.Concat(FDCardClass.Places).Select(place => Field.Text(place)),
        Field.Text("HitToEnvironment_Text", "آسیب به اطراف"),
        Field.Text("HitToZone_Text", "آسیب به میدان"),
        Field.Text("ReversHealth_Text", "آسیب به خود"),
        Field.Text("AddHealthInTurn_Text", "جان در هر نوبت"),
        Field.Text("AddPowerInTurn_Text", "قدرت در هر نوبت"),
        .. Enum.GetValues<Rarity>().Select(rarity => Field.Text($"{rarity}Rank_Text", Labels.Of(rarity))),
    ];
}
