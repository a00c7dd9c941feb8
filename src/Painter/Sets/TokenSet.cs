/*
 * Lists small round signs and square icons as pictures. Tokens are drawn by one delegate in two
 * sizes, and each role in IconArt.Roles is drawn once for each relief and once flat. Round gives
 * the round ones a box centred on the origin, so their lambdas draw at 0, 0, while icons fill a
 * box of 100 by 100 that starts there. All only puts these together; painting waits for a canvas.
 */
namespace Fortress.Painter.Sets;

/// <summary>Signs of value, stars, marks and icons: small things that sit on others.</summary>
public static class TokenSet
{
    /// <summary>
    /// Each delegate is called with a centre and a radius, 56 for "tokens" and 20 for
    /// "tokens-small", so it has to draw well at both. One entry here adds a picture to both
    /// folders.
    /// </summary>
    static readonly (string Name, Token Draw)[] Tokens =
    [
        ("coin", TreasureArt.Coin), ("gem", TreasureArt.Gem), ("cup", TreasureArt.Cup), ("heart", TreasureArt.Heart),
        ("power", TreasureArt.Power), ("side-power", TreasureArt.SidePower), ("target", TreasureArt.Target),
        ("skull", TreasureArt.Skull), ("season-star", MedalArt.SeasonStar),
    ];

    /// <summary>Icons in relief, for buttons and chosen things, for what is not chosen, and for precious things.</summary>
    static readonly (string Folder, SKColor[] Ramp)[] Reliefs =
        [("icons", [.. Cream[..3], Hex("#2A1430")]), ("icons-pale", PaleBlue), ("icons-gold", GoldMetal)];

    /// <summary>
    /// The radius given to Round and the one in the drawing call have to agree, or the sign no
    /// longer fits its box. The padlock differs: it passes 96, the full width of its box, where its
    /// neighbours pass the radius. Scale is added by "with", as Round does not take it.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. Tokens.Select(token => Round($"tokens/{token.Name}", 56, canvas => token.Draw(canvas, 0, 0, 56))),

        .. Tokens.Select(token => Round($"tokens-small/{token.Name}", 20, canvas => token.Draw(canvas, 0, 0, 20))),

        Round("stars/level", 90, canvas => canvas.LevelStar(0, 0, 90, "")) with { Scale = 2.4f },
        .. Rarity.All.Select(rarity =>
            Round($"stars/level-{rarity.FileName}", 37, canvas => canvas.LevelStar(0, 0, 37, "", rarity)) with { Scale = 1.6f }),
        Round("stars/won", 92, canvas => canvas.ResultStar(0, 0, 92, earned: true)),
        Round("stars/open", 92, canvas => canvas.ResultStar(0, 0, 92, earned: false)),
        Round("stars/won-small", 30, canvas => canvas.ResultStar(0, 0, 30, earned: true)),
        Round("stars/open-small", 30, canvas => canvas.ResultStar(0, 0, 30, earned: false)),

        Round("stars/sign", 116, canvas => canvas.Sign(0, 0, 116, Down("#0C1540", "#2F52B8"))),
        Round("stars/sign-red", 116, canvas => canvas.Sign(0, 0, 116, Down("#650F22", "#D02F3A"))),

        Round("marks/news", 26, canvas => canvas.NewsDot(0, 0, "", 26)),
        Round("marks/tick", 36, canvas => canvas.Tick(0, 0, 36)),
        Round("marks/padlock", 48, canvas => canvas.Padlock(0, 0, 96)),
        Round("marks/stud", 30, canvas => canvas.Stud(0, 0, 30)),

        .. from icon in IconArt.Roles
           from relief in Reliefs
           select new Picture($"{relief.Folder}/{icon.Role}", Box(0, 0, 100, 100),
               canvas => canvas.Relief(icon.Icon, Box(0, 0, 100, 100), relief.Ramp, 5)),
        .. from icon in IconArt.Roles
           select new Picture($"icons-flat/{icon.Role}", Box(0, 0, 100, 100),
               canvas => canvas.FlatIcon(icon.Icon, Box(0, 0, 100, 100), White)),
    ];

    /// <summary>
    /// Turns a radius into a square box around the origin: a radius of 56 gives 112 by 112.
    /// </summary>
    static Picture Round(string name, float radius, Action<SKCanvas> draw) => new(name, Centred(0, 0, 2 * radius, 2 * radius), draw);
}
