/*
 * Draws the parts of buildings, from walls, towers and roofs to windows, gates and whole small
 * structures. The methods paint at once on the shared canvas, so a building is made from back to
 * front and from the ground up. Y grows downwards, and the methods that return a number give the
 * height at which the next part can be set, so calls can be chained: a wall's result is the foot
 * of a beam, and the beam's result the foot of a roof. Colours left out fall back to those of the
 * place, such as Stone, Roof, Trim and Lamp. Larger parts reuse smaller ones, as Lookout does with
 * Wall, Window, Beam, Gable and Knob.
 */
namespace Fortress.Painter.Art;

/// <summary>What people build: walls and what belongs to them. X is the middle of each part.</summary>
sealed partial class Place
{
    /// <summary>A wall of stones; returns the height on which more can stand.</summary>
    public float Wall(float x, float foot, float width, float height, SKColor? stone = null, bool planks = false)
    {
        SKColor colour = stone ?? Stone;
        SKPath wall = Round(Box(x - width / 2, foot - height, width, height), 4);
        canvas.Solid(wall, Lit(colour), 10);
        // The joints run past the rounded corners, so they are clipped to the wall. The clip ends
        // before the rim is drawn.
        using (canvas.Within(wall))
        {
            // One course is 26 high, counted from the top of the wall.
            for (float y = foot - height + 26, row = 0; y < foot; y += 26, row++)
            {
                canvas.Line(x - width / 2, y, x + width / 2, y, 2, Night.Fade(.2f));
                // Odd courses start 27 further right, half a stone of 54, which gives the usual
                // bond. Each joint runs upwards from its line. With planks the upright joints fall
                // away and only the long lines remain.
                for (float joint = x - width / 2 + row % 2 * 27; joint < x + width / 2 && !planks; joint += 54)
                    canvas.Line(joint, y, joint, y - 26, 2, Night.Fade(.13f));
            }
        }
        canvas.Rim(wall, 4, .7f, .4f);
        return foot - height;
    }

    /// <summary>A round tower with windows one above the other; returns the height of its top.</summary>
    public float Tower(float x, float foot, float width, float height, int windows = 2, SKColor? stone = null)
    {
        SKColor colour = stone ?? Stone;
        // The foot is 1.12 times the width of the top, so the tower narrows as it rises.
        canvas.Solid(Polygon(x - width * .56f, foot, x - width / 2, foot - height, x + width / 2, foot - height, x + width * .56f, foot),
            Rounded(colour), 10);
        for (float y = foot - height + 40; y < foot; y += 40)
            canvas.Line(x - width * .5f, y, x + width * .5f, y, 2, Night.Fade(.16f));
        // The highest window has its foot 90 below the top and the rest share the height less 70.
        // A tower of 310 with 2 windows puts them 90 and 210 below the top. With no windows the
        // loop doesn't run, so nothing is divided by 0.
        for (int i = 0; i < windows; i++)
            Window(x, foot - height + 90 + i * (height - 70) / windows, width * .3f, 58);
        // The beam overlaps the top by 16 and rises 14 above it, so the returned height is foot -
        // height - 14. Use that result for a roof, not one's own sum.
        return Beam(x, foot - height + 16, width + 26, 30);
    }

    /// <summary>A tiled beam that closes a wall; returns its upper edge.</summary>
    public float Beam(float x, float foot, float width, float height = 30, SKColor? trim = null)
    {
        // The beam grows upwards from its foot, so a caller who wants to hide a seam passes a foot
        // slightly below it, as Tower and Plinth do.
        SKPath beam = Round(Box(x - width / 2, foot - height, width, height), 5);
        canvas.Solid(beam, Lit(trim ?? Trim), 9);
        canvas.TileWork(beam, height, PaleGold.Fade(.45f), 1.6f);
        canvas.Rim(beam, 3.5f, .8f, .35f);
        return foot - height;
    }

