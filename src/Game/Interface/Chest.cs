namespace Fortress.Game;

/// <summary>A treasure chest, its feet on the lower edge of its box. It hops while it waits to be opened; legendary ones glow.</summary>
public class Chest : SceneObject
{
    const float Tallness = 340 / 400f;
    const float SecondsBetweenHops = 4, HopHeight = 10;

    readonly string folder;
    readonly SceneObject whole;

    public Chest(Rarity rarity, float width) : this("chests", rarity, width)
    {
    }

    private protected Chest(string folder, Rarity rarity, float width)
    {
        this.folder = folder;
        Size = (width, width * Tallness);
        Glow = Add(new Picture("lights/warm")
        {
            Size = (width * 1.7f, width * 1.7f),
            Middle = (width / 2, Height / 2),
            Opacity = .6f,
        });
        whole = Add(new SceneObject { Size = Size, Pivot = (.5f, 1) });
        Body = whole.Add(new Picture(PictureOf("")) { Size = Size });
        Rarity = rarity;
        Add(new Hops());
    }

    public Rarity Rarity
    {
        get;
        set
        {
            field = value;
            Body.Texture = PictureOf("");
            Glow.Active = value == Rarity.Legend;
        }
    }

    /// <summary>One of the great chests of the shop, such as "royal", in place of the one of its rarity.</summary>
    public string? Look
    {
        get;
        set
        {
            field = value;
            Body.Texture = PictureOf("");
        }
    }

    /// <summary>Whether it waits to be opened.</summary>
    public bool IsReady { get; set; }

    private protected Picture Glow { get; }
    private protected Picture Body { get; }

    private protected string PictureOf(string part) => (Look is null ? Game.PictureOf.Rarity(folder, Rarity) : $"{folder}/{Look}") + part;

    void Hop()
    {
        whole.Tween(Property.Scale, (.96f, 1.05f), .12f).Then(() => whole.Tween(Property.Scale, (1, 1), .3f, Ease.OutElastic));
        whole.MoveTo(0, -HopHeight, .12f).Then(() => whole.MoveTo(0, 0, .12f, Ease.InQuad));
    }

    sealed class Hops : Component
    {
        protected override void SwitchedOn() => Run(Repeat());

        IEnumerable<Wait> Repeat()
        {
            while (true)
            {
                yield return Seconds(SecondsBetweenHops);
                if (((Chest)Object).IsReady)
                    ((Chest)Object).Hop();
            }
        }
    }
}
