/*
 * Asks for a yes before super cards go into a card, showing the amount and how far the bar would
 * get. The tap on yes locks the page: isAnswered makes MayClose false and tells Awaiting that an
 * answer is due. Nothing here unlocks it again, so the page serves for one answer.
 */
namespace Fortress.Game;

/// <summary>Asks whether so many super cards are to go into a card.</summary>
sealed class SuperCardQuestion(Addition addition) : PopUp(Labels.Cards.SuperCard, 940, 1060, ribbon: Tone.Purple, middle: 960)
{
    public required Action Yes { get; init; }

    bool isAnswered;

    protected override bool MayClose => !isAnswered;

    protected override void Build()
    {
        string picture = PictureOf.Rarity("super-cards", addition.Kind.Rarity);
        Panel.Add(new Picture("lights/few-rays") { Size = (760, 760), Middle = (246, 360), Opacity = .2f, Tint = Palette.Of(addition.Card.Rarity) });
        Picture card = Panel.Add(new Picture(picture) { Middle = (694, 360), Turn = 5 });
        card.Scale = 270 / card.Width;
        Panel.Add(new Text($"×{addition.Added}", TextStyle.Number(104, 8) with { Letters = Palette.GoldLetters, LeftToRight = true }) { Middle = (772, 516) });
        Panel.Add(new Picture("marks/arrow") { Middle = (466, 284) });
        Panel.Add(new CardFace(addition.Card, 290) { At = (96, 154), Level = $"{addition.Level}" });
        PaintedBar bar = Panel.Add(new PaintedBar(Tone.Blue, 820, 72, 54) { At = (60, 628) });
        bar.Label.Value = $"{addition.Need}/{addition.Held}";
        // The bar has two shares: with 20 held, 10 added and 50 needed, .4 is there already and
        // the rest reaches to .6.
        bar.Show(addition.Held / (float)addition.Need, rest: (addition.Held + addition.Added) / (float)addition.Need);
        Panel.Add(new Text($"{addition.Added} {Labels.Cards.AddToThisCard}", TextStyle.Label(46)) { At = (50, 720), Size = (840, 90) });
        var yes = Panel.Add(new MainButton($"+{addition.Added}", Tone.Green, 600, 164, 100, picture) { At = (170, 836), Costs = true });
        yes.Add(new Awaiting(() => isAnswered));
        yes.Clicked = () =>
        {
            // Disabled and marked as answered before Yes runs, so that neither a second tap nor
            // closing the page can come between.
            yes.Enabled = false;
            isAnswered = true;
            Yes();
        };
    }
}
