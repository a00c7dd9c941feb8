namespace Fortress.Game;

/// <summary>A locked chest that has to wait for another one, or is opened at once for gems.</summary>
sealed class OtherChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1276)
{
    protected override void Build()
    {
        base.Build();
        SceneObject strip = Panel.Add(new Picture("pills/time") { At = (52, ButtonsTop), Size = (880, 120) });
        strip.Add(new Picture("icons-pale/wait") { Size = (76, 76), Middle = (806, 60), Tint = Palette.Turquoise });
        strip.Add(new Text(Labels.Home.AnotherOpens, TextStyle.Label(48)) { At = (50, 8), Size = (700, 104) });
        Panel.Add(new GemButton(Labels.Home.OpenNow, 860, 164, Data, () => Chest.Kind?.OpenNowGems ?? 0)
        {
            At = (62, 1032),
            Clicked = () => Buttons.OpenLocked(Place),
        });
    }
}
