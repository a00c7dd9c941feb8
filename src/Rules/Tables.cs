/*
 * Loads each table from a resource embedded in the assembly, by way of a TableReader, and keeps
 * the result for later calls. A read that throws stores nothing, so the next access tries again.
 */
using System.Text.Json;

namespace Fortress.Rules;

/// <summary>The game's tables. They are part of the program, and each is read when it is first asked for.</summary>
public static class Tables
{
    public static UpgradeTable Upgrade => field ??= Read<UpgradeTable>("upgrade");
    public static ArenaTable Arenas => field ??= Read<ArenaTable>("arenas");
    public static ArenaRewardTable ArenaRewards => field ??= Read<ArenaRewardTable>("arena-rewards");
    public static SeasonTable Season => field ??= Read<SeasonTable>("season");
    public static ChestTable Chests => field ??= Read<ChestTable>("chests");
    public static ShopTable Shop => field ??= Read<ShopTable>("shop");
    public static BadgeTable Badges => field ??= Read<BadgeTable>("badges");
    public static PlayerTable Player => field ??= Read<PlayerTable>("player");

    internal static T Read<T>(string name)
    {
        using Stream table = typeof(Tables).Assembly.GetManifestResourceStream(name)!;
        using JsonDocument json = JsonDocument.Parse(table);
        // The document can be disposed of right after this, because the reader leaves no
        // JsonElement in what it returns.
        return (T)new TableReader().Read(json.RootElement, typeof(T))!;
    }
}
