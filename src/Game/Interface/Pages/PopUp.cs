namespace Fortress.Game;

/// <summary>A panel above the scene, which it darkens. It springs up and leaves softly.</summary>
public abstract class PopUp : Page
{
    const float ScrimSeconds = .16f, InSeconds = .24f, OutSeconds = .12f;

    static readonly Ease Spring = Ease.OutBackBy(1.4f);

    readonly Scrim scrim;
    readonly SceneObject frame;

    /// <param name="title">Stands on the ribbon over its upper edge; without one there is no ribbon.</param>
    /// <param name="panel">Which of the panels it is.</param>
    /// <param name="closes">Whether it has a red button on its upper left corner.</param>
    /// <param name="middle">Where it lies between the upper and the lower edge of the canvas.</param>
    protected PopUp(
        string title, float width, float height, string panel = "pop-up", Tone? ribbon = null, bool closes = true, float middle = Stage.CanvasHeight / 2)
    {
        scrim = Add(new Scrim { Size = Size });
        frame = Add(new Picture($"panels/{panel}") { Size = (width, height), Middle = (Width / 2, middle) });
        Panel = frame.Add(new SceneObject { Size = frame.Size });
        if (title.Length > 0)
            Ribbon = frame.Add(new Ribbon(title, ribbon ?? Tone.Red, Math.Min(620, width * .64f), 112, 62) { Middle = (width / 2, 10) });
        if (closes)
            AddClose(frame, (28, 28));
    }

    /// <summary>What lies under the ribbon and the red button; everything goes in here.</summary>
    public SceneObject Panel { get; }

    /// <summary>The words on the ribbon.</summary>
    protected Text? Title => Ribbon?.Title;

    /// <summary>Lies over the upper edge, with the title.</summary>
    protected Ribbon? Ribbon { get; }

    /// <summary>Adds a star to both lower corners.</summary>
    protected void AddStuds(float size = 52)
    {
        foreach (float x in (float[])[size / 2 - 2, Panel.Width - size / 2 + 2])
            Panel.Add(new Picture("marks/stud") { Size = (size, size), Middle = (x, Panel.Height - size / 2) });
    }

    protected override void Appear()
    {
        (scrim.Opacity, frame.Opacity, frame.Scale) = (0, 0, .82f);
        scrim.FadeTo(1, ScrimSeconds);
        frame.FadeTo(1, InSeconds / 3);
        frame.ScaleTo(1, InSeconds, Spring);
    }

    protected override Tween Leave()
    {
        scrim.FadeTo(0, OutSeconds);
        frame.ScaleTo(.92f, OutSeconds, Ease.InQuad);
        return frame.FadeTo(0, OutSeconds, Ease.InQuad);
    }
}
