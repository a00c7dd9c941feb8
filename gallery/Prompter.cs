using System.Reflection;

namespace Fortress.Gallery;

/// <summary>Takes the place of the server: knows how to confirm every request, tells the time, and has the rest from the sample that plays.</summary>
sealed class Prompter(Stage stage) : ILine
{
    /// <summary>By which event each request of the game is confirmed.</summary>
    static readonly Dictionary<string, string> Confirmations = typeof(World).Assembly.GetTypes()
        .SelectMany(type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
        .Where(field => field.FieldType == typeof(Request))
        .Select(field => (Request)field.GetValue(null)!)
        .DistinctBy(request => request.Event)
        .ToDictionary(request => request.Event, request => request.AcknowledgedBy);

    int told;

    public event Action? Connected;
    public event Action? Disconnected { add { } remove { } }
    public event Action<string, string>? Heard;

    public bool IsConnected { get; private set; }

    public void Open()
    {
        IsConnected = true;
        Connected?.Invoke();
    }

    public void Say(string name, string text)
    {
        if (Confirmations.TryGetValue(name, out string? confirmation))
            Heard?.Invoke(confirmation, "[]");
        if (name is "Ping" or "GetTimeNow")
            Tell(name is "Ping" ? "Pong" : "TimeNowFromServer", $"\"{DateTime.UtcNow:O}\"");
        foreach ((string answer, string content) in (stage.Scene as Sample)?.Reply(name, text) ?? [])
            Tell(answer, content);
    }

    public Task Close()
    {
        IsConnected = false;
        return Task.CompletedTask;
    }

    void Tell(string name, string content)
    {
        JsonNode said = JsonNode.Parse(content)!;
        // A record with the number of the one before would be taken for the same.
        if (said is JsonObject record)
            record["Response_ID"] = $"{++told}";
        Heard?.Invoke(name, new JsonArray(name, said).ToJsonString());
    }
}
