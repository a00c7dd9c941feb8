using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>
/// Others attack the player's fortress while the player is away or has been at home for long. Its six cards defend it by themselves:
/// those hold it who have made them strong.
/// </summary>
static class Raids
{
    /// <summary>How many attacks one can find at once, however long one was away.</summary>
    const int Most = 3;

    /// <summary>Who is at home knows the fortress: so many percent more of all possible blows come to mind than to the attacker.</summary>
    const int AtHome = 10;

    /// <summary>A battle without end is given up by the attacker.</summary>
    const int LastTurn = 60;

    /// <summary>There is peace for so long after an attack.</summary>
    static readonly TimeSpan Pause = TimeSpan.FromHours(5);

    /// <summary>Fights all that should have been fought since the last time.</summary>
    public static void CatchUp(Player player, DateTimeOffset now, Random chance)
    {
        if (!player.PassedTutorial || player.DefenceDeck.Contains("") || player.AtPeaceSince is not { } since || since > now)
        {
            player.AtPeaceSince = now;
            return;
        }
        TimeSpan away = now - since;
        int raids = (int)Math.Min(Most, away / Pause);
        if (raids == 0)
            return;
        Player[] attackers = Opponents.Near(player, now);
        chance.Shuffle(attackers);
        for (int raid = 1; raid <= raids; raid++)
            Fight(player, attackers[raid], since + away * (raid - chance.NextDouble() * .8) / raids, chance);
        player.AtPeaceSince = now;
    }

    /// <summary>
    /// What the winner takes from the other. All attacks of a day together weigh about as much as one battle that the player has lost:
    /// nobody falls far because of a holiday.
    /// </summary>
    static int CupsAt(Player player) => 2 * (int)Math.Round(Tables.Arenas.At(player.Cup).LoseCups / 8.0, MidpointRounding.AwayFromZero);

    static void Fight(Player player, Player attacker, DateTimeOffset at, Random chance)
    {
        var battle = new Battle(Fighter.Of(attacker, attacker.AttackDeck), Fighter.Of(player, player.DefenceDeck));
        while (!battle.IsOver && battle.TurnNumber < LastTurn)
        {
            (int from, int to) = Defender.Choose(battle, Opponents.CareOf(attacker) + (battle.Turn ? 0 : AtHome), chance);
            battle.Strike(from, to);
        }

        int cups = CupsAt(player);
        BattleReport report = BattleReport.Of(battle, at);
        (report.Won, report.ReceivedCups) = (battle.IsWon, player.AddCups(battle.IsWon ? -cups : cups));
        BattleReport.Add(player.Defences, report);
        player.Deeds.Defence.Count(!battle.IsWon, battle.Losses);
        if (!battle.IsWon)
            player.Deeds.WinWith(report.Defender.Cards);
    }
}
