namespace Fortress.Game;

/// <summary>The flags, stickers or card covers of a player, each in an alcove; the one in use stands in golden light.</summary>
public sealed class DecorationWall : ScrollView
{
    /// <summary>So many alcoves are there even if the player has less to show.</summary>
    const int Fewest = 4;

    readonly List<DecorationTile> tiles = [];

    /// <param name="icon">What is drawn into an alcove that is still empty.</param>
    /// <param name="tapped">Called with the one that was tapped.</param>
    public DecorationWall(IReadOnlyList<string> owned, string icon, Action<string> tapped)
    {
        Margin = 100;
        var texts = new Decorations_Data();
        for (int i = 0; i < Math.Max(Fewest, owned.Count); i++)
        {
            (float X, float Y) place = (556 - i % 2 * 524, 36 + i / 2 * 668);
            if (owned.ElementAtOrDefault(i) is string name)
                tiles.Add(Content.Add(new DecorationTile(name, texts.TitleOf(name)) { At = place, Clicked = () => tapped(name) }));
            else
                Content.Add(new Picture("alcoves/tall-dark") { At = place })
                    .Add(new Picture($"icons-pale/{icon}") { Size = (190, 190), Middle = (250, 320), Opacity = .16f });
        }
    }

    /// <summary>The one in use.</summary>
    public string? Current
    {
        get;
        set
        {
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

        protected override void Prepare(Textures textures) => _ = (textures["alcoves/tall-golden"], textures["alcoves/tall-lit"]);
    }
}
