using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>Player levels, what a new player starts with, and the other players of this world.</summary>
/// <param name="ExperienceToLeave">The experience that leaves each level, from the first; 0 for the highest.</param>
public sealed record PlayerTable(
    ImmutableArray<int> ExperienceToLeave, NewPlayer Start, TutorialBattle TutorialBattle, OtherPlayers OtherPlayers)
{
    public int HighestLevel => ExperienceToLeave.Length;

    /// <summary>The level that experience leads to, and what is left of it there.</summary>
    public (int Level, float Left) Rise(int level, float experience)
    {
        for (; level > 0 && level < HighestLevel && experience >= ExperienceToLeave[level - 1]; level++)
            experience -= ExperienceToLeave[level - 1];
        return (level, experience);
    }
}

/// <summary>A new player's belongings, beside the twelve starter cards at level 1.</summary>
/// <param name="Copies">Spare copies by card code. With those of the first chest they pay the upgrade that the tutorial shows.</param>
/// <param name="AttackDeck">Base ids; an empty slot is filled in the tutorial.</param>
public sealed record NewPlayer(
    string UserName, int Coins, int Gems, string Avatar, string Flag, string FlagSticker, string CardCover,
    Dictionary<string, int> Copies, ImmutableArray<string> AttackDeck, ImmutableArray<string> DefenceDeck);

/// <summary>The first battle, which the player wins whatever happens.</summary>
/// <param name="Cards">Card ids of the six defenders.</param>
/// <param name="HealthPercent">What is left of their health.</param>
public sealed record TutorialBattle(
    string Opponent, int Cup, int Level, ImmutableArray<string> Cards, int HealthPercent);

/// <summary>Names for leaderboards, opponents and reports, the strongest first.</summary>
public sealed record OtherPlayers(int FirstCups, int CupStep, ImmutableArray<string> Names);
