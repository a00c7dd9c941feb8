namespace Fortress.Game;

/// <summary>The ways between the scenes. Each is open only while the connection holds and the tutorial allows it.</summary>
public sealed class ScenesLoadController : Component
{
    /// <summary>Asks for a new start of the game, which begins when this run has ended.</summary>
    public static bool Restart_App_in_Android;

    /// <summary>Closes the connection of the scene that is left, if it has one of its own.</summary>
    public Action Dis_Socket { get; init; } = () => { };

    /// <summary>Whether the scene can be left now. Who wants to go waits as long as it can't.</summary>
    public Func<bool> MayGo { get; init; } = () => true;

    /// <summary>Shown while another scene is made ready.</summary>
    public SceneObject? Scenes_LoadingPage { get; init; }
    /// <summary>Shown on the way into a battle.</summary>
    public SceneObject? StartGameLoadingPage { get; init; }
    /// <summary>Says that the battle deck is not full.</summary>
    public SceneObject? BattleDeck_NotFullError { get; init; }

    /// <summary>One way out is enough: whoever presses twice goes once.</summary>
    bool leaving;

    /// <summary>The way that was chosen while stars of the last battle still flew: it is taken as soon as they have landed.</summary>
    Action? chosen;

    protected override void Update()
    {
        if (Restart_App_in_Android)
            Stage.End();
        if (chosen is null || AdderGameRewards.Is_AddingScore)
            return;
        Action way = chosen;
        chosen = null;
        way();
    }

    public void Load_HomeScenes()
    {
        if (CanLeave(Server.TutorialStep is 10 or 18, Load_HomeScenes))
            Leave(Scenes.Home);
    }

    public void Load_CardScenes()
    {
        if (!CanLeave(Server.TutorialStep is 3 or 23, Load_CardScenes))
            return;
        if (!Server.PassedTutorial && Server.TutorialStep == 3)
            Tutorial_MGR_HomeScence.Delete_CharAndDialogue = true;
        Leave(Scenes.Cards);
    }

    public void Load_ShopScenes() => GoToShelf(null);

    /// <summary>To the packs of gems in the shop.</summary>
    public void GoToGems() => GoToShelf(Labels.Shop.Gems);

    /// <summary>To the season's ticket in the shop.</summary>
    public void GoToTicket() => GoToShelf(Labels.Shop.Ticket);

    public void Load_GameScenes()
    {
        if (!CanLeave(Server.TutorialStep == 13, Load_GameScenes))
            return;
        if (Server.BD_Full_List is not { IsFull: true })
            BattleDeck_NotFullError?.Active = true;
        else if (!leaving)
            Run(GoToBattle());
    }

    void GoToShelf(string? shelf)
    {
        if (!CanLeave(inTutorial: false, () => GoToShelf(shelf)))
            return;
        ShopManager.WantedShelf = shelf;
        Leave(Scenes.Shop);
    }

    /// <param name="way">What the player has pressed.</param>
    bool CanLeave(bool inTutorial, Action way)
    {
        if (!TapRules.Leads(inTutorial))
            return false;
        if (AdderGameRewards.Is_AddingScore)
            (chosen, AdderGameRewards.IsInHurry) = (way, true);
        return !AdderGameRewards.Is_AddingScore;
    }

    void Leave(string scene)
    {
        if (!leaving)
            Run(GoTo(scene));
    }

    IEnumerable<Wait> GoTo(string scene)
    {
        leaving = true;
        // Nothing else begins from now on, such as a chest that would open behind the player's back.
        Scenes_LoadingPage?.Active = true;
        foreach (Wait wait in UntilFree(Scenes_LoadingPage))
            yield return wait;
        Dis_Socket();
        yield return Seconds(.07f);
        Stage.Load(scene);
    }

    IEnumerable<Wait> GoToBattle()
    {
        leaving = true;
        StartGameLoadingPage?.Active = true;
        yield return Seconds(2.1f);
        foreach (Wait wait in UntilFree(StartGameLoadingPage))
            yield return wait;
        Stage.Load(Scenes.Game);
    }

    /// <param name="page">Shown as long as the scene can't be left.</param>
    IEnumerable<Wait> UntilFree(SceneObject? page)
    {
        while (!MayGo())
        {
            page?.Active = true;
            yield return Wait.Until(MayGo);
            // What has come just now may want to be seen.
            yield return Seconds(.05f);
        }
    }
}
