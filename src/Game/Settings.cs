using System.Collections;
using System.Text.Json;
using Fortress.LocalServer;

namespace Fortress.Game;

/// <summary>
/// What can be set without building the game anew: in settings.json beside the program, then by environment variables
/// (FORTRESS_Server_URL), then on the command line (--Server_URL value). The later holds.
/// </summary>
public sealed class Settings
{
    /// <summary>All that settings.json holds.</summary>
    public static readonly string[] Names =
        [nameof(Server_URL), nameof(ClientToken), nameof(VS_APP), nameof(Market_Name), "key", "iv", nameof(AddressEcho), nameof(StorePage), nameof(DataFolder)];

    const string Variable = "FORTRESS_";

    readonly Dictionary<string, string> values = new(StringComparer.OrdinalIgnoreCase);

    public Settings(string file, IDictionary environment, IReadOnlyList<string> arguments)
    {
        if (File.Exists(file))
            ReadFile(file);
        foreach (DictionaryEntry variable in environment)
            if (variable.Key is string name && name.StartsWith(Variable, StringComparison.OrdinalIgnoreCase))
                values[name[Variable.Length..]] = (string?)variable.Value ?? "";
        for (int at = 0; at + 1 < arguments.Count; at++)
            if (IsName(arguments[at]) && !IsName(arguments[at + 1]))
                values[arguments[at][2..]] = arguments[++at];
    }

    /// <summary>The settings that this start of the game goes by.</summary>
    public static Settings Read(IReadOnlyList<string> arguments) => new(
        Path.Combine(AppContext.BaseDirectory, "settings.json"), Environment.GetEnvironmentVariables(), arguments);

    /// <summary>A setting by its name; empty if nobody set it.</summary>
    public string this[string name] => values.GetValueOrDefault(name, "");

    /// <summary>The game server; without one the game starts its own.</summary>
    public string Server_URL
    {
        get
        {
            string address = this["Server_URL"].TrimEnd('/');
            return address == "" || IsOfTheWeb(address) ? address
                : throw new InvalidDataException($"The setting \"Server_URL\" must be an address such as https://example.com, not \"{address}\".");
        }
    }

    /// <summary>By which the server knows its own clients.</summary>
    public string ClientToken => this["ClientToken"];
    /// <summary>The version that the server is told.</summary>
    public string VS_APP => this["VS_APP"];
    public string Market_Name => this["Market_Name"];
    /// <summary>Answers with the address from which it was asked.</summary>
    public string AddressEcho => this["AddressEcho"];
    /// <summary>Where a newer version is to be had.</summary>
    public string StorePage => this["StorePage"];

    /// <summary>Where the game keeps its files.</summary>
    public string DataFolder => this["DataFolder"] is { Length: > 0 } folder ? folder : GameServerOptions.UsualFolder;

    public AesCryptoService Cipher() => new(this["key"], this["iv"]);

    /// <summary>Whether this is the address of something on the web, and not of a file or another program.</summary>
    public static bool IsOfTheWeb(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) && (uri.Scheme == Uri.UriSchemeHttp || uri.Scheme == Uri.UriSchemeHttps);

    static bool IsName(string argument) => argument.StartsWith("--", StringComparison.Ordinal);

    void ReadFile(string file)
    {
        try
        {
            using JsonDocument document = JsonDocument.Parse(File.ReadAllBytes(file));
            foreach (JsonProperty setting in document.RootElement.EnumerateObject())
                values[setting.Name] = setting.Value.ToString();
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException)
        {
            throw new InvalidDataException($"{file} can't be read: {fault.Message}", fault);
        }
    }
}
