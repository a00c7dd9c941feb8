/*
 * Draws a palace from vector shapes around the middle of its gate, with zero at the foot and
 * heights counted as negative y. Palace sets up the place once and then calls the private parts
 * from back to front, so the order of the calls is the layering: wings, porch, winged sun, columns
 * with their fire, and the gate last. PalaceLight draws two glows over sun and gate and fits only
 * with the x, foot and scale that Palace was given. Torch and Fire offer the column and the flame
 * to other pictures.
 */
namespace Fortress.Painter.Art;

/// <summary>The palace of the third arena, in units around the middle of its gate: the richest picture of the game.</summary>
public static class PalaceArt
{
    static readonly SKColor Tile = Hex("#18A6B4");
    static readonly SKColor DarkTile = Hex("#0A4A78");
    /// <summary>
    /// Static fields are set in the order of the text, so Tile and DarkTile must stay above the
    /// inks built from them; moved below, they would still hold the default colour here.
    /// </summary>
    static readonly Ink TiledWall = Down(Tile.Lighter(.35f), Tile, DarkTile);
    static readonly Ink LitWindow = Down("#FFF7C8", "#FFC95A", "#E07A2A");
    /// <summary>
    /// Dark at both ends and light in the middle, which makes a flat shape look round.
    /// </summary>
    static readonly Ink RoundStone = Across("#6B4028", "#C79458", "#F4D9A6", "#C79458", "#6B4028");
    static readonly Ink RoundTile = Across(DarkTile, Tile, Tile.Lighter(.55f), Tile, DarkTile);
    /// <summary>
    /// Stands on the origin and is 88 high; Fire puts its glow at half of that, 44 above the foot.
    /// </summary>
    static readonly SKPath Flame = Svg("M4 -88C10 -64 42 -52 36 -22C32 -6 16 0 0 0C-18 0 -36 -8 -36 -28"
        + "C-36 -44 -24 -50 -22 -66C-14 -60 -10 -54 -9 -46C-10 -62 -6 -78 4 -88Z");
    /// <summary>
    /// Three steps of 14 on each side, standing on the origin, so that it can be set straight onto
    /// the top of a beam.
    /// </summary>
    static readonly SKPath Merlon = Svg("M-21 0V-14H-14V-28H-7V-42H7V-28H14V-14H21V0Z");

    /// <summary>Draws the palace standing on foot.</summary>
    public static void Palace(this SKCanvas canvas, float x, float foot, float scale, bool burning = true)
    {
        using var place = canvas.At(x, foot, scale);
        canvas.Wing(-435);
        canvas.Wing(135);
        canvas.Porch();
        canvas.WingedSun();
        foreach (float column in (float[])[-204, 204])
        {
            // The bowl has to be there before the fire: the flame's foot at -576 lies 4 below the
            // rim at -580, so it seems to rise out of the bowl.
            canvas.FireColumn(column, RoundStone, RoundTile);
            if (burning)
                canvas.Fire(column, -576);
        }
        // The gate spans -150 to 150 and is 400 high, so it hides the inner 15 units of both wings
        // and the lowest 10 of the porch.
        canvas.Gate();
    }

    /// <summary>The light of gate and sun alone, to be added over the palace and to breathe there.</summary>
    public static void PalaceLight(this SKCanvas canvas, float x, float foot, float scale)
    {
        using var place = canvas.At(x, foot, scale);
        canvas.Glow(0, -690, 170, Hex("#FFE9A0"), .6f);
        canvas.Glow(0, -80, 230, Hex("#FFD060"), .7f);
    }

