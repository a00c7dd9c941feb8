namespace Fortress.Game;

/// <summary>A badge, what earns its next tier, and how far the player has come.</summary>
public sealed class BadgePage : PopUp
{
    const float PanelWidth = 920, PanelHeight = 1290, Centre = PanelWidth / 2;

    readonly string badge, tier;
    readonly int step, last;
    readonly float count;

    /// <param name="badge">Its own name, "AllKilledCards_Badg".</param>
    public BadgePage(string badge, Badgs_Class record) : base(TitleOf(badge, record), PanelWidth, PanelHeight, "window", Tone.Purple)
    {
        (this.badge, tier) = (badge, record.Text(badge) ?? "");
        step = Tables.Badges.Tiers.GetValueOrDefault(tier).Step;
        last = Tables.Badges.Tiers.Values.Where(one => one.Badge == badge).Max(one => one.Step);
        count = record.Float(Achievement?.CountField ?? badge.Replace("_Badg", "_Number"));
    }

    /// <summary>What the player does with a badge that is earned.</summary>
    public required Action Use { get; init; }

    AchievementBadge? Achievement => AchievementOf(badge);

    /// <summary>Years pass by themselves: their badge has nothing to count.</summary>
    bool Counts => badge != "YearsOfPlaying_Badg" && step < last;

    protected override void Build()
    {
        bool complete = step == last;
        // Where nothing is left to count, the badge itself takes the room.
        float field = Counts ? 640 : 800, middle = field / 2 + 68, side = Counts ? 336 : 384;
        string ground = complete ? "legend" : step > 0 ? "blue" : "normal";
        Panel.Add(new Picture($"picture-fields/{ground}") { At = (24, 24), Size = (PanelWidth - 48, field), Grey = step == 0 ? .55f : 0 });
        if (complete)
            Panel.Add(new Picture("podium/sun") { Size = (side * 1.62f, side * 1.62f), Middle = (Centre, middle) });
        if (step > 0)
            Panel.Add(new Picture("lights/warm") { Size = (side * 2.3f, side * 2.3f), Middle = (Centre, middle), Blend = SKBlendMode.Plus, Opacity = .5f });
        Panel.Add(new Badge(side, tier) { Middle = (Centre, middle) });
        string kind = Achievement is null ? Tables.Badges.KindCaptions.Skill : Tables.Badges.KindCaptions.Achievement;
        Panel.Add(new Chip(kind, 282, 60, Palette.Gold, "badges") { At = (Centre - 141, 90) });

        Panel.Add(new Text(complete && badge != "YearsOfPlaying_Badg" ? Tables.Badges.FullText : Description, TextStyle.Label(46))
        {
            At = (60, field + 46),
            Size = (PanelWidth - 120, 150),
            Wraps = true,
        });
        if (Counts)
            AddProgress();
        Panel.Add(new MainButton(Labels.Cards.Use, Tone.Green, 560, 164, 88)
        {
            At = (Centre - 280, PanelHeight - 226),
            Enabled = step > 0,
            Clicked = Use,
        });
        AddStuds();
    }

    protected override void Appear() => this.Pop();

    /// <summary>The next tier waits at the end of the bar.</summary>
    void AddProgress()
    {
        float need = Achievement?.Targets[step] ?? Tables.Badges.Skill.Targets[step];
        PaintedBar bar = Panel.Add(new PaintedBar(Tone.Gold, 690, 76, 50) { At = (162, 888) });
        bar.Label.Value = $"{need}/{count}";
        bar.Show(count / need);
        string next = Achievement?.Tiers[step + 1] ?? $"{badge}{step + 1}";
        Panel.Add(new Picture("lights/warm") { Size = (320, 320), Middle = (134, 922), Opacity = .55f });
        Panel.Add(new Badge(136, next) { Middle = (134, 920) });
    }

    string Description => Achievement?.Description ?? SkillTextsOf(badge).Description;

    static AchievementBadge? AchievementOf(string badge) => Tables.Badges.Achievements.FirstOrDefault(one => one.Name == badge);

    static SkillTexts SkillTextsOf(string badge) =>
        Tables.Badges.SkillBadges.First(one => one.Name == badge).Deck == "attack" ? Tables.Badges.Skill.Attack : Tables.Badges.Skill.Defence;

    static string TitleOf(string badge, Badgs_Class record)
    {
        int step = Tables.Badges.Tiers.GetValueOrDefault(record.Text(badge) ?? "").Step;
        return AchievementOf(badge)?.Titles[step] ?? SkillTextsOf(badge).Titles[step];
    }
}
