using System.Text.RegularExpressions;

namespace Fortress.Rules;

/// <summary>
/// What one blow does. Its name, "Power_HitCard2toCard5_PLY" or "RevHealth_Card3_PLY", is called at the moment when it lands.
/// </summary>
public sealed partial record Damage(string Rule, int From, int To, Party Side)
{
    [GeneratedRegex("^(?:(?<rule>Power1?|_1Plus5|Damage1_[25]|GangBS|DamageGB|PropToPower)_HitCard(?<from>[1-6])toCard(?<to>[1-6])|(?<rule>RevHealth)_Card(?<from>[1-6]))_(?<side>PLY|OPP)$")]
    private static partial Regex Name { get; }

    /// <summary>Null for any text that names no damage.</summary>
    public static Damage? Parse(string name)
    {
        if (Name.Match(name) is not { Success: true } blow)
            return null;
        int from = blow.Groups["from"].Value[0] - '0';
        int to = blow.Groups["to"].Success ? blow.Groups["to"].Value[0] - '0' : from;
        return new Damage(blow.Groups["rule"].Value, from, to, Enum.Parse<Party>(blow.Groups["side"].Value));
    }

    /// <summary>Takes health, below zero if need be, from every card that the rule reaches, dead or alive.</summary>
    public void Do(BattleCard[] own, BattleCard[] others)
    {
        BattleCard attacker = own[From - 1];
        if (Rule == "RevHealth")
        {
            attacker.Health -= attacker.Power1;
            return;
        }
        foreach (int slot in Places.Reached(Rule, To))
        {
            BattleCard card = others[slot - 1];
            card.Health -= (Rule == "PropToPower" && card.Health > attacker.Health ? 1 : PowerFor(slot)) switch
            {
                0 => attacker.Power,
                1 => attacker.Power1,
                _ => attacker.Power2,
            };
        }
    }

    /// <summary>Which of the attacker's powers, counted from 0, a slot is hit with.</summary>
    public int PowerFor(int slot) => Rule switch
    {
        "Power1" or "RevHealth" => 1,
        _ when slot == To => 0,
        "GangBS" or "DamageGB" when slot > 3 != To > 3 => 2,
        _ => 1,
    };
}
