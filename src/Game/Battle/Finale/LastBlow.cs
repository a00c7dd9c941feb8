namespace Fortress.Game;

/// <summary>After the last blow time nearly stands still, and everybody looks at the card that has been beaten until it breaks.</summary>
public sealed class LastBlow : SceneObject
{
    const float HoldSeconds = .14f, ApproachSeconds = .4f, ReturnSeconds = .3f;

    /// <summary>How close one looks, and how slow all is meanwhile. A defeat is not relished.</summary>
    static readonly (float Scale, float Pace) Won = (1.3f, .4f), Lost = (1.14f, .5f);

    readonly Board board;
    readonly Spotlight spotlight;
    readonly SoundPlayer heart;

    public LastBlow(Board board)
    {
        this.board = board;
        Size = board.Size;
        spotlight = Add(new Soft { Size = Size }).Add(new Spotlight { Size = Size, Opacity = 0 });
        heart = board.Sounds.Player("LastBlow");
    }

    public IEnumerable<Wait> Land(BattleSlot card, bool won)
    {
        Clock clock = Stage!.Clock;
        (float scale, float pace) = won ? Won : Lost;
        SKPoint aside = Approach(card.Heart, scale);
        spotlight.At = ((card.Heart.X - Width / 2) * scale + aside.X, (card.Heart.Y - Height / 2) * scale + aside.Y);
        spotlight.Play(Darken);
        heart.Play();
        clock.Pace = .05f;
        yield return default;
        board.Still.Freeze([board.Ground, board.Rail, .. board.Slots.Where(slot => !slot.Acts && (slot.Data.Killed || slot.Data.Health > 0))]);
        yield return new Wait(HoldSeconds);
        clock.Pace = pace;
        yield return Wait.Until(() => card.Data.Killed, atMost: 1.5f);
        clock.Pace = 1;
        spotlight.Play(Brighten);
        board.Play(new Clip(ReturnSeconds).Scale(null, 1).Move(null, (0, 0)));
        yield return new Wait(ReturnSeconds);
        board.Still.Thaw();
    }

    /// <summary>Moves the board so that the card comes towards the middle, but never so far that its edge can be seen.</summary>
    SKPoint Approach(SKPoint to, float scale)
    {
        float Aside(float middle, float at) => Math.Clamp((middle - at) * scale * .6f, -middle * (scale - 1), middle * (scale - 1));
        SKPoint aside = new(Aside(Width / 2, to.X), Aside(Height / 2, to.Y));
        // Scale and place move in step, or the edge would show on the way.
        const float most = .85f;
        board.Play(new Clip(1.3f)
            .Scale(1, 1 + (scale - 1) * most, Ease.OutCubic, end: ApproachSeconds).Scale(null, scale, Ease.Linear, ApproachSeconds)
            .Move((0, 0), (aside.X * most, aside.Y * most), Ease.OutCubic, end: ApproachSeconds)
            .Move(null, (aside.X, aside.Y), Ease.Linear, ApproachSeconds));
        return aside;
    }

    static readonly Clip Darken = new Clip(1.3f).Fade(0, .8f, Ease.OutQuad, end: .25f).Fade(null, 1, Ease.Linear, .25f);
    static readonly Clip Brighten = new Clip(ReturnSeconds).Fade(null, 0);

    /// <summary>Darkness around the middle of its box.</summary>
    sealed class Spotlight : SceneObject
    {
        const float Radius = 900;

        readonly SKPaint paint = new()
        {
            Shader = SKShader.CreateRadialGradient(
                new(Stage.CanvasWidth / 2, Stage.CanvasHeight / 2), Radius,
                [Palette.Night.WithAlpha(0), Palette.Night.WithAlpha(20), Palette.Night.WithAlpha(215)], [0, .2f, 1], SKShaderTileMode.Clamp),
        };

        public Spotlight() => Add(new Animator { KeepsTime = true });

        protected override void Draw(SKCanvas canvas, float opacity)
        {
            paint.Color = SKColors.White.WithAlpha((byte)(255 * opacity));
            canvas.DrawRect(SKRect.Create(-X, -Y, Width, Height), paint);
        }
    }
}
