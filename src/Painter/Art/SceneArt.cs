namespace Fortress.Painter.Art;

/// <summary>The silhouettes behind a figure, in the two colours of its picture.</summary>
public static class SceneArt
{
    /// <summary>Draws one of the named scenes into a box.</summary>
    public static void Scenery(this SKCanvas canvas, string name, SKRect box, SKColor light, SKColor dark)
    {
        SKColor Half(float share) => light.Mix(dark, share);

        canvas.Fill(box, Down(Half(.45f), light, Half(.55f), dark).At(0, .42f, .72f, 1));
        canvas.Glow(box.MidX, box.Top + box.Height * .42f, box.Width * .72f, light.Lighter(.35f), .55f);
        // The seed keeps every scene the same from picture to picture.
        new Scene(canvas, box, light, dark, new Random(name.Length * 7 + name[0])).Draw(name);
        canvas.Rays(box.MidX, box.Top + box.Height * .45f, box.Width * .95f, 14, light.Lighter(.5f), .13f, .1f);
    }
}
