namespace Fortress.Game.Sound;

/// <summary>What is heard where players get things. A chest tells by these flags how far it is, and a gain that it is there, in whatever scene.</summary>
public abstract class ChestSounds(string scene) : MenuSounds(scene)
{
    /// <summary>It drops in, trembles, opens, and gives one thing after the other.</summary>
    public static bool ChestLands_Play, ChestTrembles_Play, UISound_OpenChest_Play, UISound_ShowNextReward_Play;
    /// <summary>One sees how rare something is: a chest, a card in it, or super cards.</summary>
    public static Rarity? Rarity_Play;
    /// <summary>A legendary card keeps its back to the player for a while.</summary>
    public static bool LegendComes_Play;
    /// <summary>Another coin or another copy of a card is counted.</summary>
    public static bool UISound_AddCoin_RewardPage_Play, UISound_AddCard_RewardPage_Play;
    /// <summary>What the player has got springs up, if it isn't rare.</summary>
    public static bool RewardClaimed_Play;
    /// <summary>Another gem, coin or super card of it is counted.</summary>
    public static bool UISound_AddGem_Play, UISound_Add_Coin_Play, UISound_AddSuperCard_Play;

    protected override void Serve()
    {
        // One hears how rare it is, and nothing else.
        if (Rarity_Play is not null)
        {
            Sounds.Hush("LegendComes");
            Sounds.Hush("Rarity");
        }
        Sounds.Serve(ref ChestLands_Play, "ChestLands");
        Sounds.Serve(ref ChestTrembles_Play, "ChestTrembles");
        Sounds.Serve(ref UISound_OpenChest_Play, "UISound_OpenChest");
        Sounds.Serve(ref UISound_ShowNextReward_Play, "UISound_ShowNextReward");
        Sounds.Serve(ref Rarity_Play, "Rarity");
        Sounds.Serve(ref LegendComes_Play, "LegendComes");
        Sounds.Serve(ref UISound_AddCoin_RewardPage_Play, "UISound_AddCoin_RewardPage", Game.Hall.IsOpen);
        Sounds.Serve(ref UISound_AddCard_RewardPage_Play, "UISound_AddCard_RewardPage", Game.Hall.IsOpen);
        Sounds.Serve(ref RewardClaimed_Play, "RewardClaimed");
        Sounds.Serve(ref UISound_AddGem_Play, "UISound_AddGem", Game.Hall.IsOpen);
        Sounds.Serve(ref UISound_Add_Coin_Play, "UISound_AddCoin_RewardPage", Game.Hall.IsOpen);
        Sounds.Serve(ref UISound_AddSuperCard_Play, "UISound_AddSuperCard", Game.Hall.IsOpen);
    }
}
