/*
 * Paints an evening landscape from back to front, as extension methods on a canvas 1080 wide.
 * PalaceEvening is the whole picture: sky, park and ground in that order, then a darkened top and
 * sparks. The order matters because the opaque lawn covers the feet of the mountains and cypresses
 * drawn before it. The methods share no state, so the caller has to hand PalacePark the same foot
 * line that WelcomeGround uses, 1252.
 */
namespace Fortress.Painter.Art;

/// <summary>The evening before the palace: behind the home screen and the pages before the game.</summary>
public static class EveningArt
{
    /// <summary>The scenery of the pages before the game: a path of light leads from the gate to the reader.</summary>
    public static void PalaceEvening(this SKCanvas canvas)
    {
        canvas.EveningSky(horizon: 1200, sunY: 860, sunRadius: 270);
        canvas.PalacePark(1252);
        canvas.WelcomeGround();
        canvas.Fill(Box(0, 0, 1080, 420), Down(Night.Fade(.7f), Night.Fade(0)));
        canvas.Sparks(Box(60, 560, 960, 800), 40, Hex("#FFD070"), 8, 1.2f, 4.5f);
    }

    /// <summary>The ground of the pages before the game.</summary>
    public static void WelcomeGround(this SKCanvas canvas)
    {
        canvas.Lawn(1252);
        SKColor path = Hex("#E0A85A");
        // The path widens from 124 at the gate to 440 at its foot. Its colour is gone at 1480, 20
        // before the polygon ends, so the lower edge does not show.
        canvas.Fill(Polygon(478, 1248, 602, 1248, 760, 1500, 320, 1500),
            Down(Hex("#FFE9A8"), path.Fade(.7f), path.Fade(0)).Between(1248, 1480));
        // The middle stop lies at 1310 + .24 * 610, about 1456; from there down hardly anything of
        // the lawn shows. The tiles come after this darkness, or it would swallow their faint
        // lines.
        canvas.Fill(Box(0, 1310, 1080, 610), Down(Night8.Fade(0), Night8.Fade(.9f), Night8).At(0, .24f, 1));
        canvas.TileWork(Box(0, 1360, 1080, 560), 90, Lapis3.Fade(.055f), 2.5f);
    }

    /// <summary>Sky, stars, the setting sun and two rows of mountains that meet the ground at the horizon.</summary>
    public static void EveningSky(this SKCanvas canvas, float horizon, float sunY, float sunRadius)
    {
        (SKColor night, SKColor violet, SKColor glow) = (Hex("#0A0E38"), Hex("#4A35A8"), Hex("#FF9A62"));
        // The stops are shares of the whole screen and do not move with horizon or sunY.
        canvas.Fill(GroundArt.Screen, Down(night, night.Mix(violet, .6f), violet, glow, night).At(0, .23f, .42f, .52f, 1));

        // The fixed seed gives the same stars at each drawing. Each star takes its numbers in the
        // order height, x, radius; another draw in between would rearrange the sky.
        var random = new Random(4);
        for (int i = 0; i < 120; i++)
        {
            // The power crowds the stars towards the top. A draw of .5 becomes .33, which at a
            // horizon of 1200 is y = 305 with an opacity of .62; lower stars are fainter.
            float height = MathF.Pow(random.NextSingle(), 1.6f);
            canvas.Fill(Circle(random.NextSingle() * 1080, height * horizon * .77f, .8f + 2.2f * MathF.Pow(random.NextSingle(), 4)),
                White.Fade((1 - height * .95f) * .9f));
        }

        canvas.Haze(540, sunY + 80, sunRadius * 3.2f, Hex("#FF8A5E"), .8f);
        canvas.Sunbeams(540, sunY + 20, 1300, 22, Sunlight, .75f);
        canvas.Haze(540, sunY, sunRadius * 1.78f, Hex("#FFD07A"), .45f);
        canvas.Fill(Circle(540, sunY, sunRadius),
            Around(540 - sunRadius * .17f, sunY - sunRadius * .21f, sunRadius * 1.23f, "#FFFDF0", "#FFEDB0", "#FFBE6A"));

        // The farther row comes first, so that the nearer one overlaps it. With a horizon of 1200
        // its foot is at 1130, just where a sun at 860 with radius 270 ends.
        canvas.Mountains(horizon - 70, 275, 4, 3, Down("#6A63B4", "#E8A07A"));
        canvas.Mountains(horizon, 195, 5, 9, Down("#3D4A9C", "#8A6AA0"));
    }

    /// <summary>The palace between its cypresses, with or without the fires, which the game lets sway.</summary>
    public static void PalacePark(this SKCanvas canvas, float foot, bool burning = true)
    {
        // Each entry gives a pair mirrored about the middle, such as 68 and 1012, lower towards
        // the palace.
        foreach ((float x, float height) in ((float, float)[])[(68, 345), (152, 260), (232, 190)])
        {
            canvas.Cypress(x, foot + 28, height);
            canvas.Cypress(1080 - x, foot + 28, height);
        }
        canvas.Palace(540, foot, .8f, burning);
    }

    /// <summary>The ground before the palace, which fades into the night.</summary>
    public static void Lawn(this SKCanvas canvas, float foot)
    {
        // SKRect takes edges, not a width and height as Box does, so 1920 is the bottom.
        canvas.Fill(new SKRect(0, foot - 8, 1080, 1920), Down("#4A7A62", "#1F4A5A", "#0C1233").Between(foot - 8, foot + 330));
        canvas.Fill(Box(0, foot - 8, 1080, 40), Down(Night.Fade(.5f), Night.Fade(0)));
    }

    static void Mountains(this SKCanvas canvas, float foot, float rise, int count, int seed, Ink ink)
    {
        var random = new Random(seed);
        float wide = 1160f / count;
        // The outline runs from -40 to 1120 and 340 below the foot, which keeps its sides off the
        // canvas. Each mountain peaks at 55 to 100 percent of rise, but the ink spans the full
        // rise, so equal heights get equal colours.
        canvas.Fill(Built(path =>
        {
            path.MoveTo(-40, foot + 340);
            path.LineTo(-40, foot);
            for (int i = 0; i < count; i++)
            {
                float left = -40 + wide * i;
                float peak = rise * (.55f + .45f * random.NextSingle());
                path.LineTo(left + wide * .35f, foot - peak * .62f);
                path.LineTo(left + wide * .5f, foot - peak);
                path.LineTo(left + wide * .7f, foot - peak * .5f);
                path.LineTo(left + wide, foot);
            }
            path.LineTo(1120, foot + 340);
            path.Close();
        }), ink.Between(foot - rise, foot + 120));
    }

    static void Cypress(this SKCanvas canvas, float x, float foot, float height)
    {
        SKColor green = Hex("#1F6A5A");
        // The trunk reaches up 8 percent of the height and the crown ends at 6 percent, so they
        // overlap without a gap.
        canvas.Fill(Box(x - 3, foot - height * .08f, 6, height * .08f), "#3A2216");
        canvas.Fill(Svg("M0 -100C13.5 -60 19.5 -20 7.5 -6H-7.5C-19.5 -20 -13.5 -60 0 -100Z").Placed(x, foot, height / 100),
            Across(green.Darker(.5f), green.Lighter(.15f), green.Darker(.6f)).Between(x - height * .15f, x + height * .15f));
    }
}
