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

    protected override void Update()
    {
        if (Restart_App_in_Android)
            Stage.End();
    }

    public void Load_HomeScenes() => Leave(Scenes.Home, Server.TutorialStep is 10 or 18);

    public void Load_CardScenes()
    {
        if (CanLeave(Server.TutorialStep is 3 or 23) && !Server.PassedTutorial && Server.TutorialStep == 3)
            Tutorial_MGR_HomeScence.Delete_CharAndDialogue = true;
        Leave(Scenes.Cards, Server.TutorialStep is 3 or 23);
    }

    public void Load_ShopScenes() => Leave(Scenes.Shop, inTutorial: false);

    /// <summary>To the packs of gems in the shop.</summary>
    public void GoToGems() => GoToShelf(Labels.Shop.Gems);

    /// <summary>To the season's ticket in the shop.</summary>
    public void GoToTicket() => GoToShelf(Labels.Shop.Ticket);

    public void Load_GameScenes()
    {
        if (!CanLeave(Server.TutorialStep == 13))
            return;
        if (Server.BD_Full_List is not { IsFull: true })
            BattleDeck_NotFullError?.Active = true;
        else if (!leaving)
            Run(GoToBattle());
    }

    public void Close_BDError_Page() => BattleDeck_NotFullError?.Active = false;

    void GoToShelf(string shelf)
    {
        ShopManager.WantedShelf = CanLeave(inTutorial: false) ? shelf : null;
        Load_ShopScenes();
    }

    static bool CanLeave(bool inTutorial) => TapRules.Leads(inTutorial) && !AdderGameRewards.Is_AddingScore;

    void Leave(string scene, bool inTutorial)
    {
        if (CanLeave(inTutorial) && !leaving)
            Run(GoTo(scene));
    }

    IEnumerable<Wait> GoTo(string scene)
    {
        leaving = true;
        if (!MayGo())
            Scenes_LoadingPage?.Active = true;
        yield return Wait.Until(MayGo);
        Dis_Socket();
        yield return Seconds(.05f);
        Scenes_LoadingPage?.Active = true;
        yield return Seconds(.02f);
        Stage.Load(scene);
    }

    IEnumerable<Wait> GoToBattle()
    {
        leaving = true;
        StartGameLoadingPage?.Active = true;
        yield return Seconds(2.1f);
        yield return Wait.Until(MayGo);
        Stage.Load(Scenes.Game);
    }
}
