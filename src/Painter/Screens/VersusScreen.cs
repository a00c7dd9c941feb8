namespace Fortress.Painter.Screens;

/// <summary>Before a battle: the opponent above, the player below, and the loading bar.</summary>
public static class VersusScreen
{
    /// <summary>What one player shows of himself.</summary>
    sealed record Side(string Name, string Level, string Cups, Look Flag, Look Sticker, Look Cover, (string Icon, int Tier)[] Badges);

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.Half(Polygon(0, 0, 1080, 0, 1080, 826, 0, 1014), Down("#2A0B33", "#8A1F48", "#E2503E"), 430, "#FF9A5A", "#FFE9D0");
        canvas.Half(Polygon(0, 1014, 1080, 826, 1080, 1920, 0, 1920), Down("#2F9FE0", "#1B4FC0", "#0A1448"), 1390, "#6FEBFF", "#E6FBFF");
        canvas.FadeOut(1640);

        canvas.Player(112, flagX: 190, coverX: 896, Down("#8F2A4A", "#3A0E2C"), new("آریوبرزن", "13", "528",
            Look.Decoration("SwordsManCard_Flag"),
            Look.Decoration("SwordsManCard_FlagSticker"),
            new Look("castle", Hex("#FFD9A0"), Hex("#8A2A44"), Hex("#34102A")),
            [("death-skull", 2), ("calendar", 1), ("minotaur", 3)]));
        canvas.Player(1124, flagX: 890, coverX: 184, Down("#2458B8", "#0C1F5A"), new("شیر البرز", "14", "540",
            Look.Decoration("KingPalace_Flag"),
            Look.Decoration("AssassinationToTheKingsLife_FlagSticker"),
            Look.Decoration("SwordsManCard_CoverCard"),
            [("trophy", 3), ("white-tower", 4), ("spiked-dragon-head", 2)]));

        canvas.Blade();
        canvas.VersusStar(540, 920);
        canvas.Write("زمین بازی 3: تالار ستون‌ها", 1000, 1752, Title(38) with { Align = Align.Right, Colour = LightGold });
        canvas.Write("65٪", 80, 1752, Number(38) with { Align = Align.Left });
        canvas.Bar(Box(80, 1788, 920, 44), .65f, Tone.Gold);
        canvas.Write("قبل از رفتن، قفل یه صندوقچه رو باز کن!", 540, 1872, Running(29, 2));
    }

    static void Half(this SKCanvas canvas, SKPath ground, Ink ink, float lightY, string light, string rays)
    {
        canvas.Fill(ground, ink);
        using (canvas.Within(ground))
        {
            canvas.Haze(540, lightY, 650, Hex(light), .58f);
            canvas.Sunbeams(540, lightY, 1300, 22, Hex(rays), .6f, .05f);
        }
        canvas.TileWork(ground, 120, White.Fade(.055f), 3);
    }

    static void Player(this SKCanvas canvas, float top, float flagX, float coverX, Ink plateInk, Side side)
    {
        canvas.Flag(flagX, top + 36, 250, 520, side.Flag, side.Sticker);
        canvas.CardCover(coverX - 98, top + 108, 196, side.Cover, -13);
        canvas.CardCover(coverX - 98, top + 108, 196, side.Cover, 13);
        canvas.CardCover(coverX - 112, top + 78, 224, side.Cover);

        canvas.LevelStar(540, top + 92, 86, side.Level);
        SKPath plate = canvas.Plate(Box(346, top + 194, 388, 96), 32, plateInk, 56, 8);
        canvas.Metal(plate, Gold);
        canvas.Write(side.Name, 540, top + 242, Number(56, 4) with { Widest = 350 });
        canvas.Counter(Box(410, top + 316, 260, 66), side.Cups, TreasureArt.Cup, plus: false);
        for (int i = 0; i < side.Badges.Length; i++)
            canvas.Badge(662 - i * 122, top + 462, 50, side.Badges[i].Icon, side.Badges[i].Tier);
    }

    /// <summary>The blade of light that parts the two grounds.</summary>
    static void Blade(this SKCanvas canvas)
    {
        using var leaning = canvas.Leaning(-9.87f, 540, 920);
        canvas.Fill(Box(-200, 896, 1480, 48), GoldGlow.Fade(.9f), 26);
        canvas.Solid(Rectangle(Box(-200, 909, 1480, 22)), Metal(Gold), 12);
        canvas.Fill(Box(-200, 915, 1480, 5), White.Fade(.9f));
    }

    static void VersusStar(this SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y, 360, Hex("#FFB23A"), .8f);
        canvas.MetalStar(x, y, 172, Gold);
        SKPath field = Star(x, y, 138, .8f);
        canvas.Line(field, 6, GoldInk);
        canvas.Fill(field, Down("#0C1540", "#2F52B8"));
        canvas.TileWork(field, 64, Lapis3.Fade(.14f));
        canvas.Sunk(field, 14, .6f, 12);

        SKPath word = Lettering.WordShape("VS", Title(212)).Placed(x, y - 4);
        canvas.Thickness(word, 5, 3.2f, 24, Night9);
        canvas.Thickness(word, 4, 2.5f, 10, "#7A1E08");
        canvas.Fill(word, Down("#FFFDF0", "#FFE27A", "#FF9A2E", "#FFC85A"));
        canvas.Rim(word, 6, .95f, .4f);
        canvas.Sparks(Box(60, 760, 960, 320), 34, Shine, 9, 1.5f, 5.5f);
    }
}
