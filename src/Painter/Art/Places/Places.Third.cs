/*
 * Paints eleven scenes of danger and strange worlds onto a Place, among them a burning quarter, a
 * boxing ring, a bay and several halls. Each method builds one whole picture from back to front,
 * and no helper is shared between them beyond the drawing calls. Buildings are stacked by passing
 * the top that one shape returns as the foot of the next, while figures, lights and neon often
 * have fixed positions that must agree with the shapes they belong to. Some scenes change the
 * Place's colours half way, so moving a line across such a change recolours it.
 */
namespace Fortress.Painter.Art;

/// <summary>Places of danger, and the strange worlds behind them.</summary>
static partial class Places
{
    static void QuarterOfFire(Place place)
    {
        (SKColor brick, SKColor red) = (Hex("#A8583E"), Hex("#E02E2E"));
        place.Sky("#1A0612 #5A0E1A #D0341A #FF8A1E #FFE25A");
        place.Sun(0, -300, 0, "#FFC02E", .65f);
        Pair(330, x => place.Cloud(x, -560, 520, "#3A1420", .9f));
        place.Cloud(0, -640, 500, "#2A0E1A", .9f);
        using (place.Air("#C0301A", .5f))
        {
            Rows(120, 130, x =>
            {
                // The remainder keeps the sign of x, so the street is uneven: 120 gives 840 % 130
                // = 60 and a wall of 340, -120 gives 220. Windows and flames are measured from top
                // and follow it.
                float top = place.Wall(x, 0, 118, 280 + x * 7 % 130, brick);
                place.Windows(x, top + 90, 3, 1, 36, 0, 22, 40, square: true);
                place.Flames(x, top + 8, 110, 1.1f);
            });
        }

        (place.Stone, place.Roof, place.Trim, place.Lamp) = (brick, Hex("#8A2A2A"), Hex("#D8A03A"), Hex("#FFC02E"));
        Pair(400, x =>
        {
            float top = place.Beam(x, place.Wall(x, 14, 200, 360), 216, 24);
            // Fire starts 8 below the top edge, so it seems to come out of the roof and not to
            // float over it.
            place.Flames(x, top + 8, 190, 1.7f);
            place.Windows(x, -40, 3, 3, 60, 104, 36, 62, square: true);
            place.Flames(x, -168, 60, .9f);
        });

        // From here wall is the top of the beam, not of the bare wall. The middle tower and both
        // turrets stand on it.
        float wall = place.Beam(0, place.Wall(0, 14, 420, 230, red), 440, 34);
        Pair(130, x => place.Gate(x, 14, 110, 160));
        place.Gate(0, 14, 110, 160);
        float tower = place.Beam(0, place.Wall(0, wall, 130, 160, red), 156, 30);
        place.Window(0, wall - 40, 56, 92);
        Pair(168, x =>
        {
            float top = place.Tower(x, wall, 72, 120, 1, red);
            place.Cone(x, top, 108, 110);
        });
        // Each battlement covers 70 to 130 from the middle, which fits between the tower's wall,
        // ending at 65, and the turret, starting at 132. Wider ones would run into the turrets.
        place.Battlement(-100, wall, 60, red);
        place.Battlement(100, wall, 60, red);
        // An open belfry: columns 80 high carry the cone, whose foot is at tower - 80. The bell
        // comes before the cone, so the cone can cover its upper end.
        Pair(56, x => place.Column(x, tower, 18, 80, Hex("#FFE0A0")));
        place.Bell(0, tower - 70, 62);
        place.Cone(0, tower - 80, 180, 120);
        Pair(318, x => place.Car(x, 12, 190, red));
        // The jets start at each car and land at x * 1.34, about 426 from the middle, so both
        // spray outwards at the burning houses.
        Pair(318, x => place.Jet(x, -70, x * 1.34f, -400));
        place.Ground("#A8503A", "#3A1420");
        place.Dust(90, Hex("#FFC04A"));
    }

