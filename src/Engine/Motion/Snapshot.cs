namespace Fortress.Engine;

/// <summary>Takes pictures of things on the stage, as they look at one moment.</summary>
static class Snapshot
{
    /// <summary>
    /// Only notes down what the things look like. Without a graphics card, the picture is made while the game goes on.
    /// </summary>
    /// <param name="part">What of them is wanted, seen from this object.</param>
    /// <param name="canvas">On which this object is being drawn.</param>
    /// <param name="develop">Makes what is needed out of the picture.</param>
    public static Task<T> Take<T>(
        this SceneObject one, IEnumerable<SceneObject> things, SKRect part, SKCanvas canvas, Func<SKImage, GRContext?, T> develop)
    {
        float density = canvas.TotalMatrix.ScaleX;
        SKSizeI size = SizeOf(part, density);
        using var recorder = new SKPictureRecorder();
        SKCanvas notes = recorder.BeginRecording(SKRect.Create(size.Width, size.Height));
        notes.Scale(density);
        notes.Translate(-part.Left, -part.Top);
        SKMatrix inward = one.MatrixToCanvas.Invert();
        foreach (SceneObject thing in things)
        {
            notes.Save();
            notes.Concat(thing.Parent!.MatrixToCanvas.PostConcat(inward));
            thing.Render(notes);
            notes.Restore();
        }
        SKPicture drawn = recorder.EndRecording();
        return canvas.Context is GRContext card ? Task.FromResult(Develop(card)) : Task.Run(() => Develop(null));

        T Develop(GRContext? card)
        {
            using SKSurface surface = Surface(card, size);
            using (drawn)
                surface.Canvas.DrawPicture(drawn);
            return develop(surface.Snapshot(), card);
        }
    }

    public static SKSizeI SizeOf(SKRect box, float density) =>
        new((int)MathF.Ceiling(box.Width * density), (int)MathF.Ceiling(box.Height * density));

    public static SKSurface Surface(GRContext? card, SKSizeI size)
    {
        var info = new SKImageInfo(size.Width, size.Height);
        return card is null ? SKSurface.Create(info) : SKSurface.Create(card, budgeted: true, info);
    }
}
