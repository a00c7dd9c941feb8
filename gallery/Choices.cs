/*
 * Lays out decorations in rows that run from right to left, each x counted down from the first:
 * flags with stickers, portraits, card covers and a selection of badge tiers.
 */
namespace Fortress.Gallery;

/// <summary>What players choose for themselves, and what they earn: flags, stickers, card covers, portraits and badges.</summary>
public sealed class Choices : Sample
{
    protected override void Build()
    {
        Add(new Picture("grounds/lists"));
        Decorations table = Tables.Badges.Decorations;
        string[] flags = [.. table.Flags.Select(flag => flag.Name), "FromTheFuture_Flag"];
        // Read with the index of flags, so it must be at least as long; if both tables are equally
        // long, the null falls to the added flag.
        string?[] stickers = [.. table.FlagStickers.Select(sticker => sticker.Name), null];
        for (int i = 0; i < flags.Length; i++)
            Add(new Flag(200, flags[i], stickers[i]) { At = (830 - i * 260, 40) });

        string[] portraits = ["avatars/Avatar1", "avatars/Avatar2", "avatars/Avatar3", "speakers/king", "speakers/queen", "speakers/guard", "speakers/general"];
        for (int i = 0; i < portraits.Length; i++)
            Add(new Picture(portraits[i]) { Size = (130, 130), Middle = (990 - i * 150, 570) });

        string[] covers = ["SwordsManCard_CoverCard", "FromTheFuture_CoverCard"];
        for (int i = 0; i < covers.Length; i++)
            Add(new Picture(PictureOf.Decoration(covers[i])) { Size = (200, 283), At = (840 - i * 230, 670) });

        // Takes places 3, 10, 17 and so on. Eight fill a row, so i = 9 stands second in the second
        // row.
        string[] tiers = [.. Tables.Badges.Tiers.Keys.Where((_, place) => place % 7 == 3)];
        for (int i = 0; i < tiers.Length; i++)
            Add(new Badge(80, tiers[i]) { Middle = (985 - i % 8 * 130, 1030 + i / 8 * 84) });
    }
}
