namespace Fortress.Game;

/// <summary>Has one kind of thing, one at a time: opens its pages above the shop, and goes to the till with the player.</summary>
public abstract class Seller : Component
{
    public required Till Till { get; init; }

    protected Assets Assets => Till.Assets;
    protected ShopRoom Room => Till.Room;
    protected Purse Purse => Assets.Purse;

    /// <summary>What was ordered last.</summary>
    Errand? ordered;

    bool isAsking;

    protected bool IsBusy => isAsking || ordered is { HasEnded: false };

    protected PagePlace AddPage(Func<Page> make) => Object.Add(new PagePlace(make));

    /// <inheritdoc cref="Till.AskFirst"/>
    protected void AskFirst(string name, Action settle)
    {
        isAsking = true;
        Till.AskFirst(name, () =>
        {
            isAsking = false;
            settle();
        });
    }

    /// <inheritdoc cref="Till.Serve"/>
    protected Errand Ask(Errand errand, Message? refusal = null) => ordered = Till.Serve(errand, refusal);

    /// <summary>The button of a page that sells something for gems. Whoever has too few is led to more, and back.</summary>
    /// <param name="show">Opens the page again.</param>
    protected void BuyFrom(PagePlace page, int gems, Action show, Action sell)
    {
        if (IsBusy)
            page.Find(nameof(BuyButton))?.Shake();
        else if (Till.WayToGems.CanPay(gems, page.Close, show))
        {
            page.Close();
            sell();
        }
    }

    /// <summary>Coins and gems that the player has got already aren't counted before they have flown to the purse.</summary>
    protected void HoldBack(int coins = 0, int gems = 0)
    {
        Assets.MainData.CoinRW += coins;
        Assets.MainData.GemRW += gems;
    }

    /// <summary>Lets those fly that were held back.</summary>
    /// <param name="from">The middle of the page, when it isn't given.</param>
    protected IEnumerable<Wait> Fly(int coins = 0, int gems = 0, SceneObject? from = null)
    {
        Room.Receive(coins > 0 ? "coin" : "gem", coins + gems, from);
        yield return Seconds(ShopRoom.Flying);
        HoldBack(-coins, -gems);
    }
}
