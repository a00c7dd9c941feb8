/*
 * Paints seven scenes of castle, forest, city, circus and village onto a Place, mostly at night or
 * dusk. Each goes from sky through hazy background rows to the main building and the foreground,
 * so the order of calls decides what covers what. The using blocks around Air limit the haze to
 * the rows inside them. Stone, Roof, Trim and Lamp are set together once the backdrop is done and
 * serve the shapes that pass no colour. House is the one helper here, and FullMoonNight calls it
 * for every row of its village.
 */
namespace Fortress.Painter.Art;

/// <summary>Towns and woods of the night.</summary>
static partial class Places
{
    static void BlackCastle(Place place)
    {
        (SKColor red, SKColor black) = (Hex("#D02A3E"), Hex("#3E4462"));
        place.Sky("#070918 #20263E #566080 #A8A8BC #F07A6A", 30);
        place.Sun(0, -440, 240, "#E85A5A", .45f);
        Pair(390, x => place.Cloud(x, -560 + x * .1f, 460, "#3A4260"));
        Pair(200, x => place.Cloud(x, -640, 380, "#2A3050"));
        place.Bolt(-400, -540, -250, 70, Hex("#FFB0B0"));
        place.Range(0, 250, 300, 12, "#3A4260", "#6A5A74");

        (place.Stone, place.Roof, place.Trim, place.Lamp) = (black, Hex("#7A1A34"), Hex("#8A2440"), Hex("#FF5A3A"));
        // From here the castle is built from back to front: outer towers, side walls, tall towers,
        // keep and finally the gatehouse. Slightly different shades of black keep the overlapping
        // towers apart.
        Pair(372, x => place.Cone(x, place.Tower(x, 14, 84, 270), 124, 150));
        // The innermost call runs first, so the wall is painted before its beam and the beam
        // before the battlement, each standing on the top handed back by the one before.
        Pair(270, x => place.Battlement(x, place.Beam(x, place.Wall(x, 14, 170, 190), 180, 26), 170));
        Pair(112, x => place.Cone(x, place.Tower(x, 14, 70, 450, 3, black.Lighter(.08f)), 108, 160));
        place.Cone(0, place.Tower(0, 14, 130, 500, 0, black.Lighter(.12f)), 180, 180);
        // One column of two windows, the second 100 above the first. The lower one starts at -294,
        // clear of the gatehouse beam, which is painted later and reaches about 14 - 250 - 34 =
        // -270.
        place.Windows(0, -294, 1, 2, 0, 100, 50, 78);
        Pair(190, x => place.Cone(x, place.Tower(x, 14, 104, 350), 148, 170));
        place.Battlement(0, place.Beam(0, place.Wall(0, 14, 290, 250, black.Lighter(.05f)), 306, 34), 290);
        place.Gate(0, 14, 150, 200, Steel);
        // The numbers repeat those of the gate above, so that the bars fill its opening; change
        // both together, and keep the bars second.
        place.Portcullis(0, 14, 150, 200);
        Pair(190, x => place.Banner(x, -190, 62, 150, red, "daemon-skull"));
        Pair(372, x => place.Pennant(x, -440, 70, red, MathF.Sign(x)));
        place.Birds(220, -560, 7, 4, Night, 1.2f);
        place.Birds(-250, -470, 4, 9, Night, 1.2f);
        place.Ground("#5A5A70", "#1E2238");
        Pair(478, x => place.BareTree(x, 24, 260, Hex("#23283E"), -MathF.Sign(x)));
        place.Dust(20, red);
    }

