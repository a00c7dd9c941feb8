/*
 * Loads a moment's scene and runs frames until it has appeared and settled. Then the moment
 * begins, and 300 frames are measured one by one. Only what the calling thread allocates is
 * counted, not the work of other threads.
 */
using System.Diagnostics;

namespace Fortress.Bench;

/// <summary>What a frame costs: the middle one and the worst of a few seconds.</summary>
readonly record struct FrameCost(double Milliseconds, double WorstMilliseconds, long Bytes, long WorstBytes)
{
    const float Frame = 1 / 60f;
    const int WarmUp = 120, Measured = 300;

    public static FrameCost Of(Moment moment, Stage stage, Window window)
    {
        stage.Load(moment.Scene);
        while (stage.NextScene is not null)
            window.Frame(Frame);
        for (int i = 0; i < WarmUp; i++)
            window.Frame(Frame);

        moment.Begin(stage);
        double[] times = new double[Measured];
        long[] bytes = new long[Measured];
        for (int i = 0; i < Measured; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread(), began = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            times[i] = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            bytes[i] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(times);
        Array.Sort(bytes);
        // Each array was sorted by itself, so the worst time and the most bytes may belong to
        // different frames. The middle is entry 150 of 0 to 299.
        return new FrameCost(times[Measured / 2], times[^1], bytes[Measured / 2], bytes[^1]);
    }

    public override string ToString() => $"{Milliseconds,8:0.00}{WorstMilliseconds,8:0.00}{Bytes,10}{WorstBytes,10}";
}
