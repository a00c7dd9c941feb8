/*
 * Paints landscapes into the box of the scene from back to front: what is drawn later covers what
 * came before, so the order of the calls is the depth. Positions are mostly fractions of the box,
 * with Y counted from the upper edge and Up from the lower one. The methods share the canvas, the
 * box and the colours of the scene, and many leave sizes and places to Chance. Garden builds on
 * Sky and adds the ground.
 */
namespace Fortress.Painter.Art;

/// <summary>Scenes under the open sky.</summary>
sealed partial class Scene
{
    void Peaks()
    {
        Hills(.36f, .34f, far, 3, pointed: true);
        Hills(.2f, .2f, near, 4, pointed: true);
    }

    void Forest()
    {
        SKPath fir = Svg("M0 0L5.5 42H-5.5ZM0 26L8 68H-8ZM0 52L10.5 94H-10.5Z");
        for (int row = 0; row < 2; row++)
        {
            for (int i = 0; i < 9; i++)
            {
                // With Chance() from 0 to 1, far firs are about .32 to .46 of the height and near
                // ones .23 to .33. The near row also stands lower and half a gap aside, so it
                // fills the spaces without hiding the far one.
                float tall = height * (.42f - .12f * row) * (.75f + .35f * Chance());
                float foot = Up(.16f - .12f * row);
                canvas.Fill(fir.Placed(X((i + .5f * row) / 8), foot - tall, width / 100, tall / 100), row == 0 ? far : near);
            }
        }
    }

    void Dunes()
    {
        canvas.Fill(Circle(X(.72f), Y(.26f), width * .13f), light.Lighter(.6f).Fade(.55f));
        canvas.Fill(Polygon(X(.02f), Up(.2f), X(.26f), Up(.56f), X(.5f), Up(.2f)), far);
        // The shaded face shares the tip and the right foot with the pyramid above, so moving one
        // polygon means moving the other.
        canvas.Fill(Polygon(X(.26f), Up(.56f), X(.5f), Up(.2f), X(.32f), Up(.2f)), dark.Fade(.4f));
        Hills(.2f, .08f, light.Mix(dark, .55f), 2);
        Hills(.1f, .06f, near, 3);
    }

    void Waves()
    {
        for (int row = 0; row < 4; row++)
        {
            int combs = 4 + row;
            // The four rows start at .42, .31, .2 and .09 above the bottom with 4 to 7 combs, so
            // nearer waves are lower and narrower.
            float top = Up(.42f - .11f * row);
            float comb = width / combs;
            SKPath wave = Built(path =>
            {
                path.MoveTo(box.Left, box.Bottom);
                path.LineTo(box.Left, top);
                for (int i = 0; i < combs; i++)
                {
                    float start = box.Left + comb * i;
                    // A comb ends at the height where it began, so the next one joins without a
                    // step.
                    path.CubicTo(start + comb * .4f, top - height * .07f, start + comb * .8f, top - height * .05f, start + comb, top);
                }
                path.LineTo(box.Right, box.Bottom);
                path.Close();
            });
            canvas.Fill(wave, light.Mix(dark, .25f + .2f * row).Fade(.85f));
            canvas.Line(wave, 2, edge);
        }
    }

    void Flames()
    {
        SKPath tongue = Svg("M-100 0C-110 -40 40 -50 10 -100C120 -55 110 -20 100 0Z");
        SKColor[] colours = [light.Mix(dark, .3f), light, light.Mix(Hex("#FFB03A"), .5f)];
        for (int row = 0; row < 3; row++)
        {
            for (int i = 0; i < 7; i++)
            {
                float tall = height * (.62f - .17f * row) * (.6f + .45f * Chance());
                // The foot lies 4 below the box, which keeps the flat base of the tongue out of
                // sight. Rows get shorter towards the front, so the taller flames behind still
                // show; each row needs its entry in the colours.
                canvas.Fill(tongue.Placed(X((i + .4f * row) / 6), box.Bottom + 4, width * .0013f, tall / 100), colours[row].Fade(.55f));
            }
        }
    }

