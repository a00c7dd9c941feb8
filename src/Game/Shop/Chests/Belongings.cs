namespace Fortress.Game;

/// <summary>The coins and copies of cards that a player had at some moment.</summary>
public sealed class Belongings(Purse purse, CardPageData collection)
{
    readonly int coins = purse.coin;
    readonly int[] copies = [.. Cards.All.Select(card => collection[card, "cardAmount"])];

    public int Total => coins + copies.Sum();

    /// <summary>What has come since, the rarest last.</summary>
    public Haul Since() => new(purse.coin - coins, coins,
    [
        .. from card in Cards.All
           let won = collection[card, "cardAmount"] - copies[card.Index]
           where won > 0
           orderby card.Rarity
           select new WonCard(card, collection.LevelOf(card), copies[card.Index], won),
    ]);
}
