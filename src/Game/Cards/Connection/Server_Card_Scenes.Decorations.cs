using static Fortress.Game.Answer;

namespace Fortress.Game;

// Flags, stickers, card covers and badges: what the player has, and which of them others see.
public sealed partial class Server_Card_Scenes
{
    public static CoverCard_Class? CoverCardClass;
    public static Flag_Class? FlagClass;
    public static Flag_Sticker_Class? FlagStickerClass;
    public static Badgs_Class? BadgsClass;

    /// <summary>Asks to take over the chosen flag, sticker and badge.</summary>
    public static bool SaveDecoritionChanges_BT;
    /// <summary>Asks to take over the chosen card cover.</summary>
    public static bool SaveCoverCardChanges_BT;

    static readonly Request
        ChangeFlag = ToChange("FlagChanger", "VerifySend_Flag_Changer", "FlagSelectedName"),
        ChangeFlagSticker = ToChange("FlagStickerChanger", "VerifySend_FlagSticker_Changer", "FlagStickerSelectedName"),
        ChangeCover = ToChange("CardCoverChanger", "VerifySend_CardCover_Changer", "CardCoverSelectedName"),
        ChangeBadge = ToChange("BadgeChanger", "VerifySend_Badge_Changer", "BadgeSelectedName", "NumberBadgeSelected");

    IEnumerable<Answer> Decorations =>
    [
        new("CoversCardList", "VerifySendCoversCardList", "Verify_SendCoversCardList", Latch, Record(() => CoverCardClass, list => CoverCardClass = list)),
        new("FlagsList", "VerifySendFlagsList", "Verify_SendFlagsList", Latch, Record(() => FlagClass, list => FlagClass = list)),
        new("FlagStickersList", "VerifySendFlagStickersList", "Verify_SendFlagStickersList", Latch, Record(() => FlagStickerClass, list => FlagStickerClass = list)),
        new("BadgesList", "VerifySendBadgesList", "Verify_SendBadgesList", Latch, Record(() => BadgsClass, list => BadgsClass = list)),
    ];

    void ChangeDecorations()
    {
        if (Take(ref SaveDecoritionChanges_BT))
        {
            if (UseButton_CustomizePage.FlagSelected_Name is string flag)
                Run(Show(ChangeFlag, flag, "Flag", ClickedFlagsInScroller.FlagName_Selected));
            if (UseButton_CustomizePage.StickerFlagSelected_Name is string sticker)
                Run(Show(ChangeFlagSticker, sticker, "FlagStiker", ClickedFlagStickersInScroller.FlagStickerName_Selected));
            if (UseButton_CustomizePage.BadgeSelected_Name is string badge && ClickedBadge_CustomizePage.Badges_NumberPlace is string place)
                Wear(badge, place);
        }
        if (Take(ref SaveCoverCardChanges_BT) && UseButton_CustomizePage.CoverSelected_Name is string cover)
            Run(Show(ChangeCover, cover, "CardCover", ClickedCoverCardsInScroller.CardCoverName_Selected));
    }

    /// <summary>The server knows a decoration by its place in the list, everybody else by its name.</summary>
    IEnumerable<Wait> Show(Request request, string place, string value, string? name)
    {
        yield return Wait.For(Deliver(request, place));
        UserClass_CardScenes?.Set(value, name);
        Server.DSJson1?.Set(value, name);
    }

    /// <summary>Puts a badge that has been earned on in "Badge1" to "Badge3". One that is worn already moves, and leaves its old place empty.</summary>
    void Wear(string badge, string place)
    {
        if (BadgsClass?.Text(badge) is not string tier || Tables.Badges.Tiers.TryGetValue(tier, out var reached) && reached.Step == 0)
            return;
        Deliver(ChangeBadge, badge, place);
        string[] places = ["Badg1", "Badg2", "Badg3"];
        string chosen = place.Replace("Badge", "Badg");
        if (UserClass_CardScenes is not UserClass player || !places.Contains(chosen))
            return;
        string[] elsewhere = [.. places.Where(other => other != chosen && player.Text(other) == tier)];
        if (elsewhere.Length > 1)
            return;
        foreach (KeyedRecord? shown in (KeyedRecord?[])[player, Server.DSJson1, assets.MainData])
        {
            shown?.Set(chosen, tier);
            foreach (string other in elsewhere)
                shown?.Set(other, null);
        }
    }
}

/// <summary>The page on which players choose what others see of them.</summary>
public static class UseButton_CustomizePage
{
    public static string? FlagSelected_Name, StickerFlagSelected_Name, BadgeSelected_Name, CoverSelected_Name;
}

/// <summary>The three places for badges.</summary>
public static class ClickedBadge_CustomizePage
{
    public static string? Badges_NumberPlace;
}

/// <summary>The player's flags.</summary>
public static class ClickedFlagsInScroller
{
    public static string? FlagName_Selected;
}

/// <summary>The player's flag stickers.</summary>
public static class ClickedFlagStickersInScroller
{
    public static string? FlagStickerName_Selected;
}

/// <summary>The player's card covers.</summary>
public static class ClickedCoverCardsInScroller
{
    public static string? CardCoverName_Selected;
}
