namespace Fortress.Game;

/// <summary>A square button with an icon; perhaps with a word below it, and a red dot when there is news.</summary>
public sealed class IconButton : PaintedButton
{
    const float Tallness = 1.07f;

    readonly Text? label;

    /// <param name="icon">Which of the icons, such as "settings".</param>
    /// <param name="width">92 to 116 beside a page, less within one.</param>
    public IconButton(string icon, Tone tone, float width, string label = "") : base("buttons-square", tone, width, width * Tallness, .08f)
    {
        float side = width * .62f;
        Face.Add(new Picture($"icons/{icon}") { Size = (side, side), Middle = (width / 2, Face.Height / 2) });
        if (label.Length > 0)
            this.label = Add(new Text(label, TextStyle.Title(30, 3)) { At = (width / 2, width * Tallness + 24) });
        News = Add(new NewsDot(Math.Max(20, width * .21f)) { Middle = (width * .1f, width * .1f) });
    }

    /// <summary>How much is new behind it.</summary>
    public NewsDot News { get; }

    /// <summary>The word below it is tapped as well.</summary>
    protected override bool Contains(float x, float y) =>
        base.Contains(x, y) || (label is not null && label.Extent.Contains(x - label.X, y - label.Y));
}
