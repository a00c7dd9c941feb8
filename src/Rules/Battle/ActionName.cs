namespace Fortress.Rules;

/// <summary>By what client and server call an action: "ECHDCard_1to4_PLY" is Echidna in the player's slot 1 striking slot 4.</summary>
public sealed record ActionName(Card Card, int From, int To)
{
    public Party Side => Card.Deck == Deck.BD ? Party.PLY : Party.OPP;

    public override string ToString() => $"{Card.BaseId}_{From}to{To}_{Side}";

    /// <summary>Null for any text that names no action.</summary>
    public static ActionName? Parse(string? text)
    {
        if (text?.Split('_') is not [string id, [>= '1' and <= '6', 't', 'o', >= '1' and <= '6'] way, _] || Cards.Find(id) is not Card card)
            return null;
        var name = new ActionName(card, way[0] - '0', way[3] - '0');
        return name.ToString() == text ? name : null;
    }
}