    static void UndergroundRing(Place place)
    {
        (SKColor red, SKColor blue, SKColor wall) = (Hex("#F03A4A"), Hex("#3A8AFF"), Hex("#4A4470"));
        place.Sky("#0A0A1E #1E1C44 #3A2E6E #5A3A70 #3A2444");
        Rows(190, 220, x =>
        {
            place.Gate(x, 0, 150, 330, Steel, Hex("#7A3A5A"));
            // Half of the spacing of 220 puts a column midway between two gates. The 110 is added
            // on both sides, not mirrored: x = 190 gives 300, but -190 gives -80. The column at 80
            // therefore comes only from its own call below.
            place.Column(x + 110, 0, 44, 470, wall);
        });
        place.Column(-80, 0, 44, 470, wall);
        place.Column(80, 0, 44, 470, wall);
        // Trim has this value for the girder only; it turns red further down, before the ring's
        // platform is built.
        place.Trim = Hex("#5A4A90");
        place.Beam(0, -470, 2600, 44);
        place.Crowd(-70, 3, Hex("#2A2450"));
        place.Glow(0, -330, 420, Hex("#FFE0A0"), .55f);
        place.Beam(0, -606, 2600, 18, Hex("#8A94B8"));
        foreach ((float x, SKColor light) in ((float, SKColor)[])[(-330, red), (-110, Hex("#FFF0C0")), (110, Hex("#FFF0C0")), (330, blue)])
        {
            // With seven arguments Beam is a shaft of light, not a piece of a building. It spreads
            // from 20 to 40 over 300 units, and the lamp painted next covers its source.
            place.Beam(x, -600, 20, 40, 300, light, .5f);
            place.Light(x, -600, 20, light);
        }
        place.Scoreboard(0, -330, 400, 200, red, blue);
        place.Figure("trophy", 0, -66, 200, Hex("#FFC43A"));
        Pair(420, x => place.Banner(x, -420, 110, 260, x < 0 ? red : blue, "boxing-glove"));

        place.Trim = Hex("#B8303E");
        place.Beam(0, 20, 700, 90);
        // The platform's edge starts at -66, the same height as the trophy's foot, and is painted
        // later, so it hides the lowest part of the trophy.
        place.Beam(0, -66, 730, 24, Hex("#E8B84A"));
        // Three ropes, 32 apart, from blue at the bottom through white to red. The colour is found
        // by comparing the height with the same literals, so a changed height must also be changed
        // in the tests, or that rope falls through to red.
        foreach (float rope in (float[])[-118, -150, -182])
            place.Rope(-340, rope, 340, rope, rope == -150 ? Hex("#FFFFFF") : rope == -118 ? blue : red);
        // The posts come after the ropes and cover their ends at -340 and 340. They stop at -84 -
        // 130 = -214, and the lamps sit 12 above that.
        Pair(340, x => place.Column(x, -84, 34, 130, x < 0 ? red : blue));
        Pair(340, x => place.Light(x, -226, 14, Hex("#FFD86A")));
        place.Ground("#4A3A64", "#14122E");
        place.Dust(40, Hex("#FFE9C0"));
    }

    static void CursedFarm(Place place)
    {
        (SKColor green, SKColor corn) = (Hex("#B7F04E"), Hex("#C8A840"));
        place.Sky("#08140E #1E3A24 #5A8A2E #C0E04A #F4FFA0", 60);
        place.Sun(150, -450, 190, "#C8F060", .5f);
        place.Craters(150, -450, 190);
        place.Range(0, 140, 420, 4, "#2E5A2E", "#4A7A34");
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (Hex("#A8402E"), Hex("#4A3A4A"), Hex("#E8D8B0"), green);
        place.Windmill(-330, 14, 430, Hex("#7A5A3A"));
        place.Dome(250, place.Tower(250, 14, 116, 360, 0, Hex("#8A9AA0")), 130, 100);

        float wall = place.Wall(0, 14, 360, 190, planks: true);
        // The barn roof has two slopes. The lower gable gets 260 as its last width, and the next
        // one, 274 wide, stands on the ridge it returns and slightly overhangs it.
        float ridge = place.Gable(0, wall, 400, 120, 260);
        place.Gable(0, ridge, 274, 90);
        // The front in the barn's own red goes over the roof and starts 8 below the wall's top, so
        // no seam shows between the two.
        place.Gable(0, wall + 8, 290, 150, 130, Hex("#A8402E"));
        place.Window(0, -226, 70, 96);
        place.Gate(0, 14, 150, 170, Copper);
        Pair(126, x => place.Window(x, -50, 46, 70, square: true));
        // Knob and rooster are measured from ridge, so they rise with the roof; 86 is just short
        // of the upper gable's 90.
        place.Knob(0, ridge - 86, 10);
        place.Figure("rooster", 0, ridge - 130, 64, Hex("#E8B04A"));
        // Corn height varies by remainder: 420 gives 2940 % 40 = 20, so 150, and -420 gives 110.
        // The row covers the foot of the barn, and the scarecrows come after it to stand in front.
        Rows(420, 34, x => place.Corn(x, 12, 130 + x * 7 % 40, corn));
        Pair(300, x => place.Figure("scarecrow", x, 18, 200, Hex("#D8A85A"), MathF.Sign(x)));
        place.Birds(-200, -560, 9, 2, Night, 1.3f);
        place.Ground("#6A7A34", "#1E2E1E");
        place.Mist(4, 70, "#B8F06A", .5f);
        place.Dust(30, green);
    }

