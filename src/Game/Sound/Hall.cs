using System.Runtime.CompilerServices;

namespace Fortress.Game.Sound;

/// <summary>
/// The room around the sounds: eight walls that throw the echo at each other, each time a little softer and duller. An echo is
/// dull anyway, so it is reckoned with every other sample only.
/// </summary>
sealed class Hall
{
    const int Walls = 8;
    const int Room = 4096;
    const float Dullness = .35f;

    static readonly int[] Distances = [613, 739, 877, 1013, 1153, 1289, 1451, 1597];

    readonly float[] air = new float[Walls * Room];
    readonly float[] heard = new float[Walls];
    readonly float[] keep = new float[Walls];
    readonly int[] distances = new int[Walls];
    int now;

    // What came back last: music goes on where its last part has ended.
    float lastLeft, lastRight;

    /// <summary>A room of size 1 is a great hall. Its echo has died away after so many seconds.</summary>
    public Hall(float size, float seconds)
    {
        for (int wall = 0; wall < Walls; wall++)
        {
            distances[wall] = (int)(Distances[wall] * size);
            keep[wall] = MathF.Pow(.001f, distances[wall] / (seconds * SoundClip.Rate / 2));
        }
    }

    /// <summary>Adds the echo of a sound to both ears.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void AddTo(Span<float> left, Span<float> right, ReadOnlySpan<float> sound, float level)
    {
        for (int i = 0; i + 1 < sound.Length; i += 2)
        {
            Step((sound[i] + sound[i + 1]) * .5f, out float nextLeft, out float nextRight);
            nextLeft *= level;
            nextRight *= level;
            left[i] += (lastLeft + nextLeft) * .5f;
            right[i] += (lastRight + nextRight) * .5f;
            left[i + 1] += nextLeft;
            right[i + 1] += nextRight;
            (lastLeft, lastRight) = (nextLeft, nextRight);
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    void Step(float sound, out float left, out float right)
    {
        float sum = 0;
        for (int wall = 0; wall < Walls; wall++)
        {
            float echo = air[wall * Room + ((now - distances[wall]) & (Room - 1))];
            heard[wall] += (echo * keep[wall] - heard[wall]) * (1 - Dullness);
            sum += heard[wall];
        }
        float back = sound - sum * (2f / Walls);
        for (int wall = 0; wall < Walls; wall++)
            air[wall * Room + (now & (Room - 1))] = heard[wall] + back;
        now++;
        left = heard[0] - heard[2] + heard[4] - heard[6];
        right = heard[1] - heard[3] + heard[5] - heard[7];
    }
}
