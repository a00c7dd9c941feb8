using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>The season's road of 30 steps: a free reward at each, and a second one for holders of the ticket.</summary>
/// <param name="ShopHighlights">Numbers of the rewards that the shop shows beside the ticket.</param>
public sealed record SeasonTable(
    string NameFa, int LengthDays, int PointsPerStep, int Steps, int TopScore, ImmutableArray<int> ShopHighlights,
    ImmutableArray<SeasonReward> Rewards)
{
    public SeasonReward Reward(int number) => Rewards[number - 1];

    /// <summary>The season score from which a reward can be claimed.</summary>
    public int ScoreFor(int number) => Reward(number).Step * PointsPerStep;

    /// <summary>The step that is being climbed with so many points.</summary>
    public int StepAt(int score) => Math.Min(Steps, score / PointsPerStep + 1);

    /// <summary>Points into that step; all of them at the end of the road.</summary>
    public int PointsAt(int score) => score >= TopScore ? PointsPerStep : score % PointsPerStep;
}

/// <param name="Number">1 to 30 are free, 31 to 60 need the ticket.</param>
/// <param name="Name">Of a flag or a sticker, else empty.</param>
public sealed record SeasonReward(int Number, string Row, int Step, string Type, string Name, int Value)
{
    public bool NeedsTicket => Row == "ticket";

    /// <summary>The rules of its super cards, if it is some: "LGC_SuperCards_RW".</summary>
    public RarityRules? SuperCards => Tables.Upgrade.Rarities.FirstOrDefault(kind => Type == kind.Prefix + "_SuperCards_RW");

    /// <summary>The player's value that it raises, the kind of chest, or the name of the flag or sticker.</summary>
    public string What => Type switch
    {
        "Coin_RW" => "coin",
        "Gem_RW" => "gem",
        "Flag" or "FlagSticker" => Name,
        _ => SuperCards?.SuperCards ?? Type,
    };
}
