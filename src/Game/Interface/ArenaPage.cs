/*
 * Stacks the battlefield, turning rays, the medal and a ribbon with the name, all taken from one
 * arena. Show puts another arena into the same objects, so the page needn't be built again and the
 * rays turn on.
 */
namespace Fortress.Game;

/// <summary>The battlefield of an arena with its medal and its name, while something is made ready.</summary>
public class ArenaPage : Control
{
    readonly Picture ground;
    readonly Text name;

    public ArenaPage(Arena arena)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        ground = Add(new Picture(PictureOf.Battlefield(arena.Number)));
        // The second Add returns the picture inside the soft frame, and that is what turns.
        Picture rays = Add(new Soft { Y = 260, Size = (1080, 1080) }).Add(new Picture("lights/rays") { Opacity = .35f });
        Medal = Add(new Picture(PictureOf.Medal(arena.Number)) { Size = (360, 360), Middle = (540, 820) });
        name = Add(new Ribbon(arena.NameFa, Tone.Blue, 640, 110) { Middle = (540, 1110) }).Title;
        Add(new Turning(rays));
    }

    protected Picture Medal { get; }

    public void Show(Arena arena)
    {
        ground.Texture = PictureOf.Battlefield(arena.Number);
        Medal.Texture = PictureOf.Medal(arena.Number);
        name.Value = arena.NameFa;
    }

    sealed class Turning(Picture rays) : Component
    {
        /// <summary>
        /// Scaled by the frame's time, so the speed doesn't depend on the frame rate.
        /// </summary>
        protected override void Update() => rays.Turn += 20 * Stage.Clock.Delta;
    }
}
