/*
 * Shows one badge at the tier the player has reached and, while something is left to count, the
 * way to the next. The constructor reads tier and count once, so a record that comes later doesn't
 * change an open page. What Build lays out follows from the step, the place of that tier in the
 * badge's list, and from whether the badge counts at all; only then does it call AddProgress.
 */
namespace Fortress.Game;

/// <summary>A badge, what earns its next tier, and how far the player has come.</summary>
public sealed class BadgePage : PopUp
{
    const float PanelWidth = 920, PanelHeight = 1290, Centre = PanelWidth / 2;

    readonly EarnedBadge badge;
    readonly string? tier;
    readonly int step;
    readonly float count;

    /// <param name="name">Its own, "AllKilledCards_Badg".</param>
    public BadgePage(string name, Badgs_Class record) : this(Tables.Badges.All.First(one => one.Name == name), record)
    {
    }

    BadgePage(EarnedBadge badge, Badgs_Class record)
        : base(badge.Texts.Titles[badge.StepOf(record.Text(badge.Name))], PanelWidth, PanelHeight, "window", Tone.Purple)
    {
        (this.badge, tier, count) = (badge, record.Text(badge.Name), record.Float(badge.CountField));
        // The same number picks the title, the target and the next tier; 0 is a badge not earned
        // yet. The title works it out by itself above, because the base constructor runs before
        // these fields are set.
        step = badge.StepOf(tier);
    }

    /// <summary>What the player does with a badge that is earned.</summary>
    public required Action Use { get; init; }

    bool IsComplete => step == badge.Tiers.Length - 1;

    /// <summary>Years pass by themselves: their badge has nothing to count.</summary>
    bool IsForYears => badge.Name == "YearsOfPlaying_Badg";

    /// <summary>
    /// Guards AddProgress: at the last step, Tiers[step + 1] would lie beyond the end of the list.
    /// </summary>
    bool Counts => !IsForYears && !IsComplete;

    protected override void Build()
    {
        // Where nothing is left to count, the badge itself takes the room.
        float field = Counts ? 640 : 800, middle = field / 2 + 68, side = Counts ? 336 : 384;
        string ground = IsComplete ? "legend" : step > 0 ? "blue" : "normal";
        Panel.Add(new Picture($"picture-fields/{ground}") { At = (24, 24), Size = (PanelWidth - 48, field), Grey = step == 0 ? .55f : 0 });
        if (IsComplete)
            Panel.Add(new Picture("podium/sun") { Size = (side * 1.62f, side * 1.62f), Middle = (Centre, middle) });
        if (step > 0)
            Panel.Add(new Picture("lights/warm") { Size = (side * 2.3f, side * 2.3f), Middle = (Centre, middle), Blend = SKBlendMode.Plus, Opacity = .5f });
        Panel.Add(new Badge(side, tier) { Middle = (Centre, middle) });
        (string kind, float width) = badge.Card is string card
            ? ($"{Tables.Badges.KindCaptions.Skill}: {Cards.Find(card)!.NameFa}", 480)
            : (Tables.Badges.KindCaptions.Achievement, 282);
        Panel.Add(new Chip(kind, width, 60, Palette.Gold, "badges") { At = (Centre - width / 2, 90) });

        // A complete badge gets the closing text that all share, but the one for years keeps its
        // own description even at its last tier.
        Panel.Add(new Text(IsComplete && !IsForYears ? Tables.Badges.FullText : badge.Texts.Description, TextStyle.Label(46))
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
        // With a target of 50 and a count of 20 the label reads 50/20, target first, and the bar
        // is given 20 / 50 = 0.4.
        float need = badge.Targets[step];
        PaintedBar bar = Panel.Add(new PaintedBar(Tone.Gold, 690, 76, 50) { At = (162, 888) });
        bar.Label.Value = $"{need}/{count}";
        bar.Show(count / need);
        Panel.Add(new Picture("lights/warm") { Size = (320, 320), Middle = (134, 922), Opacity = .55f });
        Panel.Add(new Badge(136, badge.Tiers[step + 1]) { Middle = (134, 920) });
    }
}
