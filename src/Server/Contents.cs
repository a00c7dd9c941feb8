/*
 * Works out what a chest gives and returns it as a record, storing nothing itself. Chests by kind
 * and arena roll their total, rarities and coins from tables, and shop chests take fixed numbers
 * from their page. Both fix a rarity and a count for each slot first, then let DrawCards pick the
 * cards. The first chest is a fixed list and needs neither chance nor player.
 */
using System.Collections.Immutable;
using Fortress.Rules;

namespace Fortress.LocalServer;

/// <summary>What comes out of a chest: coins, and copies of several cards; no card where there is none to give.</summary>
sealed record Contents(int Coins, IReadOnlyList<(Card? Card, int Copies)> Cards)
{
    public static Contents OfFirstChest() => new(
        Tables.Chests.FirstChest.Coins,
        [.. Tables.Chests.FirstChest.Cards.Select(card => (Rules.Cards.Find(card.Name), card.Amount))]);

    public static Contents Draw(Player player, string kind, int arena, Random chance)
    {
        ChestRewards rules = Tables.Chests.Rewards;
        ChestContents shown = Tables.Chests.ContentsOf(kind, arena);
        ImmutableArray<ChestRewardSlot> slots = rules.Home[kind];
        // An override for just this kind and arena wins. Otherwise the first character is skipped,
        // so "x3" gives 3, and an empty text gives 0.
        int marker = rules.MarkerOverride is var other && (other.Kind, other.Arena) == (kind, arena) ? other.Marker :
            shown.Marker == "" ? 0 : int.Parse(shown.Marker[1..]);

        int cards = DrawFrom(shown.Cards, chance);
        int shared = cards - slots.Count(slot => slot.Copies is not null) * marker;
        // Rolled once into an array, because the counts below and the cards must go by the same
        // rarities.
        Rarity[] rarities = [.. slots.Select(slot => DrawFrom(slot.Odds, chance))];
        int[] copies = [.. slots.Zip(rarities, (slot, rarity) =>
        {
            int most = kind == "LegendChest" ? int.MaxValue : rules.Most.GetValueOrDefault(rarity, int.MaxValue);
            return slot.Copies is null ? Math.Clamp(shared * slot.Share / 100, 1, most) : marker;
        })];
        // Slot 0 takes what rounding and clamping leave over, even past its cap, so that the sum
        // is the total. With 40 cards, a marker of 3 and shares of 60 and 40, 37 splits into 22
        // and 14, and slot 0 becomes 23.
        copies[0] += cards - copies.Sum();
        return new Contents(DrawFrom(shown.Coins, chance), DrawCards(player, rarities, copies, arena, chance));
    }

    /// <summary>A chest of the shop holds exactly what its page says.</summary>
    public static Contents OfShopChest(Player player, ShopChest chest, Random chance)
    {
        ShopChestContents shown = Tables.Chests.ShopContentsOf(chest.Type, Tables.Chests.ShopArenaAt(player.Cup));
        ImmutableArray<Rarity> rarities = Tables.Chests.ShopRewards.Slots[chest.Type];
        int common = shown.Cards - shown.Epic - shown.Scarce - shown.Legend, shares = rarities.Count(rarity => rarity == Rarity.Normal);
        // Common cards are spread evenly, earlier slots first: 11 over 3 gives 4, 4, 3. This adds
        // up only while the Normal slots come before all others.
        return new Contents(shown.Coins, DrawCards(player, rarities, [.. rarities.Select((rarity, slot) => rarity switch
        {
            Rarity.Epic => shown.Epic,
            Rarity.Scarce => shown.Scarce,
            Rarity.Legend => shown.Legend,
            _ => (common + shares - 1 - slot) / shares,
        })], shown.Arena, chance));
    }

    static (Card?, int)[] DrawCards(Player player, IEnumerable<Rarity> rarities, int[] copies, int arena, Random chance)
    {
        List<Card> drawn = [];
        return [.. rarities.Zip(copies, (rarity, count) =>
        {
            // The copies of a slot without a card are lost, not moved to another.
            if (DrawCard(player, rarity, arena, drawn, chance) is not { } card)
                return (null, 0);
            drawn.Add(card);
            return ((Card?)card, count);
        })];
    }

    /// <summary>A card of this rarity that drops here and that the player can use, or else of a more common one.</summary>
    /// <param name="room">Copies that it must still be able to take.</param>
    public static Card? DrawCard(Player player, Rarity rarity, int arena, List<Card> drawn, Random chance, int room = 1)
    {
        HashSet<string> dropping = [.. Tables.Arenas.Arenas.Take(arena).SelectMany(lower => lower.NewCards)];
        Card[] usable = [.. Rules.Cards.All.Where(card =>
            (card.Starter || dropping.Contains(card.Code)) && !drawn.Contains(card) && player.RoomFor(card) >= room)];
        // Normal falls back to Epic too.
        foreach (Rarity next in (Rarity[])[rarity, Rarity.Epic, Rarity.Normal])
        {
            Card[] possible = [.. usable.Where(card => card.Rarity == next)];
            if (possible.Length > 0)
                return possible[chance.Next(possible.Length)];
        }
        return null;
    }

    static Rarity DrawFrom(Dictionary<Rarity, int> odds, Random chance)
    {
        int point = chance.Next(odds.Values.Sum());
        // With weights 70, 25 and 5, point 80 drops to 10, then to -15: the second is taken. A
        // weight of 0 never is.
        return odds.First(row => (point -= row.Value) < 0).Key;
    }

    /// <summary>A number from a range as pages show it: "48 - 30".</summary>
    static int DrawFrom(string range, Random chance)
    {
        int[] ends = [.. range.Split('-').Select(int.Parse).Order()];
        // Both ends can come up, and a single number gives itself.
        return chance.Next(ends[0], ends[^1] + 1);
    }
}
