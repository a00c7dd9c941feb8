/*
 * Paints one named silhouette into a box on a canvas. SceneArt.Scenery fills the background, makes
 * a Scene and calls Draw, which picks the method for the name; the rays go on top afterwards. X, Y
 * and Up turn shares into canvas places, so what is placed through them scales with the box.
 * Chance takes from the one generator passed in, so an added or moved call shifts the values that
 * later calls get.
 */
namespace Fortress.Painter.Art;

/// <summary>One scene while it is drawn. Places are shares of its box: X from the left, Y from the top, Up from the foot.</summary>
sealed partial class Scene(SKCanvas canvas, SKRect box, SKColor light, SKColor dark, Random random)
{
    readonly float width = box.Width;
    readonly float height = box.Height;
    readonly SKColor far = light.Mix(dark, .45f).Fade(.85f);
    readonly SKColor near = light.Mix(dark, .86f).Fade(.95f);
    readonly SKColor edge = light.Lighter(.45f).Fade(.35f);

    float X(float share) => box.Left + width * share;
    float Y(float share) => box.Top + height * share;
    /// <summary>
    /// Counts from the foot, so Up(.25f) is the same height as Y(.75f).
    /// </summary>
    float Up(float share) => box.Bottom - height * share;
    float Chance() => random.NextSingle();

    /// <summary>Draws the scene with this name.</summary>
    public void Draw(string name)
    {
        // Matching is exact, including case.
        switch (name)
        {
            case "peaks": Peaks(); break;
            case "forest": Forest(); break;
            case "dunes": Dunes(); break;
            case "waves": Waves(); break;
            case "flames": Flames(); break;
            case "night": Night(); break;
            case "storm": Storm(); break;
            case "stars": Stars(); break;
            case "sky": Sky(); break;
            case "garden": Garden(); break;
            case "sunrise": Sunrise(); break;
            case "columns": Columns(); break;
            case "city": City(); break;
            case "graves": Graves(); break;
            case "lab": Lab(); break;
            case "stage": Stage(); break;
            case "camp": Camp(); break;
            case "pixel": Pixels(); break;
            case "arena": Arena(); break;
            default: throw new ArgumentException($"There is no scene {name}.");
        }
    }

    /// <summary>A row of hills from edge to edge, pointed or soft.</summary>
    void Hills(float foot, float rise, SKColor colour, int count, bool pointed = false)
    {
        float top = Up(foot);
        canvas.Fill(Built(hills =>
        {
            hills.MoveTo(box.Left, box.Bottom);
            hills.LineTo(box.Left, top);
            for (int i = 0; i < count; i++)
            {
                // Each hill takes one random value: with height 400 and rise .2, peaks lie from 48
                // to just under 80.
                float peak = height * rise * (.6f + .4f * Chance());
                float middle = X((i + .5f) / count);
                float end = X((i + 1f) / count);
                if (pointed)
                {
                    hills.LineTo(middle, top - peak);
                    hills.LineTo(end, top);
                }
                else
                {
                    // A quadratic curve rises only halfway to its control point, so the doubled
                    // height lets a soft hill reach top - peak, like a pointed one.
                    hills.QuadTo(middle, top - peak * 2, end, top);
                }
            }
            hills.LineTo(box.Right, box.Bottom);
            hills.Close();
        }), colour);
    }
}
