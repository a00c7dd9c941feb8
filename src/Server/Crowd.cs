using System.Collections.Immutable;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The players whom the server plays itself, always the same, so that there is somebody in every arena.</summary>
static class Crowd
{
    /// <summary>Between two named players stand two more, so that every arena has a dozen.</summary>
    const int PerName = 3;

    /// <summary>The strongest first.</summary>
    public static ImmutableArray<Player> All => field.IsDefault ? field = [.. Make()] : field;

    public static Player? Find(int number) => number >= 1 && number <= All.Length ? All[number - 1] : null;

    static IEnumerable<Player> Make()
    {
        OtherPlayers others = Tables.Player.OtherPlayers;
        int step = others.CupStep / PerName;
        string[] shortNames = [.. others.Names.Where(name => name.Length <= 8)];
        for (int place = 0; others.FirstCups - step * place is int cups && cups > 0; place++)
        {
            var chance = new Random(place);
            string name = place % PerName == 0 && place / PerName < others.Names.Length
                ? others.Names[place / PerName]
                : shortNames[chance.Next(shortNames.Length)] + chance.Next(10, 100);
            yield return Make(place + 1, name, cups, chance);
        }
    }

    static Player Make(int number, string name, int cups, Random chance)
    {
        Arena arena = Tables.Arenas.At(cups);
        var player = new Player
        {
            QuintarID = "",
            Number = number,
            Name = name,
            Cup = cups,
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
        player.Badges = [.. Some(Tables.Badges.Achievements, 3).Select(badge =>
            badge.Tiers[1 + (badge.Tiers.Length - 2) * cups / Tables.Arenas.MaxCups])];
        player.Deeds = new Deeds
        {
            HighestCup = cups + 2 * chance.Next(20),
            Attack = Battles(1.7),
            Defence = Battles(1.1),
        };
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
}
