namespace Fortress.Rules;

/// <summary>When a battle is over, and what it was worth.</summary>
public static class Ending
{
    /// <summary>After it, the first difference in kills decides.</summary>
    const int LastTurn = 15;

    public static bool IsReached(int turn, int kills, int losses) =>
        kills == 6 || losses == 6 || turn > LastTurn && kills != losses;

    /// <summary>A side gets a star for every second card that it has killed.</summary>
    public static int Stars(int kills) => kills / 2;
}
