namespace Fortress.Engine;

/// <summary>Letters in their places, ready to be drawn: with an outline that stands up, or a soft shadow.</summary>
sealed class Lettering(TextStyle style, float scale) : IDisposable
{
    const float ShadowBlur = 1.5f;

    /// <summary>Letters of one colour in one line. Line is its visual middle, from which they are counted.</summary>
    readonly record struct Part(SKTextBlob Letters, SKColor? Colour, float Line, bool IsPainted);

    readonly List<Part> parts = new(1);
    SKRect ink;

    /// <summary>How far outline and shadow go.</summary>
    public SKRect Reach
    {
        get
        {
            SKRect reach = ink;
            if (!reach.IsEmpty)
                reach.Inflate(style.Outline + ShadowBlur * 3, style.Outline * 1.7f + Lower + ShadowBlur * 3);
            return reach;
        }
    }

    /// <summary>The size of its letters beside that of the style: less than 1 when it had to shrink.</summary>
    public float Scale => scale;

    float Lower => style.Outline > 0 ? 0 : Math.Max(2, style.Size * .05f);

    public void Dispose()
    {
        foreach (Part part in parts)
            part.Letters.Dispose();
    }

    /// <summary>The font in which letters are measured and drawn.</summary>
    public static SKFont Font(SKTypeface face, float size) =>
        new(face, size) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    /// <summary>What glyphs really cover; the room that they leave beside them doesn't count.</summary>
    public static SKRect Measure(SKFont font, ReadOnlySpan<ushort> glyphs, ReadOnlySpan<SKPoint> places)
    {
        const int AtOnce = 64;
        Span<float> widths = stackalloc float[AtOnce];
        Span<SKRect> bounds = stackalloc SKRect[AtOnce];
        SKRect covered = default;
        for (int done = 0; done < glyphs.Length; done += AtOnce)
        {
            int count = Math.Min(AtOnce, glyphs.Length - done);
            font.GetGlyphWidths(glyphs.Slice(done, count), widths[..count], bounds[..count]);
            for (int i = 0; i < count; i++)
            {
                if (bounds[i].IsEmpty)
                    continue;
                bounds[i].Offset(places[done + i]);
                covered = covered.IsEmpty ? bounds[i] : SKRect.Union(covered, bounds[i]);
            }
        }
        return covered;
    }

    /// <summary>Adds glyphs to a line. Their places are counted from its visual middle.</summary>
    public void Add(SKFont font, ReadOnlySpan<ushort> glyphs, ReadOnlySpan<SKPoint> places, float line, SKColor? colour = null)
    {
        SKRect covered = Measure(font, glyphs, places);
        if (covered.IsEmpty)
            return;
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(glyphs, font, places);
        parts.Add(new Part(builder.Build()!, colour, line, Fonts.IsPainted(font.Typeface)));
        covered.Offset(0, line);
        ink = ink.IsEmpty ? covered : SKRect.Union(ink, covered);
    }

    /// <summary>Draws all of it, faded as a whole: the outline must not shine through the letters.</summary>
    public void Draw(SKCanvas canvas, float opacity)
    {
        if (opacity >= 1)
        {
            Draw(canvas);
            return;
        }
        using var faded = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };
        canvas.SaveLayer(Reach, faded);
        Draw(canvas);
        canvas.Restore();
    }

    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = style.Edge };
        if (style.Outline > 0)
        {
            paint.IsStroke = true;
            paint.StrokeWidth = style.Outline * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
            DrawBehind(canvas, paint, style.Outline * .7f);
            DrawBehind(canvas, paint, 0);
            paint.IsStroke = false;
        }
        else
        {
            using SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, ShadowBlur);
            paint.MaskFilter = soft;
            paint.Color = style.Edge.WithAlpha(140);
            DrawBehind(canvas, paint, Lower);
            paint.MaskFilter = null;
        }

        using SKShader? ramp = style.Letters is null ? null : SKShader.CreateLinearGradient(
            new SKPoint(0, -style.Size * scale * .42f), new SKPoint(0, style.Size * scale * .38f), style.Letters, SKShaderTileMode.Clamp);
        foreach (Part part in parts)
        {
            paint.Shader = part.Colour is null ? ramp : null;
            paint.Color = part.Colour ?? style.Colour;
            canvas.Translate(0, part.Line);
            canvas.DrawText(part.Letters, 0, 0, paint);
            canvas.Translate(0, -part.Line);
        }
    }

    void DrawBehind(SKCanvas canvas, SKPaint paint, float lower)
    {
        foreach (Part part in parts)
        {
            if (!part.IsPainted)
                canvas.DrawText(part.Letters, 0, part.Line + lower, paint);
        }
    }
}
