/*
 * Shows a defeat: Play starts the bell, the ash and a slow fade to night, then sinks the player's
 * cards .36 seconds apart. Stars stays empty, as the base class has it.
 */
namespace Fortress.Game;

/// <summary>Night falls over a lost battle, and the player's cards sink into it one after the other.</summary>
public sealed class Nightfall : Epilogue
{
    const float FallSeconds = 3.2f, Apart = .36f;

    readonly Board board;
    readonly Picture night;
    readonly Particles ash;
    readonly SoundPlayer bell;

    /// <summary>
    /// Finale may build this before the battle is decided, so the night is transparent and the ash
    /// stands still until Play.
    /// </summary>
    public Nightfall(Board board)
    {
        this.board = board;
        Size = board.Size;
        night = Add(new Picture("grounds/lost") { Opacity = 0 });
        ash = Add(new Particles(Ash) { Size = Size, Runs = false });
        bell = board.Sounds.Player("NightFalls");
    }

    public override IEnumerable<Wait> Play(BattleSlot? last)
    {
        bell.Play();
        ash.Runs = true;
        night.FadeTo(1, FallSeconds, Ease.InOutSine);
        foreach (BattleSlot slot in board.Player)
        {
            slot.Sink();
            yield return new Wait(Apart);
            // The player's slots are left out of the frozen list, because they are still sinking.
            if (slot.Number == 2)
                board.Still.Freeze([board.Ground, board.Rail, .. board.Opponent]);
        }
    }

    /// <summary>Also falls on the page that follows.</summary>
    public static readonly Emitter Ash = new("lights/spark")
    {
        PerSecond = 14,
        Most = 90,
        Life = (4, 7),
        Direction = (70, 110),
        Speed = (30, 110),
        Size = (5, 14),
        Colours = [0xFFB8C6F0, 0xFFFFA060, 0xFF8898D0],
        Motley = true,
        Opacities = [0, .9f, .7f, 0],
    };
}