    /// <summary>
    /// A row of merlons along the top of a wall, the outer ones flush with its ends.
    /// </summary>
    public void Battlement(float x, float foot, float width, SKColor? stone = null)
    {
        // At least two, because the spacing below divides by count - 1.
        int count = Math.Max(2, (int)(width / 44));
        for (int i = 0; i < count; i++)
        {
            // Spreads them over the width less one merlon of 26. A width of 200 gives 4 merlons
            // starting at 0, 58, 116 and 174, the last ending at 200. Each reaches 4 below the
            // foot so that no gap shows above the wall.
            SKPath merlon = Round(Box(x - width / 2 + i * (width - 26) / (count - 1), foot - 30, 26, 34), 3);
            canvas.Solid(merlon, Lit(stone ?? Stone), 8);
            canvas.Rim(merlon, 3, .7f, .3f);
        }
    }

    /// <summary>A column with base and capital.</summary>
    public void Column(float x, float foot, float width, float height, SKColor? stone = null)
    {
        Ink ink = Rounded(stone ?? Stone);
        canvas.Solid(Polygon(x - width * .5f, foot, x - width * .42f, foot - height, x + width * .42f, foot - height, x + width * .5f,
            foot), ink, 9);
        // The grooves draw together towards the top in nearly the same measure as the shaft. Their
        // ends are hidden by the base and the capital, which must therefore come after them.
        for (int i = -1; i <= 1; i++)
            canvas.Line(x + i * width * .2f, foot - 14, x + i * width * .17f, foot - height + 14, 2.5f, Night.Fade(.25f));
        canvas.Solid(Round(Box(x - width * .68f, foot - 16, width * 1.36f, 18), 4), ink, 8);
        canvas.Solid(Polygon(x - width * .45f, foot - height + 18, x - width * .75f, foot - height, x + width * .75f, foot - height,
            x + width * .45f, foot - height + 18), ink, 8);
    }

    /// <summary>A pointed window with light behind it, or a square one.</summary>
    public void Window(float x, float foot, float width, float height, bool square = false, SKColor? light = null)
    {
        SKColor lamp = light ?? Lamp;
        SKPath opening = square ? Round(Box(x - width / 2, foot - height, width, height), 3) : Arch(x, foot, width, height);
        // Half of this stroke lies inside the opening and is covered by the fill, so only the
        // outer half remains as a frame.
        canvas.Line(opening, 9, Night.Fade(.85f));
        canvas.Fill(opening, Down(lamp.Lighter(.8f), lamp, lamp.Darker(.3f)));
        // The bar stops at .9 of the height, short of the tip of a pointed window. Only a square
        // window gets a cross bar as well.
        canvas.Line(x, foot - 2, x, foot - height * .9f, 2.5f, Night.Fade(.5f));
        if (square)
            canvas.Line(x - width / 2, foot - height / 2, x + width / 2, foot - height / 2, 2.5f, Night.Fade(.5f));
        canvas.Sunk(opening, 10, .5f, 7);
    }

    /// <summary>Rows of windows around a middle; one in so many is dark.</summary>
    public void Windows(float x, float foot, int columns, int rows, float stepX, float stepY, float width, float height,
        bool square = false, int dark = 99)
    {
        // One counter runs through all windows, row by row from the lowest upwards. The remainder
        // gives the column and the whole-number division the row, so i / columns must be worked
        // out before it is multiplied by stepY.
        for (int i = 0; i < columns * rows; i++)
        {
            // Three columns stand at -1, 0 and 1 times stepX. With dark at 5, the windows 4, 9 and
            // 14 are dark, counted from 0. The default of 99 leaves groups of fewer than 99
            // windows fully lit, and 0 is not allowed because it is a divisor. A null light means
            // the lamp colour of the place.
            Window(x + (i % columns - (columns - 1) / 2f) * stepX, foot - i / columns * stepY, width, height, square,
                i % dark == dark - 1 ? Hex("#2A3358") : null);
        }
    }

