namespace Fortress.Game;

/// <summary>Leads the tutorial on, where the player has only been told something, and then hides the button that it belongs to.</summary>
public sealed class Tutorial_NextButton : Component
{
    static readonly int[] StepsToRead = [1, 3, 4, 5, 10, 11, 12, 13, 14];

    protected override void Created()
    {
        var button = (Button)Object;
        (button.Clicked, button.Always) = (NextStep, true);
    }

    void NextStep()
    {
        if (StepsToRead.Contains(Server.TutorialStep))
            Server.TutorialStep++;
        Object.Active = false;
    }
}
