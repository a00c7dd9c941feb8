namespace Fortress.Engine;

/// <summary>This system can't show a window. The message says why and what helps.</summary>
public sealed class NoWindowException() : Exception(
    $"No window can be opened: {SDL_GetError()}{Environment.NewLine}{DesktopLibraries.Advice() ?? "Start the game on a desktop."}");