    /// <summary>The way in: an arch in a metal frame, full of light.</summary>
    public void Gate(float x, float foot, float width, float height, SKColor[]? metal = null, SKColor? light = null)
    {
        SKColor lamp = light ?? Lamp;
        SKPath arch = Arch(x, foot, width, height);
        // The two strokes come before the fill, which covers their inner halves and leaves a metal
        // frame with a dark edge.
        canvas.Line(arch, 24, Night);
        canvas.Line(arch, 16, Metal(metal ?? Gilt));
        canvas.Fill(arch, Down(lamp.Darker(.6f), lamp, lamp.Lighter(.8f)));
        // A smaller and brighter arch on the same foot makes the passage look deep. It has to
        // follow the larger fill, or it would vanish beneath it.
        SKPath door = Arch(x, foot, width * .58f, height * .62f);
        canvas.Line(door, 6, lamp.Darker(.45f));
        canvas.Fill(door, Down(lamp.Lighter(.6f), lamp.Lighter(.92f)));
        canvas.Sunk(arch, 14, .6f, 10);
        // Comes last so that the light also spills over the frame and the ground.
        canvas.Glow(x, foot - height * .3f, width * .95f, lamp, .65f);
    }

    /// <summary>A pointed roof in slates with a golden knob; returns its tip.</summary>
    public float Cone(float x, float foot, float width, float height, SKColor? roof = null)
    {
        SKColor colour = roof ?? Roof;
        // Drawn in units of 100 by 100 with the tip at -100, so the scaling brings the tip to
        // exactly foot - height.
        SKPath cone = Svg("M0 -100C10 -60 26 -24 50 0C20 6 -20 6 -50 0C-26 -24 -10 -60 0 -100Z").Placed(x, foot, width / 100, height / 100);
        canvas.Solid(cone, Rounded(colour), 10);
        using (canvas.Within(cone))
        {
            // Seven curved rows of slates, an eighth of the height apart, with the clip cutting
            // off what runs past the roof.
            for (int i = 1; i < 8; i++)
                canvas.Line(Oval(x, foot - height * i / 8 - 14, width * .6f, 14), 2.5f, Night.Fade(.2f));
        }
        Knob(x, foot - height, 9);
        // This is the tip of the roof itself; the spike of the knob rises about 41 higher.
        return foot - height;
    }

    /// <summary>A dome with ribs and tile work; returns its tip.</summary>
    public float Dome(float x, float foot, float width, float height, SKColor? roof = null)
    {
        SKColor colour = roof ?? Roof;
        // The foot is 84 units wide and the belly just over 100, so a dome of width 200 stands on
        // 168. Choose the wall below by the narrower measure.
        SKPath dome = Svg("M0 -100C8 -86 26 -78 40 -62C58 -42 54 -16 42 0H-42C-54 -16 -58 -42 -40 -62C-26 -78 -8 -86 0 -100Z")
            .Placed(x, foot, width / 100, height / 100);
        canvas.Solid(dome, Rounded(colour), 10);
        canvas.TileWork(dome, width * .17f, PaleGold.Fade(.42f), 2);
        canvas.Fill(Oval(x - width * .17f, foot - height * .56f, width * .09f, height * .15f), White.Fade(.4f), 6);
        canvas.Rim(dome, 5, .8f, .4f);
        // The knob goes on after tiles, shine and rim. Its spike stands about 51 above the
        // returned height.
        Knob(x, foot - height, 11);
        return foot - height;
    }

    /// <summary>A golden knob with a spike.</summary>
    public void Knob(float x, float foot, float radius)
    {
        // The spike reaches 4.6 times the radius above the foot. The ball is drawn after it and
        // hides its lower end.
        canvas.Solid(Polygon(x - radius * .4f, foot, x, foot - radius * 4.6f, x + radius * .4f, foot), Metal(Gilt), 6);
        canvas.Solid(Circle(x, foot - radius, radius), Metal(Gilt), 6);
    }