    static void WoodenForest(Place place)
    {
        (SKColor bark, SKColor green) = (Hex("#A8703C"), Hex("#4AA84A"));
        place.Sky("#06281E #14603A #5AB04A #D8F08A #FFF6B0");
        place.Sun(0, -380, 0, "#F4FFA0", .6f);
        // Haze falls with distance: .6 for these far trunks, .25 for the nearer pair, none for the
        // great tree in the middle.
        using (place.Air("#7AC85A", .6f))
            Rows(130, 170, x => place.Trunk(x, 0, 480, bark, green));
        using (place.Air("#3A8A4A", .25f))
            Pair(420, x => place.Trunk(x, 14, 470, bark, green));
        // Only the sign of x is used, so the 300 has no effect on the bridges: they run from 120
        // to 400 on either side. The great trunk follows and so lies over them.
        Pair(300, x => place.RopeBridge(MathF.Sign(x) * 120, -250, MathF.Sign(x) * 400, -210, 30));

        (place.Stone, place.Roof, place.Trim, place.Lamp) = (bark.Lighter(.1f), Hex("#D8502E"), Hex("#D89A3A"), Hex("#FFD24A"));
        place.Trunk(0, 20, 620, bark, green.Lighter(.05f));
        place.Gate(0, 16, 120, 170);
        Pair(84, x => place.Window(x, -226, 44, 66));
        place.Window(0, -250, 62, 92);
        place.Beam(0, -196, 330, 22);
        Pair(148, x => place.Light(x, -166, 12, Hex("#FFB83A")));
        // Each hut is a plank wall at -230 with a cone on its top. The windows in the next line
        // start 6 above that floor and, at 48 high, stay within the wall's 74.
        Pair(250, x => place.Cone(x, place.Wall(x, -230, 80, 74, planks: true), 116, 80));
        Pair(250, x => place.Window(x, -236, 34, 48));
        place.Garland(-420, -330, -60, -400, 40, 8, Hex("#FFD84A"), Hex("#FF9A4A"));
        place.Garland(60, -400, 420, -330, 40, 8, Hex("#FFD84A"), Hex("#FF9A4A"));
        place.Ground("#4A9A3E", "#123E2E");
        Pair(240, x => place.Toadstool(x, 30, 90));
        Pair(300, x => place.Toadstool(x, 36, 60));
        place.Meadow(70, Hex("#FFE27A"), Hex("#1E5A2E"));
        place.Dust(60, Hex("#F4FF9A"));
    }

    static void GodfathersAlley(Place place)
    {
        (SKColor amber, SKColor rose, SKColor brick) = (Hex("#FFB03A"), Hex("#FF4A7A"), Hex("#8A4440"));
        place.Sky("#0A0820 #241A44 #5A2E5A #B85A4A #FFB45A", 30);
        place.Sun(0, -430, 0, "#FFA85A", .5f);
        // There is no Abs here, so the two sides differ: x = 210 gives 1470 % 90 = 30 and a wall
        // of 460, while -210 gives -30 and 400. The windows hang from the wall's top, their lowest
        // row 330 below it.
        using (place.Air("#4A2A5A", .45f))
            Rows(210, 150, x => place.Windows(x, place.Wall(x, 0, 140, 430 + x * 7 % 90, brick) + 330, 3, 4, 42, 72, 22, 40, square: true,
                dark: 3));

        (place.Stone, place.Roof, place.Trim, place.Lamp) = (brick, Hex("#3A2A4A"), Hex("#C8843A"), amber);
        Pair(405, x =>
        {
            place.Beam(x, place.Wall(x, 14, 230, 380), 250, 26);
            place.Windows(x, -160, 3, 2, 70, 100, 40, 64, square: true, dark: 4);
            place.Awning(x, -96, 180, x < 0 ? Hex("#2A8A7A") : Hex("#B02E4A"));
            place.Window(x, 10, 130, 96, square: true);
        });

        place.Stone = Hex("#4A3A66");
        float width = 330;
        // Stacks tiers that narrow by 66: 330, 264, 198, 132 and 66, after which width is 0 and
        // the loop ends. Only the first is 250 high, the others 108. The loop replaces top with
        // what Deco returns, and top is gone afterwards, so the knob and the neon sign have fixed
        // heights that need changing by hand with the tiers.
        for (float top = 14; width > 60; width -= 66)
            top = place.Deco(0, top, width, width > 300 ? 250 : 108, amber);
        place.Knob(0, -640, 12);
        place.Neon(IconArt.Icon("mustache", Centred(0, -262, 190, 76)), rose, 4);
        place.Beam(0, -130, 300, 44);
        place.Garland(-150, -130, 150, -130, 0, 11, Hex("#FFF0A0"), amber);
        place.Gate(0, 14, 110, 140);
        Pair(220, x => place.LampPost(x, 24, 190, amber));
        place.Ground("#4A3A5A", "#141230");
        place.Reflect(amber, rose);
        place.Car(-318, 12, 210, Hex("#3A4068"));
        place.Rain(140);
    }

