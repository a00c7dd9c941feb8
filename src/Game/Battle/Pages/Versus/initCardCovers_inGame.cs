/*
 * Waits each frame for the data of a battle, then dresses the slots on the board and the covers on
 * the page before it, once for each data object.
 */
namespace Fortress.Game;

/// <summary>Dresses the backs of all cards in the covers that both players have chosen.</summary>
public sealed class initCardCovers_inGame(Board board, VersusPage page) : Component
{
    GameDataClass? dressed;

    protected override void Update()
    {
        if (Server_Game_Scene.Game_DataClass is not GameDataClass battle || battle == dressed)
            return;
        dressed = battle;
        Initialize_CardCover(battle.Text("CardCover_Player"), board.Player, page.Player);
        Initialize_CardCover(battle.Text("CardCover_Opponent"), board.Opponent, page.Opponent);
    }

    /// <summary>
    /// The page takes the cover by name alone, while the slots also need the deck, BD for the
    /// player and FD for the opponent.
    /// </summary>
    static void Initialize_CardCover(string? name, IEnumerable<BattleSlot> slots, VersusSide side)
    {
        side.CardCover = PictureOf.CardCover(name);
        foreach (BattleSlot slot in slots)
            slot.Cover = PictureOf.CardCover(name, slot.Side == Party.PLY ? Deck.BD : Deck.FD);
    }
}
