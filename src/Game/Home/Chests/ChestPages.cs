namespace Fortress.Game;

/// <summary>The pages that tell about the chests, one of each kind for every place.</summary>
public sealed class ChestPages : SceneObject
{
    public ChestPages(MainData data)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        UnlockChest_Page = Places(place => new LockedChestPage(data, place, this));
        UnlockDMOtherChest_Page = Places(place => new OtherChestPage(data, place, this));
        UnlockDMChest_Page = Places(place => new OpeningChestPage(data, place, this));
    }

    /// <summary>What the buttons on the pages do.</summary>
    public ChestButton Buttons { get; set; } = null!;

    /// <summary>For a locked chest.</summary>
    public PagePlace[] UnlockChest_Page { get; }

    /// <summary>For a locked chest while the lock of another one opens.</summary>
    public PagePlace[] UnlockDMOtherChest_Page { get; }

    /// <summary>For the chest whose lock opens.</summary>
    public PagePlace[] UnlockDMChest_Page { get; }

    public void DeActivatePages()
    {
        foreach (PagePlace place in (PagePlace[])[.. UnlockChest_Page, .. UnlockDMOtherChest_Page, .. UnlockDMChest_Page])
            place.Close();
    }

    PagePlace[] Places(Func<int, Page> make) => [.. Enumerable.Range(0, 4).Select(place => Add(new PagePlace(() => make(place))))];
}
