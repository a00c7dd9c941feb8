using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>The badge wall, and the flags, stickers and card covers that a player can own.</summary>
public sealed record BadgeTable(
    BadgeCaptions KindCaptions, string FullText, ImmutableArray<AchievementBadge> Achievements, SkillRules Skill,
    ImmutableArray<SkillBadge> SkillBadges, Decorations Decorations)
{
    /// <summary>All badges alike: what they are called, and how they are earned.</summary>
    public ImmutableArray<EarnedBadge> All => field.IsDefault ? field =
    [
        .. Achievements.Select(badge => new EarnedBadge(badge.Name, badge.CountField, badge.Tiers, badge.Targets, new(badge.Titles, badge.Description))),
        .. SkillBadges.Select(badge => new EarnedBadge(badge.Name, badge.CountField,
            [.. Enumerable.Range(0, Skill.Targets.Length + 1).Select(step => $"{badge.Name}{step}")], Skill.Targets,
            badge.Deck == "attack" ? Skill.Attack : Skill.Defence, badge.Card)),
    ] : field;

    /// <summary>Badge and step behind each name that the server gives a tier, such as "AllKilledCards_Badg2". Step 0 is not earned.</summary>
    public IReadOnlyDictionary<string, (string Badge, int Step)> Tiers => field ??=
        (from badge in All
         from tier in badge.Tiers.Index()
         select (tier.Item, badge.Name, tier.Index)).ToDictionary(tier => tier.Item, tier => (tier.Name, tier.Index));
}

/// <summary>A badge, and how it is earned.</summary>
/// <param name="Tiers">From not earned to the last.</param>
/// <param name="Targets">The count that each earned tier needs.</param>
/// <param name="Texts">With a title for each tier.</param>
/// <param name="Card">Code of the one with which battles have to be won; null if the badge is for something else.</param>
public sealed record EarnedBadge(
    string Name, string CountField, ImmutableArray<string> Tiers, ImmutableArray<int> Targets, BadgeTexts Texts, string? Card = null)
{
    /// <summary>The step of a tier; 0 is not earned, or known only to a newer game.</summary>
    public int StepOf(string? tier) => Math.Max(0, Tiers.IndexOf(tier ?? ""));

    /// <summary>The step that a count has reached; 0 is not earned.</summary>
    public int StepAt(int count) => Targets.Count(target => count >= target);
}

public sealed record BadgeCaptions(string Achievement, string Skill);

/// <summary>A badge for something done often.</summary>
/// <param name="Name">Also the player's value that holds the tier reached.</param>
/// <param name="RecordPair">Place of tier and count among the badges that the server sends.</param>
/// <param name="CountField">The player's value that counts what was done.</param>
/// <param name="Tiers">From not earned to the last.</param>
/// <param name="Titles">One per tier.</param>
/// <param name="Targets">The count that each earned tier needs.</param>
public sealed record AchievementBadge(
    string Name, int RecordPair, string CountField, ImmutableArray<string> Tiers, ImmutableArray<string> Titles,
    ImmutableArray<int> Targets, string Description);

/// <summary>What the badges for battles won with a card have in common.</summary>
public sealed record SkillRules(ImmutableArray<int> Targets, BadgeTexts Attack, BadgeTexts Defence);

public sealed record BadgeTexts(ImmutableArray<string> Titles, string Description);

/// <summary>A badge for battles won with one card.</summary>
/// <param name="Card">Its code.</param>
public sealed record SkillBadge(string Name, string Card, string Deck)
{
    public string CountField => Name.Replace("_Badg", "_Number");
}

public sealed record Decorations(
    DecorationCaptions KindCaptions, DecorationTexts Unknown, ImmutableArray<Decoration> Flags,
    ImmutableArray<Decoration> FlagStickers, ImmutableArray<Decoration> CardCovers)
{
    public IEnumerable<Decoration> All => [.. Flags, .. FlagStickers, .. CardCovers];

    /// <summary>Null if there is none of this name, or only a newer game knows it.</summary>
    public Decoration? Find(string name) => All.FirstOrDefault(one => one.Name == name);
}

public sealed record DecorationCaptions(string Flag, string FlagSticker, string CardCover, string Badge);

/// <summary>Shown for a decoration that only a newer game knows.</summary>
public sealed record DecorationTexts(string Title, string Comment);

public sealed record Decoration(string Name, string Title, string Comment);
