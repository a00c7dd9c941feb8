using System.Collections.Immutable;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>
/// The players whom the server plays itself, so that there is somebody in every arena. Who they are never changes; their cups go up and
/// down a little from day to day, and each season others have its ticket.
/// </summary>
static class Crowd
{
    /// <summary>Between two named players stand two more, so that every arena has some thirty. There is room for 999 in all.</summary>
    const int PerName = 3;

    /// <summary>How far cups can be from their usual number, in steps of two: a total of 1 can't be shown.</summary>
    const int Sway = 12;

    static readonly char[] Digits = [.. "_0123456789"];

    static Day? today;

    /// <summary>All of a day, by their numbers, about the strongest first.</summary>
    public static ImmutableArray<Player> At(DateTimeOffset now)
    {
        int number = (int)Math.Floor((now - DateTimeOffset.UnixEpoch).TotalDays);
        if (today is not { } day || day.Number != number)
            today = day = new Day(number, [.. Make(number, Seasons.At(now))]);
        return day.Players;
    }

    public static Player? Find(int number, DateTimeOffset now) => number >= 1 && number <= At(now).Length ? At(now)[number - 1] : null;

    static IEnumerable<Player> Make(int day, int season)
    {
        OtherPlayers others = Tables.Player.OtherPlayers;
        int step = others.CupStep / PerName;
        HashSet<string> taken = [.. others.Names];
        for (int place = 0; others.FirstCups - step * place is int cups && cups > 0; place++)
        {
            Random chance = ChanceOf(place);
            string name = place % PerName == 0 && place / PerName < others.Names.Length ? others.Names[place / PerName] : OtherName(chance);
            Player player = Make(place + 1, name, cups, chance);
            player.Cup = Math.Max(2, cups + 2 * ChanceOf(place, day).Next(-Sway, Sway + 1));
            player.Season = new SeasonProgress { Number = season, Ticket = ChanceOf(place, season).Next(4) == 0 };
            yield return player;
        }

        // Whose name is taken puts something behind it.
        string OtherName(Random chance)
        {
            while (true)
            {
                string ending = chance.Next(4) switch
                {
                    0 => $"{chance.Next(1, 10)}",
                    1 => $"_{chance.Next(1, 10)}",
                    2 => $"{chance.Next(1365, 1395)}",
                    _ => $"{chance.Next(10, 100)}",
                };
                string name = others.Names[chance.Next(others.Names.Length)].TrimEnd(Digits) + ending;
                if (name.Length <= PlayerName.Longest && taken.Add(name))
                    return name;
            }
        }
    }

    /// <summary>Always the same for the same numbers. Neighbours would be alike if they began with numbers that are.</summary>
    static Random ChanceOf(int place, int time = 0) => new(unchecked((place + 1) * 1_640_531_527 ^ time * 97_003_337));

    static Player Make(int number, string name, int cups, Random chance)
    {
        Arena arena = Tables.Arenas.At(cups);
        var player = new Player
        {
            QuintarID = "",
            Number = number,
            Name = name,
            Level = Math.Min(3 + cups / 100, Tables.Player.HighestLevel),
            Avatar = $"Avatar{chance.Next(1, 4)}",
            Flag = Any(Tables.Badges.Decorations.Flags),
            FlagSticker = Any(Tables.Badges.Decorations.FlagStickers),
            CardCover = Any(Tables.Badges.Decorations.CardCovers),
        };
        int level = chance.Next(arena.LowestLevel, arena.HighestLevel + 1);
        string[] codes = [.. player.Cards.Keys, .. Tables.Arenas.Arenas.Take(arena.Number).SelectMany(lower => lower.NewCards)];
        foreach (string code in codes)
            player.Cards[code] = new OwnedCard { Level = Math.Clamp(level + chance.Next(-1, 2), arena.LowestLevel, arena.HighestLevel) };
        player.AttackDeck = [.. Some(Cards.BD.Where(card => player.Cards.ContainsKey(card.Code)), 6).Select(card => card.BaseId)];
        player.Deeds = new Deeds
        {
            HighestCup = Math.Min(cups + 2 * (Sway + chance.Next(20)), Tables.Arenas.MaxCups),
            Attack = Battles(1.7),
            Defence = Battles(1.1),
        };
        player.OpenedChests = player.Deeds.Attack.Won * 3 / 4;
        foreach (string card in player.AttackDeck)
            player.Deeds.WonWith[Cards.Find(card)!.Code] = player.Deeds.Attack.Won * chance.Next(10, 100) / 100;
        IEnumerable<string> earned =
            from badge in Tables.Badges.All
            let step = badge.StepAt(player.CountFor(badge, player.CreatedAt))
            where step > 0
            select badge.Tiers[step];
        foreach ((int place, string badge) in Some(earned, player.Badges.Length).Index())
            player.Badges[place] = badge;
        return player;

        IEnumerable<T> Some<T>(IEnumerable<T> all, int number) => all.OrderBy(_ => chance.Next()).Take(number);

        string Any(ImmutableArray<Decoration> decorations) => decorations[chance.Next(decorations.Length)].Name;

        // Most of the cups come from battles won, so their number follows from the cups.
        BattleDeeds Battles(double share)
        {
            int won = 1 + (int)(cups * share / 20) + chance.Next(10), lost = won * chance.Next(50, 90) / 100;
            int clear = won * chance.Next(30, 60) / 100;
            return new BattleDeeds
            {
                Played = won + lost,
                Won = won,
                WonWithThreeStars = clear,
                Stars = 3 * clear + 2 * (won - clear) + lost,
                Killed = 6 * clear + 4 * (won - clear) + 2 * lost,
            };
        }
    }

    sealed record Day(int Number, ImmutableArray<Player> Players);
}
