namespace Fortress.Game;

/// <summary>Something that is bought, as it was offered when the player tapped.</summary>
/// <param name="Request">Asks the server for it.</param>
/// <param name="Name">By which the server knows it.</param>
/// <param name="Answer">The event by which the server agrees.</param>
public sealed record Sale(Request Request, string Name, string Answer)
{
    /// <summary>What it costs.</summary>
    public int Coins { get; init; }

    /// <inheritdoc cref="Coins"/>
    public int Gems { get; init; }

    /// <summary>How much the player has of what is bought. It is more as soon as the server has told of the purchase.</summary>
    public required Func<int> Held { get; init; }

    /// <summary>Gives it to the player.</summary>
    public required Action Give { get; init; }

    /// <summary>Says that nothing has come of it.</summary>
    public Message Refusal { get; init; } = Messages.Shop.Purchase_Error;
}

/// <summary>A sale on its way. It ends when it is known what the server has made of it.</summary>
public sealed class Purchase(Sale sale) : IEnding
{
    public Sale Sale => sale;

    /// <summary>The player has it and has paid for it. If not, nothing has changed.</summary>
    public bool IsMade { get; internal set; }

    public bool HasEnded { get; internal set; }

    /// <summary>What the server has said to it; null as long as it hasn't.</summary>
    internal bool? Word { get; set; }
}
