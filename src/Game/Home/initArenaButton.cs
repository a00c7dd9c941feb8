/*
 * Compares the cup count with the last one seen each frame, once the data is there, and on a
 * change brings the arena's button, name and loading page up to date.
 */
namespace Fortress.Game;

/// <summary>The arena to which the player's cups have led.</summary>
public sealed class initArenaButton : Component
{
    public required MainData MainData { get; init; }
    public required ArenaEvening ArenaButton { get; init; }
    public required Text Arena_Name { get; init; }
    public required BattleStartPage Arena_LoadGamePage { get; init; }

    /// <summary>
    /// Null until the first count, so that even 0 cups count as a change.
    /// </summary>
    int? CupValue_Saved;

    protected override void Update()
    {
        if (!MainData.DataReceived || MainData.cup == CupValue_Saved)
            return;
        CupValue_Saved = MainData.cup;
        Run(InitArenaBT());
    }

    /// <summary>So many cups that no arena is theirs change nothing.</summary>
    IEnumerable<Wait> InitArenaBT()
    {
        if (MainData.Arena is Arena arena)
        {
            ArenaButton.Number = arena.Number;
            Arena_Name.Value = $"{Labels.Arena(arena.Number)}: {arena.NameFa}";
            Arena_LoadGamePage.Show(arena);
        }
        // The flag is raised only when the textures are ready, even if no arena was found.
        yield return Wait.Until(() => Stage.Textures.AreReady);
        Server.Load2 = true;
    }
}
