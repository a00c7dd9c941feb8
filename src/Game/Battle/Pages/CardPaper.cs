namespace Fortress.Game;

/// <summary>What the player reads about a card on the board: its present values and what it does. A tap anywhere closes it.</summary>
public sealed class CardPaper : PopUp
{
    const float PanelWidth = 760, PanelHeight = 1080, CardWidth = 420;

    readonly SceneObject content;

    public CardPaper(Board board) : base("", PanelWidth, PanelHeight, closes: false)
    {
        content = Panel.Add(new SceneObject { Size = Panel.Size });
        Add(new Reading(board));
    }

    protected override void Click(SKPoint at) => CardPaperBack_Button.BackCardPaper_PLYAndOPP = true;

    void Show(BattleSlot slot)
    {
        Card card = slot.Card!;
        content.Clear();
        content.Add(new Picture($"card-fields/{card.Code}") { At = (20, 20), Size = (PanelWidth - 40, 700) });
        var face = content.Add(new BattleCardFace(card, CardWidth) { At = ((PanelWidth - CardWidth) / 2, 96) });
        face.Level = $"{card.LevelOf(slot.Data.Id)}";
        face.Show(card, slot.Data);
        content.Add(new Ribbon(card.NameFa, Tone.Red, 560, 100, 60) { Middle = (PanelWidth / 2, 12) });
        content.Add(new Text(card.DescFa, TextStyle.Label(42)) { At = (40, 750), Size = (PanelWidth - 80, 270) });
    }

    /// <summary>Opens at the card that is asked for, and leaves softly when nobody asks any more.</summary>
    sealed class Reading(Board board) : Component
    {
        protected override void SwitchedOn()
        {
            if (board.Slots.FirstOrDefault(slot => $"CardPaper_{slot.Side}{slot.Number}" == CardPaperBack_Button.Paper_CardName) is BattleSlot slot)
                ((CardPaper)Object).Show(slot);
        }

        protected override void Update()
        {
            if (CardPaperBack_Button.Paper_CardName is null)
                ((CardPaper)Object).Close();
        }
    }
}
