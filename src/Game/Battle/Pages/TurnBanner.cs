using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>A banner that passes over the board when the turn passes to the other side.</summary>
public sealed class TurnBanner : SceneObject
{
    /// <summary>Between both sides, where banners cover no card.</summary>
    const float Rail = 940;

    public TurnBanner(GameSceneData data, SceneObject intro, SceneSounds sounds)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        SceneObject turns = Add(new SceneObject { Name = "Turns", Size = Size });
        turns.Add(new Ribbon(Labels.Game.YourTurn, Tone.Blue, 760, 150, 92) { Name = "Own", Middle = (540, Rail), Active = false });
        turns.Add(new Ribbon(Labels.Game.EnemyTurn, Tone.Red, 760, 150, 92) { Name = "Others", Middle = (540, Rail), Active = false });
        AddNews("Overtime", Tone.Red, Labels.Game.Overtime, Labels.Game.OvertimeRule);
        AddNews("TimeIsUp", Tone.Purple, Labels.Game.TimeIsUp);
        Animator = Add(new Animator());
        foreach (TurnNews news in new[] { TurnNews.PlayerWasLate, TurnNews.OpponentIsNext })
            Animator.When("Turn_AnimNum", (int)news, Pass("Others"));
        foreach (TurnNews news in new[] { TurnNews.OpponentWasLate, TurnNews.PlayerIsNext })
            Animator.When("Turn_AnimNum", (int)news, Pass("Own").At(0, nameof(Herald.Call)));
        Animator.Layer().On("Overtime", Tell("Overtime")).On("TimeIsUp", Tell("TimeIsUp"));
        Add(new Herald(sounds.Player("TurnComes"), sounds.Player("NewsComes")));
        Add(new FirstTurn(this, data, intro));
    }

    /// <summary>"Turn_AnimNum" tells the <see cref="TurnNews"/>; "Overtime" and "TimeIsUp" are told once.</summary>
    public Animator Animator { get; }

    static Clip Pass(string banner) => new Clip(1)
        .On(banner).Show(0).Hide(1).Move((1000, 0), (0, 0), Ease.OutBack, 0, .26f).Move(null, (-1100, 0), Ease.InCubic, .72f, 1)
        .Scale(.8f, 1, Ease.OutBack, 0, .26f);

    /// <summary>Nobody reads two banners at once: whose turn it is stands on the rail too.</summary>
    static Clip Tell(string news) => new Clip(2.6f)
        .On("Turns").Hide(0).Show(2.6f)
        .On(news).Show(0).Hide(2.6f).Scale(2.2f, 1, Ease.OutBack, 0, .3f).Scale(null, 1.06f, Ease.Linear, .3f).Fade(0, 1, end: .12f).Fade(1, 0, Ease.InQuad, 2.3f, 2.6f)
        .At(0, nameof(Herald.Announce));

    void AddNews(string name, Tone tone, string title, string? more = null)
    {
        Ribbon news = Add(new Ribbon(title, tone, 900, 160, more is null ? 100 : 76) { Name = name, Middle = (540, Rail), Active = false });
        if (more is null)
            return;
        news.Title.Y -= 24;
        news.Add(new Text(more, TextStyle.Title(40, 4)) { Middle = (450, 102) });
    }

    /// <summary>Calls the player, who may look elsewhere while others think.</summary>
    sealed class Herald(SoundPlayer turn, SoundPlayer news) : Component
    {
        public void Call() => turn.Play();

        public void Announce() => news.Play();
    }

    /// <summary>Nobody hands over the first turn.</summary>
    sealed class FirstTurn(TurnBanner banner, GameSceneData data, SceneObject intro) : Component
    {
        protected override void Started() => Run(Announce());

        IEnumerable<Wait> Announce()
        {
            while (intro.Active)
                yield return NextFrame;
            banner.Animator.Set("Turn_AnimNum", (int)(data.Turn ? TurnNews.PlayerIsNext : TurnNews.OpponentIsNext));
        }
    }
}
