namespace Fortress.Game;

/// <summary>What a <see cref="Link"/> talks through: a socket, or the server itself where both play in one process.</summary>
public interface ILine
{
    /// <summary>The event with which a server turns the game away, and says why.</summary>
    const string Refused = "connect_error";

    bool IsConnected { get; }

    // All three may be raised on any thread.
    event Action? Connected;
    event Action? Disconnected;
    /// <summary>The name of an event, and the JSON array that it came in.</summary>
    event Action<string, string>? Heard;

    /// <summary>Begins to connect; <see cref="Connected"/> tells when it is done.</summary>
    void Open();

    /// <summary>Sends an event with a bare text. Nothing that is sent counts before it is confirmed, so it never fails.</summary>
    void Say(string name, string text);

    /// <summary>Closes it for good.</summary>
    Task Close();
}
