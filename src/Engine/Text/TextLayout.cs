using Topten.RichTextKit;

namespace Fortress.Engine;

/// <summary>
/// A text in its shape: lines of glyphs that stand in or around a box as the style wants. Too long for the box, it shrinks, and
/// is cut with "…" when that isn't enough.
/// </summary>
sealed class TextLayout : IDisposable
{
    const float Smallest = .7f;
    const float PictureHeight = 1.15f;

    /// <summary>Glyphs of one colour in one line; their 0, 0 is the place of the text, at the visual middle of the line.</summary>
    readonly record struct Part(SKTextBlob Glyphs, SKColor? Colour, float Line, bool Outlined);

    readonly record struct Picture(SKImage Image, SKRect Box);

    /// <summary>A style that remembers what the tags said.</summary>
    sealed class Tagged(Look look) : Style
    {
        public Look Look => look;
    }

    static readonly Fonts.Mapper Mapper = new();

    readonly TextStyle style;
    readonly List<Part> parts = [];
    readonly List<Picture> pictures = [];
    readonly string letters;
    readonly List<(int Start, Look Look)> looks;
    readonly bool leftToRight;
    readonly float halfHeight;

    /// <summary>What the letters cover, without outline and shadow.</summary>
    public SKRect Extent { get; private set; }

    /// <summary>What is read from left to right, line by line.</summary>
    public string Seen { get; private set; } = "";

    /// <summary>How much it had to shrink.</summary>
    public float Scale { get; private set; } = 1;

    /// <param name="stored">The text with its tags.</param>
    /// <param name="style">How it looks.</param>
    /// <param name="box">Where it stands; a width or height of 0 sets no limit.</param>
    /// <param name="wraps">Whether a line that is too long goes on below.</param>
    /// <param name="fromTop">Whether the first line stands at the top of the box, instead of all in its middle.</param>
    public TextLayout(string stored, TextStyle style, SKRect box, bool wraps, bool fromTop)
    {
        this.style = style;
        string tidy = Persian.Tidy(stored);
        if (style.AsTyped)
        {
            letters = tidy;
            looks = [(0, new Look(null, style.Size))];
            leftToRight = style.LeftToRight || !Persian.IsWrittenIn(tidy);
        }
        else
        {
            (string plain, List<(int Start, Look Look)> tags) = Markup.Read(tidy, style.Size);
            (letters, List<int> from) = Persian.Write(plain, style.LeftToRight);
            looks = [.. tags.Select(tag => (from.FindIndex(at => at >= tag.Start) is var start && start >= 0 ? start : letters.Length, tag.Look))];
            leftToRight = style.LeftToRight;
        }
        halfHeight = HalfHeight(tidy, style.Font);
        if (letters.Length > 0)
            Place(Fit(box.Width, box.Height, wraps), box, fromTop);
    }

    public void Dispose()
    {
        foreach (Part part in parts)
            part.Glyphs.Dispose();
    }

    /// <summary>Draws outline or shadow, then the letters and the pictures among them.</summary>
    public void Draw(SKCanvas canvas)
    {
        using var paint = new SKPaint { IsAntialias = true, Color = style.Edge };
        if (style.Outline > 0)
        {
            paint.IsStroke = true;
            paint.StrokeWidth = style.Outline * 2;
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.StrokeCap = SKStrokeCap.Round;
            Under(style.Outline * .7f);
            Under(0);
            paint.IsStroke = false;
        }
        else
        {
            using SKMaskFilter soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.5f);
            paint.MaskFilter = soft;
            paint.Color = style.Edge.WithAlpha(140);
            Under(Math.Max(2, style.Size * .05f));
            paint.MaskFilter = null;
        }

