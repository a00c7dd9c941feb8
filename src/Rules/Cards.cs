using System.Collections.Immutable;

namespace Fortress.Rules;

/// <summary>All cards of the game.</summary>
public static class Cards
{
    /// <summary>In the order of the card grid.</summary>
    public static readonly ImmutableArray<Card> All = Tables.Read<ImmutableArray<Card>>("cards");

    /// <summary>Attack cards in deck order.</summary>
    public static readonly ImmutableArray<Card> BD = [.. All.Where(card => card.Deck == Deck.BD)];
    /// <summary>Defence cards in deck order.</summary>
    public static readonly ImmutableArray<Card> FD = [.. All.Where(card => card.Deck == Deck.FD)];

    static readonly Dictionary<string, Card> ByCode = All.ToDictionary(card => card.Code);

    public static ImmutableArray<Card> Of(Deck deck) => deck == Deck.BD ? BD : FD;

    /// <summary>The card that a text names, be it "STR", "STRCard2", "STRCard" or "STRcard"; null where there is none.</summary>
    public static Card? Find(string? text)
    {
        if (text is null)
            return null;
        int end = text.IndexOf("card", StringComparison.OrdinalIgnoreCase);
        Card? card = ByCode.GetValueOrDefault(end < 0 ? text : text[..end]);
        return card is null || end < 0 || text == card.BaseId || text == card.Key || card.LevelOf(text) > 0 ? card : null;
    }
}
