/*
 * Pairs every view with every arena, so that a new row in Views adds a whole folder of pictures.
 * The query is lazy: reading All again makes new Picture objects.
 */
namespace Fortress.Painter.Sets;

/// <summary>The 25 arenas: behind the home screen, in the track of rewards, as battle fields and as medals.</summary>
public static class ArenaSet
{
    static readonly (string Folder, SKRect Box, float Room, Action<SKCanvas, int> Draw)[] Views =
    [
        ("arenas", Box(0, 0, 1080, 1920), 0, (canvas, arena) => canvas.ArenaEvening(arena)),
        ("arenas-wide", Box(0, 0, 900, 306), 60, (canvas, arena) => canvas.ArenaWindow(Box(0, 0, 900, 306), arena)),
        ("arenas-battle", Box(0, 0, 1080, 1920), 0, (canvas, arena) => canvas.ArenaBattleGround(arena)),
        ("arenas-medal", Centred(0, 0, 200, 200), 60, (canvas, arena) => canvas.ArenaMedal(arena, 0, 0, 100)),
    ];

    /// <summary>
    /// Arenas count from 1 and are written with two digits, so arena 7 in the first view is
    /// "arenas/07".
    /// </summary>
    public static IEnumerable<Picture> All =>
        from view in Views
        from arena in Enumerable.Range(1, ArenaArt.Count)
        select new Picture($"{view.Folder}/{arena:00}", view.Box, canvas => view.Draw(canvas, arena)) { Room = view.Room };
}
