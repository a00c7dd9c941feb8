namespace Fortress.Painter.Art;

/// <summary>The tracks on which a season and the arenas lead from reward to reward.</summary>
public static class TrackArt
{
    /// <summary>A step of the season, without its number.</summary>
    public static void SeasonStep(this SKCanvas canvas, float x, float y, bool reached)
    {
        canvas.MetalStar(x, y, 56, reached ? GoldMetal : LapisMetal);
        canvas.Well(Star(x, y, 42, .8f), reached ? Down("#5A2406", "#C46A14") : Down("#0C1540", "#2A3F92"), 5);
    }

    /// <summary>The rail between the two rows of a season; its golden part goes as far as the score.</summary>
    public static void SeasonRail(this SKCanvas canvas, SKRect box, bool reached)
    {
        if (reached)
            canvas.Fill(Box(box.Left + 4, box.Top, box.Width - 8, box.Height), Across("#E8901A", "#FFF0A6", "#E8901A"));
        else
            canvas.Solid(Rectangle(box), Across("#0A0C2C", "#2A2A6E", "#0A0C2C"), 10);
    }

    /// <summary>The ground of an arena's rewards. The arena that the player fights in shines.</summary>
    public static void ArenaPanel(this SKCanvas canvas, SKRect box, bool current, bool locked)
    {
        SKPath panel = Round(box, 40);
        if (current)
            canvas.Line(panel, 34, GoldGlow.Fade(.8f), blur: 17);
        canvas.Plate(box, 40, current ? Down("#3F6EE0", "#0E1746") : Down("#27418F", "#0E1746"), 72, 14);
        canvas.Metal(panel, locked ? LapisMetal : GoldMetal, current ? 8 : 5, 0);
    }

    /// <summary>An arena in a golden window.</summary>
    public static void ArenaWindow(this SKCanvas canvas, SKRect box, int arena)
    {
        SKPath window = Round(box, 30);
        using (canvas.Within(window))
        {
            canvas.Arena(arena, box);
            canvas.Fill(box, Down(Night.Fade(0), Night.Fade(.5f)).Between(box.MidY, box.Bottom));
        }
        canvas.Sunk(window, 10, .5f, 10);
        canvas.Metal(window, GoldMetal, 4, 2);
    }

    /// <summary>The number of cups at which a reward stands.</summary>
    public static void Threshold(this SKCanvas canvas, SKRect box, bool reached)
    {
        SKPath pill = Round(box, box.Height / 2);
        canvas.Solid(pill, reached ? Down("#FFD873", "#C4741A") : Down("#2A3F92", "#141F58"), 6);
        canvas.Rim(pill, 2.5f, .7f, .4f);
    }

    /// <summary>The rail with all arenas.</summary>
    public static void ArenaRail(this SKCanvas canvas, SKRect box)
    {
        SKPath rail = Round(box, box.Width / 2);
        canvas.Shadow(rail, 8);
        canvas.Well(rail, Down("#0A1038", "#16225C"), 8, outline: 7);
        canvas.Metal(rail, LapisMetal, 3.5f, 0);
    }

    /// <summary>An arena on the rail.</summary>
    public static void ArenaStar(this SKCanvas canvas, float x, float y, bool reached) =>
        canvas.MetalStar(x, y, reached ? 27 : 24, reached ? GoldMetal : LapisMetal, .82f);
}
