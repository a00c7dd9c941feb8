namespace Fortress.Game;

/// <summary>The chest whose lock opens, with the time that is left. Gems open it at once.</summary>
sealed class OpeningChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1276)
{
    protected override void Build()
    {
        base.Build();
        SceneObject strip = Panel.Add(new Picture("pills/time") { At = (52, ButtonsTop), Size = (880, 120) });
        strip.Add(new Picture("icons-pale/wait") { Size = (76, 76), Middle = (806, 60), Tint = Palette.Turquoise });
        strip.Add(new TimeText(72, TextStyle.Number(72, 4) with { Colour = Palette.Turquoise }) { At = (60, 8), Size = (680, 104) }).Add(new Countdown(Chest));
        Panel.Add(new GemButton(Labels.Home.OpenNow, 860, 164, Data, () => Chest.DMRQ_OPChest)
        {
            At = (62, 1032),
            Clicked = () => Buttons.OpenNow(Place),
        });
    }
}
