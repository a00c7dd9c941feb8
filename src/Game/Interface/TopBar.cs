/*
 * Lays out the player's level, experience, coins and gems at fixed places in one band. It sets no
 * values itself; they are reached through the properties.
 */
namespace Fortress.Game;

/// <summary>The band above cards and shop: level, experience, coins and gems.</summary>
public sealed class TopBar : SceneObject
{
    public TopBar(Action? moreCoins = null, Action? moreGems = null)
    {
        Size = (Stage.CanvasWidth, 130);
        Add(new Picture("menu/top"));
        Experience = Add(new PaintedBar(Tone.Blue, 246, 36, 27) { At = (690, 48) });
        Level = Add(new LevelStar(54) { Middle = (1000, 66) });
        // The action goes straight to the counter, null when the caller gives none.
        Coins = Add(new Counter("coin", 310, more: moreCoins) { At = (330, 34) });
        Gems = Add(new Counter("gem", 270, more: moreGems) { At = (28, 34) });
    }

    public PaintedBar Experience { get; }
    public LevelStar Level { get; }
    public Counter Coins { get; }
    public Counter Gems { get; }
}
