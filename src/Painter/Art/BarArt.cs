namespace Fortress.Painter.Art;

/// <summary>Bars that fill from the right, and the counters of money and cups.</summary>
public static class BarArt
{
    /// <summary>The empty bar.</summary>
    public static void BarWell(this SKCanvas canvas, SKRect box)
    {
        SKPath well = Round(box, box.Height / 2);
        canvas.Line(well, 8, Night);
        canvas.Line(well, 3, "#7C6A3E");
        canvas.Fill(well, Down("#050820", "#1B2758"));
        canvas.Sunk(well, 5, .7f, 4);
    }

    /// <summary>What fills a bar.</summary>
    public static void BarFilling(this SKCanvas canvas, SKRect box, Tone tone)
    {
        canvas.Fill(Round(box, box.Height / 2), Down(tone.Glow, tone.Top, tone.Bottom, tone.Bottom.Mix(tone.Lip, .4f)));
        var gloss = new SKRect(box.Left + 6, box.Top + 3, box.Right - 6, box.Top + box.Height * .42f);
        canvas.Fill(Round(gloss, box.Height * .2f), White.Fade(.45f));
    }

    /// <summary>The pale band that shows how full a bar was before.</summary>
    public static void BarGhost(this SKCanvas canvas, SKRect box) =>
        canvas.Fill(Round(box, box.Height / 2), Down(White.Fade(.55f), Tone.Blue.Glow.Fade(.3f)));

    /// <summary>The golden pill without its content.</summary>
    public static void CounterWell(this SKCanvas canvas, SKRect box)
    {
        SKPath pill = Round(box, box.Height / 2);
        canvas.Shadow(pill, 6, 6, .5f);
        canvas.Well(pill, Down("#070B26", "#18245C"), 5);
        canvas.Metal(pill, GoldMetal, 3.5f, 2);
    }

    /// <summary>The arrow at the end of the copies: green when the card can rise.</summary>
    public static void UpgradeArrow(this SKCanvas canvas, float x, float y, Tone tone)
    {
        SKPath arrow = Svg("M0 -25L23 2H11V22H-11V2H-23Z").Placed(x, y);
        canvas.Solid(arrow, Down(tone.Glow, tone.Top, tone.Bottom), 9);
        canvas.Rim(arrow, 2.5f, .8f, .4f, .6f);
    }

    /// <summary>Gets more of what a counter counts.</summary>
    public static void PlusButton(this SKCanvas canvas, SKRect box)
    {
        SKRect face = canvas.Button(box, Tone.Green, 6, box.Height * .28f);
        float arm = face.Height * .27f;
        SKPath plus = Svg("M-1 -.32H-.32V-1H.32V-.32H1V.32H.32V1H-.32V.32H-1Z").Placed(face.MidX, face.MidY, arm);
        canvas.Line(plus, 6, "#0E4428");
        canvas.Fill(plus, White);
    }
}
