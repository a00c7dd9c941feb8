namespace Fortress.Game;

/// <summary>A banner with a title: red for pages and sections, blue for places, purple for things.</summary>
public sealed class Ribbon : SceneObject
{
    const float TallerThanUsual = 100;

    /// <param name="size">Of the letters; fitting the height when not given.</param>
    public Ribbon(string title, Tone tone, float width, float height, float size = 0)
    {
        Size = (width, height);
        Add(new Picture($"{(height > TallerThanUsual ? "ribbons-large" : "ribbons")}/{tone.Name}") { Size = Size });
        TextStyle style = TextStyle.Title(size > 0 ? size : height * .58f, Math.Max(3, height * .05f));
        Title = Add(new Text(title, style with { Edge = tone.Ink, Letters = Palette.TitleLetters })
        {
            At = (15, -height * .06f),
            Size = (width - 30, height),
        });
    }

    public Text Title { get; }
}
