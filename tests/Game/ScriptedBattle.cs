using System.Text.Json.Nodes;
using Fortress.LocalServer;
using Fortress.Rules;

namespace Fortress.Tests.Game;

/// <summary>A server that does in a battle what the test wants, right or wrong.</summary>
sealed class ScriptedBattle
{
    static readonly string[] Attackers = ["ZUS", "ZUS", "ZUS", "ZUS", "ZUS", "ZUS"], Defenders = ["RMSO", "RMSO", "RMSO", "RMSO", "RMSO", "RMSO"];

    /// <summary>What the client has sent: "startgame", "PLYCard1 OPPCard4", "TurnChange", "EndGame 7".</summary>
    public List<string> Heard { get; } = [];

    /// <summary>The battle that begins.</summary>
    public JsonObject GameData { get; } = Deal(Attackers, Defenders);

    /// <summary>What it answers to the player's choice: a name, "" for an event without one, or null for nothing.</summary>
    public Func<Card, int, int, string?> Act { get; init; } = (card, from, to) => $"{new ActionName(card, from, to)}";

    /// <summary>What the opponent's third card does when a turn has run out; null for nothing.</summary>
    public string? Counter { get; init; }

    /// <summary>What it sends at the end; null for nothing.</summary>
    public JsonObject? Result { get; init; } = new()
    {
        ["PlayerStatus"] = true,
        ["newPLYCup"] = 30,
        ["PLYCupValue"] = 30,
        ["PLYScore"] = 3,
        ["OPPScore"] = 0,
        ["CoinReward"] = 25,
        ["chest"] = "NormalChestCup1",
    };

    /// <summary>It ends the battle with the player's first choice.</summary>
    public bool EndsEarly { get; init; }

    public Namespace Space => new("/GameNamespace",
        [
            new("startgame", "VerifySend_start_game", Keys.AllIds, call =>
            {
                Hear("startgame");
                call.Answer("gameData", GameData.DeepClone());
            }) { ByAnyone = true },
            new("DeterminationOfTarget_PLY", "VerifySend_DeterminationOfTargetPLY", ["BattleID", "CardName", "TargetName"], call =>
            {
                (string attacker, string target) = (call.Text("CardName"), call.Text("TargetName"));
                Hear($"{attacker} {target}");
                int from = attacker[^1] - '0';
                Card card = Cards.Find(GameData[$"Card{from}_Player"]!.GetValue<string>())!;
                if (EndsEarly)
                    End(call);
                if (Act(card, from, target[^1] - '0') is string action)
                    call.Answer($"ActionAnim_PLY{from}", action == "" ? [] : new JsonObject { ["ActionAnim_PLYCard"] = action });
            }) { ByAnyone = true },
            new("TurnChange", "VerifySend_Turn_Change", ["BattleID"], call =>
            {
                Hear("TurnChange");
                if (Counter is not null)
                    call.Answer("ActionAnim_OPP3", new JsonObject { ["ActionAnim_OPPCard"] = Counter });
            }) { ByAnyone = true },
            new("EndGame", "VerifySend_End_Game", ["BattleID"], call =>
            {
                Hear($"EndGame {call.Number("TurnNumber")}");
                End(call);
            }) { ByAnyone = true },
        ],
        [new("Ping", "Pong", _ => "Pong")])
    {
        Gap = 0,
    };

    void End(Call call)
    {
        if (Result is not null)
            call.Answer("ResultEndGame", Result.DeepClone());
    }

    void Hear(string what)
    {
        lock (Heard)
            Heard.Add(what);
    }

    static JsonObject Deal(string[] attackers, string[] defenders)
    {
        var data = new JsonObject { ["BattleID"] = "B1", ["Turn"] = true, ["TurnNumber"] = 1, ["cup_Player"] = 0, ["cup_Opponent"] = 10 };
        foreach ((string side, string[] codes) in new[] { ("Player", attackers), ("Opponent", defenders) })
        {
            data[$"userName_{side}"] = side;
            for (int slot = 1; slot <= 6; slot++)
            {
                data[$"Card{slot}_{side}"] = Cards.Find(codes[slot - 1])!.Id(1);
                data[$"HealthCard{slot}_{side}"] = 30;
                data[$"PowerCard{slot}_{side}"] = 20;
            }
        }
        return data;
    }
}
