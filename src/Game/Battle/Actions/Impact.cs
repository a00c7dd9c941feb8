/*
 * Flashes a burst over a card that is hit, with the weapon's picture on top if the card's Manner
 * stamps. Both clips are shared and reach the pictures by the names "Burst" and "Weapon", so these
 * must match. Effects reuses a ring of twelve, hence Show sets every texture anew before it plays.
 */
namespace Fortress.Game;

/// <summary>The burst on a card that is hit, and the mark of what has hit it.</summary>
public sealed class Impact : SceneObject
{
    static readonly Clip Bang = Burst(new Clip(.42f));

    static readonly Clip BangWithMark = Burst(new Clip(.5f))
        .On("Weapon").Scale(1.6f, 1, Ease.InCubic, end: .09f).Turn(-38, 6, Ease.OutBack, end: .2f).Fade(1, 0, Ease.InQuad, .3f, .5f);

    readonly Picture burst;
    readonly Picture weapon;

    public Impact()
    {
        burst = Centred("Burst", Blaze.All[0].Burst, 200);
        weapon = Centred("Weapon", "lights/round", 190);
        Add(new Animator());
    }

    public void Show(Card card, SKPoint at)
    {
        At = (at.X, at.Y);
        burst.Texture = Blaze.Of(card).Burst;
        burst.Turn = Random.Shared.Next(360);
        weapon.Texture = $"weapons/{card.Code}";
        this.Play(Manner.Of(card).Stamps ? BangWithMark : Bang);
    }

    static Clip Burst(Clip clip) => clip.On("Burst")
        .Scale(.3f, 1, Ease.OutCubic, end: .09f).Scale(null, 1.2f, start: .09f, end: .36f).Fade(1, 0, Ease.InQuad, .1f, .36f);

    /// <summary>
    /// Centred on (0, 0), so that Show places both pictures by setting At alone.
    /// </summary>
    Picture Centred(string name, string texture, float size) =>
        Add(new Picture(texture) { Name = name, Size = (size, size), Middle = (0, 0), Opacity = 0 });
}
