using System.Net.NetworkInformation;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Microsoft.Win32;
using TimeZoneConverter;

namespace Fortress.Game;

/// <summary>What the server is told about this machine when somebody signs in.</summary>
static partial class Device
{
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(2);

    /// <summary>Each fact under the key by which requests carry it.</summary>
    public static IEnumerable<KeyValuePair<string, string?>> Facts =>
    [
        new("DeviceUniqueID", UniqueID()),
        new("DeviceName", Environment.MachineName),
        new("DeviceModel", RuntimeInformation.OSArchitecture.ToString()),
        new("DeviceOperatingSystem", RuntimeInformation.OSDescription),
        new("TimeZone", TimeZone(TimeZoneInfo.Local.Id)),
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
    static string UniqueID() =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes("Fortress" + (SystemID() ?? Environment.MachineName))))[..32];

    /// <summary>What the system itself tells machines apart by; null where it doesn't say.</summary>
    static string? SystemID()
    {
        const string linux = "/etc/machine-id";
        if (OperatingSystem.IsWindows())
            return Registry.GetValue(@"HKEY_LOCAL_MACHINE\SOFTWARE\Microsoft\Cryptography", "MachineGuid", null) as string;
        if (OperatingSystem.IsMacOS())
        {
            byte[] id = new byte[16];
            return GetHostID(id, [1, 0]) == 0 ? Convert.ToHexString(id) : null;
        }
        return File.Exists(linux) ? File.ReadAllText(linux) : null;
    }

    /// <param name="patience">Seconds and nanoseconds.</param>
    [LibraryImport("libc", EntryPoint = "gethostuuid")]
    private static partial int GetHostID(byte[] id, nint[] patience);

    /// <summary>The name that all the world uses. Windows has names of its own, and the game comes without the system's table of them.</summary>
    internal static string TimeZone(string id) => TZConvert.TryWindowsToIana(id, out string? name) ? name : id;
}
