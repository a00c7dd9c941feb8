/*
 * Describes the scenes and actions that load the stage heavily. Each row of the table holds a
 * name, a way to make the scene and what starts the strain. AddTo enters the scenes on the stage,
 * and All yields moments that refer to them by the same names, so AddTo must have run before one
 * is measured. Begin then meets a scene that has already run through the warm-up.
 */
using Fortress.Gallery;
using Fortress.Game;
using Fortress.Rules;

namespace Fortress.Bench;

/// <summary>Moments that strain the stage more than any scene at rest does.</summary>
static class Strains
{
    /// <summary>
    /// The name is the key of the scene as well as the printed title, so it must be unique: a
    /// second row with it would replace the first one's scene. Where the scene strains by itself,
    /// Begin does nothing.
    /// </summary>
    static readonly (string Name, Func<Scene> Make, Action<Stage> Begin)[] Table =
    [
        ("Home with four chests", () => new Home(), _ => { }),
        ("Every piece of interface", () => new Kit(), _ => { }),
        ("108 cards that glide", () => new AllCards(), Glide(nameof(CardGrid), 8000)),
        ("119 badges that glide", () => new Badges(), Glide(nameof(BadgeWall), 8000)),
        ("A card rises", () => new LevelUp("DVL", 12), OpenAgain),
        ("A chest opens", () => new Only(new SceneObject()), stage => stage.Scene!.Add(Fortress.Gallery.Reveal.Open(3, 4))),
        ("The road of arenas scrolls", () => new ArenaTrack(540), Glide(nameof(ScrollView), 0)),
        ("The season's road glides", () => new Season(), Glide(nameof(ScrollView), float.MaxValue)),
        ("100 players glide", () => new Leaderboard(), Glide("PlaceList", float.MaxValue)),
        ("Ten reports glide", () => new Reports(), Glide(nameof(ScrollView), float.MaxValue)),
        ("The shop glides", () => new Shop(), Glide(nameof(ScrollView), float.MaxValue)),
        ("300 slips of confetti", () => new Only(FallingConfetti()), stage => ((Particles)stage.Find("Confetti")!).Burst(300)),
        ("A blow on all six cards", () => new FightQuiet(), stage => ((BattleField)stage.Scene!).Add(new Fury())),
        ("Both players meet", () => new BattleField(), stage => AroundBattle.Begin((BattleField)stage.Scene!, (_, _) => { })),
        ("The fortress falls", () => new FortressFalls(), _ => { }),
        ("Night falls", () => new NightFalls(), _ => { }),
        ("A victory", () => new AroundBattle((pages, _) => AroundBattle.Open(pages)), Decide),
    ];

    public static IEnumerable<Moment> All => Table.Select(strain => new Moment(strain.Name, strain.Name) { Begin = strain.Begin });

    public static void AddTo(Stage stage)
    {
        foreach ((string name, Func<Scene> make, _) in Table)
            stage.Scenes[name] = make;
    }

    /// <summary>Scrolls a list for as long as it is measured.</summary>
    static Action<Stage> Glide(string list, float position) => stage => ((ScrollView)stage.Find(list)!).ScrollTo(position, seconds: 5);

    /// <summary>The greatest moment of a page is over before anything is measured.</summary>
    static void OpenAgain(Stage stage)
    {
        // The page opened during the warm-up, 120 frames or two seconds, so it is put away and
        // opened anew within the measured ones.
        PagePlace place = stage.Scene!.Children.OfType<PagePlace>().First();
        place.Active = false;
        place.Open();
    }

    static void Decide(Stage stage)
    {
        // AroundBattle lays its pages over the field a tenth of a second after the cards are
        // dealt, well within the warm-up, so First finds them.
        var field = (BattleField)stage.Scene!;
        AroundBattle.End(field.Children.OfType<BattlePages>().First(), field.World.Assets.GameSceneData, kills: 6, losses: 3, "LegendChestCup3");
    }

    sealed class Only(SceneObject shown) : Scene
    {
        protected override void Build() => Add(shown);
    }

    /// <summary>The gang boss shoots at all six cards, again and again.</summary>
    sealed class Fury : Component
    {
        /// <summary>
        /// Must be added to a BattleField itself, with GNBS as the opponent's sixth card as in
        /// Fight, since the trigger below bears that code.
        /// </summary>
        protected override void Started() => ((BattleField)Object).Act(Party.OPP, 6, 2);

        protected override void Update() => ((BattleField)Object).Board[Party.OPP, 6].Animator.Trigger("GNBSCard_6to2_OPP");
    }

    /// <summary>
    /// Most equals the 300 slips that the table bursts, and the shortest Life matches the five
    /// seconds that 300 measured frames last. The table finds the object by its name, Confetti.
    /// </summary>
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
