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

    /// <summary>The button of a page that sells something for gems. Whoever has too few is led to more, and back.</summary>
    /// <param name="show">Opens the page again.</param>
    protected void BuyFrom(PagePlace page, Request request, int gems, Action show, IEnumerable<Wait> sale)
    {
        if (Till.IsBuying(request))
            page.Find(nameof(BuyButton))?.Shake();
        else if (!Purse.Holds(gems: gems))
            WayToGems.Open(gems, show, page.Close);
        else
        {
            page.Close();
            Run(sale);
        }
    }
}
