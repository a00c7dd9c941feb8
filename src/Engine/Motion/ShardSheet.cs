namespace Fortress.Engine;

/// <summary>The pieces of a broken thing, side by side in one picture.</summary>
sealed record ShardSheet(SKImage Picture, float Density, ShardSheet.Shard[] Shards) : IDisposable
{
    /// <param name="Cell">Its place in the picture, in pixels.</param>
    /// <param name="Middle">Where it belongs.</param>
    public readonly record struct Shard(SKRect Cell, SKPoint Middle);

    const int Gap = 2;
    const float Edge = 3;

    public void Dispose() => Picture.Dispose();

    /// <param name="thing">What the whole thing looks like; it is used up.</param>
    /// <param name="density">Pixels for one unit of the web.</param>
    /// <param name="card">The graphics card, if there is one.</param>
    public static ShardSheet Cut(SKImage thing, Web web, float density, GRContext? card)
    {
        using SKImage whole = thing;
        SKPoint[][] pieces = [.. web.Pieces];
        var shards = new Shard[pieces.Length];
        using SKSurface surface = Snapshot.Surface(card, Lay(pieces, web.Whole, density, Math.Max(whole.Width, 64), shards));
        for (int i = 0; i < pieces.Length; i++)
            Draw(surface.Canvas, whole, pieces[i], shards[i], web.Whole, density);
        return new ShardSheet(surface.Snapshot(), density, shards);
    }

    /// <summary>Finds a place for each piece, in rows; returns how large the sheet must be.</summary>
    static SKSizeI Lay(SKPoint[][] pieces, SKRect whole, float density, int width, Shard[] shards)
    {
        (int x, int y, int row) = (0, 0, 0);
        for (int i = 0; i < pieces.Length; i++)
        {
            SKRect box = SKRect.Intersect(Web.BoxOf(pieces[i]), whole);
            SKSizeI size = Snapshot.SizeOf(box, density);
            if (x + size.Width > width)
                (x, y, row) = (0, y + row + Gap, 0);
            shards[i] = new(SKRect.Create(x, y, size.Width, size.Height), new(box.MidX, box.MidY));
            (x, row) = (x + size.Width + Gap, Math.Max(row, size.Height));
        }
        return new(width, y + row);
    }

    /// <summary>A piece with the light on its edges by which one sees that it is thick.</summary>
    static void Draw(SKCanvas canvas, SKImage thing, SKPoint[] piece, Shard shard, SKRect whole, float density)
    {
        using SKPath shape = Outline([.. piece.Select(at => new SKPoint((at.X - whole.Left) * density, (at.Y - whole.Top) * density))]);
        var corner = new SKPoint(
            (shard.Middle.X - whole.Left) * density - shard.Cell.Width / 2, (shard.Middle.Y - whole.Top) * density - shard.Cell.Height / 2);

        canvas.Save();
        canvas.ClipRect(shard.Cell);
        canvas.Translate(shard.Cell.Left - corner.X, shard.Cell.Top - corner.Y);
        using var paint = new SKPaint { IsAntialias = true, Shader = thing.ToShader() };
        canvas.DrawPath(shape, paint);
        using var edge = new SKPaint
        {
            IsAntialias = true,
            IsStroke = true,
            StrokeWidth = Edge * density * 2,
            BlendMode = SKBlendMode.SrcATop,
            Shader = SKShader.CreateLinearGradient(
                corner, new(corner.X, corner.Y + shard.Cell.Height), [0xB0FFFFFF, 0x30FFFFFF, 0xA0000010], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(shape, edge);
        canvas.Restore();
    }

    static SKPath Outline(SKPoint[] corners)
    {
        using var path = new SKPathBuilder();
        path.MoveTo(corners[^1]);
        foreach (SKPoint corner in corners)
            path.LineTo(corner);
        path.Close();
        return path.Detach();
    }
}
