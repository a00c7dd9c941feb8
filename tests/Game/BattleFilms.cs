/*
 * Plays prepared stretches of a battle and saves what is seen as sheets of pictures. Each test
 * enters through Enter, sets health, power or turn straight in the shared GameSceneData, and
 * starts blows with Strike, which taps, or Counter, which writes to the static SideActions.OPP.
 * While a Film records, it also drives the game, one eighth of a second for each frame. A test
 * fails when the picture stays the same for a second or an awaited event takes longer than 30
 * seconds.
 */
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>Films whole stretches of a battle, a second in each row. It never stands still for so long.</summary>
[Collection(nameof(GameRun))]
public class BattleFilms
{
    /// <summary>
    /// Whole-number division makes the height 4800 / 9 = 533, so a sheet measures 2400 by 2132
    /// pixels and holds 32 frames.
    /// </summary>
    const int FramesPerSecond = 8, RowsPerSheet = 4, Width = 300, Height = Width * 16 / 9;

    /// <summary>
    /// The order is that of the slots: slot 1 takes index 0. Counter relies on it to name the card
    /// that strikes.
    /// </summary>
    static readonly string[] Attackers = ["SAMR", "DVL", "FRDG", "ZUS", "ECHD", "MGCN"], Defenders = ["SNKG", "MNTR", "GRGN", "CYR", "PXRL", "PIRT"];

    [Fact]
    public void Three_turns()
    {
        using GameRun game = Enter(new());
        // 40 is less than the 76 health of the opponent's cards, whereas the 90 set in Enter is
        // more.
        Data(game).Player.Cards[0].Power = 40;
        using var film = new Film(game, "turns");
        Strike(game, 1, 4);
        film.Until(() => !Data(game).Turn);
        film.Pass(1.5f);
        Counter(2, 3);
        film.Until(() => Data(game).Turn);
        film.Pass(.5f);
        Strike(game, 2, 5);
        film.Until(() => !Data(game).Turn);
    }

    [Fact]
    public void A_winning_blow()
    {
        using GameRun game = Enter(new());
        // Only the sixth card is left standing, the one that the blow below is aimed at.
        foreach (BattleCard card in Data(game).Opponent.Cards[..5])
            card.Health = 0;
        Data(game).Player.Cards[4].Health = 0;
        // The game passes this time and not the film, so the cards that fall here are not
        // recorded.
        game.Pass(4);
        using var film = new Film(game, "victory");
        Strike(game, 3, 6);
        film.Until(() => game.Reads(Labels.Game.Continue));
        film.Pass(1);
    }

    [Fact]
    public void A_losing_blow()
    {
        var server = new ScriptedBattle();
        (server.Result!["PlayerStatus"], server.Result["PLYScore"], server.Result["OPPScore"]) = (false, 1, 3);
        using GameRun game = Enter(server);
        // The player keeps card 1 and the opponent cards 4 to 6, so the blow from 4 to 1 hits the
        // last card that the player has.
        foreach (BattleCard card in Data(game).Player.Cards[1..])
            card.Health = 0;
        foreach (BattleCard card in Data(game).Opponent.Cards[..3])
            card.Health = 0;
        game.Pass(4);
        // The turn is handed over by hand, since the opponent's blow belongs to the opponent's
        // turn.
        Data(game).Turn = false;
        using var film = new Film(game, "defeat");
        Counter(4, 1);
        film.Until(() => game.Reads(Labels.Game.Continue));
        film.Pass(1);
    }

    static GameRun Enter(ScriptedBattle server)
    {
        // The cards have to be in the server's data before the game starts, because the battle is
        // loaded from there.
        for (int slot = 1; slot <= 6; slot++)
        {
            (server.GameData[$"Card{slot}_Player"], server.GameData[$"Card{slot}_Opponent"]) =
                (Cards.Find(Attackers[slot - 1])!.Id(3), Cards.Find(Defenders[slot - 1])!.Id(3));
            (server.GameData[$"HealthCard{slot}_Player"], server.GameData[$"HealthCard{slot}_Opponent"]) = (84, 76);
            (server.GameData[$"PowerCard{slot}_Player"], server.GameData[$"PowerCard{slot}_Opponent"]) = (90, 88);
        }
        GameRun game = GameRun.StartAtHome(battle: server.Space);
        game.Stage.Load(Scenes.Game);
        game.Until(() => TurnController.StartedTurn);
        game.Pass(1.5f);
        return game;
    }

