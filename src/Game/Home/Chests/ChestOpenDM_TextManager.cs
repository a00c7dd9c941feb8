namespace Fortress.Game;

/// <summary>
/// Writes what something costs in gems, red as long as the player has too few. What has just been paid costs nothing any more, and goes
/// with its old price.
/// </summary>
public sealed class ChestOpenDM_TextManager(MainData MainData, Func<int> price) : Component
{
    (int, bool)? written;

    protected override void Update()
    {
        (int, bool) now = (price(), MainData.gem >= price());
        if (now == written || now.Item1 == 0)
            return;
        written = now;
        var label = (Text)Object;
        (label.Value, label.Colour) = ($"{now.Item1}", now.Item2 ? SKColors.White : Palette.Short);
    }
}
