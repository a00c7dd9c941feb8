/*
 * Shows a card room, and pages that open over it, at chosen moments. InCardRoom.Build fills the
 * collection, sets the state held by Server, puts the room together and hands Open to a Starting;
 * subclasses override Open to reach what they show. Collections.Fill writes a whole collection
 * into CardPageData and Collections.Give writes one card, so an Open that needs exact numbers
 * calls Give before it shows the card. LevelUp and PlayerLevel open a page without a room.
 */
namespace Fortress.Gallery;

/// <summary>The card room of a player who has come far.</summary>
public abstract class InCardRoom : Sample
{
    protected CardRoom Room { get; private set; } = null!;

    protected override void Build()
    {
        Collections.Fill(World.Assets);
        (Server.DSJson1, Server.PassedTutorial) = (Players.Rich, true);
        Server.MagicalObjects_Data = KeyedRecord.Read<MagicalObjects>("""{"NormalSuperCards": 312, "EpicSuperCards": 48, "ScarceSuperCards": 7}""");
        var server = Add(new Server_Card_Scenes(World.Assets)
        {
            loadpage = new SceneObject { Active = false },
            LoadBar = Add(new PaintedBar(Tone.Gold, 100) { Active = false }),
            DisconnectError_MassagePage = new SceneObject(),
            CheckInternetConnection_Massage = new SceneObject(),
        });
        Room = Add(new CardRoom(World, server, Add(new ScenesLoadController())));
        Add(new CardsSliderController(Room.Grid) { CardPageData = World.Assets.CardPageData, MainData = World.Assets.MainData, Built = () => { } });
        Add(new Starting(Open));
    }

    protected virtual void Open()
    {
    }

    /// <summary>
    /// A request that isn't listed gets an empty sequence, so no event comes back for it.
    /// </summary>
    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) => request switch
    {
        "CardSwitchBD" or "CardSwitchFD" => [("Successfully_CardSwitching", "{}")],
        "UpgradeCardValue" or "UpgradeCard_WithGem" => [("Successfully_CardUpgraded", "{}")],
        "AddSuperCardsToCard" => [("Successfully_AddSuperCards", "{}")],
        "autologin" => [("userdata", Tell(Server.DSJson1!))],
        "GetCardList" => [("cardlist", Tell(new MyCardClass()))],
        _ => [],
    };

    /// <summary>A record with all that the room shows already.</summary>
    string Tell(KeyedRecord record)
    {
        // The card data is copied in just before writing, so the reply carries what Give has set
        // last.
        record.CopyFrom(World.Assets.CardPageData);
        return record.Write();
    }
}

public sealed class AllCards(int position = 0) : InCardRoom
{
    protected override void Open() => Room.Grid.ScrollTo(position);
}

/// <param name="card">Code of the card that was tapped.</param>
public sealed class CardTapped(string card = "ZUS") : InCardRoom
{
    protected override void Open() => Room.Taps.Tap(Room.Grid.Slots[Cards.Find(card)!.Index]);
}

/// <param name="level">0 is not owned.</param>
/// <param name="copies">Of the card.</param>
public sealed class CardInfo(string card = "FRDG", int level = 9, int copies = 720, int coins = 12450) : InCardRoom
{
    protected override void Open()
    {
        Collections.Give(World.Assets.CardPageData, Cards.Find(card)!, level, copies);
        World.Assets.CardPageData.coin = coins;
        Room.ShowInfo(Cards.Find(card)!);
    }
}

/// <summary>The server hears that a card is to rise, and says nothing: a button that waits, and then a word about it.</summary>
public sealed class UnansweredUpgrade : InCardRoom
{
    public UnansweredUpgrade() => Moment = 2;

    protected override void Open()
    {
        Collections.Give(World.Assets.CardPageData, Cards.Find("FRDG")!, 9, 720);
        Room.ShowInfo(Cards.Find("FRDG")!);
        Room.Upgrades.Upgrade(Cards.Find("FRDG")!);
    }

    /// <summary>
    /// Silences UpgradeCardValue alone; UpgradeCard_WithGem and the others still get the answers of
    /// the base class.
    /// </summary>
    protected override IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) =>
        request == "UpgradeCardValue" ? [] : base.Answer(request, content);
}

/// <param name="lack">Coins, Copies or Both.</param>
public sealed class NotEnough(string lack = "Coins", int gems = 385) : InCardRoom
{
    protected override void Open()
    {
        CardPageData data = World.Assets.CardPageData;
        // Coins gives 720 copies and 1960 coins, Copies gives 482 and 12450, Both gives 482 and
        // 1960. Enum.Parse below throws on a word that Lack doesn't know.
        Collections.Give(data, Cards.Find("FRDG")!, 9, lack == "Coins" ? 720 : 482);
        (data.coin, data.gem) = (lack == "Copies" ? 12450 : 1960, gems);
        Room.ShowInfo(Cards.Find("FRDG")!);
        Add(new PagePlace(() => new NotEnoughPage(Cards.Find("FRDG")!, Enum.Parse<Lack>(lack), data) { PayWithGems = _ => { } })).Open();
    }
}

