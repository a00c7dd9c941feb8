using System.Text.RegularExpressions;

namespace Fortress.Game;

/// <summary>Does the damage that clips name at the moment of a blow: "Power_HitCard2toCard5_PLY", "RevHealth_Card3_PLY".</summary>
public sealed partial class CardsActions(GameSceneData GameSceneData) : IAnswerEvents
{
    [GeneratedRegex("^(?:(?<rule>Power1?|_1Plus5|Damage1_[25]|GangBS|DamageGB|PropToPower)_HitCard(?<from>[1-6])to|RevHealth_)Card(?<to>[1-6])_(?<side>PLY|OPP)$")]
    private static partial Regex Blow { get; }

    public Action? AnswerTo(string name)
    {
        if (Blow.Match(name) is not { Success: true } blow)
            return null;
        int to = blow.Groups["to"].Value[0] - '0';
        (BattleSide own, BattleSide other) = blow.Groups["side"].Value == "PLY"
            ? (GameSceneData.Player, GameSceneData.Opponent) : (GameSceneData.Opponent, GameSceneData.Player);
        if (!blow.Groups["from"].Success)
            return () => own.Cards[to - 1].Health -= own.Cards[to - 1].Power1;
        BattleCard attacker = own.Cards[blow.Groups["from"].Value[0] - '1'];
        return () => Hit(blow.Groups["rule"].Value, attacker, other.Cards, to);
    }

    static void Hit(string rule, BattleCard attacker, BattleCard[] targets, int to)
    {
        foreach (int slot in Places.Reached(rule, to))
        {
            BattleCard card = targets[slot - 1];
            bool isTarget = slot == to, sameRow = slot > 3 == to > 3;
            card.Health -= rule switch
            {
                "Power1" => attacker.Power1,
                "PropToPower" when card.Health > attacker.Health => attacker.Power1,
                _ when isTarget => attacker.Power,
                "GangBS" when !sameRow => attacker.Power2,
                _ => attacker.Power1,
            };
        }
    }
}
