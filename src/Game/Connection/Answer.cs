using System.Text.Json;

namespace Fortress.Game;

/// <summary>One kind of data event from the server.</summary>
/// <param name="Reply">The event that confirms every delivery at once, also one that is then dropped; null where none is wanted.</param>
/// <param name="ReplyText">What the confirmation says.</param>
/// <param name="Latch">Seconds for which repeats are dropped after one was taken.</param>
/// <param name="Take">Takes what the event brought, on the frame loop.</param>
public sealed record Answer(string Event, string? Reply, string ReplyText, float Latch, Action<JsonElement> Take)
{
    /// <summary>Events that hold each other back: while one of them is latched, so are the others.</summary>
    public string Family { get; init; } = Event;

    /// <summary>An event that is neither confirmed nor held back.</summary>
    public Answer(string name, Action<JsonElement> take) : this(name, null, "", 0, take) { }

    /// <summary>
    /// Takes a record. One with the id of the record held now is the same answer once more, and is dropped. One without an id is a new one:
    /// two things may be agreed to in the same words.
    /// </summary>
    public static Action<JsonElement> Record<T>(Func<T?> held, Action<T> take) where T : KeyedRecord, new() => json =>
    {
        var record = KeyedRecord.Read<T>(json);
        if (record.Text("Response_ID") is not string id || held()?.Text("Response_ID") != id)
            take(record);
    };

    /// <summary>Takes a bare text.</summary>
    public static Action<JsonElement> Text(Action<string> take) => json => take(ReadText(json) ?? "");

    /// <exception cref="JsonException">It is no text, or holds half a character.</exception>
    public static string? ReadText(JsonElement json)
    {
        try
        {
            return json.GetString();
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException("An answer has no readable text.", fault);
        }
    }
}
