namespace Fortress.Painter.Art;

/// <summary>The front of a card, drawn in 300 x 424 units and scaled to the width wanted.</summary>
public static class CardArt
{
    /// <summary>Outline, enamel inside it, and window of a card.</summary>
    public sealed record CardShape(SKPath Outer, SKPath Inner, SKPath Window);

    /// <summary>A pointed arch.</summary>
    public static readonly CardShape Attack = new(
        Svg("M150 0C172 16 210 20 250 20C280 20 300 34 300 58V372C300 398 284 410 256 410C210 410 172 412 150 424"
            + "C128 412 90 410 44 410C16 410 0 398 0 372V58C0 34 20 20 50 20C90 20 128 16 150 0Z"),
        Svg("M150 11C172 25 210 29 250 29C280 29 291 43 291 58V372C291 398 284 401 256 401C210 401 172 403 150 413"
            + "C128 403 90 401 44 401C16 401 9 398 9 372V58C9 43 20 29 50 29C90 29 128 25 150 11Z"),
        Svg("M150 30C166 52 214 52 246 72C270 88 280 104 280 132V338H20V132C20 104 30 88 54 72C86 52 134 52 150 30Z"));

    /// <summary>A battlement above the point of a shield.</summary>
    public static readonly CardShape Defence = new(
        Svg("M0 30V12Q0 8 4 8H50V24H80V8H220V24H250V8H296Q300 8 300 12V352C300 392 262 398 220 410L150 424L80 410"
            + "C38 398 0 392 0 352Z"),
        Svg("M9 39V21Q9 17 13 17H46V33H84V17H216V33H254V17H287Q291 17 291 21V352C291 388 262 394 220 401L150 414L80 401"
            + "C38 394 9 388 9 352Z"),
        Svg("M20 338V120C20 62 72 40 150 40C228 40 280 62 280 120V338Z"));

    static readonly SKPath NamePlate = Svg("M6 316H294L286 342L294 368H6L14 342Z");

    /// <summary>What never changes on a card, in 300 x 424 units. The level star covers the right one of the studs.</summary>
    public static void CardFront(this SKCanvas canvas, Card card)
    {
        CardShape shape = card.Attacks ? Attack : Defence;
        canvas.Body(shape, card.Rarity);
        canvas.Window(shape.Window, card);
        if (card.Rarity == Rarity.Legend)
        {
            canvas.Stud(32, card.Attacks ? 50 : 46, 15);
            canvas.Stud(268, card.Attacks ? 50 : 46, 15);
        }
        canvas.Name(card);
        canvas.Crest(card);
    }

    /// <summary>Light around a card that can act, acts or is hit.</summary>
    public static void CardGlow(this SKCanvas canvas, SKPath outer, SKColor colour)
    {
        canvas.Line(outer, 26, colour.Fade(.9f), blur: 13);
        canvas.Line(outer, 16, colour);
        canvas.Line(outer, 8, colour.Lighter(.75f));
    }

    /// <summary>A card in a strip: no name, no values.</summary>
    public static void SmallCard(this SKCanvas canvas, SKRect box, Card card)
    {
        SKPath window = Round(box, 18);
        canvas.Shadow(window, 6, 6);
        canvas.Line(window, 8, Night);
        using (canvas.Within(window))
        {
            canvas.Scenery(card.Emblem.Scene, box, card.Emblem.Light, card.Emblem.Dark);
            canvas.Figure(card.Emblem, Centred(box.MidX, box.MidY, box.Width * .76f, box.Height * .84f));
        }
        canvas.Sunk(window, 6, .5f, 5);
        canvas.Metal(window, card.Rarity.Metal, 5, 0);
    }

    /// <summary>The field in which one card is looked at: light in its own colours, and its shadow on the ground.</summary>
    public static void CardField(this SKCanvas canvas, SKRect box, Emblem emblem)
    {
        SKPath field = Round(box, 36);
        (float x, float y) = (box.MidX, box.Top + box.Height * .46f);
        using var clip = canvas.Within(field);
        canvas.Fill(field, Down(emblem.Light.Mix(emblem.Dark, .35f), emblem.Dark.Mix(emblem.Light, .2f), Hex("#121A4A")));
        canvas.Haze(x, y, box.Width * .62f, emblem.Light.Lighter(.12f), .9f);
        canvas.Sunbeams(x, y, box.Width, 20, Sunlight, .75f, .08f);
        canvas.Sparks(box, 40, emblem.Tint, 4);
        canvas.Fill(Oval(x, box.Top + box.Height * .935f, box.Width * .34f, box.Height * .07f), Night.Fade(.55f), 14);
    }

