namespace Fortress.Game;

/// <summary>The burst on a card that is hit, and the mark of what has hit it.</summary>
public sealed class Impact : SceneObject
{
    static readonly Clip Bang = Burst(new Clip(.42f));

    static readonly Clip BangWithMark = Burst(new Clip(.5f))
        .On("Weapon").Scale(1.6f, 1, Ease.InCubic, end: .09f).Turn(-38, 6, Ease.OutBack, end: .2f).Fade(1, 0, Ease.InQuad, .3f, .5f);

    readonly Picture light;
    readonly Picture ring;
    readonly Picture burst;
    readonly Picture weapon;

    public Impact()
    {
        light = Centred("Light", "lights/round", 380);
        light.Blend = SKBlendMode.Plus;
        ring = Centred("Ring", "lights/ring", 260);
        ring.Blend = SKBlendMode.Plus;
        burst = Centred("Burst", Blaze.All[0].Burst, 210);
        weapon = Centred("Weapon", "lights/round", 190);
        Add(new Animator());
    }

    public void Show(Card card, SKPoint at)
    {
        At = (at.X, at.Y);
        Blaze blaze = Blaze.Of(card);
        light.Tint = ring.Tint = blaze.Glow;
        burst.Texture = blaze.Burst;
        burst.Turn = Random.Shared.Next(360);
        weapon.Texture = $"weapons/{card.Code}";
        this.Play(Look.Of(card).Stamps ? BangWithMark : Bang);
    }

    static Clip Burst(Clip clip) => clip
        .On("Light").Scale(.5f, 1.4f, Ease.OutCubic, end: .42f).Fade(.8f, 0, end: .3f)
        .On("Ring").Scale(.3f, 1.5f, Ease.OutCubic, end: .42f).Fade(.8f, 0, Ease.InQuad, end: .42f)
        .On("Burst").Scale(.3f, 1, Ease.OutCubic, end: .09f).Scale(null, 1.15f, start: .09f, end: .33f).Fade(1, 0, Ease.InQuad, .1f, .33f);

    Picture Centred(string name, string texture, float size) =>
        Add(new Picture(texture) { Name = name, Size = (size, size), Middle = (0, 0), Opacity = 0 });
}
