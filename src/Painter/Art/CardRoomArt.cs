namespace Fortress.Painter.Art;

/// <summary>The pages around single cards: decks, cards that are still to be found, and those that can't rise any more.</summary>
public static class CardRoomArt
{
    static readonly SKColor[] Rainbow = Hex("#FF5A5A", "#FF9F3A", "#FFE14A", "#6FE05A", "#3FC8F0", "#5A7BFF", "#B86BFA");

    /// <summary>The hall in which a deck is put together, in its colour.</summary>
    public static void DeckHall(this SKCanvas canvas, bool attack)
    {
        if (attack)
            canvas.Hall(540, 470, "#FFA65A", "#CF3A3E", "#6A1238", "#2A0A2C");
        else
            canvas.Hall(540, 470, "#8FE6FF", "#2A7BD8", "#143A8E", "#0A1A50");
        canvas.Haze(540, 470, 420, Gold, .55f);
    }

    /// <summary>The banner of a deck.</summary>
    public static void DeckBanner(this SKCanvas canvas, bool attack) => canvas.Flag(108, 0, 216, 430, attack
        ? new Emblem("crossed-swords", Hex("#FFE3A8"), Hex("#D8344A"), Hex("#7A0F2A"))
        : new Emblem("checked-shield", Hex("#FFE3A8"), Hex("#2F7BE8"), Hex("#10307E")));

    /// <summary>The field in which the six places of a deck lie.</summary>
    public static void DeckField(this SKCanvas canvas, SKRect box, bool attack)
    {
        SKPath field = canvas.Plate(box, 52, attack ? Down("#8F2A44", "#4A1236", "#220A28") : Down("#2A6AC0", "#143A86", "#0A1A4C"), 84, 16);
        canvas.Sunk(field, 10, .5f, 10);
        canvas.Metal(field, GoldMetal, 8, 0);
    }

    /// <summary>A place without a card: its outline is sunk into whatever it lies on.</summary>
    public static void EmptyPlace(this SKCanvas canvas, SKPath outline)
    {
        canvas.Well(outline, Down(Night.Fade(.75f), Night.Fade(.4f)), 12, outline: 8);
        canvas.Line(outline, 4, White.Fade(.22f));
    }

    /// <summary>A card that is still to come.</summary>
    public static void Ghost(this SKCanvas canvas, SKPath outline)
    {
        canvas.Solid(outline, Down("#2A3F92", "#101A4C"), 10);
        canvas.Line(outline, 5, Lapis3.Fade(.7f));
        canvas.TileWork(outline, 66, Lapis3.Fade(.12f));
    }

    /// <summary>The back of a card that nobody knows yet.</summary>
    public static void UnknownCard(this SKCanvas canvas) =>
        canvas.CardCover(0, 0, 300, new Emblem("help", Hex("#FFE3A8"), Hex("#4A6AD0"), Hex("#16225C")));

    /// <summary>Half of a chain, from the padlock at 0, 0 to the right.</summary>
    public static void Chain(this SKCanvas canvas)
    {
        for (int i = 14; i >= 0; i--)
        {
            float way = i / 14f;
            float degrees = MathF.Atan(46 * MathF.PI * MathF.Cos(way * MathF.PI) / 440) * 180 / MathF.PI;
            using var place = canvas.At(70 + way * 440, 46 * MathF.Sin(way * MathF.PI) - way * 12, 1, degrees);
            SKPath link = i % 2 == 0 ? Round(Centred(0, 0, 54, 32), 16) : Round(Centred(0, 0, 44, 12), 6);
            canvas.Shadow(link, 8, 7, .5f);
            if (i % 2 == 0)
                canvas.Metal(link, Steel, 11, 4);
            else
                canvas.Solid(link, Metal(Steel), 7);
        }
    }

    /// <summary>The padlock in which the chains meet.</summary>
    public static void Seal(this SKCanvas canvas, float radius)
    {
        canvas.MetalStar(0, 0, radius, Steel, .86f);
        canvas.Well(Circle(0, 0, radius * .72f), Down("#0A1030", "#2A3C86"), 8);
        canvas.Padlock(0, -2, radius * .84f);
    }