    /// <summary>A roof seen from the front: a triangle, or cut off at the width of its ridge.</summary>
    public float Gable(float x, float foot, float width, float height, float ridge = 0, SKColor? roof = null)
    {
        // With a ridge of 0 the two upper corners fall together and make a triangle. A ridge as
        // wide as the roof would give a rectangle.
        SKPath gable = Polygon(x - width / 2, foot, x - ridge / 2, foot - height, x + ridge / 2, foot - height, x + width / 2, foot);
        canvas.Solid(gable, Lit(roof ?? Roof), 11);
        using (canvas.Within(gable))
        {
            // Rows of slates every 18, counted from the foot upwards and clipped to the slopes.
            for (float y = foot - 18; y > foot - height; y -= 18)
                canvas.Line(x - width / 2, y, x + width / 2, y, 2, Night.Fade(.22f));
        }
        canvas.Rim(gable, 5, .7f, .45f);
        return foot - height;
    }

    /// <summary>Steps that lead up to a door.</summary>
    public float Stairs(float x, float foot, float bottom, float top, float height, int steps = 5, SKColor? stone = null)
    {
        for (int i = 0; i < steps; i++)
        {
            // The width goes evenly from bottom to top: 200 to 120 in 5 steps gives 200, 180, 160,
            // 140 and 120. Math.Max keeps a single step from dividing by 0; it then takes the
            // bottom width.
            float width = bottom + (top - bottom) * i / Math.Max(1, steps - 1), high = height / steps;
            // Each step reaches 2 into the one below it, so no gap can show between them.
            SKPath step = Round(Box(x - width / 2, foot - high * (i + 1), width, high + 2), 3);
            canvas.Solid(step, Lit(stone ?? Stone), 6);
            canvas.Rim(step, 3, .8f, .2f);
        }
        return foot - height;
    }

    /// <summary>A carpet that comes down steps or across a floor.</summary>
    public void Carpet(float foot, float top, float bottomWidth, float topWidth, SKColor colour)
    {
        // There is no x here: the carpet lies around 0, the middle of the place. Top is a height
        // in the scene, such as the one that Stairs returns, and not a distance from the foot.
        SKPath carpet = Polygon(-topWidth / 2, top, topWidth / 2, top, bottomWidth / 2, foot, -bottomWidth / 2, foot);
        canvas.Solid(carpet, Down(colour, colour.Lighter(.15f)), 5);
        canvas.Line(carpet, 5, Metal(Gilt));
    }

    /// <summary>A clock that shows midnight.</summary>
    public void Clock(float x, float y, float radius)
    {
        SKPath face = Circle(x, y, radius);
        // Both rings are strokes around the face, whose fill then covers their inner halves.
        canvas.Line(face, radius * .5f, Night);
        canvas.Line(face, radius * .32f, Metal(Gilt));
        canvas.Fill(face, Around(x, y, radius, "#FFFFF0", "#FFE9A0"));
        for (int i = 0; i < 12; i++)
        {
            SKPoint hour = OnCircle(x, y, radius * .78f, i * MathF.PI / 6);
            canvas.Fill(Circle(hour.X, hour.Y, radius * .07f), GoldInk);
        }
        // The hands are fixed and follow no time. The long one points straight up; the short one
        // leans left by a tenth of the radius so that it shows beside the long one.
        canvas.Line(x, y, x, y - radius * .7f, radius * .12f, GoldInk);
        canvas.Line(x, y, x - radius * .1f, y - radius * .46f, radius * .16f, GoldInk);
    }

