using System.Text.Json.Nodes;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>One of the four places for won chests.</summary>
public sealed class ChestSlot
{
    /// <summary>Kind and arena, "EpicChestCup12"; null where no chest stands.</summary>
    public string? Name { get; set; }
    /// <summary>When the lock is open; null while nobody has touched it.</summary>
    public DateTimeOffset? OpensAt { get; set; }

    /// <summary>The chest that stands here.</summary>
    public ChestName Chest => ChestName.Read(Name) ?? throw new InvalidOperationException("No chest stands here.");

    public string StatusAt(DateTimeOffset now) =>
        Name is null ? "NotChest" : OpensAt is null ? "Lock" : TimeLeft(now) > TimeSpan.Zero ? "Opening" : "Opened";

    public DateTimeOffset? WaitsUntil(DateTimeOffset now) => StatusAt(now) == "Opening" ? OpensAt : null;

    /// <summary>A chest is open a second early: clients ask from then on, with every frame, until it is.</summary>
    public TimeSpan TimeLeft(DateTimeOffset now) =>
        OpensAt - now is { } left && left > TimeSpan.FromSeconds(1) ? left : TimeSpan.Zero;
}

/// <summary>The four chests of the home screen: one unlocks at a time, and gems open them earlier.</summary>
static class Chests
{
    /// <summary>Sends what the client's slot should show.</summary>
    public static void Tell(Call call, int slot)
    {
        ChestSlot chest = Find(call, slot);
        call.Tell($"ChestDate{slot}", new JsonObject
        {
            [$"ChesDate{slot}"] = Times.Write(chest.WaitsUntil(call.Now)),
            [$"ChesStatus{slot}"] = chest.StatusAt(call.Now),
        });
        TellTime(call, slot);
    }

    public static void TellTime(Call call) => TellTime(call, Slot(call));

    static void TellTime(Call call, int slot)
    {
        ChestSlot chest = Find(call, slot);
        string status = chest.StatusAt(call.Now);
        call.Tell($"ChestTime{slot}", new JsonObject
        {
            // Below 0 no countdown is shown and an ended one is cleared away; 0 would be taken for one that still runs.
            [$"chest{slot}Time"] = status == "Opening" ? (int)chest.TimeLeft(call.Now).TotalMilliseconds : -1,
            [$"ChesStatus{slot}"] = status,
        });
    }

    public static string? Unlock(Call call)
    {
        int slot = Slot(call);
        ChestSlot chest = call.Player.Chests[slot - 1];
        if (chest.StatusAt(call.Now) != "Lock")
            return Refuse(call, $"is for a chest that is {chest.StatusAt(call.Now)}");
        if (call.Player.Chests.Any(other => other.StatusAt(call.Now) == "Opening"))
            return Refuse(call, "comes while another chest is opening");

        chest.OpensAt = call.Now + LockTime(call.Player, slot);
        Tell(call, slot);
        return null;
    }

    public static string? Open(Call call) => Open(call, "Opened", _ => 0);

    /// <summary>The chest whose time runs, for gems by the time left.</summary>
    public static string? OpenEarly(Call call) =>
        Open(call, "Opening", chest => Tables.Chests.GemsFor(chest.TimeLeft(call.Now)));

    /// <summary>A locked chest while another one opens, for gems by its kind.</summary>
    public static string? OpenLocked(Call call) =>
        Open(call, "Lock", chest => chest.Chest.Kind.OpenNowGems);

    static string? Open(Call call, string status, Func<ChestSlot, int> price)
    {
        int slot = Slot(call);
        Player player = call.Player;
        ChestSlot chest = Find(call, slot);
        string current = chest.StatusAt(call.Now);
        // The time may have run out while the request was on its way.
        if (current != status && (current, status) != ("Opened", "Opening"))
            return Refuse(call, $"is for a chest that is {current}");
        int gems = price(chest);
        if (player.Gem < gems)
            return Refuse(call, $"costs {gems} gems, the player has {player.Gem}");

        player.Gem -= gems;
        Contents contents = IsFirst(player, slot)
            ? Contents.OfFirstChest()
            : Contents.Draw(player, chest.Chest.Kind.Kind, chest.Chest.Arena ?? 1, call.Server.Chance);
        player.Chests[slot - 1] = new ChestSlot();
        Give(call, contents);
        Tell(call, slot);
        return null;
    }

    /// <summary>A chest from one of the reward tracks, opened at once.</summary>
    public static void GiveReward(Call call, string kind) =>
        Give(call, Contents.Draw(call.Player, kind, Tables.Arenas.At(call.Player.Cup).Number, call.Server.Chance));

    /// <param name="answer">The event that tells what was in it.</param>
    public static void Give(Call call, Contents contents, string answer = "RewardsChest")
    {
        Player player = call.Player;
        player.OpenedChests++;
        player.Coin += contents.Coins;
        var record = new JsonObject { ["CoinAmu"] = contents.Coins };
        foreach ((int index, (Card? card, int copies)) in contents.Cards.Index())
        {
            if (card is not null)
                player.AddCopies(card, copies);
            record[$"CardName{index + 1}"] = card?.Key ?? Tables.Shop.DailyOffers.Names.NothingToSell;
            record[$"CardAmu{index + 1}"] = copies;
        }
        call.Answer(answer, record);
    }

    /// <summary>When the clock was set back, no lock takes longer than it ever did.</summary>
    static ChestSlot Find(Call call, int slot)
    {
        ChestSlot chest = call.Player.Chests[slot - 1];
        if (chest.StatusAt(call.Now) == "Opening" && call.Now + LockTime(call.Player, slot) is var latest && chest.OpensAt > latest)
            chest.OpensAt = latest;
        return chest;
    }

    static TimeSpan LockTime(Player player, int slot) => TimeSpan.FromMinutes(IsFirst(player, slot)
        ? Tables.Chests.FirstChest.UnlockMinutes
        : player.Chests[slot - 1].Chest.Kind.UnlockMinutes);

    static bool IsFirst(Player player, int slot) => player.OpenedChests == 0
        && slot == Tables.Chests.FirstChest.Slot && player.Chests[slot - 1].Chest.Kind.Rarity == Rarity.Normal;

    /// <summary>The client may have changed its slot already, so it is told how the slot really is.</summary>
    static string Refuse(Call call, string why)
    {
        Tell(call, Slot(call));
        return why;
    }

    static int Slot(Call call) => call.Text(Keys.Chest)[^1] - '0';
}
