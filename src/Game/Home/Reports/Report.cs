namespace Fortress.Game;

public enum BattleEnd { Won, Lost, Equal }

/// <summary>One side of a battle of the past.</summary>
/// <param name="Score">A star for every second card of the other side that it has beaten.</param>
/// <param name="Kills">How many that were; 0 on both sides if the server doesn't tell.</param>
/// <param name="Cards">Their ids, in the order in which they stood on the board.</param>
public sealed record Army(string Name, bool HasTicket, int Cups, int Score, int Kills, IReadOnlyList<string?> Cards)
{
    /// <param name="side">"Player" has attacked, "Opponent" has defended.</param>
    internal static Army In(BattleReports record, string side, int number) => new(
        record.Text($"userName_{side}_{number}") ?? "", record.Bool($"QuintarTicket_{side}_{number}"), record.Int($"cup_{side}_{number}"),
        record.Int($"Score_{side}_{number}"), record.Int($"Kills_{side}_{number}"), [.. Enumerable.Range(1, 6).Select(place => record.Card(side, number, place))]);
}

/// <summary>A battle of the past, as the player sees it who reads of it.</summary>
/// <param name="End">Null if the record names none that this game knows.</param>
/// <param name="Cups">Won or lost by it.</param>
/// <param name="Age">Null if nobody knows when it was.</param>
public sealed record Report(Army Player, Army Opponent, BattleEnd? End, int Cups, TimeSpan? Age)
{
    /// <summary>All battles of a record, the newest first.</summary>
    /// <param name="attacked">Whether they are the player's own attacks, or those of others on the player's fortress.</param>
    public static IEnumerable<Report> In(BattleReports record, bool attacked) =>
        from number in record.Numbers
        let attacker = Army.In(record, "Player", number)
        let defender = Army.In(record, "Opponent", number)
        let end = record.Text($"GameResult_{number}") switch
        {
            "Player_Won" => attacked ? BattleEnd.Won : BattleEnd.Lost,
            "Opponent_Won" => attacked ? BattleEnd.Lost : BattleEnd.Won,
            "Equal_Game" => BattleEnd.Equal,
            _ => (BattleEnd?)null,
        }
        let time = TimeManager.ToLocal(record.Text($"createdAt_{number}"))
        let age = time == default ? (TimeSpan?)null : -TimeManager.Until(time)
        select new Report(attacked ? attacker : defender, attacked ? defender : attacker, end, record.ReceivedCups(number), age);

    /// <summary>How long ago it was; empty if nobody knows.</summary>
    public string AgeText => Age is TimeSpan age ? TimeText.Write(age, Ages) : "";

    /// <summary>Numbers are brighter than words.</summary>
    static readonly string[] Ages = [.. Labels.Home.Ages.Select(text => text.Replace("{", "<color=white>{").Replace("}", "}</color>"))];
}
