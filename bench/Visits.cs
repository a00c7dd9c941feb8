/*
 * Goes to the shop, the card room and home ten times, and prints the working set of the process
 * after the second and the tenth visit, so that growth between them shows. Pass draws a frame and
 * then mixes as much sound as that frame lasts. Heard and the server's fields are set for this and
 * cleared at the end.
 */
using Fortress.Game;

namespace Fortress.Bench;

/// <summary>What the game holds in memory at home after visits to shop and card room, with music: it must not grow with them.</summary>
static class Visits
{
    const float Frame = 1 / 60f;

    public static void Print(Stage stage, Window window)
    {
        float[] block = new float[Mixer.Block];
        double missing = 0;
        stage.Mixer.Heard = stage.Mixer.Patient = true;
        (Server.DSJson1, Server.IsLoad) = (new UserClass { MainMusic_Status = true }, true);
        Console.WriteLine($"{Environment.NewLine}Memory at home after visits to shop and card room, with music");
        for (int visit = 1; visit <= 10; visit++)
        {
            Stay(Scenes.Shop, 2);
            Stay(Scenes.Cards, 2);
            Stay(Scenes.Home, 7);
            if (visit is 2 or 10)
                Console.WriteLine($"{$"{visit} visits",-28}{Environment.WorkingSet >> 20,5} MB");
        }
        stage.Mixer.Heard = false;
        (Server.DSJson1, Server.IsLoad) = (null, false);

        void Stay(string scene, float seconds)
        {
            stage.Load(scene);
            while (stage.NextScene is not null)
                Pass();
            for (double end = stage.Clock.Now + seconds; !stage.Clock.HasReached(end);)
                Pass();
        }

        void Pass()
        {
            window.Frame(Frame);
            // Counts the values still owed, two for each sample. At a rate of 48000, for example,
            // a frame owes 1600; two blocks of 1024 bring that to -448, and the surplus is taken
            // off the next frame's share.
            for (missing += 2 * SoundClip.Rate * Frame; missing > 0; missing -= block.Length)
                stage.Mixer.Mix(block);
        }
    }
}
