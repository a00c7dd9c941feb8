namespace Fortress.Rules;

/// <summary>What a place for chests holds: the kind of the chest and the arena in which it was won, written "EpicChestCup12".</summary>
/// <param name="Arena">Null if the game has no such arena.</param>
public sealed record ChestName(ChestKind Kind, int? Arena)
{
    const string Between = "Cup";

    /// <summary>The chest of a name, of which the kind alone is enough; null where it names none, as "Fullchest" does.</summary>
    public static ChestName? Read(string? name)
    {
        string[] parts = name?.Split(Between) ?? [];
        return Tables.Chests.Kinds.FirstOrDefault(kind => kind.Kind == parts.FirstOrDefault()) is not ChestKind kind
            ? null
            : new ChestName(kind, Tables.Arenas.Arenas.FirstOrDefault(arena => $"{arena.Number}" == parts.ElementAtOrDefault(1))?.Number);
    }

    public override string ToString() => $"{Kind.Kind}{Between}{Arena}";
}
