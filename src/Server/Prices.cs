using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>
/// Prices that depend on what the player has. A second machine may still show one that holds no more: then nothing is sold, so that nobody
/// pays more than the button said, and the client finds out how things stand.
/// </summary>
static class Prices
{
    const string Coins = "coins";

    /// <summary>Takes a price in coins. Gems can pay what those are short of.</summary>
    /// <returns>Why the player can't pay it, or null.</returns>
    public static string? Pay(Call call, int price, bool withGems)
    {
        Player player = call.Player;
        int gems = withGems ? Levels.GemsFor(price, player.Coin) : 0;
        if (player.Gem < gems || (!withGems && player.Coin < price))
            return $"costs {price} coins, the player has {player.Coin} and {player.Gem} gems";
        if (gems > 0 && IsOutdated(call, Coins))
            return "is for gems in place of coins that were spent on another machine";
        player.Gem -= gems;
        player.Coin = Math.Max(0, player.Coin - price);
        Outdate(call, Coins);
        return null;
    }

    /// <summary>Whether another machine has changed this since the client was told.</summary>
    public static bool IsOutdated(Call call, string what) => call.Client.Outdated.Contains(what);

    /// <summary>Something has changed on which prices depend, and the player's other clients don't know it yet.</summary>
    public static void Outdate(Call call, string what) => call.Afterwards(() =>
    {
        foreach (Conversation other in call.Server.ClientsOf(call.Player).Where(client => client != call.Client))
            other.Outdated.Add(what);
    });

    /// <summary>The client is told of its player, but of no card.</summary>
    public static void TellPlayer(Call call) => call.Afterwards(() => call.Client.Outdated.RemoveWhere(what => Cards.Find(what) is null));

    /// <summary>The client is told of all cards.</summary>
    public static void TellCards(Call call) => call.Afterwards(() => call.Client.Outdated.RemoveWhere(what => Cards.Find(what) is not null));
}
