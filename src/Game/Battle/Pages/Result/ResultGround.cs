namespace Fortress.Game;

/// <summary>What lies behind a result: light and confetti, or a cold beam and ash.</summary>
public sealed class ResultGround : SceneObject
{
    public ResultGround(bool won)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture(won ? "grounds/won" : "grounds/lost"));
        if (won)
            Add(new TurningRays(540, 760));
        Add(new Particles(won ? Confetti : Nightfall.Ash) { Y = -40, Size = (Width, won ? 10 : Height) });
    }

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
