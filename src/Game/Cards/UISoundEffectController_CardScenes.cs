using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>All that is heard in the card room. The music makes room for the great moments.</summary>
public sealed class UISoundEffectController_CardScenes : Component
{
    public static bool UISound_ButtonClick_Play, UISound_AddLevel_Play, UISound_AddSuperCards_Play;

    /// <summary>A card of this rarity rises.</summary>
    public static Rarity? CardRises_Play;

    public required SceneObject LoadPage { get; init; }

    /// <summary>Whether a page is shown that has sounds of its own.</summary>
    public required Func<bool> IsGreatMoment { get; init; }

    SoundPlayer UISound_MainMusicTheme = null!, UISound_ButtonClick = null!, UISound_AddSuperCards = null!;
    SoundPlayer[] UISound_AddLevel = [], CardRises = [];
    int NumberOfPlay_LevelSound;

    protected override void Created()
    {
        SceneSounds sounds = Object.Add(new SceneSounds("cards"));
        UISound_MainMusicTheme = sounds.Player("UISound_MainMusicTheme");
        UISound_ButtonClick = sounds.Player("UISound_ButtonClick");
        UISound_AddSuperCards = sounds.Player("UISound_AddSuperCards");
        UISound_AddLevel = sounds.Players("UISound_AddLevel");
        CardRises = sounds.Players("CardRises");
    }

    protected override void SwitchedOn() => Stage.Hand.Touched += Click;

    protected override void SwitchedOff() => Stage.Hand.Touched -= Click;

    protected override void Update()
    {
        if (Server.DSJson1 is UserClass player)
            PlayMusic(player.MainMusic_Status && !IsGreatMoment());
        if (Take(ref UISound_ButtonClick_Play))
            UISound_ButtonClick.Play();
        if (Take(ref UISound_AddLevel_Play))
            UISound_AddLevel[NumberOfPlay_LevelSound++ % UISound_AddLevel.Length].Play();
        if (Take(ref UISound_AddSuperCards_Play))
            UISound_AddSuperCards.Play();
        if (CardRises_Play is Rarity rarity)
            CardRises[(int)rarity].Play();
        CardRises_Play = null;
    }

    void PlayMusic(bool wanted)
    {
        if (wanted && !UISound_MainMusicTheme.IsPlaying && !LoadPage.Shown)
            UISound_MainMusicTheme.Play();
        else if (!wanted && UISound_MainMusicTheme.IsPlaying)
            UISound_MainMusicTheme.Stop();
    }

    void Click(Control? touched)
    {
        if (touched is Button { Enabled: true })
            UISound_ButtonClick.Play();
    }
}