    static void PixelWorld(Place place)
    {
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (Hex("#E8A060"), Hex("#E8403A"), Hex("#3A8AE8"), Hex("#FFE23A"));
        place.Sky("#1E5AE0 #3A9AFF #8AD8FF #D8F8FF");
        place.Sun(0, -430, 0, "#FFF0A0", .5f);
        // What should look coarse has to be drawn on small, the surface handed to the lambda. The
        // coins and blocks after it are drawn on place itself and lie over the finished pixel
        // scene.
        place.Pixels(9, small =>
        {
            small.Block(-330, -430, 150, Hex("#FFE84A"));
            Pair(390, x => small.Cloud(x, -470 + x * .2f, 230, "#FFFFFF"));
            small.Cloud(150, -610, 180, "#FFFFFF");
            small.Range(0, 230, 300, 4, "#7AE07A", "#2EA04A", snow: true);
            Pair(250, x => small.Cone(x, small.Tower(x, 14, 100, 300), 150, 140));
            small.Battlement(0, small.Wall(0, 14, 420, 210), 420);
            // The castle's upper levels have fixed feet. The lower wall ends at 14 - 210 = -196,
            // where this one starts; with 150 and 34 more the top is -380, and the tower in the
            // next line starts 4 below it. A new height for one level means new numbers for those
            // above.
            small.Battlement(0, small.Beam(0, small.Wall(0, -196, 220, 150), 250, 34), 240);
            small.Cone(0, small.Tower(0, -376, 100, 110, 1), 150, 130);
            small.Windows(0, -226, 3, 1, 66, 0, 36, 60);
            small.Gate(0, 14, 130, 170);
            Pair(140, x => small.Window(x, -60, 50, 80));
            Pair(420, x => small.Tree(x, 14, 210, Hex("#3AC04A"), Hex("#FF4A3A")));
            small.Ground("#5AC84A", "#1E7A4A");
        });
        Pair(140, x => place.Coins(x, -440, 1));
        Pair(360, x => place.Coins(x, -300, 2));
        place.Strewn(16, 5, (x, foot, size) => place.Block(x, foot, 34 * size, Hex("#8AE05A")));
    }