    static void NeonCity(Place place)
    {
        (SKColor cyan, SKColor pink) = (Hex("#2AF0F0"), Hex("#FF3AB8"));
        place.Sky("#080624 #1E0E5A #6A1EA8 #F03AA8 #FFB07A", 90);
        place.Sun(0, -400, 270, "#FF5AA8", .5f);
        // Repeats the sun's height and size so the bands fit its disc; the two lines belong
        // together.
        place.SunBands(-400, 270);
        // The height comes from a remainder: x = 60 gives 780 % 210 = 150, so 410. Abs gives both
        // sides the same skyline, and only the colour tells them apart.
        using (place.Air("#5A1EA0", .45f))
            Rows(60, 92, x => place.Skyscraper(x, 0, 84, 260 + MathF.Abs(x * 13) % 210, x > 0 ? cyan : pink));
        // The side value is x or -x, so side * x is plus or minus a square. For 425 the square is
        // odd: the right tower gets 1 and is cyan, the left gets -1 and is pink. For 318 and 212
        // the remainder is 0, so both sides are pink. The .08 also makes the right tower taller,
        // 434 against 366 for the first pair.
        foreach ((float x, float wide, float high) in ((float, float, float)[])[(425, 110, 400), (318, 100, 300), (212, 96, 420)])
            Pair(x, side => place.Skyscraper(side, 14, wide, high + side * .08f, side * x % 2 > 0 ? cyan : pink));
        place.Spire(0, 14, 190, 640, cyan);
        place.Neon(Oval(0, -400, 190, 40), pink, 6);
        place.Neon(Oval(0, -330, 150, 30), cyan, 4);
        place.Gate(0, 14, 110, 150, TurquoiseMetal, cyan);
        Pair(300, x => place.Figure("ufo", x, -500 + x * .2f, 60, Hex("#8AB0FF")));
        place.Ground("#3A1A7A", "#0A0A30");
        place.Grid(cyan);
        place.Dust(34, cyan);
    }

    static void LostCircus(Place place)
    {
        (SKColor red, SKColor cream, SKColor gold) = (Hex("#D8344A"), Hex("#FFE9C0"), Hex("#FFD03A"));
        place.Sky("#1E0A38 #5A1E6A #B03A7A #F08A5A #FFD87A", 50);
        place.Sun(0, -420, 210, "#FFC05A", .6f);
        place.Range(0, 120, 300, 5, "#6A2A6A", "#8A3A5A");
        place.GreatWheel(-290, -320, 170, Hex("#8A5AC0"), red, gold, Hex("#3AC8C0"));
        (place.Stone, place.Trim, place.Roof) = (Hex("#8A5AC0"), gold, red);
        place.Cone(322, place.Tower(322, 16, 92, 380, 0), 136, 110);
        // Winds around the tower of the line before, so position, foot and height are the same;
        // 100 against 92 lets it stand out a little at the sides.
        place.Spiral(322, 16, 100, 380, gold);
        place.Tent(-270, 16, 230, 230, Hex("#5A3AA0"), cream, 7);
        place.Tent(275, 16, 210, 200, Hex("#2A9A9A"), cream, 7);
        // The big tent is painted by the inner call, after the side tents it overlaps, and the
        // pennant is then set 30 above the top it returns.
        place.Pennant(0, place.Tent(0, 16, 430, 500, red, cream, 11) - 30, 90, gold);
        place.Gate(0, 16, 130, 190);
        place.Figure("jester-hat", 0, -186, 90, gold);
        place.Garland(-215, -250, -500, -380, 50, 10, gold, red, Hex("#3AE0D0"));
        place.Garland(215, -250, 500, -380, 50, 10, gold, red, Hex("#3AE0D0"));
        place.Balloons(200, -420, 5);
        place.Balloons(-130, -560, 3);
        place.Ground("#8A4A5A", "#2A1640");
        place.Mist(14, 60, "#F0A0C0", .35f);
        place.Dust(36, gold);
    }

