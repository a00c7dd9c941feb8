using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>Finds somebody to fight against.</summary>
static class Opponents
{
    /// <summary>So many are near enough by cups; among them, so many by the strength of their cards.</summary>
    const int NearByCups = 12, NearByCards = 4;

    /// <summary>How often, of a hundred times, an opponent strikes as well as it can.</summary>
    public const int Care = 80;

    public static Fighter For(Fighter player, Random chance)
    {
        if (!player.Player.PassedTutorial)
            return OfTutorial();
        Fighter[] near = [.. Crowd.All
            .OrderBy(other => Math.Abs(other.Cup - player.Player.Cup)).Take(NearByCups)
            .Select(other => Fighter.Of(other, other.DefenceDeck))
            .OrderBy(other => Math.Abs(other.Level - player.Level)).Take(NearByCards)];
        return near[chance.Next(near.Length)];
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
