using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Fortress.Gallery.Reload))]

namespace Fortress.Gallery;

/// <summary>Under "dotnet watch", a changed line of code begins the sample anew in the open window.</summary>
static class Reload
{
    internal static Stage? Stage;

    internal static void UpdateApplication(Type[]? _) => Stage?.Post(() => Stage.Load(Scenes.Home));
}