        using SKShader? ramp = style.Letters is null ? null : SKShader.CreateLinearGradient(
            new SKPoint(0, -style.Size * .42f * Scale), new SKPoint(0, style.Size * .38f * Scale), style.Letters, SKShaderTileMode.Clamp);
        foreach (Part part in parts)
        {
            paint.Shader = part.Colour is null ? ramp : null;
            paint.Color = part.Colour ?? style.Colour;
            canvas.Translate(0, part.Line);
            canvas.DrawText(part.Glyphs, 0, 0, paint);
            canvas.Translate(0, -part.Line);
        }
        foreach (Picture picture in pictures)
            canvas.DrawImage(picture.Image, picture.Box, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

        void Under(float lower)
        {
            foreach (Part part in parts)
            {
                if (part.Outlined)
                    canvas.DrawText(part.Glyphs, 0, part.Line + lower, paint);
            }
        }
    }

    TextBlock Fit(float width, float height, bool wraps)
    {
        TextBlock whole = Shape(1, wraps && width > 0 ? width : null);
        if (Fits(whole))
            return whole;

        if (wraps)
        {
            // Smaller letters break elsewhere, so the right size can only be tried.
            for (Scale = .95f; Scale > Smallest; Scale -= .05f)
            {
                TextBlock smaller = Shape(Scale, width > 0 ? width : null);
                if (Fits(smaller))
                    return smaller;
            }
        }
        else
        {
            Scale = width / whole.MeasuredWidth;
        }
        Scale = Math.Max(Smallest, Scale);

        TextBlock last = Shape(Scale, wraps && width > 0 ? width : null);
        if (Fits(last))
            return last;
        if (width > 0)
            last.MaxWidth = width;
        if (!wraps)
            last.MaxLines = whole.Lines.Count;
        else if (height > 0)
            last.MaxHeight = Math.Max(height, last.Lines[0].Height);
        return last;

        bool Fits(TextBlock block) => (width <= 0 || block.MeasuredWidth <= width + .5f)
            && (height <= 0 || !wraps || block.MeasuredHeight <= height + .5f);
    }

    TextBlock Shape(float scale, float? width)
    {
        var block = new TextBlock
        {
            FontMapper = Mapper,
            BaseDirection = leftToRight ? TextDirection.LTR : TextDirection.RTL,
            Alignment = TextAlignment.Left,
            MaxWidth = width,
        };
        for (int i = 0; i < looks.Count; i++)
        {
            (int start, Look look) = looks[i];
            int end = i + 1 < looks.Count ? looks[i + 1].Start : letters.Length;
            if (end > start)
                block.AddText(letters.AsSpan(start, end - start), StyleOf(look, scale));
        }
        return block;
    }

    Tagged StyleOf(Look look, float scale)
    {
        var tagged = new Tagged(look) { FontFamily = style.Font, FontSize = look.Size * scale, LineHeight = style.LineHeight };
        if (look.Picture >= 0)
        {
            // A space, made as wide as the picture.
            using var font = new SKFont(Fonts.Face(style.Font), tagged.FontSize);
            tagged.ReplacementCharacter = ' ';
            tagged.LetterSpacing = SizeOf(look.Picture, tagged.FontSize).Width + tagged.FontSize * .12f - font.MeasureText(" ");
        }
        return tagged;
    }

    SKSize SizeOf(int picture, float size)
    {
        if (picture >= style.Pictures.Count)
            return default;
        SKImage image = style.Pictures[picture];
        return new SKSize(size * PictureHeight * image.Width / image.Height, size * PictureHeight);
    }

    void Place(TextBlock block, SKRect box, bool fromTop)
    {
        float half = halfHeight * style.Size * Scale;
        float first = BaseLine(block.Lines[0]), last = BaseLine(block.Lines[^1]);
        float down = fromTop ? box.Top : box.MidY + half - (first + last) / 2;
        SKRect extent = SKRect.Empty;
        var seen = new List<string>();
        using var builder = new SKTextBlobBuilder();

        foreach (TextLine line in block.Lines)
        {
            (float left, float right) = Ink(line);
            float aside = style.Align switch
            {
                Align.Left => box.Left - left,
                Align.Middle => box.MidX - (left + right) / 2,
                _ => box.Right - right,
            };
            float middle = BaseLine(line) + down - half;
            foreach (FontRun run in line.Runs.Where(run => run.RunKind != FontRunKind.TrailingWhitespace))
                Add(builder, run, aside, BaseLine(line) - half, middle);

            SKRect ink = new(left + aside, middle - half, right + aside, middle + half);
            extent = extent.IsEmpty ? ink : SKRect.Union(extent, ink);
            seen.Add(Reading(line));
        }
        Extent = extent;
        Seen = string.Join('\n', seen);
    }