    static void PiratesBay(Place place)
    {
        (SKColor sea, SKColor sand) = (Hex("#1EA8C8"), Hex("#F0D08A"));
        place.Sky("#0A4A9A #1E90D0 #7AE0E0 #FFF6C0 #FFD070");
        place.Sun(-190, -480, 130, "#FFE06A", .55f);
        Pair(360, x => place.Cloud(x, -340, 300, "#FFFFFF", .9f));
        place.Range(-60, 120, 330, 7, "#5AC0B0", "#3A9AA8");
        // The sea is laid in two bands with the ship between them. This one is behind the hull;
        // the second starts at -16, just above the ship's foot at -14, and makes it look afloat.
        place.Water(-110, 20, "#1EA8C8");
        // The ray comes before the saucer, which then covers its upper end at -500.
        place.Beam(280, -500, -60, 60, 300, Hex("#8AF05A"), .8f);
        place.Figure("ufo", 280, -480, 110, Hex("#A8C8F0"));
        place.Lamp = Hex("#FFC84A");
        place.Ship(-20, -14, 560, -5, Hex("#9A5A34"), Hex("#F4E2C0"));
        // The skull is placed by hand on the ship's sail, so it has to move whenever the ship
        // does.
        place.Figure("death-skull", -34, -396, 92, Hex("#4A3A54"));
        place.Water(-16, 24, "#2AB8D0");
        // Each islet's top is 24 - 90 = -66, where the turf is laid. The palms at -60 and -56 are
        // rooted a little below it.
        Pair(420, x => place.Rock(x, 24, 250, 90, 5, Hex("#B88A6A")));
        Pair(420, x => place.Turf(x, -66, 240, Hex("#5AC84A")));
        Pair(420, x => place.Palm(x, -60, 320, -MathF.Sign(x)));
        // The sign is the reverse of that in the line above, so on each islet the tall and the
        // short palm bend opposite ways.
        Pair(340, x => place.Palm(x, -56, 210, MathF.Sign(x)));
        place.Figure("open-treasure-chest", 330, 24, 110, Hex("#F0A83A"));
        place.Figure("open-treasure-chest", -320, 24, 90, Hex("#F0A83A"));
        place.Birds(-60, -620, 5, 5, White);
        place.Ground("#F4D890", "#A87A4A");
        place.Coins(-330, 6, 3);
        place.Dust(24, Hex("#FFF0A0"));
    }

    static void SunflowerGarden(Place place)
    {
        (SKColor violet, SKColor hedge) = (Hex("#7A4FC3"), Hex("#3A9A4A"));
        place.Sky("#C85A1E #FF9A2E #FFC84A #FFE88A #FFF8D0");
        place.Sun(0, -510, 0, "#FFE04A", .7f);
        place.Range(0, 170, 460, 4, "#E0B040", "#8AB04A");
        using (place.Air("#FFD860", .3f))
            Rows(40, 62, x => place.Sunflower(x, 0, 190 + x * 7 % 50));
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (Hex("#F4E6D0"), violet, Hex("#E8A82E"), Hex("#FFD24A"));
        // The giant flower is painted before the house, so the building covers its stem and only
        // the upper part rises behind the roofs.
        place.Sunflower(0, 0, 680);
        Pair(225, x =>
        {
            place.Dome(x, place.Beam(x, place.Wall(x, 14, 150, 190), 170, 28), 130, 120);
            place.Windows(x, -20, 2, 1, 66, 0, 46, 120);
        });
        float wall = place.Beam(0, place.Wall(0, 14, 270, 270), 300, 38);
        // Small domes rest on the top of the middle beam: centred at 118 and 60 wide, they end at
        // 148, just inside the beam's half width of 150.
        Pair(118, x => place.Dome(x, wall, 60, 80));
        place.Gate(0, 14, 140, 220);
        Pair(104, x => place.Window(x, -40, 40, 130));
        Pair(325, x => place.Figure("duality-mask", x, place.Plinth(x, 20, 96, 90), 100, Hex("#FFE0A0")));
        Rows(400, 110, x => place.Hedge(x, 24, 120, 76, hedge));
        // The flower at 446 is last on purpose of order: it stands between the other two and
        // overlaps both.
        foreach ((float x, float height) in ((float, float)[])[(390, 250), (500, 330), (446, 290)])
            Pair(x, side => place.Sunflower(side, 40, height));
        place.Ground("#7AB84A", "#2A6A3A");
        place.Meadow(120, Hex("#FFD83A"), Hex("#2A7A2E"));
        place.Dust(30, Hex("#FFF6B0"));
    }

