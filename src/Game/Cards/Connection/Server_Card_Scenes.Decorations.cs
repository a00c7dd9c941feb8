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

    static readonly string[] BadgePlaces = ["Badg1", "Badg2", "Badg3"];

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

    /// <summary>The change of flag, sticker, badge or card cover that was asked for last.</summary>
    public Delivery? Saving { get; private set; }

    void ChangeDecorations()
    {
        if (Take(ref SaveDecoritionChanges_BT))
        {
            if (UseButton_CustomizePage.FlagSelected_Name is string flag)
                Save(ChangeFlag, flag, "Flag", ClickedFlagsInScroller.FlagName_Selected);
            if (UseButton_CustomizePage.StickerFlagSelected_Name is string sticker)
                Save(ChangeFlagSticker, sticker, "FlagStiker", ClickedFlagStickersInScroller.FlagStickerName_Selected);
            if (UseButton_CustomizePage.BadgeSelected_Name is string badge && ClickedBadge_CustomizePage.Badges_NumberPlace is string place)
                Wear(badge, place);
        }
        if (Take(ref SaveCoverCardChanges_BT) && UseButton_CustomizePage.CoverSelected_Name is string cover)
            Save(ChangeCover, cover, "CardCover", ClickedCoverCardsInScroller.CardCoverName_Selected);
    }

    /// <summary>The server knows a decoration by its place in the list, everybody else by its name.</summary>
    void Save(Request request, string place, string value, string? name)
    {
        Saving = Deliver(request, place);
        Run(Keep(Saving, value, name));
    }

    /// <summary>Only what the server has heard of is kept.</summary>
    static IEnumerable<Wait> Keep(Delivery change, string value, string? name)
    {
        yield return Wait.For(change);
        if (change.Outcome != Outcome.Acknowledged)
            yield break;
        UserClass_CardScenes?.Set(value, name);
        Server.DSJson1?.Set(value, name);
    }

    /// <summary>Puts a badge that has been earned on in "Badge1" to "Badge3". One that is worn already moves, and leaves its old place empty.</summary>
    void Wear(string badge, string place)
    {
        if (BadgsClass?.Text(badge) is not string tier || Tables.Badges.Tiers.TryGetValue(tier, out var reached) && reached.Step == 0)
            return;
        Saving = Deliver(ChangeBadge, badge, place);
        int chosen = Array.IndexOf(BadgePlaces, place.Replace("Badge", "Badg"));
        if (UserClass_CardScenes is not UserClass player || chosen < 0)
            return;
        string?[] before = [.. BadgePlaces.Select(one => player.Text(one))];
        string?[] after = [.. before.Select((worn, at) => at == chosen ? tier : worn == tier ? null : worn)];
        if (before.Where((worn, at) => at != chosen && worn == tier).Count() < 2)
            Run(Wear(after, before, Saving));
    }

    /// <summary>They are worn at once, and taken off again if the server never hears of it.</summary>
    IEnumerable<Wait> Wear(string?[] badges, string?[] before, Delivery change)
    {
        Write(badges);
        yield return Wait.For(change);
        if (change.Outcome != Outcome.Acknowledged)
            Write(before);

        void Write(string?[] worn)
        {
            foreach (KeyedRecord? shown in (KeyedRecord?[])[UserClass_CardScenes, Server.DSJson1, assets.MainData])
                for (int at = 0; at < worn.Length; at++)
                    shown?.Set(BadgePlaces[at], worn[at]);
        }
    }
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
