namespace Fortress.Game;

/// <summary>Leads players who lack gems to where there are some, and back to what they wanted as soon as they can pay for it.</summary>
public sealed class WayToGems : Component
{
    /// <summary>How many gems the player has come to the shop for, and from which room; null for whoever only looks around.</summary>
    public static (int Gems, string Room)? Wanted;

    public required Purse Purse { get; init; }

    /// <summary>Shows the packs of gems, to somebody who needs so many.</summary>
    public required Action<int> Go { get; init; }

    /// <summary>Says that there are too few.</summary>
    public PagePlace GoToShop_Page { get; private set; } = null!;

    int price;
    Action? leave, show;

    /// <summary>The player has gone for gems. Who said "later" is not called back.</summary>
    bool isAway;

    /// <summary>Whether the gems pay for something. If not, the player is told, and asked whether to go for more.</summary>
    /// <param name="leave">Closes what the player wanted, when the player goes.</param>
    /// <param name="show">Shows it again.</param>
    public bool CanPay(int price, Action? leave = null, Action? show = null)
    {
        if (Purse.Holds(gems: price))
            return true;
        (this.price, this.leave, this.show, isAway) = (price, leave, show, false);
        GoToShop_Page.Open();
        return false;
    }

    /// <summary>The player is already where the gems are, and came for so many.</summary>
    /// <param name="show">Leads back.</param>
    public void ComeFor(int price, Action show) => (this.price, this.show, isAway) = (price, show, true);

    /// <summary>The player has got gems, and has seen them.</summary>
    public void GoBack()
    {
        if (!isAway || !Purse.Holds(gems: price))
            return;
        isAway = false;
        show?.Invoke();
    }

    protected override void Created() => GoToShop_Page = Object.Add(new PagePlace(() => new GemsShortPage(price, Purse.gem) { Go = Leave }));

    void Leave()
    {
        isAway = true;
        GoToShop_Page.Close();
        leave?.Invoke();
        Go(price);
    }
}
