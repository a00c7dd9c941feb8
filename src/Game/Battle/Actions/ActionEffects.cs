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
        // "Doctor_ProjectileEffect3" sets out for slot 3, "Doctor_ToOPP3_EXPLS" bursts there.
        if (name.Contains("_ProjectileEffect"))
            return () => board.Effects.Throw(slot.Card!, slot.Heart, Target(name[^1]).Heart);
        if (name.EndsWith("_EXPLS"))
            return () => Hit(Target(name[^7]));
        return null;
    }

    /// <summary>The light around the acting card goes out.</summary>
    public void CardCoolsDown() => slot.Acts = false;

    /// <summary>The card in this slot has died.</summary>
    public void CardFalls()
    {
        board.DeathSound.Play();
        board.Effects.ShowDeath(slot.Heart);
        board.Quake();
    }

    BattleSlot Target(char number) => board[slot.Side == Party.PLY ? Party.OPP : Party.PLY, number - '0'];

    void Hit(BattleSlot target)
    {
        board.Effects.Strike(slot.Card!, target.Heart);
        if (Look.Of(slot.Card!).Quakes)
            board.Quake();
        if (slot.Card!.Action.Impact == "whirlwind")
            target.Spin();
    }
}
