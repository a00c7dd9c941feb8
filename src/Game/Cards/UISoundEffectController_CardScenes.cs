using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard in the card room. The music makes room for the great moments.</summary>
public sealed class UISoundEffectController_CardScenes() : MenuSounds("cards")
{
    public static bool UISound_ButtonClick_Play, UISound_AddLevel_Play;

    /// <summary>A copy or a super card has flown into a card.</summary>
    public static bool UISound_AddSuperCards_Play;

    /// <summary>The player has reached a new level.</summary>
    public static bool PlayerRises_Play;

    /// <summary>A card of this rarity rises.</summary>
    public static Rarity? CardRises_Play;

    /// <summary>Whether a page is shown that has sounds of its own.</summary>
    public required Func<bool> IsGreatMoment { get; init; }

    SoundPlayer PlayerRises = null!;
    Rotation UISound_AddSuperCards = null!;
    SoundPlayer[] UISound_AddLevel = [], CardRises = [];
    int NumberOfPlay_LevelSound;

    protected override void Created()
    {
        base.Created();
        UISound_AddSuperCards = new(Stage.Clock, Sounds.Players("UISound_AddSuperCards"));
        PlayerRises = Sounds.Player("PlayerRises");
        UISound_AddLevel = Sounds.Players("UISound_AddLevel");
        CardRises = Sounds.Players("CardRises");
    }

    protected override void Update()
    {
        if (Server.DSJson1 is UserClass player)
            PlayMusic(player.MainMusic_Status && !IsGreatMoment());
        PlayClick(ref UISound_ButtonClick_Play);
        if (Take(ref UISound_AddLevel_Play))
            UISound_AddLevel[NumberOfPlay_LevelSound++ % UISound_AddLevel.Length].Play();
        if (Take(ref UISound_AddSuperCards_Play))
            UISound_AddSuperCards.Play();
        if (Take(ref PlayerRises_Play))
            PlayerRises.Play();
        if (CardRises_Play is Rarity rarity)
            CardRises[(int)rarity].Play();
        CardRises_Play = null;
    }
}
