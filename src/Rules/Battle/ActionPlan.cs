using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>
/// When each blow of an action lands, in seconds from the moment when the card has risen. The client's clips and the server's clock
/// go by it.
/// </summary>
/// <param name="LastBlow">Ends the action: lying down again is nobody's business.</param>
public sealed record ActionPlan(ImmutableArray<Blow> Blows, float LastBlow)
{
    /// <summary>Seconds in which the card rises before it acts.</summary>
    public const float Rising = .45f;

    /// <summary>Seconds in which the card draws back before it strikes, and in which it lies down afterwards.</summary>
    public const float DrawBack = .17f, LyingDown = .32f;

    /// <summary>Seconds in which everybody sees what an action did, and then in which the next turn is announced.</summary>
    public const float Aftermath = 2, Announcement = 1;

    /// <summary>Until the card lies on its place again.</summary>
    public float Seconds => LastBlow + Pause + LyingDown;

    /// <summary>Seconds from the order to strike until the other side's turn begins.</summary>
    public float UntilNextTurn => Rising + LastBlow + Aftermath + Announcement;

    /// <summary>Seconds between the last blow and the way back.</summary>
    const float Pause = .12f;

    /// <summary>Seconds until the same target is struck again, and between cards that the same blow hits.</summary>
    const float Again = .24f, Ripple = .06f;

    /// <summary>Seconds from setting out until it hits, for each look of an action.</summary>
    static readonly Dictionary<string, float> Flights = new()
    {
        ["strike"] = .12f,
        ["projectile"] = .24f,
        ["swarm"] = .3f,
        ["hail"] = .24f,
        ["beam"] = .1f,
        ["blast"] = .42f,
        ["spell"] = .2f,
        ["wave"] = .36f,
    };

    public static float FlightOf(Card card) => Flights[card.Action.Manner];

    public static ActionPlan Of(ActionName action)
    {
        float time = DrawBack + FlightOf(action.Card);
        var blows = ImmutableArray.CreateBuilder<Blow>();
        var struck = new HashSet<int>();
        foreach (Hit hit in action.Card.Action.Hits)
        {
            if (hit.Place == "self")
            {
                blows.Add(new Blow(time, $"{hit.Damage}_Card{action.From}_{action.Side}", []));
                continue;
            }
            foreach (int slot in Places.Of(hit.Place, action.To, action.From))
            {
                if (!struck.Add(slot))
                    time += Again;
                else if (struck.Count > 1)
                    time += Ripple;
                string damage = $"{hit.Damage.TrimEnd('_')}_HitCard{action.From}toCard{slot}_{action.Side}";
                blows.Add(new Blow(time, damage, Places.Reached(hit.Damage, slot)));
            }
        }
        return new ActionPlan(blows.ToImmutable(), time);
    }
}

/// <summary>One blow of an action.</summary>
/// <param name="Damage">The rule by which it does damage, such as "Power_HitCard2toCard5_PLY".</param>
/// <param name="Reached">The slots on which it is seen, the target first.</param>
public sealed record Blow(float Time, string Damage, ImmutableArray<int> Reached);
