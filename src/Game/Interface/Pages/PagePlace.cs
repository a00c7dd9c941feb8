namespace Fortress.Game;

/// <summary>
/// Where a page opens. The place is there as long as its scene, so that others can ask whether the page is shown, open it by switching
/// the place on, and take it away at once by switching it off. The page itself is made each time it opens.
/// </summary>
public sealed class PagePlace : SceneObject
{
    readonly Func<Page> make;

    public PagePlace(Func<Page> make)
    {
        this.make = make;
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        Add(new Door());
    }

    /// <summary>The page that is open here, or null.</summary>
    public Page? Page { get; private set; }

    public void Open() => Active = true;

    /// <summary>Lets the page leave softly.</summary>
    public void Close() => Page?.Close();

    sealed class Door : Component
    {
        protected override void SwitchedOn()
        {
            var place = (PagePlace)Object;
            place.Page = place.Add(place.make());
        }

        protected override void SwitchedOff()
        {
            var place = (PagePlace)Object;
            place.Page?.Destroy();
            place.Page = null;
            Stage.LetGoOfPictures();
        }
    }
}
