using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What a battle has brought its player.</summary>
/// <param name="Cups">Won or lost.</param>
/// <param name="Chest">"EpicChestCup12", or "Fullchest" when there is no place for one.</param>
sealed record Spoils(bool Won, int Cups, int Coins, string? Chest)
{
    /// <summary>Writes down the battle and gives the player the reward.</summary>
    public static Spoils Give(Player player, Battle battle, DateTimeOffset now)
    {
        bool won = battle.IsWon || player.IsNew;
        player.Unfinished = null;
        player.Deeds.Attack.Count(won, battle.Kills);
        SeasonProgress season = player.SeasonAt(now);
        season.Score = Math.Min(Tables.Season.TopScore, season.Score + battle.Kills);

        Arena arena = Tables.Arenas.At(player.Cup);
        int cups = MoveCups(player, won, BattleReport.Of(battle, now));
        if (!won)
            return new Spoils(false, cups, 0, null);
        player.Deeds.WinWith(battle.Player.Cards.Select(card => card.Id!));
        player.Coin += arena.WinCoins;
        return new Spoils(true, cups, arena.WinCoins, GiveChest(player, arena));
    }

    /// <summary>A battle that was left before its end is lost, whatever stood. Only the first one of all can be begun anew.</summary>
    /// <returns>Null where there was nothing to lose.</returns>
    public static Spoils? Lose(Player player)
    {
        if (player.Unfinished is not { } battle)
            return null;
        player.Unfinished = null;
        if (player.IsNew)
            return null;
        player.Deeds.Attack.Played++;
        battle.Defender = battle.Defender with { Stars = 3, Kills = battle.Attacker.Cards.Length };
        return new Spoils(false, MoveCups(player, won: false, battle), 0, null);
    }

    /// <summary>Gives how many cups were won or lost.</summary>
    static int MoveCups(Player player, bool won, BattleReport battle)
    {
        Arena arena = Tables.Arenas.At(player.Cup);
        (battle.Won, battle.ReceivedCups) = (won, player.AddCups(won ? arena.WinCups : -arena.LoseCups));
        BattleReport.Add(player.Attacks, battle);
        return Math.Abs(battle.ReceivedCups);
    }

    static string GiveChest(Player player, Arena arena)
    {
        int place = Array.FindIndex(player.Chests, chest => chest.Name is null);
        if (place < 0)
            return "Fullchest";
        var kinds = Tables.Chests.BattleChestCycle;
        string chest = $"{new ChestName(Tables.Chests.Kind(kinds[player.WonChests++ % kinds.Length]), arena.Number)}";
        player.Chest(place + 1, chest);
        return chest;
    }
}
