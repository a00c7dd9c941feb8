using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>The 25 battlefields that a player climbs by cups.</summary>
public sealed record ArenaTable(int MaxCups, ImmutableArray<Arena> Arenas)
{
    /// <summary>The arena of a player with so many cups.</summary>
    public Arena At(int cups) => Arenas.LastOrDefault(arena => cups >= arena.CupsFrom) ?? Arenas[0];

    /// <summary>The arena of a player with so many cups; none if the game has no arena for so many.</summary>
    public Arena? Find(int cups) => cups >= 0 && cups <= MaxCups ? At(cups) : null;
}

/// <summary>One battlefield: its look and, for the game server, what a battle there brings.</summary>
/// <param name="Number">1 to 25.</param>
/// <param name="Palette">Sky, ground, accent.</param>
/// <param name="LowestLevel">Of the cards of opponents met here.</param>
/// <param name="NewCards">Codes of the cards that chests and offers start to give here.</param>
public sealed record Arena(
    int Number, int CupsFrom, int CupsTo, string NameFa, ImmutableArray<string> Palette,
    int WinCups, int LoseCups, int WinCoins, int LowestLevel, int HighestLevel, ImmutableArray<string> NewCards);

/// <summary>The 100 rewards on the way up through the arenas.</summary>
public sealed record ArenaRewardTable(ImmutableArray<ArenaReward> Rewards);

/// <param name="Name">"Reward1" to "Reward100", by which it is claimed.</param>
/// <param name="Kind">resource, superCards or chest.</param>
/// <param name="What">The player's value that it raises, or the kind of chest.</param>
public sealed record ArenaReward(string Name, int Arena, int Cups, string Kind, string What, int Amount);
