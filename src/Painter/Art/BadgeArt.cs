namespace Fortress.Painter.Art;

/// <summary>
/// Badges of achievement: the emblem of what was done, in the ring of the tier that was reached. The rings are copper, silver,
/// gold, turquoise with wings, and ruby with wings and crown.
/// </summary>
public static class BadgeArt
{
    /// <summary>Radius of the emblem, where that of the whole badge is 1.</summary>
    public const float EmblemSize = .72f;

    static readonly SKColor[][] Metals = [Copper, Silver, GoldMetal, TurquoiseMetal, RubyMetal];
    static readonly SKPath Tail = Svg("M12 50L66 40L78 130L46 112L20 134Z");

    public static int Tiers => Metals.Length;

    /// <summary>The ring of a tier, with ribbons and a small star for each step.</summary>
    public static void BadgeRing(this SKCanvas canvas, float x, float y, float radius, int tier)
    {
        SKColor[] metal = Metals[tier - 1];
        using var place = canvas.At(x, y, radius / 100);
        foreach (int side in (int[])[-1, 1])
        {
            canvas.Ribbon(Tail.Placed(0, 0, side, 1));
            if (tier >= 4)
                canvas.Wing(side, metal);
        }
        canvas.MetalStar(0, 0, 100, metal, tier >= 3 ? .84f : .93f);
        canvas.Line(Circle(0, 0, 78), 3, metal[3].Fade(.8f));
        if (tier == 5)
            canvas.Relief("crown", Centred(0, -98, 88, 48), GoldMetal, 6);

        for (int i = 0; i < tier; i++)
            canvas.Solid(RatingStar((i - (tier - 1) / 2f) * 31, 92, 17), Down("#FFFBD0", "#FFC93F"), 10);
    }

    /// <summary>The disc in the middle of a badge.</summary>
    public static void BadgeEmblem(this SKCanvas canvas, float x, float y, float radius, Emblem emblem)
    {
        using var place = canvas.At(x, y, radius / 100);
        SKPath field = Circle(0, 0, 100);
        canvas.Fill(field, Around(0, -24, 125, emblem.Light.Lighter(.22f), emblem.Light, emblem.Dark));
        using (canvas.Within(field))
            canvas.Rays(0, 0, 110, 10, emblem.Light.Lighter(.5f), .3f, .16f);
        canvas.Sunk(field, 15, .6f, 11);
        canvas.Line(Circle(0, 0, 98), 6, Night.Fade(.85f));
        canvas.Relief(emblem.Icon, Centred(0, 0, 140, 136), [White, emblem.Tint.Lighter(.1f), emblem.Tint.Mix(emblem.Light, .38f), emblem.Dark.Darker(.5f)], 7);
    }

    /// <summary>Where a badge can be put: a hollow in the form of one.</summary>
    public static void BadgePlace(this SKCanvas canvas, float x, float y, float radius)
    {
        using var place = canvas.At(x, y, radius / 100);
        SKPath hollow = Star(0, 0, 96, .9f);
        canvas.Well(hollow, Down("#0A1038", "#1C2C72"), 12, 8);
        canvas.Line(hollow, 5, Lapis3.Fade(.75f));
        canvas.FlatIcon("achievement", Centred(0, 0, 92, 96), Lapis3.Fade(.4f));
    }

    static void Ribbon(this SKCanvas canvas, SKPath tail)
    {
        canvas.Solid(tail, Down("#8F1630", "#E0384E"), 7);
        canvas.Rim(tail, 3, .35f, .4f);
    }

    static void Wing(this SKCanvas canvas, int side, SKColor[] metal)
    {
        for (int feather = 0; feather < 3; feather++)
        {
            SKPath shape = Svg($"M70 0Q120 -50 {150 - 12 * feather} -42Q130 10 70 30Z").Placed(0, -20 + 34 * feather, side, 1);
            canvas.Solid(shape, Down(metal[0], metal[1], metal[3]), 7);
            canvas.Rim(shape, 3, .7f, .3f);
        }
    }
}
