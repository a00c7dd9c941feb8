namespace Fortress.Engine;

/// <summary>Takes the place of many things while they stand still: one picture is drawn in a fraction of their time.</summary>
public sealed class Still : SceneObject
{
    SceneObject[] things = [];
    Task<SKImage>? taking;
    bool wanted, stands;

    /// <summary>Shows things as they are now, until <see cref="Thaw"/>. They must lie side by side, and below them nothing that moves.</summary>
    public void Freeze(IEnumerable<SceneObject> things)
    {
        Thaw();
        this.things = [.. things];
        wanted = true;
    }

    public void Thaw()
    {
        Free();
        if (stands)
            Show(1);
        wanted = stands = false;
    }

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (wanted)
            taking = this.Take(things, Box, canvas, (picture, _) => picture);
        wanted = false;
        if (taking is not { IsCompletedSuccessfully: true })
            return;
        canvas.DrawImage(taking.Result, Box, new SKSamplingOptions(SKFilterMode.Linear));
        if (!stands)
            Show(0);
        stands = true;
    }

    protected override void Free()
    {
        if (taking is { IsCompletedSuccessfully: true })
            taking.Result.Dispose();
        taking = null;
    }

    void Show(float opacity)
    {
        foreach (SceneObject thing in things)
            thing.Opacity = opacity;
    }
}
