/*
 * Celebrates the level that LevelController hands over. Build sets up the moment before it, with
 * the lower number on the star, an empty rainbow and an invisible crown. Play then runs on fixed
 * waits that are matched to its tweens, and brings the button that closes the page last, after 1.2
 * seconds.
 */
namespace Fortress.Game;

/// <summary>The player has reached a new level.</summary>
public sealed class PlayerLevelPage(int level) : Hall("player-level", (540, 860))
{
    Picture rainbow = null!;
    LevelStar star = null!;
    SceneObject crown = null!;
    Particles confetti = null!;
    ContinueButton button = null!;

    protected override void Build()
    {
        rainbow = Add(new Picture("lights/rainbow") { Middle = (540, 723), Fill = 0 });
        Add(new Picture("lights/warm") { Size = (1000, 1000), Middle = (540, 860) });
        confetti = Add(new Particles(Confetti) { At = (0, -60), Size = (1080, 10) });
        Add(new Ribbon(Labels.Cards.Congratulations, Tone.Red, 720, 168, 126) { Middle = (540, 236) });
        Add(new Picture("marks/laurels") { Middle = (540, 900) });
        star = Add(new LevelStar(246) { Middle = (540, 850) });
        // One below the new level, even if a single gain brought several, as LevelController opens
        // the page only for the last of them.
        star.Number.Value = $"{level - 1}";
        crown = Add(new Picture("marks/crown") { Middle = (540, 566), Opacity = 0 });
        SceneObject message = Add(new Picture("panels/strip") { At = (90, 1330), Size = (900, 176) });
        // Shows only the last line of the text; one without a line break is shown whole.
        message.Add(new Text(Labels.LevelUp(level).Split('\n')[^1], TextStyle.Title(70, 5) with { Letters = Palette.TitleLetters }) { At = (40, 0), Size = (820, 176) });
        button = Add(new ContinueButton(1630) { Clicked = Close });
    }

    protected override IEnumerable<Wait> Play()
    {
        confetti.Burst(120);
        rainbow.Tween(0, 1, .5f, share => rainbow.Fill = share);
        star.Land(.4f, .4f);
        yield return new Wait(.4f);
        UISoundEffectController_CardScenes.PlayerRises_Play = true;
        // The two halves of the turn, .25 each, fill the wait of .5 below, so the crown falls on a
        // star at rest.
        star.TurnTo(180, .25f, Ease.InQuad).Then(() =>
        {
            star.Number.Value = $"{level}";
            star.Turn = -180;
            star.TurnTo(0, .25f, Ease.OutQuad);
        });
        yield return new Wait(.5f);
        crown.Opacity = 1;
        // Build placed the crown where it comes to rest, so it is lifted and dropped by the same
        // 260. Change both together.
        crown.Y -= 260;
        crown.MoveTo(crown.X, crown.Y + 260, .25f, Ease.OutBounce);
        yield return new Wait(.3f);
        button.Come();
    }

    static readonly Emitter Confetti = new("lights/paper")
    {
        Frames = 8,
        Most = 160,
        Life = (4, 7),
        Direction = (60, 120),
        Speed = (100, 700),
        Air = .8f,
        Gravity = (0, 160),
        Size = (26, 48),
        Spin = (-200, 200),
        Colours = [0xFFFF4A6A, 0xFFFFC23A, 0xFF3AD0FF, 0xFF7BE04A, 0xFFB060FF],
        Motley = true,
        Opacities = [1, 1, 1, 0],
    };
}