    /// <summary>A round tank on legs.</summary>
    public void WaterTower(float x, float foot, float height, SKColor wood)
    {
        // The underside of the tank, at half the height. The other parts are measured from it: at
        // a height of 300 the legs take 150 and the tank 96.
        float tank = foot - height * .5f;
        // The legs stand up to 66 from the middle at the foot and 48 at the tank, so they spread
        // downwards. Widths are fixed numbers; only the heights follow the parameter.
        foreach (float leg in (float[])[-1, -.3f, .3f, 1])
            canvas.Solid(Polygon(x + leg * 66 - 6, foot, x + leg * 48 - 6, tank, x + leg * 48 + 6, tank, x + leg * 66 + 6, foot),
                Rounded(wood.Darker(.25f)), 6);
        canvas.Line(x - 56, foot - 20, x + 50, tank + 20, 7, wood.Darker(.5f));
        canvas.Line(x + 56, foot - 20, x - 50, tank + 20, 7, wood.Darker(.5f));
        canvas.Solid(Round(Box(x - 66, tank - height * .32f, 132, height * .32f), 6), Rounded(wood), 10);
        foreach (float hoop in (float[])[.06f, .16f, .26f])
            canvas.Solid(Rectangle(Box(x - 68, tank - height * hoop, 136, 8)), Across("#5A6A80", "#DCE6F4", "#4A5A70"), 3);
        // The roof starts slightly below the upper edge of the tank and covers it. Its tip ends at
        // 1.01 times the height, with the knob above that.
        Cone(x, tank - height * .31f, 160, height * .2f);
    }

    /// <summary>A wheel of sails on a scaffold.</summary>
    public void Windmill(float x, float foot, float height, SKColor wood)
    {
        // Height reaches to the hub only; the sails stand out another 78 in all directions.
        float hub = foot - height;
        // Both dark strokes come before both wooden ones, so no dark edge cuts across the wood
        // where the legs meet.
        canvas.Line(x - 46, foot, x, hub, 15, Night);
        canvas.Line(x + 46, foot, x, hub, 15, Night);
        canvas.Line(x - 46, foot, x, hub, 8, wood);
        canvas.Line(x + 46, foot, x, hub, 8, wood);
        // The rungs shorten by 9 at each end per fifth of the height, which closely follows the
        // legs as they draw together.
        for (int i = 1; i < 5; i++)
            canvas.Line(x - 46 + i * 9, foot - height * i / 5, x + 46 - i * 9, foot - height * i / 5, 6, wood.Darker(.3f));
        // Twelve sails at 30 degrees make a full circle. Each is built around 0, turned there and
        // only then moved to the hub; moving it first would leave the hub out of the middle of the
        // turn.
        for (int i = 0; i < 12; i++)
            canvas.Solid(Polygon(-7, -18, -15, -78, 15, -78, 7, -18).Turned(i * 30)
                .Placed(x, hub), Lit(i % 2 == 0 ? Hex("#F4E6C8") : Hex("#D0503A")), 5);
        canvas.Solid(Circle(x, hub, 15), Metal(Gilt), 6);
    }

    /// <summary>The bars that close a gate halfway, on their chains.</summary>
    public void Portcullis(float x, float foot, float width, float height)
    {
        // Call this after Gate with the same x, foot, width and height: the clip is the same arch,
        // so the bars end at its frame.
        using var clip = canvas.Within(Arch(x, foot, width, height));
        // The straight part of the bars ends .45 of the height above the foot, and their points
        // reach 16 lower.
        float low = foot - height * .45f;
        for (float bar = x - width / 2 + 12; bar < x + width / 2; bar += 24)
            canvas.Solid(Polygon(bar - 4, foot - height, bar + 4, foot - height, bar + 4, low, bar, low + 16, bar - 4, low),
                Across("#C8D4E8", "#3A4460"), 4);
        // Here bar is a height and no longer a place from left to right. The cross bars go upwards
        // in steps of 28 and lie over the upright ones.
        for (float bar = low - 8; bar > foot - height; bar -= 28)
            canvas.Solid(Rectangle(Box(x - width / 2, bar - 7, width, 7)), Down("#C8D4E8", "#3A4460"), 4);
    }

    /// <summary>A step of a tower with glowing edges; returns its top.</summary>
    public float Deco(float x, float foot, float width, float height, SKColor light)
    {
        SKPath block = Round(Box(x - width / 2, foot - height, width, height), 3);
        canvas.Solid(block, Lit(Stone), 10);
        for (int i = -2; i <= 2; i++)
            canvas.Solid(Round(Centred(x + i * width * .19f, foot - height * .5f, width * .08f, height * .74f), 3),
                Down(light.Lighter(.7f), light, light.Darker(.6f)), 5);
        // The glowing line goes up one side, across and down the other, and leaves the foot open,
        // so stacked steps get no line where they meet. Invariant formatting keeps the numbers
        // readable as a path in any culture.
        Neon(Svg(FormattableString.Invariant($"M{x - width / 2} {foot}V{foot - height}H{x + width / 2}V{foot}")), light, 3.5f);
        return foot - height;
    }

