namespace Fortress.Painter.Art;

/// <summary>Where the best are honoured: steps for the first three players, and a wall of alcoves for badges.</summary>
public static class HonourArt
{
    /// <summary>A step of solid metal, the first the highest. Its lower edge stands on the floor.</summary>
    public static void PodiumStep(this SKCanvas canvas, SKRect box, int place)
    {
        RowLook look = RowLook.Steps[place - 1];
        SKRect front = new(box.Left + 12, box.Top + 24, box.Right - 12, box.Bottom);
        SKPath body = Rectangle(front);
        canvas.Shadow(body, 10, 14);
        canvas.Solid(body, look.Ink, 9);
        canvas.TileWork(body, 62, White.Fade(.1f));
        using (canvas.Within(body))
        {
            canvas.Rays(box.MidX, front.Top + 30, box.Height * 1.1f, 18, White, .2f, .09f);
            canvas.Fill(new SKRect(front.Left, front.Top, front.Right, front.Top + 46), Down(Night.Fade(.55f), Night.Fade(0)));
            canvas.Fill(new SKRect(front.Left, front.Bottom - 90, front.Right, front.Bottom), Down(Night.Fade(0), Night.Fade(.5f)));
        }
        foreach (float x in (float[])[front.Left + 9, front.Right - 9])
            canvas.Line(x, front.Top + 20, x, front.Bottom, 5, Down(look.Metal[1], look.Metal[2], look.Metal[3]));

        SKPath slab = Round(Box(box.Left, box.Top, box.Width, 46), 12);
        canvas.Shadow(slab, 8, 8);
        canvas.Solid(slab, Metal(look.Metal), 9);
        canvas.Rim(slab, 5, .95f, .5f);
        canvas.Line(box.Left + 26, box.Top + 25, box.Right - 26, box.Top + 25, 4, look.Metal[3].Fade(.45f));
    }

    /// <summary>The sun that rises behind the first of all players.</summary>
    public static void HonourSun(this SKCanvas canvas, float x, float y, float radius)
    {
        SKPath rays = Star(x, y, radius, .8f, points: 16);
        canvas.Line(rays, radius * .2f, GoldGlow.Fade(.6f), blur: radius * .12f);
        canvas.Solid(rays, Metal(GoldMetal), 12);
        canvas.Rim(rays, 5, .95f, .5f);
        canvas.Solid(Star(x, y, radius * .8f, .9f, points: 16, turn: MathF.PI / 16), Down("#FF9A3A", "#D8452E", "#7A1430"), 8);
    }

    /// <summary>Dusk over an arena, so that whoever stands before it is the brightest.</summary>
    public static void Dusk(this SKCanvas canvas, SKRect box)
    {
        canvas.Fill(box, Down(Night.Fade(.66f), Hex("#2A1C86").Fade(.3f), Hex("#1A1464").Fade(.4f), Hex("#0A0C34").Fade(.9f)).At(0, .26f, .66f, 1));
        canvas.Rays(540, 372, 1100, 24, Sunlight, .13f);
    }

    /// <summary>The plate that bears a player's name.</summary>
    public static void NameStone(this SKCanvas canvas, SKRect box)
    {
        SKPath plate = Svg("M-50 -34L-46 -50H46L50 -34V34L46 50H-46L-50 34Z").Placed(box.MidX, box.MidY, box.Width / 100, box.Height / 100);
        canvas.Shadow(plate, 12, 12);
        canvas.Solid(plate, Down("#3A62D8", "#1B3694", "#0E1C5C"), 10);
        canvas.TileWork(plate, 58, White.Fade(.09f));
        canvas.Metal(plate, GoldMetal, 7, 0);
        foreach (float x in (float[])[box.Left, box.Right])
            canvas.Stud(x, box.MidY, 24);
    }

    /// <summary>The number of a place: in the metal of the first three, then in lapis, and turquoise for the player.</summary>
    public static void PlaceStar(this SKCanvas canvas, float x, float y, float radius, SKColor[] metal)
    {
        canvas.MetalStar(x, y, radius, metal, .84f);
        canvas.Well(Circle(x, y, radius * .68f), Down(metal[3].Darker(.25f), metal[2].Darker(.15f)), radius * .08f);
    }

    /// <summary>An alcove in the wall with a shelf for a name. Light falls into it from above once there is something to show.</summary>
    public static void Alcove(this SKCanvas canvas, SKRect box, AlcoveLight light, float shelf = 62)
    {
        bool lit = light != AlcoveLight.Dark, chosen = light == AlcoveLight.Golden;
        if (chosen)
            canvas.Line(Round(box, 28), 34, GoldGlow, blur: 17);
        SKPath wall = canvas.Plate(box, 28, chosen ? Down("#4F7BE8", "#22409E") : lit ? Down("#3B57B4", "#1D2F7C") : Down("#1F2E6C", "#111A4A"), 56, 8);
        SKPath arch = Arch(box.MidX, box.Bottom - shelf, box.Width - 34, box.Height - shelf - 14);
        canvas.Well(arch, light switch
        {
            AlcoveLight.Golden => Down("#FFF3C8", "#FFB84A", "#C8502E", "#4A1440"),
            AlcoveLight.Blue => Down("#BFE6FF", "#4A7FEA", "#1B3A9E", "#0C1850"),
            _ => Down("#0C1236", "#141D50", "#0E1540"),
        }, 12, 7);
        using (canvas.Within(arch))
        {
            if (lit)
                canvas.Rays(box.MidX, box.Top + 30, box.Height, 20, White, .34f, .08f);
            canvas.Fill(Oval(box.MidX, box.Bottom - shelf, box.Width * .42f, box.Width * .1f), Night.Fade(.55f), 12);
        }
        if (lit)
            canvas.Metal(arch, GoldMetal, 5, 0);
        else
            canvas.Line(arch, 3, Lapis3.Fade(.28f));
        if (chosen)
            canvas.Metal(wall, GoldMetal, 7, 0);
        else
            canvas.Line(wall, lit ? 4 : 2.5f, lit ? Down(LapisMetal[0], LapisMetal[1], LapisMetal[2]) : Lapis3.Fade(.3f));
    }
}

/// <summary>Dark while nothing stands in it, golden around what the player uses.</summary>
public enum AlcoveLight { Dark, Blue, Golden }
