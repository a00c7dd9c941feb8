namespace Fortress.Game;

/// <summary>The battle ground with the places of the twelve cards: six of the opponent above, six of the player below.</summary>
public sealed class Board : SceneObject
{
    static readonly float[] Columns = [102, 415, 728];
    static readonly float[] Rows = [122, 486, 1020, 1384];

    public Board(World world)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        GameSceneData data = world.Assets.GameSceneData;
        Ground = Add(new Picture("grounds/battle"));
        Rail = Add(new SceneObject { Name = "Rail", Size = Size });
        Opponent = [.. Enumerable.Range(1, 6).Select(number => Lay(Party.OPP, number, data.Opponent))];
        Player = [.. Enumerable.Range(1, 6).Select(number => Lay(Party.PLY, number, data.Player))];
        Slots = [.. Player, .. Opponent];
        Add(new LightAroundCards(this));
    }

    /// <summary>The place of the battle: one of "arenas-battle/01" to "25".</summary>
    public Picture Ground { get; }

    /// <summary>For what lies between ground and cards, so that cards and missiles pass above it: rail, clock, name plates.</summary>
    public SceneObject Rail { get; }

    /// <summary>In the order of their numbers.</summary>
    public IReadOnlyList<BattleSlot> Player { get; }

    /// <inheritdoc cref="Player"/>
    public IReadOnlyList<BattleSlot> Opponent { get; }

    /// <summary>The player's slots, then the opponent's.</summary>
    public IReadOnlyList<BattleSlot> Slots { get; }

    /// <summary>
    /// Who answers the clip events that the board doesn't know, such as "Power_HitCard2toCard5_PLY". Add them before the scene starts.
    /// </summary>
    public List<object> Listeners { get; } = [];

    public BattleSlot this[Party side, int number] => (side == Party.PLY ? Player : Opponent)[number - 1];

    /// <summary>Slot 1 is the first from the right in the row that is further away.</summary>
    BattleSlot Lay(Party side, int number, BattleSide data) =>
        Add(new BattleSlot(side, number, data.Cards[number - 1], Listeners)
        {
            At = (Columns[2 - (number - 1) % 3], Rows[(side == Party.PLY ? 2 : 0) + (number - 1) / 3]),
        });
}
