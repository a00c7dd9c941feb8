/*
 * Drops a chest from above onto a fixed spot and names it once it has landed. The constructor
 * chooses what falls, an opening chest with its ribbon or a grey one with a reason, and hides both
 * pieces. Drop starts the fall, and Land runs when the fall ends, so the name can't show earlier.
 */
namespace Fortress.Game;

/// <summary>The chest of a victory drops onto its place; where there is none, the page says why.</summary>
public sealed class WonChest : SceneObject
{
    const float Feet = 1216, FallHeight = 900;

    readonly SceneObject chest;
    readonly SceneObject name;
    readonly Particles dust;
    readonly SoundPlayer thud;

    /// <param name="won">"EpicChestCup12", "Fullchest" or "NotValidChest".</param>
    public WonChest(string? won, SoundPlayer thud)
    {
        this.thud = thud;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        dust = Add(new Particles(Dust) { At = (330, Feet - 20), Size = (420, 10) });
        if (ChestName.Read(won)?.Kind is ChestKind kind)
        {
            chest = Add(new OpeningChest(kind.Rarity, 460));
            name = Add(new Ribbon(kind.NameFa, Tone.Purple, 480, 84, 50) { Middle = (540, 1272) });
        }
        else
        {
            chest = Add(new Picture(PictureOf.Chest("NormalChest")) { Size = (330, 280), Pivot = (.5f, 1), Grey = 1 });
            // Only "Fullchest" blames the full places; null and whatever else gives no kind get
            // the general text.
            name = Add(new Text(won == "Fullchest" ? Labels.Game.ChestPlacesFull : Labels.Game.NoChest, TextStyle.Title(56, 4)) { At = (540, 1276) });
        }
        chest.Middle = (540, Feet);
        chest.Active = name.Active = false;
    }

    public void Drop()
    {
        chest.Active = true;
        chest.Y -= FallHeight;
        // Y has just been lifted by FallHeight, so adding it again gives the resting place; both
        // steps must use the same height.
        chest.MoveTo(chest.X, chest.Y + FallHeight, .32f, Ease.InQuad).Then(Land);
    }

    void Land()
    {
        thud.Play();
        dust.Burst(50);
        Parent!.Shake(16, .35f);
        // The impact squashes the chest to 1.12 of its width and .86 of its height, then it
        // springs back.
        chest.Tween(Property.Scale, (1.12f, .86f), .08f).Then(() => chest.Tween(Property.Scale, (1, 1), .5f, Ease.OutElastic));
        name.Active = true;
        name.Land(1.6f, .25f);
    }

    static readonly Emitter Dust = new("lights/round")
    {
        Most = 60,
        Life = (.4f, .9f),
        Direction = (-180, 0),
        Speed = (120, 620),
        Air = 3,
        Size = (30, 90),
        Sizes = [.5f, 1],
        Colours = [0xFFFFE0A0],
        Opacities = [.5f, 0],
    };
}
