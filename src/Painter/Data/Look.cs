using System.Text.Json;

namespace Fortress.Painter.Data;

/// <summary>An icon in its colour before its own ground: a card, a flag, a sticker, a card cover or an avatar.</summary>
public sealed record Look(string Icon, SKColor Tint, SKColor Light, SKColor Dark, string Scene = "")
{
    static readonly JsonElement Looks = Folder.OwnTable("card-icons.json");

    /// <summary>The icon of what a card strikes with.</summary>
    public string Weapon { get; init; } = "";

    /// <summary>By how many degrees that icon must be turned to point upwards.</summary>
    public int WeaponTurn { get; init; }

    /// <summary>A flag, sticker or card cover by its name in the game.</summary>
    public static Look Decoration(string name) => Read(Looks.GetProperty("decorations").GetProperty(name));

    /// <summary>One of the portraits that players choose from, counted from 1.</summary>
    public static Look Avatar(int number) => Read(Looks.GetProperty("avatars").GetProperty($"Avatar{number}"));

    /// <summary>A look as card-icons.json describes it.</summary>
    public static Look Read(JsonElement look)
    {
        JsonElement background = look.GetProperty("background");
        return new Look(
            look.Text("icon"),
            Hex(look.Text("tint")),
            Hex(background[0].GetString()!),
            Hex(background[1].GetString()!),
            look.TryGetProperty("scene", out JsonElement scene) ? scene.GetString()! : "")
        {
            Weapon = look.TryGetProperty("weapon", out JsonElement weapon) ? weapon.GetString()! : "",
            WeaponTurn = look.TryGetProperty("weaponTurn", out JsonElement turn) ? turn.GetInt32() : 0,
        };
    }
}
