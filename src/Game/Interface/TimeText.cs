using System.Globalization;
using System.Text.RegularExpressions;

namespace Fortress.Game;

/// <summary>A length of time such as "2ساعت47دقیقه": its numbers large, its units small beside them.</summary>
public sealed partial class TimeText(float size, TextStyle style) : Text("", style with { Size = size })
{
    const float UnitSize = .68f;

    /// <summary>The time as it is stored, without gaps.</summary>
    public string Time
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            string unit = (size * UnitSize).ToString("0", CultureInfo.InvariantCulture);
            Value = Part.Replace(value, part => $"{part.Groups[1].Value} <size={unit}>{part.Groups[2].Value.Trim()}</size> ").TrimEnd();
        }
    } = "";

    /// <summary>Time that is left, in its two largest units.</summary>
    /// <param name="texts">One for days and hours, hours and minutes, minutes and seconds, and seconds alone.</param>
    public static string Write(TimeSpan left, IReadOnlyList<string> texts)
    {
        int[] parts = [left.Days, left.Hours, left.Minutes, left.Seconds];
        int largest = Array.FindIndex(parts, part => part > 0);
        return largest < 0 ? "0" : string.Format(texts[largest], parts[largest], parts.ElementAtOrDefault(largest + 1));
    }

    [GeneratedRegex(@"(\d+)(\D+)")]
    private static partial Regex Part { get; }
}
