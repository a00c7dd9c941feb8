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

    /// <summary>A length of time in its largest units.</summary>
    /// <param name="texts">
    /// One for each unit that can be the largest, down to seconds alone. It takes as many of the smaller ones as it likes. Where none begins with
    /// days, hours go on beyond 24.
    /// </param>
    public static string Write(TimeSpan time, IReadOnlyList<string> texts)
    {
        object[] parts = texts.Count > 3
            ? [time.Days, time.Hours, time.Minutes, time.Seconds]
            : [(int)time.TotalHours, time.Minutes, time.Seconds];
        int largest = Array.FindIndex(parts, part => part is > 0);
        return largest < 0 ? string.Format(texts[^1], time.Seconds) : string.Format(texts[largest], parts[largest..]);
    }

    [GeneratedRegex(@"(\d+)(\D+)")]
    private static partial Regex Part { get; }
}
