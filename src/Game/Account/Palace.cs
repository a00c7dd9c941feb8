/*
 * Puts the palace together once, in its constructor, and takes its size from the main picture.
 * Only the nested component changes anything afterwards: it sets the opacity of the light at each
 * update.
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
        foreach (float side in (float[])[-.5f, .5f])
            Add(new Fire { Scale = .8f, Middle = (Width / 2 + side * BetweenFires, FootOfFires) });
        Add(new Evening(light));
    }

    sealed class Evening(Picture light) : Component
    {
        /// <summary>
        /// Swings between .3 and .8, once in about 4.5 seconds (2π / 1.4).
        /// </summary>
        protected override void Update() => light.Opacity = .55f + .25f * MathF.Sin((float)Stage.Clock.Now * 1.4f);
    }
}
