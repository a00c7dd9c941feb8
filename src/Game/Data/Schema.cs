using System.Collections.Concurrent;
using System.Reflection;

namespace Fortress.Game;

public enum Kind { Text, Int, Float, Bool }

/// <summary>The name and the kind of one value, and what it holds in a new record.</summary>
public readonly record struct Field(string Name, Kind Kind, string? FirstText = null, double FirstNumber = 0)
{
    public static Field Text(string name, string? first = null) => new(name, Kind.Text, first);
    public static Field Int(string name, int first = 0) => new(name, Kind.Int, null, first);
    public static Field Float(string name, float first = 0) => new(name, Kind.Float, null, first);
    public static Field Bool(string name) => new(name, Kind.Bool);
}

/// <summary>What values a kind of record has. Found out once, when the first such record is made.</summary>
sealed class Schema
{
    static readonly ConcurrentDictionary<Type, Schema> Known = [];

    readonly Dictionary<string, int> places = [];

    Schema(KeyedRecord record)
    {
        Fields = [.. Properties(record.GetType()), .. record.Families()];
        FirstTexts = [.. Fields.Select(field => field.FirstText)];
        FirstNumbers = [.. Fields.Select(field => field.FirstNumber)];
        for (int at = 0; at < Fields.Length; at++)
            places.Add(Fields[at].Name, at);
    }

    public Field[] Fields { get; }
    public string?[] FirstTexts { get; }
    public double[] FirstNumbers { get; }

    public static Schema Of(KeyedRecord record) =>
        Known.GetOrAdd(record.GetType(), static (_, first) => new Schema(first), record);

    /// <summary>The place of a value, -1 if there is none of that name.</summary>
    public int Find(string name) => places.TryGetValue(name, out int at) ? at : -1;

    public int Find(string name, Kind kind) => Find(name) is >= 0 and int at && Fields[at].Kind == kind ? at : -1;

    /// <summary>Properties that can be set hold the record's single values; the others only help to read it.</summary>
    static IEnumerable<Field> Properties(Type type) =>
        from property in type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
        where property.CanWrite && property.GetIndexParameters().Length == 0
        select new Field(property.Name, KindOf(property.PropertyType));

    static Kind KindOf(Type type) =>
        type == typeof(string) ? Kind.Text
        : type == typeof(int) ? Kind.Int
        : type == typeof(float) ? Kind.Float
        : type == typeof(bool) ? Kind.Bool
        : throw new NotSupportedException($"Records hold no {type.Name}.");
}
