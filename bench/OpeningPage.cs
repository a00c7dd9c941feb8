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

    /// <summary>Frames after which a sample has opened its page, if it has one, and after which that can be seen.</summary>
    const int Opened = 20, Seen = 100;

    /// <summary>Opens what a sample of the gallery shows, and tells of the fastest time. Null when that is no page.</summary>
    public static OpeningPage? Of(string sample, Stage stage, Window window)
    {
        OpeningPage? fastest = null;
        for (int i = 0; i < Times; i++)
        {
            // Without this the pictures of the last time would still be there.
            Enter(() => new Nothing());
            window.Frame(Frame);
            Enter(Samples.Find(sample)!);
            if (Open(stage, window) is not { } cost)
                break;
            fastest = fastest?.Milliseconds < cost.Milliseconds ? fastest : cost;
        }
        return fastest;

        void Enter(Func<Scene> make)
        {
            stage.Scenes[nameof(OpeningPage)] = make;
            stage.Load(nameof(OpeningPage));
            // The frame in which the scene appears may open the page, so it belongs to what is measured.
            while (!stage.NextScene!.IsReady)
                window.Frame(Frame);
        }
    }

    static OpeningPage? Open(Stage stage, Window window)
    {
        (long tapped, double longest) = (0, 0);
        for (int frames = 0; frames < (tapped == 0 ? Opened : Seen); frames++)
        {
            long began = Stopwatch.GetTimestamp();
            window.Frame(Frame);
            if (PageIn(stage.Scene!) is not { } page)
                continue;
            double took = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
            (tapped, longest) = (tapped == 0 ? began : tapped, Math.Max(longest, took));
            if (page.Opacity > 0)
                return new(Stopwatch.GetElapsedTime(tapped).TotalMilliseconds, longest, stage.Textures.Bytes / 1e6);
            Thread.Sleep(TimeSpan.FromMilliseconds(Math.Max(0, Frame * 1000 - took)));
        }
        return null;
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
