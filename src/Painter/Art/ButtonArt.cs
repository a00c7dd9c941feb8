namespace Fortress.Painter.Art;

/// <summary>Buttons: a face on a lip. A pressed one sinks by most of its lip.</summary>
public static class ButtonArt
{
    /// <summary>A button without content. Returns its face, in whose middle text and icon belong.</summary>
    public static SKRect Button(this SKCanvas canvas, SKRect box, Tone tone, float lip = 12, float radius = 26, bool pressed = false)
    {
        SKPath whole = Round(box, radius);
        if (pressed)
            canvas.Shadow(whole, 3, 4);
        else
            canvas.Shadow(whole, 10, 10);
        canvas.Solid(whole, Down(tone.Lip, tone.Lip.Darker(.35f)));

        SKRect face = pressed
            ? new(box.Left, box.Top + lip * .75f, box.Right, box.Bottom - lip * .25f)
            : new(box.Left, box.Top, box.Right, box.Bottom - lip);
        SKPath front = Round(face, radius);
        canvas.Fill(front, pressed
            ? Down(tone.Top.Darker(.15f), tone.Bottom.Darker(.1f))
            : Down(tone.Top, tone.Top.Mix(tone.Bottom, .35f), tone.Bottom));
        canvas.Fill(front, Around(face.MidX, face.Bottom, face.Width * .62f, tone.Glow.Fade(.45f), tone.Glow.Fade(0)));

        if (pressed)
        {
            canvas.Sunk(front, 8, .45f, 6);
            return face;
        }

        using (canvas.Within(front))
        {
            var gloss = new SKRect(face.Left + 8, face.Top + 6, face.Right - 8, face.Top + face.Height * .46f);
            canvas.Fill(Round(gloss, radius * .75f), Down(White.Fade(.5f), White.Fade(.1f)));
        }
        canvas.Rim(front, 3.5f, .85f, .35f, .8f);
        return face;
    }

    /// <summary>A button with a text, and an icon on the right of it.</summary>
    public static void Button(this SKCanvas canvas, SKRect box, Tone tone, string text, float size,
        string? icon = null, float lip = 12, float radius = 26, bool pressed = false)
    {
        SKRect face = canvas.Button(box, tone, lip, radius, pressed);
        TextStyle style = Title(size, 4) with { Colour = White, Edge = tone.Ink };
        float textWidth = Lettering.Width(text, style);
        float iconSpace = icon is null ? 0 : size * 1.4f;
        float left = face.MidX - (textWidth + iconSpace) / 2;

        canvas.Write(text, left, face.MidY, style with { Align = Align.Left });
        if (icon is not null)
            canvas.ButtonIcon(icon, left + textWidth + size * .875f, face.MidY, size * 1.05f, tone);
    }

    /// <summary>A button with an icon alone.</summary>
    public static void IconButton(this SKCanvas canvas, SKRect box, Tone tone, string icon)
    {
        SKRect face = canvas.Button(box, tone, 10, box.Height * .3f);
        canvas.ButtonIcon(icon, face.MidX, face.MidY, face.Height * .62f, tone);
    }

    /// <summary>The square button around a point.</summary>
    public static void IconButton(this SKCanvas canvas, float x, float y, float radius, Tone tone, string icon) =>
        canvas.IconButton(Box(x - radius, y - radius, radius * 2, radius * 2 + 8), tone, icon);

    /// <summary>The one strong button of a screen, in its golden frame. Returns its face.</summary>
    public static SKRect MainButton(this SKCanvas canvas, SKRect box, Tone tone, bool studs = false, bool pressed = false)
    {
        SKRect outer = box.Grown(11);
        SKPath frame = Round(outer, box.Height * .31f);
        canvas.Shadow(frame, 14, 18, .7f);
        canvas.Solid(frame, Metal(GoldMetal));
        canvas.Rim(frame, 4, .9f, .5f);
        SKRect face = canvas.Button(box, tone, box.Height * .11f, box.Height * .255f, pressed);
        if (studs)
        {
            canvas.Stud(outer.Left, box.MidY, 30);
            canvas.Stud(outer.Right, box.MidY, 30);
        }
        return face;
    }

    static void ButtonIcon(this SKCanvas canvas, string icon, float x, float y, float size, Tone tone) =>
        canvas.Relief(icon, Centred(x, y, size, size), [.. Cream[..3], tone.Ink], 3.5f);
}
