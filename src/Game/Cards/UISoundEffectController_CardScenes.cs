using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard in the card room.</summary>
public sealed class UISoundEffectController_CardScenes() : MenuSounds("cards")
{
    public static bool UISound_ButtonClick_Play, UISound_AddLevel_Play;

    /// <summary>A copy or a super card has flown into a card.</summary>
    public static bool UISound_AddSuperCards_Play;

    /// <summary>The player has reached a new level.</summary>
    public static bool PlayerRises_Play;

    /// <summary>A badge that has just been earned is shown.</summary>
    public static bool BadgeEarned_Play;

    /// <summary>A flag, a sticker, a badge or a card cover is put on.</summary>
    public static bool PutOn_Play;

    /// <summary>A card of this rarity rises.</summary>
    public static Rarity? CardRises_Play;

    protected override void Serve()
    {
        Sounds.Serve(ref UISound_ButtonClick_Play, "UISound_ButtonClick");
        Sounds.Serve(ref UISound_AddLevel_Play, "UISound_AddLevel");
        Sounds.Serve(ref UISound_AddSuperCards_Play, "UISound_AddSuperCards");
        Sounds.Serve(ref PlayerRises_Play, "PlayerRises");
        Sounds.Serve(ref BadgeEarned_Play, "BadgeEarned");
        Sounds.Serve(ref PutOn_Play, "PutOn");
        Sounds.Serve(ref CardRises_Play, "CardRises");
    }
}
