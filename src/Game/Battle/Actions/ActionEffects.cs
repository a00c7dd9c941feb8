namespace Fortress.Game;

/// <summary>What one sees and hears while the card in a slot acts, as the events of its clips name it.</summary>
public sealed class ActionEffects(BattleSlot slot, Board board, SoundPlayer rising) : Component, IAnswerEvents
{
    public Action? AnswerTo(string name)
    {
        if (name == $"{slot.Name}_StarterActionSound")
            return rising.Play;
        if (name == $"{slot.Name}Hit_Sound")
            return slot.HitSound.Play;
        return slot.Card is Card card ? AnswerAtTarget(name, card) : null;
    }

    /// <summary>The light around the acting card goes out.</summary>
    public void CardCoolsDown() => slot.Acts = false;

    /// <summary>The card in this slot has no health left.</summary>
    public void CardCracks()
    {
        slot.Crack();
        board.Effects.ShowCrack(slot.Heart);
    }

    /// <summary>The card in this slot has died.</summary>
    public void CardBreaks()
    {
        slot.Break();
        board.DeathSound.Side = Board.HeardFrom(slot.Number);
        board.DeathSound.Play();
        board.Effects.ShowDeath(slot.Heart);
        board.Quake();
    }

    Action? AnswerAtTarget(string name, Card card)
    {
        foreach (BattleSlot target in board.Facing(slot.Side))
        {
            if (name == ActionClips.Throws(card, target.Number))
                return () => board.Effects.Throw(card, slot.Heart, target.Heart);
            if (name == ActionClips.Bursts(card, target.Number))
                return () => Hit(card, target);
        }
        return null;
    }

    void Hit(Card card, BattleSlot target)
    {
        board.Effects.Strike(card, target.Heart);
        if (Manner.Of(card).Quakes)
            board.Quake();
        if (card.Action.Impact == "whirlwind")
            target.Spin();
    }
}
