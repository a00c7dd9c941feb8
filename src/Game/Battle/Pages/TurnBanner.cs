namespace Fortress.Game;

/// <summary>A banner that passes over the board when the turn passes to the other side.</summary>
public sealed class TurnBanner : SceneObject
{
    public TurnBanner(GameSceneData data, SceneObject intro)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Add(new Ribbon(Labels.Game.YourTurn, Tone.Blue, 760, 150, 92) { Name = "Own", Middle = (540, 940), Active = false });
        Add(new Ribbon(Labels.Game.EnemyTurn, Tone.Red, 760, 150, 92) { Name = "Others", Middle = (540, 940), Active = false });
        Animator = Add(new Animator());
        foreach ((int news, string banner) in new[] { (1, "Others"), (2, "Own"), (5, "Own"), (6, "Others") })
            Animator.When("Turn_AnimNum", news, Pass(banner));
        Add(new FirstTurn(this, data, intro));
    }

    /// <summary>"Turn_AnimNum" tells what has happened, 1 to 6.</summary>
    public Animator Animator { get; }

    static Clip Pass(string banner) => new Clip(1)
        .On(banner).Show(0).Hide(1).Move((1000, 0), (0, 0), Ease.OutBack, 0, .26f).Move(null, (-1100, 0), Ease.InCubic, .72f, 1)
        .Scale(.8f, 1, Ease.OutBack, 0, .26f);

    /// <summary>Nobody hands over the first turn.</summary>
    sealed class FirstTurn(TurnBanner banner, GameSceneData data, SceneObject intro) : Component
    {
        protected override void Started() => Run(Announce());

        IEnumerable<Wait> Announce()
        {
            while (intro.Active)
                yield return NextFrame;
            banner.Animator.Set("Turn_AnimNum", data.Turn ? 5 : 6);
        }
    }
}
