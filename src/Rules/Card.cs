using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>BD cards attack from the player's battle deck, FD cards defend the fortress.</summary>
public enum Deck { BD, FD }

public static class DeckPlaces
{
    /// <summary>How names end that belong to a place of a deck: "BD" for the first, then "BD1" to "BD5".</summary>
    public static string Place(this Deck deck, int place) => place == 0 ? $"{deck}" : $"{deck}{place}";
}

/// <summary>In the order in which screens show them, which is also their worth.</summary>
public enum Rarity { Normal, Epic, Scarce, Legend }

/// <summary>One card: who it is and everything in which it differs from the others.</summary>
/// <param name="Index">Place in the card grid, over both decks.</param>
/// <param name="Code">Begins the names of the card's values and ids ("STRhealth", "STRCard2").</param>
/// <param name="Starter">Owned from the first day; grows by the bands that all starters share.</param>
public sealed record Card(int Index, string Name, string Code, Deck Deck, Rarity Rarity, bool Starter)
{
    /// <summary>Stands in place of the id of a card that the player doesn't own.</summary>
    public const string Unearned = "Unearned";

    readonly string[] ids = [.. Enumerable.Range(1, Levels.Highest).Select(level => $"{Code}Card{level}")];

    /// <summary>The name as console messages write it.</summary>
    public string MessageName { get => field ?? Name; init; }
    public required string NameFa { get; init; }
    public required string TypeFa { get; init; }
    public required string DescFa { get; init; }

    /// <summary>The values as the level-up page lists them: health, first power, and up to two more.</summary>
    public required ImmutableArray<StatLine> Lines { get; init; }
    /// <summary>Endings of the card's values in the order in which the server sends them.</summary>
    public required ImmutableArray<string> Fields { get; init; }
    public required BattleLook Battle { get; init; }
    public required CardAction Action { get; init; }

    /// <summary>The id without a level, as decks hold it: "STRCard".</summary>
    public string BaseId { get; } = Code + "Card";
    /// <summary>The value that holds the card's id, by which rewards name the card: "STRcard".</summary>
    public string Key { get; } = Code + "card";
    /// <summary>The value that counts the spare copies: "STRcardAmount".</summary>
    public string AmountKey { get; } = Code + "cardAmount";

    /// <summary>"STRCard2" for level 2.</summary>
    public string Id(int level) => ids[level - 1];

    /// <summary>The level that an id stands for; 0 for a card not owned and for any text that is no id of this card.</summary>
    public int LevelOf(string? id) => Array.IndexOf(ids, id) + 1;

    /// <summary>Every value that grows with the level.</summary>
    public IEnumerable<Stat> Stats =>
        Lines.SelectMany<StatLine, Stat>(line => line.RangeFrom is { } from ? [line, from] : [line]);

    /// <summary>The value of a stat at a level, all increases on the way added up.</summary>
    public int ValueAt(Stat stat, int level) =>
        stat.Level1 + Enumerable.Range(2, level - 1).Sum(reached => Increments.At(this, stat, reached));

    // There is one object per card, so nobody needs to compare their texts.
    public bool Equals(Card? other) => ReferenceEquals(this, other);
    public override int GetHashCode() => Index;
    public override string ToString() => Name;
}

/// <summary>One value of a card that grows with the level.</summary>
/// <param name="Field">Ending of the value's name: "health" in "STRhealth".</param>
/// <param name="Column">The column of the increments that raises it.</param>
public record Stat(string Field, int Level1, string? Column = null)
{
    /// <summary>Where the text with the level-1 value has another name than the usual one.</summary>
    public string? Level1Field { get; init; }
    /// <summary>The name of the text that shows the level-1 value to players without the card.</summary>
    public string Level1Name(Card card) => Level1Field ?? card.Name + (Field == "health" ? "HealthLV1" : "PowerLV1");
    /// <summary>Grows, and is shown to grow, only on reaching an even level.</summary>
    public bool EvenLevelsOnly { get; init; }
}

/// <summary>A line of a card's information and level-up pages.</summary>
public sealed record StatLine(string Field, int Level1, string? Column = null) : Stat(Field, Level1, Column)
{
    /// <summary>The red x1, x2, x3 or x5 before the number; pages of cards not owned may show another.</summary>
    public string? Marker { get; init; }
    public string? MarkerNotOwned { get => field ?? Marker; init; }
    public string? Icon { get; init; }
    public string? InfoIcon { get => field ?? Icon; init; }
    public string? Title { get; init; }
    /// <summary>A second value on the same line, shown first and joined by "-".</summary>
    public Stat? RangeFrom { get; init; }
    /// <summary>The values on it in the order in which they are shown.</summary>
    public IEnumerable<Stat> Values => RangeFrom is { } from ? [from, this] : [this];
}

/// <summary>How the battle board shows a card's powers.</summary>
/// <param name="Powers">The card's values that the battle knows as Power, Power1 and Power2.</param>
/// <param name="PowerLines">How many of them the board writes.</param>
/// <param name="HitSound">Without one the sound of the blow before is heard again.</param>
public sealed record BattleLook(ImmutableArray<string> Powers, int PowerLines, bool HitSound)
{
    public ImmutableArray<PowerMarker> Markers { get; init; } = [];
}

public sealed record PowerMarker(int Element, string Picture);

/// <summary>What happens when a card strikes.</summary>
/// <param name="Manner">strike, projectile, swarm, hail, beam, blast, spell or wave.</param>
/// <param name="Blaze">The colours of its fire: fire, ice, venom, magic, steel, gold, blood or rose.</param>
/// <param name="Impact">Kind of effect on the card that is hit, where it has its own.</param>
/// <param name="Grows">
/// health or power: what rises each time the turn passes to the defence, as long as the card lives, by as many percent as its second power says.
/// </param>
public sealed record CardAction(ImmutableArray<Hit> Hits, string Manner, string Blaze, string? Impact = null, string? Grows = null);

/// <summary>A blow: which damage rule, and whom it is aimed at.</summary>
/// <param name="Place">
/// target, neighbour, column (the card with the same place in the other row), rowMates (the two others of its row, one hit
/// each) or self.
/// </param>
public sealed record Hit(string Damage, string Place);
