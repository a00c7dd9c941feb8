namespace Fortress.Game;

/// <summary>A fire that burns in its bowl. Its middle is where it stands.</summary>
public sealed class Fire : Picture
{
    public Fire() : base("home/fire")
    {
        Pivot = (.5f, 1);
        Add(new Flicker());
    }

    sealed class Flicker : Component
    {
        // No two fires stand at the same place, so none sways like another.
        protected override void Update()
        {
            float now = (float)Stage.Clock.Now, own = Object.X;
            float flicker = MathF.Sin(now * 9 + own) * .6f + MathF.Sin(now * 14.3f + own * 2) * .4f;
            Object.ScaleY = Object.ScaleX * (1 + .08f * flicker);
            Object.Turn = 3 * MathF.Sin(now * 3.1f + own);
        }
    }
}
