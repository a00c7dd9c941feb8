using System.Diagnostics;
using Fortress.Gallery;
using Fortress.Game;

namespace Fortress.Bench;

/// <summary>
/// How long a page takes from the tap until it can be seen with its pictures, the longest frame until it has been filled, and the memory
/// of all pictures that are held then. At rest it takes a share of one processor, in percent.
/// </summary>
readonly record struct OpeningPage(double Milliseconds, double LongestFrame, double Megabytes, double Processor = 0)
{
    const float Frame = 1 / 60f;
    const int Times = 3;

    /// <summary>Frames after which a sample has opened its page, if it has one, after which that can be seen, and in which the server fills it.</summary>
    const int Opened = 20, Seen = 100, Filled = 20;

    /// <summary>Frames after which it has come to rest.</summary>
    const int Rests = 120;

    /// <summary>Opens what a sample of the gallery shows, and tells of the fastest time. Null when that is no page.</summary>
    /// <param name="world">Where the samples find their answers.</param>
    public static OpeningPage? Of(Func<Sample> sample, World world, Stage stage, Window window)
    {
        OpeningPage? fastest = null;
        for (int i = 0; i < Times; i++)
        {
            // Without this the pictures of the last time would still be there.
            Enter(() => new Nothing());
            window.Frame(Frame);
            Enter(() => sample().In(world));
            if (Open(stage, window) is not { } cost)
                break;
            fastest = fastest?.Milliseconds < cost.Milliseconds ? fastest : cost;
        }
        return fastest is { } page ? page with { Processor = AtRest(window) } : null;

        void Enter(Func<Scene> make)
        {
            stage.Scenes[nameof(OpeningPage)] = make;
            stage.Load(nameof(OpeningPage));
            // The frame in which the scene appears may open the page, so it belongs to what is measured.
            while (!stage.NextScene!.IsReady)
                window.Frame(Frame);
        }
    }

    static double AtRest(Window window)
    {
        Play();
        TimeSpan before = Environment.CpuUsage.TotalTime;
        Play();
        return (Environment.CpuUsage.TotalTime - before).TotalSeconds / (Rests * Frame) * 100;

        void Play()
        {
            for (int i = 0; i < Rests; i++)
                window.Frame(Frame);
        }
    }

    static OpeningPage? Open(Stage stage, Window window)
    {
        Page? shown = null;
        (long tapped, double seen, double longest) = (0, 0, 0);
        for (int frames = 0, last = Opened; frames < last; frames++)
        {
            long began = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            if (PageIn(stage.Scene!) is not { } page)
                continue;
            double took = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            // What lies below it may have been a page, too.
            if (page != shown)
                (shown, tapped, seen, longest) = (page, began, 0, 0);
            longest = Math.Max(longest, took);
            if (page.Opacity > 0 && seen == 0)
                (seen, last) = (Stopwatch.GetElapsedTime(tapped).TotalMilliseconds, frames + Filled);
            else if (seen == 0)
                last = Seen;
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Frame * 1000 - took)));
        }
        return seen == 0 ? null : new(seen, longest, stage.Textures.Bytes / 1e6);
    }

    static Page? PageIn(SceneObject one) =>
        one as Page ?? one.Children.Where(child => child.Active).Reverse().Select(PageIn).FirstOrDefault(page => page is not null);

    public override string ToString() => $"{Milliseconds,8:0}{LongestFrame,8:0.0}{Megabytes,8:0}{Processor,7:0} %";

    sealed class Nothing : Scene
    {
        protected override void Build()
        {
        }
    }
}
