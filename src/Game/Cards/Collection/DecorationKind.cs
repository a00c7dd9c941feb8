namespace Fortress.Game;

/// <summary>Flags, stickers and card covers: owned, chosen and worn in the same way, each under names of its own.</summary>
/// <param name="Icon">Its sign in the card room.</param>
/// <param name="Caption">What it is, in words.</param>
/// <param name="Place">How a place in the list is named to the server, before its number.</param>
/// <param name="Worn">Names the one that others see in the player's record.</param>
/// <param name="List">Those that the player owns; null until the server has told.</param>
/// <param name="Note">Notes a place for the server, and what lies there.</param>
public sealed record DecorationKind(string Icon, string Caption, string Place, string Worn, Func<DecorationList?> List, Action<string, string> Note)
{
    static DecorationCaptions Captions => Tables.Badges.Decorations.KindCaptions;

    public static readonly DecorationKind
        Flags = new("flags", Captions.Flag, "Flag_", "Flag", () => Server_Card_Scenes.FlagClass, (place, name) =>
            (UseButton_CustomizePage.FlagSelected_Name, ClickedFlagsInScroller.FlagName_Selected) = (place, name)),
        Stickers = new("flagSticker", Captions.FlagSticker, "FlagSticker_", "FlagStiker", () => Server_Card_Scenes.FlagStickerClass, (place, name) =>
            (UseButton_CustomizePage.StickerFlagSelected_Name, ClickedFlagStickersInScroller.FlagStickerName_Selected) = (place, name)),
        Covers = new("cardCover", Captions.CardCover, "CoverCard_", "CardCover", () => Server_Card_Scenes.CoverCardClass, (place, name) =>
            (UseButton_CustomizePage.CoverSelected_Name, ClickedCoverCardsInScroller.CardCoverName_Selected) = (place, name));

    /// <summary>Chooses one to be worn. Its place is that in the newest list, which may have come since it was tapped.</summary>
    public void Choose(string decoration) =>
        Note($"{Place}{List()!.Owned.TakeWhile(one => one != decoration).Count() + 1}", decoration);

    /// <summary>The kind of a decoration, which ends its name.</summary>
    public static DecorationKind Of(string decoration) =>
        decoration.EndsWith("_FlagSticker") ? Stickers : decoration.EndsWith("_CoverCard") ? Covers : Flags;
}
