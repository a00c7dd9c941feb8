namespace Fortress.Painter.Art;

/// <summary>How somebody looks: the face, what is worn, and the light behind.</summary>
public sealed record Person(string Name, SKColor Light, SKColor Dark)
{
    public SKColor Skin { get; init; } = Hex("#F2C49A");
    public SKColor Hair { get; init; } = Hex("#3A2420");
    public SKColor Iris { get; init; } = Hex("#5A3418");

    /// <summary>How stern the brows are: they fall towards the nose by this much; below 0 they are raised.</summary>
    public float Sternness { get; init; }

    /// <summary>Women have lashes, fine brows and red lips.</summary>
    public bool IsWoman { get; init; }

    /// <summary>What hangs down behind the head, in the colour of the hair.</summary>
    public SKPath? LongHair { get; init; }
    public SKPath? Beard { get; init; }
    public SKPath? Moustache { get; init; }
    public required Ink Dress { get; init; }

    /// <summary>What is worn on the head, drawn over the face.</summary>
    public required Action<SKCanvas> Headgear { get; init; }
}

/// <summary>Portraits from the shoulders up, made for a circle of radius 100 around 0, 0. High headgear reaches beyond it.</summary>
public static class PortraitArt
{
    static readonly SKColor Outline = Hex("#1C0E1E");
    static readonly SKPath Head = Svg("M-45 -22C-45 -68 45 -68 45 -22V10C45 36 22 62 0 62C-22 62 -45 36 -45 10Z");
    static readonly SKPath Ear = Svg("M42 -8C54 -18 64 -8 58 8C55 18 48 22 42 20Z");
    static readonly SKPath Neck = Round(Box(-20, 40, 40, 40), 10);
    static readonly SKPath Collar = Svg("M-38 66Q-26 100 0 102Q26 100 38 66");
    static readonly SKPath Shoulders = Svg("M-112 130C-104 82 -62 72 -30 62H30C62 72 104 82 112 130Z");
    static readonly SKPath Strands = Svg("M-30 40Q-30 70 -14 96M-12 58Q-10 80 -2 100M12 58Q12 80 6 100M30 40Q30 70 16 96");
    static readonly SKPath Eye = Svg("M6 -2C12 -18 33 -18 38 -2C33 10 12 11 6 -2Z");
    static readonly SKPath Lid = Svg("M5 -2C12 -19 33 -19 40 -3");

    /// <summary>Shoulders, face and headgear.</summary>
    public static void Portrait(this SKCanvas canvas, Person person)
    {
        if (person.LongHair is SKPath hair)
            canvas.Body(hair, Down(person.Hair.Lighter(.2f), person.Hair, person.Hair.Darker(.4f)));
        canvas.Body(Shoulders, person.Dress);
        canvas.Line(Collar, 15, Outline);
        canvas.Line(Collar, 8, Metal(GoldMetal));
        canvas.Body(Neck, Down(person.Skin.Darker(.45f), person.Skin.Darker(.15f)));
        canvas.Face(person);
        person.Headgear(canvas);
    }

    static void Face(this SKCanvas canvas, Person person)
    {
        SKColor skin = person.Skin, shade = skin.Mix(Hex("#8A2A3A"), .4f);
        foreach (int side in (int[])[-1, 1])
            canvas.Body(Ear.Placed(0, 0, side, 1), Down(skin, shade));
        canvas.Body(Head, Down(skin.Lighter(.22f), skin, skin.Mix(shade, .6f)));
        using (canvas.Within(Head))
        {
            canvas.Fill(Oval(0, -34, 50, 20), Outline.Fade(.35f), 7);
            foreach (int side in (int[])[-1, 1])
            {
                canvas.Fill(Oval(side * 30, 18, 12, 8), Hex("#F0604A").Fade(.32f), 5);
                canvas.Fill(Oval(side * 50, 6, 12, 50), shade.Fade(.55f), 6);
            }
        }

        foreach (int side in (int[])[-1, 1])
        {
            using var half = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.HalfFace(person, side);
        }

        canvas.Line(Svg("M-5 16Q0 22 6 16"), 4, shade.Darker(.3f));
        canvas.Fill(Oval(0, 8, 4, 6), White.Fade(.4f), 2);
        if (person.Beard is SKPath beard)
        {
            canvas.Hair(beard, person.Hair);
            using var clip = canvas.Within(beard);
            canvas.Line(Strands, 3, person.Hair.Darker(.45f).Fade(.55f));
        }
        canvas.Mouth(person);
        if (person.Moustache is SKPath moustache)
            canvas.Hair(moustache, person.Hair.Lighter(.08f));
    }

    /// <summary>The right eye and its brow; the left half is seen in a mirror, but light falls on both from the same side.</summary>
    static void HalfFace(this SKCanvas canvas, Person person, int side)
    {
        canvas.Fill(Eye, Down("#D8D4E4", "#FFFFFF"));
        using (canvas.Within(Eye))
        {
            canvas.Fill(Circle(22, -3, 10.5f), Down(person.Iris.Darker(.5f), person.Iris.Lighter(.25f)));
            canvas.Fill(Circle(22, -3, 5.2f), Outline);
        }
        canvas.Fill(Circle(22 + side * 3.5f, -8, 3.4f), White);
        canvas.Line(Lid, person.IsWoman ? 4.5f : 3.8f, Outline);
        if (person.IsWoman)
            canvas.Line(Svg("M38 -4L47 -10M36 -9L43 -16"), 3.2f, Outline);

        float inner = -22 + person.Sternness, outer = -22 - person.Sternness * .5f;
        SKPath brow = Built(path =>
        {
            path.MoveTo(9, inner);
            path.QuadTo(26, Math.Min(inner, outer) - 7, 41, outer);
        });
        canvas.Line(brow, person.IsWoman ? 4.5f : 8, person.Hair.Darker(.25f));
    }

    static void Mouth(this SKCanvas canvas, Person person)
    {
        if (person.IsWoman)
        {
            canvas.Fill(Svg("M-16 30Q-6 27 0 31Q6 27 16 30Q0 49 -16 30Z"), Down("#C8283E", "#F0606A"));
            canvas.Line(Svg("M-17 29Q0 40 17 29"), 2.4f, "#6A1024");
        }
        else
        {
            SKPath grin = Svg("M-16 32Q0 38 18 30Q14 48 1 48Q-12 47 -16 32Z");
            canvas.Line(grin, 4, "#4A1020");
            canvas.Fill(grin, Down("#FFFFFF", "#FFFFFF", "#C8384A", "#E0606A").At(0, .45f, .5f, 1));
        }
    }

    static void Hair(this SKCanvas canvas, SKPath hair, SKColor colour)
    {
        canvas.Body(hair, Down(colour.Lighter(.3f), colour, colour.Darker(.35f)));
        canvas.Rim(hair, 2.5f, .35f, .3f);
    }

    /// <summary>A part with the outline that all parts of a portrait have.</summary>
    static void Body(this SKCanvas canvas, SKPath shape, Ink ink)
    {
        canvas.Line(shape, 7, Outline);
        canvas.Fill(shape, ink);
    }

    /// <summary>Something worn, with light on its upper edges.</summary>
    public static void Worn(this SKCanvas canvas, SKPath shape, Ink ink)
    {
        canvas.Body(shape, ink);
        canvas.Rim(shape, 3, .8f, .4f);
    }
}
