namespace Fortress.Game;

/// <summary>Copies of a card out of a chest.</summary>
/// <param name="Card">Null where the player has as many copies of everything as can be used.</param>
/// <param name="Level">The player's card; 0 if it is new.</param>
/// <param name="Held">Copies that the player had before.</param>
public sealed record WonCard(Card? Card, int Level, int Held, int Won);

/// <summary>What an opened chest held, and what the player had before.</summary>
public sealed record Haul(int Coins, int CoinsBefore, WonCard[] Cards)
{
    /// <summary>Gives the player what the server has told of the last chest. It is told once, so this gives it once.</summary>
    public static Haul Take(MainData home, CardPageData collection)
    {
        Haul haul = Give(home, home.Purse, collection);
        home.ForgetChest();
        return haul;
    }

    /// <summary>Gives the player what a chest holds.</summary>
    /// <param name="chest">Has CoinAmu coins, and CardAmu1 copies of the card CardName1, and so on.</param>
    public static Haul Give(KeyedRecord chest, Purse purse, CardPageData collection)
    {
        IEnumerable<int> slots = Enumerable.Range(1, 9).TakeWhile(slot => chest.Has($"CardName{slot}"));
        var haul = new Haul(chest.Int("CoinAmu"), purse.coin, [.. slots.Select(slot => CardIn(chest, slot, collection))]);
        purse.Add(coins: haul.Coins);
        foreach (WonCard won in haul.Cards)
        {
            if (won.Card is not null)
                collection.AddCopies(won.Card, won.Won);
        }
        return haul;
    }

    static WonCard CardIn(KeyedRecord chest, int slot, CardPageData collection)
    {
        string? name = chest.Text($"CardName{slot}");
        return Rules.Cards.Find(name) is Card card && name == card.Key
            ? new WonCard(card, collection.LevelOf(card), collection[card, "cardAmount"], chest.Int($"CardAmu{slot}"))
            : new WonCard(null, 0, 0, 0);
    }
}
