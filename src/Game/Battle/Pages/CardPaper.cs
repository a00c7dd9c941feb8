/*
 * Shows one card of the board in a pop-up. Build finds the slot by the name in
 * CardPaperBack_Button, and the page closes once that name is null.
 */
namespace Fortress.Game;

/// <summary>What the player reads about a card on the board: its present values and what it does. A tap anywhere closes it.</summary>
public sealed class CardPaper(Board board) : PopUp("", PanelWidth, PanelHeight, closes: false)
{
    const float PanelWidth = 760, PanelHeight = 1080, CardWidth = 420;

    /// <summary>
    /// Only asks for closing; CloseWhenRead does it when Paper_CardName has been cleared.
    /// </summary>
    protected override void Click(SKPoint at) => CardPaperBack_Button.BackCardPaper_PLYAndOPP = true;

    protected override void Build()
    {
        // The name must match exactly, side and number included, as in "CardPaper_PLY2". First
        // throws if no slot fits, and the slot found must hold a card.
        BattleSlot slot = board.Slots.First(slot => $"CardPaper_{slot.Side}{slot.Number}" == CardPaperBack_Button.Paper_CardName);
        Card card = slot.Card!;
        Panel.Add(new Picture($"card-fields/{card.Code}") { At = (20, 20), Size = (PanelWidth - 40, 700) });
        var face = Panel.Add(new BattleCardFace(card, CardWidth) { At = ((PanelWidth - CardWidth) / 2, 96) });
        face.Level = $"{card.LevelOf(slot.Data.Id)}";
        face.Show(card, slot.Data, slot.FullHealth);
        Panel.Add(new Ribbon(card.NameFa, Tone.Red, 560, 100, 60) { Middle = (PanelWidth / 2, 12) });
        Panel.Add(new Text(card.DescFa, TextStyle.Label(42)) { At = (40, 750), Size = (PanelWidth - 80, 270) });
        Run(CloseWhenRead());
    }

    IEnumerable<Wait> CloseWhenRead()
    {
        yield return Wait.Until(() => CardPaperBack_Button.Paper_CardName is null);
        Close();
    }
}
