/*
 * Lists the logo, drawn around the origin, and the app icon, whose 1024 box comes to 256 at scale
 * .25.
 */
namespace Fortress.Painter.Sets;

/// <summary>The signs of the game.</summary>
public static class BrandSet
{
    public static IEnumerable<Picture> All =>
    [
        new("brand/logo", Centred(0, 0, 1040, 900), canvas => canvas.Logo(0, 0, 1)) { Scale = .8f },
        new("brand/icon", Box(0, 0, 1024, 1024), canvas => canvas.AppIcon()) { Scale = .25f },
    ];
}
