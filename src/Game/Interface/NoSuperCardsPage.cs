namespace Fortress.Game;

/// <summary>No more super cards of a rarity: the stock is full, or the shop has none left today.</summary>
/// <param name="first">What is wrong.</param>
/// <param name="then">What helps.</param>
/// <param name="stock">Of the player; null where that isn't the trouble.</param>
/// <param name="more">For which there is no room in it.</param>
public sealed class NoSuperCardsPage(RarityRules kind, string first, string then, int? stock = null, int more = 0)
    : PopUp(Labels.SuperCard(kind.Rarity), PanelWidth, stock is null ? 1010 : 1090, ribbon: Tone.Purple, middle: 970)
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    /// <summary>Until there are new ones, in words.</summary>
    public string TimeLeft { get; init; } = "";

    protected override void Build()
    {
        SceneObject field = Panel.Add(new Picture(PictureOf.Rarity("picture-fields", kind.Rarity)) { At = (48, 92), Size = (844, 400) });
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(-110, -13), (110, 13), (0, 0)])
        {
            field.Add(new Picture(PictureOf.Rarity("super-cards", kind.Rarity))
            {
                Size = (232, 328),
                Middle = (422 + x, turn == 0 ? 200 : 212),
                Turn = turn,
                Grey = stock is null ? 1 : 0,
            });
        }
        float y = 524;
        if (stock is int full)
        {
            Panel.Add(new StockBar(kind, full, more) { At = (60, y) });
            y += 156;
        }
        Panel.Add(new Text(first, TextStyle.Label(44, 3)) { At = (40, y), Size = (860, 70) });
        Panel.Add(new Text(then, TextStyle.Running(38)) { At = (40, y + 72), Size = (860, 70) });
        if (stock is null)
            Panel.Add(new Chip(TimeLeft, 640, 56, icon: "clock") { Middle = (Centre, y + 186) });
        Panel.Add(new TextButton(Labels.Home.Close, Tone.Blue, 480, 148, 78) { At = (Centre - 240, Panel.Height - 206), Clicked = Close, Always = true });
    }
}
