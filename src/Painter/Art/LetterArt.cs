namespace Fortress.Painter.Art;

/// <summary>The pictures above the pages of the account: a sealed letter with a code, and what a password opens.</summary>
public static class LetterArt
{
    /// <summary>An envelope around 0, 0, sealed by the court.</summary>
    public static void Letter(this SKCanvas canvas)
    {
        SKPath envelope = Round(Box(-200, -120, 400, 250), 20);
        canvas.Fill(Oval(0, 140, 250, 20), Night.Fade(.5f), 12);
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
        canvas.Sticker(0, 26, 62, new Emblem("castle", Hex("#FFD9B0"), Hex("#D8344A"), Hex("#7A0F2A")));
    }

    /// <summary>A golden padlock and its key around 0, 0.</summary>
    public static void LockAndKey(this SKCanvas canvas)
    {
        canvas.Fill(Oval(0, 128, 240, 20), Night.Fade(.5f), 12);
        canvas.Fill(Oval(-82, 26, 44, 52), Night);
        canvas.Relief("padlock", Centred(-82, -18, 214, 236), GoldMetal, 7);
        using var leaning = canvas.Leaning(24, 120, -6);
        canvas.Relief("key", Centred(128, -10, 130, 240), GoldMetal, 7);
    }
}