    static void ForestAmbush(Place place)
    {
        (SKColor wood, SKColor fir, SKColor orange) = (Hex("#A8713F"), Hex("#2A6A4E"), Hex("#F07A2E"));
        place.Sky("#12404A #3A8A88 #A0D0B0 #FFE6B0 #FFB870");
        place.Sun(-60, -400, 170, "#FFD890", .5f);
        place.Range(0, 300, 420, 8, "#5AA0A0", "#A8D0B0");
        // Two rows of firs give depth: this one is hazier and behind the mist, the next is taller,
        // clearer and in front of it. The remainder keeps the sign of x, so 50 gives a tree of 340
        // and -50 one of 320.
        using (place.Air("#A8D8C0", .62f))
            Rows(50, 74, x => place.Fir(x, 0, 330 + x * 11 % 90, fir));
        place.Mist(-60, 90, "#E8FFF0", .75f);
        using (place.Air("#7AB8A0", .25f))
            Rows(230, 105, x => place.Fir(x, 10, 400 + x * 7 % 80, fir));

        (place.Stone, place.Roof, place.Trim, place.Lamp) = (wood, Hex("#4A6A3A"), Hex("#B85A2A"), Hex("#FFB84A"));
        place.Lookout(0, 14, 170, 590);
        Pair(205, x => place.Lookout(x, 14, 130, 430));
        // Pair(1, ...) serves to get a direction of 1 or -1. Each garland runs from 70 to 205 on
        // its side, that is from the middle lookout to the one at 205.
        Pair(1, way => place.Garland(way * 70, -440, way * 205, -350, 24, 5, Hex("#FFD84A"), orange));
        Pair(320, x => place.Palisade(x, 18, 150, 170));
        place.RopeBridge(-140, -272, 140, -272, 20);
        place.Palisade(0, 14, 290, 230);
        place.Gate(0, 14, 140, 190, Copper);
        place.Figure("deer-head", 0, -206, 130, Hex("#F4D8A0"));
        Pair(205, x => place.Banner(x, -190, 64, 130, orange, "crossed-swords"));
        Pair(400, x => place.Tent(x, 26, 150, 130, Hex("#6A7A4A"), Hex("#8A9A5A"), 5));
        place.Birds(250, -560, 5, 4, Night, 1.1f);
        place.Ground("#5A8A52", "#1A3A34");
        place.Mist(16, 50, "#E0FFE8", .4f);
        place.Dust(26, Hex("#FFC86A"));
    }

    static void FullMoonNight(Place place)
    {
        place.Sky("#050820 #0E1A48 #23407E #5A7AB0 #C8D0D8", 130);
        place.Sun(0, -370, 365, "#E8DCA8", .3f);
        // Craters must be given the same centre and size as the Sun call, or they would not sit on
        // the moon's disc.
        place.Craters(0, -370, 365);
        Pair(430, x => place.Cloud(x, -350 + x * .2f, 360, "#3A5590", .8f));
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (Hex("#34406E"), Hex("#1C2450"), Hex("#4A5A98"), Hex("#FFC84A"));
        using (place.Air("#23407E", .5f))
            Rows(80, 130, x => House(place, x, 0, 130, 170 + x * 7 % 70));
        Pair(420, x => House(place, x, 14, 200, 250));
        // The slope in x makes the left house 218 high and the right one 162. The werewolf's place
        // depends on it: the left wall ends at -204 and its 93-unit roof near -297, so a foot at
        // -282 is just below the ridge.
        Pair(280, x => House(place, x, 14, 150, 190 - x * .1f));
        place.Cone(-86, place.Tower(-86, 14, 80, 400, 3), 118, 200);
        place.Cone(86, place.Tower(86, 14, 80, 340, 3), 118, 170);
        float wall = place.Wall(0, 14, 180, 270);
        place.Gable(0, wall, 210, 120);
        place.Rose(0, -196, 52, Hex("#FFC84A"));
        place.Gate(0, 14, 96, 130);
        place.Figure("werewolf", -280, -282, 130, Hex("#5A6A9A"), -1);
        place.Birds(-210, -540, 10, 3, Night, 1.5f);
        place.Birds(190, -610, 6, 8, Night, 1.3f);
        place.Ground("#34487E", "#0E1638");
        place.Mist(10, 50, "#A8C0F0", .35f);
    }

    /// <summary>A narrow house with a steep roof and a chimney that smokes.</summary>
    static void House(Place place, float x, float foot, float width, float height)
    {
        // The wall's top anchors all the rest: chimney, smoke, roof and attic window are measured
        // from it, so a taller house carries them up.
        float top = place.Wall(x, foot, width, height);
        // The chimney is painted before the gable, which then hides its foot. It ends at top -
        // 104, and the smoke is set 14 above that.
        place.Wall(x + width * .24f, top - 20, 26, 84);
        place.Cloud(x + width * .3f, top - 118, 70, "#8A9AC8", .45f);
        // Roof height follows width, not wall height, so the pitch is the same for every house:
        // 150 wide gives a roof 93 high.
        place.Gable(x, top, width * 1.16f, width * .62f);
        place.Window(x, top - 10, width * .17f, width * .26f);
        place.Windows(x, foot - height * .12f, 2, 2, width * .44f, height * .42f, width * .2f, height * .26f, dark: 3);
    }
}
