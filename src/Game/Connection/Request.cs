using System.Text;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>One kind of request: its event, the event by which the server confirms that it arrived, and its keys in order.</summary>
public sealed record Request(string Event, string AcknowledgedBy, params string[] Keys)
{
    /// <summary>Seconds between asking and the first send; without any it goes out in the next frame.</summary>
    public float WaitBefore { get; init; }

    /// <summary>Names the message. Without one, each delivery gets a new name.</summary>
    public string? MassageID { get; init; }

    /// <summary>Requests that are the same message to the server.</summary>
    public static IEnumerable<Request> AsOneMessage(params Request[] requests)
    {
        string message = Customnanoid.GenerateNonSecure();
        return requests.Select(request => request with { MassageID = message });
    }

    /// <summary>
    /// The text that is sent. Keys that the client knows by itself, like the player's ids, are filled in; the given values belong to
    /// the others, in their order.
    /// </summary>
    public string Write(IReadOnlyDictionary<string, string?> known, ReadOnlySpan<object?> values)
    {
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text, KeyedRecord.Plain))
        {
            json.WriteStartObject();
            json.WriteString(nameof(MassageID), MassageID ?? Customnanoid.GenerateNonSecure());
            int next = 0;
            foreach (string key in Keys)
            {
                json.WritePropertyName(key);
                WriteValue(json, known.TryGetValue(key, out string? value) ? value : values[next++]);
            }
            json.WriteEndObject();
        }
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    static void WriteValue(Utf8JsonWriter json, object? value)
    {
        switch (value)
        {
            case bool truth: json.WriteBooleanValue(truth); break;
            case int number: json.WriteNumberValue(number); break;
            default: json.WriteStringValue((string?)value); break;
        }
    }
}
