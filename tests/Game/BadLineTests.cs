using Fortress.Game;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>
/// Somebody taps on whatever there is, far from the server and over a line that stands still now and then, while another machine changes the
/// account. Nobody gets stuck or is thrown out, and in the end the game shows what the server has.
/// </summary>
[Collection(nameof(GameRun))]
public class BadLineTests
{
    const int Taps = 200;

    public static IEnumerable<object[]> Games => from number in Enumerable.Range(1, 10) select new object[] { number };

    [Theory]
    [MemberData(nameof(Games))]
    public void Whatever_is_tapped_game_and_server_agree_in_the_end(int number)
    {
        var chance = new Random(number);
        using GameRun game = GameRun.StartAtHome(Prepare);
        game.Wires.Lag = BadLine(game.Stage.Clock, chance);
        List<string> tapped = [];
        try
        {
            for (int tap = 0, nothing = 0; tap < Taps; tap++)
            {
                game.Pass(.1f + 3 * chance.NextSingle() * chance.NextSingle());
                SceneObject scene = game.Stage.Scene!;
                Button[] buttons = [.. FindButtons(scene).Where(game.IsFree)];
                nothing = buttons.Length > 0 ? 0 : nothing + 1;
                Assert.True(nothing < 60, "There is nothing to tap any more.");
                // Some pages want to be tapped anywhere.
                SceneObject one = buttons.Length > 0 ? buttons[chance.Next(buttons.Length)] : scene;
                tapped.Add($"{scene.Name}: {one.Name}");
                game.Tap(one);
                if (chance.Next(25) == 0)
                    game.Server.Change(Server.Instance!.Quintar_ID!, player => ChangeElsewhere(player, chance));
                Assert.False(Server.Disconnected_AllServer);
            }

            // What is still on its way comes to its end first.
            game.Pass(60);
            foreach (string room in (string[])[Scenes.Shop, Scenes.Home])
            {
                game.Stage.Load(room);
                game.Pass(15);
            }
            game.AssertAlike();
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"The last taps were\n{string.Join('\n', tapped.TakeLast(12))}", fault);
        }
    }

    /// <summary>A message takes 0.2 to 0.4 seconds. About every ten seconds none gets through for two to five.</summary>
    static Func<float> BadLine(Clock clock, Random chance)
    {
        double stop = 0, end = 0;
        return () =>
        {
            if (clock.HasReached(end))
            {
                stop = clock.Now + 8 + 8 * chance.NextDouble();
                end = stop + 2 + 3 * chance.NextDouble();
            }
            return .2f + .2f * chance.NextSingle() + (clock.HasReached(stop) ? (float)(end - clock.Now) : 0);
        };
    }

    static void Prepare(Player player)
    {
        (player.Coin, player.Gem, player.Cup) = (5000, 3000, 160);
        player.SeasonAt(GameClock.Start).Score = 248;
        player.Chest(1, "NormalChestCup1");
        player.Chests[1] = new() { Name = "EpicChestCup2", OpensAt = DateTimeOffset.UnixEpoch };
        player.Chests[2] = new() { Name = "EpicChestCup2", OpensAt = GameClock.Start.AddMinutes(3) };
        (player.Cards["SRN"].Copies, player.Cards["ECHD"].Copies, player.SuperCards[Rarity.Epic]) = (50, 20, 48);
        player.AddCopies(Cards.Find("MUM")!, 1);
    }

    static void ChangeElsewhere(Player player, Random chance)
    {
        switch (chance.Next(4))
        {
            case 0:
                (player.Coin, player.Gem) = (player.Coin / 2, player.Gem / 2);
                break;
            case 1:
                player.Chests[chance.Next(4)] = new();
                break;
            case 2:
                player.Cards["SRN"].Level = Math.Min(Levels.Highest, player.Cards["SRN"].Level + 1);
                break;
            default:
                player.Shop.Take(Tables.Shop.GemPacks[0].CountField);
                break;
        }
    }

    static IEnumerable<Button> FindButtons(SceneObject one) =>
        !one.Active ? [] : one.Children.SelectMany(FindButtons).Concat(one is Button button ? [button] : []);
}
