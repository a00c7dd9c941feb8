using System.Text.Json;

namespace Fortress.Painter.Art;

/// <summary>The 25 arenas: scenery in the colours of the sky, a landmark of carved stone, and the round floor.</summary>
public static class ArenaArt
{
    /// <summary>Colours of sky and ground and of the light, and the names of scenery and landmark.</summary>
    sealed record Site(string Name, SKColor Sky, SKColor Ground, SKColor Accent, string Scene, string Landmark);

    static readonly Site[] Sites = Read();

    /// <summary>The one whose landmark is drawn stone by stone.</summary>
    const int PalaceArena = 3;

    /// <summary>How many there are.</summary>
    public static int Count => Sites.Length;

    /// <summary>Draws an arena into a box of any shape; broad ones show only its landmark on the ground.</summary>
    public static void Arena(this SKCanvas canvas, int arena, SKRect box)
    {
        Site site = Sites[arena - 1];
        bool broad = box.Width > box.Height * 2;
        (float width, float height) = broad ? (1080, 1080 * box.Height / box.Width) : (1080, 900);
        float horizon = height * (broad ? .8f : .733f);
        float middle = height * (broad ? .5f : .478f);

        using var clip = canvas.Within(box);
        using var place = canvas.At(box.Left, box.Top, box.Width / width);
        canvas.Scenery(site, Box(-40, broad ? -height * .1f : 0, width + 80, horizon + (broad ? height * .18f : 40)), horizon + 40);
        canvas.Fill(Box(0, 0, width, height * .47f), Down(TopOf(site).Fade(.7f), TopOf(site).Fade(0)));
        canvas.Haze(540, middle, broad ? 450 : 520, site.Accent.Lighter(.2f), .75f);
        canvas.Sunbeams(540, middle, 900, 20, White, .5f, .08f);
        canvas.Fill(new SKRect(0, horizon, width, height), Down(site.Ground.Lighter(.12f), site.Ground.Darker(.35f), site.Ground.Darker(.75f)));
        canvas.Fill(Box(0, horizon, width, height * .04f), Down(Night.Fade(.45f), Night.Fade(0)));

        SKSize largest = broad ? new(height * 1.24f, height * .75f) : new(540, 560);
        canvas.Landmark(site, 540, horizon + height * .03f, largest);
        if (!broad)
            canvas.Floor(540, 752, 430, 88, site.Accent.Mix(site.Ground.Darker(.2f), .45f));
        canvas.Sparks(Box(80, height * .1f, 920, height * .7f), 20, site.Accent.Lighter(.3f), 7, 1.5f, 4.5f);
    }

    /// <summary>
    /// What lies behind the home screen in an arena, darker above, where the player's standing is read. The game lights the fires.
    /// </summary>
    public static void ArenaEvening(this SKCanvas canvas, int arena)
    {
        const float Horizon = 930;
        if (arena == PalaceArena)
        {
            canvas.EveningSky(Horizon, sunY: 500, sunRadius: 236);
            canvas.PalacePark(938, burning: false);
            canvas.HomeGround();
        }
        else
        {
            canvas.LandmarkEvening(Sites[arena - 1], Horizon);
        }
        canvas.Fill(Box(0, 0, 1080, 330), Down(Night.Fade(.88f), Night.Fade(.55f), Night.Fade(0)));
    }

    /// <summary>The landmark stands where the palace of the third arena stands.</summary>
    static void LandmarkEvening(this SKCanvas canvas, Site site, float horizon)
    {
        canvas.Fill(GroundArt.Screen, TopOf(site));
        canvas.Scenery(site, Box(-60, 250, 1200, horizon - 210), horizon + 40);
        canvas.Fill(Box(0, 0, 1080, 620), Down(TopOf(site), TopOf(site), TopOf(site).Fade(0)).At(0, .42f, 1));
        canvas.Haze(540, 600, 640, site.Accent.Lighter(.1f), .6f);
        canvas.Haze(540, 640, 360, Sunlight, .55f);
        canvas.Sunbeams(540, 600, 1300, 22, Sunlight, .6f);
        canvas.Fill(new SKRect(0, horizon, 1080, 1920),
            Down(site.Ground.Lighter(.15f), site.Ground.Darker(.4f), Night8).Between(horizon, horizon + 330));
        canvas.Fill(Box(0, horizon, 1080, 40), Down(Night.Fade(.5f), Night.Fade(0)));
        canvas.Landmark(site, 540, 962, new(680, 600));
        canvas.Torch(124, 1004, .46f);
        canvas.Torch(956, 1004, .46f);
        canvas.Floor(540, 1012, 440, 92, site.Accent.Mix(site.Ground.Darker(.2f), .45f));
        canvas.Fill(Box(0, 1130, 1080, 790), Down(Night8.Fade(0), Night8.Fade(.85f), Night8).At(0, .25f, 1));
        canvas.TileWork(Box(0, 1240, 1080, 520), 90, Lapis3.Fade(.06f), 2.5f);
    }

