/*
 * Turns battles into the flat JSON objects that clients read, where side and slot are part of each
 * key instead of being nested. Start describes a whole battle and uses Show once for each side;
 * Action and Result cover a single strike and the outcome. Nothing here changes a battle or a
 * player, so callers must have applied strikes and spoils beforehand.
 */
using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>The records of a battle as clients read them. What belongs to one side ends with "_Player" or "_Opponent".</summary>
static class BattleRecords
{
    /// <summary>
    /// Scores, kills and used cards are written as fixed starting values, so this suits only a
    /// battle in which nobody has struck yet.
    /// </summary>
    public static JsonObject Start(Battle battle, DateTimeOffset now)
    {
        // The opponent's ID is made up afresh for this record. The battle's own ID survives Copy,
        // so the one sent here still matches when later calls name the battle.
        var record = new JsonObject
        {
            ["PlayerQuintarID"] = battle.Player.Player.QuintarID,
            ["OpponentQuintarID"] = Secrets.NewId(),
            ["BattleID"] = battle.ID,
            ["GameMood"] = "Battle",
            ["GameTime"] = Times.Write(now),
            ["Turn"] = battle.Turn,
            ["TurnNumber"] = battle.TurnNumber,
            ["ReceivedCoin_Player"] = 0,
            ["Chest"] = null,
            ["NumberKilledCard_PLY"] = 0,
            ["NumberKilledCard_OPP"] = 0,
            ["_id"] = battle.ID,
            ["__v"] = 0,
        };
        Show(battle.Player, "Player", record, now);
        Show(battle.Opponent, "Opponent", record, now);
        // These fields exist for the opponent alone. The count is fixed, so the opponent must have
        // six cards.
        for (int slot = 1; slot <= 6; slot++)
        {
            record[$"Power2Card{slot}_Opponent"] = battle.Opponent.Cards[slot - 1].Power2;
            record[$"ExposedCard{slot}_Opponent"] = false;
            record[$"VictimSunFCard{slot}_Opponent"] = false;
        }
        return record;
    }

    static void Show(Fighter fighter, string side, JsonObject record, DateTimeOffset now)
    {
        Player player = fighter.Player;
        record[$"QuintarTicket_{side}"] = player.SeasonAt(now).Ticket;
        record[$"userName_{side}"] = player.Name;
        record[$"Avatar_{side}"] = player.Avatar;
        record[$"Flag_{side}"] = player.Flag;
        record[$"StikerFlag_{side}"] = player.FlagSticker;
        record[$"CardCover_{side}"] = player.CardCover;
        record[$"level_{side}"] = player.Level;
        record[$"cup_{side}"] = player.Cup;
        record[$"Score_{side}"] = 0;
        record[$"ReceivedCup_{side}"] = 0;
        for (int place = 1; place <= player.Badges.Length; place++)
            record[$"BADG{place}_{side}"] = player.Badges[place - 1];
        // Keys count from 1 and the array from 0: "Card3_Player" comes from Cards[2].
        for (int slot = 1; slot <= fighter.Cards.Length; slot++)
        {
            BattleCard card = fighter.Cards[slot - 1];
            record[$"UseCard{slot}_{side}"] = false;
            record[$"Card{slot}_{side}"] = card.Id;
            record[$"HealthCard{slot}_{side}"] = card.Health;
            record[$"PowerCard{slot}_{side}"] = card.Power;
            record[$"Power1Card{slot}_{side}"] = card.Power1;
        }
    }

    /// <summary>
    /// The key holds only the side; the striking slot is in the name of the event under which
    /// Battles sends this.
    /// </summary>
    public static JsonObject Action(ActionName action) => new() { [$"ActionAnim_{action.Side}Card"] = action.ToString() };

    /// <param name="player">Who has the spoils already, not who began the battle.</param>
    public static JsonObject Result(Battle battle, Player player, Spoils spoils) => new()
    {
        ["PlayerStatus"] = spoils.Won,
        ["newPLYCup"] = player.Cup,
        ["PLYCupValue"] = spoils.Cups,
        ["PLYScore"] = Ending.Stars(battle.Kills),
        ["OPPScore"] = Ending.Stars(battle.Losses),
        ["CoinReward"] = spoils.Coins,
        ["chest"] = spoils.Chest,
    };
}
