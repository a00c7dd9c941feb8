namespace Fortress.Game;

/// <summary>An hourglass that is turned over again and again while something is on its way.</summary>
public sealed class Hourglass : SceneObject
{
    const float Turns = .5f, Rests = .7f;

    public Hourglass()
    {
        Size = (220, 220);
        Add(new Picture("lights/round") { Size = (520, 520), Middle = (110, 110), Tint = 0xFF86A6F5, Opacity = .4f });
        Add(new Picture("icons-gold/wait") { Size = (168, 168), Middle = (110, 110) }).Add(new Glass());
    }

    /// <summary>Comes while something is awaited.</summary>
    public void Show(bool isAwaited)
    {
        Active = isAwaited;
        this.ComeSlowly();
    }

    sealed class Glass : Component
    {
        protected override void SwitchedOn() => Run(Turn());

        IEnumerable<Wait> Turn()
        {
            while (true)
            {
                yield return Seconds(Rests);
                Object.Turn = 0;
                Object.TurnTo(180, Turns, Ease.InOutCubic);
                yield return Seconds(Turns);
            }
        }
    }
}
