/*
 * Turns the state of players into the JSON objects that are sent to clients, and Write turns such
 * an object into text. Each builder makes a new record from the player and the rule tables and
 * changes neither. Whatever depends on time is worked out from the moment passed in, so one record
 * shows one moment. Player and Profile share Show for what a player displays, and ShopCards and
 * Profile extend the records of CardList and Deeds. Arrays count from 0 here, but numbered keys
 * count from 1.
 */
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The records as clients read them. Their keys are part of the protocol, odd spelling included.</summary>
static class Records
{
    static readonly JsonWriterOptions Plain = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    public static string Write(JsonNode content)
    {
        using var text = new MemoryStream();
        // The writer buffers, and only its disposal at the end of this statement flushes
        // everything into the stream. Reading the stream any earlier could cut the text short.
        using (var json = new Utf8JsonWriter(text, Plain))
            content.WriteTo(json);
        // GetBuffer hands out the stream's whole array without copying it. That is usually longer
        // than what was written, so Length has to mark the end.
        return Encoding.UTF8.GetString(text.GetBuffer(), 0, (int)text.Length);
    }

    /// <summary>
    /// The full record for the player's own client, with e-mail, coins and session; others get
    /// Profile. Without a pending code, the time of the code is Times.None and its action and
    /// address are null.
    /// </summary>
    public static JsonObject Player(Player player, string? sessionID, PendingCode? code, DateTimeOffset now)
    {
        // ExperienceToLeave starts with level 1, so level 1 reads entry 0 and level 5 entry 4. The
        // table needs an entry for every level a player can reach, or building the record throws.
        var record = new JsonObject
        {
            ["_id"] = player.Number.ToString(),
            ["userID"] = player.UserID,
            ["SessionID"] = sessionID,
            ["QuintarID"] = player.QuintarID,
            ["userName"] = player.Name,
            ["coin"] = player.Coin,
            ["gem"] = player.Gem,
            ["level"] = player.Level,
            ["levelRate"] = player.Experience,
            ["levelRateEnd"] = Tables.Player.ExperienceToLeave[player.Level - 1],
            ["cup"] = player.Cup,
            ["Score"] = player.SeasonAt(now).Score,
            ["email"] = player.Email,
            ["Avatar"] = player.Avatar,
            ["VipPass"] = null,
            ["MainMusic_Status"] = player.MainMusic,
            ["GameMusic_Status"] = player.GameMusic,
            ["OpenedChestsNumber"] = player.OpenedChests,
            ["NumberAllPlaying"] = player.Deeds.Attack.Played,
            ["PassedTutorial"] = player.PassedTutorial,
            ["TutorialStep"] = player.TutorialStep,
            ["DurationOfPlaying"] = 0,
            ["NumberDefensesPerDay"] = 0,
            ["NumberAttacksPerDay"] = 0,
            ["createdAt"] = Times.Write(player.CreatedAt),
            ["OnlineAt"] = Times.Write(now),
            ["lastLogin"] = Times.Write(player.LastLogin),
            ["VerifyCode_Time"] = code is null ? Times.None : Times.Write(code.Expires),
            ["UserActionType"] = code?.Action,
            ["email_NotVerified"] = code?.Email,
            ["pass_NotVerified"] = null,
            ["NumberOfUserNameEdit"] = player.NameChanges,
            ["__v"] = 0,
        };
        Show(player, record);
        // Slots count from 1 in the keys: Chests[0] fills Ches1, ChesStatus1 and ChesDate1. Status
        // and date are taken at the same moment, so they can't contradict each other.
        for (int slot = 1; slot <= player.Chests.Length; slot++)
        {
            ChestSlot chest = player.Chests[slot - 1];
            record[$"Ches{slot}"] = chest.Name;
            record[$"ChesStatus{slot}"] = chest.StatusAt(now);
            record[$"ChesDate{slot}"] = Times.Write(chest.WaitsUntil(now));
        }
        return record;
    }

