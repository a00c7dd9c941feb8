namespace Fortress.Game;

/// <summary>The palace in the evening under the arms of the game, with a bar that says how far the start has come.</summary>
public sealed class LoadPage : Control
{
    const float Gate = 1160;

    /// <summary>Where the name of the game stands, from the first frame on.</summary>
    public static readonly SKRect Logo = SKRect.Create(145, -8, 790, 684);

    public LoadPage()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Pivot = (.5f, Gate / Height);
        Add(new Picture("welcome/sky"));
        Add(new Palace { Y = 514 });
        Add(new Picture("welcome/ground") { Y = 1240 });
        Add(new Particles(Fireflies) { At = (40, 700), Size = (1000, 700) });
        Arms = Add(new Picture("brand/logo") { At = (Logo.Left, Logo.Top), Size = (Logo.Width, Logo.Height) });
        Progress = Add(new SceneObject { Size = Size });
        Bar = Progress.Add(new PaintedBar(Tone.Gold, 800, 48) { At = (140, 1500) });
        Hint = Progress.Add(new Text("", TextStyle.Label(38)) { At = (90, 1580), Size = (900, 140), Wraps = true });
    }

    /// <summary>The arms of the game, which make room for a window.</summary>
    public SceneObject Arms { get; }

    /// <summary>Bar and hint.</summary>
    public SceneObject Progress { get; }
    public Bar Bar { get; }
    public Text Hint { get; }

    static readonly Emitter Fireflies = new("lights/spark")
    {
        PerSecond = 6,
        Most = 40,
        Life = (4, 7),
        Direction = (-120, -60),
        Speed = (10, 40),
        Size = (6, 16),
        Colours = [0xFFFFD070],
        Opacities = [0, 1, .5f, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
