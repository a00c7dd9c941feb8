/*
 * Puts a pop-up together in Build from the price and the gems handed over at construction: a bar
 * with their ratio, the missing number in words, and two buttons. One runs Go, the other closes
 * the page.
 */
using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>The gems don't pay for something: the way leads to the packs of gems.</summary>
public sealed class GemsShortPage(int price, int gems) : PopUp(Labels.Shop.TooFewGems, PanelWidth, 1010, "pop-up-purple", Tone.Purple, middle: 1030)
{
    const float PanelWidth = 940, Centre = PanelWidth / 2;

    /// <summary>Leads to the packs of gems.</summary>
    public required Action Go { get; init; }

    protected override void Build()
    {
        MenuSounds.NotEnough_Play = true;
        Panel.Add(new Picture("lights/few-rays") { Size = (860, 860), Middle = (Centre, 300), Opacity = .18f });
        Panel.Add(new Picture("goods-large/DiamondBucket") { Size = (520, 390), Middle = (Centre, 310) });
        PaintedBar bar = Panel.Add(new PaintedBar(Tone.Teal, 800, 76, 56) { At = (52, 570) });
        bar.Label.Value = $"{price}/{gems}";
        // The cast keeps the fraction: 150 gems of 200 give .75, where whole-number division would
        // give 0.
        bar.Show(gems / (float)price);
        Panel.Add(new Picture("tokens/gem") { Size = (112, 112), Middle = (848, 606) });
        // Counts on fewer gems than the price: 200 less 150 asks for 50.
        Panel.Add(new Text(string.Format(Labels.Shop.GetGems, price - gems), TextStyle.Label(48)) { At = (50, 680), Size = (840, 80) });
        Panel.Add(new TextButton(Labels.Shop.Yes, Tone.Green, 410, 148, 78, "icons/gem") { At = (482, 792), Clicked = Go });
        Panel.Add(new TextButton(Labels.Shop.Later, Tone.Blue, 410, 148, 72) { At = (48, 792), Clicked = Close, Always = true });
    }
}
