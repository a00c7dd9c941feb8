namespace Fortress.Game;

/// <summary>A record that arrives as the answer of an event.</summary>
public abstract class Reply : KeyedRecord
{
    /// <summary>A record with the id of the one already held is the same answer once more.</summary>
    public string? Response_ID { get => Text(); set => Put(value); }
}
