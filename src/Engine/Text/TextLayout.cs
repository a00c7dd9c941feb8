using Topten.RichTextKit;

namespace Fortress.Engine;

/// <summary>
/// A text laid out in or around its box. Too long for the box, it shrinks, and is cut with "…" when that isn't enough.
/// </summary>
sealed class TextLayout : IDisposable
{
    const float PictureHeight = 1.15f;
    const float RoomBesidePicture = .3f;

    /// <summary>A style that remembers what the tags said.</summary>
    sealed class Tagged(Look look) : Style
    {
        public Look Look => look;
    }

    static readonly Fonts.Mapper Mapper = new();

    readonly TextStyle style;
    readonly SKRect box;
    readonly List<(string Name, SKRect Box)> pictures = [];
    TextBlock? block;
    string letters = "";
    List<(int Start, Look Look)> looks = [];
    bool leftToRight;
    float aside;

    /// <param name="stored">The text with its tags.</param>
    /// <param name="style">How it looks.</param>
    /// <param name="box">Where it stands; a width or height of 0 sets no limit.</param>
    /// <param name="wraps">Whether a line that is too long goes on below.</param>
    /// <param name="fromTop">Whether the only line stands at the top of the box, instead of all in its middle.</param>
    /// <param name="hasCaret">Whether places between the letters are going to be asked for.</param>
    public TextLayout(string stored, TextStyle style, SKRect box, bool wraps, bool fromTop, bool hasCaret)
    {
        (this.style, this.box) = (style, box);
        if (!fromTop && !hasCaret && TryNumber(stored) is Lettering number)
        {
            Lettering = number;
            return;
        }

        Read(Persian.Writable(Persian.Clean(stored, hasPieces: !style.AsTyped)));
        if (letters.Length == 0)
        {
            Lettering = new Lettering(style, 1);
            return;
        }
        block = Fit(wraps, out float scale);
        Lettering = new Lettering(style, scale);
        Place(block, fromTop);
    }

    public Lettering Lettering { get; }

    /// <summary>The share of its size down to which it shrinks. Of what somebody has typed each letter counts.</summary>
    float Smallest => style.AsTyped ? .6f : .7f;

    /// <summary>From the first letter to the last, from the top of the only line to the foot of the last one.</summary>
    public SKRect Extent { get; private set; }

    /// <summary>What is read from left to right, line by line.</summary>
    public string Seen => block is null ? letters : string.Join('\n', block.Lines.Select(Reading));

    /// <summary>Whether it is too long for the box even with the smallest letters.</summary>
    public bool IsCut => block?.Truncated == true;

    public void Dispose() => Lettering.Dispose();

    /// <summary>Where the caret stands behind so many letters of the only line: at the far end of the last one.</summary>
    public float CaretAt(int letters)
    {
        foreach (FontRun run in block?.Lines[0].Runs ?? [])
        {
            if (letters <= run.End)
                return run.GetXCoordOfCodePointIndex(letters) + aside;
        }
        return 0;
    }

    /// <summary>From where to where a stretch of letters of the only line reaches: several pieces, where directions are mixed.</summary>
    public IEnumerable<(float Left, float Right)> Covered(int from, int to)
    {
        foreach (FontRun run in block?.Lines[0].Runs ?? [])
        {
            if (from >= run.End || to <= run.Start)
                continue;
            float one = run.GetXCoordOfCodePointIndex(Math.Max(from, run.Start)) + aside;
            float other = run.GetXCoordOfCodePointIndex(Math.Min(to, run.End)) + aside;
            yield return (Math.Min(one, other), Math.Max(one, other));
        }
    }

