namespace Fortress.Painter.Art;

/// <summary>The 25 arenas: each a place of its own around the round floor.</summary>
public static class ArenaArt
{
    /// <summary>The colours of sky and ground and of the light, by which battle fields and floors differ.</summary>
    static readonly SKColor[][] Palettes = [.. Tables.Arenas.Arenas.Select(arena => Hex([.. arena.Palette]))];

    static readonly SKColor[][] Metals = [Copper, Silver, GoldMetal, TurquoiseMetal, RubyMetal];

    /// <summary>The one whose fires stand on the columns of its palace and not beside the floor.</summary>
    const int PalaceArena = 3;

    /// <summary>How many there are.</summary>
    public static int Count => Palettes.Length;

    /// <summary>Draws the place of an arena into a broad box.</summary>
    public static void Arena(this SKCanvas canvas, int arena, SKRect box)
    {
        using var clip = canvas.Within(box);
        using var place = canvas.At(box.MidX, box.Top + box.Height * .8f, box.Height / 860);
        canvas.ArenaPlace(arena);
    }

    /// <summary>
    /// What lies behind the home screen in an arena, darker above, where the player's standing is read. The game lights the fires.
    /// </summary>
    public static void ArenaEvening(this SKCanvas canvas, int arena)
    {
        using (canvas.At(540, 938))
            canvas.ArenaPlace(arena, burning: false);
        if (arena != PalaceArena)
        {
            foreach (float x in (float[])[124, 956])
                canvas.Torch(x, 1004, .46f, Hex("#C79458").Mix(Palettes[arena - 1][1], .7f), Palettes[arena - 1][2]);
        }
        canvas.Floor(540, 1012, 440, 92, Palettes[arena - 1][2].Mix(Palettes[arena - 1][1].Darker(.2f), .45f));
        canvas.Honours(arena);
        canvas.Fill(Box(0, 1130, 1080, 790), Down(Night8.Fade(0), Night8.Fade(.85f), Night8).At(0, .25f, 1));
        canvas.TileWork(Box(0, 1240, 1080, 520), 90, Lapis3.Fade(.06f), 2.5f);
        canvas.Fill(Box(0, 0, 1080, 330), Down(Night.Fade(.88f), Night.Fade(.55f), Night.Fade(0)));
    }

    /// <summary>The rim of the floor: its metal grows nobler with every fifth arena, and there are more studs.</summary>
    static void Honours(this SKCanvas canvas, int arena)
    {
        int rank = (arena - 1) / 5;
        canvas.Line(Oval(540, 1012, 420, 87), 17, Night.Fade(.8f));
        canvas.Line(Oval(540, 1012, 420, 87), 11, Metal(Metals[rank]));
        for (int stud = 0; stud <= rank; stud++)
        {
            SKPoint place = OnCircle(0, 0, 1, .12f + .24f * stud);
            foreach (float way in (float[])[-1, 1])
                canvas.Stud(540 + way * place.X * 440, 1036 + place.Y * 92, 15 + rank * 1.5f);
        }
    }

    /// <summary>The sign of an arena: its place on a medal, whose metal grows nobler with every fifth arena.</summary>
    public static void ArenaMedal(this SKCanvas canvas, int arena, float x, float y, float radius)
    {
        SKColor[] metal = Metals[(arena - 1) / 5];
        canvas.MetalStar(x, y, radius, metal, .86f);
        SKPath field = Circle(x, y, radius * .74f);
        using (canvas.Within(field))
        {
            using var place = canvas.At(x, y + radius * .56f, radius / 500);
            canvas.ArenaPlace(arena);
        }
        canvas.Sunk(field, radius * .1f, .55f, radius * .08f);
        canvas.Line(field, radius * .05f, metal[3]);
    }

    /// <summary>The battle field of an arena: the two sides keep their colours and take on those of the place.</summary>
    public static void ArenaBattleGround(this SKCanvas canvas, int arena)
    {
        // The far side stays between violet and red, the near one between green and blue.
        Palettes[arena - 1][2].ToHsv(out float accent, out _, out _);
        Palettes[arena - 1][0].ToHsv(out float sky, out _, out _);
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
}