    void Add(SKTextBlobBuilder builder, FontRun run, float aside, float middle, float line)
    {
        Look look = ((Tagged)run.Style).Look;
        if (look.Picture >= 0)
        {
            SKSize size = SizeOf(look.Picture, run.Style.FontSize);
            if (!size.IsEmpty)
                pictures.Add(new Picture(style.Pictures[look.Picture], SKRect.Create(
                    run.XCoord + aside + (run.Width - size.Width) / 2, line - size.Height / 2, size.Width, size.Height)));
            return;
        }

        Span<SKPoint> places = run.GlyphPositions.AsSpan();
        for (int i = 0; i < places.Length; i++)
            places[i].Offset(aside, -middle);
        using SKFont font = FontOf(run);
        builder.AddPositionedRun(run.Glyphs.AsSpan(), font, places);
        if (builder.Build() is SKTextBlob glyphs)
            parts.Add(new Part(glyphs, look.Colour, line, !Fonts.IsPainted(run.Typeface)));
    }

    static SKFont FontOf(FontRun run) =>
        new(run.Typeface, run.Style.FontSize) { Subpixel = true, Hinting = SKFontHinting.None, Edging = SKFontEdging.Antialias };

    static float BaseLine(TextLine line) => line.YCoord + line.BaseLine;

    /// <summary>From where to where a line is really covered; the room that letters leave beside them doesn't count.</summary>
    static (float Left, float Right) Ink(TextLine line)
    {
        (float left, float right) = (float.MaxValue, float.MinValue);
        foreach (FontRun run in line.Runs.Where(run => run.RunKind != FontRunKind.TrailingWhitespace))
        {
            if (((Tagged)run.Style).Look.Picture >= 0)
            {
                (left, right) = (Math.Min(left, run.XCoord), Math.Max(right, run.XCoord + run.Width));
                continue;
            }
            using SKFont font = FontOf(run);
            ReadOnlySpan<ushort> glyphs = run.Glyphs.AsSpan();
            var bounds = new SKRect[glyphs.Length];
            font.GetGlyphWidths(glyphs, new float[glyphs.Length], bounds);
            for (int i = 0; i < bounds.Length; i++)
            {
                if (!bounds[i].IsEmpty)
                {
                    left = Math.Min(left, run.GlyphPositions[i].X + bounds[i].Left);
                    right = Math.Max(right, run.GlyphPositions[i].X + bounds[i].Right);
                }
            }
        }
        return left > right ? (0, 0) : (left, right);
    }

    /// <summary>The letters of a line as they are seen from left to right.</summary>
    static string Reading(TextLine line) => string.Concat(line.Runs
        .Where(run => run.RunKind != FontRunKind.TrailingWhitespace)
        .OrderBy(run => run.XCoord)
        .SelectMany(run =>
        {
            IEnumerable<int> letters = run.CodePoints.AsSpan().ToArray();
            return run.Direction == TextDirection.RTL ? letters.Reverse() : letters;
        })
        .Where(letter => letter is not (0x200E or 0x200F))
        .Select(char.ConvertFromUtf32));

    /// <summary>Distance from the base line to the visual middle, as a part of the size.</summary>
    static float HalfHeight(string text, string font) =>
        font == Fonts.Lalezar ? .29f
        : font == Fonts.Cinzel ? .35f
        : text.Any(char.IsLetter) ? .30f
        : .355f;
}
