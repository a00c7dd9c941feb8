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

    /// <summary>Called when the card isn't what its page says.</summary>
    public required Action ShowAnew { get; init; }

    /// <summary>Counts what the player gains by it.</summary>
    public required LevelController Level { get; init; }

    Rise rise = null!;
    Errand? upgrade;

    protected override void Created()
    {
        UPpage = Object.Add(new PagePlace(() => new LevelUpPage(rise) { Closed = Level.ShowGain }));
        Upgrade_Error = Object.Add(new PagePlace(() => new MessagePage(Messages.Cards.Upgrade_Error)));
    }

    /// <summary>A card is on its way to the next level.</summary>
    public bool IsBusy => upgrade is { HasEnded: false };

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
        int price = Levels.Coins(collection.LevelOf(card) + 1), gems = withGems ? collection.GemsFor(card) : 0;
        Lack lack = collection.LackOf(card);
        if ((lack == Lack.Nothing || lack == Lack.Coins && withGems) && collection.gem >= gems)
            Run(Upgrade(card, Math.Min(price, collection.coin), gems));
    }

    IEnumerable<Wait> Upgrade(Card card, int coins, int gems)
    {
        CardPageData collection = Assets.CardPageData;
        Rise wanted = rise = Rise.Of(card, Assets);
        Errand errand = upgrade = Connection.Errands.Run(new Errand
        {
            Request = gems > 0 ? Server_Card_Scenes.UpgradeForGems : Server_Card_Scenes.UpgradeForCoins,
            Values = [card.BaseId],
            Answer = Server_Card_Scenes.Upgraded,
            Question = Connection.HowThingsStand,
            Held = () => collection.LevelOf(card),
            Coins = coins,
            Gems = gems,
            Give = () =>
            {
                // A server may have told of the card before it agrees.
                if (collection.LevelOf(card) < wanted.Level)
                    collection.Raise(card);
                Level.Gain(Levels.Experience(wanted.Level));
            },
            Made = () =>
            {
                if (IsBusy)
                    return;
                // The player has been told of a failure already.
                ShowAnew();
                Level.ShowGain();
            },
        });
        yield return Wait.For(errand);
        if (errand.IsMade)
        {
            Agreed();
            // The card before this one may have brought the player to a new level meanwhile.
            yield return Wait.Until(() => !Level.UPLevelPage.Active);
            UPpage.Open();
        }
        else
        {
            ShowAnew();
            Upgrade_Error.Open();
        }
    }
}
