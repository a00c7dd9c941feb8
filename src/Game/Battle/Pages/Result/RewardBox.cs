/*
 * Stays hidden with a 0 until Count switches it on and runs the number to the amount given at
 * construction.
 */
namespace Fortress.Game;

/// <summary>Something that a battle has brought or cost, counted up before the player's eyes.</summary>
public sealed class RewardBox : SceneObject
{
    const float CountSeconds = .6f;

    readonly int amount;
    readonly Text number;

    public RewardBox(string token, int amount)
    {
        this.amount = amount;
        Size = (286, 180);
        Active = false;
        Add(new Picture("panels/reward") { Size = Size });
        Token = Add(new Picture($"tokens/{token}") { Size = (106, 106), Middle = (208, 90) });
        // A cost comes as a negative amount and takes the colour of loss; zero doesn't.
        TextStyle style = TextStyle.Number(68, 5) with { Colour = amount < 0 ? Palette.Loss : Palette.Text, LeftToRight = true };
        number = Add(new Text("0", style) { At = (16, 0), Size = (134, 180) });
    }

    public Picture Token { get; }

    public void Count()
    {
        Active = true;
        this.Land(.5f, .25f);
        Token.Beat(1.2f, .4f);
        // Runs downward for a cost, such as from 0 to -30, and slows toward the end.
        this.Count(0, amount, CountSeconds, value => number.Value = $"{value}", Ease.OutCubic);
    }
}
