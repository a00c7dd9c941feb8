namespace Fortress.Game;

/// <summary>
/// Lets cards rise. The server has its say first: then coins, gems and copies go, the card grows, and the player sees it happen. One
/// card rises at a time, and what it costs is settled by the tap.
/// </summary>
public sealed class UpgradeCardClient : Component
{
    public required Assets Assets { get; init; }
    public required Server_Card_Scenes Connection { get; init; }

    /// <summary>The new values, shown one after the other.</summary>
    public PagePlace UPpage { get; private set; } = null!;

    /// <summary>Says that a card could not rise.</summary>
    public PagePlace Upgrade_Error { get; private set; } = null!;

    /// <summary>Called when the server has agreed.</summary>
    public required Action Agreed { get; init; }

    /// <summary>Called when it has not.</summary>
    public required Action Refused { get; init; }

    /// <summary>Counts what the player gains by it.</summary>
    public required LevelController Level { get; init; }

    Rise rise = null!;

    protected override void Created()
    {
        UPpage = Object.Add(new PagePlace(() => new LevelUpPage(rise) { Closed = Level.ShowGain }));
        Upgrade_Error = Object.Add(new PagePlace(() => new MessagePage(Messages.Cards.Upgrade_Error)));
    }

    /// <summary>A card is on its way to the next level.</summary>
    public bool IsBusy { get; private set; }

    public void Upgrade(Card card, bool withGems = false)
    {
        CardPageData collection = Assets.CardPageData;
        if (IsBusy)
            return;
        if (collection.LevelOf(card) is 0 or Levels.Highest)
        {
            Console.WriteLine($"ERROR : Upgrade {card.MessageName} Card Client - Invalid Value String");
            return;
        }
        int price = Levels.Coins(collection.LevelOf(card) + 1), gems = withGems ? Levels.GemsFor(price, collection.coin) : 0;
        Lack lack = collection.LackOf(card);
        if ((lack == Lack.Nothing || lack == Lack.Coins && withGems) && collection.gem >= gems)
            Run(Upgrade(card, price, gems));
    }

    IEnumerable<Wait> Upgrade(Card card, int price, int gems)
    {
        IsBusy = true;
        rise = Rise.Of(card, Assets);
        Change change = Connection.Upgrade(card, withGems: gems > 0);
        yield return Wait.For(change);
        IsBusy = false;
        // Where the server has told of all cards meanwhile, this one may have risen already.
        if (Assets.CardPageData.LevelOf(card) < rise.Level)
        {
            if (!change.IsDone)
            {
                Refused();
                Upgrade_Error.Active = change.IsKnown && !ConnectionManager.Error_NotConnectin;
                yield break;
            }
            Assets.Purse.Pay(price, gems);
            Assets.CardPageData.Raise(card);
            Level.Gain(Levels.Experience(rise.Level));
        }
        Agreed();
        UPpage.Open();
    }
}
