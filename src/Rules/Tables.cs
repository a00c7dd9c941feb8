using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Fortress.Rules;

/// <summary>The game's tables. They are part of the program, and each is read when it is first asked for.</summary>
public static class Tables
{
    public static UpgradeTable Upgrade => field ??= Read("upgrade", TableTypes.Default.UpgradeTable);
    public static ArenaTable Arenas => field ??= Read("arenas", TableTypes.Default.ArenaTable);
    public static ArenaRewardTable ArenaRewards => field ??= Read("arena-rewards", TableTypes.Default.ArenaRewardTable);
    public static SeasonTable Season => field ??= Read("season", TableTypes.Default.SeasonTable);
    public static ChestTable Chests => field ??= Read("chests", TableTypes.Default.ChestTable);
    public static ShopTable Shop => field ??= Read("shop", TableTypes.Default.ShopTable);
    public static BadgeTable Badges => field ??= Read("badges", TableTypes.Default.BadgeTable);
    public static PlayerTable Player => field ??= Read("player", TableTypes.Default.PlayerTable);

    internal static T Read<T>(string name, JsonTypeInfo<T> type)
    {
        using Stream table = typeof(Tables).Assembly.GetManifestResourceStream(name)!;
        return JsonSerializer.Deserialize(table, type)!;
    }
}

[JsonSourceGenerationOptions(
    PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase,
    UseStringEnumConverter = true,
    RespectRequiredConstructorParameters = true,
    GenerationMode = JsonSourceGenerationMode.Metadata)]
[JsonSerializable(typeof(ImmutableArray<Card>))]
[JsonSerializable(typeof(IncrementTable))]
[JsonSerializable(typeof(UpgradeTable))]
[JsonSerializable(typeof(ArenaTable))]
[JsonSerializable(typeof(ArenaRewardTable))]
[JsonSerializable(typeof(SeasonTable))]
[JsonSerializable(typeof(ChestTable))]
[JsonSerializable(typeof(ShopTable))]
[JsonSerializable(typeof(BadgeTable))]
[JsonSerializable(typeof(PlayerTable))]
sealed partial class TableTypes : JsonSerializerContext;
