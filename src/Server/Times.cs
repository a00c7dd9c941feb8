namespace Fortress.LocalServer;

static class Times
{
    /// <summary>How clients see that there is no time: they compare with this very text.</summary>
    public const string None = "1/1/0001 12:00:00 AM";

    /// <summary>Always with the mark of universal time, so that a client anywhere reads the same moment.</summary>
    public static string Write(DateTimeOffset time) => time.UtcDateTime.ToString("yyyy-MM-dd'T'HH:mm:ss.fff'Z'");

    public static string? Write(DateTimeOffset? time) => time is { } known ? Write(known) : null;

    /// <summary>Whole years: one has passed on the same day of the next.</summary>
    public static int YearsBetween(DateTimeOffset from, DateTimeOffset to)
    {
        int years = Math.Max(0, to.Year - from.Year);
        return from.AddYears(years) > to ? Math.Max(0, years - 1) : years;
    }
}
