namespace Fortress.Game;

/// <summary>What a page asks the server for each time it opens, and again when the player wishes, because no answer has come.</summary>
/// <param name="Ask">Raises the flag for it.</param>
/// <param name="Requests">All that are sent for it, one after the other.</param>
public sealed record Inquiry(Action Ask, params Request[] Requests)
{
    /// <summary>Whether an answer may still come.</summary>
    public bool IsUnderWay => Server.Instance is { } server && Requests.Any(server.Expects);
}
