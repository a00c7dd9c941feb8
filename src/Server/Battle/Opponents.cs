using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>Finds somebody to fight against.</summary>
static class Opponents
{
    /// <summary>So many players are near enough by cups, and so many of their defences are looked at.</summary>
    const int Most = 12, Defences = 60;

    /// <summary>
    /// How well an opponent chooses. Up to 300 cups, whoever strikes without a thought still wins half of all battles; from there on
    /// each win makes the next a little harder.
    /// </summary>
    public static int CareOf(Player opponent) => Math.Clamp(15 + (opponent.Cup - 300) / 40, 15, 100);

    /// <summary>How much stronger than the player an opponent is. It makes up for the first blow, which decides less among heavy blows.</summary>
    static double LeadAt(int cups) => 1.05 - cups / 100_000.0;

    /// <summary>
    /// How much the cups say about an opponent's strength; the rest follows from the player's own cards. If all of it did, whoever made a
    /// card stronger would meet stronger opponents for it, and win no more battles than before.
    /// </summary>
    static double PullAt(int cups) => Math.Min(.75, cups / 4000.0);

    /// <summary>
    /// The best match among the defences of players with about as many cups: as strong as the player's cards, or between them and what is
    /// usual there.
    /// </summary>
    public static Fighter For(Fighter player, DateTimeOffset now, Random chance)
    {
        if (player.Player.IsNew)
            return OfTutorial();
        int cups = player.Player.Cup;
        Player[] near = Near(player.Player, now);
        Fighter[] defences = [.. Enumerable.Range(0, Defences).Select(_ => AnyDefence(near[chance.Next(near.Length)], chance))];
        double usual = defences.Average(other => other.Strength);
        double wanted = player.Strength * Math.Pow(usual / player.Strength, PullAt(cups)) * LeadAt(cups);
        return defences.MinBy(other => Math.Abs(other.Strength - wanted))!;
    }

    /// <summary>Those with about as many cups as the player.</summary>
    public static Player[] Near(Player player, DateTimeOffset now) =>
        [.. Crowd.At(now).OrderBy(other => Math.Abs(other.Cup - player.Cup)).Take(Most)];

    static Fighter AnyDefence(Player player, Random chance)
    {
        Card[] cards = [.. Cards.FD.Where(card => player.Cards.ContainsKey(card.Code))];
        chance.Shuffle(cards);
        return Fighter.Of(player, [.. cards.Take(6).Select(card => card.BaseId)]);
    }

    /// <summary>The first opponent, weakened, so that nobody who is still learning can fail.</summary>
    static Fighter OfTutorial()
    {
        TutorialBattle first = Tables.Player.TutorialBattle;
        var captain = new Player { QuintarID = "", Name = first.Opponent, Cup = first.Cup, Level = first.Level };
        BattleCard[] cards = [.. first.Cards.Select(Fighter.Lay)];
        foreach (BattleCard card in cards)
            card.Health = card.Health * first.HealthPercent / 100;
        return new Fighter(captain, cards);
    }
}
