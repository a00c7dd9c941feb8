using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What is kept of a battle in which the player attacked, or the player's fortress was attacked.</summary>
public sealed class BattleReport
{
    /// <summary>Clients show so many.</summary>
    const int Most = 10;

    public string? ID { get; set; }
    public DateTimeOffset At { get; set; }
    /// <summary>Whether the attacker has won.</summary>
    public bool Won { get; set; }
    /// <summary>What the player has won by it, or below 0 lost.</summary>
    public int ReceivedCups { get; set; }
    public required BattleReportSide Attacker { get; set; }
    public required BattleReportSide Defender { get; set; }

    internal static BattleReport Of(Battle battle, DateTimeOffset now) => new()
    {
        ID = battle.ID,
        At = now,
        Attacker = Describe(battle.Player, battle.Kills, now),
        Defender = Describe(battle.Opponent, battle.Losses, now),
    };

    static BattleReportSide Describe(Fighter side, int kills, DateTimeOffset now) => new(
        side.Player.Name, side.Player.SeasonAt(now).Ticket, side.Player.Cup, Ending.Stars(kills), [.. side.Cards.Select(card => card.Id!)], kills);

    /// <summary>The newest first.</summary>
    public static void Add(List<BattleReport> reports, BattleReport report)
    {
        reports.Insert(0, report);
        reports.RemoveRange(Math.Min(Most, reports.Count), Math.Max(0, reports.Count - Most));
    }

    /// <param name="side">On which the player stood: "Player" attacked, "Opponent" defended.</param>
    public static JsonObject Write(List<BattleReport> reports, string side)
    {
        var record = new JsonObject();
        foreach ((int index, BattleReport report) in reports.Index())
        {
            int number = index + 1;
            record[$"createdAt_{number}"] = Times.Write(report.At);
            record[$"ReceivedCup_{side}_{number}"] = report.ReceivedCups;
            record[$"GameResult_{number}"] = report.Won ? "Player_Won" : "Opponent_Won";
            foreach ((string name, BattleReportSide fighter) in new[] { ("Player", report.Attacker), ("Opponent", report.Defender) })
            {
                record[$"QuintarTicket_{name}_{number}"] = fighter.Ticket;
                record[$"userName_{name}_{number}"] = fighter.Name;
                record[$"Score_{name}_{number}"] = fighter.Stars;
                record[$"Kills_{name}_{number}"] = fighter.Kills;
                record[$"cup_{name}_{number}"] = fighter.Cup;
                for (int place = 1; place <= fighter.Cards.Length; place++)
                    record[$"Card{place}_{name}_{number}"] = fighter.Cards[place - 1];
            }
        }
        return record;
    }
}

/// <param name="Cards">Their ids, with the level.</param>
/// <param name="Kills">How many cards of the other side fell; 0 on both sides where nobody has counted them.</param>
public sealed record BattleReportSide(string Name, bool Ticket, int Cup, int Stars, string[] Cards, int Kills = 0);
