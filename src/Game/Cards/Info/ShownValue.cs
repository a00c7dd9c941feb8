namespace Fortress.Game;

/// <summary>A value of a card as its pages show it.</summary>
/// <param name="Token">The picture that stands for it.</param>
/// <param name="Marker">How often it counts, such as "x2"; empty where that is not said.</param>
/// <param name="Gain">What the next level adds.</param>
public sealed record ShownValue(string Token, string Title, string Marker, string Value, string Gain)
{
    /// <summary>The values of a card that the player has, or at level 1 of one that is still to be found.</summary>
    public static ShownValue[] Of(Card card, Assets assets)
    {
        CardPageData collection = assets.CardPageData;
        CardInfoData words = assets.WordsOf(card.Deck);
        int level = collection.LevelOf(card);
        return [.. card.Lines.Select((line, place) => new ShownValue(
            $"tokens/{SignOf(place, line.InfoIcon)}",
            place switch
            {
                0 => words.Text($"HealthTitle_{card.Deck}"),
                1 => words.Text($"TargetDamadeTitle_{card.Deck}"),
                _ => collection.Text($"{line.InfoIcon}_Text"),
            } ?? "",
            (level > 0 ? line.Marker : line.MarkerNotOwned) ?? "",
            string.Join("-", line.Values.Select(stat => level > 0 ? $"{collection[card, stat.Field]}" : words.Text(stat.Level1Name(card)))),
            level is 0 or Levels.Highest || Increments.At(card, line, level + 1) == 0
                ? ""
                : WriteGains([.. line.Values.Select(stat => Increments.At(card, stat, level + 1))])))];
    }

    /// <summary>What a line gains that holds one value or two.</summary>
    public static string WriteGains(int[] gains) => gains is [int first, int second] ? $"{first}  ,  {second}  + " : $"+{gains[0]}";

    /// <summary>The sign for the icon of a line; the first two lines have none.</summary>
    public static string SignOf(int place, string? icon) => (place, icon) switch
    {
        (0, _) or (_, "AddHealthInTurn") => "heart",
        (_, "HitToEnvironment") => "side-power",
        (_, "HitToZone" or "HitToTarget") => "target",
        (_, "ReversHealth") => "skull",
        _ => "power",
    };

    /// <summary>The sign for a power that battles know by its number, counted from 0.</summary>
    public static string SignOf(Card card, int power) => SignOf(1, card.Lines.FirstOrDefault(line => line.Field == card.Battle.Powers[power])?.InfoIcon);
}
