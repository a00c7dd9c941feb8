namespace Fortress.Game;

/// <summary>All cards of the game with the two decks, and, behind its other tabs, everything else that players collect.</summary>
public sealed class CardRoom : SceneObject
{
    const float ListTop = 606, MenuTop = 1744;

    static readonly (string Icon, string Title)[] Parts =
    [
        ("cards", Labels.Cards.AllCards), ("cardCover", Labels.Cards.CardCovers), ("superCard", Labels.Cards.SuperCard),
        ("flags", Labels.Cards.Flags), ("flagSticker", Labels.Cards.FlagStickers), ("badges", Labels.Cards.Badges),
    ];

    readonly Assets assets;
    readonly SceneObject cards;
    readonly CollectionParts collection;
    readonly WayToGems wayToGems;

    public CardRoom(World world, Server_Card_Scenes connection, ScenesLoadController ways)
    {
        assets = world.Assets;
        CardPageData data = assets.CardPageData;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Picture("grounds/cards"));
        cards = Add(new SceneObject { Size = Size });
        Tabs = new Tabs(Width - 16, 108, 6, Parts, tall: true) { At = (8, 130), Changed = Show };
        var news = new BadgeNews(world.Settings.DataFolder) { Dot = Tabs.News(5) };
        Choices = new UseButton_CustomizePage { Connection = connection };
        collection = Add(new CollectionParts(Choices, kind => SuperCards!.Open(kind), news));
        Header = Add(new TopBar());
        Add(new ResourcesValueManager_CardScenes { CardPageData = data, Header = Header });
        Add(Tabs).Add(news);
        Menu = Add(new Menu(0, ways));

        Grid = cards.Add(new CardGrid(slot => Taps!.Tap(slot)) { At = (0, ListTop), Size = (Stage.CanvasWidth, MenuTop - ListTop) });
        DeckBox decks = cards.Add(new DeckBox(data, card => Taps!.Find(card)) { Y = 256 });
        Taps = cards.Add(new SceneObject { Size = Size }).Add(new Click_Cards { Grid = Grid, CardPageData = data, Info = ShowInfo, Use = Use });
        Add(new Background(Grid, Taps, Tabs));
        if (ways.Scenes_LoadingPage is SceneObject leaving)
            Add(leaving);

        SceneObject pages = Add(new SceneObject());
        InfoPage = pages.Add(new PagePlace(MakeInfoPage));
        NotEnough = pages.Add(new PagePlace(() => new NotEnoughPage(shown, lack, data) { PayWithGems = PayWithGems }));
        wayToGems = pages.Add(new SceneObject()).Add(new WayToGems { Purse = assets.Purse, Go = ways.GoToGems });
        Decks = Add(new SceneObject()).Add(new DeckEditor { CardPageData = data, Connection = connection, Closed = Taps.Close });
        SuperCards = Add(new SceneObject()).Add(new SuperCards { Assets = assets, Connection = connection });
        Add(new SceneObject()).Add(Choices);
        Level = new LevelController { CardPageData = data, Header = Header, Source = Grid, Celebrated = Taps.Close };
        Upgrades = Add(new SceneObject()).Add(new UpgradeCardClient { Assets = assets, Connection = connection, Agreed = ClosePages, ShowAnew = ShowInfoAnew, Level = Level });
        Add(new SceneObject { Size = Size }).Add(Level);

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

    /// <summary>What a tap on a decoration or a badge leads to.</summary>
    public UseButton_CustomizePage Choices { get; }

    /// <summary>The ways to all parts of the room.</summary>
    public Tabs Tabs { get; }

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

    CardInfoPage MakeInfoPage()
    {
        int level = assets.CardPageData.LevelOf(shown);
        return new(shown, assets) { Upgrade = () => Upgrade(level), IsBusy = () => Upgrades.IsBusy, Closed = Taps.Close };
    }

    /// <param name="level">Of the card by its page. It may have risen on another machine since.</param>
    void Upgrade(int level)
    {
        if (Upgrades.IsBusy)
            return;
        if (assets.CardPageData.LevelOf(shown) != level)
        {
            ShowInfoAnew();
            return;
        }
        lack = assets.CardPageData.LackOf(shown);
        if (lack == Lack.Nothing)
            Upgrades.Upgrade(shown);
        else
            NotEnough.Open();
    }

    /// <param name="gems">What the player was told. It may be more since, or for another level.</param>
    void PayWithGems(int gems)
    {
        CardPageData data = assets.CardPageData;
        if (data.LevelOf(shown) == Levels.Highest || data.GemsFor(shown) != gems)
            ShowInfoAnew();
        else if (wayToGems.CanPay(gems))
            Upgrades.Upgrade(shown, withGems: true);
    }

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

    void Show(int part)
    {
        Taps.Close();
        cards.Active = part == 0;
        collection.Show(part - 1);
    }

    /// <summary>New players stay with the first rows, and a tap beside all cards closes what is open.</summary>
    sealed class Background(CardGrid grid, Click_Cards taps, Tabs tabs) : Component
    {
        protected override void SwitchedOn() => Stage.Hand.Touched += Touch;

        protected override void SwitchedOff() => Stage.Hand.Touched -= Touch;

        protected override void Update()
        {
            grid.Locked = !Server.PassedTutorial;
            tabs.Enabled = TapRules.Leads();
        }

        void Touch(Control? touched)
        {
            if (touched is null || touched == grid)
                taps.Close();
        }
    }
}
