namespace Fortress.Game;

/// <summary>All that the card room holds besides the cards: card covers, super cards, flags, stickers and badges, one at a time.</summary>
public sealed class CollectionParts : SceneObject
{
    const float Top = 256, MenuTop = 1744;

    readonly PagePlace[] parts;

    /// <param name="choices">What a tap on a decoration or a badge does.</param>
    public CollectionParts(UseButton_CustomizePage choices, Action<RarityRules> openSuperCards, BadgeNews news)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        parts =
        [
            WallOf(DecorationKind.Covers),
            Part(() => Tables.Upgrade, () => AllSuperCards(openSuperCards)),
            WallOf(DecorationKind.Flags),
            WallOf(DecorationKind.Stickers),
            Part(() => Server_Card_Scenes.BadgsClass, () => new BadgeWall(Server_Card_Scenes.BadgsClass!, choices.ChooseBadge, news.New) { Seen = news.See }),
        ];

        PagePlace WallOf(DecorationKind kind) => Part(kind.List, () =>
        {
            var wall = new DecorationWall(kind, [.. kind.List()!.Owned], choices.ChooseDecoration);
            wall.Add(new Current(kind));
            return wall;
        });
    }

    /// <summary>0 is the first of them; -1 shows none.</summary>
    public void Show(int part)
    {
        for (int i = 0; i < parts.Length; i++)
            parts[i].Active = i == part;
    }

    PagePlace Part(Func<object?> told, Func<SceneObject> make) => Add(new PagePlace(() => new RoomPart(told, () =>
    {
        SceneObject content = make();
        (content.At, content.Size) = ((0, Top), (Stage.CanvasWidth, MenuTop - Top));
        return content;
    })));

    static SceneObject AllSuperCards(Action<RarityRules> open)
    {
        var tiles = new SceneObject();
        foreach ((int place, RarityRules kind) in Tables.Upgrade.Rarities.Index())
            tiles.Add(new SuperCardTile(kind) { At = (552 - place % 2 * 524, 44 + place / 2 * 660), Clicked = () => open(kind) });
        return tiles;
    }

    /// <summary>Marks the decoration that others see, also after another one was saved.</summary>
    sealed class Current(DecorationKind kind) : Component
    {
        protected override void Update() => ((DecorationWall)Object).Current = Server_Card_Scenes.UserClass_CardScenes?.Text(kind.Worn);
    }
}
