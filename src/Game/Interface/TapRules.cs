namespace Fortress.Game;

/// <summary>
/// Says whether a tap of the player counts. Buttons ask by themselves, except those that only close something or lead out. Whatever else
/// the player begins, by a key or in a lesson, asks here.
/// </summary>
public static class TapRules
{
    /// <summary>Nothing begins while the connection is in doubt or gone.</summary>
    public static bool Counts => !ConnectionManager.Error_NotConnectin;

    /// <summary>Whether a tap leads anywhere. New players go only where a lesson leads them.</summary>
    /// <param name="inLesson">Whether the lesson of the moment leads there.</param>
    public static bool Leads(bool inLesson = false) => Counts && (Server.PassedTutorial || inLesson);
}
