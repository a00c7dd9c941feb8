/*
 * Paints six daylight, dusk and night landscapes onto a Place, working from far to near: sky and
 * sun, distant ranges, buildings, then ground, grass and dust. Heights grow downwards, so a
 * negative number lies above the ground line near zero. Rock, Stairs, Wall, Beam and Tower hand
 * back the height of their top, and the next shape is stood on it, so a change low down carries
 * upwards. Stone, Roof, Trim and Lamp are colours kept on the Place; a scene sets them before the
 * shapes that name no colour. Temple, Rotunda, Pavilion and Shop are built this way for the scenes
 * that call them.
 */
namespace Fortress.Painter.Art;

/// <summary>Where players begin: open country under a big sky.</summary>
static partial class Places
{
    static void MountOfMyths(Place place)
    {
        (SKColor marble, SKColor rock, SKColor grass) = (Hex("#F2DDBC"), Hex("#9C86A8"), Hex("#6FB04A"));
        place.Sky("#0A2A9A #1E70E8 #4AB4FF #A8E4FF #FFE0A0");
        place.Sun(0, -470, 250, "#FFC85A");
        // The value way is a side, so clouds land at -430 and 430, then at -330 and 330. On each
        // side the big dark cloud comes first and the smaller, paler one overlaps it nearer the
        // sun.
        foreach (float way in (float[])[-1, 1])
        {
            place.Cloud(way * 430, -540, 420, "#4A5AA8", .95f);
            place.Cloud(way * 330, -490, 300, "#7A8AD0", .9f);
        }
        place.Bolt(-440, -540, -330, 60, Hex("#FFE98A"));
        place.Range(0, 330, 420, 3, "#A8C4F0", "#F0C8A8", snow: true);
        place.Mist(-60, 120, "#FFF0D0");

        // Two terraces are stacked: first is the top of the lower rock, and the upper one starts
        // at first + 10, ten units below that edge, so that no gap opens between them.
        float first = place.Rock(0, 20, 900, 150, 1, rock);
        place.Turf(0, first, 770, grass);
        float second = place.Rock(0, first + 10, 600, 150, 2, rock.Lighter(.08f));
        place.Turf(0, second, 530, grass);
        Pair(232, x => place.Fall(x, second + 2, 0, 58, "#3AA8F0"));
        // Both stairs are given marble by hand because place.Stone is only set further down. The
        // lower flight climbs towards the first terrace, the upper one from first + 10 towards the
        // second.
        place.Stairs(0, 10, 250, 150, 140, 8, marble);
        place.Stairs(0, first + 10, 180, 130, 150, 8, marble);

        place.Stone = marble;
        place.Trim = Hex("#E8A83A");
        place.Roof = Hex("#3A74D8");
        // Adding 6 sinks the temple slightly into the upper terrace; the rotundas stand on the
        // lower one in the same way. Both must follow the three palette lines above, as they pass
        // few colours of their own.
        Temple(place, 0, second + 6, 430, 250, 6);
        Pair(330, x => Rotunda(place, x, first + 6, 104, 156));
        Pair(470, x => place.Tree(x, 14, 200, Hex("#5E9C4A")));
        Pair(395, x => place.Tree(x, 18, 120, Hex("#7FA85A")));
        place.Birds(120, -600, 5, 2, White.Fade(.9f));
        place.Ground("#8CB85A", "#3A6A4A");
        place.Meadow(60, Hex("#FFF0B0"), Hex("#3A6A3A"));
    }

    /// <summary>Columns under a gable, with light and fire inside.</summary>
    static void Temple(Place place, float x, float foot, float width, float height, int columns)
    {
        // Each part is a share of height or width. With height 250 the steps take 30 and the walls
        // and columns 140, so beam is floor - 140, where the lintel rests.
        float floor = place.Stairs(x, foot, width * 1.16f, width * 1.04f, height * .12f, 3);
        float beam = floor - height * .56f;
        place.Wall(x, floor, width * .92f, height * .56f, Hex("#A85A3A"));
        place.Gate(x, floor, width * .2f, height * .48f);
        // Spreads the columns evenly from one wall edge to the other. With six, the share runs
        // -.5, -.3, -.1, .1, .3, .5, which for width 430 puts the outer ones at about 198 either
        // side of x. The 1f keeps the division from being whole-numbered. At least two columns are
        // needed, since one would give 0 / 0, which is not a number.
        for (int i = 0; i < columns; i++)
            place.Column(x + width * .92f * (i / (columns - 1f) - .5f), floor, width * .075f, height * .56f);
        float roof = place.Beam(x, beam, width * 1.06f, height * .1f);
        place.Gable(x, roof, width * 1.14f, height * .34f);
        // A smaller, paler gable lies inside the first and must come after it. Its tip reaches
        // .235 of height against .34, which leaves a border.
        place.Gable(x, roof - height * .035f, width * .8f, height * .2f, roof: Hex("#FFE2A0"));
        place.Knob(x, roof - height * .33f, height * .045f);
    }

