namespace Fortress.Game;

/// <summary>What pages say of flags, stickers, card covers and badges, by the names under which the server sends them.</summary>
/// <remarks>
/// KingPalace_FlagTitleName, KingPalace_FlagComment; AllKilledCards_Badg2_Title, AllKilledCards_Badg_Description and
/// AllKilledCards_Badg2_MissionNumberTarget, the count that earns the tier.
/// </remarks>
public sealed class Decorations_Data : KeyedRecord
{
    static BadgeTable Table => Tables.Badges;

    /// <summary>A decoration that only a newer game knows asks the player to update this one.</summary>
    public string TitleOf(string decoration) => Text(decoration + "TitleName") ?? Table.Decorations.Unknown.Title;
    public string CommentOn(string decoration) => Text(decoration + "Comment") ?? Table.Decorations.Unknown.Comment;

    protected internal override IEnumerable<Field> Families() =>
    [
        .. Table.Decorations.All.SelectMany(TextsOf),
        .. Table.Achievements.SelectMany(TextsOf),
        .. TextsOf("BattleWonWithBDCards_Badg", Table.Skill.Attack),
        .. TextsOf("BattleWonWithFDCards_Badg", Table.Skill.Defence),
        .. from target in Table.Skill.Targets.Index()
           select Field.Float($"BattleWon_Badg{target.Index + 1}_MissionNumberTarget", target.Item),
        Field.Text("Full_BadgeTitle", Table.FullText),
        Field.Text("FlagType", Table.Decorations.KindCaptions.Flag),
        Field.Text("FlagStickers_Type", Table.Decorations.KindCaptions.FlagSticker),
        Field.Text("CoverCards_Type", Table.Decorations.KindCaptions.CardCover),
        Field.Text("Badges_Type", Table.Decorations.KindCaptions.Badge),
    ];

    static IEnumerable<Field> TextsOf(Decoration decoration) =>
        [Field.Text(decoration.Name + "TitleName", decoration.Title), Field.Text(decoration.Name + "Comment", decoration.Comment)];

    /// <summary>Years pass by themselves: their badge shows no target.</summary>
    static IEnumerable<Field> TextsOf(AchievementBadge badge)
    {
        bool years = badge.Name == "YearsOfPlaying_Badg";
        return
        [
            Field.Text(years ? "YearOfPlaying_Badg_Description" : badge.Name + "_Description", badge.Description),
            .. badge.Tiers.Zip(badge.Titles, (tier, title) => Field.Text(tier + "_Title", title)),
            .. from earned in years ? [] : badge.Tiers.Skip(1).Zip(badge.Targets)
               select Field.Float(earned.First + "_MissionNumberTarget", earned.Second),
        ];
    }

    static IEnumerable<Field> TextsOf(string badge, BadgeTexts texts) =>
    [
        Field.Text(badge + "_Description", texts.Description),
        .. texts.Titles.Select((title, tier) => Field.Text($"{badge}{tier}_Title", title)),
    ];
}
