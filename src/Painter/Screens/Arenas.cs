/*
 * Lays the 25 arena pictures out on a grid, left to right and then downwards, with number and name
 * near the bottom of each.
 */
namespace Fortress.Painter.Screens;

/// <summary>All 25 arenas, five in a row.</summary>
public static class Arenas
{
    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.Clear(Night8);
        for (int arena = 1; arena <= 25; arena++)
        {
            // Both divisions are on integers: arena 7 gives column 1 and row 1, so its box starts
            // at 304, 254.
            SKRect box = Box(4 + (arena - 1) % 5 * 300, 4 + (arena - 1) / 5 * 250, 292, 242);
            canvas.Arena(arena, box);
            canvas.Write($"{arena} {ArenaArt.NameOf(arena)}", box.MidX, box.Bottom - 20, Title(24, 3));
        }
    }
}
