namespace Fortress.Game;

/// <summary>On the way into a battle: the medal of the arena falls onto its battlefield, and a bar runs until all is ready.</summary>
public sealed class BattleStartPage : ArenaPage
{
    const float FadeSeconds = .2f, LoadSeconds = 1.9f;

    readonly PaintedBar bar;

    public BattleStartPage(Arena arena) : base(arena)
    {
        Active = false;
        bar = Add(new PaintedBar(Tone.Gold, 800, 48) { At = (140, 1500) });
        Add(new Opening());
    }

    void Open()
    {
        Opacity = 0;
        this.FadeTo(1, FadeSeconds);
        Medal.Land(2.2f, .32f);
        bar.Show(0);
        bar.RunTo(1, LoadSeconds);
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
