/*
 * Sends stars from a place in the scene to the token of the season box. Send launches them one by
 * one and Fly gives each its two legs, first to the middle of the view and then to the box. At the
 * end of a flight the star is destroyed, landed is called and the box catches it, which adds a
 * point to its score. Send ends only when the last star has had time to land.
 */
namespace Fortress.Game;

/// <summary>The season score of a battle: one star after the other rises, swells before the player's eyes, and dives into the box of the season.</summary>
public sealed class ScoreStars : SceneObject
{
    const float LegSeconds = .8f, SecondsApart = .5f, HurriedApart = .1f, Side = 110;

    public ScoreStars() => Size = (Stage.CanvasWidth, Stage.CanvasHeight);

    /// <param name="landed">Called for each star, just before the box catches it.</param>
    public IEnumerable<Wait> Send(int count, SceneObject from, SeasonBox box, Action landed)
    {
        for (int i = 0; i < count; i++)
        {
            // Only starts the flight, so several stars can be in the air at once.
            Fly(from, box, landed);
            yield return new Wait(HurriedApart);
            // The next star follows after .5 seconds, or as early as .1 when
            // AdderGameRewards.IsInHurry is true.
            yield return Wait.Until(() => AdderGameRewards.IsInHurry, atMost: SecondsApart - HurriedApart);
        }
        // A flight takes 1.6 seconds, of which at least .1 has passed since the last launch. With
        // a count of 0 this wait still runs.
        yield return new Wait(2 * LegSeconds - HurriedApart);
    }

    void Fly(SceneObject from, SeasonBox box, Action landed)
    {
        // Both places are measured at the launch; a box that moves later isn't followed.
        SKPoint start = this.PlaceOf(from), end = this.PlaceOf(box.Token);
        SceneObject star = Add(new SceneObject { Size = (Side, Side), Middle = (start.X, start.Y) });
        star.Add(new Particles(Trail) { At = (40, 40), Size = (30, 30) });
        star.Add(new Picture("lights/round") { Size = (300, 300), Middle = (Side / 2, Side / 2), Tint = 0xFFC184FF, Opacity = .8f });
        star.Add(new Picture("tokens/season-star") { Size = star.Size });
        star.Scale = .5f;
        star.ScaleTo(1.5f, LegSeconds, Ease.OutBack);
        star.TurnTo(360, LegSeconds);
        // MoveTo takes the upper left corner, so half the side is taken off to bring the star's
        // middle to (540, 640).
        star.MoveTo(540 - Side / 2, 640 - Side / 2, LegSeconds).Then(() =>
        {
            // 110 * .64 is about 70, close to the 72 of the token it dives into.
            star.ScaleTo(.64f, LegSeconds, Ease.InCubic);
            star.MoveTo(end.X - Side / 2, end.Y - Side / 2, LegSeconds, Ease.InCubic).Then(() =>
            {
                star.Destroy();
                landed();
                box.Catch();
            });
        });
    }

    static readonly Emitter Trail = new("lights/spark")
    {
        PerSecond = 60,
        Most = 80,
        Life = (.4f, .9f),
        Speed = (10, 90),
        Size = (10, 26),
        Sizes = [1, .3f],
        Colours = [0xFFE9C8FF, 0xFFB06BFF],
        Opacities = [.9f, 0],
        Blend = SKBlendMode.Plus,
        StayBehind = true,
    };
}