    static void Wing(this SKCanvas canvas, float left)
    {
        canvas.Solid(Round(Box(left, -230, 300, 230), 6), Down("#F4D9A6", "#C79458", "#6B4028"), 5);
        // Covers the wall's upper edge at -230, as it runs from -252 to -218. The small arches
        // that follow stand 2 units inside it, which leaves no gap.
        canvas.TiledBeam(Box(left - 3, -252, 306, 34), 30);
        for (int i = 0; i < 7; i++)
            canvas.Solid(Arch(left + 18 + i * 44, -250, 30, 26), Tile, 4);
        // The remainder gives the column and the whole-number division the row: window 5 is in
        // column 1 of row 1, at left + 115 with its foot at -118.
        for (int i = 0; i < 8; i++)
            canvas.Window(Arch(left + 45 + i % 4 * 70, -14 - i / 4 * 104, 48, 84));
    }

    static void Porch(this SKCanvas canvas)
    {
        canvas.Solid(Round(Box(-126, -600, 252, 210), 4), Down("#C79458", "#6B4028", "#3A2016"), 6);
        for (int i = 0; i < 3; i++)
            canvas.Window(Arch(-76 + i * 76, -402, 56, 150));
        for (int i = 0; i < 4; i++)
        {
            float middle = -115 + i * 76.5f;
            canvas.Solid(Round(Centred(middle, -481, 18, 178), 4), RoundStone, 3);
            canvas.Solid(Svg("M-13 -580H13L9 -562H-9Z").Placed(middle, 0), RoundStone, 3);
        }

        canvas.TiledBeam(Box(-150, -626, 300, 46), 34);
        // The middle stays free for the disc of WingedSun, which reaches 46 to each side, while
        // the inner merlons begin at 54.
        foreach (float x in (float[])[-125, -75, 75, 125])
        {
            SKPath merlon = Merlon.Placed(x, -626);
            canvas.Solid(merlon, Down("#F4D9A6", "#C79458"), 4);
            canvas.Rim(merlon, 2.5f, .7f, .4f);
        }
    }

    static void WingedSun(this SKCanvas canvas)
    {
        canvas.Glow(0, -690, 150, Hex("#FFE9A0"), .8f);
        for (int i = 0; i < 3; i++)
        {
            // Each lower feather is shorter, with tips at 164, 134 and 104. The inserted values
            // are whole numbers, so no decimal sign can upset the path data.
            SKPath feather = Svg($"M20 0C70 {-34 + 6 * i} {130 - 22 * i} {-30 + 6 * i} {164 - 30 * i} -10C{120 - 20 * i} 2 70 12 20 18Z")
                .Placed(0, -694 + i * 20);
            foreach (SKPath wing in (SKPath[])[feather, feather.Mirrored(0)])
            {
                canvas.Solid(wing, Metal(GoldMetal), 6);
                canvas.Rim(wing, 2.5f, .9f, .5f);
            }
        }
        // Comes last because the feathers begin at x = 20, and the disc has to hide their roots.
        canvas.Stud(0, -688, 46);
    }

    /// <summary>A burning column that stands alone, of the stone and the tiles of its place.</summary>
    public static void Torch(this SKCanvas canvas, float x, float foot, float scale, SKColor stone, SKColor tile)
    {
        using var place = canvas.At(x, foot, scale);
        canvas.Fill(Oval(0, 0, 70, 12), Night.Fade(.5f), 8);
        canvas.FireColumn(0,
            Across(stone.Darker(.5f), stone, stone.Lighter(.6f), stone, stone.Darker(.5f)),
            Across(tile.Darker(.5f), tile, tile.Lighter(.55f), tile, tile.Darker(.5f)));
    }

    /// <summary>A fluted column with a bell-shaped capital that carries a bowl of fire.</summary>
    static void FireColumn(this SKCanvas canvas, float x, Ink stone, Ink tile)
    {
        canvas.Solid(Svg("M-24 0L-19 -470H19L24 0Z").Placed(x, 0), stone, 5);
        // The flutes are 8.5 apart above and 10.5 below, to follow the taper of the shaft. Their
        // ends at -468 and -40 disappear under the tiled ring and the base, which are drawn later.
        for (int i = -2; i <= 2; i++)
            canvas.Line(x + i * 8.5f, -468, x + i * 10.5f, -40, 2.5f, Hex("#6B4028").Fade(.55f));
        canvas.Solid(Svg("M-42 2L-34 -44H34L42 2Z").Placed(x, 0), stone, 5);
        canvas.Solid(Round(Box(x - 27, -486, 54, 22), 5), tile, 4);
        canvas.Solid(Svg("M-20 -486C-22 -520 -54 -520 -56 -552H56C54 -520 22 -520 20 -486Z").Placed(x, 0), stone, 5);
        canvas.Solid(Svg("M-50 -580C-44 -552 -20 -548 0 -548C20 -548 44 -552 50 -580Z").Placed(x, 0),
            Across(DarkGold, LightGold, PaleGold, LightGold, GoldInk), 5);
    }

