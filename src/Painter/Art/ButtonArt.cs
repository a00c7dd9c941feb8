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
}
