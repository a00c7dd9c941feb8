namespace Fortress.Engine;

/// <summary>From where a picture fills up.</summary>
public enum Side { Right, Left, Top, Bottom, Clock }

/// <summary>Shows a painted picture in its box: whole or in part, coloured, grey or as light.</summary>
public class Picture : SceneObject
{
    readonly SKPaint paint = new();
    string texture;
    SKColor tint = SKColors.White;
    float grey;
    Appearance before;

    /// <summary>Begins at the size in which it was painted.</summary>
    public Picture(string texture)
    {
        this.texture = texture;
        Size = PictureFile.Find(texture)?.Size ?? (100, 100);
    }

    /// <summary>Which picture it shows, such as "chests/legend". Setting another one keeps the size.</summary>
    public string Texture
    {
        get => texture;
        set
        {
            texture = value;
            if (Stage is not null)
                Prepare(Stage.Textures);
        }
    }

    /// <summary>Colour by which it is multiplied; white leaves it as it is.</summary>
    public SKColor Tint { get => tint; set => Recolour(tint = value, grey); }

    /// <summary>0 is in colour, 1 grey: not owned, or dead.</summary>
    public float Grey { get => grey; set => Recolour(tint, grey = value); }

    /// <summary>How it is mixed with what lies behind; Plus for light.</summary>
    public SKBlendMode Blend { get => paint.BlendMode; set => paint.BlendMode = value; }

    /// <summary>The share of it that is shown, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;

    /// <summary>The side from which it fills up. A clock fills from the top around its middle.</summary>
    public Side FillFrom { get; set; } = Side.Right;

    /// <summary>The share that is hidden on the right, from 0 to 1.</summary>
    public float CutRight { get; set; }

    /// <summary>Makes it as large as there is room, in its own shape.</summary>
    public Picture Fit(float width, float height)
    {
        float scale = Math.Min(width / Width, height / Height);
        Size = (Width * scale, Height * scale);
        return this;
    }

    protected override void Prepare(Textures textures) => _ = textures[texture];

    protected override bool FillsCanvas =>
        Width >= Stage.CanvasWidth && Height >= Stage.CanvasHeight && Fill >= 1 && CutRight <= 0
        && Blend == SKBlendMode.SrcOver && paint.ColorFilter is null && Stage!.Textures[texture].IsOpaque;

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (Fill <= 0 || CutRight >= 1)
            return;
        paint.Color = SKColors.White.WithAlpha((byte)MathF.Round(opacity * 255));
        Texture shown = Stage!.Textures[texture];
        // Taken before it is cut: a bar that fills doesn't change otherwise.
        Appearance? look = canvas.Context is null && Blend is SKBlendMode.SrcOver or SKBlendMode.Plus ? LookOn(canvas, shown) : null;
        int state = canvas.Save();
        if (Fill < 1 || CutRight > 0)
            Cut(canvas);
        if (look is Appearance now)
            shown.Draw(canvas, Box, paint, now, before);
        else
            shown.Draw(canvas, Box, paint);
        canvas.RestoreToCount(state);
        before = look ?? default;
    }

    Appearance LookOn(SKCanvas canvas, Texture shown) =>
        new(tint, grey, Blend == SKBlendMode.Plus, canvas.TotalMatrix, new SKSize(Width, Height), shown.PixelsOn(canvas, Box));

    /// <summary>Leaves only the part that is to be seen.</summary>
    void Cut(SKCanvas canvas)
    {
        SKRect part = Box;
        part.Right -= Width * Math.Max(0, CutRight);
        float hidden = 1 - Math.Min(1, Fill);
        switch (FillFrom)
        {
            case Side.Right: part.Left += Width * hidden; break;
            case Side.Left: part.Right = Math.Min(part.Right, Width * Fill); break;
            case Side.Top: part.Bottom -= Height * hidden; break;
            case Side.Bottom: part.Top += Height * hidden; break;
            case Side.Clock when hidden > 0: ClipToClock(canvas); break;
        }
        canvas.ClipRect(part);
    }

    void ClipToClock(SKCanvas canvas)
    {
        float radius = Width + Height;
        using var wedge = new SKPathBuilder();
        wedge.MoveTo(Width / 2, Height / 2);
        wedge.ArcTo(SKRect.Create(Width / 2 - radius, Height / 2 - radius, 2 * radius, 2 * radius), -90, 360 * Fill, false);
        wedge.Close();
        using SKPath path = wedge.Detach();
        canvas.ClipPath(path, antialias: true);
    }

    void Recolour(SKColor tint, float grey)
    {
        paint.ColorFilter?.Dispose();
        paint.ColorFilter = tint == SKColors.White && grey <= 0 ? null : Colours.Filter(tint, grey);
    }
}
