namespace Fortress.Engine;

/// <summary>Shows one picture after the other, as a flip-book does.</summary>
public class FlipBook : Picture
{
    readonly string[] pages;
    float seconds;

    public FlipBook(params string[] pages) : base(pages[0])
    {
        this.pages = pages;
        Add(new Turner(this));
    }

    public float PerSecond { get; set; } = 12;

    /// <summary>Begins again after the last picture, instead of staying there.</summary>
    public bool Loops { get; set; } = true;

    /// <summary>Begins with the first picture.</summary>
    public void Restart() => Show(seconds = 0);

    protected override void Prepare(Textures textures)
    {
        foreach (string page in pages)
            _ = textures[page];
    }

    void Show(float time)
    {
        int page = (int)(time * PerSecond);
        Texture = pages[Loops ? page % pages.Length : Math.Min(page, pages.Length - 1)];
    }

    sealed class Turner(FlipBook book) : Component
    {
        protected override void SwitchedOn() => book.Restart();

        protected internal override void Update() => book.Show(book.seconds += Stage.Clock.Delta);
    }
}
