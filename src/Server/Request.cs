using System.Text.Json;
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

    /// <summary>What a key may hold that means something of its own here, such as a place on the board.</summary>
    public Dictionary<string, Func<JsonElement, bool>> OwnKeys { get; init; } = [];

    public Request? Find(string name) => Requests.FirstOrDefault(request => request.Event == name);

    public TimeSpan GapAfter(string name) => TimeSpan.FromSeconds(OtherGaps.GetValueOrDefault(name, Gap));

    public bool Fits(string key, JsonElement value) => (OwnKeys.GetValueOrDefault(key) ?? Keys.RuleOf(key))(value);
}

/// <param name="Answer">Gets the time and gives the text to send.</param>
sealed record Question(string Event, string AnswerEvent, Func<string, string> Answer);

/// <summary>What a key of a request may hold. A key without a rule here may hold any short text or nothing.</summary>
static class Keys
{
    public const string SessionID = "SessionID", QuintarID = "QuintarID", DisposableToken = "DisposableToken";
    public const string Chest = "Chest", BattleID = "BattleID";
    public static readonly string[] AllIds = [SessionID, DisposableToken, QuintarID];

    /// <summary>Sent with every sign-in. Only the first is used here: by it a machine is known again.</summary>
    public static readonly string[] DeviceFacts =
        ["DeviceUniqueID", "DeviceName", "DeviceModel", "DeviceOperatingSystem", "DeviceIP", "TimeZone", "MarketName"];

    static readonly Dictionary<string, Func<JsonElement, bool>> Rules = new()
    {
        ["MassageID"] = Text(1, 64),
        ["email"] = value => Text(3, 254)(value) && Credentials.IsEmail(value.GetString()!),
        ["pass"] = value => Text(6, 128)(value) && Credentials.IsPassword(value.GetString()!),
        ["VerifyCode"] = Text(6, 6),
        ["ActionType"] = OneOf(Codes.ForSignUp, Codes.ForLogin),
        ["New_Name"] = Text(1, PlayerName.Longest),
        ["New_AvatarName"] = OneOf("Avatar1", "Avatar2", "Avatar3"),
        ["MusicType"] = OneOf("MainMusic", "GameMusic"),
        ["Passed_Tutorial"] = value => value.ValueKind is JsonValueKind.True or JsonValueKind.False,
        ["Tutorial_Step"] = Number(1, Player.LastTutorialStep),
        [Chest] = OneOf("Chest1", "Chest2", "Chest3", "Chest4"),
        ["TurnNumber"] = Number(1, int.MaxValue),
        ["Number_RW"] = Number(1, Tables.Season.Rewards.Length),
        ["LeaderBoardMood"] = OneOf("MyArena", "All"),
    };

    public static Func<JsonElement, bool> RuleOf(string key) => Rules.GetValueOrDefault(key)
        ?? (value => value.ValueKind == JsonValueKind.Null || Text(0, 500)(value));

    public static Func<JsonElement, bool> Text(int shortest, int longest) => value =>
        value.ValueKind == JsonValueKind.String && value.GetString()!.Length is int length
        && length >= shortest && length <= longest;

    public static Func<JsonElement, bool> OneOf(params string[] words) => value =>
        value.ValueKind == JsonValueKind.String && words.Contains(value.GetString()!);

    public static Func<JsonElement, bool> Number(int from, int to) => value =>
        value.ValueKind == JsonValueKind.Number && value.TryGetInt32(out int number) && number >= from && number <= to;
}
