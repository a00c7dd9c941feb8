namespace Fortress.Game;

/// <summary>What the next level of a card lacks.</summary>
public enum Lack { Nothing, Coins, Copies, Both }

/// <summary>Lets a card rise. Its colour says from afar whether that is possible, and a tap says what is missing.</summary>
public sealed class UpgradeButton : PaintedButton
{
    readonly Text word;
    readonly Text number;

    public UpgradeButton(Lack lack, int price) : base("buttons-large", ToneOf(lack), 912, 168, .11f)
    {
        bool poor = lack is Lack.Coins or Lack.Both;
        word = Face.Add(new Text(Labels.Cards.Upgrade, TextStyle.Title(92, 6) with { Colour = SKColors.White, Edge = Tone.Ink })
        {
            At = (472, 0),
            Size = (420, Face.Height),
        });
        Face.Add(new Picture("tokens/coin") { Size = (84, 84), Middle = (364, Face.Height / 2) });
        number = Face.Add(new Text(Counter.Group(price), TextStyle.Number(66, 6) with
        {
            Colour = poor ? Palette.Short : SKColors.White,
            Edge = poor ? 0xFF8A1420 : Tone.Ink,
            LeftToRight = true,
        })
        {
            At = (40, 0),
            Size = (270, Face.Height),
        });
    }

    static Tone ToneOf(Lack lack) => lack switch
    {
        Lack.Nothing => Tone.Green,
        Lack.Coins => Tone.Gold,
        Lack.Copies => Tone.Blue,
        _ => Tone.Slate,
    };

    protected override void Arrange(Tone tone) => word.Opacity = number.Opacity = Enabled ? 1 : .7f;
}
