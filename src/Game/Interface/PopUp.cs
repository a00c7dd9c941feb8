namespace Fortress.Game;

/// <summary>
/// A panel above the page, which it darkens and shields from taps. It springs up whenever it is switched on;
/// <see cref="Close"/> lets it leave softly before it is off.
/// </summary>
public class PopUp : Control
{
    const float ScrimSeconds = .16f, InSeconds = .24f, OutSeconds = .12f;
    const float Darkness = .6f;

    static readonly Ease Spring = Ease.OutBackBy(1.4f);

    readonly Scrim scrim;
    bool leaves;

    /// <param name="title">Stands on the ribbon over its upper edge; without one there is no ribbon.</param>
    /// <param name="panel">Which of the panels it is.</param>
    /// <param name="closes">Whether it has a red button on its upper left corner.</param>
    public PopUp(string title, float width, float height, string panel = "pop-up", bool closes = true)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        scrim = Add(new Scrim { Size = Size });
        Panel = Add(new Picture($"panels/{panel}") { Size = (width, height), Middle = (Width / 2, Height / 2) });
        if (title.Length > 0)
            Panel.Add(new Ribbon(title, Tone.Red, Math.Min(620, width * .64f), 96, 56) { Middle = (width / 2, 8) });
        if (closes)
        {
            IconButton button = Panel.Add(IconButton.Close());
            button.Middle = (18, 18);
            button.Clicked = Close;
        }
        Add(new Appearing());
    }

    /// <summary>What the player sees; put everything in here.</summary>
    public SceneObject Panel { get; }

    /// <summary>Called when it has been closed, by the player or by <see cref="Close"/>.</summary>
    public Action? Closed { get; set; }

    public void Open() => Active = true;

    public void Close()
    {
        if (!Shown || leaves)
            return;
        leaves = true;
        scrim.FadeTo(0, OutSeconds);
        Panel.ScaleTo(.92f, OutSeconds, Ease.InQuad);
        Panel.FadeTo(0, OutSeconds, Ease.InQuad).Then(() =>
        {
            Active = false;
            Closed?.Invoke();
        });
    }

    void Appear()
    {
        leaves = false;
        (scrim.Opacity, Panel.Opacity, Panel.Scale) = (0, 0, .82f);
        scrim.FadeTo(1, ScrimSeconds);
        Panel.FadeTo(1, InSeconds / 3);
        Panel.ScaleTo(1, InSeconds, Spring);
    }

    sealed class Appearing : Component
    {
        protected override void SwitchedOn() => ((PopUp)Object).Appear();
    }

    /// <summary>The night over the page behind.</summary>
    sealed class Scrim : SceneObject
    {
        readonly SKPaint paint = new();

        protected override void Draw(SKCanvas canvas, float opacity)
        {
            paint.Color = Palette.Night.WithAlpha((byte)(255 * Darkness * opacity));
            canvas.DrawRect(Box, paint);
        }
    }
}
