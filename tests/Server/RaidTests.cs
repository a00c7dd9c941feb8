using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.LocalServer;

/// <summary>Attacks on the fortress of a player who isn't there.</summary>
public class RaidTests
{
    static readonly DateTimeOffset Left = GameClock.Start;

    [Theory]
    [InlineData(4.9, 0)]
    [InlineData(5, 1)]
    [InlineData(11, 2)]
    [InlineData(24 * 365, 3)]
    [InlineData(-100, 0)]
    public void However_long_one_was_away_there_were_a_few_and_all_of_them_are_told(double hours, int raids)
    {
        Player player = Defender(cups: 6, level: 1);
        var chance = new Random(1);
        DateTimeOffset back = Left.AddHours(hours);
        Raids.CatchUp(player, back, chance);
        Raids.CatchUp(player, back, chance);

        Assert.Equal((raids, raids), (player.Defences.Count, player.Deeds.Defence.Played));
        Assert.Equal(player.Defences.OrderByDescending(raid => raid.At), player.Defences);
        Assert.All(player.Defences, raid => Assert.InRange(raid.At, Left, back));
        Assert.Equal(player.Cup, 6 + player.Defences.Sum(raid => raid.ReceivedCups));
        Assert.Equal(player.Deeds.Defence.Won, player.Defences.Count(raid => !raid.Won));
        Assert.All(player.DefenceDeck, card => Assert.Equal(player.Deeds.Defence.Won, player.Deeds.WonWith.GetValueOrDefault(Cards.Find(card)!.Code)));
        Assert.InRange(player.Cup, 0, 6 + 8 * raids);
    }

    [Fact]
    public void Nobody_attacks_who_is_still_learning()
    {
        var player = new Player { QuintarID = "", AtPeaceSince = Left };
        Raids.CatchUp(player, Left.AddDays(3), new Random(1));
        player.SkipTutorial();
        Raids.CatchUp(player, Left.AddDays(3).AddHours(4), new Random(1));
        Assert.Empty(player.Defences);
    }

    /// <summary>
    /// Whose fortress is as strong as those of others holds it about every second time. Nobody loses more by being away than by one battle.
    /// </summary>
    [Theory]
    [InlineData(100, 1, 10, 45)]
    [InlineData(100, 3, 50, 90)]
    [InlineData(2000, 4, 0, 30)]
    [InlineData(2000, 7, 50, 90)]
    public void Strong_cards_hold_the_fortress(int cups, int level, int fewest, int most)
    {
        const int Players = 40;
        var chance = new Random(1);
        int held = Enumerable.Range(0, Players).Sum(_ =>
        {
            Player player = Defender(cups, level);
            Raids.CatchUp(player, Left.AddDays(1), chance);
            Assert.InRange(player.Cup, cups - Tables.Arenas.At(cups).LoseCups, cups + Tables.Arenas.At(cups).LoseCups);
            return player.Deeds.Defence.Won;
        });
        Assert.InRange(held * 100 / (3 * Players), fewest, most);
    }

    static Player Defender(int cups, int level)
    {
        var player = new Player { QuintarID = "", Cup = cups, AtPeaceSince = Left };
        player.SkipTutorial();
        foreach (string card in player.DefenceDeck)
            player.Cards[Cards.Find(card)!.Code] = new OwnedCard { Level = level };
        return player;
    }
}