    /// <summary>Draws the pictures among the letters.</summary>
    public void DrawPictures(SKCanvas canvas, Textures textures, float opacity)
    {
        if (pictures.Count == 0)
            return;
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(opacity * 255)) };
        foreach ((string name, SKRect place) in pictures)
            textures[name].Draw(canvas, place, paint);
    }

    /// <summary>
    /// A plain number, such as a counter that runs up and is another text in each frame, needs no shaping. Null when it is
    /// something else, or has no room.
    /// </summary>
    Lettering? TryNumber(string stored)
    {
        const int Longest = 24;
        if (stored.Length > Longest)
            return null;
        ReadOnlySpan<char> digits = WriteNumber(stored, stackalloc char[2 * Longest]);
        if (digits.IsEmpty)
            return null;

        SKTypeface face = Fonts.Face(style.Font);
        using SKFont font = Lettering.Font(face, style.Size);
        Span<ushort> glyphs = stackalloc ushort[digits.Length];
        Span<float> widths = stackalloc float[digits.Length];
        Span<SKPoint> places = stackalloc SKPoint[digits.Length];
        font.GetGlyphs(digits, glyphs);
        if (glyphs.Contains((ushort)0))
            return null;
        font.GetGlyphWidths(glyphs, widths, default);

        float width = 0;
        foreach (float one in widths)
            width += one;
        float scale = box.Width > 0 ? Math.Min(1, box.Width / width) : 1;
        if (scale < Smallest)
            return null;

        font.Size *= scale;
        float half = HalfHeight("", style.Font) * font.Size;
        for (int i = 0; i < places.Length; i++)
            places[i] = new SKPoint(i == 0 ? 0 : places[i - 1].X + widths[i - 1] * scale, half);
        SKRect covered = Lettering.Measure(font, glyphs, places);
        float aside = Aside(covered);
        for (int i = 0; i < places.Length; i++)
            places[i].X += aside;

        letters = digits.ToString();
        var number = new Lettering(style, scale);
        number.Add(font, glyphs, places, box.MidY);
        Extent = SKRect.Create(covered.Left + aside, box.MidY - font.Size / 2, covered.Width, font.Size);
        return number;
    }

    /// <summary>The digits of a plain number, with its gaps; none if it is something else.</summary>
    ReadOnlySpan<char> WriteNumber(string stored, Span<char> room)
    {
        int count = 0;
        for (int i = 0; i < stored.Length; i++)
        {
            if (char.IsAsciiDigit(stored[i]))
            {
                if (!style.AsTyped && Persian.HasGapBefore(stored, i))
                    room[count++] = ' ';
                room[count++] = style.AsTyped ? stored[i] : Persian.Digit(stored[i]);
            }
            else if (Persian.IsBetweenThousands(stored, i))
                room[count++] = ' ';
            else
                return default;
        }
        return room[..count];
    }

    void Read(string tidy)
    {
        if (style.AsTyped)
        {
            letters = tidy.Replace('\n', ' ');
            looks = [(0, new Look(null, style.Size))];
            leftToRight = style.LeftToRight || !Persian.IsWrittenIn(tidy);
            return;
        }
        (string plain, List<(int Start, Look Look)> tags) = Markup.Read(tidy, style.Size);
        (letters, List<int> from) = Persian.Write(plain, style.LeftToRight);
        leftToRight = style.LeftToRight;
        int at = 0;
        foreach ((int start, Look look) in tags)
        {
            while (at < from.Count && from[at] < start)
                at++;
            looks.Add((at, look));
        }
    }

    /// <summary>Shrinks the text until it fits into the box. What is still too long then is cut.</summary>
    TextBlock Fit(bool wraps, out float scale)
    {
        scale = 1;
        TextBlock whole = Shape(scale, wraps);
        if (Fits(whole))
            return whole;

        if (!wraps)
        {
            float across = box.Width > 0 ? box.Width / whole.MeasuredWidth : 1;
            float down = box.Height > 0 && whole.Lines.Count > 1 ? box.Height / whole.MeasuredHeight : 1;
            scale = Math.Max(Smallest, Math.Min(across, down));
        }
        else
        {
            // Smaller letters break elsewhere, so the right size can only be tried.
            bool mayFit = box.Height <= 0 || whole.MeasuredHeight * Smallest * Smallest < box.Height;
            for (scale = .95f; mayFit && scale > Smallest; scale -= .05f)
            {
                TextBlock smaller = Shape(scale, wraps);
                if (Fits(smaller))
                    return smaller;
            }
            scale = Smallest;
        }

        TextBlock last = Shape(scale, wraps);
        if (!Fits(last))
            Cut(last, wraps ? null : whole.Lines.Count);
        return last;
    }

    /// <summary>A single line may stand out of a low box: only the room above and below its letters does.</summary>
    bool Fits(TextBlock block) => (box.Width <= 0 || block.MeasuredWidth <= box.Width + .5f)
        && (box.Height <= 0 || block.Lines.Count == 1 || block.MeasuredHeight <= box.Height + .5f);

    void Cut(TextBlock block, int? lines)
    {
        if (box.Width > 0)
            block.MaxWidth = box.Width;
        if (lines is not null)
            block.MaxLines = lines;
        if (box.Height > 0 && block.Lines.Count > 1)
            block.MaxHeight = Math.Max(box.Height, block.Lines[0].Height);
    }

    TextBlock Shape(float scale, bool wraps)
    {
        var shaped = new TextBlock
        {
            FontMapper = Mapper,
            BaseDirection = leftToRight ? TextDirection.LTR : TextDirection.RTL,
            Alignment = TextAlignment.Left,
            MaxWidth = wraps && box.Width > 0 ? box.Width : null,
        };
        for (int i = 0; i < looks.Count; i++)
        {
            (int start, Look look) = looks[i];
            int end = i + 1 < looks.Count ? looks[i + 1].Start : letters.Length;
            if (end > start)
                shaped.AddText(letters.AsSpan(start, end - start), StyleOf(look, scale));
        }
        return shaped;
    }

    Tagged StyleOf(Look look, float scale)
    {
        var tagged = new Tagged(look) { FontFamily = style.Font, FontSize = look.Size * scale, LineHeight = style.LineHeight };
        if (look.Picture >= 0)
        {
            // A space, made as wide as the picture.
            using SKFont font = Lettering.Font(Fonts.Face(style.Font), tagged.FontSize);
            tagged.ReplacementCharacter = ' ';
            tagged.LetterSpacing = SizeOf(look.Picture, tagged.FontSize).Width + tagged.FontSize * RoomBesidePicture - font.MeasureText(" ");
        }
        return tagged;
    }

    SKSize SizeOf(int picture, float size)
    {
        if (picture >= style.Pictures.Count)
            return default;
        (float width, float height) = PictureFile.Find(style.Pictures[picture])?.Size ?? (1, 1);
        return new SKSize(size * PictureHeight * width / height, size * PictureHeight);
    }

    void Place(TextBlock block, bool fromTop)
    {
        float size = style.Size * Lettering.Scale;
        float half = HalfHeight(letters, style.Font) * size;
        float down = fromTop ? box.Top : box.MidY + half - (BaseLine(block.Lines[0]) + BaseLine(block.Lines[^1])) / 2;
        foreach (TextLine line in block.Lines)
        {
            SKRect covered = default;
            foreach (FontRun run in line.Runs)
            {
                SKRect part = Measure(run);
                covered = covered.IsEmpty ? part : part.IsEmpty ? covered : SKRect.Union(covered, part);
            }

            aside = Aside(covered);
            float middle = BaseLine(line) + down - half;
            foreach (FontRun run in line.Runs)
                Add(run, half - BaseLine(line), middle);

            SKRect extent = new(covered.Left + aside, middle - size / 2, covered.Right + aside, middle + size / 2);
            Extent = Extent.IsEmpty ? extent : SKRect.Union(Extent, extent);
        }
    }

    /// <summary>How far a line must be moved to stand as the style aligns it.</summary>
    float Aside(SKRect line) => style.Align switch
    {
        Align.Left => box.Left - line.Left,
        Align.Middle => box.MidX - line.MidX,
        _ => box.Right - line.Right,
    };

    static SKRect Measure(FontRun run)
    {
        if (run.RunKind == FontRunKind.TrailingWhitespace)
            return default;
        if (((Tagged)run.Style).Look.Picture >= 0)
            return SKRect.Create(run.XCoord, 0, run.Width, 1);
        using SKFont font = Lettering.Font(run.Typeface, run.Style.FontSize);
        return Lettering.Measure(font, run.Glyphs.AsSpan(), run.GlyphPositions.AsSpan());
    }

    void Add(FontRun run, float down, float line)
    {
        if (run.RunKind == FontRunKind.TrailingWhitespace)
            return;
        Look look = ((Tagged)run.Style).Look;
        if (look.Picture >= 0)
        {
            SKSize size = SizeOf(look.Picture, run.Style.FontSize);
            if (!size.IsEmpty)
                pictures.Add((style.Pictures[look.Picture], SKRect.Create(
                    run.XCoord + aside + (run.Width - size.Width) / 2, line - size.Height / 2, size.Width, size.Height)));
            return;
        }

        SKPoint[] places = run.GlyphPositions.AsSpan().ToArray();
        for (int i = 0; i < places.Length; i++)
            places[i].Offset(aside, down);
        using SKFont font = Lettering.Font(run.Typeface, run.Style.FontSize);
        Lettering.Add(font, run.Glyphs.AsSpan(), places, line, look.Colour);
    }

    static float BaseLine(TextLine line) => line.YCoord + line.BaseLine;

    static string Reading(TextLine line) => string.Concat(line.Runs
        .Where(run => run.RunKind != FontRunKind.TrailingWhitespace)
        .OrderBy(run => run.XCoord)
        .SelectMany(run =>
        {
            IEnumerable<int> letters = run.CodePoints.AsSpan().ToArray();
            return run.Direction == TextDirection.RTL ? letters.Reverse() : letters;
        })
        .Where(letter => !Persian.IsMark(letter))
        .Select(letter => letter == 0xA0 ? " " : char.ConvertFromUtf32(letter)));

    /// <summary>Distance from the base line to the visual middle, as a part of the size.</summary>
    static float HalfHeight(string text, string font) =>
        font == Fonts.Lalezar ? .29f
        : text.Any(char.IsLetter) ? .30f
        : .355f;
}
