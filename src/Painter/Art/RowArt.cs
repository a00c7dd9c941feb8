namespace Fortress.Painter.Art;

/// <summary>The ground of a row in a list.</summary>
/// <param name="Gloss">How far light reaches down from the upper edge.</param>
/// <param name="Rays">How bright rays shine behind the medal on the right.</param>
public sealed record RowLook(string Name, SKColor[] Metal, Ink Ink, float Width, float Height, float Frame = 3.5f, float Gloss = 0, float Rays = 0, bool Glows = false)
{
    /// <summary>The steps on which the three best players stand.</summary>
    public static readonly RowLook First = new("1", GoldMetal, Down("#FFC94A", "#D0701C", "#5A2008"), 1032, 206, 7, 93, .34f, true);
    public static readonly RowLook Second = new("2", Silver, Down("#A9BCD8", "#566C94", "#1C2848"), 1032, 174, 7, 78, .18f);
    public static readonly RowLook Third = new("3", Copper, Down("#E0965A", "#94502A", "#341608"), 1032, 160, 7, 72, .18f);
    public static readonly RowLook[] Steps = [First, Second, Third];

    /// <summary>Places below them: the player's own, and all others.</summary>
    public static readonly RowLook Player = new("player", TurquoiseMetal, Down("#2FB8B8", "#0E6A88", "#0A2E52"), 1000, 122, 5, Glows: true);
    public static readonly RowLook Other = new("other", LapisMetal, Down("#2C4698", "#1A2C6C", "#121E50"), 1000, 122);

    /// <summary>Battles of the past.</summary>
    public static readonly RowLook Won = new("won", GoldMetal, Down("#35965A", "#1B5E60", "#0F2A4E"), 1032, 436, 5, 44);
    public static readonly RowLook Lost = new("lost", RubyMetal, Down("#A83A4C", "#551C4E", "#1C133E"), 1032, 436, 5, 44);
    public static readonly RowLook Equal = new("equal", LapisMetal, Down("#6A7AA8", "#3A4A80", "#1A2450"), 1032, 436, 5, 44);

    /// <summary>Values of a card that rises.</summary>
    public static readonly RowLook Value = new("value", LapisMetal, Down("#23357C", "#0F1740"), 860, 128, 4);

    public static readonly RowLook[] All = [Player, Other, Won, Lost, Equal, Value];
}

/// <summary>Rows of lists, and what marks them.</summary>
public static class RowArt
{
    const float Radius = 36;

    /// <summary>The ground of a row with its upper left corner at x, y.</summary>
    public static SKRect Row(this SKCanvas canvas, float x, float y, RowLook look)
    {
        SKRect box = Box(x, y, look.Width, look.Height);
        if (look.Glows)
            canvas.Line(Round(box, Radius), 28, look.Metal[1].Fade(.75f), blur: 14);
        SKPath row = canvas.Plate(box, Radius, look.Ink);
        using (canvas.Within(row))
        {
            if (look.Rays > 0)
                canvas.Rays(box.Right - 110, box.MidY, 1100, 24, White, look.Rays, .05f);
            canvas.Fill(Box(x, y, look.Width, look.Gloss), Down(White.Fade(.25f), White.Fade(.02f)));
        }
        canvas.Metal(row, look.Metal, look.Frame, 0);
        return box;
    }

    /// <summary>A small bright plate for a word: a result, the head of a column, a present.</summary>
    public static void WordPlate(this SKCanvas canvas, SKRect box, Tone tone)
    {
        SKPath plate = Round(box, 20);
        canvas.Solid(plate, Down(tone.Top, tone.Bottom), 7);
        canvas.Rim(plate, 3.5f, .85f, .4f);
    }

    /// <summary>The ground of a medallion with an icon: what kind of card it is, how rare.</summary>
    public static void Medallion(this SKCanvas canvas, float x, float y, Tone tone)
    {
        canvas.MetalStar(x, y, 66, GoldMetal, .84f);
        canvas.Well(Circle(x, y, 47), Down(tone.Lip, tone.Bottom));
    }
}
