namespace Fortress.Engine;

/// <summary>The pieces of something that breaks. They look as it did at that moment, and fly apart.</summary>
public sealed class Shards : SceneObject
{
    /// <summary>The share of its life in which a piece doesn't fade.</summary>
    const float SolidFor = .67f;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint paint = new();
    Web? web;
    SceneObject? thing;
    Task<ShardSheet>? cutting;
    (SKPoint Speed, float Spin, float Delay)[] flights = [];
    SKRect[] sprites = [];
    SKRotationScaleMatrix[] places = [];
    SKColor[] colours = [];
    double? asked, begun;

    /// <summary>How fast they fly away from the hit, in units a second.</summary>
    public (float From, float To) Speed { get; init; }

    /// <summary>What pulls them down, in units a second each second.</summary>
    public float Gravity { get; init; }

    /// <summary>The most degrees that one turns in a second.</summary>
    public float Spin { get; init; }

    /// <summary>By which share they grow in a second, because they come nearer.</summary>
    public float Growth { get; init; }

    /// <summary>Seconds until those set out that are furthest from the hit.</summary>
    public float Ripple { get; init; }

    /// <summary>Seconds until a piece is gone; it fades in the last third.</summary>
    public float Life { get; init; } = 1;

    /// <summary>Whether the pieces have been cut and can fly at once.</summary>
    public bool AreReady => cutting is { IsCompletedSuccessfully: true };

    /// <summary>Cuts a thing into pieces, as it looks when it is drawn next.</summary>
    /// <param name="web">As it lies over the thing, seen from here.</param>
    public void Cut(SceneObject thing, Web web)
    {
        Free();
        (this.thing, this.web) = (thing, web);
    }

    /// <summary>Lets the pieces fly as soon as they are ready.</summary>
    public void Fly() => asked = Stage!.Clock.SlowNow;

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (thing is not null)
            Cut(canvas, thing, web!);
        if (asked is null || !AreReady)
            return;
        ShardSheet sheet = cutting!.Result;
        double now = Stage!.Clock.SlowNow;
        if (begun is null)
            Begin(sheet);
        float age = (float)(now - begun!.Value);
        // Nobody wants to see later what has broken while the window was hidden.
        if (age > Ripple + Life || begun - asked > Life)
        {
            Free();
            return;
        }
        for (int i = 0; i < flights.Length; i++)
            Place(i, sheet, Math.Max(0, age - flights[i].Delay), opacity);
        if (age > Life * SolidFor || opacity < 1)
            canvas.DrawAtlas(sheet.Picture, sprites, places, colours, SKBlendMode.Modulate, Smooth, paint);
        else
            canvas.DrawAtlas(sheet.Picture, sprites, places, Smooth, paint);
    }

    void Cut(SKCanvas canvas, SceneObject thing, Web web)
    {
        float density = canvas.TotalMatrix.ScaleX;
        cutting = this.Take([thing], web.Whole, canvas, (picture, card) => ShardSheet.Cut(picture, web, density, card));
        this.thing = null;
    }

    protected override void Free()
    {
        if (AreReady)
            cutting!.Result.Dispose();
        (thing, cutting, asked, begun) = (null, null, null, null);
    }

    void Begin(ShardSheet sheet)
    {
        begun = Stage!.Clock.SlowNow;
        flights = [.. sheet.Shards.Select(shard =>
        {
            SKPoint way = shard.Middle - web!.Hit;
            float far = Math.Max(1, way.Length), speed = ByLot(Speed);
            return (new SKPoint(way.X / far * speed, way.Y / far * speed), ByLot((-Spin, Spin)) * MathF.PI / 180, Ripple * far / web.Reach);
        })];
        sprites = [.. sheet.Shards.Select(shard => shard.Cell)];
        places = new SKRotationScaleMatrix[flights.Length];
        colours = new SKColor[flights.Length];
    }

    void Place(int i, ShardSheet sheet, float age, float opacity)
    {
        (ShardSheet.Shard shard, (SKPoint speed, float spin, _)) = (sheet.Shards[i], flights[i]);
        places[i] = SKRotationScaleMatrix.Create(
            (1 + Growth * age) / sheet.Density,
            spin * age,
            shard.Middle.X + speed.X * age,
            shard.Middle.Y + speed.Y * age + Gravity * age * age / 2,
            shard.Cell.Width / 2, shard.Cell.Height / 2);
        colours[i] = SKColors.White.WithAlpha((byte)(255 * opacity * Math.Clamp((1 - age / Life) / (1 - SolidFor), 0, 1)));
    }

    static float ByLot((float From, float To) range) => range.From + (range.To - range.From) * Random.Shared.NextSingle();
}
