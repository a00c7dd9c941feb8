using System.Runtime.CompilerServices;
using System.Text.Json;

namespace Fortress.Painter.Drawing;

/// <summary>Finds files from the place of this source file, wherever the program is started.</summary>
public static class Folder
{
    static readonly string Project = Path.GetFullPath(Path.Combine(Path.GetDirectoryName(ThisFile())!, ".."));

    /// <summary>Icons, looks and the logo, which only the painter reads.</summary>
    public static string Own(string name) => Path.Combine(Project, "Assets", name);

    /// <summary>What the game brings along: its fonts, and the finished pictures.</summary>
    public static string Game(string name) => Path.Combine(Project, "../Game/Assets", name);

    /// <summary>Sheets and screens to look at, which nobody keeps.</summary>
    public static string Artifacts(string name) => Path.Combine(Project, "../../artifacts/painter", name);

    /// <inheritdoc cref="Own"/>
    public static JsonElement OwnTable(string name) => JsonDocument.Parse(File.ReadAllText(Own(name))).RootElement;

    /// <summary>The text of a property.</summary>
    public static string Text(this JsonElement element, string property) => element.GetProperty(property).GetString()!;

    static string ThisFile([CallerFilePath] string path = "") => path;
}