    /// <summary>The player's whole collection.</summary>
    public static JsonObject CardList(Player player)
    {
        var record = new JsonObject();
        foreach (Card card in Cards.All)
        {
            // A card the player doesn't own is still listed: with the id for unearned cards, the
            // values of level 1 and 0 copies.
            OwnedCard? owned = player.Cards.GetValueOrDefault(card.Code);
            int level = owned?.Level ?? 1;
            record[card.Key] = owned is null ? Card.Unearned : card.Id(level);
            foreach (string field in card.Fields)
            {
                // A card may list a field for which it has no stat. The key is sent all the same,
                // with 0.
                Stat? stat = card.Stats.FirstOrDefault(stat => stat.Field == field);
                record[card.Code + field] = stat is null ? 0 : card.ValueAt(stat, level);
            }
            record[card.AmountKey] = owned?.Copies ?? 0;
        }
        return record;
    }

    /// <summary>The collection as the shop needs it: also how many more copies each card can take.</summary>
    public static JsonObject ShopCards(Player player)
    {
        // CardList builds a new object on each call, so adding keys to it here doesn't show up in
        // other records.
        JsonObject record = CardList(player);
        foreach (Card card in Cards.All)
            record[card.Code + "ValidcardNumber"] = player.RoomFor(card);
        return record;
    }

    /// <summary>How often the player has taken each gift of the shop, and how often super cards can still be taken today.</summary>
    public static JsonObject Shop(Player player)
    {
        var record = new JsonObject();
        // Taken has no entry for a pack that was never taken, which counts as 0.
        foreach (GemPack pack in Tables.Shop.GemPacks)
            record[pack.CountField] = player.Shop.Taken.GetValueOrDefault(pack.CountField);
        foreach (SuperCardPack pack in Tables.Shop.SuperCardPacks)
        {
            record[pack.CountField] = player.Shop.Taken.GetValueOrDefault(pack.CountField);
            record[pack.DayField] = player.Shop.Left(pack);
        }
        return record;
    }

    /// <summary>
    /// A bought offer keeps its place and is marked by an ending on its name. If the second of the
    /// offers is bought, Offer2 holds name and ending, while AmountOffer2 and PriceOffer2 stay as
    /// they were.
    /// </summary>
    public static JsonObject Offers(Player player)
    {
        var record = new JsonObject();
        foreach ((int index, DayOffer offer) in player.Shop.Offers.Index())
        {
            record[$"Offer{index + 1}"] = offer.Name + (offer.IsBought ? Tables.Shop.DailyOffers.Names.BoughtEnding : "");
            record[$"AmountOffer{index + 1}"] = offer.Amount;
            // The first one is free.
            if (index > 0)
                record[$"PriceOffer{index + 1}"] = offer.Price;
        }
        return record;
    }

    /// <summary>The six cards of a deck.</summary>
    public static JsonObject DeckOf(Player player, Deck deck)
    {
        var record = new JsonObject();
        foreach ((int slot, string card) in player.DeckOf(deck).Index())
            record["card" + deck.Place(slot)] = card;
        return record;
    }

    /// <summary>What the player owns of one kind of decoration, in the places by which clients choose from it.</summary>
    public static JsonObject Places(IEnumerable<string> owned, string place)
    {
        var record = new JsonObject();
        // The number comes only from the order in which the names arrive. Whoever resolves a
        // client's choice by place must go through them in the same order.
        foreach ((int index, string name) in owned.Index())
            record[$"{place}{index + 1}"] = name;
        return record;
    }

    public static JsonObject Badges(Player player, DateTimeOffset now)
    {
        var record = new JsonObject();
        foreach (EarnedBadge badge in Tables.Badges.All)
        {
            // The count is worked out once and used twice, so the tier shown always belongs to the
            // number sent beside it.
            int count = player.CountFor(badge, now);
            record[badge.Name] = badge.Tiers[badge.StepAt(count)];
            record[badge.CountField] = count;
        }
        return record;
    }

    public static JsonObject SuperCards(Player player)
    {
        var record = new JsonObject { ["userID"] = player.UserID, ["QuintarID"] = player.QuintarID };
        foreach (RarityRules rarity in Tables.Upgrade.Rarities)
            record[rarity.SuperCards] = player.SuperCards[rarity.Rarity];
        return record;
    }

