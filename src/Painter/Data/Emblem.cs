using System.Text.Json;

namespace Fortress.Painter.Data;

/// <summary>An icon in its colour before its own ground: a card, a badge, a flag, a sticker or a card cover.</summary>
/// <param name="Icon">Its name in icons.json.</param>
/// <param name="Light">The middle of the ground; <paramref name="Dark"/> its edge.</param>
/// <param name="Scene">The silhouette behind the icon.</param>
public sealed record Emblem(string Icon, SKColor Tint, SKColor Light, SKColor Dark, string Scene = "")
{
    static readonly JsonElement Looks = Folder.OwnTable("card-icons.json");

    /// <summary>The icon of what a card strikes with.</summary>
    public string Weapon { get; init; } = "";

    /// <summary>By how many degrees that icon must be turned to point upwards.</summary>
    public int WeaponTurn { get; init; }

    /// <summary>What is woven into a flag: an SVG path on a cloth that reaches from -50 to 50 and from 0 to 100.</summary>
    public string Pattern { get; init; } = "";

    /// <summary>What players choose from, by name: all flags, or all stickers. "unknown" is what only a newer game shows.</summary>
    /// <param name="kind">What their names end in.</param>
    public static IEnumerable<(string Name, Emblem Emblem)> Decorations(string kind) =>
        All("decorations").Where(one => one.Name.EndsWith(kind, StringComparison.Ordinal)).Append(("unknown", Unknown));

    /// <summary>What is in the middle of every badge, by the badge's name: a sign of what was done, or the card that won.</summary>
    public static IEnumerable<(string Name, Emblem Emblem)> Badges =>
    [
        .. All("achievementBadges"),
        .. Tables.Badges.SkillBadges.Select(badge => (badge.Name, Cards.Find(badge.Card)!.Emblem)),
        ("unknown", Unknown),
    ];

    static Emblem Unknown { get; } = new("locked-chest", Hex("#C8D6FA"), Hex("#4A5A8C"), Hex("#1A2450"));

    static IEnumerable<(string Name, Emblem Emblem)> All(string table) =>
        Looks.GetProperty(table).EnumerateObject().Select(one => (one.Name, Read(one.Value)));

    /// <summary>A look as card-icons.json describes it.</summary>
    public static Emblem Read(JsonElement emblem)
    {
        JsonElement background = emblem.GetProperty("background");
        return new Emblem(
            emblem.Text("icon"),
            Hex(emblem.Text("tint")),
            Hex(background[0].GetString()!),
            Hex(background[1].GetString()!),
            emblem.TryGetProperty("scene", out JsonElement scene) ? scene.GetString()! : "")
        {
            Weapon = emblem.TryGetProperty("weapon", out JsonElement weapon) ? weapon.GetString()! : "",
            Pattern = emblem.TryGetProperty("pattern", out JsonElement pattern) ? pattern.GetString()! : "",
            WeaponTurn = emblem.TryGetProperty("weaponTurn", out JsonElement turn) ? turn.GetInt32() : 0,
        };
    }
}
