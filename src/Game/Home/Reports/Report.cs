namespace Fortress.Game;

public enum BattleEnd { Won, Lost, Equal }

/// <summary>One side of a battle of the past.</summary>
/// <param name="Cards">Their ids, in the order in which they stood on the board.</param>
public sealed record Army(string Name, bool HasTicket, int Cups, int Score, IReadOnlyList<string?> Cards);

/// <summary>A battle of the past, as the player sees it who reads of it.</summary>
/// <param name="Cups">Won or lost by it.</param>
public sealed record Report(Army Player, Army Opponent, BattleEnd End, int Cups, TimeSpan Age)
{
    /// <summary>How long ago it was. Words between the numbers are paler, because nothing else parts them.</summary>
    public string AgeText
    {
        get
        {
            (int Amount, string Unit)[] parts = Age switch
            {
                { Days: >= 1 } => [(Age.Days, "روز"), (Age.Hours, "ساعت"), (Age.Minutes, "دقیقه")],
                { Hours: >= 1 } => [(Age.Hours, "ساعت"), (Age.Minutes, "دقیقه")],
                { Minutes: >= 1 } => [(Age.Minutes, "دقیقه"), (Age.Seconds, "ثانیه")],
                _ => [(Age.Seconds, "ثانیه")],
            };
            return string.Concat(parts.Select(part => $"<color=white>{part.Amount}</color>{part.Unit}"));
        }
    }
}
