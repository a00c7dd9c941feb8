using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fortress.Game.Sound;

/// <summary>The sounds of the game by scene ("home", "cards", "shop" and "game"), as they stand in Assets/sounds.json.</summary>
public static class SoundTable
{
    internal static IReadOnlyDictionary<string, SoundRow[]> Rows => field ??= Read();

    /// <summary>
    /// New clips for a scene, in the order of the table. Each is made when it is first needed, and forgotten with whoever holds it.
    /// </summary>
    public static IEnumerable<SoundClip> Clips(string scene) => Rows[scene].SelectMany(row => row.Clips());

    static Dictionary<string, SoundRow[]> Read()
    {
        using FileStream file = File.OpenRead(Path.Combine(AppContext.BaseDirectory, "Assets", "sounds.json"));
        return JsonSerializer.Deserialize(file, SoundTableTypes.Default.DictionaryStringSoundRowArray)!;
    }
}

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase)]
[JsonSerializable(typeof(Dictionary<string, SoundRow[]>))]
sealed partial class SoundTableTypes : JsonSerializerContext;
