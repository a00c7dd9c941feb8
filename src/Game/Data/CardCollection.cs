namespace Fortress.Game;

/// <summary>What a player has of every card: STRcard is its id, STRhealth and STRpower its values, STRcardAmount its copies.</summary>
public abstract class CardCollection : KeyedRecord
{
    /// <summary>1 to 18; 0 for a card that the player doesn't own.</summary>
    public int LevelOf(Card card) => card.LevelOf(Text(card.Key));

    /// <summary>A card's value by the ending of its name: "health", "power", "cardAmount".</summary>
    public int this[Card card, string field]
    {
        get => Int(card.Code + field);
        set => Set(card.Code + field, value);
    }

    /// <summary>Whether there are copies enough for its next level. Coins are another matter.</summary>
    public bool HasCopiesToRise(Card card)
    {
        int need = Levels.CopiesAfter(card.Rarity, LevelOf(card));
        return need > 0 && Int(card.AmountKey) >= need;
    }

    /// <summary>Gives the player copies of a card. The first of them bring the card itself.</summary>
    public void AddCopies(Card card, int copies)
    {
        this[card, "cardAmount"] += copies;
        if (LevelOf(card) == 0)
            Set(card.Key, card.Id(1));
    }

    /// <summary>Lets a card rise to its next level: copies go, and its values grow.</summary>
    public void Raise(Card card)
    {
        int level = LevelOf(card) + 1;
        foreach (Stat stat in card.Stats)
            this[card, stat.Field] += Increments.At(card, stat, level);
        this[card, "cardAmount"] -= Levels.Copies(card.Rarity, level);
        Set(card.Key, card.Id(level));
    }

    protected static IEnumerable<Field> FieldsOf(Card card, IEnumerable<string> values) =>
        [Field.Text(card.Key), .. values.Select(value => Field.Int(card.Code + value)), Field.Int(card.AmountKey)];
}

/// <summary>The collection as the server sends it.</summary>
public sealed class MyCardClass : CardCollection
{
    public string? Response_ID { get => Text(); set => Put(value); }

    /// <summary>How many more copies of a card the player can take. Only the shop is told.</summary>
    public int RoomFor(Card card) => this[card, "ValidcardNumber"];

    protected internal override IEnumerable<Field> Families() =>
        Cards.All.SelectMany(card => FieldsOf(card, [.. card.Fields, "ValidcardNumber"]));
}
