using System.Text.Json;

namespace Fortress.Painter.Art;

/// <summary>The 25 arenas: scenery in the colours of the sky, a landmark of carved stone, and the round floor.</summary>
public static class ArenaArt
{
    static readonly JsonElement Arenas = Folder.Table("arenas.json").GetProperty("arenas");
    static readonly JsonElement Looks = Folder.OwnTable("card-icons.json").GetProperty("arenas");

    /// <summary>The Persian name of an arena.</summary>
    public static string NameOf(int arena) => Arenas[arena - 1].Text("nameFa");

    /// <summary>Draws an arena into a box of any shape; broad ones show only its landmark on the ground.</summary>
    public static void Arena(this SKCanvas canvas, int arena, SKRect box)
    {
        JsonElement look = Looks.GetProperty(arena.ToString());
        JsonElement palette = Arenas[arena - 1].GetProperty("palette");
        (SKColor sky, SKColor ground, SKColor accent) =
            (Hex(palette[0].GetString()!), Hex(palette[1].GetString()!), Hex(palette[2].GetString()!));
        bool broad = box.Width > box.Height * 2;
        (float width, float height) = broad ? (1080, 1080 * box.Height / box.Width) : (1080, 900);
        float horizon = height * (broad ? .8f : .733f);
        float middle = height * (broad ? .5f : .478f);

        using var clip = canvas.Within(box);
        using var place = canvas.At(box.Left, box.Top, box.Width / width);
        using (canvas.Within(Box(0, 0, width, horizon + 40)))
            canvas.Scenery(look.Text("scene"), Box(-40, broad ? -height * .1f : 0, width + 80, horizon + (broad ? height * .18f : 40)),
                sky.Mix(accent, .18f), sky.Mix(Hex("#14103C"), .7f).Darker(.2f));

        SKColor top = sky.Mix(Hex("#1A1450"), .55f).Darker(.25f);
        canvas.Fill(Box(0, 0, width, height * .47f), Down(top.Fade(.7f), top.Fade(0)));
        canvas.Haze(540, middle, broad ? 450 : 520, accent.Lighter(.2f), .75f);
        canvas.Sunbeams(540, middle, 900, 20, White, .5f, .08f);
        canvas.Fill(new SKRect(0, horizon, width, height), Down(ground.Lighter(.12f), ground.Darker(.35f), ground.Darker(.75f)));
        canvas.Fill(Box(0, horizon, width, height * .04f), Down(Night9.Fade(.45f), Night9.Fade(0)));

        SKSize largest = broad ? new(height * 1.24f, height * .75f) : new(540, 560);
        canvas.Landmark(look.Text("landmark"), 540, horizon + height * .03f, largest, ground, accent);
        if (!broad)
            canvas.Floor(540, 752, 430, 88, accent.Mix(ground.Darker(.2f), .45f));
        canvas.Sparks(Box(80, height * .1f, 920, height * .7f), 20, accent.Lighter(.3f), 7, 1.5f, 4.5f);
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

    static void Landmark(this SKCanvas canvas, string icon, float x, float foot, SKSize largest, SKColor ground, SKColor accent)
    {
        float unit = largest.Height / 560;
        SKPath shape = IconArt.Icon(icon, Centred(x, foot - largest.Height / 2, largest.Width, largest.Height));
        shape = shape.Placed(0, foot - shape.TightBounds.Bottom);
        SKColor stone = ground.Mix(Hex("#E8C89A"), .5f);
        canvas.Fill(shape, accent.Lighter(.4f).Fade(.8f), 34 * unit);
        canvas.Thickness(shape, 5, 3.2f * unit, 18 * unit, ground.Darker(.78f));
        canvas.Fill(shape, Down(stone.Lighter(.7f), stone, stone.Mix(accent, .35f), stone.Mix(ground, .6f).Darker(.25f)));
        canvas.Rim(shape, 7 * unit, .9f, .5f, 2 * unit);
    }
}
