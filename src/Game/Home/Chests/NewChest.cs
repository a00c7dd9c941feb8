namespace Fortress.Game;

/// <summary>A chest that was just won falls into its place as soon as the player can see it.</summary>
public sealed class NewChest(HomeChest place, SceneObject loadPage) : Component
{
    const float Height = 560, FallSeconds = .55f, UntilGround = .2f;

    protected override void Update()
    {
        if (!place.IsNew)
            return;
        Chest chest = ((ChestPlace)Object).Chest;
        chest.Opacity = loadPage.Shown ? 0 : 1;
        if (!loadPage.Shown)
            Run(Fall(chest));
    }

    IEnumerable<Wait> Fall(Chest chest)
    {
        place.IsNew = false;
        float ground = chest.Y;
        chest.Y -= Height;
        chest.MoveTo(chest.X, ground, FallSeconds, Ease.OutBounce);
        yield return Seconds(UntilGround);
        Object.Beat(1.06f);
    }
}
