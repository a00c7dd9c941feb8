/*
 * Lays an additive light and two fires over the palace picture, then hands them to a component
 * that reshapes them at each update. All movement is computed from the clock's present time, so no
 * state is carried between frames.
 */
namespace Fortress.Game;

/// <summary>The palace between its cypresses: its fires sway, and light breathes in its gate.</summary>
public sealed class Palace : SceneObject
{
    const float BetweenFires = 326, FootOfFires = 277;

    public Palace()
    {
        Picture palace = Add(new Picture("home/palace"));
        Size = palace.Size;
        Picture light = Add(new Picture("home/light") { Blend = SKBlendMode.Plus });
        Picture[] fires = [.. new[] { -.5f, .5f }.Select(side => Add(new Picture("home/fire")
        {
            Size = (64, 70),
            Pivot = (.5f, 1),
            Middle = (Width / 2 + side * BetweenFires, FootOfFires),
        }))];
        Add(new Evening(light, fires));
    }

    sealed class Evening(Picture light, Picture[] fires) : Component
    {
        protected override void Update()
        {
            float now = (float)Stage.Clock.Now;
            light.Opacity = .55f + .25f * MathF.Sin(now * 1.4f);
            for (int i = 0; i < fires.Length; i++)
            {
                // The weights .6 and .4 keep this within -1 and 1, so a fire's height stays
                // between .92 and 1.08. The terms with i put the two fires out of step.
                float flicker = MathF.Sin(now * 9 + i * 2) * .6f + MathF.Sin(now * 14.3f + i * 5) * .4f;
                fires[i].ScaleY = 1 + .08f * flicker;
                fires[i].Turn = 3 * MathF.Sin(now * 3.1f + i * 4);
            }
        }
    }
}
