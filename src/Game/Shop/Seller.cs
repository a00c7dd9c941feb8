namespace Fortress.Game;

/// <summary>Sells one kind of thing: opens its pages above the shop, and goes to the till with the player.</summary>
public abstract class Seller : Component
{
    public required Assets Assets { get; init; }
    public required ShopRoom Room { get; init; }
    public required Till Till { get; init; }

    /// <summary>Where players go who lack gems.</summary>
    public required WayToGems WayToGems { get; init; }

    protected Purse Purse => Assets.Purse;

    protected PagePlace AddPage(Func<Page> make) => Object.Add(new PagePlace(make));
}