    /// <summary>The sign of an arena: its landmark on a medal, whose metal grows nobler with every fifth arena.</summary>
    public static void ArenaMedal(this SKCanvas canvas, int arena, float x, float y, float radius)
    {
        Site site = Sites[arena - 1];
        SKColor[] metal = new[] { Copper, Silver, GoldMetal, TurquoiseMetal, RubyMetal }[(arena - 1) / 5];
        canvas.MetalStar(x, y, radius, metal, .86f);
        SKPath field = Circle(x, y, radius * .74f);
        using (canvas.Within(field))
        {
            canvas.Fill(field, Around(x, y - radius * .1f, radius * .85f,
                site.Accent.Lighter(.35f), site.Sky.Mix(site.Accent, .4f), site.Sky.Mix(Hex("#14103C"), .75f)));
            canvas.Sunbeams(x, y, radius, 16, White, .5f);
            canvas.Fill(Box(x - radius, y + radius * .42f, radius * 2, radius), Down(site.Ground.Lighter(.1f), site.Ground.Darker(.5f)));
            canvas.Landmark(site, x, y + radius * .5f, new(radius * 1.02f, radius * .98f));
        }
        canvas.Sunk(field, radius * .1f, .55f, radius * .08f);
        canvas.Line(field, radius * .05f, metal[3]);
    }

    /// <summary>The battle field of an arena: the two sides keep their colours and take on those of the place.</summary>
    public static void ArenaBattleGround(this SKCanvas canvas, int arena)
    {
        // The far side stays between violet and red, the near one between green and blue.
        Site site = Sites[arena - 1];
        site.Accent.ToHsv(out float accent, out _, out _);
        site.Sky.ToHsv(out float sky, out _, out _);
        canvas.BattleGround(SKColor.FromHsv(245 + accent * .3f, 63, 47), SKColor.FromHsv(165 + sky * .15f, 80, 42));
    }

    /// <summary>The round floor that battles are fought on, seen from the front.</summary>
    public static void Floor(this SKCanvas canvas, float x, float y, float radiusX, float radiusY, SKColor tile)
    {
        SKPath top = Oval(x, y, radiusX, radiusY);
        SKPath side = Built(path =>
        {
            path.AddOval(Centred(x, y + 46, radiusX * 2, radiusY * 2));
            path.AddRect(Box(x - radiusX, y, radiusX * 2, 46));
        });
        canvas.Shadow(side, 26, 20);
        canvas.Solid(side, Across("#3A2016", "#A8703C", "#F0C888", "#A8703C", "#3A2016"));
        canvas.Solid(top, Down("#B98A58", "#F2D8A8"), 6);

        using (canvas.Within(top))
        {
            canvas.Translate(x, y);
            canvas.Scale(1, radiusY / radiusX);
            canvas.Mosaic(radiusX, tile);
        }
        canvas.Line(top, 5, Down(GoldInk, PaleGold));
        canvas.Glow(x, y, radiusX * .8f, Hex("#FFD880"), .28f);
    }

    static void Mosaic(this SKCanvas canvas, float radius, SKColor tile)
    {
        canvas.Line(Circle(0, 0, radius * .9f), 6, "#7A4A28");
        canvas.Fill(Circle(0, 0, radius * .86f), Down(tile.Darker(.45f), tile));
        canvas.TileWork(Circle(0, 0, radius), radius * .17f, PaleGold.Fade(.22f), 3);
        canvas.Fill(Circle(0, 0, radius * .62f), Down("#A87848", "#F5DDB0"));
        canvas.Line(Circle(0, 0, radius * .62f), 8, DeepGold);
        SKPath star = Star(0, 0, radius * .56f, .72f);
        canvas.Fill(star, Down("#10235E", "#2D56C0"));
        canvas.Line(star, 7, LightGold);
        canvas.Fill(Star(0, 0, radius * .32f, .72f, turn: MathF.PI / 16), Down(DarkGold, LightGold));
        canvas.Fill(Circle(0, 0, radius * .14f), tile);
    }

    static SKColor TopOf(Site site) => site.Sky.Mix(Hex("#1A1450"), .55f).Darker(.25f);

    static void Scenery(this SKCanvas canvas, Site site, SKRect box, float bottom)
    {
        using var clip = canvas.Within(new SKRect(0, box.Top, 1080, bottom));
        canvas.Scenery(site.Scene, box, site.Sky.Mix(site.Accent, .18f), site.Sky.Mix(Hex("#14103C"), .7f).Darker(.2f));
    }

    /// <summary>The landmark stands on its foot and is carved like the figures on the cards.</summary>
    static void Landmark(this SKCanvas canvas, Site site, float x, float foot, SKSize largest)
    {
        SKRect bounds = IconArt.Icon(site.Landmark, Box(0, 0, largest.Width, largest.Height)).TightBounds;
        SKRect box = Box(x - bounds.Width / 2, foot - bounds.Height, bounds.Width, bounds.Height);
        SKPath shape = IconArt.Icon(site.Landmark, box);
        canvas.Fill(shape, site.Accent.Lighter(.4f).Fade(.8f), 34 * largest.Height / 560);
        SKColor stone = Hex("#FFE9C4").Mix(site.Ground, .25f);
        canvas.CarvedFigure(new Emblem(site.Landmark, stone, site.Accent, site.Ground.Darker(.6f)), box,
            unit: MathF.Sqrt(largest.Height / 250) * .8f, inside: Down("#FFE9A0", "#FFC24A").Between(box.Top, box.Bottom));
    }

    static Site[] Read()
    {
        JsonElement looks = Folder.OwnTable("card-icons.json").GetProperty("arenas");
        return [.. Tables.Arenas.Arenas.Select(arena =>
        {
            SKColor[] palette = Hex([.. arena.Palette]);
            JsonElement site = looks.GetProperty($"{arena.Number}");
            return new Site(arena.NameFa, palette[0], palette[1], palette[2], site.Text("scene"), site.Text("landmark"));
        })];
    }
}
