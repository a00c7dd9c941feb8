namespace Fortress.Game;

/// <summary>Leads on from a page that tells of something great. It comes when all has been told.</summary>
public sealed class ContinueButton : MainButton
{
    public ContinueButton(float y) : base(Labels.Game.Continue, Tone.Green, 500, 160, 92)
    {
        (At, Active, Always) = ((290, y), false, true);
    }

    public void Come()
    {
        Active = true;
        this.Land(.6f, .25f);
    }
}
