/*
 * Offers a card's next level at its price, in a colour settled once, in the constructor, by what
 * is lacking. After that the nested Patience component drives the button: in its updates it polls
 * IsBusy, times the wait, and swaps the price for an hourglass if the answer is slow. Enabled is
 * written there too, so a value set from elsewhere lasts only until the next update.
 */
namespace Fortress.Game;

/// <summary>Lets a card rise. Its colour says from afar whether that is possible, and a tap says what is missing.</summary>
public sealed class UpgradeButton : PaintedButton
{
    readonly Text word;
    readonly SceneObject cost;
    readonly Picture hourglass;

    public UpgradeButton(Lack lack, int price) : base("buttons-large", ToneOf(lack), 912, 168, .11f)
    {
        Costs = true;
        // Both counts as poor too, so the price is marked as short even where the button is slate
        // and not gold.
        bool poor = lack is Lack.Coins or Lack.Both;
        word = Face.Add(new Text(Labels.Cards.Upgrade, TextStyle.Title(92, 6) with { Colour = SKColors.White, Edge = Tone.Ink })
        {
            At = (472, 0),
            Size = (420, Face.Height),
        });
        cost = Face.Add(new SceneObject());
        cost.Add(new Picture("tokens/coin") { Size = (84, 84), Middle = (364, Face.Height / 2) });
        cost.Add(new Text($"{price}", TextStyle.Number(66, 6) with
        {
            Colour = poor ? Palette.Short : SKColors.White,
            Edge = poor ? 0xFF8A1420 : Tone.Ink,
            LeftToRight = true,
        })
        {
            At = (40, 0),
            Size = (270, Face.Height),
        });
        hourglass = Face.Add(new Picture("icons/wait") { Size = (96, 96), Middle = (230, Face.Height / 2), Active = false });
        Add(new Patience());
    }

    /// <summary>Whether the server still thinks about it.</summary>
    public required Func<bool> IsBusy { get; init; }

    static Tone ToneOf(Lack lack) => lack switch
    {
        Lack.Nothing => Tone.Green,
        Lack.Coins => Tone.Gold,
        Lack.Copies => Tone.Blue,
        _ => Tone.Slate,
    };

    protected override void Arrange(Tone tone) => word.Opacity = Enabled ? 1 : .7f;

    /// <summary>Turns an hourglass as soon as the answer takes longer than a moment.</summary>
    sealed class Patience : Component
    {
        const float Moment = .4f, Turning = 2;

        float waited;

        protected override void Update()
        {
            var button = (UpgradeButton)Object;
            // One update that isn't busy sets the time back to 0. Up to .4 seconds nothing
            // changes, so a quick answer causes no flicker.
            waited = button.IsBusy() ? waited + Stage.Clock.Delta : 0;
            bool waits = waited > Moment;
            (button.Enabled, button.cost.Active, button.hourglass.Active) = (!waits, !waits, waits);
            // Half a turn every two seconds: after 3 seconds, 3 / 2 % 1 is .5, which eases to .5
            // and gives 90 degrees.
            button.hourglass.Turn = 180 * Ease.InOutQuad.At(waited / Turning % 1);
        }
    }
}
