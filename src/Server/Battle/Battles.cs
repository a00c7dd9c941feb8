using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What the game asks in a battle. Nobody says when an action has ended: the server knows how long each takes.</summary>
static class Battles
{
    /// <summary>Seconds that an opponent thinks. Never less: the game may be a little behind.</summary>
    const double ShortestThought = 1.3, LongestThought = 2.8;

    public static string? Start(Call call)
    {
        if (call.Player.AttackDeck.Contains(""))
            return "comes from a player whose battle deck isn't full";
        Fighter player = Fighter.Of(call.Player, call.Player.AttackDeck);
        var battle = call.Client.Battle = new Battle(player, Opponents.For(player, call.Server.Chance));
        call.Answer("gameData", BattleRecords.Start(battle, call.Now));
        return null;
    }

    /// <summary>The player has chosen who strikes whom.</summary>
    public static string? Strike(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        int from = Slot(call, "CardName", "PLYCard"), to = Slot(call, "TargetName", "OPPCard");
        if (from == 0 || to == 0 || !battle.Turn || !battle.Allows(from, to))
            return "is against the rules";
        ActionName action = battle.Strike(from, to);
        call.Answer(EventOf(action), BattleRecords.Action(action));
        LetOpponentThink(call, battle, ActionPlan.Of(action).UntilNextTurn);
        return null;
    }

    /// <summary>Nobody has acted in time.</summary>
    public static string? PassTurn(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        if (!battle.Turn)
            return "comes in the turn of the opponent, who always acts in time";
        battle.PassTurn();
        LetOpponentThink(call, battle, 0);
        return null;
    }

    public static string? End(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        if (!battle.IsOver)
            return "comes before the end of the battle";
        call.Client.Battle = null;
        call.Answer("ResultEndGame", BattleRecords.Result(battle, call.Player, Spoils.Give(call.Player, battle, call.Now)));
        return null;
    }

    /// <summary>Lets the opponent strike as soon as it can, if it is its turn.</summary>
    static void LetOpponentThink(Call call, Battle battle, double secondsUntilTurn)
    {
        (Conversation client, Random chance, int turn) = (call.Client, call.Server.Chance, battle.TurnNumber);
        double thought = ShortestThought + chance.NextDouble() * (LongestThought - ShortestThought);
        _ = client.Later(secondsUntilTurn + thought, () =>
        {
            if (client.Battle != battle || battle.Turn || battle.TurnNumber != turn || battle.IsOver)
                return;
            (int from, int to) = Defender.Choose(battle, Opponents.CareOf(battle.Opponent.Player), chance);
            ActionName action = battle.Strike(from, to);
            client.Say(EventOf(action), BattleRecords.Action(action));
        });
    }

    const string NoBattle = "names no battle of this client";

    static Battle? Find(Call call) => call.Client.Battle is { } battle && battle.ID == call.Text(Keys.BattleID) ? battle : null;

    /// <summary>1 to 6; 0 for a text that names no slot of this side.</summary>
    static int Slot(Call call, string key, string side) =>
        Enumerable.Range(1, 6).FirstOrDefault(slot => call.Text(key) == $"{side}{slot}");

    static string EventOf(ActionName action) => $"ActionAnim_{action.Side}{action.From}";
}
