namespace Fortress.Game;

/// <summary>Leads on from a page that tells of something great. It comes when all has been told.</summary>
public sealed class ContinueButton : MainButton
{
    static int shown;

    public ContinueButton(float y) : base(Labels.Game.Continue, Tone.Green, 500, 160, 92)
    {
        (At, Active, Always) = ((290, y), false, true);
        Add(new Presence());
    }

    /// <summary>Whether one waits for the player, who only stays to look.</summary>
    public static bool IsThere => shown > 0;

    public void Come()
    {
        Active = true;
        this.Land(.6f, .25f);
    }

    sealed class Presence : Component
    {
        protected override void SwitchedOn() => shown++;

        protected override void SwitchedOff() => shown--;
    }
}
