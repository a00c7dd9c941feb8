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

    /// <summary>Whether it is known what became of it: the server has given its word, or told how all cards are since.</summary>
    public bool IsKnown { get; internal set; }

    /// <summary>Called when the server has done it after all, though the cards had told otherwise by the time it ended.</summary>
    public Action? DoneLate { get; set; }
}
