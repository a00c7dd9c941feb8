using static Fortress.Game.Answer;

namespace Fortress.Game;

// Flags, stickers, card covers and badges: what the player has, and which of them others see.
public sealed partial class Server_Card_Scenes
{
    public static CoverCard_Class? CoverCardClass;
    public static Flag_Class? FlagClass;
    public static Flag_Sticker_Class? FlagStickerClass;
    public static Badgs_Class? BadgsClass;

    public static readonly Request
        ChangeFlag = ToChange("FlagChanger", "VerifySend_Flag_Changer", "FlagSelectedName"),
        ChangeFlagSticker = ToChange("FlagStickerChanger", "VerifySend_FlagSticker_Changer", "FlagStickerSelectedName"),
        ChangeCover = ToChange("CardCoverChanger", "VerifySend_CardCover_Changer", "CardCoverSelectedName"),
        ChangeBadge = ToChange("BadgeChanger", "VerifySend_Badge_Changer", "BadgeSelectedName", "NumberBadgeSelected");

    static readonly string[]
        BadgePlaces = ["Badg1", "Badg2", "Badg3"],
        Worn = ["Flag", "FlagStiker", "CardCover", .. BadgePlaces];

    IEnumerable<Answer> Decorations =>
    [
        new("CoversCardList", "VerifySendCoversCardList", "Verify_SendCoversCardList", Latch, Record(() => CoverCardClass, list => CoverCardClass = list)),
        new("FlagsList", "VerifySendFlagsList", "Verify_SendFlagsList", Latch, Record(() => FlagClass, list => FlagClass = list)),
        new("FlagStickersList", "VerifySendFlagStickersList", "Verify_SendFlagStickersList", Latch, Record(() => FlagStickerClass, list => FlagStickerClass = list)),
        new("BadgesList", "VerifySendBadgesList", "Verify_SendBadgesList", Latch, Record(() => BadgsClass, list => BadgsClass = list)),
    ];

    /// <summary>Puts a flag, a sticker or a card cover on.</summary>
    public Errand PutOn(string decoration)
    {
        DecorationKind kind = DecorationKind.Of(decoration);
        // The server knows it by its place in the newest list, which may have come since it was tapped.
        int place = kind.List()!.Owned.TakeWhile(one => one != decoration).Count() + 1;
        return Choose(kind.Change, [$"{kind.Place}{place}"], null, () => UserClass_CardScenes, [(kind.Worn, decoration)]);
    }

    /// <summary>Puts a badge on in one of three places, counted from 0. One that is worn already moves, and leaves its old place empty.</summary>
    public Errand PutOn(string badge, int place)
    {
        string? tier = BadgsClass!.Text(badge);
        return Choose(ChangeBadge, [badge, $"Badge{place + 1}"], null, () => UserClass_CardScenes,
            [(BadgePlaces[place], tier), .. from other in BadgePlaces where other != BadgePlaces[place] && UserClass_CardScenes?.Text(other) == tier select (other, (string?)null)]);
    }
}
