namespace Fortress.Game;

/// <summary>The burst on a card that is hit, and the mark of what has hit it.</summary>
public sealed class Impact : SceneObject
{
    static readonly Clip Bang = new Clip(.42f)
        .On("Light").Scale(.5f, 1.4f, Ease.OutCubic).Fade(.9f, 0, Ease.InQuad)
        .On("Ring").Scale(.3f, 1.5f, Ease.OutCubic).Fade(.8f, 0, Ease.InQuad)
        .On("Burst").Scale(.3f, 1, Ease.OutCubic, end: .09f).Scale(null, 1.15f, start: .09f).Fade(1, 0, Ease.InQuad, .1f, .33f);

    static readonly Clip Mark = new Clip(.62f)
        .On("Weapon").Scale(1.9f, 1, Ease.InCubic, end: .09f).Turn(-38, 8, Ease.OutBack, end: .2f).Fade(1, 0, Ease.InQuad, .38f);

    readonly Picture light;
    readonly Picture ring;
    readonly Picture burst;
    readonly Picture weapon;

    public Impact()
    {
        light = Centred("Light", "lights/round", 460);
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
        this.Play(Bang);
        if (Look.Of(card).Stamps)
        {
            weapon.Texture = $"weapons/{card.Code}";
            this.Play(Mark);
        }
    }

    Picture Centred(string name, string texture, float size) =>
        Add(new Picture(texture) { Name = name, Size = (size, size), Middle = (0, 0), Opacity = 0 });
}