    /// <summary>The metal frame and the enamel in it; also for the backs of cards and for super cards.</summary>
    public static void CardFrame(this SKCanvas canvas, SKPath outer, SKPath inner, SKColor[] ramp, Ink enamel, float tiles)
    {
        canvas.Solid(outer, Metal(ramp), 9);
        canvas.Rim(outer, 4, .95f, .6f, .8f);
        canvas.Line(inner, 3, ramp[3].Darker(.4f));
        canvas.Fill(inner, enamel);
        canvas.TileWork(inner, tiles, ramp[1].Fade(.28f), 1.6f);
        canvas.Sunk(inner, 5, .5f, 4);
    }

    /// <summary>The shadow on the table.</summary>
    public static void CardShadow(this SKCanvas canvas, SKPath outer) => canvas.Shadow(outer, 12, 12, .65f);

    static void Body(this SKCanvas canvas, CardShape shape, Rarity rarity) =>
        canvas.CardFrame(shape.Outer, shape.Inner, rarity.Metal,
            Down(rarity.Enamel.Lighter(.22f), rarity.Enamel, rarity.Enamel.Darker(.35f)), 44);

    static void Window(this SKCanvas canvas, SKPath window, Card card)
    {
        using (canvas.Within(window))
        {
            canvas.Scenery(card.Emblem.Scene, Box(20, 30, 260, 308), card.Emblem.Light, card.Emblem.Dark);
            canvas.Figure(card.Emblem, Box(38, 74, 224, 232));
            canvas.Fill(Box(20, 240, 260, 98), Down(Night.Fade(0), Night.Fade(.55f)));
        }
        canvas.Sunk(window, 12, .6f, 10);
        canvas.Metal(window, card.Rarity.Metal, 5.5f);
    }

    static void Name(this SKCanvas canvas, Card card)
    {
        Rarity rarity = card.Rarity;
        canvas.Shadow(NamePlate, 5, 5);
        canvas.Solid(NamePlate, Down(rarity.Enamel.Lighter(.16f), rarity.Enamel.Darker(.45f)), 7);
        canvas.Metal(NamePlate, rarity.Metal, 3.5f, 0);
        canvas.Write(card.NameFa, 150, 341, Number(31, 2.6f) with { Colour = White }, 250);

        // The number of stones says the rarity without colour.
        for (int i = 0; i < rarity.Stones; i++)
        {
            SKPath stone = Svg("M0 -10L8.5 0L0 10L-8.5 0Z").Placed(150 + (i - (rarity.Stones - 1) / 2f) * 20, 314);
            canvas.Solid(stone, Down(White, rarity.Colour, rarity.Colour.Darker(.35f)), 5);
        }
    }

    /// <summary>The pill with the power of a card in a battle, on its left edge.</summary>
    public static void PowerPill(this SKCanvas canvas, Token sign)
    {
        SKPath pill = Round(Box(-8, 256, 112, 50), 16);
        canvas.Shadow(pill, 4, 4, .5f);
        canvas.Solid(pill, Down("#7A4A10", "#2E1806"), 6);
        canvas.Line(pill, 3, DeepGold);
        sign(canvas, 14, 281, 23);
    }

    /// <summary>The medallion that tells attack from defence.</summary>
    static void Crest(this SKCanvas canvas, Card card)
    {
        SKPath ring = Circle(150, 20, 23);
        canvas.Shadow(ring, 4, 4);
        canvas.Solid(ring, Metal(card.Rarity.Metal), 6);
        canvas.Fill(Circle(150, 20, 17.5f), card.Attacks ? Down("#8F1620", "#F2553D") : Down("#0A4A8A", "#2FB6E8"));
        canvas.FlatIcon(card.Attacks ? "plain-dagger" : "shield", Centred(150, 20, 24, 24), White, 1.5f);
    }
}
