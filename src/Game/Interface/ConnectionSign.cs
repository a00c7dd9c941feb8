/*
 * Stays hidden until its owner sets Active. One component fades the plug in and out by the stage's
 * clock; the other pops the whole sign when the stage's hand reports a tap in vain.
 */
namespace Fortress.Game;

/// <summary>Blinks while the server's answers are missing, and answers for every button that does nothing meanwhile.</summary>
public sealed class ConnectionSign : SceneObject
{
    public ConnectionSign()
    {
        Size = (124, 76);
        Active = false;
        Add(new Picture("pills/chip") { Size = Size });
        Picture plug = Add(new Picture("icons-flat/connectionLost") { Size = (64, 64), Middle = (Width / 2, Height / 2), Tint = Palette.Error });
        plug.Add(new Blinking());
        Add(new Answering());
    }

    sealed class Answering : Component
    {
        protected override void SwitchedOn() => Stage.Hand.TappedInVain += Answer;

        /// <summary>
        /// Takes off what SwitchedOn hung up, so a switched-off sign gets no more taps.
        /// </summary>
        protected override void SwitchedOff() => Stage.Hand.TappedInVain -= Answer;

        void Answer(Button _) => Object.Pop(1.4f);
    }

    sealed class Blinking : Component
    {
        /// <summary>
        /// Swings between .3 and 1, about once a second.
        /// </summary>
        protected override void Update() => Object.Opacity = .65f + .35f * MathF.Sin((float)Stage.Clock.Now * 6);
    }
}
