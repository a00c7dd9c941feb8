namespace Fortress.Rules;

/// <summary>When a battle is over, and what it was worth.</summary>
public static class Ending
{
    /// <summary>After it, the first difference in kills decides.</summary>
    public const int LastTurn = 15;

    public static bool IsReached(int turn, int kills, int losses) =>
        kills == 6 || losses == 6 || turn > LastTurn && kills != losses;

    /// <summary>Who brings down the whole fortress has won, even if the last attacker falls with it.</summary>
    public static bool IsWon(int kills, int losses) => kills == 6 || kills > losses;

    /// <summary>A side gets a star for every second card that it has killed.</summary>
    public static int Stars(int kills) => kills / 2;
}
