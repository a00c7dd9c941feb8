using System.Text.Json.Serialization;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>Everything the server keeps of one player.</summary>
public sealed class Player : IJsonOnDeserialized
{
    public const int LastTutorialStep = 25;

    /// <summary>By this the player signs in; nobody else ever learns it.</summary>
    public required string QuintarID { get; init; }
    /// <summary>Numbers up to 999 belong to players whom the server itself plays.</summary>
    public int Number { get; set; }
    /// <summary>By this other players know the player.</summary>
    public string UserID => $"U{Number}";

    public string? Email { get; set; }
    public string? PasswordHash { get; set; }
    /// <summary>The last machines on which the player has signed in.</summary>
    public List<string> Devices { get; set; } = [];
    public DateTimeOffset CreatedAt { get; set; }
    public DateTimeOffset LastLogin { get; set; }

    public string Name { get; set; } = Tables.Player.Start.UserName;
    public int NameChanges { get; set; }
    public string Avatar { get; set; } = Tables.Player.Start.Avatar;
    public string? Flag { get; set; } = Tables.Player.Start.Flag;
    public string? FlagSticker { get; set; } = Tables.Player.Start.FlagSticker;
    public string? CardCover { get; set; } = Tables.Player.Start.CardCover;
    public string?[] Badges { get; set; } = new string?[3];
    /// <summary>Flags, stickers and card covers that the player may show.</summary>
    public HashSet<string> Decorations { get; set; } =
        [Tables.Player.Start.Flag, Tables.Player.Start.FlagSticker, Tables.Player.Start.CardCover];
    public bool MainMusic { get; set; } = true;
    public bool GameMusic { get; set; } = true;

    public int Coin { get; set; } = Tables.Player.Start.Coins;
    public int Gem { get; set; } = Tables.Player.Start.Gems;
    public int Level { get; set; } = 1;
    public int Experience { get; set; }
    public int Cup { get; set; }
    public bool PassedTutorial { get; set; }
    public int TutorialStep { get; set; } = 1;

    /// <summary>The cards owned, by code.</summary>
    public Dictionary<string, OwnedCard> Cards { get; set; } = Starters();
    /// <summary>Base ids of the six cards; an empty text where none stands.</summary>
    public string[] AttackDeck { get; set; } = [.. Tables.Player.Start.AttackDeck];
    public string[] DefenceDeck { get; set; } = [.. Tables.Player.Start.DefenceDeck];
    public Dictionary<Rarity, int> SuperCards { get; set; } =
        Enum.GetValues<Rarity>().ToDictionary(rarity => rarity, _ => 0);

    public ChestSlot[] Chests { get; set; } = [new(), new(), new(), new()];
    public int OpenedChests { get; set; }
    public int WonChests { get; set; }
    /// <summary>Names of the rewards taken on the way through the arenas.</summary>
    public HashSet<string> ArenaRewards { get; set; } = [];
    public SeasonProgress Season { get; set; } = new();
    public List<SeasonProgress> OtherSeasons { get; set; } = [];
    public ShopVisits Shop { get; set; } = new();
    public Deeds Deeds { get; set; } = new();
    /// <summary>The battle that the player has begun, for the case that nobody ever sees its end.</summary>
    public BattleReport? Unfinished { get; set; }
    /// <summary>The last attacks, the newest first.</summary>
    public List<BattleReport> Attacks { get; set; } = [];
    /// <summary>The last attacks on the player's fortress, the newest first.</summary>
    public List<BattleReport> Defences { get; set; } = [];
    /// <summary>Since when nobody has attacked the fortress; null before anybody could.</summary>
    public DateTimeOffset? AtPeaceSince { get; set; }

    /// <summary>The tutorial leads to a first battle that can't be lost.</summary>
    public bool IsNew => !PassedTutorial && Deeds.Attack.Played == 0;

    /// <summary>The player knows the game already, and has put a first card into the army.</summary>
    public void SkipTutorial()
    {
        PassedTutorial = true;
        TutorialStep = LastTutorialStep;
        AttackDeck = [.. AttackDeck.Select(card => card == "" ? "ECHDCard" : card)];
    }

    /// <summary>The six places of a deck.</summary>
    public string[] DeckOf(Deck deck) => deck == Deck.BD ? AttackDeck : DefenceDeck;

    /// <summary>Experience counts towards the next level, or towards several.</summary>
    public void Gain(int experience)
    {
        (Level, float left) = Tables.Player.Rise(Level, Experience + experience);
        Experience = (int)left;
    }

    /// <summary>Gives how many were really won, or below 0 lost: there is a least and a most that one can have.</summary>
    public int AddCups(int cups)
    {
        int before = Cup;
        Cup = Math.Clamp(before + cups, 0, Tables.Arenas.MaxCups);
        Deeds.HighestCup = Math.Max(Deeds.HighestCup, Cup);
        return Cup - before;
    }

