namespace Fortress.Engine;

/// <summary>Colours a picture while it is drawn.</summary>
public static class Colours
{
    // A cold grey, a little blue in the shadows, so that grey things still belong to the night around them.
    static readonly float[] Grey =
    [
        .20f, .40f, .10f, 0, .03f,
        .20f, .40f, .10f, 0, .04f,
        .22f, .42f, .14f, 0, .09f,
        0, 0, 0, 1, 0,
    ];

    /// <summary>First takes the colour away by a share, then multiplies what is left by the tint.</summary>
    public static SKColorFilter Filter(SKColor tint, float grey)
    {
        // Half the time of a matrix, for a processor that draws.
        if (grey <= 0)
            return SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate)!;
        var matrix = new float[20];
        float[] tints = [tint.Red / 255f, tint.Green / 255f, tint.Blue / 255f, tint.Alpha / 255f];
        for (int i = 0; i < matrix.Length; i++)
        {
            float own = i % 6 == 0 ? 1 : 0;
            matrix[i] = (own + (Grey[i] - own) * grey) * tints[i / 5];
        }
        return SKColorFilter.CreateColorMatrix(matrix);
    }
}
