/*
 * Builds a battle scene from two lists of card codes, for tests that draw it. Build writes the
 * cards into the world's battle data first, then makes the board and last adds a Dealer, which
 * loads the pictures of the slots once it has started.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Gallery;

/// <summary>The board of a battle with the cards that it is given.</summary>
public class BattleField(string[] player, string[] opponent) : Scene
{
    /// <summary>The cards of the picture by which the board was designed.</summary>
    public BattleField() : this(["SAMR", "FRDG", "ZUS", "ELG", "SRN", "MGCN"], ["SNKG", "MNTR", "GRGN", "CYR", "PXRL", "PIRT"])
    {
    }

    public World World { get; } = new(Settings.Read([]));

    public Board Board { get; private set; } = null!;

    protected override void Build()
    {
        GameSceneData data = World.Assets.GameSceneData;
        Deal(data.Player, player);
        Deal(data.Opponent, opponent);
        Board = Add(new Board(World));
        Add(new Dealer(this));
    }

    static void Deal(BattleSide side, string[] codes)
    {
        // Levels run 7, 8, 9 and again. The entries of the side are filled, not made, so it must
        // have at least as many as there are codes.
        for (int i = 0; i < codes.Length; i++)
        {
            (Card card, int level) = (Cards.Find(codes[i])!, 7 + i % 3);
            int Value(string field) => card.ValueAt(card.Stats.First(stat => stat.Field == field), level);
            BattleCard data = side.Cards[i];
            (data.Id, data.Health) = (card.Id(level), Value("health"));
            // The zeros fill up a card with a single power, which becomes power, 0, 0.
            int[] powers = [.. card.Battle.Powers.Select(Value), 0, 0];
            (data.Power, data.Power1, data.Power2) = (powers[0], powers[1], powers[2]);
        }
    }

    /// <summary>Lays the cards on the board.</summary>
    sealed class Dealer(BattleField field) : Component
    {
        /// <summary>
        /// Shared by the loading of the twelve slots, six on each side.
        /// </summary>
        readonly bool[] ready = new bool[12];

        protected override void Started()
        {
            // Started reads the board, so the dealer must be added after Build has set it. Here
            // the cards are found by the id that Deal wrote, level included.
            foreach (BattleSlot slot in field.Board.Slots)
                Run(slot.Load(Cards.Find(slot.Data.Id)!, ready));
        }
    }
}
