namespace Fortress.Game;

/// <summary>
/// Something that the player changes and the server has to change too. It ends with the server's word; or without, and then the server
/// has been asked how all cards are.
/// </summary>
public sealed class Change : IEnding
{
    /// <summary>The server has done its part.</summary>
    public bool IsDone { get; internal set; }

    public bool HasEnded { get; internal set; }
}
