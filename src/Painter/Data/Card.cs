using System.Text.Json;

namespace Fortress.Painter.Data;

/// <summary>What the picture of a card is made of.</summary>
public sealed record Card(string Code, string Name, string Kind, Rarity Rarity, bool Attacks, Look Look)
{
    /// <summary>All cards, in the order of the table.</summary>
    public static readonly Card[] All = Read();

    /// <summary>The card with this code.</summary>
    public static Card Of(string code) => All.Single(card => card.Code == code);

    static Card[] Read()
    {
        JsonElement looks = Folder.OwnTable("card-icons.json").GetProperty("cards");
        return [.. Rules.Cards.All.Select(card => new Card(
            card.Code,
            card.NameFa,
            card.TypeFa,
            Rarity.Named($"{card.Rarity}"),
            card.Deck == Rules.Deck.BD,
            Look.Read(looks.GetProperty(card.Code))))];
    }
}
