namespace Fortress.Game;

/// <summary>The chest whose lock opens, with the time that is left. Gems open it at once.</summary>
sealed class OpeningChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1276)
{
    protected override void Build()
    {
        base.Build();
        var time = new TimeText(72, TextStyle.Number(72, 4) with { Colour = Palette.Turquoise }) { At = (60, 8), Size = (680, 104) };
        time.Add(new Countdown(Chest));
        AddWait(time, () => Chest.DMRQ_OPChest, () => Buttons.OpenNow(Place));
    }
}
