namespace Fortress.Game;

/// <summary>A button with a word, and perhaps an icon on the right of it.</summary>
public class TextButton : PaintedButton
{
    const float TallerThanUsual = 110;

    readonly Picture? icon;

    /// <param name="size">Of the letters.</param>
    /// <param name="icon">A picture such as "icons/battle" or "tokens/coin".</param>
    public TextButton(string text, Tone tone, float width, float height, float size, string? icon = null)
        : this(height > TallerThanUsual ? "buttons-large" : "buttons", .12f, text, tone, width, height, size, icon)
    {
    }

    private protected TextButton(string folder, float lip, string text, Tone tone, float width, float height, float size, string? icon)
        : base(folder, tone, width, height, lip)
    {
        float side = icon is null ? 0 : size * 1.15f;
        if (icon is not null)
            this.icon = Face.Add(new Picture(icon) { Size = (side, side) });
        Label = Face.Add(new Text(text, TextStyle.Title(size, Math.Max(3, size * .09f)) with { Colour = SKColors.White, Edge = tone.Ink })
        {
            Size = (width - height * .4f - side, Face.Height),
        });
    }

    public Text Label { get; }

    protected override void Arrange(Tone tone)
    {
        Label.Edge = tone.Ink;
        float gap = icon is null ? 0 : icon.Width * .26f;
        float side = icon?.Width ?? 0;
        Label.X = (Width - Label.Width - side - gap) / 2;
        if (icon is not null)
            icon.Middle = (Label.X + Label.Extent.Right + gap + side / 2, Face.Height / 2);
    }
}

/// <summary>The one strong button of a screen, in its golden frame.</summary>
public class MainButton(string text, Tone tone, float width, float height, float size, string? icon = null)
    : TextButton("buttons-main", .11f, text, tone, width, height, size, icon);
