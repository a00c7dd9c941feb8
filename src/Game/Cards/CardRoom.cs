namespace Fortress.Game;

/// <summary>All cards of the game with the two decks, and, on its other half, the super cards.</summary>
public sealed class CardRoom : SceneObject
{
    const float ListTop = 606, MenuTop = 1744;

    readonly Assets assets;
    readonly SceneObject cards;
    readonly SceneObject collection;

    public CardRoom(World world, Server_Card_Scenes connection, ScenesLoadController ways)
    {
        assets = world.Assets;
        CardPageData data = assets.CardPageData;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture("grounds/cards"));
        cards = Add(new SceneObject { Size = Size });
        collection = Add(new SceneObject { Size = Size, Active = false });
        Header = Add(new TopBar());
        Add(new ResourcesValueManager_CardScenes { CardPageData = data, Header = Header });
        Tabs halves = Add(new Tabs(1008, 84, 16, [("cards", Labels.Cards.AllCards), ("superCard", Labels.Cards.SuperCards)], pills: true)
        {
            At = (36, 148),
            Changed = ShowHalf,
        });
        Menu = Add(new Menu(0, ways));

        Grid = cards.Add(new CardGrid(slot => Taps!.Tap(slot)) { At = (0, ListTop), Size = (Stage.CanvasWidth, MenuTop - ListTop) });
        DeckBox decks = cards.Add(new DeckBox(data, card => Taps!.Find(card)) { Y = 256 });
        Taps = cards.Add(new SceneObject { Size = Size }).Add(new Click_Cards { Grid = Grid, CardPageData = data, Info = ShowInfo, Use = Use });
        Add(new Background(Grid, Taps, halves));

        SceneObject pages = Add(new SceneObject());
        InfoPage = pages.Add(new PagePlace(MakeInfoPage));
        NotEnough = pages.Add(new PagePlace(() => new NotEnoughPage(shown, lack, data) { PayWithGems = () => Upgrades!.Upgrade(shown, withGems: true), GoToGems = ways.GoToGems }));
        Decks = Add(new SceneObject()).Add(new DeckEditor { CardPageData = data, Connection = connection, Closed = Taps.Close });
        SuperCards = Add(new SceneObject()).Add(new SuperCards { Assets = assets, Connection = connection });
        Level = new LevelController { CardPageData = data, Header = Header, Source = Grid, Celebrated = Taps.Close };
        Upgrades = Add(new SceneObject()).Add(new UpgradeCardClient { Assets = assets, Connection = connection, Agreed = ClosePages, Refused = ShowInfoAnew, Level = Level });
        Add(new SceneObject { Size = Size }).Add(Level);
        AddSuperCards();

        // The player comes back to the deck that has changed.
        void Use(Card card)
        {
            decks.Show(card.Deck);
            Decks!.Open(card);
        }
    }

    public TopBar Header { get; }
    public Menu Menu { get; }
    public CardGrid Grid { get; }

    /// <summary>The pop-ups of the cards.</summary>
    public Click_Cards Taps { get; }

    /// <summary>Everything about a card.</summary>
    public PagePlace InfoPage { get; }

    /// <summary>What the next level of that card lacks.</summary>
    public PagePlace NotEnough { get; }

    public DeckEditor Decks { get; }
    public UpgradeCardClient Upgrades { get; }
    public LevelController Level { get; }
    public SuperCards SuperCards { get; }

    Card shown = Cards.All[0];
    Lack lack;

    /// <summary>Shows a card that the player has or can find. Starters are nobody's to find.</summary>
    public void ShowInfo(Card card)
    {
        if (assets.CardPageData.LevelOf(card) == 0 && (card.Starter || assets.CardPageData.Text(card.Key) != Card.Unearned))
            return;
        shown = card;
        InfoPage.Open();
    }

    CardInfoPage MakeInfoPage() => new(shown, assets)
    {
        Upgrade = () =>
        {
            if (Upgrades.IsBusy)
                return;
            lack = CardInfoPage.LackOf(shown, assets.CardPageData);
            if (lack == Lack.Nothing)
                Upgrades.Upgrade(shown);
            else
                NotEnough.Open();
        },
        IsBusy = () => Upgrades.IsBusy,
        Closed = Taps.Close,
    };

    /// <summary>What the page said of coins and copies was not what the server thinks.</summary>
    void ShowInfoAnew()
    {
        if (!InfoPage.Shown)
            return;
        InfoPage.Active = false;
        InfoPage.Open();
    }

    void ClosePages()
    {
        NotEnough.Active = false;
        InfoPage.Close();
        Taps.Close();
    }

    public void ShowHalf(int half)
    {
        Taps.Close();
        (cards.Active, collection.Active) = (half == 0, half == 1);
    }

    void AddSuperCards()
    {
        foreach ((int place, RarityRules kind) in Tables.Upgrade.Rarities.Index())
        {
            SuperCardTile tile = collection.Add(new SuperCardTile(kind) { At = (552 - place % 2 * 524, 300 + place / 2 * 660) });
            tile.Clicked = () => SuperCards.Open(kind);
        }
    }

    /// <summary>New players stay with the first rows, and a tap beside all cards closes what is open.</summary>
    sealed class Background(CardGrid grid, Click_Cards taps, Tabs halves) : Component
    {
        protected override void SwitchedOn() => Stage.Hand.Touched += Touch;

        protected override void SwitchedOff() => Stage.Hand.Touched -= Touch;

        protected override void Update()
        {
            grid.Locked = !Server.PassedTutorial;
            halves.Enabled = TapRules.Leads();
        }

        void Touch(Control? touched)
        {
            if (touched is null || touched == grid)
                taps.Close();
        }
    }
}
