using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace Fortress.Game;

/// <summary>What the server is told about this machine when somebody signs in.</summary>
static class Device
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    /// <summary>Each fact under the key by which requests carry it.</summary>
    public static IEnumerable<KeyValuePair<string, string?>> Facts =>
    [
        new("DeviceUniqueID", UniqueID()),
        new("DeviceName", Environment.MachineName),
        new("DeviceModel", RuntimeInformation.OSArchitecture.ToString()),
        new("DeviceOperatingSystem", RuntimeInformation.OSDescription),
        new("TimeZone", TimeZone()),
    ];

    /// <summary>Whether the server can be reached at all; this very machine always can.</summary>
    public static bool IsOnline(string address) =>
        new Uri(address).IsLoopback || NetworkInterface.GetIsNetworkAvailable();

    /// <summary>Asks a service for the address under which the world sees this machine. Never fails and never takes long.</summary>
    public static async Task<string> PublicAddress(string service)
    {
        const string unknown = "Unknown IP";
        if (!Settings.IsOfTheWeb(service))
            return unknown;
        try
        {
            using var web = new HttpClient { Timeout = Patience, MaxResponseContentBufferSize = 1024 };
            string answer = await web.GetStringAsync(service).ConfigureAwait(false);
            return string.Concat(answer.Where(letter => letter is not ('\n' or '\r' or ' ')));
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException)
        {
            return unknown;
        }
    }

    /// <summary>The same on every start, but no way back to what the system calls the machine.</summary>
    static string UniqueID()
    {
        const string systemId = "/etc/machine-id";
        string machine = File.Exists(systemId) ? File.ReadAllText(systemId) : Environment.MachineName;
        return Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("Fortress" + machine)))[..32];
    }

    static string TimeZone()
    {
        string id = TimeZoneInfo.Local.Id;
        return TimeZoneInfo.TryConvertWindowsIdToIanaId(id, out string? name) ? name : id;
    }
}
