namespace Fortress.Engine;

/// <summary>This system can't show the game. The message says why and what helps.</summary>
public sealed class NoWindowException(string reason) : Exception(
    $"{reason}{Environment.NewLine}{DesktopLibraries.Advice() ?? "Start the game on a desktop."}")
{
    public NoWindowException() : this($"No window can be opened: {SDL_GetError()}") { }
}