    /// <summary>A small round temple with a fire in it.</summary>
    static void Rotunda(Place place, float x, float foot, float width, float height)
    {
        place.Stairs(x, foot, width * 1.2f, width * 1.1f, 14, 2);
        place.Window(x, foot - 14, width * .62f, height * .54f);
        // Column tops must reach the beam. At height 156 they end 99.4 above foot and the beam
        // starts at 96.7, so they overlap; above a height of 200 the fixed 12 no longer covers the
        // difference and a gap opens.
        foreach (float column in (float[])[-.42f, .42f])
            place.Column(x + column * width, foot - 12, width * .17f, height * .56f);
        place.Dome(x, place.Beam(x, foot - height * .62f, width * 1.2f, height * .12f), width, height * .5f);
    }

    static void FootOfDamavand(Place place)
    {
        place.Sky("#12309A #1E78D0 #58C0E8 #F8B8D0 #FF8A90");
        place.Sun(0, -520, 0, "#B88A70", .6f);
        // A plume drifts up and to the right: from x 40 to 224 and from -640 to -744, while the
        // size grows from 130 to 330 and the opacity falls from .9 to .5. It precedes the Peak,
        // whose summit near -660 then covers its root.
        for (int i = 0; i < 5; i++)
            place.Cloud(40 + i * 46, -640 - i * 26, 130 + i * 50, "#FFD0C0", .9f - i * .1f);
        place.Peak(0, 0, 1500, 660, "#6A8AD8", "#4A6AB0");
        place.Mist(-150, 110, "#FFF4F0", .85f);
        place.Range(0, 130, 330, 6, "#4A9C7A", "#2E7A5A");
        place.Mist(-20, 70, "#D8F8E8", .5f);

        place.Stone = Hex("#E0A870");
        place.Trim = Hex("#1FA8B8");
        place.Roof = Hex("#18A0C0");
        foreach ((float x, float height) in ((float, float)[])[(270, 210), (330, 270), (500, 330)])
            Pair(x, side => place.Cypress(side, 10, height, Hex("#2A7A5A")));
        // Pavilion names no colour but the gate's light, so Stone, Trim and Roof have to be set
        // before this call.
        Pavilion(place);
        Pair(310, x => place.Figure("lion", x, place.Plinth(x, 16, 130, 70), 130, Hex("#F0B85A"), MathF.Sign(x)));
        place.Ground("#5AA84A", "#1F5A3A");
        place.Meadow(150, Hex("#F0343A"), Hex("#2A6A2E"));
    }

    /// <summary>Four arches under a turquoise dome.</summary>
    static void Pavilion(Place place)
    {
        // Every level takes its foot from the one below: steps, wall, beam, drum, dome. A new
        // height for the steps therefore lifts the whole building, windows included.
        float floor = place.Stairs(0, 14, 440, 380, 40, 3);
        float wall = place.Wall(0, floor, 340, 200);
        place.Gate(0, floor, 150, 180, light: Hex("#FFB84A"));
        Pair(122, x => place.Window(x, floor - 26, 56, 110));
        float beam = place.Beam(0, wall, 372, 40);
        Pair(150, x => place.Dome(x, beam, 64, 70));
        float drum = place.Wall(0, beam, 190, 40);
        // Adding 36 goes down from the drum's top, so windows 28 high lie within its 40 units.
        place.Windows(0, drum + 36, 5, 1, 36, 0, 18, 28);
        place.Dome(0, drum, 250, 190);
    }

    static void HallOfColumns(Place place)
    {
        place.Sky("#0A0E38 #2A2578 #4A35A8 #A8508A #FF9A62", 90);
        place.Sun(0, -438, 236, "#FFB060");
        place.Range(-40, 275, 400, 3, "#6A63B4", "#E8A07A");
        place.Range(10, 180, 330, 9, "#4A4AA8", "#8A6AA0");
        // The tallest and outermost trees come first, so those nearer the middle overlap them.
        // Pair calls the lambda once with x and once with -x.
        foreach ((float x, float height) in ((float, float)[])[(472, 345), (388, 260), (308, 190)])
            Pair(x, side => place.Cypress(side, 28, height, Hex("#1F6A5A")));
        place.Palace();
        place.Ground("#4A7A62", "#1F4A5A");
    }

