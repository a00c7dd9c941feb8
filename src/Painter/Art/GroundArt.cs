namespace Fortress.Painter.Art;

/// <summary>What lies behind the pages.</summary>
public static class GroundArt
{
    /// <summary>The canvas that all screens are drawn on.</summary>
    public static readonly SKRect Screen = Box(0, 0, 1080, 1920);

    /// <summary>From the light in the middle outwards, from the commonest rarity to the rarest.</summary>
    static readonly string[][] HallColours =
    [
        ["#E6F2FF", "#6F93C8", "#2C4680", "#16224E"],
        ["#F0C8FF", "#9A4BE8", "#3A1488", "#16083E"],
        ["#FFC0A0", "#D8344A", "#6A1448", "#2B0C2E"],
        ["#FFE9A0", "#EFA02A", "#8A3A22", "#34122E"],
    ];

    /// <summary>The quiet ground of lists and pages: a colour above, the night below, faint tile work.</summary>
    public static void PageGround(this SKCanvas canvas, string top, string bottom)
    {
        (SKColor upper, SKColor lower) = (Hex(top), Hex(bottom));
        canvas.Fill(Screen, Down(upper, lower, lower.Darker(.45f)));
        canvas.Glow(540, 500, 900, Lapis4, .35f);
        canvas.TileWork(Screen, 120, Lapis3.Fade(.07f), 3);
        canvas.Fill(Screen, Around(540, 900, 1250, Night.Fade(0), Night.Fade(0), Night.Fade(.6f)));
    }

    /// <summary>The hall of great moments: light around the thing that matters, through three colours into the night.</summary>
    public static void Hall(this SKCanvas canvas, float x, float y, string light, string middle, string outer, string rim)
    {
        canvas.Fill(Screen, Around(x, y, 1320, light, middle, outer, rim, "#060A20").At(0, .25f, .53f, .81f, 1));
        canvas.TileWork(Screen, 120, White.Fade(.03f), 3);
    }

    /// <summary>The hall in which a chest opens: the light comes out of the chest, and falls on what rises from it.</summary>
    public static void ChestHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 1330, "#FFE6A0", "#F0A04A", "#6A3C96", "#1E2470");
        canvas.Haze(540, 600, 560, Hex("#FFE0A0"), .6f);
    }

    /// <summary>The hall in which all that was in a chest lies side by side.</summary>
    public static void RewardHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 700, "#FFCB5C", "#2FA8A8", "#0F3F78", "#0A2040");
        canvas.Beam(540, 480, -60, 200, 900, Hex("#FFE9A0"), .5f);
    }

    /// <summary>The hall in which a card rises to its next level.</summary>
    public static void LevelHall(this SKCanvas canvas)
    {
        canvas.Hall(540, 620, "#FFB54A", "#D8452E", "#5A1450", "#2B0C2E");
        canvas.Haze(540, 620, 640, Gold, .7f);
    }

    /// <summary>The hall for things of one rarity.</summary>
    public static void RarityHall(this SKCanvas canvas, Rarity rarity)
    {
        string[] colours = HallColours[rarity.Stones - 1];
        canvas.Hall(540, 700, colours[0], colours[1], colours[2], colours[3]);
        canvas.Glow(540, 680, 460, rarity.Colour, .25f);
    }

    /// <summary>The stage on which players see what they choose.</summary>
    public static void ChoiceStage(this SKCanvas canvas)
    {
        SKRect stage = Box(0, 0, 1080, 1160);
        canvas.Fill(stage, Down("#3B2C94", "#C0577E", "#FFB074"));
        using (canvas.Within(stage))
        {
            canvas.Haze(540, 560, 820, Hex("#FFD9A0"), .8f);
            canvas.Sunbeams(540, 560, 1400, 22, Sunlight, .7f, .08f);
            canvas.Floor(540, 1066, 620, 104, Hex("#14909A"));
        }
        canvas.Fill(Box(0, 0, 1080, 180), Down(Night.Fade(.6f), Night.Fade(0)));
        canvas.Fill(Box(0, 1160, 1080, 760), Down("#27409A", "#131C56", "#0B1034"));
        canvas.TileWork(Box(0, 1200, 1080, 720), 120, Lapis3.Fade(.06f), 3);
    }
}
