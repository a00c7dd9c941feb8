namespace Fortress.Game;

/// <summary>The player's coins and gems above the card room.</summary>
public sealed class ResourcesValueManager_CardScenes : Component
{
    public required CardPageData CardPageData { get; init; }
    public required TopBar Header { get; init; }

    protected override void Update() => (Header.Coins.Amount, Header.Gems.Amount) = (CardPageData.coin, CardPageData.gem);
}
