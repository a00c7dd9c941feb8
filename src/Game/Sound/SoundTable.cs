using System.Collections.Immutable;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Fortress.Game.Sound;

/// <summary>
/// The sounds of the game by scene ("home", "cards", "shop" and "game"), as they stand in Assets/sounds.json. Those of "everywhere"
/// belong to each scene, and can be layers of others.
/// </summary>
public static class SoundTable
{
    const string Everywhere = "everywhere";

    internal static IReadOnlyDictionary<string, SoundRow[]> Rows => field ??= Read();

    /// <summary>Players come to the rooms of the menu again and again, and shouldn't wait for the same sounds each time.</summary>
    static ImmutableDictionary<string, SoundClip[]> kept = ImmutableDictionary<string, SoundClip[]>.Empty;

    /// <summary>The clips of a scene, in the order of the table. Each is made when it is first needed.</summary>
    /// <param name="music">
    /// The piece whose notes all jingles take, where a scene has several. Such clips are forgotten with whoever holds them.
    /// </param>
    public static SoundClip[] Clips(string scene, string? music = null) =>
        music is null ? ImmutableInterlocked.GetOrAdd(ref kept, scene, New, music) : New(scene, music);

    static SoundClip[] New(string scene, string? music)
    {
        SoundRow[] rows = Rows[scene];
        SoundRow tune = Array.Find(rows, row => row.Clip == music) ?? rows.First(row => row.Key is not null);
        return [.. rows.Concat(Rows[Everywhere]).SelectMany(row => row.Clips(tune))];
    }

    static Dictionary<string, SoundRow[]> Read()
    {
        using FileStream file = File.OpenRead(Path.Combine(AppContext.BaseDirectory, "Assets", "sounds.json"));
        Dictionary<string, SoundRow[]> rows = JsonSerializer.Deserialize(file, SoundTableTypes.Default.DictionaryStringSoundRowArray)!;
        var shared = rows[Everywhere].ToDictionary(row => row.Clip);
        return rows.ToDictionary(scene => scene.Key, scene => Array.ConvertAll(scene.Value, row => row with { Layers = Spread(row.Layers, shared) }));
    }

    /// <summary>Puts the layers of another line in the place of its name.</summary>
    static Layer[]? Spread(Layer[]? layers, Dictionary<string, SoundRow> shared) => layers is null ? null :
    [
        .. layers.SelectMany(layer => layer.Notes is null && shared.TryGetValue(layer.Of, out SoundRow? row)
            ? Spread(row.Layers, shared)!.Select(part => part.Within(layer))
            : [layer]),
    ];
}

[JsonSourceGenerationOptions(PropertyNamingPolicy = JsonKnownNamingPolicy.CamelCase)]
[JsonSerializable(typeof(Dictionary<string, SoundRow[]>))]
sealed partial class SoundTableTypes : JsonSerializerContext;
