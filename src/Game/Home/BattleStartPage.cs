namespace Fortress.Game;

/// <summary>On the way into a battle: the medal of the arena falls onto its battlefield, and a bar runs until all is ready.</summary>
public sealed class BattleStartPage : Control
{
    const float FadeSeconds = .2f, LoadSeconds = 1.9f;

    readonly Picture ground;
    readonly Picture rays;
    readonly Picture medal;
    readonly Text name;
    readonly PaintedBar bar;

    public BattleStartPage(int arena)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Active = false;
        ground = Add(new Picture(PictureOf.Battlefield(arena)));
        rays = Add(new Picture("lights/rays") { Middle = (540, 800), Opacity = .35f });
        medal = Add(new Picture(PictureOf.Medal(arena)) { Size = (360, 360), Middle = (540, 820) });
        name = Add(new Ribbon("", Tone.Blue, 640, 110) { Middle = (540, 1110) }).Title;
        bar = Add(new PaintedBar(Tone.Gold, 800, 48) { At = (140, 1500) });
        Add(new Opening());
    }

    public void Show(Arena arena)
    {
        ground.Texture = PictureOf.Battlefield(arena.Number);
        medal.Texture = PictureOf.Medal(arena.Number);
        name.Value = arena.NameFa;
    }

    void Open()
    {
        Opacity = 0;
        this.FadeTo(1, FadeSeconds);
        medal.Land(2.2f, .32f);
        bar.Show(0);
        bar.RunTo(1, LoadSeconds);
    }

    sealed class Opening : Component
    {
        protected override void SwitchedOn() => ((BattleStartPage)Object).Open();

        protected override void Update() => ((BattleStartPage)Object).rays.Turn += 20 * Stage.Clock.Delta;
    }
}
