/*
 * Lists the podium steps, place stars, sun, profile grounds, sash and alcoves as named pictures.
 * Each read of All builds the list anew from the tables above it and gives every Picture a box and
 * a lambda that paints once it is handed a canvas. The size is often written both in the box and
 * in the drawing call, as with the star's 96 and its half, 48, so the two have to change together.
 */
namespace Fortress.Painter.Sets;

/// <summary>What honours players: the steps of the first three, numbers of places, the sash and the wall for badges.</summary>
public static class HonourSet
{
    static readonly SKRect Alcove = Box(0, 0, 250, 290), TallAlcove = Box(0, 0, 500, 640);

    /// <summary>
    /// The order matters: small alcoves take the first two through Lights[..2] and tall ones take
    /// all three, so a light put before "golden" changes which small alcoves exist.
    /// </summary>
    static readonly (string Name, AlcoveLight Light)[] Lights = [("dark", AlcoveLight.Dark), ("lit", AlcoveLight.Blue), ("golden", AlcoveLight.Golden)];

    /// <summary>The steps of the first three.</summary>
    static readonly SKRect[] Steps = [Box(0, 0, 372, 380), Box(0, 0, 340, 318), Box(0, 0, 340, 272)];

    static readonly (string Name, SKColor[] Metal)[] Stars =
        [("1", GoldMetal), ("2", Silver), ("3", Copper), ("other", LapisMetal), ("player", TurquoiseMetal)];

    public static IEnumerable<Picture> All =>
    [
        .. Steps.Select((step, number) => new Picture($"podium/{number + 1}", step, canvas => canvas.PodiumStep(step, number + 1))),
        .. Stars.Select(star => new Picture($"podium/star-{star.Name}", Centred(0, 0, 96, 96), canvas => canvas.PlaceStar(0, 0, 48, star.Metal)) { Scale = 1.25f }),
        new("podium/sun", Centred(0, 0, 360, 360), canvas => canvas.HonourSun(0, 0, 180)) { Room = 80 },
        new("profile/evening", Box(0, 0, 1080, 884), canvas => canvas.Dusk(Box(0, 0, 1080, 884))) { Room = 0, Scale = .5f },
        new("profile/plate", Box(0, 0, 476, 116), canvas => canvas.NameStone(Box(0, 0, 476, 116))),
        new("badge-rings/sash", Box(0, 0, 216, 540), canvas => canvas.Sash(108, 0, 216, 540)),
        .. Lights[..2].Select(light => new Picture($"alcoves/{light.Name}", Alcove, canvas => canvas.Alcove(Alcove, light.Light))),
        .. Lights.Select(light => new Picture($"alcoves/tall-{light.Name}", TallAlcove, canvas => canvas.Alcove(TallAlcove, light.Light, 84))),
    ];
}
