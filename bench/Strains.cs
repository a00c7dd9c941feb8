using Fortress.Gallery;
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Bench;

/// <summary>Moments that strain the stage more than any scene at rest does.</summary>
static class Strains
{
    const string Home = "Home with four chests", Interface = "Every piece of interface", Cards = "108 cards that glide", Badges = "119 badges that glide", Rising = "A card rises", Reveal = "A chest opens", Road = "The road of arenas scrolls", Market = "The shop glides",
        Confetti = "300 slips of confetti", Battle = "A blow on all six cards",
        Meeting = "Both players meet", Triumph = "The fortress falls", Defeat = "Night falls", Victory = "A victory";

    public static readonly Moment[] All =
    [
        new(Home, Home),
        new(Interface, Interface),
        new(Cards, Cards) { Begin = stage => ((ScrollView)stage.Find(nameof(CardGrid))!).ScrollTo(8000, seconds: 5) },
        new(Badges, Badges) { Begin = stage => ((ScrollView)stage.Find(nameof(BadgeWall))!).ScrollTo(8000, seconds: 5) },
        new(Rising, Rising) { Begin = OpenAgain },
        new(Reveal, Reveal) { Begin = stage => stage.Scene!.Add(Fortress.Gallery.Reveal.Open(3, 4)) },
        new(Road, Road) { Begin = stage => ((ScrollView)stage.Find(nameof(ScrollView))!).ScrollTo(0, seconds: 5) },
        new(Market, Market) { Begin = stage => ((ScrollView)stage.Find(nameof(ScrollView))!).ScrollTo(float.MaxValue, seconds: 5) },
        new(Confetti, Confetti) { Begin = stage => ((Particles)stage.Find("Confetti")!).Burst(300) },
        new(Battle, Battle) { Begin = stage => ((BattleField)stage.Scene!).Add(new Fury()) },
        new(Meeting, Meeting) { Begin = stage => AroundBattle.Begin((BattleField)stage.Scene!, (_, _) => { }) },
        new(Triumph, Triumph),
        new(Defeat, Defeat),
        new(Victory, Victory) { Begin = Decide },
    ];

    public static void AddTo(Stage stage)
    {
        stage.Scenes[Home] = () => new Home();
        stage.Scenes[Interface] = () => new Kit();
        stage.Scenes[Cards] = () => new AllCards();
        stage.Scenes[Badges] = () => new Badges();
        stage.Scenes[Rising] = () => new LevelUp("DVL", 12);
        stage.Scenes[Reveal] = () => new Only(new SceneObject());
        stage.Scenes[Road] = () => new ArenaTrack(540);
        stage.Scenes[Market] = () => new Shop();
        stage.Scenes[Battle] = () => new FightQuiet();
        stage.Scenes[Meeting] = () => new BattleField();
        stage.Scenes[Triumph] = () => new FortressFalls();
        stage.Scenes[Defeat] = () => new NightFalls();
        stage.Scenes[Victory] = () => new AroundBattle((pages, _) => AroundBattle.Open(pages));
        stage.Scenes[Confetti] = () => new Only(FallingConfetti());
    }

    /// <summary>The greatest moment of a page is over before anything is measured.</summary>
    static void OpenAgain(Stage stage)
    {
        PagePlace place = stage.Scene!.Children.OfType<PagePlace>().First();
        place.Active = false;
        place.Open();
    }

    static void Decide(Stage stage)
    {
        var field = (BattleField)stage.Scene!;
        AroundBattle.End(field.Children.OfType<BattlePages>().First(), field.World.Assets.GameSceneData, won: true, "LegendChestCup3");
    }

    sealed class Only(SceneObject shown) : Scene
    {
        protected override void Build() => Add(shown);
    }

    /// <summary>The gang boss shoots at all six cards, again and again.</summary>
    sealed class Fury : Component
    {
        protected override void Started() => ((BattleField)Object).Act(Party.OPP, 6, 2);

        protected override void Update() => ((BattleField)Object).Board[Party.OPP, 6].Animator.Trigger("GNBSCard_6to2_OPP");
    }

    static Particles FallingConfetti() => new(new Emitter("lights/paper")
    {
        Frames = 8,
        Most = 300,
        Life = (5, 6),
        Direction = (-120, -60),
        Speed = (600, 2400),
        Air = 1.5f,
        Gravity = (0, 500),
        Size = (30, 50),
        Spin = (-200, 200),
        Colours = [0xFFFF4A6A, 0xFFFFC23A, 0xFF3AD0FF, 0xFF7BE04A, 0xFFB060FF],
        Motley = true,
        Opacities = [1, 1, 1, 0],
    })
    { Name = "Confetti", At = (340, 1500), Size = (400, 10) };
}
