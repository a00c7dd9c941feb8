namespace Fortress.Painter.Art;

/// <summary>Small round and star-shaped things that sit on others: level stars, studs, ticks, locks, red dots.</summary>
public static class MedalArt
{
    /// <summary>An eight-pointed star of solid metal.</summary>
    public static void MetalStar(this SKCanvas canvas, float x, float y, float radius, SKColor[] ramp, float inner = .8f)
    {
        SKPath star = Star(x, y, radius, inner);
        canvas.Shadow(star, radius * .1f, radius * .12f, .7f);
        canvas.Solid(star, Metal(ramp), radius * .12f);
        canvas.Rim(star, radius * .055f, .9f, .5f, radius * .02f);
    }

    /// <summary>A golden star with a well in which an icon says what a page is about.</summary>
    public static void Sign(this SKCanvas canvas, float x, float y, float radius, Ink ink)
    {
        canvas.MetalStar(x, y, radius, GoldMetal, .86f);
        canvas.Well(Circle(x, y, radius * .73f), ink, radius * .08f);
    }

    /// <summary>A disc of solid metal.</summary>
    public static void MetalDisc(this SKCanvas canvas, float x, float y, float radius, SKColor[] ramp)
    {
        SKPath disc = Circle(x, y, radius);
        canvas.Shadow(disc, radius * .1f, radius * .12f);
        canvas.Solid(disc, Metal(ramp), radius * .12f);
        canvas.Rim(disc, radius * .06f, .9f, .5f, radius * .02f);
    }

    /// <summary>The star with a level; on cards it is made of the metal of their rarity.</summary>
    public static void LevelStar(this SKCanvas canvas, float x, float y, float radius, string level, Rarity? rarity = null)
    {
        SKColor[] ramp = rarity?.Metal ?? GoldMetal;
        SKColor enamel = rarity is null ? Hex("#17307E") : ramp[2].Darker(.35f);
        canvas.MetalStar(x, y, radius, ramp);

        SKPath field = Star(x, y, radius * .76f, .8f);
        canvas.Well(field, Down(enamel.Darker(.35f), enamel.Lighter(.12f)), radius * .08f);
        canvas.Line(field, radius * .05f, ramp[3].Fade(.9f));
        canvas.Write(level, x, y, Number(radius * (level.Length > 2 ? .66f : .86f), radius * .07f) with { Colour = White });
    }

    /// <summary>A golden stud with a stone, on the corners of precious things.</summary>
    public static void Stud(this SKCanvas canvas, float x, float y, float radius)
    {
        SKPath star = Star(x, y, radius, .76f);
        canvas.Shadow(star, 3, 3);
        canvas.Fill(star, Metal(GoldMetal));
        canvas.Line(star, 2, GoldInk);

        SKPath stone = Circle(x, y, radius * .48f);
        canvas.Fill(stone, Around(x, y - radius * .2f, radius * .6f, Jewel.Lighter(.5f), Jewel, Jewel.Darker(.4f)));
        canvas.Line(stone, 2, GoldInk);
        canvas.Fill(Circle(x - radius * .1f, y - radius * .2f, radius * .12f), White.Fade(.9f));
    }

    /// <summary>Owned, claimed, in use.</summary>
    public static void Tick(this SKCanvas canvas, float x, float y, float radius)
    {
        SKPath disc = Circle(x, y, radius);
        canvas.Shadow(disc, 4, 5);
        canvas.Solid(disc, Down("#D6FF8F", "#5CC843", "#1C7A3A"), radius * .2f);
        canvas.Rim(disc, radius * .1f, .8f, .4f);
        canvas.Relief("check-mark", Centred(x, y, radius * 1.16f, radius * 1.12f),
            Hex("#FFFFFF", "#FFFFFF", "#E6FFD6", "#0E4428"), radius * .09f);
    }

    /// <summary>Not reached or not bought yet.</summary>
    public static void Padlock(this SKCanvas canvas, float x, float y, float size) =>
        canvas.Relief("padlock", Centred(x, y, size, size), Hex("#FFF6DE", "#FFD978", "#D98A22", "#060A20"), size * .08f);

    /// <summary>The red dot that says how much is new.</summary>
    public static void NewsDot(this SKCanvas canvas, float x, float y, string count, float radius = 24)
    {
        SKPath dot = Circle(x, y, radius);
        canvas.Shadow(dot, 4, 4);
        canvas.Fill(dot, Down("#FF8A70", "#D4213A"));
        canvas.Line(dot, 4, Text);
        canvas.Write(count, x, y, Number(radius * 1.25f, 0));
    }

    /// <summary>One star of a battle, golden or still open.</summary>
    public static void ResultStar(this SKCanvas canvas, float x, float y, float size, bool earned)
    {
        SKPath star = RatingStar(x, y, size);
        canvas.Line(star.Placed(0, size * .1f), size * .3f, Night);
        if (earned)
        {
            canvas.Line(star, size * .2f, "#8A4A0A");
            canvas.Fill(star, Down("#FFF9D0", "#FFD23F", "#F08A1A").Between(y - size, y + size));
            canvas.Rim(star, size * .08f, .95f, .45f, size * .02f);
        }
        else
        {
            canvas.Line(star, size * .1f, "#4A5FA8");
            canvas.Well(star, Down("#0C1440", "#22357F"), size * .12f);
        }
    }

    /// <summary>The violet star that season scores are counted in.</summary>
    public static void SeasonStar(this SKCanvas canvas, float x, float y, float radius)
    {
        SKPath star = RatingStar(x, y, radius * 1.1f);
        canvas.Solid(star, Down("#F3DEFF", "#B36BFF", "#7A35D6"), radius * .4f);
        canvas.Rim(star, 4, .9f, .4f);
    }
}
