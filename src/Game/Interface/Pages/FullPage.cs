namespace Fortress.Game;

/// <summary>A page that fills the canvas: a ground, a band with its title above, and what it shows between them.</summary>
public abstract class FullPage : Page
{
    const float Slide = 80, SlideSeconds = .18f;

    readonly string? header;

    /// <param name="ground">Which of the grounds lies behind it.</param>
    /// <param name="header">Which of the bands lies above it; a list scrolls under that. Without one the title stands on the ground.</param>
    protected FullPage(string title, string ground, string? header = null, Tone? ribbon = null)
    {
        this.header = header;
        Add(new Picture($"grounds/{ground}") { Size = Size });
        Content = Add(new SceneObject { Size = Size });
        Header = Add(new SceneObject { Size = Size });
        if (header is not null)
            Header.Add(new Picture($"headers/{header}"));
        Header.Add(new Ribbon(title, ribbon ?? Tone.Red, 600, 112, 62) { Middle = (540, 96) });
        AddClose(Header, (84, 92));
    }

    /// <summary>Lists and everything else that may lie under the band.</summary>
    protected SceneObject Content { get; }

    /// <summary>The band, its title and whatever stands on it.</summary>
    protected SceneObject Header { get; }

    /// <summary>Large pictures take longest, so the band doesn't wait for the small ones below it.</summary>
    protected override void Prepare(Textures textures)
    {
        if (header is not null)
            _ = textures[$"headers/{header}"];
        base.Prepare(textures);
    }

    protected override void Appear()
    {
        (Opacity, X) = (FirstOpacity, -Slide);
        this.FadeTo(1, SlideSeconds);
        this.MoveTo(0, 0, SlideSeconds);
    }

    protected override Tween Leave()
    {
        this.MoveTo(-Slide, 0, SlideSeconds, Ease.InQuad);
        return this.FadeTo(0, SlideSeconds, Ease.InQuad);
    }
}
