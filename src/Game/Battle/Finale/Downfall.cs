/*
 * Plays the ending in which the far half of the board breaks. Finale may build it ahead of time,
 * while the last card is still breaking, and runs Play once the battle is decided. Play spreads
 * the cracks, cuts shards along the same web, and then BreakDown swaps the opponent's cards for
 * the light in one step. After the stars have risen, the board sinks away and the light grows
 * after it.
 */
namespace Fortress.Game;

/// <summary>
/// The fortress falls: cracks of light run over the far half of the board until it breaks down, and the stars of the victor rise
/// into the light behind it.
/// </summary>
public sealed class Downfall : Epilogue
{
    const float CrackSeconds = .7f, SinkSeconds = .55f;

    /// <summary>Down to the middle of the rail.</summary>
    static readonly SKRect Fortress = new(0, 0, Stage.CanvasWidth, 940);

    readonly Board board;
    readonly SceneObject light;
    readonly Cracks cracks;
    readonly Shards stones;
    readonly Particles dust;
    readonly Picture flash;
    readonly RisingStars stars;
    readonly SoundPlayer cracking, falling;

    /// <summary>
    /// Nothing made here may show yet: Finale can build this early and destroy it again if the
    /// outcome changes. So the light starts inactive and the flash without opacity.
    /// </summary>
    public Downfall(Board board)
    {
        this.board = board;
        Size = board.Size;
        light = Add(new SceneObject { Size = (Fortress.Width, Fortress.Height), Clips = true, Active = false });
        light.Add(ResultGround.Triumph());
        light.Add(new Particles(Sparks) { At = (0, 700), Size = (Width, 240) });
        cracks = Add(new Cracks { Light = 0xFFFFE08A, Thickness = 6 });
        dust = Add(new Particles(Dust) { At = (0, 880), Size = (Width, 60) });
        stones = Add(new Shards { Speed = (20, 320), Gravity = 3400, Spin = 70, Growth = .35f, Ripple = .35f, Life = 1.35f });
        stars = Add(new RisingStars(board));
        flash = Add(new Picture("lights/warm") { Size = (3000, 3000), Middle = (540, 470), Blend = SKBlendMode.Plus, Opacity = 0 });
        cracking = board.Sounds.Player("FortressCracks");
        falling = board.Sounds.Player("FortressFalls");
    }

    public override IReadOnlyList<SceneObject> Stars => stars.Risen;

    public override IEnumerable<Wait> Play(BattleSlot? last)
    {
        // Only a beaten card of the opponent is the centre of the cracks; with null or a card of
        // the player's they spread from (540, 420).
        cracks.Web = new Web(Fortress, last is { Side: Party.OPP } ? last.Heart : new(540, 420), rays: 13, around: 5);
        cracks.Tween(Cracks.Run, (1, 0), CrackSeconds, Ease.InQuad);
        cracking.Play();
        board.Quake(12, CrackSeconds);
        // The cut starts at .55 seconds, before BreakDown switches off the opponent's slots.
        // BreakDown follows at .7, or up to .2 later while the stones aren't ready.
        yield return new Wait(CrackSeconds - .15f);
        stones.Cut(board, cracks.Web);
        yield return new Wait(.15f);
        yield return Wait.Until(() => stones.AreReady, atMost: .2f);

        BreakDown();
        yield return new Wait(.45f);
        foreach (Wait wait in stars.Rise(Ending.Stars(board.Data.Player.NumberKilledCard)))
            yield return wait;

        // What is left of the board makes room for the light.
        yield return new Wait(.1f);
        // Both tweens share time and easing, so light follows the board down. From a board at 0,
        // the line at 940 ends at Height + 80, beyond the lower edge.
        board.MoveTo(0, Height - Fortress.Height + 80, SinkSeconds, Ease.InCubic).Then(() => board.Opacity = 0);
        this.Tween(Fortress.Height, Height, SinkSeconds, height => light.Height = height, Ease.InCubic);
    }

    void BreakDown()
    {
        stones.Fly();
        cracks.Active = false;
        light.Active = true;
        foreach (BattleSlot slot in board.Opponent)
            slot.Active = false;
        flash.Opacity = 1;
        flash.FadeTo(0, .4f);
        dust.Burst(32);
        falling.Play();
        board.Quake(26, .6f);
        Cheer();
    }

    /// <summary>The player's cards jump for joy, one after the other.</summary>
    void Cheer()
    {
        // Raised before each use: the first living card jumps after .32 seconds, the next after
        // .44.
        float after = .2f;
        foreach (BattleSlot slot in board.Player.Where(slot => !slot.Data.Killed))
            slot.Jump(after += .12f);
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        PerSecond = 40,
        Most = 120,
        Life = (.8f, 2),
        Direction = (-110, -70),
        Speed = (150, 700),
        Air = .8f,
        Size = (8, 26),
        Colours = [0xFFFFF6D0, 0xFFFFC23A, 0xFFFF7A2A],
        Opacities = [0, 1, 0],
        Blend = SKBlendMode.Plus,
    };

    static readonly Emitter Dust = new("lights/round")
    {
        Most = 32,
        Life = (.6f, 1.6f),
        Direction = (-170, -10),
        Speed = (80, 520),
        Air = 2.2f,
        Size = (90, 260),
        Sizes = [.5f, 1],
        Colours = [0xFF8A7AA8],
        Opacities = [.55f, 0],
    };
}
