namespace Fortress.Game;

/// <summary>
/// Writes what something costs in gems, red as long as the player has too few. What has just been paid costs nothing any more, and goes
/// with its old price.
/// </summary>
public sealed class ChestOpenDM_TextManager(MainData MainData, Func<int> price) : Component
{
    (int Gems, bool IsEnough)? written;

    protected override void Update()
    {
        int gems = price();
        bool isEnough = MainData.gem >= gems;
        if (gems == 0 || (gems, isEnough) == written)
            return;
        written = (gems, isEnough);
        var label = (Text)Object;
        (label.Value, label.Colour) = ($"{gems}", isEnough ? SKColors.White : Palette.Short);
    }
}
