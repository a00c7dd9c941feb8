using Fortress.Game;

namespace Fortress.Bench;

/// <summary>What the game holds in memory at home after visits to the card room: it must not grow with them.</summary>
static class Visits
{
    const float Frame = 1 / 60f;

    public static void Print(Stage stage, Window window)
    {
        Console.WriteLine($"{Environment.NewLine}Memory at home after visits to the card room");
        for (int visit = 1; visit <= 10; visit++)
        {
            Stay(Scenes.Cards, 2);
            Stay(Scenes.Home, 7);
            if (visit is 2 or 10)
                Console.WriteLine($"{$"{visit} visits",-28}{Environment.WorkingSet >> 20,5} MB");
        }

        void Stay(string scene, float seconds)
        {
            stage.Load(scene);
            while (stage.NextScene is not null)
                window.Frame(Frame);
            for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
                window.Frame(Frame);
        }
    }
}
