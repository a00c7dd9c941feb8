/*
 * Serves the shop: the records it opens with, chests and coins paid for in gems, and gifts that
 * take nothing from the player here. BuyChest and BuyPack look up the name the client sent, and
 * BuyPack hands on to TakeGift whatever is no pack of coins. Each purchase changes the player
 * directly and returns null, or returns the reason for its refusal.
 */
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What the shop always has: chests and coins for gems, and gifts.</summary>
static class Purchases
{
    /// <summary>All that the shop needs to open.</summary>
    public static void Greet(Call call)
    {
        // Comes first, so that the records below are built from the player as this call leaves
        // them.
        Offers.BeginDay(call);
        Prices.TellPlayer(call);
        call.Tell("UserData_Shop", Records.Player(call.Player, call.Client.Session!.SessionID, null, call.Now));
        call.Tell("ShopData_Shop", Records.Shop(call.Player));
        call.Tell("CardsData_Shop", Records.ShopCards(call.Player));
        Offers.Tell(call);
    }

    /// <summary>
    /// An unknown name and too few gems look the same to the client, which gets one error event for
    /// both. Only the returned reason tells them apart.
    /// </summary>
    public static string? BuyChest(Call call)
    {
        ShopChest? chest = Tables.Chests.ShopChests.FirstOrDefault(chest => chest.Name == call.Text("ChestName"));
        if (chest is null || call.Player.Gem < chest.Gems)
        {
            call.Answer("Error_ChestShop", "NotValid_Error");
            return chest is null ? "names no chest" : $"costs {chest.Gems} gems, the player has {call.Player.Gem}";
        }
        // The check above keeps this from going below zero: 100 gems and a chest for 100 leave 0.
        call.Player.Gem -= chest.Gems;
        Chests.Give(call, Contents.OfShopChest(call.Player, chest, call.Server.Chance), "RewardsChestShop");
        return null;
    }

    public static string? BuyPack(Call call)
    {
        Player player = call.Player;
        string name = call.Text("PackName");
        if (Tables.Shop.CoinPacks.FirstOrDefault(pack => pack.Name == name) is { } coins)
        {
            // Refuses without an answer to the client, unlike BuyChest. The reason is only
            // returned.
            if (player.Gem < coins.Gems)
                return $"costs {coins.Gems} gems, the player has {player.Gem}";
            (player.Gem, player.Coin) = (player.Gem - coins.Gems, player.Coin + coins.Coins);
            call.AnswerStatus("Successfully_BuyCoin", "Successfully");
            return null;
        }
        return TakeGift(call, name);
    }

    /// <summary>The client has given it to the player already. No answer follows: it would be taken for that to a pack of coins.</summary>
    static string? TakeGift(Call call, string name)
    {
        Player player = call.Player;
        if (Tables.Shop.GemPacks.FirstOrDefault(pack => pack.Name == name) is { } gems)
            player.Gem += player.Shop.Take(gems.CountField) ? gems.FirstGems : gems.Gems;
        else if (Tables.Shop.SuperCardPacks.FirstOrDefault(pack => pack.Item == name) is { } cards)
        {
            // Asked before Take is called, so a pack with none left today is refused with nothing
            // taken.
            if (player.Shop.Left(cards) == 0)
                return $"is for {name}, of which none is left today";
            if (!player.AddSuperCards(Tables.Upgrade.Of(cards.Rarity), player.Shop.Take(cards.CountField) ? cards.FirstAmount : cards.Amount))
                return $"is for {name}, for which there is no room";
        }
        else if (name == SeasonTicket.PackName)
            player.SeasonAt(call.Now).Ticket = true;
        else
            return "names no pack";
        return null;
    }
}
