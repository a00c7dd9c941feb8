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

    /// <summary>How long it is from now to a time of this machine. That isn't what its clock shows where summer time begins or ends meanwhile.</summary>
    public static TimeSpan Until(DateTime time) => time.ToUniversalTime() - TimeNow_FromServer.ToUniversalTime();

    /// <summary>Takes the time from an answer of the server; one that can't be read changes nothing.</summary>
    public static void Take(JsonElement answer)
    {
        if (ToLocal(Answer.ReadText(answer)) is var time && time != default)
            TimeNow_FromServer = time;
    }

    /// <summary>
    /// Reads a date as the server writes it: universal time, whether or not it says so. Where there is none, or none that can be
    /// read, it is the first of all dates: long past.
    /// </summary>
    public static DateTime ToLocal(string? date) =>
        DateTime.TryParse(date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out DateTime time)
        && time != default ? time.ToLocalTime() : default;
}
