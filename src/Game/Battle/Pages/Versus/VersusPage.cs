/*
 * Builds the page on which both halves slide in, strike together and later part to show the board.
 * One Animator plays both clips, Meet under its own name and Part while "OffIntroPage" holds. The
 * clips find what they move by Name, so a child that is renamed must be renamed in them too. They
 * call methods by name on components of this page: Meeting makes the clash, PagesController sets
 * the battle going.
 */
namespace Fortress.Game;

/// <summary>Both players meet before a battle: their halves of the page clash, and part again onto the board.</summary>
public sealed class VersusPage : Control
{
    /// <summary>
    /// The sides arrive at .32 and the blade has its full height at .42. At .44 the flash lights up
    /// and Clash is called, so light, sparks and sound fall on one moment and must be shifted
    /// together.
    /// </summary>
    static readonly Clip Meet = new Clip(.9f)
        .On("Opponent").Show(0).Move((-Stage.CanvasWidth, 0), (0, 0), Ease.OutCubic, end: .32f)
        .On("Player").Show(0).Move((Stage.CanvasWidth, 0), (0, 0), Ease.OutCubic, end: .32f)
        .On("Blade").Show(.3f).Scale((0, 1), (1, 1), Ease.OutQuad, .3f, .42f)
        .On("Star").Show(.36f).Scale(2.2f, 1, Ease.OutBack, .36f, .62f)
        .On("Flash").Fade(0, 0, end: .44f).Fade(.9f, 0, Ease.OutQuad, .44f, .8f)
        .At(.44f, nameof(Meeting.Clash));

    /// <summary>
    /// Star and blade have faded by 1.15 and the halves are away by 1.4. Only at 1.45, the clip's
    /// end, do the calls start the turn and the music and switch the page off.
    /// </summary>
    static readonly Clip Part = new Clip(1.45f)
        .On("Foot").Fade(null, 0, end: .2f)
        .On("Star").Scale(null, 1.35f, Ease.InQuad, 1, 1.15f).Fade(1, 0, Ease.InQuad, 1, 1.15f)
        .On("Blade").Fade(1, 0, start: 1, end: 1.15f)
        .On("Opponent").Move((0, 0), (0, -1060), Ease.InCubic, 1.1f, 1.4f)
        .On("Player").Move((0, 0), (0, 1140), Ease.InCubic, 1.1f, 1.4f)
        .At(1.45f, nameof(PagesController.Started_Turn))
        .At(1.45f, nameof(PagesController.Play_BackGroundMusic))
        .At(1.45f, nameof(PagesController.DeActivateIntroGame_UIPage));

    public VersusPage(World world, Board board)
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        Opponent = Add(new VersusSide(Party.OPP));
        Player = Add(new VersusSide(Party.PLY));
        Add(new Picture("versus/blade") { Name = "Blade", Y = 826, Active = false });
        Add(new Picture("versus/star") { Name = "Star", Middle = (540, 920), Active = false });
        Add(new Picture("lights/round") { Name = "Flash", Size = (2400, 2400), Middle = (540, 920), Blend = SKBlendMode.Plus, Opacity = 0 });
        // Spans x 440 to 640 and y 880 to 960, so its middle is (540, 920), the same as that of
        // star and flash.
        Particles sparks = Add(new Particles(Sparks) { At = (440, 880), Size = (200, 80) });

        SceneObject foot = Add(new SceneObject { Name = "Foot", Size = Size });
        LoadBar = foot.Add(new WayBar());
        Text hint = foot.Add(new Text("", TextStyle.Label(34)) { At = (80, 1780), Size = (920, 110), Wraps = true });
        foot.Add(new TextHelperController { MainData = world.Assets.MainData, Help_Text = hint });

        Add(new PagesController());
        Add(new Meeting(this, sparks, board.ClashSound));
        Animator = Add(new Animator()).On(nameof(Meet), Meet).While("OffIntroPage", Part);
    }

    public VersusSide Player { get; }
    public VersusSide Opponent { get; }
    public Bar LoadBar { get; }

    /// <summary>"Meet" lets both sides appear; "OffIntroPage" lets both sides part, and the battle begin.</summary>
    public Animator Animator { get; }

    static readonly Emitter Sparks = new("lights/spark")
    {
        Most = 90,
        Life = (.5f, 1.3f),
        Speed = (300, 1500),
        Air = 2.5f,
        Gravity = (0, 700),
        Size = (10, 34),
        Sizes = [1, .9f, .3f],
        Colours = [0xFFFFF6D0, 0xFFFFC23A, 0xFFFF7A2A],
        Opacities = [1, .9f, 0],
        Blend = SKBlendMode.Plus,
    };

    sealed class Meeting(VersusPage page, Particles sparks, SoundPlayer clash) : Component
    {
        public void Clash()
        {
            sparks.Burst(80);
            page.Shake(26, .45f);
            clash.Play();
        }
    }
}
