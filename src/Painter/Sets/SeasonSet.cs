/*
 * Lists the season's emblem, fire, panels, hall, header and greater rewards, and the large flags
 * and stickers, as pictures. All joins fixed entries with queries: one crosses two kinds of cell
 * with two claims, the others go through the decorations that Emblem finds by the ending of their
 * names. The lambdas paint later, on the canvas they are given.
 */
namespace Fortress.Painter.Sets;

/// <summary>What belongs to the season of crown and fire: its sign, its hall, and the road with its rewards.</summary>
public static class SeasonSet
{
    static readonly SKRect Banner = Box(0, 0, 1032, 640), Header = Box(0, 0, 1080, 440), Great = Box(0, 0, 440, 226), HomeBox = Box(0, 0, 1028, 112);

    /// <summary>
    /// The reward query gives four names: "free-great", "free-great-ready", "ticket-great" and
    /// "ticket-great-ready". The light lies 118 from one edge, at 440 - 118 = 322 for free cells
    /// and at 118 for ticket cells.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        new("season/emblem", Centred(0, 0, 400, 360), canvas => canvas.CrownOfFire()) { Scale = .4f, Room = 180 },
        new("season/fire", Box(-320, -320, 640, 320), canvas => canvas.WideFire()) { Scale = 1.2f, Room = 260 },
        new("season/banner", Banner, canvas => canvas.SeasonPanel(Banner, 800, 190, 260)),
        new("season/box", HomeBox, canvas => canvas.SeasonPanel(HomeBox, 930, 56, 78, 28)),
        new("grounds/fire", GroundArt.Screen, canvas => canvas.FireHall()) { Scale = .6f, Room = 0 },
        new("headers/season", Header, canvas =>
        {
            // Opens a scope of a whole screen, though the picture is only 440 high; it lasts until
            // the lambda ends, and so covers the header drawn next.
            using var screen = canvas.Within(Box(0, 0, 1080, 1920));
            canvas.SeasonHeader(Header.Height);
        }),

        // The rewards of every fifth step are greater than the others.
        .. from cell in new[] { (Name: "free", Ticket: false), (Name: "ticket", Ticket: true) }
           from claim in new[] { (Name: "", State: Claim.Locked), (Name: "-ready", State: Claim.Ready) }
           select new Picture($"season/{cell.Name}-great{claim.Name}", Great, canvas =>
               canvas.RewardFrame(canvas.RewardGround(Great, claim.State, cell.Ticket, cell.Ticket ? 118 : Great.Right - 118), claim.State, cell.Ticket)),
        // For the moment in which one is won.
        .. from flag in Emblem.Decorations("_Flag")
           select new Picture($"flags-large/{flag.Name}", Box(0, 0, 250, 500), canvas => canvas.Flag(125, 0, 250, 500, flag.Emblem)) { Scale = 1.9f },
        .. from sticker in Emblem.Decorations("_FlagSticker")
           select new Picture($"flag-stickers-large/{sticker.Name}", Centred(0, 0, 120, 120), canvas => canvas.Sticker(0, 0, 60, sticker.Emblem)) { Scale = 4.6f },
        new("season/step-great", Centred(0, 0, 152, 152), canvas => canvas.GreatStep(reached: false)),
        new("season/step-great-reached", Centred(0, 0, 152, 152), canvas => canvas.GreatStep(reached: true)),
    ];
}
