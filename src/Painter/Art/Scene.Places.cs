/*
 * Paints built places into the box of the scene, again from back to front, so floors and hills
 * drawn last hide the feet of what stands on them. Sizes given as fractions follow the box, while
 * window sizes, gaps and line widths are fixed numbers. The details come from loops over rows and
 * columns, varied by Chance or, in Pixels, by the random numbers of the scene.
 */
namespace Fortress.Painter.Art;

/// <summary>Scenes that people built.</summary>
sealed partial class Scene
{
    void Columns()
    {
        for (int i = 0; i < 5; i++)
        {
            // Taking off half the shaft's width of .09 centres the columns on 0, .25, .5, .75 and
            // 1, so the outer two are cut by the edges.
            float left = i / 4f - .045f;
            var shaft = new SKRect(X(left), Y(.2f), X(left + .09f), Up(.12f));
            canvas.Fill(shaft, Down(light.Mix(dark, .2f), light.Mix(dark, .7f)));
            canvas.Fill(new SKRect(X(left - .02f), Y(.17f), X(left + .11f), Y(.22f)), light.Mix(dark, .15f));
            canvas.Fill(new SKRect(X(left + .015f), shaft.Top, X(left + .03f), shaft.Bottom), edge);
        }
        // The floor begins at .14, above the feet of the shafts at .12, so no gap can show.
        canvas.Fill(new SKRect(box.Left, Up(.14f), box.Right, box.Bottom), near);
    }

    void City()
    {
        for (int row = 0; row < 2; row++)
        {
            for (int i = 0; i < 8; i++)
            {
                float wide = width * (.1f + .06f * Chance());
                float left = X(i / 7.5f) - 4;
                float tall = height * (row == 0 ? .5f : .28f) * (.6f + .5f * Chance());
                canvas.Fill(new SKRect(left, box.Bottom - tall, left + wide, box.Bottom), row == 0 ? far : near);
                // The remainder picks the left or right column and the whole-number division the
                // storey: window 5 stands on the right, 10 + 2 * 15 = 40 below the roof. The
                // seventh is alone on the lowest storey.
                for (int window = 0; window < 7; window++)
                {
                    if (Chance() < .7f)
                        canvas.Fill(Box(left + wide * (.2f + .4f * (window % 2)), box.Bottom - tall + 10 + window / 2 * 15, 5, 7),
                            Gold.Fade(row == 0 ? .35f : .6f));
                }
            }
        }
    }

    void Graves()
    {
        canvas.Fill(Circle(X(.3f), Y(.28f), width * .14f), light.Lighter(.7f).Fade(.6f));
        for (int i = 0; i < 5; i++)
        {
            float middle = .08f + .2f * i;
            float tall = .18f + .1f * Chance();
            var stone = new SKRect(X(middle - .06f), Up(tall + .06f), X(middle + .06f), box.Bottom);
            // Stones reach down to the edge of the box, and the hills drawn afterwards cover their
            // lower ends.
            canvas.Fill(Round(stone, width * .05f), i % 2 == 0 ? far : near);
        }
        Hills(.1f, .05f, near, 2);
    }

    void Lab()
    {
        // With six points and an inner radius of cos 30°, the inner corners fall on the straight
        // lines between the outer ones, so the star becomes a regular hexagon.
        SKPath cell = Star(0, 0, width * .125f, MathF.Cos(MathF.PI / 6), points: 6);
        for (int column = 0; column < 5; column++)
        {
            for (int row = 0; row < 7; row++)
            {
                // Odd rows move half a cell aside, as in a honeycomb. The cells are sized by the
                // width but the rows spaced by the height, so the gaps change with the shape of
                // the box.
                SKPath place = cell.Placed(X((column + .5f * (row % 2)) / 4.4f), Y(row / 6.2f));
                canvas.Line(place, 2, light.Lighter(.4f).Fade(.22f));
                if (Chance() < .22f)
                    canvas.Fill(place, light.Lighter(.4f).Fade(.16f));
            }
        }
        for (int i = 0; i < 12; i++)
            canvas.Line(Circle(X(Chance()), Up(.5f * Chance()), 3 + 7 * Chance()), 2, light.Lighter(.6f).Fade(.4f));
    }