    /// <summary>The golden plate of a card at its highest level.</summary>
    public static void TriumphPlate(this SKCanvas canvas, SKRect box)
    {
        SKPath plate = canvas.Plate(box, 40, Down("#FFD060", "#C8701C", "#5A2408"), 76, 14);
        using (canvas.Within(plate))
        {
            canvas.Sunbeams(box.MidX, box.Top + 160, 760, 22, Sunlight, .8f);
            canvas.Haze(box.MidX, box.Top + 160, 300, Hex("#FFF3C8"), .8f);
            canvas.Sparks(box, 34, GoldGlow, 9, 1.8f, 6);
        }
        canvas.Metal(plate, GoldMetal, 8, 2);
    }

    /// <summary>Two things that together pay a price.</summary>
    public static void Plus(this SKCanvas canvas, float radius)
    {
        canvas.MetalDisc(0, 0, radius, GoldMetal);
        canvas.Well(Circle(0, 0, radius * .75f), Down("#101A4E", "#2F52B8"), 5);
        SKPath plus = Svg("M-1 -.3H-.3V-1H.3V-.3H1V.3H.3V1H-.3V.3H-1Z").Placed(0, 0, radius * .45f);
        canvas.Line(plus, 8, Night);
        canvas.Fill(plus, White);
    }

    /// <summary>A golden arrow that bends over to the left and grows on its way.</summary>
    public static void Arrow(this SKCanvas canvas)
    {
        canvas.GoldenArrow(Svg("M150 20C112 -44 48 -44 26 14L-10 0L6 92L84 52L56 34C70 0 104 -4 150 20Z"));
    }

    static void GoldenArrow(this SKCanvas canvas, SKPath arrow)
    {
        canvas.Line(arrow, 26, GoldGlow.Fade(.6f), blur: 13);
        canvas.Shadow(arrow, 10, 8);
        canvas.Solid(arrow, Down("#FFFBE0", "#FFD25A", "#F0941B"), 11);
        canvas.Rim(arrow, 4, .9f, .4f, .8f);
    }

    /// <summary>A golden arrow that flies in a bow from one place to another and grows on its way.</summary>
    public static void Flight(this SKCanvas canvas, SKPoint from, SKPoint bend, SKPoint to, float width)
    {
        const float neck = .62f;
        const int steps = 20;

        SKPoint At(float way) => new(
            (1 - way) * (1 - way) * from.X + 2 * way * (1 - way) * bend.X + way * way * to.X,
            (1 - way) * (1 - way) * from.Y + 2 * way * (1 - way) * bend.Y + way * way * to.Y);

        SKPoint Beside(float way, float distance)
        {
            SKPoint here = At(way), ahead = At(way + .01f) - here;
            return new(here.X - ahead.Y / ahead.Length * distance, here.Y + ahead.X / ahead.Length * distance);
        }

        IEnumerable<SKPoint> Edge(float side) =>
            Enumerable.Range(0, steps + 1).Select(i => Beside(neck * i / steps, side * width * (.12f + .3f * i / steps)));

        canvas.GoldenArrow(Polygon([.. Edge(1), Beside(neck, width), to, Beside(neck, -width), .. Edge(-1).Reverse()]));
    }

    /// <summary>Two cards that change places.</summary>
    public static void ChangeSign(this SKCanvas canvas, float radius)
    {
        canvas.MetalStar(0, 0, radius, GoldMetal, .86f);
        canvas.Well(Circle(0, 0, radius * .72f), Down(Tone.Green.Lip, Tone.Green.Bottom), 5);
        canvas.Relief("card-exchange", Centred(0, 0, radius * .96f, radius * .96f), Cream, 3);
    }

    /// <summary>Seven bands that stand on y 0 and fade towards their feet.</summary>
    public static void RainbowArch(this SKCanvas canvas)
    {
        for (int i = 0; i < Rainbow.Length; i++)
            canvas.Line(HalfCircle(560 - i * 27), 28, Down(Rainbow[i].Fade(.95f), Rainbow[i].Fade(.85f), Rainbow[i].Fade(0)).At(0, .45f, 1));
        canvas.Line(HalfCircle(574), 5, Down(White.Fade(.85f), White.Fade(0)));
    }

    static SKPath HalfCircle(float radius) => Built(path => path.AddArc(Centred(0, 0, radius * 2, radius * 2), 180, 180));
}
