namespace Fortress.Painter.Screens;

/// <summary>The best players: the first three in metals of their own, the player's row in turquoise.</summary>
public static class LeaderboardScreen
{
    sealed record Place(string Name, string Cups, int Avatar, bool Ticket);

    /// <summary>How a row looks; the first three have a medal with laurels.</summary>
    sealed record RowLook(SKColor[] Metal, Ink Ink, float Height, float Medal, float Avatar, float Name);

    static readonly RowLook[] Winners =
    [
        new(Gold, Down("#FFC94A", "#D0701C", "#5A2008"), 206, 84, 72, 58),
        new(Silver, Down("#A9BCD8", "#566C94", "#1C2848"), 174, 70, 62, 52),
        new(Copper, Down("#E0965A", "#94502A", "#341608"), 160, 64, 58, 52),
    ];
    static readonly RowLook Player = new(TurquoiseMetal, Down("#2FB8B8", "#0E6A88", "#0A2E52"), 122, 0, 46, 44);
    static readonly RowLook Others = new(LapisMetal, Down("#2C4698", "#1A2C6C", "#121E50"), 122, 0, 46, 44);

    /// <summary>Draws the whole picture.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.PageGround("#223A92", "#0C143E");
        Place[] places =
        [
            new("آریوبرزن", "4 960", 1, true), new("سایه‌باز", "4 912", 3, false), new("تیرانداز", "4 864", 2, true),
            new("ماه‌پیشونی", "4 816", 3, false), new("Shadow", "4 768", 1, true), new("شیر البرز", "4 720", 2, true),
            new("شیردل", "4 672", 1, false), new("رعدوبرق", "4 624", 2, false), new("Nima_77", "4 576", 3, false),
            new("گردباد", "4 528", 1, true),
        ];
        float y = 352;
        for (int i = 0; i < places.Length; i++)
        {
            RowLook look = i < Winners.Length ? Winners[i] : places[i].Name == "شیر البرز" ? Player : Others;
            canvas.Row(y, i + 1, places[i], look);
            y += look.Height + (i < 2 ? 24 : i == 2 ? 28 : 16);
        }
        canvas.HeaderBand("برترین‌ها", 312);
        canvas.TwoTabs(214, "زمین من", "همه", false, "castle", "podium");
        canvas.FadeOut(1780);
    }

    static void Row(this SKCanvas canvas, float y, int number, Place place, RowLook look)
    {
        bool winner = look.Medal > 0;
        SKRect box = winner ? Box(24, y, 1032, look.Height) : Box(40, y, 1000, look.Height);
        float radius = winner ? 40 : 30;
        if (number == 1 || look == Player)
            canvas.Line(Round(box, radius), 28, look.Metal[1].Fade(.75f), blur: 14);
        SKPath row = canvas.Plate(box, radius, look.Ink, 62);
        if (winner)
        {
            using var clip = canvas.Within(row);
            canvas.Rays(box.Right - 110, box.MidY, 1100, 24, White, number == 1 ? .34f : .18f, .05f);
            canvas.Fill(Box(box.Left, box.Top, box.Width, box.Height * .45f), Down(White.Fade(.26f), White.Fade(.02f)));
        }
        canvas.Metal(row, look.Metal, winner ? 7 : look == Player ? 5 : 3.5f, 0);

        if (winner)
            canvas.Medal(box.Right - 104, box.MidY, look.Medal, number, look.Metal);
        else
            canvas.Write($"{number}", box.Right - 76, box.MidY, Number(52, 3.5f) with { Colour = look == Player ? White : PaleText });

        float avatarX = box.Right - (winner ? 300 : 186);
        canvas.Avatar(avatarX, box.MidY, look.Avatar, People.Avatars[place.Avatar - 1], look.Metal);
        canvas.Name(avatarX - look.Avatar - 26, box.MidY, place, look.Name);
        SKRect cups = winner ? Centred(box.Left + 154, box.MidY, 252, 72) : Centred(box.Left + 139, box.MidY, 222, 60);
        canvas.Counter(cups, place.Cups, TreasureArt.Cup, plus: false);
    }

    /// <summary>Owners of the season ticket have a golden name.</summary>
    static void Name(this SKCanvas canvas, float right, float y, Place place, float size)
    {
        float width = canvas.Write(place.Name, right, y, Number(size, 4) with
        {
            Align = Align.Right,
            Letters = place.Ticket ? NobleLetters : null,
            Widest = 330,
            AsTyped = true,
        });
        if (place.Ticket)
            canvas.Relief("ticket", Centred(right - width - 40, y, 48, 44), Gold, 3.5f);
    }

    static void Medal(this SKCanvas canvas, float x, float y, float size, int number, SKColor[] metal)
    {
        canvas.Relief("laurels", Centred(x, y + size * .08f, size * 2.56f, size * 2.2f), [.. metal[..3], Night9]);
        canvas.MetalStar(x, y, size * .72f, metal);
        canvas.Well(Circle(x, y, size * .5f), Down(metal[3].Darker(.2f), metal[2]), 5);
        canvas.Write($"{number}", x, y, Number(size * .86f, 4.5f) with { Colour = White, Edge = metal[3].Darker(.5f) });
        if (number == 1)
            canvas.Relief("crown", Centred(x, y - 103, 80, 52), Gold, 5);
    }
}