    void Stage()
    {
        SKColor lamp = Hex("#FFF0B8");
        for (int i = 0; i < 3; i++)
        {
            float shift = .35f * i;
            // The tip lies above the box, out of sight. A beam is .36 wide at the bottom and the
            // next starts .35 further on, so they just meet.
            canvas.Fill(Polygon(X(.15f + shift), box.Top - 6, X(shift - .06f), box.Bottom, X(.3f + shift), box.Bottom),
                Down(lamp.Fade(.4f), lamp.Fade(.02f)));
        }
        for (int fold = 0; fold < 3; fold++)
        {
            // The right side counts inwards from the edge: fold 0 starts at .945 and ends at 1.
            // Three folds cover .165 on each side, over the beams.
            foreach (float left in (float[])[X(fold * .055f), X(1 - (fold + 1) * .055f)])
                canvas.Fill(Box(left, box.Top, width * .055f, height), Across("#8A1838", "#D83A52", "#6A0F2A"));
        }
        canvas.Fill(Oval(X(.5f), box.Bottom, width * .6f, height * .12f), near);
    }

    void Camp()
    {
        for (int i = 0; i < 3; i++)
        {
            float middle = .18f + .32f * i;
            canvas.Fill(Polygon(X(middle - .2f), Up(.1f), X(middle), Up(.42f), X(middle + .2f), Up(.1f)), i == 1 ? near : far);
            // The shaded side of the tent, from the tip to its right foot.
            canvas.Fill(Polygon(X(middle), Up(.42f), X(middle + .2f), Up(.1f), X(middle + .06f), Up(.1f)), dark.Fade(.4f));
            canvas.Line(X(middle), Up(.42f), X(middle), Up(.6f), 3, edge);
            canvas.Fill(Polygon(X(middle), Up(.6f), X(middle + .11f), Up(.555f), X(middle), Up(.51f)), light.Lighter(.4f).Fade(.7f));
        }
        Hills(.08f, .03f, near, 2);
    }

    void Pixels()
    {
        float unit = width / 12;
        for (int column = 0; column < 13; column++)
        {
            // Gives 2 to 6 blocks. The unit comes from the width in both directions, so blocks
            // stay square in a box of any shape.
            int rows = 2 + random.Next(5);
            for (int row = 0; row < rows; row++)
            {
                SKColor colour = row == rows - 1 ? light.Lighter(.25f) : light.Mix(dark, .25f + .1f * row);
                canvas.Fill(Box(box.Left + column * unit, box.Bottom - (row + 1) * unit, unit - 1.5f, unit - 1.5f), colour.Fade(.9f));
            }
        }
        for (int i = 0; i < 16; i++)
        {
            canvas.Fill(Box(box.Left + random.Next(12) * unit, box.Top + random.Next(8) * unit, unit * .45f, unit * .45f),
                light.Lighter(.6f).Fade(.35f));
        }
    }

    void Arena()
    {
        canvas.Fill(new SKRect(box.Left, Up(.56f), box.Right, box.Bottom), far);
        // Heights are negative because the gate is placed at the bottom of the box: it spans about
        // .2 to .5 of the height, below the top of the wall at .56.
        SKPath gate = Svg("M-6 -20V-43C-6 -52.3 6 -52.3 6 -43V-20Z");
        for (int i = 0; i < 7; i++)
            canvas.Fill(gate.Placed(X(i / 6f), box.Bottom, width / 100, height / 100), dark.Fade(.65f));
        canvas.Fill(new SKRect(box.Left, Up(.58f), box.Right, Up(.55f)), edge);
        canvas.Fill(Oval(X(.5f), Up(.02f), width * .75f, height * .2f), light.Mix(Hex("#FFD9A0"), .35f));
        // Lying .04 of the height lower than the oval before it, this one leaves a bright strip of
        // that one along the upper edge.
        canvas.Fill(Oval(X(.5f), Up(-.02f), width * .75f, height * .2f), near);
    }
}
