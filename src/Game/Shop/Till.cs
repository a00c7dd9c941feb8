namespace Fortress.Game;

/// <summary>Where the player gets all that the shop has. Whatever doesn't come is told here.</summary>
public sealed class Till : Component
{
    public required Assets Assets { get; init; }
    public required ShopRoom Room { get; init; }
    public required Server_Shop_Scenes Connection { get; init; }

    /// <summary>Where players go who lack gems.</summary>
    public required WayToGems WayToGems { get; init; }

    PagePlace refusal = null!;
    Message told = Messages.Shop.Purchase_Error;

    /// <summary>Whether a page lies above the shelves.</summary>
    public bool HasOpenPage => Object.Parent!.Children.Any(counter => counter.Children.Any(page => page.Active));

    /// <summary>Whether the thing of this name is on its way.</summary>
    public bool IsAwaited(string name) => Connection.Errands.Has(name);

    /// <param name="refusal">Says that nothing has come of it.</param>
    public Errand Serve(Errand errand, Message? refusal = null)
    {
        Run(Tell(Connection.Errands.Run(errand), refusal ?? Messages.Shop.Purchase_Error));
        return errand;
    }

    protected override void Created() => refusal = Object.Add(new PagePlace(() => new MessagePage(told)));

    IEnumerable<Wait> Tell(Errand errand, Message message)
    {
        yield return Wait.For(errand);
        if (errand.IsMade)
            yield break;
        told = message;
        refusal.Open();
    }
}
