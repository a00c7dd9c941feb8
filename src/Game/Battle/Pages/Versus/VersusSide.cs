/*
 * Builds one half of the page before a battle; the party picks the positions and pictures, while
 * the layout below them is shared. The constructor places everything, and the name text fills
 * itself through its own component. Flag, level, cups, badges and covers are exposed for others to
 * fill.
 */
namespace Fortress.Game;

/// <summary>One of both players before a battle: flag, standing and badges, and the backs of the cards.</summary>
public sealed class VersusSide : SceneObject
{
    readonly Picture[] covers;

    public VersusSide(Party party)
    {
        bool own = party == Party.PLY;
        (float top, float flag, float cards) = own ? (1124, 890, 184) : (112, 190, 896);
        string name = own ? "player" : "opponent";
        // The clips of VersusPage find the half by this name.
        Name = own ? "Player" : "Opponent";
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        // Stays hidden until the Meet clip shows it at 0.
        Active = false;

        Add(new Picture($"versus/{name}") { Y = own ? 826 : 0 });
        Flag = Add(new Flag(250) { At = (flag - 125, top + 36) });
        // Two narrower covers lean 16 to either side of a wider, upright one.
        covers =
        [
            Add(Cover(cards, top + 400, 196, -16)),
            Add(Cover(cards, top + 400, 196, 16)),
            Add(Cover(cards, top + 410, 224, 0)),
        ];
        Level = Add(new LevelStar(86) { Middle = (540, top + 92) });
        Add(new Picture($"battle/plate-{name}") { At = (346, top + 194), Size = (388, 96) });
        Add(new Text("", TextStyle.Number(56, 4)) { At = (365, top + 194), Size = (350, 96) }).Add(new PlayerNameManager_GameScenes(party));
        Cups = Add(new Counter("cup", 260, 66) { At = (410, top + 316) });
        (Cups.Token.Size, Cups.Token.Middle) = ((104, 104), (232, 33));
        // The middles lie at x 662, 540 and 418, so the row is centred on 540.
        Badges = [.. Enumerable.Range(0, 3).Select(i => Add(new Badge(112) { Middle = (662 - i * 122, top + 462), Active = false }))];
    }

    public Flag Flag { get; }
    public LevelStar Level { get; }
    public Counter Cups { get; }

    /// <summary>The first one on the right.</summary>
    public Badge[] Badges { get; }

    /// <summary>The picture on the backs of the cards.</summary>
    public string CardCover
    {
        set
        {
            foreach (Picture cover in covers)
                cover.Texture = value;
        }
    }

    /// <summary>
    /// Height follows width at 424 to 300: 196 wide gives about 277. Covers turn around the middle
    /// of their lower edge, which spreads them like a fan.
    /// </summary>
    static Picture Cover(float x, float y, float width, float turn) =>
        new(PictureOf.CardCover(null)) { Size = (width, width * 424 / 300), Pivot = (.5f, 1), Middle = (x, y), Turn = turn };
}
