namespace Fortress.Game;

/// <summary>Lies over card room and shop until the server has told all that they show. Mostly that is too soon to be seen.</summary>
public sealed class RoomLoadPage : Control
{
    const float BeforeBar = .5f;

    readonly SceneObject waiting;

    /// <param name="icon">Of the room.</param>
    public RoomLoadPage(string icon)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        waiting = Add(new Scrim { Size = Size, Opacity = 0 });
        waiting.Add(new Picture($"icons-gold/{icon}") { Size = (180, 180), Middle = (540, 860) });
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
            ((RoomLoadPage)Object).waiting.FadeTo(1, .2f);
        }
    }
}
