namespace Fortress.Game;

/// <summary>A large chest that can be opened before the player's eyes: it squashes, throws up its lid and flashes.</summary>
public sealed class OpeningChest : Chest
{
    const float SquashSeconds = .15f, LidSeconds = .3f, FlashSeconds = .12f;

    readonly Picture flash;

    public OpeningChest(Rarity rarity, float width) : base("chests-large", rarity, width)
    {
        Pivot = (.5f, 1);
        flash = Add(new Picture("lights/round")
        {
            Size = (width * 2, width * 2),
            Middle = (width / 2, Height / 2),
            Blend = SKBlendMode.Plus,
            Active = false,
        });
    }

    /// <summary>What is in it wants to get out.</summary>
    public Tween Tremble(float seconds)
    {
        Glow.Active = true;
        return this.Tween(0, 1, seconds, share =>
        {
            Scale = 1 + .05f * share;
            Turn = share < 1 ? 3 * share * MathF.Sin(share * 12 * MathF.PI) : 0;
            Glow.Opacity = .6f * share;
        }, Ease.Linear);
    }

    /// <summary>What is in it can rise when the last tween is done.</summary>
    public Tween Open() => this.Tween(Property.Scale, (1.08f, .92f), SquashSeconds).Then(() =>
    {
        (IsReady, Turn) = (false, 0);
        Body.Texture = PictureOf("-open");
        Picture lid = Body.Parent!.Add(new Picture(PictureOf("-lid")) { Size = Size, Y = Height * .35f });
        Body.ToFront();
        flash.Active = Glow.Active = true;
        lid.MoveTo(0, 0, LidSeconds, Ease.OutBack);
        this.Tween(Property.Scale, (1, 1), LidSeconds, Ease.OutBack);
        flash.Opacity = 1;
        flash.FadeTo(0, FlashSeconds).After(FlashSeconds / 2).Then(() => flash.Active = false);
    });

    protected override void Prepare(Textures textures)
    {
        // Until it has come these can wait.
        if (IsReady)
            _ = (textures[PictureOf("-lid")], textures[PictureOf("-open")]);
    }
}
