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
        WonCard[] cards = [.. Enumerable.Range(1, 3).Select(slot => CardIn(home, slot, collection))];
        var haul = new Haul(home.CoinAmu, home.coin, cards);
        home.Purse.Add(coins: haul.Coins);
        foreach (WonCard won in cards)
        {
            if (won.Card is not null)
                collection[won.Card, "cardAmount"] += won.Won;
        }
        home.ForgetChest();
        return haul;
    }

    static WonCard CardIn(MainData home, int slot, CardPageData collection)
    {
        string? name = home.Text($"CardName{slot}");
        return Rules.Cards.Find(name) is Card card && name == card.Key
            ? new WonCard(card, collection.LevelOf(card), collection[card, "cardAmount"], home.Int($"CardAmu{slot}"))
            : new WonCard(null, 0, 0, 0);
    }
}
