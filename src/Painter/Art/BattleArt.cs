namespace Fortress.Painter.Art;

/// <summary>The colours of a fire, from its white heart to its smoke, and of the light that it throws.</summary>
public sealed record Blaze(string Name, SKColor Heart, SKColor Flame, SKColor Edge, SKColor Smoke, SKColor Glow)
{
    public static readonly Blaze Fire = Of("fire", "#FFF6C8", "#FFC23A", "#F2502E", "#7A0F1E", "#FF8A2E");
    public static readonly Blaze[] All =
    [
        Fire,
        Of("ice", "#F4FFFF", "#8CE8FF", "#2F7AE8", "#0A2A6A", "#4FB8FF"),
        Of("venom", "#F8FFD8", "#B4F04A", "#2F9A3A", "#0A3A1A", "#7BE04A"),
        Of("magic", "#FDF2FF", "#D79BFF", "#7A35D6", "#2A0A5A", "#A86BFA"),
        Of("steel", "#FFFFFF", "#DCE7FA", "#7C96C0", "#1A2440", "#B4C8F0"),
        Of("gold", "#FFFFE8", "#FFE45A", "#E89A1A", "#5A3208", "#FFC93F"),
        Of("blood", "#FFF0E0", "#FF7A5A", "#C81E32", "#4A0616", "#FF4A3A"),
        Of("rose", "#FFF4FA", "#FFB0D8", "#E0468A", "#56103A", "#FF7AB8"),
    ];

    static Blaze Of(string name, string heart, string flame, string edge, string smoke, string glow) =>
        new(name, Hex(heart), Hex(flame), Hex(edge), Hex(smoke), Hex(glow));
}

/// <summary>The battle field and what happens on it.</summary>
public static class BattleArt
{
    /// <summary>The colours of the two sides.</summary>
    public static readonly Ink OpponentInk = Down("#8F2A4A", "#3A0E2C");
    public static readonly Ink PlayerInk = Down("#2458B8", "#0C1F5A");

    /// <summary>Stone floor in the colours of the two sides, with the wall of the fortress at the far end.</summary>
    public static void BattleGround(this SKCanvas canvas) => canvas.BattleGround(Hex("#3A2C78"), Hex("#12426A"));

    /// <summary>The same in the colours of a place: the far side, and the near one.</summary>
    public static void BattleGround(this SKCanvas canvas, SKColor far, SKColor near)
    {
        canvas.Fill(Box(0, 0, 1080, 960), Down(far.Darker(.5f), far, far.Darker(.25f)));
        canvas.Fill(Box(0, 960, 1080, 960), Down(near.Lighter(.04f), near, near.Darker(.5f)));
        canvas.Paving(Box(0, 0, 1080, 900), Hex("#C9B8FF"));
        canvas.Paving(Box(0, 1000, 1080, 920), Hex("#B8FFF4"));
        canvas.Glow(540, 480, 620, Hex("#8A6AF0").Mix(far.Lighter(.4f), .5f), .42f);
        canvas.Glow(540, 1380, 640, Hex("#2FC0B8").Mix(near.Lighter(.4f), .5f), .36f);
        canvas.FortressWall(far);
        canvas.Fill(GroundArt.Screen, Around(540, 960, 1180, Night.Fade(0), Night.Fade(0), Night.Fade(.75f)));
    }

    /// <summary>The hollow in the floor that a card lies in.</summary>
    public static void CardBed(this SKCanvas canvas, SKRect box)
    {
        SKPath bed = Round(box, 24);
        canvas.Well(bed, Night.Fade(.38f), 10);
        canvas.Line(bed, 3, White.Fade(.13f));
    }

    /// <summary>The plate with the name of a player.</summary>
    public static void NamePlate(this SKCanvas canvas, SKRect box, Ink ink)
    {
        SKPath plate = canvas.Plate(box, 31, ink, 56, 8);
        canvas.Metal(plate, GoldMetal, 4);
    }

