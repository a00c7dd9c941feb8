/*
 * Builds the panel for one card from the collection as it stands at that moment. A level above 0
 * gives the taller panel with a copies bar and a second button; level 0 gives a chip and leaves
 * UseButton null. The buttons do nothing by themselves: Click_Cards places the panel, sets their
 * Clicked and fades it out again. Nothing here is refreshed later, so a changed level needs a new
 * pop-up.
 */
namespace Fortress.Game;

/// <summary>A card taken out of its row, and what can be done with it.</summary>
public sealed class CardPopUp : Control
{
    const float PanelWidth = 310, CardWidth = 254, ButtonWidth = 270, ButtonHeight = 88;
    const float PulseScale = .92f, PulseSeconds = .3f;

    public CardPopUp(Card card, CardPageData collection)
    {
        Card = card;
        int level = collection.LevelOf(card);
        // The 98 between both heights is the distance from one button to the next (152 - 54), so
        // the space under the last button is the same with or without the second one.
        Size = (PanelWidth, level > 0 ? 664 : 566);
        Add(new Picture("lights/warm") { Size = (PanelWidth * 1.9f, Height * 1.3f), Middle = (PanelWidth / 2, Height / 2), Opacity = .8f });
        Add(new Picture("panels/card") { Size = Size });
        Add(new Picture("lights/few-rays") { Size = (300, 300), Middle = (PanelWidth / 2, 190), Opacity = .3f });
        // With these widths side is 28, and below is 26 + 254 × 424 / 300 + 8, about 393: the line
        // under the card from which everything lower is measured.
        float side = (PanelWidth - CardWidth) / 2, below = 26 + CardWidth * GridCard.Tallness + 8;
        Add(new CardFace(card, CardWidth) { At = (side, 26) }).Show(collection);
        if (level > 0)
            Add(new Copies(CardWidth, 36) { At = (side, below) })
                .Show(collection[card, "cardAmount"], Levels.CopiesAfter(card.Rarity, level));
        else
            Add(new Chip(Labels.Cards.NotOwned, CardWidth - 12, 38, Palette.SecondText, "lock") { At = (side + 6, below) });
        InfoButton = Add(new TextButton(Labels.Cards.Info, Tone.Blue, ButtonWidth, ButtonHeight, 50, "icons/info")
        {
            Name = $"{card.Name}_InfoButton",
            At = ((PanelWidth - ButtonWidth) / 2, below + 54),
        });
        UseButton = level == 0 ? null : Add(new TextButton(Labels.Cards.Use, Tone.Green, ButtonWidth, ButtonHeight, 50, "icons/use")
        {
            Name = $"{card.Name}_UseButton",
            At = ((PanelWidth - ButtonWidth) / 2, below + 152),
        });
        Add(new Pulse());
    }

    public Card Card { get; }
    public TextButton InfoButton { get; }

    /// <summary>Only cards that the player has can be used.</summary>
    public TextButton? UseButton { get; }

    sealed class Pulse : Component
    {
        // Not when it starts: it may be leaving by then.
        protected override void Created()
        {
            Object.ScaleTo(PulseScale, PulseSeconds).Then(() => Object.ScaleTo(1, PulseSeconds));
            Object.Opacity = .3f;
            Object.FadeTo(1, .12f);
        }
    }
}