    static void DragonValley(Place place)
    {
        (SKColor fire, SKColor ice) = (Hex("#8A3A34"), Hex("#4A8AC0"));
        place.Sky("#1A0A30 #5A1A4A #D0483A #FF9A4A #FFD88A", 40);
        place.Sun(0, -430, 230, "#FF8A3A");
        place.Range(0, 330, 360, 5, "#8A3A5A", "#F08A5A");

        place.Rock(-480, 20, 330, 620, 11, fire);
        place.Rock(-330, 20, 190, 360, 12, fire.Lighter(.1f));
        place.Rock(480, 20, 330, 640, 13, ice);
        place.Rock(330, 20, 190, 380, 14, ice.Lighter(.15f));
        place.Fall(-400, -430, 10, 70, "#FF7A1E");
        place.Fall(400, -430, 10, 70, "#7AE0FF");
        // Snow is placed by number, not from what Rock returns: the ice rocks top out at 20 - 640
        // = -620 and 20 - 380 = -360, and the turf lies 2 lower. Change a rock's height and its
        // turf, or the flames on the left, must change too.
        place.Turf(480, -618, 300, White);
        place.Turf(330, -358, 170, White);
        place.Flames(-470, -596, 240, 1.2f);

        place.Stone = Hex("#6A5A7A");
        place.Trim = Hex("#B8343A");
        place.Roof = Hex("#7A2A4A");
        place.Lamp = Hex("#FF9A3A");
        // The wyvern comes before the wall, whose beam reaches about -290 and so hides the
        // figure's foot at -276. The glow and the light after it are set by hand against the
        // figure and must move with it.
        place.Figure("wyvern", 0, -276, 350, Hex("#E83A34"));
        place.Glow(-59, -394, 90, Hex("#FF9A2A"), .95f);
        place.Light(10, -535, 5, Hex("#FFE04A"));
        Pair(170, x => place.Cone(x, place.Tower(x, 14, 96, 300), 140, 130));
        float wall = place.Wall(0, 14, 270, 270);
        place.Battlement(0, place.Beam(0, wall, 290, 34), 280);
        place.Gate(0, 14, 150, 210);
        foreach ((float x, float height) in ((float, float)[])[(270, 200), (345, 250), (425, 300)])
            Pair(x, side => place.Rib(side, 20, height, MathF.Sign(side)));
        place.Ground("#7A4A4A", "#2E2444");
        // Crystals left of the middle are orange, the rest blue, to match the two cliffs. The
        // remainder keeps the sign of x, so the last argument stays between -20 and 20: -300 gives
        // -15 and 500 gives 5.
        place.Strewn(26, 3, (x, foot, size) => place.Crystal(x, foot, 18 * size, 34 * size, x < 0 ? Hex("#FF7A2A") : Hex("#7AE0FF"),
            x * .05f % 20));
        place.Dust(30, Hex("#FFA04A"));
    }

    static void MidnightClinic(Place place)
    {
        SKColor green = Hex("#5AF09A");
        place.Sky("#050A28 #0C2450 #1A5A78 #4AB09A #B8F0C0", 110);
        place.Sun(0, -450, 235, "#A8E8D0", .45f);
        place.Craters(0, -450, 235);
        // The haze lasts for this one statement, as the using has no braces. Heights vary by
        // remainder: x = 280 gives 1960 % 110 = 90, so a wall of 280. Abs makes both sides match.
        using (place.Air("#1A5A78", .55f))
            Rows(280, 130, x => place.Windows(x, place.Wall(x, 0, 120, 190 + MathF.Abs(x) * 7 % 110) + 90, 2, 1, 46, 60, 24, 40,
                square: true));

        place.Stone = Hex("#6A8AA0");
        place.Roof = Hex("#23406A");
        place.Trim = Hex("#2A9A8A");
        place.Lamp = Hex("#FFD86A");
        Pair(250, x =>
        {
            float top = place.Beam(x, place.Wall(x, 12, 250, 230), 270, 26);
            place.Gable(x, top, 280, 80, 200);
            place.Windows(x, -20, 4, 2, 56, 100, 34, 66, square: true, dark: 3);
            place.Window(x, top - 8, 44, 56, light: green);
            place.Knob(x, top - 78, 9);
        });
        float roof = place.Beam(0, place.Wall(0, 12, 260, 330), 284, 34);
        place.Windows(0, -206, 3, 1, 72, 0, 44, 84);
        place.Gable(0, roof, 290, 90, 150);
        // The tower starts 70 above the roof line while the gable is 90 high, so its foot overlaps
        // the gable. The clock at roof - 138 is close to the middle of the 140-unit wall.
        float tower = place.Beam(0, place.Wall(0, roof - 70, 130, 140), 152, 26);
        place.Clock(0, roof - 138, 48);
        place.Cone(0, tower, 170, 130);
        place.Gate(0, 12, 104, 150, TurquoiseMetal, green);
        place.Cross(0, -178, 30, green);
        Pair(478, x => place.BareTree(x, 20, 330, Hex("#2A3A5A"), -MathF.Sign(x)));
        Pair(150, x => place.LampPost(x, 26, 110, green));
        place.Figure("barn-owl", 378, -312, 64, Hex("#D8B88A"));
        place.Birds(-230, -580, 6, 7, Night.Fade(.85f));
        place.Ground("#3A7A7A", "#12304E");
        place.Mist(10, 50, "#8AF0C0", .4f);
        place.Dust(24, green);
    }

