using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What is kept of a battle that the player has fought.</summary>
public sealed class BattleReport
{
    /// <summary>Clients show so many.</summary>
    const int Most = 10;

    public string? ID { get; set; }
    public DateTimeOffset At { get; set; }
    public bool Won { get; set; }
    /// <summary>Won, or below 0 if lost.</summary>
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
        side.Player.Name, side.Player.SeasonAt(now).Ticket, side.Player.Cup, Ending.Stars(kills), [.. side.Cards.Select(card => card.Id!)]);

    /// <summary>The newest first.</summary>
    public static void Add(List<BattleReport> reports, BattleReport report)
    {
        reports.Insert(0, report);
        reports.RemoveRange(Math.Min(Most, reports.Count), Math.Max(0, reports.Count - Most));
    }

    public static JsonObject Write(List<BattleReport> reports)
    {
        var record = new JsonObject();
        foreach ((int index, BattleReport report) in reports.Index())
        {
            int number = index + 1;
            record[$"createdAt_{number}"] = Times.Write(report.At);
            record[$"ReceivedCup_Player_{number}"] = report.ReceivedCups;
            record[$"GameResult_{number}"] = report.Won ? "Player_Won" : "Opponent_Won";
            foreach ((string name, BattleReportSide side) in new[] { ("Player", report.Attacker), ("Opponent", report.Defender) })
            {
                record[$"QuintarTicket_{name}_{number}"] = side.Ticket;
                record[$"userName_{name}_{number}"] = side.Name;
                record[$"Score_{name}_{number}"] = side.Stars;
                record[$"cup_{name}_{number}"] = side.Cup;
                for (int place = 1; place <= side.Cards.Length; place++)
                    record[$"Card{place}_{name}_{number}"] = side.Cards[place - 1];
            }
        }
        return record;
    }
}

/// <param name="Cards">Their ids, with the level.</param>
public sealed record BattleReportSide(string Name, bool Ticket, int Cup, int Stars, string[] Cards);
