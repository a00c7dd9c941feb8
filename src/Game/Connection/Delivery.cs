namespace Fortress.Game;

public enum Outcome
{
    Acknowledged,
    /// <summary>The server was silent for fifteen seconds.</summary>
    NotAcknowledged,
    /// <summary>The connection was lost or closed first.</summary>
    NoConnection,
}

/// <summary>A request on its way. It goes on without whoever asked for it, and ends with its connection.</summary>
public sealed class Delivery : IEnding
{
    /// <summary>How it ended; null while it is under way.</summary>
    public Outcome? Outcome { get; internal set; }

    /// <summary>The server has confirmed it more often than all those of its kind before it were sent. Otherwise that may have been meant for them.</summary>
    public bool HasSurelyArrived { get; internal set; }

    public bool HasEnded => Outcome is not null;
}
