namespace Fortress.Game;

/// <summary>On the way into a battle: the medal of the arena falls onto its battlefield, and a bar sets out.</summary>
public sealed class BattleStartPage : ArenaPage
{
    const float FadeSeconds = .2f, LoadSeconds = 1.9f;

    readonly WayBar bar;

    public BattleStartPage(Arena arena) : base(arena)
    {
        Active = false;
        bar = Add(new WayBar());
        Add(new Opening());
    }

    void Open()
    {
        Opacity = 0;
        this.FadeTo(1, FadeSeconds);
        Medal.Land(2.2f, .32f);
        bar.Show(0);
        bar.RunTo(SceneConnection.AlreadyLoaded / 100, LoadSeconds);
    }

    sealed class Opening : Component
    {
        protected override void SwitchedOn()
        {
            UISoundEffectController_HomeScenes.UISound_StartBattle_Play = true;
            ((BattleStartPage)Object).Open();
        }
    }
}
