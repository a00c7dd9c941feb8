using System.Globalization;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>The server's time, by which chests, seasons and codes run out.</summary>
public static class TimeManager
{
    /// <summary>As of the server's last answer, in the time zone of this machine; the first of all dates before there was one.</summary>
    public static DateTime TimeNow_FromServer;

    /// <summary>Whether the server has told the time yet.</summary>
    public static bool IsKnown => TimeNow_FromServer != default;

    /// <summary>Takes the time from an answer of the server.</summary>
    public static void Take(JsonElement answer) => TimeNow_FromServer = ToLocal(answer.GetString());

    /// <summary>Reads a date as the server writes it: universal time, whether or not it says so.</summary>
    public static DateTime ToLocal(string? date) => DateTime.Parse(
        date ?? "", CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal).ToLocalTime();
}
