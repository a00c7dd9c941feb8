namespace Fortress.Game;

/// <summary>A golden star around a picture of what a message is about. It lies around the point where it is put.</summary>
public sealed class Sign : SceneObject
{
    public Sign(string icon)
    {
        Add(new Picture("lights/round") { Size = (620, 420), Middle = (0, 0), Tint = 0xFF86A6F5, Opacity = .5f });
        Add(new Picture("stars/sign") { Middle = (0, 0) });
        Add(new Picture($"icons-gold/{icon}") { Size = (108, 108), Middle = (0, -2) });
    }
}
