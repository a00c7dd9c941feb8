/*
 * Lists the backgrounds as layers in screen coordinates, so each can be put back at its own
 * height. Layer gives them the full width and no room, and Hall wraps Layer for soft light that
 * bears a small scale. Moving things such as palace light, fire and the menu's chosen mark are
 * pictures of their own.
 */
namespace Fortress.Painter.Sets;

/// <summary>What lies behind the screens, in layers where something moves between them.</summary>
public static class GroundSet
{
    /// <summary>
    /// Each row is a page name and the upper and lower colour of its ground, which PageGround
    /// paints.
    /// </summary>
    static readonly (string Name, string Top, string Bottom)[] Pages =
    [
        ("cards", "#1D2E78", "#0D1540"), ("lists", "#223A92", "#0C143E"), ("shop", "#3A1C6E", "#0E1040"),
        ("season", "#4A1E86", "#170C40"), ("card", "#2A1458", "#0E0A30"),
    ];

    /// <summary>
    /// The rarity halls share the folder "grounds" with pages and halls, so a rarity's file name
    /// must differ from theirs. The welcome sky ends at 1260 and the ground starts at 1240; the
    /// overlap of 20 leaves no gap between them. Palace and palace light both cover 200 to 940 and
    /// so lie exactly on each other, though the light has only a quarter of the scale. At .4 a hall
    /// comes to 432 by 768.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Pages.Select(page => Layer($"grounds/{page.Name}", 0, 1920, canvas => canvas.PageGround(page.Top, page.Bottom))),

        Layer("grounds/battle", 0, 1920, canvas => canvas.BattleGround()),
        Layer("grounds/won", 0, 1920, canvas => canvas.VictoryHall()),
        Layer("grounds/lost", 0, 1920, canvas => canvas.DefeatHall()),
        Layer("grounds/loading", 0, 1920, canvas => canvas.PalaceEvening()),

        Hall("chest", canvas => canvas.ChestHall()),
        Hall("rewards", canvas => canvas.RewardHall()),
        Hall("level-up", canvas => canvas.LevelHall()),
        Hall("attack", canvas => canvas.DeckHall(attack: true)),
        Hall("defence", canvas => canvas.DeckHall(attack: false)),
        Hall("player-level", canvas => canvas.Hall(540, 860, "#9FE0FF", "#2F6FE0", "#1A2F96", "#0C1248")),
        .. Rarity.All.Select(rarity => Hall(rarity.FileName, canvas => canvas.RarityHall(rarity))),
        Layer("grounds/choice", 0, 1920, canvas => canvas.ChoiceStage()),

        Layer("welcome/sky", 0, 1260, canvas => canvas.EveningSky(horizon: 1200, sunY: 860, sunRadius: 270)),
        Layer("welcome/ground", 1240, 680, canvas => canvas.WelcomeGround()),
        Layer("home/palace", 200, 740, canvas => canvas.PalacePark(938, burning: false)),
        new("home/light", Box(0, 200, 1080, 740), canvas => canvas.PalaceLight(540, 938, .8f)) { Scale = .25f, Room = 200 },
        new("home/fire", Centred(0, -44, 80, 88), canvas => canvas.Fire(0, 0)) { Room = 100 },

        new("menu/band", Box(0, 1744, 1080, 176), canvas => canvas.MenuBand()),
        new("menu/chosen", Box(-180, 1712, 360, 208), canvas =>
        {
            // The choice is drawn around x 0, within an area wider and higher than the picture's
            // box, which keeps only 360 by 208 of it.
            using var screen = canvas.Within(Box(-400, 1600, 800, 320));
            canvas.MenuChoice(0);
        }) { Room = 100 },
        new("menu/top", Box(0, 0, 1080, 131), canvas => canvas.TopBand()),
    ];

    /// <summary>Soft light alone: rays and dust move, and are the game's. It needs no more pixels.</summary>
    static Picture Hall(string name, Action<SKCanvas> draw) => Layer($"grounds/{name}", 0, 1920, draw) with { Scale = .4f };

    /// <summary>A layer as wide as the screen, cut at its upper and lower edge.</summary>
    static Picture Layer(string name, float top, float height, Action<SKCanvas> draw) =>
        new(name, Box(0, top, 1080, height), draw) { Room = 0 };
}
