using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>What is heard at home: the music, as long as the player wants it, a click under every button, and the call to battle.</summary>
public sealed class UISoundEffectController_HomeScenes : Component
{
    public static bool UISound_AddCoin_Play;

    public required SceneObject LoadPage { get; init; }
    public required SceneObject StartBattlePage { get; init; }

    SoundPlayer UISound_MainMusicTheme = null!;
    SoundPlayer UISound_ButtonClick = null!;
    SoundPlayer UISound_StartBattle = null!;
    /// <summary>Each coin that lands sounds a little higher than the one before.</summary>
    SoundPlayer[] UISound_AddCoin = null!;
    int coins;
    bool Sound_StartBattle_OncePlay;

    protected override void Created()
    {
        SceneSounds sounds = Object.Add(new SceneSounds("home"));
        UISound_MainMusicTheme = sounds.Player("UISound_MainMusicTheme");
        UISound_ButtonClick = sounds.Player("UISound_ButtonClick");
        UISound_StartBattle = sounds.Player("UISound_StartBattle");
        UISound_AddCoin = sounds.Players("UISound_AddCoin");
    }

    protected override void SwitchedOn() => Stage.Hand.Touched += Click;

    protected override void SwitchedOff() => Stage.Hand.Touched -= Click;

    protected override void Update()
    {
        if (Server.DSJson1 is UserClass player)
            PlayMusic(player.MainMusic_Status);
        if (StartBattlePage.Shown && !Sound_StartBattle_OncePlay)
            CallToBattle();
        if (Take(ref UISound_AddCoin_Play))
            UISound_AddCoin[coins++ % UISound_AddCoin.Length].Play();
    }

    void PlayMusic(bool wanted)
    {
        if (wanted && !UISound_MainMusicTheme.IsPlaying && !LoadPage.Shown)
            UISound_MainMusicTheme.Play();
        else if (!wanted && UISound_MainMusicTheme.IsPlaying)
            UISound_MainMusicTheme.Stop();
    }

    void CallToBattle()
    {
        Sound_StartBattle_OncePlay = true;
        UISound_MainMusicTheme.Stop();
        UISound_StartBattle.Play();
    }

    void Click(Control? touched)
    {
        if (touched is Button { Enabled: true })
            UISound_ButtonClick.Play();
    }
}
