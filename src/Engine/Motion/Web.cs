namespace Fortress.Engine;

/// <summary>The cracks that run over something from the place where it was hit, and the pieces between them.</summary>
public sealed class Web
{
    /// <summary>How far a crack leaves its even place, as a share of the gap between two.</summary>
    const float Uneven = .6f;

    /// <summary>Where the cracks cross, from the hit outwards.</summary>
    readonly SKPoint[][] rings;

    /// <param name="whole">What breaks.</param>
    /// <param name="rays">How many cracks run outwards.</param>
    /// <param name="around">How many run around.</param>
    public Web(SKRect whole, SKPoint hit, int rays, int around)
    {
        (Whole, Hit) = (whole, hit);
        SKPoint[] corners = [new(whole.Left, whole.Top), new(whole.Right, whole.Top), new(whole.Left, whole.Bottom), new(whole.Right, whole.Bottom)];
        // The last edges are straight, and still have to pass behind every corner where two cracks lie far apart.
        float widest = MathF.PI * (1 + Uneven) / rays;
        Reach = corners.Max(corner => SKPoint.Distance(hit, corner)) / MathF.Max(.2f, MathF.Cos(widest));
        rings = new SKPoint[around + 1][];
        for (int ring = 0; ring <= around; ring++)
            rings[ring] = [.. Enumerable.Range(0, rays).Select(ray => Cross((float)ring / around, (float)ray / rays))];

        SKPoint Cross(float outwards, float round)
        {
            float angle = MathF.Tau * (round + ByLot(Uneven / rays));
            float way = Reach * outwards * (outwards == 1 ? 1 : outwards + ByLot(.5f / around));
            return new(hit.X + way * MathF.Cos(angle), hit.Y + way * MathF.Sin(angle));
        }
    }

    public SKRect Whole { get; }
    public SKPoint Hit { get; }

    /// <summary>How far it is from the hit to the ends of the cracks.</summary>
    public float Reach { get; }

    /// <summary>The corners of each piece that has a part in the thing.</summary>
    public IEnumerable<SKPoint[]> Pieces
    {
        get
        {
            for (int ring = 1; ring < rings.Length; ring++)
            {
                for (int ray = 0; ray < rings[ring].Length; ray++)
                {
                    int next = (ray + 1) % rings[ring].Length;
                    SKPoint[] piece = [rings[ring - 1][ray], rings[ring][ray], rings[ring][next], rings[ring - 1][next]];
                    if (BoxOf(piece).IntersectsWith(Whole))
                        yield return piece;
                }
            }
        }
    }

    public static SKRect BoxOf(SKPoint[] piece) =>
        new(piece.Min(at => at.X), piece.Min(at => at.Y), piece.Max(at => at.X), piece.Max(at => at.Y));

    /// <summary>The cracks when they have run a share of their way.</summary>
    public SKPath Cracks(float share)
    {
        using var path = new SKPathBuilder();
        float run = share * (rings.Length - 1);
        for (int ray = 0; ray < rings[0].Length; ray++)
        {
            path.MoveTo(Hit);
            for (int ring = 1; ring < rings.Length && run > ring - 1; ring++)
            {
                (SKPoint from, SKPoint to) = (rings[ring - 1][ray], rings[ring][ray]);
                float part = Math.Min(1, run - ring + 1);
                path.LineTo(new(from.X + (to.X - from.X) * part, from.Y + (to.Y - from.Y) * part));
            }
            // Only some of those that run around can be seen before it breaks.
            for (int ring = 1 + ray % 2; ring < rings.Length && run > ring + .5f; ring += 2)
            {
                path.MoveTo(rings[ring][ray]);
                path.LineTo(rings[ring][(ray + 1) % rings[ring].Length]);
            }
        }
        return path.Detach();
    }

    static float ByLot(float range) => (Random.Shared.NextSingle() - .5f) * range;
}
