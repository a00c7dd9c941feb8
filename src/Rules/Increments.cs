using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>How much a card's values rise from level to level.</summary>
public static class Increments
{
    static readonly IncrementTable Table = Tables.Read<IncrementTable>("increments");

    /// <summary>What a card's stat gains on reaching a level (2 to 18).</summary>
    public static int At(Card card, Stat stat, int level)
    {
        if (stat.EvenLevelsOnly && level % 2 == 1)
            return 0;
        if (stat.Column is { } column)
            return Table.Cards[card.Code][column][level - 2];
        return Table.Bands[card.Deck][BandOf(card, stat, level)];
    }

    /// <summary>The name of the band by which a starter's stat grows on reaching a level.</summary>
    public static string BandOf(Card starter, Stat stat, int level) =>
        Table.Starters[starter.Code].First(row => level <= row.To).Bands[stat.Field];

    /// <summary>The increases that a deck's starters share.</summary>
    public static IReadOnlyDictionary<string, int> Bands(Deck deck) => Table.Bands[deck];

    /// <summary>A card's increments by column, from the step to level 2 on; starters have none.</summary>
    public static IReadOnlyDictionary<string, ImmutableArray<int>> Columns(Card card) =>
        Table.Cards.GetValueOrDefault(card.Code) ?? [];
}

/// <param name="Cards">By card code and column.</param>
/// <param name="Bands">The increases that starters share, by deck and name.</param>
/// <param name="Starters">By card code: which band each stat takes.</param>
sealed record IncrementTable(
    Dictionary<string, Dictionary<string, ImmutableArray<int>>> Cards,
    Dictionary<Deck, Dictionary<string, int>> Bands,
    Dictionary<string, ImmutableArray<StarterBands>> Starters);

/// <param name="To">The last level reached by these bands. The next ones go on from there.</param>
/// <param name="Bands">Names of bands by the field that they raise.</param>
sealed record StarterBands(int To, Dictionary<string, string> Bands);
