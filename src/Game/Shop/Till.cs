namespace Fortress.Game;

/// <summary>Where the player gets all that the shop has. Whatever doesn't come is told here.</summary>
public sealed class Till : Component
{
    public required Assets Assets { get; init; }
    public required ShopRoom Room { get; init; }
    public required Server_Shop_Scenes Connection { get; init; }

    /// <summary>Where players go who lack gems.</summary>
    public required WayToGems WayToGems { get; init; }

    /// <summary>What waits for the server to tell how things stand.</summary>
    readonly List<string> unsettled = [];

    PagePlace refusal = null!;
    Message told = Messages.Shop.Purchase_Error;

    /// <summary>Whether a page lies above the shelves.</summary>
    public bool HasOpenPage => Object.Parent!.Children.Any(counter => counter.Children.Any(page => page.Active));

    /// <summary>Whether the server is still asked how things stand, for something that the player wants.</summary>
    public bool IsAsking => unsettled.Count > 0;

    /// <summary>Whether the thing of this name is on its way.</summary>
    public bool IsAwaited(string name) => unsettled.Contains(name) || Connection.Errands.Has(name);

    /// <summary>Settles something by how things stand now: the player may have changed them on another machine.</summary>
    /// <param name="name">Of what the player wants.</param>
    public void AskFirst(string name, Action settle)
    {
        unsettled.Add(name);
        Run(FindOut());

        IEnumerable<Wait> FindOut()
        {
            // What is told in the middle of a purchase may be older than that.
            yield return Wait.Until(() => unsettled[0] == name && Connection.Errands.AreTold);
            if (!Connection.HasJustTold)
                Connection.HowThingsStand.Ask();
            yield return Connection.UntilTold;
            unsettled.Remove(name);
            settle();
        }
    }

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
