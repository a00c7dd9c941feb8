namespace Fortress.Game;

/// <summary>An arena in the evening: its fires burn, light breathes behind its landmark, and sparks rise.</summary>
public sealed class ArenaEvening : SceneObject
{
    /// <summary>Its fires stand on the columns of the palace; everywhere else torches stand beside the round floor.</summary>
    const int PalaceArena = 3;

    readonly Picture scenery;
    readonly Fire[] fires;

    public ArenaEvening(int number)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        scenery = Add(new Picture(PictureOf.Arena(number)));
        Picture light = Add(new Picture("lights/evening") { Middle = (540, 640) });
        Add(new Breath(light));
        fires = [Add(new Fire()), Add(new Fire())];
        Add(new Particles(Sparks) { At = (60, 640), Size = (960, 460) });
        Number = number;
    }

    public int Number
    {
        get;
        set
        {
            field = value;
            scenery.Texture = PictureOf.Arena(value);
            (float aside, float foot, float scale) = value == PalaceArena ? (163, 477, .8f) : (416, 739, .46f);
            for (int i = 0; i < fires.Length; i++)
            {
                fires[i].Scale = scale;
                fires[i].Middle = (540 + aside * (2 * i - 1), foot);
            }
        }
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        PerSecond = 10,
        Most = 60,
        Life = (3, 6),
        Direction = (-110, -70),
        Speed = (20, 70),
        Size = (6, 16),
        Colours = [0xFFFFD070],
        Opacities = [0, 1, .5f, 1, 0],
        Blend = SKBlendMode.Plus,
    };

    sealed class Breath(Picture light) : Component
    {
        protected override void Update() => light.Opacity = .14f + .1f * MathF.Sin((float)Stage.Clock.Now * 1.4f);
    }
}
