namespace Fortress.Painter.Data;

/// <summary>What can be won on a track.</summary>
public enum RewardKind { Coins, Gems, SuperCards, Chest, Flag, Sticker }

/// <summary>One reward of a track. From is the step or the number of cups that it takes.</summary>
public sealed record Reward(RewardKind Kind, Rarity? Rarity, string Decoration, int Amount, int From)
{
    /// <summary>The rewards of a season, by step; the free row or the one of the ticket.</summary>
    public static Dictionary<int, Reward> OfSeason(bool ticket) => Tables.Season.Rewards
        .Where(reward => reward.NeedsTicket == ticket)
        .ToDictionary(reward => reward.Step, reward => Read(reward.Type, reward.Name, reward.Value, reward.Step));

    static Reward Read(string type, string decoration, int amount, int from)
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
            ? Enum.GetValues<Rarity>().Single(rarity => $"{rarity}"[0] == type[0])
            : null;
        return new Reward(kind, rarity, decoration, amount, from);
    }
}
