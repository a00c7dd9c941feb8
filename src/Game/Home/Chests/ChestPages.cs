namespace Fortress.Game;

/// <summary>The pages that tell about the chests, one of each kind for every place.</summary>
public sealed class ChestPages : SceneObject
{
    /// <param name="goToGems">Leads to where there are more gems.</param>
    public ChestPages(MainData data, Action goToGems)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        UnlockChest_Page = Places(place => new LockedChestPage(data, place, this));
        UnlockDMOtherChest_Page = Places(place => new OtherChestPage(data, place, this));
        UnlockDMChest_Page = Places(place => new OpeningChestPage(data, place, this));
        GoToShop_Page = Add(new PagePlace(() => new MessagePage(Messages.Home.GoToShop_Page, goToGems)));
    }

    /// <summary>What the buttons on the pages do.</summary>
    public ChestButton Buttons { get; set; } = null!;

    /// <summary>For a locked chest.</summary>
    public PagePlace[] UnlockChest_Page { get; }

    /// <summary>For a locked chest while the lock of another one opens.</summary>
    public PagePlace[] UnlockDMOtherChest_Page { get; }

    /// <summary>For the chest whose lock opens.</summary>
    public PagePlace[] UnlockDMChest_Page { get; }

    /// <summary>Says that there are too few gems.</summary>
    public PagePlace GoToShop_Page { get; }

    public void DeActivatePages()
    {
        foreach (PagePlace place in (PagePlace[])[.. UnlockChest_Page, .. UnlockDMOtherChest_Page, .. UnlockDMChest_Page])
            place.Close();
    }

    PagePlace[] Places(Func<int, Page> make) => [.. Enumerable.Range(0, 4).Select(place => Add(new PagePlace(() => make(place))))];
}
