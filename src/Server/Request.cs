using System.Text.Json;
using System.Text.RegularExpressions;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>
/// One thing that a client may ask: its event, the event that confirms its arrival, the keys that its text must hold, and
/// what happens. Who acts returns why it refused, or null when it did what was asked.
/// </summary>
sealed record Request(string Event, string Acknowledgement, string[] Keys, Func<Call, string?> Act)
{
    /// <summary>One that nothing can speak against.</summary>
    public Request(string Event, string Acknowledgement, string[] Keys, Action<Call> act)
        : this(Event, Acknowledgement, Keys, call => { act(call); return null; }) { }

    /// <summary>May be asked by a client that hasn't signed in.</summary>
    public bool ByAnyone { get; init; }
}

/// <summary>What a client may say on one namespace, and how often it can hear the same event.</summary>
/// <param name="Questions">Bare questions that are answered at once and need no confirmation.</param>
sealed record Namespace(string Name, Request[] Requests, Question[] Questions)
{
    /// <summary>Seconds between two events of a name: clients drop one that follows too soon.</summary>
    public required double Gap { get; init; }
    public Dictionary<string, double> OtherGaps { get; init; } = [];

    readonly Dictionary<string, Request> requests = Requests.ToDictionary(request => request.Event);

    public Request? Find(string name) => requests.GetValueOrDefault(name);

    public TimeSpan GapAfter(string name) => TimeSpan.FromSeconds(OtherGaps.GetValueOrDefault(name, Gap));
}

/// <param name="Answer">Gets the time and gives the text to send.</param>
sealed record Question(string Event, string AnswerEvent, Func<string, string> Answer);

/// <summary>What a key of a request may hold. A key without a rule here may hold any short text or nothing.</summary>
static partial class Keys
{
    public const string SessionID = "SessionID", QuintarID = "QuintarID", DisposableToken = "DisposableToken";
    public const string Chest = "Chest", BattleID = "BattleID";
    public static readonly string[] AllIds = [SessionID, DisposableToken, QuintarID];

    /// <summary>Sent with every sign-in. Nothing here depends on them.</summary>
    public static readonly string[] DeviceFacts =
        ["DeviceUniqueID", "DeviceName", "DeviceModel", "DeviceOperatingSystem", "DeviceIP", "TimeZone", "MarketName"];

    static readonly Dictionary<string, Func<JsonElement, bool>> Rules = new()
    {
        ["MassageID"] = value => IsText(value, 1, 64),
        ["email"] = value => IsText(value, 3, 254) && Email().IsMatch(value.GetString()!),
        ["pass"] = value => IsText(value, 6, 128) && Password().IsMatch(value.GetString()!),
        ["VerifyCode"] = value => IsText(value, 6, 6),
        ["ActionType"] = value => IsOneOf(value, Codes.ForSignUp, Codes.ForLogin),
        ["New_Name"] = value => IsText(value, 1, 10),
        ["New_AvatarName"] = value => IsOneOf(value, "Avatar1", "Avatar2", "Avatar3"),
        ["MusicType"] = value => IsOneOf(value, "MainMusic", "GameMusic"),
        ["Passed_Tutorial"] = value => value.ValueKind is JsonValueKind.True or JsonValueKind.False,
        ["Tutorial_Step"] = value => IsNumber(value, 1, Player.LastTutorialStep),
        [Chest] = value => IsOneOf(value, "Chest1", "Chest2", "Chest3", "Chest4"),
        ["TurnNumber"] = value => IsNumber(value, 1, int.MaxValue),
        ["Number_RW"] = value => IsNumber(value, 1, Tables.Season.Rewards.Length),
        ["LeaderBoardMood"] = value => IsOneOf(value, "MyArena", "All"),
    };

    public static bool Fits(string key, JsonElement value) => Rules.TryGetValue(key, out Func<JsonElement, bool>? fits)
        ? fits(value)
        : value.ValueKind == JsonValueKind.Null || IsText(value, 0, 500);

    static bool IsText(JsonElement value, int shortest, int longest) =>
        value.ValueKind == JsonValueKind.String && value.GetString()!.Length is int length
        && length >= shortest && length <= longest;

    static bool IsOneOf(JsonElement value, params ReadOnlySpan<string> words) =>
        value.ValueKind == JsonValueKind.String && words.Contains(value.GetString()!);

    static bool IsNumber(JsonElement value, int from, int to) =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int number) && number >= from && number <= to;

    [GeneratedRegex(@"^[^@\s]+@[^@\s]+\.[^@\s]+$")]
    private static partial Regex Email();

    [GeneratedRegex(@"^(?=.*[a-zA-Z])(?=.*\d|.*[@$!%*?&])[A-Za-z\d@$!%*?&]{6,}$")]
    private static partial Regex Password();
}
