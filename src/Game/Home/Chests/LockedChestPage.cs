namespace Fortress.Game;

/// <summary>A locked chest: its lock can begin to open.</summary>
sealed class LockedChestPage(MainData data, int place, ChestPages pages) : ChestPage(data, place, pages, 1128)
{
    /// <summary>A new player has to touch the first lock.</summary>
    protected override bool MayClose => Server.PassedTutorial || Server.TutorialStep != 19 || Place != 0;

    protected override string MarkerOf(ChestContents contents) => Tables.Chests.MarkerOnLockedPage(contents, Place + 1);

    protected override void Build()
    {
        base.Build();
        Panel.Add(new UnlockButton(Data.UnlockText(Place)) { At = (142, ButtonsTop), Clicked = () => Buttons.Unlock(Place) });
    }
}
