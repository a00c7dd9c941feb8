/*
 * Shows an arena's medal at rest and, on Come, plays one clip that brings it in large above the
 * arena and drops it into its place. The clip finds the pictures and the Landing component by
 * name, so its names must match those given in the constructor. Setting Arena only swaps the
 * picture and starts no motion.
 */
namespace Fortress.Game;

/// <summary>The medal of an arena, beside its name. That of a new one shines above the arena first, and lands here.</summary>
public sealed class ArenaMedal : SceneObject
{
    const float Side = 110, Large = 2.8f, Rises = .6f, Falls = 1.9f, Lands = 2.15f;

    /// <summary>Above the middle of the arena, seen from here.</summary>
    static readonly (float X, float Y) Sky = (-318, -440);

    /// <summary>
    /// Sky must stand above this field, because static fields are set in the order of the text. The
    /// medal grows to 2.8 times its size from .6 to .95 seconds, and falls from 1.9 to 2.15, when
    /// the ring and the glitter start.
    /// </summary>
    static readonly Clip Coming = new Clip(2.7f)
        .On(nameof(medal)).Move(Sky, Sky, end: Falls).Move(null, (0, 0), Ease.InQuad, Falls, Lands)
        .Scale(0, Large, Ease.OutBack, Rises, Rises + .35f).Scale(null, 1, Ease.InQuad, Falls, Lands).Scale(1.25f, 1, Ease.OutBack, Lands, Lands + .3f)
        .On("Light").Fade(0, 1, start: Rises, end: Rises + .3f).Fade(null, 0, start: Falls, end: Lands).Turn(0, 24, Ease.Linear)
        .On("Ring").Fade(0, 0, end: Lands).Fade(1, 0, start: Lands).Scale(.3f, 1.6f, start: Lands)
        .At(Lands, nameof(Landing.Land));

    readonly Picture medal;
    readonly Particles glitter;

    public ArenaMedal()
    {
        Size = (Side, Side);
        // (55 - 318, 55 - 440) = (-263, -385) is where the medal's middle hangs before it falls.
        SceneObject light = Add(new SceneObject { Name = "Light", At = (Side / 2 + Sky.X, Side / 2 + Sky.Y), Opacity = 0 });
        light.Add(new Picture("lights/warm") { Size = (900, 900), Middle = (0, 0) });
        light.Add(new Picture("lights/rays") { Size = (900, 900), Middle = (0, 0), Blend = SKBlendMode.Plus, Opacity = .6f });
        Add(new Picture("lights/ring") { Name = "Ring", Size = (300, 300), Middle = (Side / 2, Side / 2), Blend = SKBlendMode.Plus, Opacity = 0 });
        medal = Add(new Picture(PictureOf.Medal(1)) { Name = nameof(medal), Size = Size });
        glitter = Add(new Particles(RisingStars.Glitter) { Middle = (Side / 2, Side / 2) });
        Add(new Landing());
    }

    public int Arena { set => medal.Texture = PictureOf.Medal(value); }

    public void Come() => this.Play(Coming);

    sealed class Landing : Component
    {
        public void Land()
        {
            ((ArenaMedal)Object).glitter.Burst(30);
            UISoundEffectController_HomeScenes.ArenaReached_Play = true;
        }
    }
}
