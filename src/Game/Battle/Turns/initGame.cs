namespace Fortress.Game;

/// <summary>Lays the cards of both sides on the board.</summary>
public sealed class initGame(Board board) : Component
{
    /// <summary>The battle has come and can be laid out.</summary>
    public static bool init_Game;

    readonly bool[] Init_Full = new bool[12];
    bool reported;

    protected override void Update()
    {
        if (Take(ref init_Game))
        {
            foreach (BattleSlot slot in board.Slots)
                LayCard(slot);
        }
        if (!reported && Init_Full.All(ready => ready))
            reported = Server_Game_Scene.Start_Game[0] = true;
    }

    /// <summary>The player attacks, the opponent defends: a card of the other kind is no card here.</summary>
    void LayCard(BattleSlot slot)
    {
        Deck deck = slot.Side == Party.PLY ? Deck.BD : Deck.FD;
        if (Cards.Of(deck).FirstOrDefault(card => card.LevelOf(slot.Data.Id) > 0) is Card card)
            Run(slot.Load(card, Init_Full));
    }
}
