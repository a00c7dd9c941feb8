namespace Fortress.Game;

/// <summary>Lies over the card room until the server has told about all cards. Mostly that is too soon to be seen.</summary>
public sealed class CardsLoadPage : Control
{
    const float BeforeBar = .5f;

    readonly SceneObject waiting;

    public CardsLoadPage()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        waiting = Add(new Scrim { Size = Size, Opacity = 0 });
        waiting.Add(new Picture("icons-gold/cards") { Size = (180, 180), Middle = (540, 860) });
        Bar = waiting.Add(new PaintedBar(Tone.Gold, 620, 44) { At = (230, 1000) });
        Add(new Patience());
    }

    public Bar Bar { get; }

    sealed class Patience : Component
    {
        protected override void SwitchedOn() => Run(ShowLater());

        IEnumerable<Wait> ShowLater()
        {
            yield return Seconds(BeforeBar);
            ((CardsLoadPage)Object).waiting.FadeTo(1, .2f);
        }
    }
}
