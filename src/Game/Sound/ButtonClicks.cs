namespace Fortress.Game.Sound;

/// <summary>Each button clicks when it is touched. Cards in a battle have sounds of their own.</summary>
sealed class ButtonClicks(SoundPlayer click) : Component
{
    protected override void SwitchedOn() => Stage.Hand.Touched += Click;

    protected override void SwitchedOff() => Stage.Hand.Touched -= Click;

    void Click(Control? touched)
    {
        if (touched is Button { Enabled: true } and not BattleSlot)
            click.Play();
    }
}
