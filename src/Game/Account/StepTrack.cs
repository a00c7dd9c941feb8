/*
 * Draws the row of steps anew whenever the way or the current step changes: first the ticks
 * between the steps, then discs, numbers and names. Step 0 stands at the right, and the others
 * follow to the left.
 */
namespace Fortress.Game;

/// <summary>How far the player has come on a way to an account: from the right, a tick for each step that is done.</summary>
public sealed class StepTrack : SceneObject
{
    const float Apart = 290;

    (AccountWay Way, int Now)? shown;

    public void Show(AccountWay way, int now)
    {
        // Calling again with the same state costs nothing and leaves a running animation alone.
        if (shown == (way, now))
            return;
        // False at the first showing and after a change of way, so that only real progress is
        // animated.
        bool goesOn = shown?.Way == way && now > shown?.Now;
        shown = (way, now);
        Clear();
        // Centres the row: three steps span 580, so the first stands 290 right of the middle.
        float right = (AccountWindow.PanelSize.Width + (way.Steps.Length - 1) * Apart) / 2;
        for (int i = 0; i + 1 < way.Steps.Length; i++)
            Add(new Picture(i < now ? "sign-in/way-done" : "sign-in/way-next") { Middle = (right - (i + .5f) * Apart, 0) });
        for (int i = 0; i < way.Steps.Length; i++)
        {
            (string disc, float size, SKColor colour) = i < now ? ("marks/tick", 72, Palette.Gain)
                : i == now ? ("sign-in/step-now", 76, Palette.Gold) : ("sign-in/step-next", 60, Palette.SecondText);
            Picture mark = Add(new Picture(disc) { Size = (size, size), Middle = (right - i * Apart, 0) });
            if (i >= now)
                mark.Add(new Text($"{i + 1}", i == now ? TextStyle.Number(46, 4) with { Edge = Tone.Gold.Ink } : TextStyle.Number(34, 0) with { Colour = colour }) { Size = mark.Size });
            Add(new Text(way.Steps[i], TextStyle.Label(32, 2) with { Colour = colour }) { At = (right - i * Apart, 67) });
            // Only the step finished last lands, even if several were passed at once.
            if (goesOn && i == now - 1)
                mark.Land();
        }
    }
}