    static void HauntedManor(Place place)
    {
        (SKColor mint, SKColor wall) = (Hex("#8AF8E0"), Hex("#6A5A98"));
        place.Sky("#0C0626 #2A1A58 #5A3E98 #8A8AD0 #B8F8E8", 100);
        place.Sun(-130, -490, 170, "#B8E8F0", .45f);
        place.Craters(-130, -490, 170);
        place.Range(0, 150, 330, 9, "#3A2A6A", "#5A4A90");
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (wall, Hex("#33245E"), Hex("#9A7AD0"), mint);
        Pair(250, x =>
        {
            // Gives the wings unequal heights, 225 on the left and 275 on the right. The gable and
            // its window are measured from side and follow.
            float side = place.Beam(x, place.Wall(x, 14, 220, 250 + x * .1f), 240, 24);
            place.Gable(x, side, 250, 130, 60);
            place.Window(x, side - 14, 40, 64);
            place.Windows(x, -16, 3, 2, 66, 110, 40, 84, dark: 4);
        });
        place.Cone(-340, place.Tower(-340, 14, 90, 380), 134, 190);
        place.Cone(352, place.Tower(352, 14, 76, 300), 120, 160);
        float roof = place.Beam(0, place.Wall(0, 14, 230, 360), 256, 30);
        place.Gable(0, roof, 280, 170);
        place.Rose(0, roof - 58, 36, mint);
        place.Windows(0, -210, 2, 1, 90, 0, 56, 110);
        place.Gate(0, 14, 120, 180, Silver, mint);
        // This turret starts 20 above the roof line, within the 170-unit gable, and is painted
        // after it, so it seems to grow out of the right slope.
        place.Cone(104, place.Tower(104, roof - 20, 66, 130, 1), 106, 170);
        place.Figure("ghost", -210, -390, 100, Hex("#C8FFF4"), -1);
        place.Figure("ghost", 250, -440, 110, Hex("#C8FFF4"));
        place.Figure("ghost", -330, -650, 70, Hex("#C8FFF4"));
        Pair(462, x => place.BareTree(x, 24, 300, Hex("#2E2250"), -MathF.Sign(x)));
        Pair(160, x => place.LampPost(x, 26, 130, mint));
        place.Ground("#4A4A8A", "#161034");
        place.Mist(6, 60, "#A8F8E8", .45f);
        place.Dust(40, mint);
    }

    static void WizardsTower(Place place)
    {
        (SKColor stone, SKColor gold, SKColor rune) = (Hex("#A898F0"), Hex("#FFD03A"), Hex("#7AF0FF"));
        place.Sky("#06062E #1E1A7A #5A46D8 #B088F8 #FFD0F0", 150);
        place.Sun(0, -430, 240, "#FFE08A", .6f);
        Rows(190, 330, x => place.Cloud(x, -60, 460, "#C8A8F8", .9f));
        (place.Stone, place.Roof, place.Trim, place.Lamp) = (stone, Hex("#3A2AB0"), gold.Darker(.1f), gold);
        Pair(360, x =>
        {
            // The slope in x lifts the left island to about -288 and drops the right one to about
            // -172. Turf, tower and bridge all use the returned height, so they stay attached.
            float island = place.Island(x, -230 + x * .16f, 190, 120);
            place.Turf(x, island + 4, 190, Hex("#7AD07A"));
            place.Cone(x, place.Tower(x, island, 66, 130, 1), 104, 120);
            // The bridge ends at 360 - 90 = 270 from the middle. The island is 190 wide and its
            // inner edge is at 265, so the rope reaches 5 units onto it. Take Sign(x) along when
            // changing this, or one side would run outwards.
            place.RopeBridge(MathF.Sign(x) * 60, -250, x - MathF.Sign(x) * 90, island, 14);
        });
        // The rock ends near 30 - 120 = -90, and the three towers start at -80, ten units inside
        // it.
        place.Rock(0, 30, 420, 120, 6, Hex("#7A68C0"));
        Pair(150, x => place.Crystals(x, -70, 110, rune));
        place.Cone(-92, place.Tower(-92, -80, 60, 250, 2), 96, 120);
        place.Cone(92, place.Tower(92, -80, 60, 190, 1), 96, 110);
        float top = place.Tower(0, -80, 140, 350, 0);
        place.Spiral(0, -80, 150, 350, gold);
        place.Gate(0, -76, 84, 110);
        // The top room is wider than the shaft, 190 against 140, and overhangs it. The orb and the
        // small spires stand on crown, the top of its beam.
        float crown = place.Beam(0, place.Wall(0, top, 190, 64), 214, 26);
        place.Windows(0, top - 6, 4, 1, 44, 0, 26, 48);
        place.Orb(0, crown - 54, 62, rune);
        Pair(96, x => place.Cone(x, crown, 34, 90, gold));
        foreach ((float x, float y, float turn) in ((float, float, float)[])[(-210, -470, -14), (230, -520, 12), (-300, -580, 8),
            (170, -400, -10)])
            place.Book(x, y, 64, turn);
        place.Ground("#C8A8F4", "#3A2A98");
        // These clouds come after the ground and so lie over the foot of the rock, which lets the
        // tower seem to float.
        Rows(230, 300, x => place.Cloud(x, 40 + x * .02f, 480, "#F0D8FF"));
        place.Dust(60, Hex("#FFF0A0"));
    }

