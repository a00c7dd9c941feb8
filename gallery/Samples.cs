using System.Globalization;
using System.Reflection;

namespace Fortress.Gallery;

/// <summary>All samples by their names, and the way onto a stage.</summary>
public static class Samples
{
    static readonly Type[] All =
        [.. typeof(Sample).Assembly.GetTypes().Where(type => type.IsSealed && type.IsSubclassOf(typeof(Sample))).OrderBy(type => type.Name)];

    /// <summary>What a sample keeps must not take the place of the player's own files.</summary>
    public static string Folder { get; } = Path.Combine(Path.GetTempPath(), "fortress-gallery");

    public static IEnumerable<string> Names => All.Select(type => type.Name);

    /// <summary>The names, each with what else the sample takes.</summary>
    public static IEnumerable<string> Calls => All.Select(type =>
        string.Join(' ', [type.Name, .. MakerOf(type).GetParameters().Select(value => $"[{value.Name}]")]));

    /// <summary>How to make the sample of this name; null where there is none.</summary>
    public static Func<Sample>? Find(string name, params string[] values)
    {
        if (Array.Find(All, type => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase)) is not { } type)
            return null;
        object?[] all = [.. MakerOf(type).GetParameters().Select((value, place) => place < values.Length
            ? Convert.ChangeType(values[place], value.ParameterType, CultureInfo.InvariantCulture)
            : value.DefaultValue)];
        return () => (Sample)MakerOf(type).Invoke(all);
    }

    /// <summary>Brings a sample onto an empty stage. Where the game would leave it for another scene, it begins anew.</summary>
    public static void Show(Func<Sample> make, Stage stage)
    {
        World world = Furnish(stage);
        foreach (string place in (string[])[Scenes.Home, Scenes.Cards, Scenes.Shop, Scenes.Game])
            stage.Scenes[place] = () => make().In(world);
        stage.Load(Scenes.Home);
    }

    /// <summary>Gives a stage what all samples need: a connection to a server that says what they answer.</summary>
    public static World Furnish(Stage stage)
    {
        var world = new World(Settings.Read(["--Server_URL", "http://localhost", "--DataFolder", Folder])) { Lines = (_, _) => new Prompter(stage) };
        world.Connect(stage);
        // What the connection does first must not touch what the sample lays out.
        while (!TimeManager.IsKnown)
            stage.Frame(.02f);
        return world;
    }

    static ConstructorInfo MakerOf(Type type) => type.GetConstructors()[0];
}
