namespace Fortress.Painter.Art;

/// <summary>What makes a shop of a page: its awning, and signs that call from the goods.</summary>
public static class ShopArt
{
    const int Stripes = 12;

    static readonly SKColor[] Cloth = Hex("#FF7A5C", "#D5303E", "#8A1636");
    static readonly SKColor[] Linen = Hex("#FFFDF2", "#FFE9C4", "#D9A878");

    /// <summary>The awning over the stall. Its shadow falls on what scrolls under it.</summary>
    public static void Awning(this SKCanvas canvas)
    {
        const float width = 1080f / Stripes, hem = 44;
        SKPath edge = Built(path =>
        {
            path.AddRect(Box(-20, -40, 1120, 40 + hem));
            for (int i = 0; i < Stripes; i++)
                path.AddOval(Centred((i + .5f) * width, hem, width, 50));
        });
        canvas.Fill(edge.Placed(0, 12), Night.Fade(.7f), 9);
        canvas.Line(edge, 9, Night);
        for (int i = 0; i < Stripes; i++)
        {
            SKColor[] colours = i % 2 == 0 ? Cloth : Linen;
            SKPath stripe = Rectangle(Box(i * width, -20, width, 20 + hem)).Op(Oval((i + .5f) * width, hem, width / 2, 25), SKPathOp.Union);
            canvas.Fill(stripe, Down(colours).Between(0, hem + 25));
            canvas.Rim(stripe, 3, .35f, .45f);
        }
        canvas.Fill(Box(0, -2, 1080, 18), Down(Night.Fade(.55f), Night.Fade(0)));
    }

    /// <summary>A star that bursts with a word: what is in it can't be overlooked.</summary>
    public static void Burst(this SKCanvas canvas, float radius)
    {
        SKPath burst = Star(0, 0, radius, .84f, 16);
        canvas.Shadow(burst, 6, 6);
        canvas.Solid(burst, Metal(GoldMetal), 9);
        canvas.Rim(burst, 3.5f, .9f, .5f);
        SKPath field = Circle(0, 0, radius * .74f);
        canvas.Fill(field, Down("#FF7A5C", "#D5303E", "#A01838"));
        canvas.Sunk(field, 4, .4f, 3);
    }

    /// <summary>The stand of something for sale: light comes from behind it, and the foot is dark, so that the price stands out.</summary>
    /// <param name="colours">From the light behind the goods to the foot.</param>
    /// <param name="light">Where the goods stand.</param>
    /// <param name="shines">Whether it calls for a tap: it is free.</param>
    public static void Stand(this SKCanvas canvas, SKRect box, SKColor[] colours, SKColor[] metal, (float X, float Y) light, bool shines = false)
    {
        SKPath stand = Round(box, 32);
        if (shines)
            canvas.Line(stand, 34, GoldGlow, blur: 16);
        canvas.Plate(box, 32, Down(colours[1].Lighter(.08f), colours[1], colours[2], colours[3]).At(0, .38f, .68f, 1), 66);
        using (canvas.Within(stand))
        {
            canvas.Haze(light.X, light.Y, 200, colours[0], shines ? .9f : .75f);
            canvas.Sunbeams(light.X, light.Y, 400, 16, White, shines ? .9f : .4f, .1f);
            canvas.Fill(new SKRect(box.Left, box.Top + box.Height * .55f, box.Right, box.Bottom), Down(colours[3].Fade(0), colours[3].Fade(.75f)));
        }
        canvas.Rim(stand, 4, .35f, .3f);
        canvas.Metal(stand, metal, shines ? 7 : 5, 0);
    }

    /// <summary>The back of a card that says nothing but how rare it is. 300 x 424.</summary>
    public static void RarityCard(this SKCanvas canvas, Rarity rarity)
    {
        SKPath outer = CardArt.Attack.Outer, inner = CardArt.Attack.Inner;
        canvas.Shadow(outer, 14, 14);
        canvas.CardFrame(outer, inner, rarity.Metal, Down(rarity.Metal[1], rarity.Metal[2], rarity.Metal[3].Lighter(.1f)), 56);
        using (canvas.Within(inner))
            canvas.Rays(150, 200, 280, 16, White, .22f);
        canvas.MetalStar(150, 200, 100, rarity.Metal, .78f);
        canvas.Well(Circle(150, 200, 68), Down(rarity.Enamel.Darker(.3f), rarity.Enamel.Lighter(.25f)), 8);
        canvas.Relief("help", Centred(150, 200, 92, 92), Cream, 6);
        for (int i = 0; i < rarity.Stones; i++)
            canvas.Gem(150 + (i - (rarity.Stones - 1) / 2f) * 50, 346, 22, rarity.Colour);
    }
}
