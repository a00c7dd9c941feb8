namespace Fortress.Game;

/// <summary>A part of the shop: its title on a ribbon between two golden lines, and what lies below.</summary>
public sealed class Shelf : SceneObject
{
    const float Top = 128, Gap = 18;

    /// <summary>From the edge of the canvas to the first thing.</summary>
    public const float Margin = 24;

    public Shelf(string title)
    {
        Width = Stage.CanvasWidth;
        Add(new Picture("lights/hairline") { Size = (1000, 4), Middle = (Width / 2, 66) });
        Add(new Ribbon(title, Tone.Red, 480, 80, 50) { Middle = (Width / 2, 66) });
    }

    /// <summary>Free space between title and goods.</summary>
    public float Lead { get; init; }

    /// <summary>Lays things out in rows, the first on the right.</summary>
    public Shelf Lay(int columns, IEnumerable<SceneObject> goods)
    {
        foreach ((int place, SceneObject one) in goods.Index())
        {
            one.At = (Width - Margin - one.Width - place % columns * (one.Width + Gap), Top + Lead + place / columns * (one.Height + Gap));
            Add(one);
            Height = one.Y + one.Height;
        }
        return this;
    }
}
