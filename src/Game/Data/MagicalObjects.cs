namespace Fortress.Game;

/// <summary>The player's stock of super cards, which become copies of any card of their rarity.</summary>
public sealed class MagicalObjects : Reply
{
    public string? userID { get => Text(); set => Put(value); }
    public string? QuintarID { get => Text(); set => Put(value); }
    public int NormalSuperCards { get => Int(); set => Put(value); }
    public int ScarceSuperCards { get => Int(); set => Put(value); }
    public int EpicSuperCards { get => Int(); set => Put(value); }
    public int LegendarySuperCards { get => Int(); set => Put(value); }

    /// <summary>How many the player has of a kind. A server may tell of less than none.</summary>
    public int this[RarityRules kind] { get => Math.Max(0, Int(kind.SuperCards)); set => Set(kind.SuperCards, value); }

    /// <summary>Whether so many more can be kept.</summary>
    public bool HasRoom(RarityRules kind, int amount) => this[kind] + amount <= kind.SuperCardCap;
}
