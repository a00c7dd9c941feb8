/*
 * Turns each decoration and person into pictures, named after the entry itself, so a lookup by
 * that name finds the file. The same emblem is painted in several forms: a flag also as a strip, a
 * cover also in the defence shape. People all go through Portrait, and only folder and scale vary.
 */
namespace Fortress.Painter.Sets;

/// <summary>What players choose for themselves, by the names that the server gives.</summary>
public static class DecorationSet
{
    /// <summary>
    /// Serves as the picture's box and as the area FlagStrip fills, so both change together.
    /// </summary>
    static readonly SKRect Strip = Box(0, 0, 250, 56);

    /// <summary>
    /// Small flags are made only for "unknown" and for names among the season's rewards; any other
    /// flag has no small picture. At .4 the box of 250 by 500 comes to 100 by 200.
    /// </summary>
    public static IEnumerable<Picture> All =>
    [
        .. from flag in Emblem.Decorations("_Flag")
           select new Picture($"flags/{flag.Name}", Box(0, 0, 250, 500), canvas => canvas.Flag(125, 0, 250, 500, flag.Emblem)) { Scale = 1.25f },
        .. from flag in Emblem.Decorations("_Flag")
           where flag.Name == "unknown" || Tables.Season.Rewards.Any(reward => reward.Name == flag.Name)
           select new Picture($"flags-small/{flag.Name}", Box(0, 0, 250, 500), canvas => canvas.Flag(125, 0, 250, 500, flag.Emblem)) { Scale = .4f },
        .. from cover in Emblem.Decorations("_CoverCard")
           select new Picture($"card-covers/{cover.Name}", Box(0, 0, 300, 424), canvas => canvas.CardCover(0, 0, 300, cover.Emblem)),
        .. from cover in Emblem.Decorations("_CoverCard")
           select new Picture($"card-covers-defence/{cover.Name}", Box(0, 0, 300, 424), canvas => canvas.DefenceCover(cover.Emblem)) { Scale = 250 / 300f },
        .. from flag in Emblem.Decorations("_Flag")
           select new Picture($"flag-strips/{flag.Name}", Strip, canvas => canvas.FlagStrip(Strip, flag.Emblem)),
        .. from sticker in Emblem.Decorations("_FlagSticker")
           select new Picture($"flag-stickers/{sticker.Name}", Centred(0, 0, 120, 120), canvas => canvas.Sticker(0, 0, 60, sticker.Emblem)) { Scale = 2.2f },
        .. People.Avatars.Concat(People.Kin).Select(person => Portrait("avatars", person)),
        .. People.Avatars.Concat(People.Kin).Select(person => Portrait("avatars-small", person) with { Scale = .5f }),
        .. People.Speakers.Select(person => Portrait("speakers", person)),
    ];

    /// <summary>
    /// Scale 1.6 turns the box of 256 into about 410. The small avatars replace it by .5, which
    /// gives 128.
    /// </summary>
    static Picture Portrait(string folder, Person person) =>
        new($"{folder}/{person.Name}", Centred(0, 0, 256, 256), canvas => canvas.Avatar(0, 0, 128, person)) { Scale = 1.6f };
}
