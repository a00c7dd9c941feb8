namespace Fortress.Painter.Art;

/// <summary>The season of crown and fire.</summary>
public static class SeasonArt
{
    /// <summary>Tongues of the fire behind the crown: place, width and height, from the middle outwards.</summary>
    static readonly (float X, float Width, float Height)[] Flames =
        [(0, 70, 276), (-50, 62, 236), (50, 62, 236), (-94, 50, 186), (94, 50, 186), (-126, 34, 130), (126, 34, 130)];

    static readonly (float Scale, string Colour)[] Heat = [(1.14f, "#8A1436"), (1, "#E8402E"), (.76f, "#FF8A2E"), (.5f, "#FFD45A")];

    /// <summary>A crown in flames, sign of the season, around its middle; about 400 wide.</summary>
    public static void CrownOfFire(this SKCanvas canvas)
    {
        canvas.Glow(0, -20, 290, Hex("#FF8A3A"), .75f);
        canvas.Tongues(Flames, 58, .96f);
        canvas.Relief("crown", Centred(0, 62, 330, 214), GoldMetal, 12);
        canvas.Twinkle(-118, -14, 30, White);
        canvas.Twinkle(96, 96, 20, White);
    }

    /// <summary>Its fire alone, for behind wide things; standing on 0, 0, about 600 wide.</summary>
    public static void WideFire(this SKCanvas canvas)
    {
        canvas.Glow(0, -110, 330, Hex("#FF8A3A"), .8f);
        (float, float, float)[] flames = [.. Flames.Select(flame => (flame.X * 1.9f, flame.Width * 1.7f, flame.Height * 1.1f))];
        canvas.Tongues(flames, 0, 1);
    }

    /// <summary>The hall of the season, with its fire at the foot.</summary>
    public static void FireHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 760, "#FFE9A8", "#F0703A", "#8A1E78", "#35105E");
        canvas.Blaze(GroundArt.Screen, 420);
        canvas.Fill(GroundArt.Screen, Down(Night.Fade(0), Night.Fade(0), Hex("#1A0430").Fade(.9f)).At(0, .74f, 1));
    }

    /// <summary>The band over the road of the season; the road scrolls under its fire.</summary>
    public static void SeasonHeader(this SKCanvas canvas, float height)
    {
        SKRect band = Box(0, 0, 1080, height);
        canvas.Fill(Box(0, height, 1080, 32), Down(Night.Fade(.7f), Night.Fade(0)));
        canvas.Fill(band, Down("#9A3FD8", "#5A1CA0", "#300C62"));
        using (canvas.Within(band))
        {
            canvas.Haze(540, 60, 620, Hex("#FFB86A"), .5f);
            canvas.Sunbeams(540, 96, 1000, 20, Sunlight, .5f, .08f);
            canvas.Blaze(band, 190);
            canvas.Fill(band, Down(Night.Fade(0), Hex("#1A0430").Fade(.55f)).At(.4f, 1));
        }
        canvas.TileWork(band, 72, White.Fade(.06f));
        canvas.GoldLine(height - 8);
    }

    /// <summary>Every fifth step of the road, without its number.</summary>
    public static void GreatStep(this SKCanvas canvas, bool reached)
    {
        SKColor[] metal = reached ? GoldMetal : LapisMetal;
        if (reached)
            canvas.Glow(0, 0, 110, GoldGlow, .5f);
        canvas.MetalStar(0, 0, 76, metal, .86f);
        canvas.MetalStar(0, 0, 62, metal, .8f);
        canvas.Well(Star(0, 0, 48, .8f), reached ? Down("#7A1030", "#E0503A") : Down("#0C1540", "#2A3F92"), 5);
    }

    /// <summary>A wide panel on which the fire of the season burns.</summary>
    /// <param name="lightX">Where the thing stands that the light comes from.</param>
    public static void SeasonPanel(this SKCanvas canvas, SKRect box, float lightX, float lightY, float fire, float radius = 44)
    {
        SKPath panel = canvas.Plate(box, radius, Down("#A24BE8", "#5A1CA6", "#2A0A5E"), 72, 14);
        using (canvas.Within(panel))
        {
            canvas.Haze(lightX, lightY, 420, Hex("#FFC46A"), .75f);
            canvas.Sunbeams(lightX, lightY, 1000, 20, Sunlight, .6f, .08f);
            canvas.Blaze(box, fire);
            canvas.Fill(box, Down(Night.Fade(0), Night.Fade(0), Hex("#1A0430").Fade(.72f)).At(0, .5f, 1));
            canvas.Sparks(box, 46, GoldGlow, 9, 1.6f, 5);
        }
        canvas.Metal(panel, GoldMetal, 7, 0);
    }

    /// <summary>A fire that burns from one edge to the other.</summary>
    public static void Blaze(this SKCanvas canvas, SKRect box, float height)
    {
        SKColor[] colours = Hex("#5A1670", "#8A1E60", "#BC3A4C", "#E0783A");
        var random = new Random(5);
        for (int row = 0; row < colours.Length; row++)
        {
            for (float x = box.Left - 40; x < box.Right + 60; x += 62)
            {
                float tall = height * (.55f + .6f * random.NextSingle()) * (1 - .2f * row);
                canvas.Fill(Tongue(x + random.Next(-14, 15), box.Bottom + 6, 54, tall, random.Next(2) == 0), colours[row]);
            }
        }
    }

    static void Tongues(this SKCanvas canvas, (float X, float Width, float Height)[] flames, float foot, float scale)
    {
        foreach ((float x, float width, float height) in flames)
            canvas.Line(Tongue(x * scale, foot, width * scale * 1.14f, height * scale * 1.14f, x < 0), 14 * scale, Night);
        foreach ((float size, string colour) in Heat)
        {
            foreach ((float x, float width, float height) in flames)
                canvas.Fill(Tongue(x * scale, foot, width * scale * size, height * scale * size, x < 0), colour);
        }
    }

    static SKPath Tongue(float x, float foot, float halfWidth, float height, bool left) =>
        Svg("M-1 0C-1.25 -.34 -.1 -.44 -.34 -1C.34 -.78 .3 -.6 .42 -.5C.62 -.56 .62 -.66 .6 -.72C1.1 -.46 1.2 -.2 1 0Z").Placed(x, foot, left ? halfWidth : -halfWidth, height);
}