/// <param name="place">That is tapped after a second, 0 to 5.</param>
public sealed class DeckChoice(string card = "WOM", int place = -1) : InCardRoom
{
    protected override void Open()
    {
        Room.Decks.Open(Cards.Find(card)!);
        if (place >= 0)
            Stage!.Run(Tap());
    }

    IEnumerable<Wait> Tap()
    {
        // The page is looked up only after the wait; the cast throws if something other than a
        // DeckPage is open by then.
        yield return new Wait(1);
        ((DeckPage)Room.Decks.UsePage.Page!).Chosen(place);
    }
}

/// <param name="level">The one that the card reaches.</param>
/// <param name="left">Copies that it doesn't take.</param>
public sealed class LevelUp : Sample
{
    readonly string card;
    readonly int level, left;

    public LevelUp(string card = "FRDG", int level = 10, int left = 28) => (this.card, this.level, this.left, Moment) = (card, level, left, 3.8f);

    protected override void Build()
    {
        Collections.Fill(World.Assets);
        Card rising = Cards.Find(card)!;
        // The card starts one level below, with the copies counted for the new level plus the
        // remainder: by default level 9 and Levels.Copies(rarity, 10) + 28. Rise.Of is given these
        // assets, so this comes first.
        Collections.Give(World.Assets.CardPageData, rising, level - 1, Levels.Copies(rising.Rarity, level) + left);
        Open(() => new LevelUpPage(Rise.Of(rising, World.Assets)));
    }
}

public sealed class PlayerLevel : Sample
{
    public PlayerLevel() => Moment = 2.4f;

    protected override void Build() => Open(() => new PlayerLevelPage(15));
}

/// <param name="step">0 shows all kinds, 1 one of them, 2 its cards, 3 the question, 4 the cards on their way.</param>
public sealed class SuperCardWay : InCardRoom
{
    readonly int step;

    public SuperCardWay(int step = 0) => (this.step, Moment) = (step, step == 4 ? 2.2f : 1.2f);

    protected override void Open()
    {
        RarityRules kind = Tables.Upgrade.Of(Rarity.Epic);
        CardPageData data = World.Assets.CardPageData;
        Collections.Give(data, Cards.All[0], 6, 84);
        Room.Tabs.Choose(2);
        // Step 3 goes through the steps before it: it opens the kind, then the scroller, then
        // picks the card. Step 4 opens the kind too, but skips the scroller and adds its own page.
        if (step > 0)
            Room.SuperCards.Open(kind);
        if (step is 2 or 3)
            Room.SuperCards.SuperCards_Scroller.Open();
        if (step == 3)
            Room.SuperCards.Selected_Card(Cards.All[0]);
        if (step == 4)
            Add(new PagePlace(() => new AddSuperCardsPage(Addition.For(Cards.All[0], kind, data)))).Open();
    }
}

/// <summary>Collections as the server might send them.</summary>
static class Collections
{
    public static void Fill(Assets assets)
    {
        CardPageData data = assets.CardPageData;
        data.savedData(Players.Rich);
        foreach (Card card in Cards.All)
        {
            // Starters are always owned; of the others, those whose index leaves 2 or 4 when
            // divided by 5 get level 0. Owned levels lie between 1 and 18: index 3 gives 1 + 21 %
            // 18 = 4.
            int level = card.Starter || card.Index % 5 is not (2 or 4) ? 1 + card.Index * 7 % 18 : 0;
            int need = Levels.CopiesAfter(card.Rarity, level);
            // Copies run from none to ten eighths of the need, rounded down: index 3 gets six
            // eighths (39 % 11 = 6), index 5 ten.
            Give(data, card, level, need * (card.Index * 13 % 11) / 8);
        }
        string[] attack = ["ZUS", "FRDG", "MGCN", "SAMR", "SRN", "ECHD"], defence = ["STR", "GRGN", "SPX", "MNTR", "CHMR", "PGSS"];
        for (int place = 0; place < 6; place++)
        {
            // Runs after the loop over all cards and replaces its result, so the attack deck is
            // owned, at levels 5 to 10, whatever the index said. Defence cards keep what the loop
            // gave them.
            Give(data, Cards.Find(attack[place])!, 5 + place, 100);
            data.Set(BDFull.Places[place], attack[place] + "Card");
            data.Set(FDCardClass.Places[place], defence[place] + "Card");
        }
    }

    /// <summary>
    /// Writes id, copies and stats together so that they agree on the level. Level 0 stores
    /// Unearned instead of an id, while the stats are taken at level 1.
    /// </summary>
    public static void Give(CardPageData data, Card card, int level, int copies)
    {
        data.Set(card.Key, level == 0 ? Card.Unearned : card.Id(level));
        data[card, "cardAmount"] = copies;
        foreach (Stat stat in card.Stats)
            data[card, stat.Field] = card.ValueAt(stat, Math.Max(1, level));
    }
}
