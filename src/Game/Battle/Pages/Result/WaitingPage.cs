namespace Fortress.Game;

/// <summary>
/// Lies over the board between the last blow and the result. It can't be seen while the end of the battle is still shown, only when
/// the result is late.
/// </summary>
public sealed class WaitingPage : Control
{
    const float LateAfter = 4.5f;

    readonly Picture glass;

    public WaitingPage()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        Add(new Picture("lights/round") { Size = (2600, 1700), Middle = (540, 940), Tint = Palette.Night });
        glass = Add(new Picture("battle/hourglass") { Size = (138, 180), Middle = (540, 850) });
        Add(new Text(Labels.Game.Waiting, TextStyle.Title(62, 5)) { At = (540, 1020) });
        Add(new Waiting());
    }

    sealed class Waiting : Component
    {
        protected override void SwitchedOn()
        {
            Object.Opacity = 0;
            Object.FadeTo(1, .3f).After(LateAfter);
            Run(TurnGlass());
        }

        IEnumerable<Wait> TurnGlass()
        {
            Picture glass = ((WaitingPage)Object).glass;
            while (true)
            {
                glass.Turn = 0;
                glass.TurnTo(180, .5f, Ease.InOutCubic);
                yield return Seconds(1.4f);
            }
        }
    }
}