    /// <summary>How far the player has come with what a badge is for.</summary>
    public int CountFor(EarnedBadge badge, DateTimeOffset now) => badge.Name switch
    {
        "YearsOfPlaying_Badg" => Times.YearsBetween(CreatedAt, now),
        "AllKilledCards_Badg" => Deeds.Attack.Killed + Deeds.Defence.Killed,
        "AllBattleFought_Badg" => Deeds.Attack.Played,
        "AllOpenedChests_Badg" => OpenedChests,
        "AllWinnedGames_Badg" => Deeds.Attack.Won,
        "AllSuccessfulDefense_Badg" => Deeds.Defence.Won,
        "MaxLVLCards_Badg" => Cards.Values.Count(card => card.Level == Levels.Highest),
        "AllCardsEarned_Badg" => Cards.Count,
        _ when badge.Card is { } card => Deeds.WonWith.GetValueOrDefault(card),
        _ => Cards.Keys.Count(code => badge.Name == $"{Rules.Cards.Find(code)!.Rarity}CardsEarned_Badg"),
    };

    /// <summary>Battles weren't counted by card from the beginning. Of older ones only the last are known.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        if (Deeds.WonWith.Count == 0)
            Attacks.FindAll(attack => attack.Won).ForEach(attack => Deeds.WinWith(attack.Attacker.Cards));
    }

    public void RememberDevice(string device)
    {
        if (device != "")
            Devices = [device, .. Devices.Where(other => other != device).Take(9)];
    }

    /// <summary>Puts a locked chest ("EpicChestCup12") into a place, 1 to 4.</summary>
    public void Chest(int slot, string name) => Chests[slot - 1] = new ChestSlot { Name = name };

    /// <summary>The first copies of a new card bring the card itself and are kept.</summary>
    public void AddCopies(Card card, int copies)
    {
        if (!Cards.TryGetValue(card.Code, out OwnedCard? owned))
            Cards[card.Code] = owned = new OwnedCard();
        owned.Copies += copies;
    }

    /// <summary>How many more copies of a card could still pay for a level.</summary>
    public int RoomFor(Card card)
    {
        OwnedCard owned = Cards.GetValueOrDefault(card.Code) ?? new OwnedCard();
        return Math.Max(0, Enumerable.Range(owned.Level + 1, Levels.Highest - owned.Level)
            .Sum(level => Levels.Copies(card.Rarity, level)) - owned.Copies);
    }

    /// <summary>False, and nothing added, when there is no room for all of them.</summary>
    public bool AddSuperCards(RarityRules kind, int amount)
    {
        int stock = SuperCards[kind.Rarity];
        if (stock == kind.SuperCardCap || stock + amount > kind.SuperCardCap)
            return false;
        SuperCards[kind.Rarity] = stock + amount;
        return true;
    }

    /// <summary>The progress in the season of this moment. Each season keeps its own, so a wrong clock takes nothing away.</summary>
    public SeasonProgress SeasonAt(DateTimeOffset now)
    {
        int current = Seasons.At(now);
        // No season is older than the player.
        if (current == Season.Number || current < Seasons.At(CreatedAt))
            return Season;
        if (Season.HasBegun)
            OtherSeasons.Add(Season);
        Season = OtherSeasons.Find(season => season.Number == current) ?? new SeasonProgress { Number = current };
        OtherSeasons.Remove(Season);
        return Season;
    }

    static Dictionary<string, OwnedCard> Starters() => Rules.Cards.All.Where(card => card.Starter).ToDictionary(
        card => card.Code, card => new OwnedCard { Copies = Tables.Player.Start.Copies.GetValueOrDefault(card.Code) });
}

public sealed class OwnedCard
{
    public int Level { get; set; } = 1;
    public int Copies { get; set; }
}

/// <summary>What profiles and badges count.</summary>
public sealed class Deeds
{
    public int HighestCup { get; set; }
    public BattleDeeds Attack { get; set; } = new();
    public BattleDeeds Defence { get; set; } = new();
    /// <summary>Battles won with each card, by its code: attacks with those of the army, defences with those of the fortress.</summary>
    public Dictionary<string, int> WonWith { get; set; } = [];

    /// <param name="cards">Ids of all that have fought, also of those that fell.</param>
    public void WinWith(IEnumerable<string> cards)
    {
        foreach (Card card in cards.Select(Cards.Find).OfType<Card>())
            WonWith[card.Code] = WonWith.GetValueOrDefault(card.Code) + 1;
    }
}

public sealed class BattleDeeds
{
    public int Played { get; set; }
    public int Won { get; set; }
    public int WonWithThreeStars { get; set; }
    public int Stars { get; set; }
    public int Killed { get; set; }

    /// <summary>Another battle has been fought.</summary>
    public void Count(bool won, int kills)
    {
        int stars = Ending.Stars(kills);
        Played++;
        Won += won ? 1 : 0;
        WonWithThreeStars += won && stars == 3 ? 1 : 0;
        Stars += stars;
        Killed += kills;
    }
}
