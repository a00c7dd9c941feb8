namespace Fortress.Painter.Art;

/// <summary>The sealed letter that brings the code for signing in.</summary>
public static class LetterArt
{
    /// <summary>The picture field above the pages where one signs in.</summary>
    public static void LetterField(this SKCanvas canvas, SKRect box)
    {
        SKPath field = Round(box, 36);
        using (canvas.Within(field))
        {
            canvas.Fill(field, Down("#2B56C8", "#1A2F86", "#122058"));
            canvas.Haze(box.MidX, box.Top + 210, 460, Hex("#4FD8E8"), .75f);
            canvas.Sunbeams(box.MidX, box.Top + 210, 760, 18, Sunlight, .7f, .09f);
            canvas.Sparks(field.Bounds, 30, Hex("#9BF5EA"), 4, 1.5f, 4.5f);
            canvas.Fill(Oval(box.MidX, box.Top + 370, 260, 26), Night9.Fade(.5f), 12);
        }
        canvas.Sunk(field, 8, .5f, 8);
        canvas.Letter(box.MidX, box.Top + 240);
        canvas.Twinkle(box.Left + 258, box.Top + 136, 38, PaleGold);
        canvas.Twinkle(box.Left + 698, box.Top + 200, 28, PaleGold);
    }

    static void Letter(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        SKPath envelope = Round(Box(-200, -120, 400, 250), 20);
        canvas.Shadow(envelope, 18, 16);
        canvas.Solid(envelope, Down("#FFF9E6", "#F2D9A4", "#C99A5A"), 12);
        using (canvas.Within(envelope))
        {
            SKPath pocket = Svg("M-200 128L-20 -4H20L200 128Z");
            canvas.Line(pocket, 4, "#8A5A2A");
            canvas.Fill(pocket, Down("#FFF1CE", "#DDB474"));
            SKPath flap = Svg("M-204 -124H204L22 32Q0 48 -22 32Z");
            canvas.Shadow(flap, 8, 8, .45f);
            canvas.Line(flap, 4, "#8A5A2A");
            canvas.Fill(flap, Down("#FFFDF2", "#F6E2B4"));
            canvas.Rim(flap, 3, .8f, .3f);
        }
        canvas.Rim(envelope, 4, .9f, .4f);
        canvas.Sticker(0, 26, 62, new Look("castle", Hex("#FFD9B0"), Hex("#D8344A"), Hex("#7A0F2A")));
    }
}
