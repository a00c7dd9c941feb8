namespace Fortress.Painter.Art;

/// <summary>Badges of achievement in five tiers: copper, silver, gold, turquoise with wings, ruby with wings and crown.</summary>
public static class BadgeArt
{
    static readonly SKColor[][] Metals = [Copper, Silver, Gold, TurquoiseMetal, RubyMetal];
    static readonly SKPath Tail = Svg("M12 50L66 40L78 130L46 112L20 134Z");

    /// <summary>Draws a badge around the middle of its medal; one that is not earned yet is grey.</summary>
    public static void Badge(this SKCanvas canvas, float x, float y, float radius, string icon, int tier, bool earned = true)
    {
        SKColor[] metal = Metals[tier - 1];
        using var grey = canvas.Greyed(!earned);
        foreach (int side in (int[])[-1, 1])
        {
            canvas.Solid(Tail.Placed(x, y, side * radius / 100, radius / 100), Down("#8F1630", "#E0384E"), 6);
            if (tier >= 4)
                canvas.Wing(x, y, side * radius / 100, radius / 100, metal);
        }

        canvas.MetalStar(x, y, radius, metal, tier >= 3 ? .8f : .92f);
        SKPath field = Circle(x, y, radius * .68f);
        canvas.Well(field, Down("#0C1540", "#2F52B8"), radius * .1f);
        canvas.Line(field, radius * .05f, metal[3]);
        canvas.Relief(icon, Centred(x, y, radius * .84f, radius * .84f), [.. metal[..3], Night9], radius * .06f);
        if (tier == 5)
            canvas.Relief("crown", Centred(x, y - radius, radius * .84f, radius * .44f), Gold);

        for (int i = 0; i < tier; i++)
        {
            SKPath star = RatingStar(x + (i - (tier - 1) / 2f) * radius * .3f, y + radius * .86f, radius * .15f);
            canvas.Solid(star, "#FFE27A", radius * .09f);
        }
    }

    static void Wing(this SKCanvas canvas, float x, float y, float scaleX, float scaleY, SKColor[] metal)
    {
        for (int feather = 0; feather < 3; feather++)
        {
            SKPath shape = Svg($"M70 0Q120 -50 {150 - 12 * feather} -42Q130 10 70 30Z")
                .Placed(x, y + (-20 + 34 * feather) * scaleY, scaleX, scaleY);
            canvas.Solid(shape, Down(metal[0], metal[1], metal[3]), 5);
        }
    }
}
