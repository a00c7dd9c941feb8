namespace Fortress.Game;

/// <summary>
/// The last ten battles of one kind, the newest first. The player of a report is who attacked, the opponent who defended. Values
/// end in the report's number: userName_Player_1, GameResult_1, Card6_Opponent_10.
/// </summary>
public abstract class BattleReports : Reply
{
    public const int Most = 10;

    /// <summary>The cups that the owner of the record gained or lost.</summary>
    protected abstract string ReceivedCup { get; }

    /// <summary>The numbers that hold a report.</summary>
    public IEnumerable<int> Numbers => Enumerable.Range(1, Most).Where(report => Text($"userName_Player_{report}") is not null);

    public int ReceivedCups(int report) => Int($"{ReceivedCup}_{report}");

    /// <summary>The id of a card that took part.</summary>
    public string? Card(string side, int report, int place) => Text($"Card{place}_{side}_{report}");

    protected override bool MayHaveGaps => true;

    protected internal override IEnumerable<Field> Families() =>
        from report in Enumerable.Range(1, Most)
        from field in (IEnumerable<Field>)
        [
            Field.Text("createdAt"), Field.Bool("QuintarTicket_Player"), Field.Bool("QuintarTicket_Opponent"),
            Field.Text("userName_Player"), Field.Text("userName_Opponent"),
            Field.Int("Score_Player"), Field.Int("Score_Opponent"), Field.Int("Kills_Player"), Field.Int("Kills_Opponent"), Field.Int("cup_Player"), Field.Int("cup_Opponent"), Field.Int(ReceivedCup), Field.Text("GameResult"),
            .. from side in new[] { "Player", "Opponent" }
               from place in Enumerable.Range(1, 6)
               select Field.Text($"Card{place}_{side}"),
        ]
        select field with { Name = $"{field.Name}_{report}" };
}

/// <summary>Battles in which the player attacked.</summary>
public sealed class BattleDeckReports_Class : BattleReports
{
    protected override string ReceivedCup => "ReceivedCup_Player";
}

/// <summary>Battles in which the player's fortress was attacked.</summary>
public sealed class FortressDefensiveReports_Class : BattleReports
{
    protected override string ReceivedCup => "ReceivedCup_Opponent";
}