    static GameSceneData Data(GameRun game) => game.World.Assets.GameSceneData;

    static void Strike(GameRun game, int from, int to)
    {
        game.Tap(game.Stage.Find($"PLYCard{from}")!);
        game.Pass(.3f);
        game.Tap(game.Stage.Find($"OPPCard{to}")!);
    }

    /// <summary>The opponent acts, as if the server had said so.</summary>
    static void Counter(int from, int to)
    {
        // Slots count from 1 and the array from 0: Counter(2, 3) puts an action of MNTR at index
        // 1.
        SideActions.OPP.AnimNameFromServer[from - 1] = $"{new ActionName(Cards.Find(Defenders[from - 1])!, from, to)}";
        SideActions.OPP.GetActionFromServer = true;
    }

    /// <summary>Sheets of frames, taken while the game plays.</summary>
    sealed class Film(GameRun game, string name) : IDisposable
    {
        const int LongestScene = 30;

        SKSurface? sheet;
        /// <summary>
        /// The count of frames runs on over all sheets of a film, while the sheet itself is null
        /// between two of them.
        /// </summary>
        int taken, still;
        byte[] seen = [];

        public void Pass(float seconds)
        {
            // Part of a frame counts as a whole one: 1.5 seconds are 12 frames, 1.55 would be 13.
            for (int frame = 0; frame < seconds * FramesPerSecond; frame++)
                Take();
        }

        public void Until(Func<bool> happened)
        {
            // The limit starts from the frames already taken, so each wait has its own 240. The
            // condition is asked before each frame.
            for (int end = taken + LongestScene * FramesPerSecond; !happened(); Take())
                Assert.True(taken < end, "The battle doesn't go on.");
        }

        void Take()
        {
            const int perSheet = FramesPerSecond * RowsPerSheet;
            // Frame 45, counted from 0, gets place 13 on the second sheet: column 5, row 1, drawn
            // at 1500, 533.
            int place = taken++ % perSheet;
            sheet ??= SKSurface.Create(new SKImageInfo(FramesPerSecond * Width, RowsPerSheet * Height));
            using SKImage picture = game.Stage.Scene!.Picture(Width);
            // The pixels are copied because the picture is disposed at the end of this method,
            // while they are needed for the next comparison.
            byte[] now = picture.PeekPixels().GetPixelSpan().ToArray();
            still = now.AsSpan().SequenceEqual(seen) ? still + 1 : 0;
            // Eight equal comparisons in a row make a full second without any change.
            Assert.True(still < FramesPerSecond, "The battle stands still.");
            seen = now;
            sheet.Canvas.DrawImage(picture, place % FramesPerSecond * Width, place / FramesPerSecond * Height, SKSamplingOptions.Default);
            if (place == perSheet - 1)
                Dispose();
            // Time moves on after the picture is taken, so the first frame shows the state before
            // anything happens.
            game.Pass(1f / FramesPerSecond);
        }

        /// <summary>
        /// Closes a full sheet in the middle of a film as well as the last one at its end. If the
        /// film ends just as a sheet is full, the second call finds null and does nothing.
        /// </summary>
        public void Dispose()
        {
            if (sheet is null)
                return;
            // The counter is already one ahead: 32 frames give 31 / 32 + 1 = 1, and 33 give sheet
            // 2.
            using (SKImage picture = sheet.Snapshot())
                picture.Save(Path.Combine(GalleryTests.Folder, $"film-{name}-{(taken - 1) / (FramesPerSecond * RowsPerSheet) + 1}.png"));
            sheet.Dispose();
            sheet = null;
        }
    }
}
