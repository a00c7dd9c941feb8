/*
 * Describes the opening state of a battle, which Server_Game_Scene reads from JSON and hands to
 * GameSceneData. Single values are properties; those repeated for sides and slots are declared by
 * name in Families.
 */
namespace Fortress.Game;

/// <summary>A battle as it begins, in the server's words. What belongs to one side ends with "_Player" or "_Opponent".</summary>
public sealed class GameDataClass : KeyedRecord
{
    /// <summary>
    /// Without it savedData throws a JsonException and the battle doesn't begin.
    /// </summary>
    public string? BattleID { get => Text(); set => Put(value); }
    public string? GameMood { get => Text(); set => Put(value); }
    public string? GameTime { get => Text(); set => Put(value); }
    public bool Turn { get => Bool(); set => Put(value); }
    public int TurnNumber { get => Int(); set => Put(value); }
    /// <summary>How many cards each side has lost.</summary>
    public int NumberKilledCard_PLY { get => Int(); set => Put(value); }
    /// <inheritdoc cref="NumberKilledCard_PLY"/>
    public int NumberKilledCard_OPP { get => Int(); set => Put(value); }

    /// <summary>
    /// A side has 13 fields of its own and 7 for each of six slots: 55, or 110 for both.
    /// </summary>
    protected internal override IEnumerable<Field> Families() =>
        from side in new[] { "Player", "Opponent" }
        from field in OfSide.Concat(Enumerable.Range(1, 6).SelectMany(OfSlot))
        select field with { Name = $"{field.Name}_{side}" };

    static IEnumerable<Field> OfSide =>
    [
        .. from name in new[] { "userName", "Avatar", "Flag", "StikerFlag", "BADG1", "BADG2", "BADG3", "CardCover" } select Field.Text(name),
        .. from name in new[] { "level", "cup", "ReceivedCup", "ReceivedCoin" } select Field.Int(name),
        Field.Bool("QuintarTicket"),
    ];

    /// <summary>
    /// In "Power1Card2_Player" the 1 belongs to the power and the 2 to the slot, counted from 1.
    /// </summary>
    static IEnumerable<Field> OfSlot(int slot) =>
    [
        Field.Text($"Card{slot}"),
        .. from name in new[] { "Health", "Power", "Power1", "Power2" } select Field.Int($"{name}Card{slot}"),
        Field.Bool($"UseCard{slot}"),
        Field.Bool($"ExposedCard{slot}"),
    ];
}