    static void BoneYard(Place place)
    {
        (SKColor bone, SKColor red) = (Hex("#E8D4B0"), Hex("#FF4A2E"));
        place.Sky("#12061E #42123A #8A2A4E #D8706A #FFD0A0", 60);
        place.Sun(0, -440, 260, "#F08A7A", .5f);
        place.Range(0, 260, 330, 9, "#5A2444", "#8A3E54");
        // The ribs shrink with distance from the middle: at 330 the height is 470 - 66 = 404. Abs
        // keeps both sides equal, while Sign mirrors the curve.
        Rows(330, 130, x => place.Rib(x, 0, 470 - MathF.Abs(x) * .2f, MathF.Sign(x)));
        place.Rock(0, 20, 620, 150, 8, Hex("#7A4A60"));
        place.Skull(0, -60, 430, bone, red);
        // The steps end at 20 - 84 = -64, just past the skull's foot at -60, so they lead into it
        // without a gap. Bone is passed by hand, as Stone is not set until later.
        place.Stairs(0, 20, 240, 150, 84, 6, bone);
        place.Crown(0, -462, 250);
        Pair(250, x => place.Rib(x, 16, 330, MathF.Sign(x)));
        (place.Stone, place.Trim, place.Lamp) = (bone.Darker(.15f), Hex("#B0343A"), red);
        Pair(330, x => place.Figure("death-skull", x, place.Plinth(x, 20, 90, 130), 90, bone));
        Pair(236, x => place.LampPost(x, 26, 130, red));
        Pair(420, x => place.Grave(x, 24, 70, 110, bone));
        Pair(490, x => place.BareTree(x, 24, 330, Hex("#3A1A34"), -MathF.Sign(x)));
        place.Birds(0, -620, 8, 6, Night, 1.2f);
        place.Ground("#8A4A5A", "#2A1028");
        place.Dust(44, Hex("#FF8A5A"));
    }

    static void HallOfMirrors(Place place)
    {
        (SKColor pink, SKColor violet) = (Hex("#F07AE0"), Hex("#8A6AE8"));
        place.Sky("#140A3A #3A1E7A #7A4AC8 #D088E8 #FFD8F8");
        place.Sun(0, -330, 0, "#FFB0F0", .6f);
        (place.Stone, place.Trim, place.Lamp) = (Hex("#D8C8F4"), Hex("#A05AD8"), pink);
        // Mirrors start at 260 and columns at 135, both with a spacing of 250. The next column is
        // at 385, so each mirror is centred between two columns; change either start or the shared
        // spacing and they collide.
        Rows(260, 250, x => place.Mirror(x, 0, 170, 470, violet));
        Rows(135, 250, x => place.Column(x, 14, 50, 580, Hex("#E8D8FF")));
        // Columns reach 14 - 580 = -566 and the beam starts at -560, which hides their upper ends.
        place.Beam(0, -560, 2600, 50);
        Rows(135, 250, x => place.Rose(x, -660, 36, pink));
        // Doorways within doorways on one common floor: about 350 by 600, 259 by 456, 192 by 347
        // and 142 by 263. The largest has to come first or it would cover the others. The gate, 90
        // by 150, fits inside the last.
        for (int i = 0; i < 4; i++)
            place.Portal(0, 14, 350 * MathF.Pow(.74f, i), 600 * MathF.Pow(.76f, i), pink);
        place.Gate(0, 14, 90, 150, Silver, pink);
        place.Chandelier(0, -420, 150);
        Pair(385, x => place.Chandelier(x, -430, 90));
        Pair(200, x => place.Crystals(x, 26, 150, pink));
        Pair(330, x => place.Crystals(x, 30, 110, Hex("#8AC8FF")));
        place.Ground("#C0A0E8", "#3A2070");
        place.Grid(Hex("#FFE0FF"));
        place.Dust(70, Hex("#FFE0FF"));
    }

