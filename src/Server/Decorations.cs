using System.Collections.Immutable;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What players show of themselves: a flag with its sticker, the backs of their cards, and three badges.</summary>
static class Decorations
{
    public static string[] Flags(Player player) => Owned(player, Tables.Badges.Decorations.Flags);
    public static string[] FlagStickers(Player player) => Owned(player, Tables.Badges.Decorations.FlagStickers);
    public static string[] CardCovers(Player player) => Owned(player, Tables.Badges.Decorations.CardCovers);

    public static string? ChangeFlag(Call call) => Change(call, "FlagSelectedName", Flags, name => call.Player.Flag = name);

    public static string? ChangeFlagSticker(Call call) =>
        Change(call, "FlagStickerSelectedName", FlagStickers, name => call.Player.FlagSticker = name);

    public static string? ChangeCardCover(Call call) =>
        Change(call, "CardCoverSelectedName", CardCovers, name => call.Player.CardCover = name);

    /// <summary>A badge that is worn in another place moves, and leaves that one empty.</summary>
    public static string? ChangeBadge(Call call)
    {
        string?[] worn = call.Player.Badges;
        int place = Array.IndexOf(["Badge1", "Badge2", "Badge3"], call.Text("NumberBadgeSelected"));
        if (place < 0 || Tables.Badges.All.FirstOrDefault(badge => badge.Name == call.Text("BadgeSelectedName")) is not { } chosen)
            return "names no badge, or no place";
        int step = chosen.StepAt(call.Player.CountFor(chosen, call.Now));
        if (step == 0)
            return "names a badge that the player hasn't earned";
        string tier = chosen.Tiers[step];
        for (int other = 0; other < worn.Length; other++)
            worn[other] = other == place ? tier : worn[other] == tier ? null : worn[other];
        return null;
    }

    /// <summary>Clients name a decoration by its place in the list that they got, such as "Flag_2".</summary>
    static string? Change(Call call, string key, Func<Player, string[]> list, Action<string> show)
    {
        string[] owned = list(call.Player);
        if (!int.TryParse(call.Text(key).Split('_')[^1], out int place) || place < 1 || place > owned.Length)
            return "names an empty place";
        show(owned[place - 1]);
        return null;
    }

    static string[] Owned(Player player, ImmutableArray<Decoration> all) =>
        [.. all.Select(one => one.Name).Where(player.Decorations.Contains)];
}
