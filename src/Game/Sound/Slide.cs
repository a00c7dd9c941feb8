namespace Fortress.Game.Sound;

/// <summary>A frequency that glides from one place to another, and perhaps back again, in its seconds.</summary>
readonly record struct Slide(float From, float To, float Seconds, bool AndBack = false)
{
    public static implicit operator Slide(float steady) => new(steady, steady, 1);

    public float At(float time)
    {
        float share = Math.Min(time / Seconds, 1);
        if (AndBack)
            share = 1 - Math.Abs(2 * share - 1);
        return From == To ? From : From * MathF.Pow(To / From, share);
    }
}
