/*
 * Lays out the decorations of one kind in two columns, first those owned, then those still to be
 * won in the season. This happens once, in the constructor, from the names handed in; a decoration
 * gained later needs a new wall. Afterwards only Current changes anything: it passes the worn name
 * on to the owned tiles, which light up or go back to plain.
 */
namespace Fortress.Game;

/// <summary>
/// The flags, stickers or card covers of a player, each in an alcove; the one in use stands in golden light, and those that the season
/// still brings in the dark.
/// </summary>
public sealed class DecorationWall : ScrollView
{
    readonly DecorationTile[] tiles;

    /// <param name="tapped">Called with the one that was tapped.</param>
    public DecorationWall(DecorationKind kind, IReadOnlyList<string> owned, Action<string> tapped)
    {
        Margin = 100;
        var texts = new Decorations_Data();
        tiles = [.. owned.Select(name => new DecorationTile(name, texts.TitleOf(name)) { Clicked = () => tapped(name) })];
        // The type has to be checked before the kind, since DecorationKind.Of takes each name it
        // doesn't know for a flag. As only flags and stickers pass, the wall of covers ends with
        // those owned.
        SceneObject[] all =
        [
            .. tiles,
            .. from reward in Tables.Season.Rewards
               where reward.Type is "Flag" or "FlagSticker" && DecorationKind.Of(reward.Name) == kind && !owned.Contains(reward.Name)
               orderby reward.Step
               select StillToCome(reward),
        ];
        foreach ((int number, SceneObject alcove) in all.Index())
        {
            // An odd one at the end stands in the middle.
            float x = number % 2 == 1 ? 32 : number == all.Length - 1 ? 294 : 556;
            // Rows fill from the right: of three, number 0 stands at x 556 and 1 at x 32, then 2
            // at x 294 and y 36 + 668 = 704.
            Content.Add(alcove).At = (x, 36 + number / 2 * 668);
        }
    }

    static Picture StillToCome(SeasonReward reward)
    {
        var alcove = new Picture("alcoves/tall-dark");
        alcove.Add(new DecorationPicture(reward.Name, 396) { Middle = (250, 330), Opacity = .3f });
        string where = string.Format(reward.NeedsTicket ? Labels.Cards.FromTicket : Labels.Cards.FromSeason, reward.Step);
        alcove.Add(new Text(where, TextStyle.Label(40) with { Colour = Palette.SecondText }) { At = (24, 556), Size = (452, 72) });
        return alcove;
    }

    /// <summary>The one in use.</summary>
    public string? Current
    {
        get;
        set
        {
            // CollectionParts sets this on every update. Without the early return each tile would
            // be restyled and its tick would land anew each time.
            if (value == field)
                return;
            field = value;
            foreach (DecorationTile tile in tiles)
                tile.IsCurrent = tile.Decoration == value;
        }
    }

    sealed class DecorationTile : Button
    {
        readonly Picture alcove, tick;
        readonly Text title;

        public DecorationTile(string name, string words)
        {
            Decoration = name;
            Size = (500, 640);
            alcove = Add(new Picture("alcoves/tall-lit"));
            Add(new DecorationPicture(name, 396) { Middle = (250, 330) });
            title = Add(new Text(words, TextStyle.Title(46, 4)) { At = (24, 556), Size = (452, 72) });
            tick = Add(new Picture("marks/tick") { Size = (96, 96), Middle = (54, 54), Active = false });
        }

        public string Decoration { get; }

        public bool IsCurrent
        {
            set
            {
                alcove.Texture = value ? "alcoves/tall-golden" : "alcoves/tall-lit";
                title.Style = title.Style with { Letters = value ? Palette.TitleLetters : null };
                tick.Active = value;
                tick.Land();
            }
        }

        /// <summary>
        /// Names both grounds that IsCurrent switches between; the golden one appears nowhere in
        /// the constructor.
        /// </summary>
        protected override void Prepare(Textures textures) => _ = (textures["alcoves/tall-golden"], textures["alcoves/tall-lit"]);
    }
}
