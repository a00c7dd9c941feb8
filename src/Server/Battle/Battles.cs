using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What the game asks in a battle. Nobody says when an action has ended: the server knows how long each takes.</summary>
static class Battles
{
    /// <summary>Seconds that an opponent thinks. Never less: the game may be a little behind.</summary>
    const double ShortestThought = 1.3, LongestThought = 2.8;

    /// <summary>
    /// Seconds after which an opponent acts no more. A turn takes fifteen, so that what he does always arrives before the game passes the
    /// turn by itself: its clock stands when it hasn't heard of the server for a few seconds.
    /// </summary>
    const double LongestDelay = 8;

    /// <summary>Seconds before which no turn of the opponent can have run out.</summary>
    const double ShortestTurn = 14;

    public static string? Start(Call call)
    {
        if (call.Player.AttackDeck.Contains(""))
            return "comes from a player whose battle deck isn't full";
        Raids.CatchUp(call.Player, call.Now, call.Server.Chance);
        Fighter player = Fighter.Of(call.Player, call.Player.AttackDeck);
        Begin(call, new Battle(player, Opponents.For(player, call.Now, call.Server.Chance)));
        return null;
    }

    /// <summary>A player fights one battle at a time: whoever begins another has left the one before.</summary>
    public static void Begin(Call call, Battle battle)
    {
        Conversation? field = call.Player.Unfinished is { ID: { } before } ? call.Server.FieldOf(before) : null;
        if (Spoils.Lose(call.Player) is { } loss && field is not null && field != call.Client)
            EndEarly(call, field, loss);
        call.Player.Unfinished = BattleReport.Of(battle, call.Now);
        call.Answer("gameData", BattleRecords.Start(battle, call.Now));
        call.Afterwards(() => call.Client.Battle = battle);
    }

    /// <summary>Nobody plays on for nothing: where the battle was being fought, on another device, its result comes at once.</summary>
    static void EndEarly(Call call, Conversation field, Spoils loss)
    {
        JsonObject result = BattleRecords.Result(field.Battle!, call.Player, loss);
        // What stood there counts no more.
        result["PLYScore"] = 0;
        call.Afterwards(() =>
        {
            field.Battle = null;
            field.Say("ResultEndGame", result);
        });
    }

    /// <summary>The player has chosen who strikes whom.</summary>
    public static string? Strike(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        int from = Slot(call, "CardName"), to = Slot(call, "TargetName");
        if (!battle.Turn || !battle.Allows(from, to))
            return "is against the rules";
        Battle next = battle.Copy();
        ActionName action = next.Strike(from, to);
        call.Answer(EventOf(action), BattleRecords.Action(action));
        GoOn(call, next, ActionPlan.Of(action).UntilNextTurn);
        return null;
    }

    /// <summary>Nobody has acted in time.</summary>
    public static string? PassTurn(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        if (!battle.Turn && call.Now < battle.TurnBegins.AddSeconds(ShortestTurn))
            return "comes in the turn of the opponent, who still has time";
        Battle next = battle.Copy();
        next.PassTurn();
        GoOn(call, next, secondsUntilTurn: 0);
        return null;
    }

    public static string? End(Call call)
    {
        if (Find(call) is not { } battle)
            return NoBattle;
        if (battle.Spoils is not { } spoils)
            return "comes before the end of the battle, or after it was left";
        call.Answer("ResultEndGame", BattleRecords.Result(battle, call.Player, spoils));
        return null;
    }

    /// <summary>Whoever leaves a battle before its end has lost it. One from which the server itself has sent the player away counts for nobody.</summary>
    public static void Leave(GameServer server, Conversation client)
    {
        if (client.Battle is { Spoils: null } battle)
            server.Store.Change(battle.Player.Player.QuintarID, player =>
            {
                if (player.Unfinished?.ID != battle.ID)
                    return;
                if (server.IsClosing)
                    player.Unfinished = null;
                else
                    Spoils.Lose(player);
            });
        client.Battle = null;
    }

    static void GoOn(Call call, Battle next, double secondsUntilTurn)
    {
        next.TurnBegins = call.Now.AddSeconds(secondsUntilTurn);
        Pay(call.Player, next, call.Now);
        call.Afterwards(() =>
        {
            call.Client.Battle = next;
            if (!next.Turn && !next.IsOver)
                LetOpponentThink(call.Server, call.Client, next, secondsUntilTurn);
        });
    }

    /// <summary>A battle pays in the moment that decides it: who closes the game before the result is shown has won all the same.</summary>
    static void Pay(Player player, Battle battle, DateTimeOffset now)
    {
        if (battle.IsOver && player.Unfinished?.ID == battle.ID)
            battle.Spoils = Spoils.Give(player, battle, now);
    }

    static void LetOpponentThink(GameServer server, Conversation client, Battle battle, double secondsUntilTurn)
    {
        double thought = ShortestThought + server.Chance.NextDouble() * (LongestThought - ShortestThought);
        _ = client.Later(secondsUntilTurn + thought, () =>
        {
            DateTimeOffset now = server.Clock.GetUtcNow();
            if (client.Battle != battle || now >= battle.TurnBegins.AddSeconds(LongestDelay))
                return;
            (int from, int to) = Defender.Choose(battle, Opponents.CareOf(battle.Opponent.Player), server.Chance);
            Battle next = battle.Copy();
            ActionName action = next.Strike(from, to);
            if (next.IsOver)
                server.Store.Change(battle.Player.Player.QuintarID, player => Pay(player, next, now));
            client.Battle = next;
            client.Say(EventOf(action), BattleRecords.Action(action));
        });
    }

    const string NoBattle = "names no battle of this client";

    static Battle? Find(Call call) => call.Client.Battle is { } battle && battle.ID == call.Text(Keys.BattleID) ? battle : null;

    static int Slot(Call call, string key) => call.Text(key)[^1] - '0';

    static string EventOf(ActionName action) => $"ActionAnim_{action.Side}{action.From}";
}
