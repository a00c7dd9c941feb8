/*
 * Fills the canvas with a backdrop and adds one particle emitter to it, both chosen by whether the
 * battle was won.
 */
namespace Fortress.Game;

/// <summary>What lies behind a result: light and confetti, or a cold beam and ash.</summary>
public sealed class ResultGround : SceneObject
{
    public ResultGround(bool won)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(won ? Triumph() : new Picture("grounds/lost"));
        // Size must be set before this, as Width and Height are read here. Confetti starts in a
        // strip 10 high above the top edge, ash over the whole height.
        Add(new Particles(won ? Confetti : Nightfall.Ash) { Y = -40, Size = (Width, won ? 10 : Height) });
    }

    /// <summary>The light of a victory.</summary>
    public static SceneObject Triumph()
    {
        var light = new Soft { Size = (Stage.CanvasWidth, Stage.CanvasHeight) };
        light.Add(new Picture("grounds/won"));
        light.Add(new TurningRays(540, 760));
        return light;
    }

    /// <summary>
    /// At 26 a second and at most 6 seconds of life, about 156 pieces are alive at once, which
    /// stays below Most.
    /// </summary>
    static readonly Emitter Confetti = new("lights/paper")
    {
        Frames = 8,
        PerSecond = 26,
        Most = 200,
        Life = (4, 6),
        Direction = (50, 130),
        Speed = (100, 700),
        Air = .8f,
        Gravity = (0, 260),
        Size = (24, 44),
        Spin = (-200, 200),
        Colours = [0xFFFFC93F, 0xFF3BD6C6, 0xFFF7654B, 0xFFA86BFA, 0xFF7BDB45],
        Motley = true,
        Opacities = [1, 1, 1, 0],
    };
}
