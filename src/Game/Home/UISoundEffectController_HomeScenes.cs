using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>
/// All that is heard at home. Whoever wants to be heard raises a request; the next frame plays it. The music plays as long as the player
/// wants it, and makes room for moments that have a sound of their own.
/// </summary>
public sealed class UISoundEffectController_HomeScenes() : MenuSounds("home")
{
    public static bool UISound_ButtonClick_Play, UISound_OpenChest_Play, UISound_ShowNextReward_Play;
    /// <summary>A chest drops in, then its lock turns.</summary>
    public static bool ChestLands_Play, ChestTrembles_Play;
    /// <summary>One sees how rare something is: a chest, a card in it, or super cards.</summary>
    public static Rarity? Rarity_Play;
    /// <summary>Coins or gems that the player has claimed spring up.</summary>
    public static bool RewardClaimed_Play;
    public static bool UISound_MainMusicTheme_Play, UISound_MainMusicTheme_Stop;
    /// <summary>A coin or a star of the last battle has landed.</summary>
    public static bool UISound_AddCoin_Play, UISound_AddScore_Play;
    /// <summary>Another coin or another copy of a card out of a chest is counted.</summary>
    public static bool UISound_AddCoin_RewardPage_Play, UISound_AddCard_RewardPage_Play;
    /// <summary>Another gem, coin or super card of a claimed reward is counted.</summary>
    public static bool UISound_AddGem_Play, UISound_Add_Coin_Play, UISound_AddSuperCard_Play;

    public required SceneObject StartBattlePage { get; init; }
    /// <summary>Where chests open.</summary>
    public required ChestRewardsPage RewardPage { get; init; }
    /// <summary>Where claimed rewards are counted.</summary>
    public required ArenaRewardPage ArenaRewards { get; init; }

    SoundPlayer UISound_OpenChest = null!;
    SoundPlayer UISound_ShowNextReward = null!;
    SoundPlayer UISound_StartBattle = null!;
    SoundPlayer ChestLands = null!, ChestTrembles = null!, LegendComes = null!, RewardClaimed = null!;
    SoundPlayer[] rarities = [];
    SoundPlayer? shining;
    Rotation UISound_AddCoin = null!, UISound_AddScore_GameReward = null!;
    Rotation UISound_AddCoin_RewardPage = null!, UISound_AddCard_RewardPage = null!;
    Rotation UISound_AddGem = null!, UISound_AddSuperCard = null!;
    bool Sound_StartBattle_OncePlay;

    protected override void Created()
    {
        base.Created();
        Rotation Turns(string name) => new(Stage.Clock, Sounds.Players(name));
        UISound_OpenChest = Sounds.Player("UISound_OpenChest");
        UISound_ShowNextReward = Sounds.Player("UISound_ShowNextReward");
        UISound_StartBattle = Sounds.Player("UISound_StartBattle");
        (ChestLands, ChestTrembles) = (Sounds.Player("ChestLands"), Sounds.Player("ChestTrembles"));
        (LegendComes, RewardClaimed) = (Sounds.Player("LegendComes"), Sounds.Player("RewardClaimed"));
        rarities = Sounds.Players("Rarity");
        (UISound_AddCoin, UISound_AddScore_GameReward) = (Turns("UISound_AddCoin"), Turns("UISound_AddScore_GameReward"));
        (UISound_AddCoin_RewardPage, UISound_AddCard_RewardPage) = (Turns("UISound_AddCoin_RewardPage"), Turns("UISound_AddCard_RewardPage"));
        (UISound_AddGem, UISound_AddSuperCard) = (Turns("UISound_AddGem"), Turns("UISound_AddSuperCard"));
    }

    protected override void Update()
    {
        PlayClick(ref UISound_ButtonClick_Play);
        if (Take(ref UISound_OpenChest_Play))
            UISound_OpenChest.Play();
        if (Take(ref ChestLands_Play))
            ChestLands.Play();
        if (Take(ref ChestTrembles_Play))
            ChestTrembles.Play();
        if (Take(ref RewardClaimed_Play))
            RewardClaimed.Play();
        if (Take(ref UISound_ShowNextReward_Play))
            ShowNextReward();
        if (Rarity_Play is Rarity rarity)
            Shine(rarity);
        Rarity_Play = null;
        Count(ref UISound_AddCoin_Play, UISound_AddCoin);
        Count(ref UISound_AddScore_Play, UISound_AddScore_GameReward);
        Count(ref UISound_AddCoin_RewardPage_Play, UISound_AddCoin_RewardPage, ChestOpens);
        Count(ref UISound_AddCard_RewardPage_Play, UISound_AddCard_RewardPage, ChestOpens);
        Count(ref UISound_AddGem_Play, UISound_AddGem, RewardIsCounted);
        Count(ref UISound_Add_Coin_Play, UISound_AddCoin_RewardPage, RewardIsCounted);
        Count(ref UISound_AddSuperCard_Play, UISound_AddSuperCard, RewardIsCounted);
        if (StartBattlePage.Shown && !Sound_StartBattle_OncePlay)
            CallToBattle();
        if (Server.DSJson1 is UserClass player)
            ServeMusic(player.MainMusic_Status);
    }

    bool ChestOpens => RewardPage.Page is not null;
    bool RewardIsCounted => ArenaRewards.ArenaRewards_Page.Shown;

    void ShowNextReward()
    {
        UISound_ShowNextReward.Play();
        // A legendary card keeps its back to the player for a while.
        if (Rarity_Play is null && RewardPage.Page?.Shines == Rarity.Legend)
            LegendComes.Play();
    }

    /// <summary>One hears how rare it is. The one before has to end.</summary>
    void Shine(Rarity rarity)
    {
        LegendComes.Stop();
        shining?.Stop();
        shining = rarities[(int)rarity];
        shining.Play();
    }

    /// <summary>What is counted where nobody sees it is not heard either.</summary>
    static void Count(ref bool request, Rotation sounds, bool isSeen = true)
    {
        if (Take(ref request) && isSeen)
            sounds.Play();
    }

    void ServeMusic(bool wanted)
    {
        if (wanted && Take(ref UISound_MainMusicTheme_Play))
            UISound_MainMusicTheme.Play();
        if (Take(ref UISound_MainMusicTheme_Stop))
            UISound_MainMusicTheme.Stop();
        PlayMusic(wanted && !ChestOpens && !RewardIsCounted && !StartBattlePage.Shown);
    }

    void CallToBattle()
    {
        Sound_StartBattle_OncePlay = true;
        UISound_MainMusicTheme.Stop();
        UISound_StartBattle.Play();
    }
}
