using System.Runtime.CompilerServices;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Fortress.Game;

/// <summary>
/// Values that answer to their exact names: what the server sends, and the assets that screens look into by composed names.
/// Read under another name a record has nothing, and it takes nothing under one.
/// </summary>
/// <remarks>Single values are written as properties, numbered ones as <see cref="Families"/>.</remarks>
public abstract class KeyedRecord
{
    /// <summary>Letters and signs stand as they are, as everybody writes them who reads our texts.</summary>
    internal static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    readonly Schema schema;
    readonly string?[] texts;
    readonly double[] numbers;

    protected KeyedRecord()
    {
        schema = Schema.Of(this);
        texts = [.. schema.FirstTexts];
        numbers = [.. schema.FirstNumbers];
    }

    /// <summary>Holds its numbers for this record too, so that there is one of each. Null where the record has all of its own.</summary>
    internal KeyedRecord? Source { get; set; }

    /// <summary>The values that follow a pattern, in place of hundreds of properties.</summary>
    protected internal virtual IEnumerable<Field> Families() => [];

    /// <summary>Whether the player only looks at it: a number or switch that is null stays empty then, and spoils nothing else.</summary>
    protected virtual bool MayHaveGaps => false;

    public bool Has(string name) => schema.Find(name) >= 0;

    public string? Text([CallerMemberName] string name = "") => schema.Find(name) is >= 0 and int at ? texts[at] : null;
    public int Int([CallerMemberName] string name = "") => (int)Number(name);
    public float Float([CallerMemberName] string name = "") => (float)Number(name);
    public bool Bool([CallerMemberName] string name = "") => Number(name) != 0;

    public void Set(string name, string? value)
    {
        if (schema.Find(name, Kind.Text) is >= 0 and int at)
            texts[at] = value;
    }

    public void Set(string name, double value)
    {
        if (schema.Find(name) is >= 0 and int at && schema.Fields[at].Kind != Kind.Text)
            NumberAt(at) = value;
    }

    public void Set(string name, bool value) => Set(name, value ? 1 : 0);

    // For properties, whose own name is the name.
    protected void Put(string? value, [CallerMemberName] string name = "") => Set(name, value);
    protected void Put(double value, [CallerMemberName] string name = "") => Set(name, value);
    protected void Put(bool value, [CallerMemberName] string name = "") => Set(name, value);

    /// <summary>Takes over every value that the other record has under the same name and of the same kind.</summary>
    public void CopyFrom(KeyedRecord other)
    {
        for (int from = 0; from < other.schema.Fields.Length; from++)
        {
            Field field = other.schema.Fields[from];
            if (schema.Find(field.Name, field.Kind) is >= 0 and int to)
                (texts[to], NumberAt(to)) = (other.texts[from], other.NumberAt(from));
        }
    }

    double Number(string name) => schema.Find(name) is >= 0 and int at ? NumberAt(at) : 0;

    ref double NumberAt(int at) =>
        ref Source?.schema.Find(schema.Fields[at].Name) is >= 0 and int there ? ref Source.numbers[there] : ref numbers[at];

    /// <summary>
    /// Reads a record as the server sends it, an object or a text that holds one. Missing values stay empty and unknown ones are
    /// ignored, but a value of the wrong kind refuses the whole record.
    /// </summary>
    /// <exception cref="JsonException">The record can't be read.</exception>
    public static T Read<T>(JsonElement json) where T : KeyedRecord, new() =>
        json.ValueKind == JsonValueKind.String ? Read<T>(Answer.ReadText(json)!) : ReadObject<T>(json);

    /// <inheritdoc cref="Read{T}(JsonElement)"/>
    public static T Read<T>(string json) where T : KeyedRecord, new()
    {
        using JsonDocument document = JsonDocument.Parse(json);
        return ReadObject<T>(document.RootElement);
    }

    static T ReadObject<T>(JsonElement json) where T : KeyedRecord, new()
    {
        if (json.ValueKind != JsonValueKind.Object)
            throw new JsonException($"{typeof(T).Name} is no object.");
        var record = new T();
        try
        {
            foreach (JsonProperty property in json.EnumerateObject())
                if (record.schema.Find(property.Name) is >= 0 and int at && !record.Take(at, property.Value))
                    throw new JsonException($"{typeof(T).Name} has no readable {property.Name}.");
        }
        catch (InvalidOperationException fault)
        {
            throw new JsonException($"{typeof(T).Name} holds half a character.", fault);
        }
        return record;
    }

    bool Take(int at, JsonElement value)
    {
        switch (schema.Fields[at].Kind, value.ValueKind)
        {
            case (Kind.Text, JsonValueKind.String or JsonValueKind.Null):
                texts[at] = value.GetString();
                return true;
            case (Kind.Int, JsonValueKind.Number) when value.TryGetInt32(out int number):
                numbers[at] = number;
                return true;
            case (Kind.Float, JsonValueKind.Number) when value.TryGetSingle(out float number) && float.IsFinite(number):
                numbers[at] = number;
                return true;
            case (Kind.Bool, JsonValueKind.True or JsonValueKind.False):
                numbers[at] = value.GetBoolean() ? 1 : 0;
                return true;
            default:
                return MayHaveGaps && value.ValueKind == JsonValueKind.Null;
        }
    }

    /// <summary>The record as the server would send it, and as files hold it.</summary>
    public string Write()
    {
        using var buffer = new MemoryStream();
        using (var json = new Utf8JsonWriter(buffer, Plain))
        {
            json.WriteStartObject();
            for (int at = 0; at < schema.Fields.Length; at++)
            {
                json.WritePropertyName(schema.Fields[at].Name);
                switch (schema.Fields[at].Kind)
                {
                    case Kind.Text:
                        json.WriteStringValue(texts[at]);
                        break;
                    case Kind.Bool:
                        json.WriteBooleanValue(NumberAt(at) != 0);
                        break;
                    case Kind.Int:
                        json.WriteNumberValue((int)NumberAt(at));
                        break;
                    case Kind.Float:
                        json.WriteNumberValue((float)NumberAt(at));
                        break;
                }
            }
            json.WriteEndObject();
        }
        return System.Text.Encoding.UTF8.GetString(buffer.GetBuffer(), 0, (int)buffer.Length);
    }
}