    void Night()
    {
        // The gradient is centred a little up and left of the moon, which makes the disc look
        // round.
        canvas.Fill(Circle(X(.7f), Y(.28f), width * .2f),
            Around(X(.68f), Y(.25f), width * .22f, Hex("#FFFBE0"), light.Lighter(.6f).Fade(.9f)));
        canvas.Glow(X(.7f), Y(.28f), width * .4f, light.Lighter(.5f), .4f);
        for (int i = 0; i < 22; i++)
            canvas.Fill(Circle(X(Chance()), Y(.6f * Chance()), 1 + 1.6f * Chance()), White.Fade(.7f));
        Hills(.14f, .1f, near, 3);
    }

    void Storm()
    {
        for (int i = 0; i < 7; i++)
            canvas.Fill(Oval(X(i / 6f), Y(.08f + .04f * (i % 3)), width * .17f, height * .1f), light.Mix(dark, .6f).Fade(.9f));
        for (int i = 0; i < 3; i++)
        {
            // Bolts begin at .14, among the clouds, and run .15 of the width to the right: the
            // third goes from .84 to .99, just inside the box.
            SKPath bolt = Svg("M0 0L7 13L-1 26L11 39L3 52L15 65").Placed(X(.16f + .34f * i), Y(.14f), width / 100, height / 100);
            canvas.Line(bolt, 9, Hex("#FFF6A8").Fade(.25f), blur: 4);
            canvas.Line(bolt, 3, Hex("#FFFBE0").Fade(.7f));
        }
        Hills(.1f, .12f, near, 5, pointed: true);
    }

    void Stars()
    {
        // The cube keeps most stars small: a chance of .5 gives a radius of about 1.1, and only
        // values near 1 come close to 3.
        for (int i = 0; i < 50; i++)
            canvas.Fill(Circle(X(Chance()), Y(Chance()), .8f + 2.2f * MathF.Pow(Chance(), 3)), White.Fade(.8f));
        for (int i = 0; i < 3; i++)
            canvas.Line(Oval(X(.5f), Y(.48f), width * (.32f + .13f * i), height * (.1f + .045f * i)), 2.5f, light.Lighter(.5f).Fade(.28f));
        canvas.Fill(Circle(X(.18f), Y(.22f), width * .09f), Around(X(.16f), Y(.2f), width * .1f, light.Lighter(.7f), light.Mix(dark, .5f)));
    }

    void Sky()
    {
        canvas.Fill(Circle(X(.76f), Y(.2f), width * .11f), Hex("#FFF3B0").Fade(.9f));
        canvas.Glow(X(.76f), Y(.2f), width * .34f, Hex("#FFF0A8"), .5f);
        for (int i = 0; i < 6; i++)
        {
            (float x, float y) = (X(Chance()), Y(.2f + .5f * Chance()));
            // Three faint discs around one point make a cloud; where they overlap it grows denser.
            canvas.Fill(Circle(x - width * .07f, y, width * .055f), White.Fade(.28f));
            canvas.Fill(Circle(x, y - width * .03f, width * .075f), White.Fade(.28f));
            canvas.Fill(Circle(x + width * .07f, y, width * .055f), White.Fade(.28f));
        }
    }

    void Garden()
    {
        Sky();
        Hills(.16f, .08f, Hex("#3F9A4A"), 2);
        Hills(.07f, .06f, Hex("#1F6A3A"), 3);
        for (int i = 0; i < 12; i++)
            canvas.Fill(Circle(X(Chance()), Up(.12f * Chance()), 4), i % 2 == 0 ? "#FFB0D0" : "#FFE27A");
    }

    void Sunrise()
    {
        canvas.Fill(Circle(X(.5f), Y(.42f), width * .36f), Down("#FFE9A0", "#FF7A4A").Between(Y(.1f), Y(.7f)));
        Hills(.22f, .14f, far, 2, pointed: true);
        Hills(.1f, .06f, near, 3);
    }
}
