namespace Fortress.Painter.Drawing;

/// <summary>
/// What things are painted with, besides the colours that the game writes in. A metal ramp runs from top to bottom: shine, light, middle,
/// shade, reflection.
/// </summary>
public static class Paints
{
    public static readonly SKColor White = SKColors.White;

    public static readonly SKColor Night8 = Hex("#0C1233");
    public static readonly SKColor Lapis4 = Hex("#4167D6");
    public static readonly SKColor Lapis3 = Hex("#86A6F5");
    public static readonly SKColor Turquoise5 = Hex("#12A8A6");

    public static readonly SKColor PaleGold = Hex("#FFF5CC");
    public static readonly SKColor LightGold = Hex("#FFD978");
    public static readonly SKColor DeepGold = Hex("#F0A92B");
    public static readonly SKColor DarkGold = Hex("#A8620F");
    public static readonly SKColor GoldInk = Hex("#4E260A");

    /// <summary>Light: rays, the glow behind chosen and claimable things, and the soft shine behind gold.</summary>
    public static readonly SKColor Sunlight = Hex("#FFF3DC");
    public static readonly SKColor GoldGlow = Hex("#FFD86A");

    /// <summary>The turquoise stone in studs, and the colour of a gem.</summary>
    public static readonly SKColor Jewel = Hex("#1FD9C8");
    public static readonly SKColor Ruby = Hex("#FF4B5E");

    public static readonly SKColor[] GoldMetal = Hex("#FFF8D8", "#FFD873", "#E99A22", "#8F4E0C", "#E2A03A");
    public static readonly SKColor[] Silver = Hex("#FFFFFF", "#CFDAE8", "#8796AE", "#3E4A62", "#A0B0C6");
    public static readonly SKColor[] Copper = Hex("#F7D9C0", "#D9935F", "#9A5428", "#4A2410", "#B87040");
    public static readonly SKColor[] TurquoiseMetal = Hex("#E6FFFB", "#7FE9DD", "#22A3A8", "#0A4C5C", "#39C0BE");
    public static readonly SKColor[] LapisMetal = Hex("#C9D8FF", "#7E9BE6", "#3D5AB0", "#16245E", "#4F6CC2");
    public static readonly SKColor[] Steel = Hex("#F2F7FF", "#B4C4DA", "#7389A6", "#36475F", "#8296B0");
    public static readonly SKColor[] VioletMetal = Hex("#F3DEFF", "#C184FF", "#8A43E0", "#411380", "#A05CF0");
    public static readonly SKColor[] RubyMetal = Hex("#FFE3DC", "#FF7F72", "#DE2F48", "#6E0A2A", "#F0566A");

    /// <summary>Icons in relief: light, middle, shade and edge.</summary>
    public static readonly SKColor[] Cream = Hex("#FFFFFF", "#FFF6DE", "#F2DDB0", "#4E260A");
    public static readonly SKColor[] PaleBlue = Hex("#DCE7FF", "#9FB6EE", "#6A84CC", "#0F1840");
    public static readonly SKColor[] Bone = Hex("#FFF6DE", "#FFD98A", "#E08A2A", "#3A1608");
    public static readonly SKColor[] Fire = Hex("#FFF3B0", "#FFB03A", "#E8502E", "#4A0E0A");
    public static readonly SKColor[] Ice = Hex("#F0FFFF", "#8CE8FF", "#2F9AD8", "#060A20");
}
