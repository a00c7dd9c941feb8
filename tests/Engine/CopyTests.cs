/*
 * Compares pictures drawn from copies with pictures drawn afresh, pixel by pixel. Each look is
 * first drawn once by a new picture, which has no copy yet, and that is the measure. Then a single
 * picture goes through each pair of looks, before and after, for several frames each, so a copy
 * that outlives its look shows up. The second test does the same for particles, whose colours can
 * be given as one or as many.
 */
namespace Fortress.Tests.Engine;

/// <summary>Without a graphics card, pictures that look as they did before are drawn from copies. Nobody may see that.</summary>
public class CopyTests
{
    /// <summary>
    /// Each look is drawn this often in a row, because a copy comes into play only when a picture
    /// looks as it did before.
    /// </summary>
    const int Frames = 3;

    /// <summary>Each way rounds a little differently.</summary>
    const int Tolerance = 8;

    /// <summary>
    /// Each entry changes only what makes it special; Become sets the rest beforehand.
    /// </summary>
    static readonly (string What, Action<Picture> Change)[] Looks =
    [
        ("as it was painted", _ => { }),
        ("larger, between two pixels", one => (one.At, one.Size) = ((101.3f, 57.9f), (611, 407))),
        ("turned", one => one.Turn = 20),
        ("seen from the side", one => one.Swing = 50),
        ("turned right over", one => one.Swing = 180),
        ("with kept corners", one => (one.Texture, one.At, one.Size) = ("panels/pop-up", (107.5f, 300), (800, 700))),
        ("coloured", one => one.Tint = 0xFF4E7DFF),
        ("grey", one => one.Grey = 1),
        ("half transparent", one => one.Opacity = .5f),
        ("half full", one => one.Fill = .5f),
        ("as light", one => one.Blend = SKBlendMode.Plus),
        ("as coloured light", one => (one.Blend, one.Tint) = (SKBlendMode.Plus, 0xFFFFE3A0)),
        ("as light that fades", one => (one.Blend, one.Opacity) = (SKBlendMode.Plus, .6f)),
        ("partly outside", one => one.At = (-200, 1700)),
        ("another one", one => one.Texture = "chests/legend"),
    ];

    /// <summary>
    /// A fifth of 1080 by 1920 in both directions, which goes with the scale of .2 that each test
    /// sets. Places and sizes are given in the large measure.
    /// </summary>
    readonly SKSurface surface = SKSurface.Create(new SKImageInfo(216, 384));

    [Fact]
    public void A_picture_looks_the_same_in_every_frame_whatever_it_was_before()
    {
        surface.Canvas.Scale(.2f);
        var stage = new Stage();
        SceneObject all = stage.Keep(new SceneObject());
        foreach ((_, Action<Picture> change) in Looks)
            Become(all.Add(new Picture("")), change);
        // Textures are loaded on other threads. The pictures added above ask for all of them, and
        // nothing is compared until they are there, or the measure itself would lack them.
        OtherThreads.Until(() =>
        {
            stage.Frame(.1f);
            stage.Draw(surface.Canvas);
            return stage.Textures.AreReady;
        });

        // In its first frame there is nothing yet from which it could be copied.
        byte[][] expected = [.. Looks.Select(look => Draw(Become(all.Add(new Picture("")), look.Change)))];
        Picture picture = all.Add(new Picture(""));
        for (int before = 0; before < Looks.Length; before++)
        {
            for (int now = 0; now < Looks.Length; now++)
            {
                Become(picture, Looks[before].Change);
                // Lets the old look settle, so that a copy of it exists when the look changes.
                for (int frame = 0; frame < Frames; frame++)
                    Draw(picture);
                Become(picture, Looks[now].Change);
                for (int frame = 1; frame <= Frames; frame++)
                {
                    // With 15 looks this compares 225 pairs in 3 frames each, the pairs of a look
                    // with itself included.
                    int difference = Difference(expected[now], Draw(picture));
                    Assert.True(difference <= Tolerance, $"{difference} in frame {frame} {Looks[now].What}, after it was {Looks[before].What}");
                }
            }
        }
    }

    [Fact]
    public void Sparks_of_one_colour_look_like_those_of_many()
    {
        surface.Canvas.Scale(.2f);
        var stage = new Stage();
        // The same colour once and twice: the result must be equal, although the second one has a
        // list to choose from.
        Particles[] sparks = [Spark(0xFFFFD070), Spark(0xFFFFD070, 0xFFFFD070)];
        OtherThreads.Until(() =>
        {
            // No time passes while waiting, so both sparks keep the same age.
            stage.Frame(0);
            stage.Draw(surface.Canvas);
            return stage.Textures.AreReady;
        });
        byte[][] drawn = [.. sparks.Select(Draw)];
        Assert.InRange(Difference(drawn[0], drawn[1]), 0, Tolerance);
        // An empty object leaves only the background. Without this check, two sparks that weren't
        // drawn at all would pass as equal.
        Assert.True(Difference(drawn[0], Draw(new SceneObject())) > 50);

        Particles Spark(params SKColor[] colours)
        {
            var one = new Particles(new Emitter("lights/spark") { Colours = colours, Opacities = [.7f], Size = (200, 200), Blend = SKBlendMode.Plus });
            (one.Name, one.At) = ($"{colours.Length}", (500, 900));
            stage.Keep(one).Burst(1);
            return one;
        }
    }

    /// <summary>
    /// Sets each property that a look may change before applying the look, so nothing of the
    /// previous one is left over. A new look that changes another property needs it reset here.
    /// </summary>
    static Picture Become(Picture one, Action<Picture> change)
    {
        (one.Texture, one.At, one.Size, one.Turn, one.Swing) = ("lights/rays", (100, 300), (700, 700), 0, 0);
        (one.Tint, one.Grey, one.Opacity, one.Fill, one.Blend) = (SKColors.White, 0, 1, 1, SKBlendMode.SrcOver);
        change(one);
        return one;
    }

    /// <summary>Draws it above something bright, which light must not overflow.</summary>
    byte[] Draw(SceneObject one)
    {
        surface.Canvas.Clear(0xFFE0A060);
        one.Render(surface.Canvas);
        using SKPixmap pixels = surface.PeekPixels();
        // A copy of the bytes, since the next call draws over the same surface.
        return pixels.GetPixelSpan<byte>().ToArray();
    }

    /// <summary>
    /// The greatest difference in any one colour channel, not an average, so a single wrong pixel
    /// is enough to fail. Both arrays come from the same surface and are equally long.
    /// </summary>
    static int Difference(byte[] a, byte[] b)
    {
        int most = 0;
        for (int i = 0; i < a.Length; i++)
            most = Math.Max(most, Math.Abs(a[i] - b[i]));
        return most;
    }
}