    public static JsonObject ArenaRewards(Player player)
    {
        var record = new JsonObject();
        // Lists every reward of the table with true or false, not just those the player has taken.
        foreach (ArenaReward reward in Tables.ArenaRewards.Rewards)
            record[reward.Name] = player.ArenaRewards.Contains(reward.Name);
        return record;
    }

    /// <summary>
    /// A season ends at the moment the next one starts, so the end date of season 3 is the start of
    /// season 4.
    /// </summary>
    public static JsonObject Season(Player player, DateTimeOffset now)
    {
        SeasonProgress season = player.SeasonAt(now);
        var record = new JsonObject
        {
            ["SeasonID"] = season.Number.ToString(),
            ["QuintarTicket"] = season.Ticket,
            ["SeasonName"] = Tables.Season.NameFa,
            ["UserScore"] = season.Score,
            ["EndOfSeasonDate"] = Times.Write(Seasons.Start(season.Number + 1)),
            ["createdAt"] = Times.Write(Seasons.Start(season.Number)),
        };
        foreach (SeasonReward reward in Tables.Season.Rewards)
        {
            record[$"RewardName_{reward.Number}"] = reward.Name == "" ? reward.Type : reward.Name;
            record[$"RewardValue_{reward.Number}"] = reward.Value;
            record[$"Received_RW_{reward.Number}"] = season.Taken.Contains(reward.Number);
        }
        return record;
    }

    /// <summary>
    /// Nothing is sorted here: the caller must pass the players best first. Two players with equal
    /// cups still get different places.
    /// </summary>
    public static JsonObject LeaderBoard(IEnumerable<Player> best, DateTimeOffset now)
    {
        var record = new JsonObject();
        foreach ((int index, Player player) in best.Index())
        {
            int place = index + 1;
            record[$"userName_{place}"] = player.Name;
            record[$"cup_{place}"] = player.Cup;
            record[$"Avatar_{place}"] = player.Avatar;
            record[$"userID_{place}"] = player.UserID;
            record[$"QuintarTicket_{place}"] = player.SeasonAt(now).Ticket;
        }
        return record;
    }

    /// <summary>The player's own profile: statistics only.</summary>
    public static JsonObject Deeds(Player player)
    {
        // The highest cup on record may lag behind the current one, so the larger is sent: 1200 on
        // record and 1250 now give 1250.
        Deeds deeds = player.Deeds;
        return new JsonObject
        {
            ["BD_Won_count"] = deeds.Attack.Won,
            ["FD_Won_count"] = deeds.Defence.Won,
            ["all_Won_count"] = deeds.Attack.Won + deeds.Defence.Won,
            ["Cards_Found"] = player.Cards.Count,
            ["maxCupDoc"] = Math.Max(deeds.HighestCup, player.Cup),
            ["BD_3Score_Won"] = deeds.Attack.WonWithThreeStars,
            ["FD_3Score_Won"] = deeds.Defence.WonWithThreeStars,
            ["BD_total_Score"] = deeds.Attack.Stars,
            ["FD_total_Score"] = deeds.Defence.Stars,
            ["BD_total_Killed"] = deeds.Attack.Killed,
            ["FD_total_Killed"] = deeds.Defence.Killed,
        };
    }

    /// <summary>What others see of a player.</summary>
    public static JsonObject Profile(Player player, DateTimeOffset now)
    {
        // Every key added to Deeds reaches other players through here. Private things such as
        // e-mail, coins and ids are left out and belong in Player.
        JsonObject record = Deeds(player);
        record["QuintarTicket"] = player.SeasonAt(now).Ticket;
        record["userName"] = player.Name;
        record["level"] = player.Level;
        record["cup"] = player.Cup;
        record["Avatar"] = player.Avatar;
        Show(player, record);
        return record;
    }

    /// <summary>
    /// Writes into the record it is given and replaces keys of the same name. A change here shows
    /// both in the player's own record and in what others see.
    /// </summary>
    static void Show(Player player, JsonObject record)
    {
        record["Flag"] = player.Flag;
        record["FlagStiker"] = player.FlagSticker;
        record["CardCover"] = player.CardCover;
        for (int place = 1; place <= player.Badges.Length; place++)
            record[$"Badg{place}"] = player.Badges[place - 1];
    }
}