    /// <summary>A cloth in stripes over a shop window.</summary>
    public void Awning(float x, float foot, float width, SKColor colour)
    {
        for (int i = 0; i < 7; i++)
        {
            // The upper edge is .88 of the width and the lower edge the full width, so the stripes
            // fan out. At a width of 140 each is about 17.6 wide above and 20 below. Seven stripes
            // let both outer ones have the given colour.
            float left = x - width / 2 + width * i / 7, inner = x - width * .44f + width * .88f * i / 7;
            canvas.Solid(Polygon(inner, foot - 44, inner + width * .126f, foot - 44, left + width / 7, foot, left, foot),
                Lit(i % 2 == 0 ? colour : Hex("#FFF0D0")), 5);
        }
    }

    /// <summary>A tower of glass with lines of light.</summary>
    public void Skyscraper(float x, float foot, float width, float height, SKColor light)
    {
        // The left side ends this much lower than the right, which gives the slanting roof.
        float slope = width * .28f;
        SKPath tower = Polygon(x - width / 2, foot, x - width / 2, foot - height + slope, x + width / 2, foot - height, x + width / 2,
            foot);
        canvas.Solid(tower, Down("#6A4AE0", "#2A1E80", "#120E48"), 9);
        using (canvas.Within(tower))
        {
            // Four windows to a row and a row every 22, starting 46 below the top. The last rows
            // can fall below the foot and the first ones outside the slant; the clip removes both.
            for (int i = 0; i < (int)(height / 22) * 4; i++)
            {
                // Leaves out every fifth window: 3, 8, 13 and so on. As a row has four, the gaps
                // wander from row to row and look like chance, yet stay the same on each drawing.
                if (i * 7 % 5 != 1)
                    canvas.Fill(Box(x - width * .4f + i % 4 * width * .21f, foot - height + 46 + i / 4 * 22, width * .15f, 11),
                        (i * 11 % 7 < 2 ? Hex("#FFD87A") : light).Fade(.85f));
            }
        }
        Neon(Svg(FormattableString.Invariant($"M{x - width / 2} {foot}V{foot - height + slope}L{x + width / 2} {foot - height}")), light,
            3.5f);
    }

    /// <summary>The highest house of a city: a needle of glass between two wings.</summary>
    public void Spire(float x, float foot, float width, float height, SKColor light)
    {
        // Widest and lowest first, so that the needle stands in front. A spire of 200 by 500 gets
        // parts of 250 by 210, 180 by 310 and 104 by 500.
        foreach ((float share, float high) in ((float, float)[])[(1.25f, .42f), (.9f, .62f), (.52f, 1)])
        {
            SKPath part = Polygon(x - width * share / 2, foot, x - width * share * .36f, foot - height * high * .8f, x,
                foot - height * high, x + width * share * .36f, foot - height * high * .8f, x + width * share / 2, foot);
            canvas.Solid(part, Across("#C8A8FF", "#6A4AE8", "#2A1A80", "#140E48"), 10);
            using (canvas.Within(part))
            {
                // The lines go up to the full height for each part, and the clip cuts them to its
                // shape.
                for (float y = foot - 20; y > foot - height; y -= 20)
                    canvas.Line(x - width, y, x + width, y, 5, light.Fade(.5f));
            }
            Neon(part, light, 3);
        }
        Light(x, foot - height, 12, light);
    }

