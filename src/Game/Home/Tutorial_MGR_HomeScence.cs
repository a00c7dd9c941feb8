namespace Fortress.Game;

public sealed partial class Tutorial_MGR_HomeScence(HomePage home, Assets assets) : TutorialGuide(assets.CardPageData)
{
    public required SceneObject LoadPage { get; init; }
    public required SceneObject LeavingPage { get; init; }

    protected override bool IsCovered => LoadPage.Shown || LeavingPage.Shown || home.StartBattlePage.Shown || Take(ref Delete_CharAndDialogue);

    /// <summary>
    /// Who left the card room or the battle before the end is led there again. What a battle has brought is looked at before anything else.
    /// </summary>
    protected override Lesson? Due(int step) => AdderGameRewards.Is_AddingScore ? null : step switch
    {
        <= 1 => Lessons.Greeting,
        < 9 => Lessons.ToCards,
        9 when Server.BD_Full_List is not { IsFull: true } => Lessons.ToCards,
        <= 10 => Lessons.Alarm,
        11 => Lessons.Defenders,
        12 => Lessons.Army,
        < 18 when assets.MainData.Chests[0].Ches is null => Lessons.ToBattle,
        < 23 => WithChest(),
        _ => Lessons.ToUpgrade,
    };

    /// <summary>Nobody points at a chest of which the server hasn't told yet what becomes of it.</summary>
    Lesson? WithChest() => home.Rewards.Page is RevealPage page
        ? page.Step < 2 ? Lessons.NextReward : Lessons.Rewards
        : Server.Instance is { Errands.Awaited: not null } ? null : assets.MainData.Chests[0].ChesStatus switch
        {
            HomeChest.Lock => home.Chests.Pages.UnlockChest_Page[0].Shown ? Lessons.Unlock : Lessons.WonChest,
            HomeChest.Opening => home.Chests.Pages.UnlockDMChest_Page[0].Shown ? Lessons.OpenNow : Lessons.LockOpens,
            HomeChest.Opened => Lessons.Open,
            _ => Lessons.ToUpgrade,
        };

    protected override SceneObject? Find(string target) => target switch
    {
        "cards" => home.Menu.ButtonTo(0),
        "battle" => home.BattleButton,
        "chest" => home.ChestPlaces[0],
        "unlock" => home.Chests.Pages.UnlockChest_Page[0].Page?.Find(nameof(UnlockButton)),
        "openNow" => home.Chests.Pages.UnlockDMChest_Page[0].Page?.Find(nameof(GemButton)),
        // Until the server has told what is in it, a tap on the chest brings nothing.
        _ => home.Rewards.Page is { Step: > 0 } page ? page.Find(nameof(OpeningChest)) : null,
    };
}
