namespace Fortress.Game;

/// <summary>Flags, stickers and card covers: owned, chosen and worn in the same way, each under names of its own.</summary>
/// <param name="Icon">Its sign in the card room.</param>
/// <param name="Caption">What it is, in words.</param>
/// <param name="Place">How a place in the list is named to the server, before its number.</param>
/// <param name="Worn">Names the one that others see in the player's record.</param>
/// <param name="List">Those that the player owns; null until the server has told.</param>
/// <param name="Change">Asks the server to put on another one.</param>
public sealed record DecorationKind(string Icon, string Caption, string Place, string Worn, Func<DecorationList?> List, Request Change)
{
    static DecorationCaptions Captions => Tables.Badges.Decorations.KindCaptions;

    public static readonly DecorationKind
        Flags = new("flags", Captions.Flag, "Flag_", "Flag", () => Server_Card_Scenes.FlagClass, Server_Card_Scenes.ChangeFlag),
        Stickers = new("flagSticker", Captions.FlagSticker, "FlagSticker_", "FlagStiker", () => Server_Card_Scenes.FlagStickerClass, Server_Card_Scenes.ChangeFlagSticker),
        Covers = new("cardCover", Captions.CardCover, "CoverCard_", "CardCover", () => Server_Card_Scenes.CoverCardClass, Server_Card_Scenes.ChangeCover);

    /// <summary>The kind of a decoration, which ends its name.</summary>
    public static DecorationKind Of(string decoration) =>
        decoration.EndsWith("_FlagSticker") ? Stickers : decoration.EndsWith("_CoverCard") ? Covers : Flags;
}
