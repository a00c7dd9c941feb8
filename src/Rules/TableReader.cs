/*
 * Builds an instance of a requested type from a parsed JSON element by reflection. Read chooses
 * the way by type, and ReadArray, ReadDictionary and ReadRecord call it again for whatever lies
 * inside, so nested records and lists need no code of their own. What a record type takes is
 * worked out once, in a Shape, and kept for the life of the reader. A name that the record doesn't
 * know, or a missing parameter without a default, throws.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Fortress.Rules;

/// <summary>Makes records out of a table: a record takes the values named like its parameters and properties, and there are no others.</summary>
/// <remarks>The serializer could do this too, but takes three times as long to warm up, on the way to the first frame.</remarks>
sealed class TableReader
{
    /// <summary>
    /// The open generic method: ReadArray closes it over an element type that is known only at run
    /// time.
    /// </summary>
    static readonly MethodInfo Immutable =
        typeof(ImmutableCollectionsMarshal).GetMethod(nameof(ImmutableCollectionsMarshal.AsImmutableArray))!;

    readonly Dictionary<Type, Shape> shapes = [];

    public object? Read(JsonElement json, Type type)
    {
        if (type == typeof(string))
            return json.GetString();
        if (type == typeof(int))
            return json.GetInt32();
        if (type == typeof(bool))
            return json.GetBoolean();
        if (type.IsEnum)
            return Enum.Parse(type, json.GetString()!);
        if (!type.IsGenericType)
            return ReadRecord(json, type);
        // Two type arguments mean a dictionary, and a single one means an immutable array of that
        // type.
        return type.GetGenericArguments() is [Type key, Type value]
            ? ReadDictionary(json, type, key, value)
            : ReadArray(json, type.GetGenericArguments()[0]);
    }

    object? ReadArray(JsonElement json, Type of)
    {
        var array = Array.CreateInstance(of, json.GetArrayLength());
        for (int at = 0; at < array.Length; at++)
            array.SetValue(Read(json[at], of), at);
        // Wraps the array without copying it, which works because nothing else keeps a reference
        // to it.
        return Immutable.MakeGenericMethod(of).Invoke(null, [array]);
    }

    IDictionary ReadDictionary(JsonElement json, Type type, Type key, Type value)
    {
        // Needs a type with a parameterless constructor. Add throws if a key comes twice.
        var dictionary = (IDictionary)Activator.CreateInstance(type)!;
        foreach (JsonProperty entry in json.EnumerateObject())
            dictionary.Add(key.IsEnum ? Enum.Parse(key, entry.Name) : entry.Name, Read(entry.Value, value));
        return dictionary;
    }

    object ReadRecord(JsonElement json, Type type)
    {
        if (!shapes.TryGetValue(type, out Shape? shape))
            shapes.Add(type, shape = new Shape(type));
        // Each name taken lowers this by one. If the table gives "name" and "cups" but the record
        // knows only "name", 2 falls to 1 and the check at the end throws.
        int unread = json.GetPropertyCount();
        object record = shape.Constructor.Invoke([.. shape.Parameters.Select(parameter =>
            Take(parameter.Name) is JsonElement value ? Read(value, parameter.Info.ParameterType)
            : parameter.Info.HasDefaultValue ? parameter.Info.DefaultValue
            : throw new InvalidDataException($"A {type.Name} lacks \"{parameter.Name}\"."))]);
        foreach ((string name, PropertyInfo property) in shape.Properties)
            if (Take(name) is JsonElement value)
                property.SetValue(record, Read(value, property.PropertyType));
        return unread == 0 ? record : throw new InvalidDataException($"A {type.Name} takes only some of {json}.");

        JsonElement? Take(string name)
        {
            if (!json.TryGetProperty(name, out JsonElement value))
                return null;
            unread--;
            return value;
        }
    }

    /// <summary>What a kind of record wants to know, under the names that the tables use.</summary>
    sealed class Shape
    {
        public readonly ConstructorInfo Constructor;
        public readonly (string Name, ParameterInfo Info)[] Parameters;
        public readonly (string Name, PropertyInfo Info)[] Properties;

        public Shape(Type type)
        {
            Constructor = type.GetConstructors()[0];
            Parameters = [.. Constructor.GetParameters().Select(parameter => (InTable(parameter.Name!), parameter))];
            // A positional record has a writable property for each parameter. Those are left out,
            // or Take would count the same name twice and the count would fall below 0.
            Properties = [.. from property in type.GetProperties()
                             let name = InTable(property.Name)
                             where property.CanWrite && Parameters.All(parameter => parameter.Name != name)
                             select (name, property)];
        }

        /// <summary>
        /// Only the first letter changes: "RewardName" is "rewardName" in a table.
        /// </summary>
        static string InTable(string name) => char.ToLowerInvariant(name[0]) + name[1..];
    }
}
