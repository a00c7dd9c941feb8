namespace Fortress.Game;

/// <summary>A card on its way to a level: what it had before, and what it gains.</summary>
/// <param name="Lines">Its values before, in the order in which they are shown.</param>
/// <param name="Copies">That the level takes.</param>
/// <param name="Left">Copies that remain.</param>
public sealed record Rise(Card Card, int Level, RisingValue[] Lines, int Copies, int Left)
{
    public static Rise Of(Card card, Assets assets)
    {
        CardPageData collection = assets.CardPageData;
        CardInfoData words = assets.WordsOf(card.Deck);
        int level = collection.LevelOf(card) + 1, copies = Levels.Copies(card.Rarity, level);
        return new Rise(card, level,
        [
            .. from line in card.Lines.Index()
               where !line.Item.EvenLevelsOnly || level % 2 == 0
               let title = line.Index switch
               {
                   0 => $"HealthTitle_{card.Deck}",
                   1 => $"TargetDamadeTitle_{card.Deck}",
                   _ => line.Item.Title!,
               }
               select new RisingValue($"tokens/{ShownValue.SignOf(line.Index, line.Item.Icon)}", words.Text(title) ?? collection.Text(title) ?? "",
                   [.. from stat in line.Item.Values select (collection[card, stat.Field], Increments.At(card, stat, level))]),
        ], copies, collection[card, "cardAmount"] - copies);
    }
}

/// <summary>A line of values that grow together.</summary>
/// <param name="Stats">Each as it was, and what it gains.</param>
public sealed record RisingValue(string Token, string Title, (int Before, int Gain)[] Stats);
