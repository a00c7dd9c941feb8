namespace Fortress.Game;

/// <summary>A small dark pill with a word, and perhaps an icon on its right. Turquoise for time, golden for ranges of cups.</summary>
public sealed class Chip : SceneObject
{
    public Chip(string text, float width, float height = 48, SKColor? colour = null, string? icon = null)
    {
        SKColor ink = colour ?? Palette.Turquoise;
        Size = (width, height);
        Add(new Picture("pills/chip") { Size = Size });
        float side = icon is null ? 0 : height * .62f;
        if (icon is not null)
            Add(new Picture($"icons-flat/{icon}") { At = (width - height * .3f - side, height * .19f), Size = (side, side), Tint = ink });
        Label = Add(new Text(text, TextStyle.Number(height * .58f, 0) with { Colour = ink })
        {
            At = (height * .3f, 0),
            Size = (width - height * .6f - side * 1.2f, height),
        });
    }

    public Text Label { get; }
}
