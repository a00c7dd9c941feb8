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
        Lists("CoversCardList", "VerifySendCoversCardList", "Verify_SendCoversCardList", () => CoverCardClass, list => CoverCardClass = list),
        Lists("FlagsList", "VerifySendFlagsList", "Verify_SendFlagsList", () => FlagClass, list => FlagClass = list),
        Lists("FlagStickersList", "VerifySendFlagStickersList", "Verify_SendFlagStickersList", () => FlagStickerClass, list => FlagStickerClass = list),
        Lists("BadgesList", "VerifySendBadgesList", "Verify_SendBadgesList", () => BadgsClass, list => BadgsClass = list),
    ];

    /// <summary>
    /// A list takes the place of the last one only where it says something else: with it comes a new wall, and the player may just be scrolling
    /// the old one.
    /// </summary>
    static Answer Lists<T>(string name, string reply, string replyText, Func<T?> held, Action<T> take) where T : Reply, new() =>
        new(name, reply, replyText, Latch, Record(held, told =>
        {
            told.Response_ID = held()?.Response_ID;
            if (told.Write() != held()?.Write())
                take(told);
        }));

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