    /// <summary>The rail between the two sides.</summary>
    public static void Rail(this SKCanvas canvas)
    {
        var rail = Box(0, 904, 1080, 72);
        canvas.Shadow(Rectangle(rail), 10, 12);
        canvas.Fill(rail, Down("#2A3F96", "#101A4E"));
        canvas.TileWork(rail, 56, PaleGold.Fade(.12f));
        canvas.GoldLine(898);
        canvas.GoldLine(974);
    }

    /// <summary>The star in the middle of the rail, with the groove in which the time runs out.</summary>
    public static void Clock(this SKCanvas canvas, float x, float y)
    {
        canvas.MetalStar(x, y, 104, GoldMetal, .86f);
        canvas.Fill(Circle(x, y, 76), Night);
        canvas.Fill(Circle(x, y, 72), Down("#0A1038", "#24408F"));
        canvas.Line(Circle(x, y, 62), 14, Night.Fade(.8f));
    }

    /// <summary>The share of the turn that is left, from the top against the clock.</summary>
    public static void ClockRing(this SKCanvas canvas, float x, float y, float share, SKColor glow, Ink ink)
    {
        SKPath left = share < 1 ? Built(path => path.AddArc(Centred(x, y, 124, 124), -90, -360 * share)) : Circle(x, y, 62);
        canvas.Line(left, 20, glow.Fade(.6f), blur: 7);
        canvas.Line(left, 12, ink);
    }

    /// <summary>Lies over a beaten card.</summary>
    public static void RedSkull(this SKCanvas canvas, float x, float y, float size) =>
        canvas.Relief("death-skull", Centred(x, y, size, size), Hex("#FFE6DE", "#E89A8A", "#A83A3A", "#2A0610"), 6);

    /// <summary>The burst where a card is hit: rings, two stars of fire, splinters and chips.</summary>
    public static void Burst(this SKCanvas canvas, float x, float y, float radius, Blaze blaze)
    {
        canvas.Glow(x, y, radius * 1.9f, blaze.Glow, .95f);
        canvas.Line(Oval(x, y, radius * 1.25f, radius * 1.16f), radius * .05f, blaze.Heart.Fade(.85f));
        canvas.Line(Oval(x, y, radius * 1.38f, radius * 1.28f), radius * .1f, blaze.Glow.Lighter(.2f).Fade(.5f), blur: 5);
        canvas.Fill(Spikes(x, y, radius * 1.14f, 13, 3), blaze.Smoke.Fade(.85f));
        canvas.Fill(Spikes(x, y, radius * 1.08f, 13, 3), Around(x, y, radius * 1.2f, blaze.Heart, blaze.Flame, blaze.Edge));
        canvas.Fill(Spikes(x, y, radius * .72f, 11, 8), Around(x, y, radius * .8f, White, blaze.Heart, blaze.Flame));

        var random = new Random(5);
        SKPath splinter = Svg("M1 0L0 .05L-1 0L0 -.05Z");
        for (int i = 0; i < 34; i++)
        {
            float angle = random.NextSingle() * 360;
            float distance = radius * (.9f + 1.1f * random.NextSingle());
            float length = radius * (.05f + .16f * random.NextSingle());
            SKPath flying = splinter.Placed(distance, 0, length, 80).Turned(angle).Placed(x, y);
            canvas.Fill(flying, i % 3 == 0 ? blaze.Heart : blaze.Flame);
        }
        for (int i = 0; i < 9; i++)
        {
            SKPoint place = OnCircle(x, y, radius * (1.05f + .6f * random.NextSingle()), random.NextSingle() * MathF.Tau);
            canvas.Chip(place.X, place.Y, radius * .09f, i * 47, Down(blaze.Flame.Lighter(.5f), blaze.Smoke.Mix(blaze.Flame, .25f)));
        }
    }

    /// <summary>What a card strikes with, pointing upwards, in a box of 160 x 160 around 0, 0.</summary>
    public static void Weapon(this SKCanvas canvas, Emblem emblem)
    {
        SKColor[] ramp = [White, emblem.Tint.Lighter(.45f), emblem.Tint.Mix(emblem.Light, .3f), emblem.Dark];
        canvas.Glow(0, 0, 96, emblem.Tint.Lighter(.2f), .5f);
        using var turned = canvas.Leaning(emblem.WeaponTurn, 0, 0);
        canvas.Relief(emblem.Weapon, Centred(0, 0, 140, 140), ramp, 6);
    }

