using System.Diagnostics;
using Fortress.Gallery;
using Fortress.Game;

namespace Fortress.Bench;

/// <summary>
/// How long a page takes from the tap until it can be seen with its pictures, the longest frame meanwhile, and the memory of all pictures
/// that are held then.
/// </summary>
readonly record struct OpeningPage(double Milliseconds, double LongestFrame, double Megabytes)
{
    const float Frame = 1 / 60f;
    const int Times = 3;

    /// <summary>Opens what a sample of the gallery shows, and tells of the fastest time. Null when that is no page.</summary>
    public static OpeningPage? Of(string sample, Stage stage, Window window)
    {
        stage.Scenes[sample] = Samples.Find(sample)!;
        OpeningPage? fastest = null;
        for (int i = 0; i < Times; i++)
        {
            // Without this the pictures of the last time would still be there.
            Enter(nameof(Nothing));
            if (Open(stage, window, tapped: Enter(sample)) is not { } cost)
                return null;
            fastest = fastest?.Milliseconds < cost.Milliseconds ? fastest : cost;
        }
        return fastest;

        // Returns when the frame began in which the scene appeared.
        long Enter(string scene)
        {
            stage.Scenes[nameof(Nothing)] = () => new Nothing();
            stage.Load(scene);
            while (true)
            {
                long began = Stopwatch.GetTimestamp();
                window.Frame(Frame);
                if (stage.NextScene is null)
                    return began;
            }
        }
    }

    /// <summary>The page opens in the first frame of its scene, whose own pictures are there by then.</summary>
    static OpeningPage? Open(Stage stage, Window window, long tapped)
    {
        double longest = 0;
        while (true)
        {
            long began = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            double took = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            longest = Math.Max(longest, took);
            if (PageIn(stage.Scene!) is not { } page)
                return null;
            if (page.Opacity > 0)
                return new(Stopwatch.GetElapsedTime(tapped).TotalMilliseconds, longest, stage.Textures.Bytes / 1e6);
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Frame * 1000 - took)));
        }
    }

    static Page? PageIn(SceneObject one) =>
        one as Page ?? one.Children.Where(child => child.Active).Reverse().Select(PageIn).FirstOrDefault(page => page is not null);

    public override string ToString() => $"{Milliseconds,8:0}{LongestFrame,8:0.0}{Megabytes,8:0}";

    sealed class Nothing : Scene
    {
        protected override void Build()
        {
        }
    }
}
