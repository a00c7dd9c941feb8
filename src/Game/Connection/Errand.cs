namespace Fortress.Game;

/// <summary>
/// Something that the player wants of the server: to buy it, to claim it, to change it. It says how the server is asked, and where it tells
/// what has become of it; <see cref="Errands"/> sees to all else. It ends when that is known.
/// </summary>
public sealed class Errand : IEnding
{
    /// <summary>Asks the server for it.</summary>
    public required Request Request { get; init; }

    /// <summary>The values of the request that the client doesn't know by itself.</summary>
    public object?[] Values { get; init; } = [];

    /// <summary>
    /// The event by which the server agrees to it. Null where it says nothing: since a refusal comes without a word too, its records have to
    /// show the thing then.
    /// </summary>
    public string? Answer { get; init; }

    /// <summary>It is the player's as soon as the server has heard of it. Not every server keeps books of what it gives away.</summary>
    public bool IsGift { get; init; }

    /// <summary>Finds out without a word how things stand.</summary>
    public required Question Question { get; init; }

    /// <summary>How much the player has of it by the server's records. It is more once they tell of it.</summary>
    public required Func<int> Held { get; init; }

    /// <summary>What it costs.</summary>
    public int Coins { get; init; }

    /// <inheritdoc cref="Coins"/>
    public int Gems { get; init; }

    /// <summary>Gives it to the player. This and the price are left out where the server has told of the purse since: they are in there.</summary>
    public Action Give { get; init; } = () => { };

    /// <summary>Called once the server has done it, even if that is heard only after the end.</summary>
    public Action Made { get; init; } = () => { };

    /// <summary>Called at the end if the server hasn't done it: takes back what the player has seen of it already.</summary>
    public Action Unmade { get; init; } = () => { };

    /// <summary>The server has done it. If not, nothing has changed.</summary>
    public bool IsMade { get; internal set; }

    public bool HasEnded { get; internal set; }

    /// <summary>What the server has said to it; null as long as it hasn't.</summary>
    internal bool? Word { get; set; }

    /// <summary>Whether it has told how things stand when it was asked last; null as long as it wasn't.</summary>
    internal bool? IsKnown { get; set; }

    /// <summary>How much was held when the server was asked.</summary>
    internal int HeldBefore { get; set; }

    /// <summary>What the server had told of the purse when it hadn't done this yet.</summary>
    internal KeyedRecord? PurseBefore { get; set; }

    /// <summary>When its word won't come any more.</summary>
    internal double Forgotten { get; set; }

    internal bool IsSameAs(Errand other) => Request == other.Request && Values.SequenceEqual(other.Values);
}

/// <summary>A way to learn how things stand.</summary>
/// <param name="Ask">Asks the server.</param>
/// <param name="Told">What it has told last. That is another one after each answer.</param>
public sealed record Question(Action Ask, Func<object?> Told)
{
    /// <summary>It asks for the thing itself once more. Nobody does so who has it: other servers may give it twice.</summary>
    public bool AsksForIt { get; init; }
}
