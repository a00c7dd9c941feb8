namespace Fortress.Game;

/// <summary>A locked chest that has to wait for another one, or is opened at once for gems.</summary>
sealed class OtherChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1276)
{
    protected override void Build()
    {
        base.Build();
        var reason = new Text(Labels.Home.AnotherOpens, TextStyle.Label(48)) { At = (50, 8), Size = (700, 104) };
        AddWait(reason, () => Chest.Kind?.OpenNowGems ?? 0, () => Buttons.OpenLocked(Place));
    }
}