    static void ForbiddenLaboratory(Place place)
    {
        (SKColor green, SKColor steel, SKColor spark) = (Hex("#5AFF8A"), Hex("#4A7880"), Hex("#9AF0FF"));
        place.Sky("#04141A #0E3A44 #1E6A6A #3AB08A #B0FFC0");
        place.Sun(0, -330, 0, "#7AFFB0", .4f);
        (place.Stone, place.Trim, place.Lamp, place.Roof) = (steel, Hex("#2AA898"), green, Hex("#3A9AA0"));
        using (place.Air("#12505A", .4f))
            Rows(160, 210, x => place.Windows(x, place.Wall(x, 0, 190, 420) + 130, 3, 1, 56, 0, 34, 70));
        place.Beam(0, -430, 2600, 40);
        place.Dome(0, place.Beam(0, place.Wall(0, 14, 420, 330), 450, 44), 400, 250);
        Pair(292, x => place.Coil(x, 14, 500, spark));
        // Two jagged arcs join the coils above the dome. The coils end at 14 - 500 = -486, the
        // arcs start 24 above them at x -292 and 292, and both meet at 0, -656. The coordinates
        // are written into the path, so moving a coil means editing it here as well.
        place.Neon(Svg("M-292 -510L-236 -590L-190 -556L-130 -640L-80 -604L0 -656"), spark, 8);
        place.Neon(Svg("M292 -510L244 -600L184 -560L140 -650L74 -610L0 -656"), spark, 8);
        place.Tank(0, 20, 170, 320, green, "hydra");
        // The sign of x picks colour and creature, so the two tanks differ while their place and
        // size match.
        Pair(150, x => place.Tank(x, 20, 96, 210, x < 0 ? Hex("#5AC8FF") : Hex("#C86AFF"), x < 0 ? "triton-head" : "daemon-skull"));
        Pair(420, x => place.Tank(x, 24, 120, 260, green, x < 0 ? "mecha-head" : "unstable-orb"));
        Pair(225, x => place.Light(x, -350, 16, Hex("#FF4A3A")));
        place.Ground("#3A7A78", "#0A2430");
        place.Grid(green);
        place.Dust(60, green);
    }

    static void ThroneOfTheKing(Place place)
    {
        (SKColor gold, SKColor red) = (Hex("#F0B03A"), Hex("#C81E3E"));
        place.Sky("#3A0E2A #8A2A2E #E0702A #FFC04A #FFF0B0");
        place.Sun(0, -420, 250, "#FFC84A", .8f);
        (place.Stone, place.Trim, place.Lamp, place.Roof) = (gold, red, Hex("#FFD86A"), red);
        Rows(328, 240, x => place.Mirror(x, 0, 130, 500, Hex("#FF8A3A")));
        // Columns at 208 and 448 have the mirror at 328 exactly between them. The banners use 208
        // and the chandeliers 328, so these numbers must be changed together.
        Rows(208, 240, x => place.Column(x, 14, 76, 610, gold));
        place.Beam(0, -590, 2600, 60);
        place.Rose(0, -420, 172, gold);
        Pair(208, x => place.Banner(x, -520, 96, 300, red, "crown"));
        Pair(328, x => place.Chandelier(x, -400, 110));
        // The top of the steps is kept in dais: the carpet runs from the floor at 24 up to it,
        // narrowing from 190 to 130, and the throne stands 6 below that edge so it does not hover.
        float dais = place.Stairs(0, 24, 560, 330, 150, 7, Hex("#FFE0A0"));
        place.Carpet(24, dais, 190, 130, red);
        place.Throne(0, dais + 6, 330);
        Pair(225, x => place.Figure("lion", x, place.Plinth(x, 20, 120, 130), 140, gold, MathF.Sign(x)));
        // The plinth returns its top, and the orb is set 26 above it, 2 less than its size of 28,
        // so that it rests in the stone.
        Pair(352, x => place.Orb(x, place.Plinth(x, 24, 70, 60) - 26, 28, x < 0 ? Hex("#2AD8C8") : Hex("#FF4B5E")));
        place.Ground("#C8503A", "#4A0E2A");
        place.Dust(90, Hex("#FFF0A0"));
    }
}
