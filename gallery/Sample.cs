namespace Fortress.Gallery;

/// <summary>
/// A page or piece of the game with data of its own. Every sealed class that derives from this hangs in the gallery under its name; words
/// on the command line fill what its constructor takes.
/// </summary>
public abstract class Sample : Scene
{
    /// <summary>What the game has beside its scenes.</summary>
    public World World { get => field ??= new(Settings.Read(["--DataFolder", Samples.Folder])); private set; }

    public Sample In(World world)
    {
        World = world;
        return this;
    }

    /// <summary>The second in which there is most to see.</summary>
    public float Moment { get; protected init; } = 1.2f;

    /// <summary>
    /// What the server says to a request of this name: events, each with its content as JSON. That the request has arrived it says by itself.
    /// </summary>
    /// <param name="content">What the game sends along, by its keys.</param>
    protected virtual IEnumerable<(string Event, string Content)> Answer(string request, JsonObject content) => [];

    internal IEnumerable<(string Event, string Content)> Reply(string request, string text) =>
        Answer(request, text.StartsWith('{') ? JsonNode.Parse(text)!.AsObject() : []);

    /// <summary>Shows a page. Once it has been closed, it opens again.</summary>
    protected void Open(Func<Page> make)
    {
        PagePlace place = null!;
        place = Add(new PagePlace(() =>
        {
            Page page = make();
            page.Closed += () => Stage!.Run(Again(place));
            return page;
        }));
        place.Open();
    }

    /// <summary>Does something as soon as all of the sample is there.</summary>
    protected sealed class Starting(Action open) : Component
    {
        protected override void Started() => open();
    }

    /// <summary>Does one thing after the other from then on, as long as the sample is shown.</summary>
    protected sealed class Playing(IEnumerable<Wait> steps) : Component
    {
        protected override void Started() => Run(steps);
    }

    static IEnumerable<Wait> Again(PagePlace place)
    {
        yield return new Wait(.6f);
        place.Open();
    }
}
