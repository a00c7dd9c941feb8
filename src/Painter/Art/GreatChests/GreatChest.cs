namespace Fortress.Painter.Art;

/// <summary>
/// A chest that the shop sells. It is put together like the others, in the same 400 x 340 units with its feet on the lower edge, but each has
/// a silhouette of its own.
/// </summary>
/// <param name="metal">Of rail, posts and lid frame.</param>
/// <param name="enamel">From its light to its darkest shade.</param>
public abstract class GreatChest(SKColor[] metal, SKColor[] enamel)
{
    /// <summary>By the names under which the game asks for them.</summary>
    public static readonly (string Name, GreatChest Chest)[] All =
        [("turquoise", new TurquoiseChest()), ("lightning", new LightningChest()), ("royal", new RoyalChest())];

    protected SKColor[] Metal => metal;
    protected SKColor[] Enamel => enamel;

    /// <summary>Outlines of the closed chest.</summary>
    protected abstract SKPath Lid { get; }
    protected abstract SKPath Body { get; }

    /// <summary>The raised lid: its frame, and its inside.</summary>
    protected abstract SKPath OpenLid { get; }
    protected abstract SKPath Inside { get; }

    /// <summary>What stands behind the lid, and what crowns it.</summary>
    protected virtual void DrawBehind(SKCanvas canvas) { }
    protected virtual void DrawCrown(SKCanvas canvas) { }

    /// <summary>How far the crown sinks behind the raised lid, above which there is little room.</summary>
    protected virtual float CrownSinks => 0;

    protected abstract void DrawOnLid(SKCanvas canvas);
    protected abstract void DrawOnBody(SKCanvas canvas);

    /// <summary>Posts and feet at both corners.</summary>
    protected abstract void DrawCorners(SKCanvas canvas);

    /// <summary>One of twelve along the rail, from the left.</summary>
    protected virtual void DrawOnRail(SKCanvas canvas, int place, float x, float y) { }

    /// <summary>The lock around 0, 0.</summary>
    protected abstract void DrawLock(SKCanvas canvas);

    public void DrawClosed(SKCanvas canvas)
    {
        DrawGround(canvas);
        DrawBehind(canvas);
        canvas.Line(Lid, 14, Night);
        canvas.Line(Body, 14, Night);
        DrawFront(canvas);
        canvas.Fill(Lid, Down(Enamel[0].Lighter(.25f), Enamel[0], Enamel[1], Enamel[2]).At(0, .22f, .62f, 1));
        DrawOnLid(canvas);
        using (canvas.Within(Lid))
            canvas.Fill(Oval(200, 34, 150, 24), White.Fade(.24f), 10);
        canvas.Rim(Lid, 5, .75f, .4f, 1.5f);
        DrawRail(canvas, Box(12, 154, 376, 36));
        using (canvas.At(200, 196))
            DrawLock(canvas);
        DrawCrown(canvas);
    }

    /// <summary>The inside of the lid, seen when it stands behind the chest.</summary>
    public void DrawRaisedLid(SKCanvas canvas)
    {
        using (canvas.At(0, -18))
            DrawBehind(canvas);
        using (canvas.At(0, CrownSinks))
            DrawCrown(canvas);
        canvas.Line(OpenLid, 14, Night);
        canvas.Casting(OpenLid, Metal, 0);
        canvas.Line(Inside, 5, Metal[3].Darker(.4f));
        canvas.Fill(Inside, Down(Enamel[3], Enamel[1], Hex("#FFE9A0")));
        canvas.TileWork(Inside, 46, Metal[0].Fade(.22f));
        canvas.Sunk(Inside, 16, .7f, 12);
    }

    /// <summary>The chest without its lid: light and coins in its mouth.</summary>
    public void DrawFull(SKCanvas canvas)
    {
        DrawGround(canvas);
        canvas.CoinsInMouth();
        using (canvas.Within(Box(-100, 186, 600, 300)))
        {
            canvas.Line(Body, 14, Night);
            DrawFront(canvas);
        }
        DrawRail(canvas, Box(8, 176, 384, 34));
        canvas.Line(16, 176, 384, 176, 6, "#FFF6C0", blur: 3);
        using (canvas.At(200, 218, .82f))
            DrawLock(canvas);
    }

    /// <summary>A shape of the left side, and the same on the right.</summary>
    protected static IEnumerable<SKPath> BothSides(SKPath shape) => [shape, shape.Mirrored(200)];

    static void DrawGround(SKCanvas canvas) => canvas.Fill(Oval(200, 334, 206, 26), Night.Fade(.6f), 10);

    void DrawFront(SKCanvas canvas)
    {
        canvas.Fill(Body, Down(Enamel[2], Enamel[1], Enamel[2]).At(0, .4f, 1));
        DrawOnBody(canvas);
        DrawCorners(canvas);
    }

    void DrawRail(SKCanvas canvas, SKRect box)
    {
        canvas.Rail(box, Metal);
        for (int place = 0; place < 12; place++)
            DrawOnRail(canvas, place, 34 + place * 30.2f, box.MidY);
    }
}
