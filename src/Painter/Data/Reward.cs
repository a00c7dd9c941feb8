using System.Text.Json;

namespace Fortress.Painter.Data;

/// <summary>What can be won on a track.</summary>
public enum RewardKind { Coins, Gems, SuperCards, Chest, Flag, Sticker }

/// <summary>One reward of a track. From is the step or the number of cups that it takes.</summary>
public sealed record Reward(RewardKind Kind, Rarity? Rarity, string Decoration, int Amount, int From)
{
    /// <summary>The rewards of a season, by step; the free row or the one of the ticket.</summary>
    public static Dictionary<int, Reward> OfSeason(string row) => Folder.Table("season.json").GetProperty("rewards").EnumerateArray()
        .Where(reward => reward.Text("row") == row)
        .Select(reward => Read(reward, reward.Text("type"), reward.Text("name"), "value", "step"))
        .ToDictionary(reward => reward.From);

    /// <summary>The four rewards of an arena, by cups.</summary>
    public static Reward[] OfArena(int arena) => [.. Folder.Table("arena-rewards.json").GetProperty("rewards").EnumerateArray()
        .Where(reward => reward.GetProperty("arena").GetInt32() == arena)
        .Select(reward => Read(reward, reward.Text("what"), "", "amount", "cups"))];

    static Reward Read(JsonElement reward, string type, string decoration, string amount, string from)
    {
        RewardKind kind = type switch
        {
            "coin" or "Coin_RW" => RewardKind.Coins,
            "gem" or "Gem_RW" => RewardKind.Gems,
            "Flag" => RewardKind.Flag,
            "FlagSticker" => RewardKind.Sticker,
            _ when type.EndsWith("Chest") => RewardKind.Chest,
            _ => RewardKind.SuperCards,
        };
        // The tables write rarities in different ways, but always with the same first letter.
        Rarity? rarity = kind is RewardKind.Chest or RewardKind.SuperCards
            ? Rarity.All.Single(rarity => rarity.Name[0] == type[0])
            : null;
        return new Reward(kind, rarity, decoration, reward.GetProperty(amount).GetInt32(), reward.GetProperty(from).GetInt32());
    }
}
