namespace Fortress.Game;

/// <summary>Leads players who lack gems to where there are some, and back to what they wanted as soon as they can pay for it.</summary>
public sealed class WayToGems : Component
{
    public required Purse Purse { get; init; }
    public required ShopRoom Room { get; init; }

    PagePlace page = null!;
    (int Price, Action Show)? wish;
    Action? leave;

    /// <summary>Says that the gems don't pay for something, and asks whether the player wants to see where there are more.</summary>
    /// <param name="show">Shows what the player wanted.</param>
    /// <param name="leave">Closes that, if it is still open and the player wants to go.</param>
    public void Open(int price, Action show, Action? leave = null)
    {
        wish = (price, show);
        this.leave = leave;
        page.Open();
    }

    /// <summary>The player has got gems, and has seen them.</summary>
    public void GoBack()
    {
        if (wish is not (int price, Action show) || !Purse.Holds(gems: price))
            return;
        wish = null;
        show();
    }

    protected override void Created() => page = Object.Add(new PagePlace(() => new GemsShortPage(wish!.Value.Price, Purse.gem) { Go = Go }));

    void Go()
    {
        page.Close();
        leave?.Invoke();
        Room.ShowGems();
    }
}
