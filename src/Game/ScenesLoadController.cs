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

    /// <summary>
    /// Shown until another scene is ready. Pages for which <see cref="MayGo"/> waits are added after it: below it nobody could close them.
    /// </summary>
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

    public void Load_HomeScenes()
    {
        if (TapRules.Leads(Server.TutorialStep is 10 or 18))
            Leave(Scenes.Home);
    }

    public void Load_CardScenes()
    {
        if (!TapRules.Leads(Server.TutorialStep is 3 or 23))
            return;
        if (!Server.PassedTutorial && Server.TutorialStep == 3)
            Tutorial_MGR_HomeScence.Delete_CharAndDialogue = true;
        Leave(Scenes.Cards);
    }

    public void Load_ShopScenes() => GoToShelf(null);

    /// <summary>To the packs of gems in the shop, which leads back as soon as there are so many.</summary>
    public void GoToGems(int gems) => GoToShelf(Labels.Shop.Gems, gems);

    /// <summary>To the season's ticket in the shop.</summary>
    public void GoToTicket() => GoToShelf(Labels.Shop.Ticket);

    public void Load_GameScenes()
    {
        if (TapRules.Leads(Server.TutorialStep == 13) && !LacksCards())
            Leave(Scenes.Game, StartGameLoadingPage, 2.1f, turnsBack: LacksCards);
    }

    /// <summary>The server may tell of the army only when the player is on the way into a battle. Until then nobody can say that it lacks a card.</summary>
    bool LacksCards()
    {
        if (Server.BD_Full_List is not { IsFull: false })
            return false;
        BattleDeck_NotFullError?.Active = true;
        return true;
    }

    void GoToShelf(string? shelf, int gems = 0)
    {
        if (!TapRules.Leads())
            return;
        ShopManager.WantedShelf = shelf;
        WayToGems.Wanted = gems > 0 ? (gems, Stage.Scene!.Name) : null;
        Leave(Scenes.Shop);
    }

    void Leave(string scene) => Leave(scene, Scenes_LoadingPage, .07f);

    /// <param name="cover">Lies over the scene at once, so that nothing begins in it any more, such as a chest that would open unseen.</param>
    /// <param name="seconds">For which that is shown at least.</param>
    /// <param name="turnsBack">Whether the player stays after all, and has been told why.</param>
    void Leave(string scene, SceneObject? cover, float seconds, Func<bool>? turnsBack = null)
    {
        if (leaving)
            return;
        leaving = AdderGameRewards.IsInHurry = true;
        cover?.Active = true;
        Run(Go());

        IEnumerable<Wait> Go()
        {
            yield return Seconds(seconds);
            while (!IsFree())
            {
                yield return Wait.Until(IsFree);
                // What has come just now may want to be seen.
                yield return Seconds(.05f);
            }
            if (turnsBack?.Invoke() == true)
            {
                cover?.Active = leaving = false;
                yield break;
            }
            Dis_Socket();
            Stage.Load(scene);
        }
    }

    bool IsFree() => MayGo() && !AdderGameRewards.Is_AddingScore;
}
