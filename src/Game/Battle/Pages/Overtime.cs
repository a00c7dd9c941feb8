/*
 * Sets the rail on fire when a battle goes into overtime. The constructor builds the whole fire
 * hidden, and Course watches the battle's data: it calls the first callback when overtime begins
 * and the second when the battle ends.
 */
namespace Fortress.Game;

/// <summary>
/// After the last turn, with as many cards beaten on both sides, the battle burns: fire along the rail, and nobody counts turns any more.
/// </summary>
public sealed class Overtime : SceneObject
{
    const float Top = 290;

    public Overtime(GameSceneData data, SceneObject count)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        SceneObject fire = Add(new SceneObject { Size = Size, Active = false });
        Soft light = fire.Add(new Soft { At = (0, Top), Size = (Width, 1300), IsLight = true });
        light.Add(new Picture("lights/fire") { Size = (2000, 1300), Middle = (540, 650), Blend = SKBlendMode.Plus, Opacity = .5f });
        // Placed within light, which itself lies at Top: 896 - 290 = 606 here is 896 on the page.
        light.Add(new Particles(Flames) { At = (0, 896 - Top), Size = (Width, 12) });
        fire.Add(new Particles(Embers) { At = (0, 900), Size = (Width, 500) });
        Text name = fire.Add(new Text(Labels.Game.Overtime, TextStyle.Title(46, 5) with { Letters = Hot, Edge = 0xFF6A0A14 }) { At = (206, 940) });
        // The turn count is hidden and not shown again here. The fire is switched off only after
        // its fade, or it would vanish at once.
        Add(new Course(data, () =>
        {
            count.Active = false;
            fire.Active = true;
            name.Land(2.4f, .4f);
        }, () => fire.FadeTo(0, .6f).Then(() => fire.Active = false)));
    }

    static readonly SKColor[] Hot = [0xFFFFFFF0, 0xFFFFE04A, 0xFFFF7A1E];

    /// <summary>
    /// At 110 a second, each living .95 seconds at the longest, about 105 flames burn at once, just
    /// below Most.
    /// </summary>
    static readonly Emitter Flames = new("lights/round")
    {
        PerSecond = 110,
        Most = 110,
        Life = (.45f, .95f),
        Direction = (-105, -75),
        Speed = (80, 420),
        Air = .6f,
        Size = (80, 170),
        Sizes = [.6f, 1, .2f],
        Colours = [0xFFFFC23A, 0xFFFF6A1E, 0xFFA01408],
        Opacities = [0, .6f, 0],
        Blend = SKBlendMode.Plus,
    };

    static readonly Emitter Embers = new("lights/spark")
    {
        PerSecond = 22,
        Most = 80,
        Life = (1.5f, 3.2f),
        Direction = (-120, -60),
        Speed = (60, 340),
        Size = (7, 20),
        Colours = [0xFFFFE08A, 0xFFFF8A2A, 0xFFE0301E],
        Opacities = [0, 1, .8f, 0],
        Blend = SKBlendMode.Plus,
    };

    /// <summary>It burns from the first turn that is one too many until the battle is decided.</summary>
    sealed class Course(GameSceneData data, Action kindle, Action quench) : Component
    {
        protected override void Started() => Run(Burn());

        IEnumerable<Wait> Burn()
        {
            // A battle decided without overtime never gets past this wait, so nothing is kindled
            // or quenched. Burn runs through once, so the fire can't start a second time.
            yield return Wait.Until(() => data.IsInOvertime);
            kindle();
            yield return Wait.Until(() => data.ItsEndGame);
            quench();
        }
    }
}