    /// <summary>A splinter of stone or metal.</summary>
    public static void Chip(this SKCanvas canvas, float x, float y, float size, float degrees, Ink ink) =>
        canvas.Solid(Svg("M-1 -.6L.8 -1L1 .7L-.5 1Z").Placed(0, 0, size).Turned(degrees).Placed(x, y), ink, 5);

    /// <summary>The trail of a missile, widest at its head. Bend pushes the middle of its way to the side.</summary>
    public static void Trail(this SKCanvas canvas, SKPoint from, SKPoint to, float bend, float width, Blaze blaze)
    {
        SKPath Band(float wide, float start) => Tail(from, to, bend, width * wide, start);

        canvas.Fill(Band(1.7f, 0), blaze.Glow.Fade(.5f), 22, SKBlendMode.Plus);
        canvas.Fill(Band(1, .04f), blaze.Glow.Mix(blaze.Edge, .4f).Fade(.85f));
        canvas.Fill(Band(.68f, .14f), blaze.Flame);
        canvas.Fill(Band(.32f, .26f), "#FFFBE6");
    }

    static SKPath Tail(SKPoint from, SKPoint to, float bend, float width, float start)
    {
        const int Steps = 26;
        var middle = new SKPoint((from.X + to.X) / 2 + bend, (from.Y + to.Y) / 2);
        var left = new List<SKPoint>();
        var right = new List<SKPoint>();
        for (int i = 0; i <= Steps; i++)
        {
            float t = start + (1 - start) * i / Steps;
            float rest = 1 - t;
            var point = new SKPoint(
                rest * rest * from.X + 2 * t * rest * middle.X + t * t * to.X,
                rest * rest * from.Y + 2 * t * rest * middle.Y + t * t * to.Y);
            SKPoint direction = SKPoint.Normalize(new(
                rest * (middle.X - from.X) + t * (to.X - middle.X),
                rest * (middle.Y - from.Y) + t * (to.Y - middle.Y)));
            float half = width * MathF.Pow(i / (float)Steps, 1.3f);
            left.Add(new(point.X - direction.Y * half, point.Y + direction.X * half));
            right.Insert(0, new(point.X + direction.Y * half, point.Y - direction.X * half));
        }
        return Polygon([.. left, .. right]);
    }

    static SKPath Spikes(float x, float y, float radius, int count, int seed)
    {
        var random = new Random(seed);
        return Polygon([.. Enumerable.Range(0, count * 2).Select(i => OnCircle(x, y,
            i % 2 == 0 ? radius * (.72f + .5f * random.NextSingle()) : radius * .5f * (.8f + .4f * random.NextSingle()),
            MathF.PI * i / count))]);
    }

    /// <summary>Tile work cut into the stone: a dark line under a light one.</summary>
    static void Paving(this SKCanvas canvas, SKRect area, SKColor colour)
    {
        using (canvas.At(0, 3))
            canvas.TileWork(area, 150, Night.Fade(.34f), 6);
        canvas.TileWork(area, 150, colour.Fade(.13f), 3);
    }

    static void FortressWall(this SKCanvas canvas, SKColor stone)
    {
        SKPath wall = Built(path =>
        {
            path.AddRect(Box(-10, -10, 1110, 122));
            for (int i = 0; i < 12; i++)
                path.AddRect(Box(i * 92 - 12, 100, 52, 34));
        }).Simplify();
        canvas.Shadow(wall, 16, 16, .7f);
        canvas.Solid(wall, Down(stone.Lighter(.1f), stone.Darker(.2f)));
        for (int row = 0; row < 4; row++)
        {
            for (int i = 0; i < 13; i++)
                canvas.Line(Round(Box(i * 92 - 50 + row % 2 * 46, row * 30 - 6, 88, 27), 5), 3, Night.Fade(.35f));
        }
        canvas.Rim(wall, 4, .3f, .6f);
    }
}
