/*
 * A button that locks itself for a while after Rest and shows the seconds left on a chip. Rest
 * only sets the time of release; the nested countdown compares it with the clock at each update,
 * and switches button and chip.
 */
namespace Fortress.Game;

/// <summary>Asks for another code, as soon as the last one has had the time to arrive.</summary>
public sealed class ResendButton : PaintedButton
{
    const int Wait = 60;

    readonly Text words;
    readonly Chip clock;
    double free;

    public ResendButton() : base("buttons", Tone.Blue, 540, 92, .12f)
    {
        words = Face.Add(new Text(Labels.Account.Resend, TextStyle.Title(42, 4) with { Colour = SKColors.White }));
        clock = Face.Add(new Chip("", 190, 58, icon: "clock") { At = (24, (Face.Height - 58) / 2) });
        Add(new Countdown());
    }

    /// <summary>A code has just been sent.</summary>
    public void Rest() => free = Stage!.Clock.Now + Wait;

    protected override void Arrange(Tone tone)
    {
        words.Edge = tone.Ink;
        (words.At, words.Size) = clock.Active ? ((230, 0), (290, Face.Height)) : ((20, 0), (Width - 40, Face.Height));
    }

    sealed class Countdown : Component
    {
        int shown;

        /// <summary>
        /// Brings button and chip up to date at once when it is switched on.
        /// </summary>
        protected override void SwitchedOn() => Update();

        protected override void Update()
        {
            var button = (ResendButton)Object;
            // Rounded up, so that .3 seconds still show as 0:01 and the button opens only when the
            // time is really over.
            int left = (int)Math.Ceiling(button.free - Stage.Clock.Now);
            button.Enabled = left <= 0;
            button.clock.Active = left > 0;
            // The label is written only when the second changes: 60 gives 1:00, 9 gives 0:09.
            if (left != shown)
                button.clock.Label.Value = $"{left / 60}:{left % 60:00}";
            shown = left;
        }
    }
}
