namespace Fortress.Game;

/// <summary>Leads players who lack gems to where there are some, and back to what they wanted as soon as they can pay for it.</summary>
public sealed class WayToGems : Component
{
    public required Purse Purse { get; init; }
    public required ShopRoom Room { get; init; }

    PagePlace page = null!;
    int price;
    Action show = null!, leave = null!;

    /// <summary>The player has gone for gems. Who said "later" is not called back.</summary>
    bool isAway;

    /// <summary>Says that the gems don't pay for something, and asks whether the player wants to see where there are more.</summary>
    /// <param name="show">Shows what the player wanted.</param>
    /// <param name="leave">Closes that when the player goes.</param>
    public void Open(int price, Action show, Action leave)
    {
        (this.price, this.show, this.leave, isAway) = (price, show, leave, false);
        page.Open();
    }

    /// <summary>The player has got gems, and has seen them.</summary>
    public void GoBack()
    {
        if (!isAway || !Purse.Holds(gems: price))
            return;
        isAway = false;
        show();
    }

    protected override void Created() => page = Object.Add(new PagePlace(() => new GemsShortPage(price, Purse.gem) { Go = Go }));

    void Go()
    {
        isAway = true;
        page.Close();
        leave();
        Room.ShowGems();
    }
}