    /// <summary>A wooden tower for those who keep watch.</summary>
    public void Lookout(float x, float foot, float width, float height)
    {
        // The floor of the cabin. At a height of 300 it lies 186 above the foot, the cabin ends at
        // 246 and the tip of the roof at 306.
        float floor = foot - height * .62f;
        foreach (float way in (float[])[-1, 1])
            canvas.Solid(Polygon(x + way * width * .44f - 8, foot, x + way * width * .36f - 8, floor, x + way * width * .36f + 8, floor,
                x + way * width * .44f + 8, foot), Rounded(Stone), 8);
        // Braces come after the legs and before the cabin. Each climbs .17 of the height and the
        // next starts .2 higher, so they don't touch.
        for (int i = 0; i < 3; i++)
        {
            float low = foot - i * height * .2f - 10;
            canvas.Line(x - width * .4f, low, x + width * .38f, low - height * .17f, 13, Night);
            canvas.Line(x - width * .4f, low, x + width * .38f, low - height * .17f, 7, Stone.Lighter(.2f));
        }
        float top = Wall(x, floor, width, height * .2f, planks: true);
        Window(x, floor - 8, width * .5f, height * .15f, square: true);
        // Lies across the floor line and hides the seam between cabin and legs, so it has to
        // follow both.
        Beam(x, floor + 8, width + 24, 18);
        Gable(x, top, width + 44, height * .2f);
        Knob(x, top - height * .18f, 8);
    }

    /// <summary>A fence of pointed trunks.</summary>
    public void Palisade(float x, float foot, float width, float height)
    {
        // Trunks are 30 wide and stand side by side. A width of 100 holds three, centred over 90,
        // while the ropes run the full 100; below 30 there are none.
        int count = (int)(width / 30);
        for (int i = 0; i < count; i++)
        {
            // The remainder lowers the tips by 0, 10, 20, 5 and 15 in turn, so the tallest trunks
            // have the full height and the row looks uneven.
            float middle = x + (i - (count - 1) / 2f) * 30, top = foot - height + i * 7 % 5 * 5;
            canvas.Solid(Polygon(middle - 15, foot, middle - 15, top + 26, middle, top, middle + 15, top + 26, middle + 15, foot),
                Rounded(Stone), 7);
        }
        foreach (float rope in (float[])[.3f, .7f])
            canvas.Solid(Round(Box(x - width / 2, foot - height * rope, width, 12), 5), Down("#F0D08A", "#8A5A2E"), 6);
    }

    /// <summary>A round window like a flower.</summary>
    public void Rose(float x, float y, float radius, SKColor light)
    {
        SKPath frame = Circle(x, y, radius);
        canvas.Glow(x, y, radius * 1.9f, light, .6f);
        canvas.Line(frame, radius * .3f, Night);
        canvas.Line(frame, radius * .2f, Metal(Gilt));
        canvas.Fill(frame, Around(x, y, radius, light.Lighter(.9f), light.Lighter(.4f), light.Darker(.15f)));
        for (int i = 0; i < 8; i++)
        {
            // Eight petals 45 degrees apart. Their middles lie about .47 of the radius from each
            // other and their rings are .24 in radius, so neighbours just touch; a change to
            // either number opens gaps or makes them overlap.
            SKPoint petal = OnCircle(x, y, radius * .62f, i * MathF.PI / 4);
            canvas.Line(Circle(petal.X, petal.Y, radius * .24f), radius * .07f, DarkGold);
            canvas.Fill(Circle(petal.X, petal.Y, radius * .18f), (i % 2 == 0 ? Ruby : Jewel).Fade(.8f));
        }
        canvas.Solid(Star(x, y, radius * .34f, .72f), Metal(Gilt), radius * .06f);
    }

    /// <summary>
    /// A bell with its clapper, hung by its top. The shape has its upper end near -50, and the
    /// shift by half the size brings that to y. A bell of size 100 therefore has its mouth 56 below
    /// y.
    /// </summary>
    public void Bell(float x, float y, float size) =>
        canvas.Solid(Svg("M-8 -50C-8 -60 8 -60 8 -50C34 -44 28 -10 46 6H-46C-28 -10 -34 -44 -8 -50ZM-9 8H9C9 20 -9 20 -9 8Z")
            .Placed(x, y + size * .5f, size / 100), Metal(Gilt), 7);
}
