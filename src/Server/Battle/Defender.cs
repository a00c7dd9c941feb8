using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>Plays a side of a battle for those who aren't there.</summary>
static class Defender
{
    /// <summary>A good blow for the side whose turn it is: which card strikes which.</summary>
    /// <param name="care">How many percent of all possible blows come to mind; the best of these is struck. 100 always finds the best.</param>
    public static (int From, int To) Choose(Battle battle, int care, Random chance) =>
        (from own in Enumerable.Range(1, 6)
         from other in Enumerable.Range(1, 6)
         where battle.Allows(own, other)
         select (own, other)).MaxBy(blow => chance.Next(100) < care ? (1, WorthOf(battle, blow.own, blow.other)) : (0, chance.Next()));

    /// <summary>The health that a blow takes from the others, and the strength of those who fall; its price counts against it.</summary>
    static int WorthOf(Battle battle, int from, int to)
    {
        (BattleCard[] own, BattleCard[] others) = battle.Sides;
        BattleCard[] ownAfter = [.. own.Select(card => card.Copy())], othersAfter = [.. others.Select(card => card.Copy())];
        foreach (Blow blow in ActionPlan.Of(new ActionName(Cards.Find(own[from - 1].Id)!, from, to)).Blows)
            Damage.Parse(blow.Damage)!.Do(ownAfter, othersAfter);
        return Loss(others, othersAfter) - Loss(own, ownAfter);
    }

    static int Loss(BattleCard[] before, BattleCard[] after) => before.Zip(after, (card, hit) =>
        card.Health - Math.Max(0, hit.Health) + (card.Health > 0 && hit.Health <= 0 ? 2 * card.Power : 0)).Sum();
}
