namespace Fortress.Painter.Art;

/// <summary>The surfaces that things lie on: plates, panels, wells and chips.</summary>
public static class PanelArt
{
    /// <summary>The base of tiles, rows and cells. Put a metal frame around it when its content is drawn.</summary>
    public static SKPath Plate(this SKCanvas canvas, SKRect box, float radius, Ink ink, float tiles = 64, float shadow = 10)
    {
        SKPath plate = Round(box, radius);
        canvas.Shadow(plate, shadow, shadow);
        canvas.Solid(plate, ink);
        canvas.TileWork(plate, tiles, White.Fade(.07f));
        return plate;
    }

    /// <summary>A page or a box in its golden frame, with light on its upper middle.</summary>
    public static void Panel(this SKCanvas canvas, SKRect box, float radius = 32, Ink? ink = null, float frame = 5)
    {
        SKPath panel = Round(box, radius);
        canvas.Shadow(panel, 14, 16);
        canvas.Fill(panel, ink ?? Down("#23357C", "#0F1740"));
        canvas.Fill(panel, Around(box.MidX, box.Top, box.Width * .8f, Lapis4.Fade(.35f), Lapis4.Fade(0)));
        canvas.TileWork(panel, 72, Lapis3.Fade(.055f));

        float inside = frame * 1.6f;
        canvas.Line(Round(box.Grown(-inside), Math.Max(2, radius - inside)), 2, Down(White.Fade(.22f), White.Fade(.02f)));
        canvas.Metal(panel, GoldMetal, frame);
    }

    /// <summary>The menu of the home screen: it hangs from its button, at which its tip points.</summary>
    public static void MenuPanel(this SKCanvas canvas, SKRect box)
    {
        SKPath panel = Round(box, 34).Op(
            Polygon(box.Right - 88, box.Top + 2, box.Right - 60, box.Top - 30, box.Right - 32, box.Top + 2), SKPathOp.Union);
        canvas.Shadow(panel, 14, 16);
        canvas.Fill(panel, Down("#3F5FBC", "#131C56"));
        canvas.TileWork(panel, 72, Lapis3.Fade(.07f));
        canvas.Metal(panel, GoldMetal, 7);
    }

    /// <summary>A dark pill sunk into whatever it lies on, for an amount or an id.</summary>
    public static void DarkPill(this SKCanvas canvas, SKRect box) => canvas.Well(Round(box, box.Height / 2), Night.Fade(.5f), 5);

    /// <summary>A plate without colour, which takes the one that the game gives it.</summary>
    public static void PlainPlate(this SKCanvas canvas, SKRect box)
    {
        SKPath plate = canvas.Plate(box, 34, Down("#808080", "#2C2C2C"), 58, 8);
        canvas.Line(plate, 4, Down("#FFFFFF", "#B0B0B0"));
    }

    /// <summary>The field in which a player is shown: rays from behind the portrait on the right.</summary>
    public static void PlayerField(this SKCanvas canvas, SKRect box)
    {
        SKPath field = canvas.Plate(box, 44, Down("#4C86F0", "#2450B8", "#101E5C"), 84, 14);
        (float x, float y) = (box.Left + box.Width * .715f, box.Top + box.Height * .38f);
        using (canvas.Within(field))
        {
            canvas.Haze(x, y, 520, Hex("#8CE8FF"), .55f);
            canvas.Sunbeams(x, y, 1100, 20, Sunlight, .6f, .08f);
        }
        canvas.Metal(field, GoldMetal, 8, 0);
    }

    /// <summary>The lit field in the upper part of a page, for the one large thing that the page is about.</summary>
    /// <param name="lightY">Where the rays come from.</param>
    public static void PictureField(this SKCanvas canvas, SKRect box, SKColor light, SKColor colour, float lightY)
    {
        SKPath field = Round(box, 36);
        using (canvas.Within(field))
        {
            canvas.Fill(field, Down(colour.Lighter(.12f), colour, colour.Darker(.5f)));
            canvas.Haze(box.MidX, lightY, box.Width * .5f, light, .75f);
            canvas.Sunbeams(box.MidX, lightY, box.Width * .85f, 18, Sunlight, .7f, .09f);
            canvas.Sparks(box, 30, light.Lighter(.4f), 4, 1.5f, 4.5f);
        }
        canvas.Sunk(field, 8, .5f, 8);
        canvas.Line(field, 3, Night.Fade(.55f));
    }

    /// <summary>Such a field in the colours of a rarity.</summary>
    public static void PictureField(this SKCanvas canvas, SKRect box, Rarity rarity, float lightY) =>
        canvas.PictureField(box, rarity.Colour.Lighter(.45f),
            rarity == Rarity.Legend ? Hex("#B87818") : rarity.Colour.Mix(Hex("#2A1A6E"), .42f), lightY);

    /// <summary>A column of values: red for attack, blue for defence.</summary>
    public static void ValueColumn(this SKCanvas canvas, SKRect box, bool attack)
    {
        SKPath column = canvas.Plate(box, 36, attack ? Down("#B83A4A", "#5A1434", "#2A0C28") : Down("#2F86C8", "#164A86", "#0A2248"), 72, 12);
        canvas.Metal(column, attack ? RubyMetal : TurquoiseMetal, 5, 0);
    }

    /// <summary>Something sunk into a surface: a window, an input field, the disc of a medal.</summary>
    public static void Well(this SKCanvas canvas, SKPath shape, Ink ink, float depth = 6, float outline = 0)
    {
        if (outline > 0)
            canvas.Line(shape, outline, Night);
        canvas.Fill(shape, ink);
        canvas.Sunk(shape, depth, .6f, depth * .85f);
    }

    /// <summary>A small dark pill with a text and perhaps an icon on its right.</summary>
    public static void Chip(this SKCanvas canvas, SKRect box, string text, float size, SKColor colour, string? icon = null)
    {
        SKPath pill = Round(box, box.Height / 2);
        canvas.Well(pill, Down("#070B26", "#152052"), 4, outline: 5);
        canvas.Line(pill, 2, Lapis3.Fade(.28f));

        float side = box.Height * .62f;
        float right = icon is null ? box.Right : box.Right - side - box.Height * .2f;
        if (icon is not null)
            canvas.FlatIcon(icon, Box(box.Right - box.Height * .3f - side, box.MidY - side / 2, side, side), colour);
        canvas.Write(text, (box.Left + right) / 2, box.MidY,
            Number(size, 0) with { Colour = colour }, box.Width - box.Height * (icon is null ? .6f : 1.3f));
    }
}
