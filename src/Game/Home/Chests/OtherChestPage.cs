namespace Fortress.Game;

/// <summary>A locked chest that has to wait for another one, or is opened at once for gems.</summary>
sealed class OtherChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1108)
{
    protected override void Build()
    {
        base.Build();
        Panel.Add(new GemButton(Labels.Home.OpenNow, 860, 164, Data, () => Chest.Kind?.OpenNowGems ?? 0)
        {
            At = (62, ButtonsTop),
            Clicked = () => Buttons.OpenLocked(Place),
        });
    }
}
