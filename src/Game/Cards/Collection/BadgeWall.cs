namespace Fortress.Game;

/// <summary>All badges of the game in their alcoves, four in a row: first those for achievements, then one for each card.</summary>
public sealed class BadgeWall : ScrollView
{
    const float Step = 262, RowHeight = 306, HeadHeight = 118;

    /// <param name="record">The tier that each badge has reached.</param>
    public BadgeWall(Badgs_Class record, Action<string> tapped)
    {
        // The chosen third of the menu rises over the last row.
        Margin = 100;
        float y = AddPart(Tables.Badges.KindCaptions.Achievement, 20, record, tapped,
            Tables.Badges.Achievements.Select(badge => (badge.Name, TitleOf(badge, record.Text(badge.Name)))));
        AddPart(Tables.Badges.KindCaptions.Skill, y + 24, record, tapped,
            Tables.Badges.SkillBadges.Select(badge => (badge.Name, Cards.Find(badge.Card)!.NameFa)));
    }

    float AddPart(string title, float y, Badgs_Class record, Action<string> tapped, IEnumerable<(string Badge, string Title)> badges)
    {
        Content.Add(new Ribbon(title, Tone.Purple, 460, 80, 46) { Middle = (Stage.CanvasWidth / 2, y + 44) });
        int number = 0;
        foreach ((string badge, string words) in badges)
        {
            Content.Add(new BadgeTile(record.Text(badge), words) { At = (808 - number % 4 * Step, y + HeadHeight + number / 4 * RowHeight) })
                .Clicked = () => tapped(badge);
            number++;
        }
        return y + HeadHeight + (number + 3) / 4 * RowHeight;
    }

    static string TitleOf(AchievementBadge badge, string? tier) => badge.Titles[Math.Max(0, badge.Tiers.IndexOf(tier ?? ""))];

    /// <summary>A badge in the light, or in the dark until it is earned.</summary>
    sealed class BadgeTile : Button
    {
        public BadgeTile(string? tier, string title)
        {
            bool earned = Tables.Badges.Tiers.GetValueOrDefault(tier ?? "").Step > 0;
            Size = (250, 290);
            Add(new Picture(earned ? "alcoves/lit" : "alcoves/dark"));
            Add(new Badge(146, tier) { Middle = (125, 138), Opacity = earned ? 1 : .62f });
            Add(new Text(title, TextStyle.Label(32, 3) with { Colour = earned ? Palette.Text : Palette.SecondText }) { At = (12, 230), Size = (226, 52) });
        }
    }
}