    /// <summary>The fire in a bowl, standing on its foot.</summary>
    public static void Fire(this SKCanvas canvas, float x, float foot)
    {
        canvas.Glow(x, foot - 44, 120, Hex("#FFA23A"), .85f);
        canvas.Line(Flame.Placed(x, foot), 4, "#B8301A");
        canvas.Fill(Flame.Placed(x, foot), "#FF8A2E");
        canvas.Fill(Flame.Placed(x, foot - 3, .58f), "#FFE27A");
    }

    static void Gate(this SKCanvas canvas)
    {
        SKPath wall = Round(Box(-150, -400, 300, 400), 6);
        canvas.Shadow(wall, 4, 14, .5f);
        canvas.Solid(wall, TiledWall, 7);
        canvas.TileWork(wall, 50, PaleGold.Fade(.42f), 2.2f);
        canvas.Line(Round(Box(-138, -388, 276, 388), 4), 7, Metal(GoldMetal));
        canvas.Rim(wall, 5, .7f, .3f);

        SKPath arch = Arch(0, 0, 208, 330);
        // Two strokes of falling width on one path: 20 of night, then 13 of gold, leave a dark
        // edge of 3.5 outside the gold. The fill then takes the inner half.
        canvas.Line(arch, 20, Night);
        canvas.Line(arch, 13, Metal(GoldMetal));
        canvas.Fill(arch, Down("#7A3A1A", "#F0A040", "#FFF3B8"));
        using (canvas.Within(arch))
        {
            canvas.Honeycomb();
            SKPath door = Arch(0, 0, 120, 190);
            canvas.Line(door, 8, DarkGold);
            canvas.Fill(door, Down("#FFE9A0", "#FFFDF0"));
        }
        // Shade and glow follow the niches and the door, so that they lie over them too.
        canvas.Sunk(arch, 16, .55f, 12);
        canvas.Glow(0, -70, 190, Hex("#FFD060"), .8f);
    }

    /// <summary>Three rows of small niches that fill the point of the arch.</summary>
    static void Honeycomb(this SKCanvas canvas)
    {
        // Needs the clip that Gate has set: odd rows are shifted by half a niche, 17, and their
        // last one reaches 136, past the arch's half width of 104. Rows rise by 36 but are 44
        // high, so each covers the tops of the one below.
        for (int row = 0; row < 3; row++)
        {
            for (int i = -3; i <= 3; i++)
            {
                SKPath niche = Arch(i * 34 + row % 2 * 17, -200 - row * 36, 34, 44);
                canvas.Fill(niche, Down("#5A2A12", "#D88A3A"));
                canvas.Line(niche, 1.5f, PaleGold.Fade(.4f));
            }
        }
    }

    static void Window(this SKCanvas canvas, SKPath arch)
    {
        canvas.Line(arch, 7, "#4A2A1A");
        canvas.Fill(arch, LitWindow);
        canvas.Sunk(arch, 13, .55f, 8);
    }

    static void TiledBeam(this SKCanvas canvas, SKRect box, float tiles)
    {
        SKPath beam = Round(box, 5);
        canvas.Solid(beam, TiledWall, 6);
        canvas.TileWork(beam, tiles, PaleGold.Fade(.5f), 1.6f);
        canvas.Rim(beam, 4, .7f, .3f);
    }
}