    static void DustTown(Place place)
    {
        (SKColor wood, SKColor red) = (Hex("#C47A42"), Hex("#B8402E"));
        place.Sky("#0E6A8C #2FB0B0 #B8E8B0 #FFE88A #FFA83A");
        place.Sun(0, -470, 200, "#FFD84A");
        using (place.Air("#FFC070", .35f))
        {
            Pair(420, x => place.Rock(x, 0, 300, 330 + x * .1f, 21, Hex("#D8683A")));
            Pair(800, x => place.Rock(x, 0, 380, 260, 22, Hex("#D8683A")));
        }

        place.Trim = Hex("#2A9AA0");
        // Between the house and the buttons of the home screen.
        place.Windmill(-285, 14, 430, wood);
        // Shop overwrites place.Stone with its own paint, which is why Stone is set to wood again
        // before the middle house is begun.
        Shop(place, -285, 190, 200, Hex("#5A9A9A"), "police-badge");
        Shop(place, 285, 190, 220, Hex("#D89A4A"), "two-coins");
        place.WaterTower(430, 14, 370, wood);

        place.Stone = wood;
        place.Roof = red;
        place.Wall(0, 14, 330, 330, planks: true);
        place.Windows(0, -176, 4, 1, 74, 0, 42, 84, square: true);
        // The main wall ends at 14 - 330 = -316, so this wider board starts 16 below its top and
        // covers the edge.
        float sign = place.Wall(0, -300, 370, 96, red, planks: true);
        place.Gable(0, sign + 4, 200, 60, 120, red);
        place.Figure("bull-horns", 0, sign + 84, 74, Hex("#FFE0A0"));
        place.Beam(0, -140, 400, 26);
        Pair(180, x => place.Column(x, 14, 22, 160, Hex("#E0A868")));
        Pair(62, x => place.Column(x, 14, 18, 160, Hex("#E0A868")));
        place.Gate(0, 14, 92, 130);
        Pair(120, x => place.Window(x, -14, 60, 76, square: true));
        place.Garland(-180, -126, 180, -126, 20, 9, Hex("#FFD84A"), Hex("#FF8A4A"));
        Pair(356, x => place.Cactus(x, 26, 130));
        place.Birds(-200, -600, 4, 6, Hex("#6A2A2A").Fade(.8f));
        place.Ground("#E8A85A", "#7A4430");
        place.Strewn(22, 6, (x, foot, size) => place.Tumbleweed(x, foot, 13 * size));
        place.Dust(26, Hex("#FFE0A0"));
    }

    /// <summary>A wooden house with a false front, and what it trades in.</summary>
    static void Shop(Place place, float x, float width, float height, SKColor paint, string sign)
    {
        // This stays set on the shared Place after the call, so a caller must set Stone again
        // before drawing in another colour.
        place.Stone = paint;
        float top = place.Beam(x, place.Wall(x, 14, width, height, planks: true), width + 18, 26);
        place.Gable(x, top, width * .7f, 64, width * .3f, paint.Darker(.2f));
        place.Figure(sign, x, top - 4, 50, Hex("#FFE0A0"));
        place.Windows(x, -14, 2, 1, width * .5f, 0, 52, 96, square: true);
    }
}
