namespace Fortress.Game;

/// <summary>Something that flies from a card to its target, with a trail of light behind it.</summary>
public sealed class Missile : SceneObject
{
    const float TrailWidth = 68;

    /// <summary>Units between two sparks that it loses.</summary>
    const float SparksApart = 60;

    readonly Picture trail;
    readonly Picture thing;
    SKPoint lastSpark;

    public Missile()
    {
        Active = false;
        trail = Add(new Picture(Blaze.All[0].Trail) { Pivot = (1, .5f) });
        thing = Add(new Picture("lights/ring"));
    }

    /// <param name="after">Seconds until it sets out.</param>
    /// <param name="bend">How far to the side it flies, as a share of its way.</param>
    /// <param name="spark">Lets a spark fly where it has come by.</param>
    public void Fly(Card card, SKPoint from, SKPoint to, float after, float bend, Action<SKPoint> spark)
    {
        (Manner manner, Blaze blaze) = (Manner.Of(card), Blaze.Of(card));
        trail.Texture = blaze.Trail;
        thing.Texture = manner.Rings ? "lights/ring" : $"weapons/{card.Code}";
        (thing.Blend, thing.Tint) = manner.Rings ? (SKBlendMode.Plus, blaze.Glow) : (SKBlendMode.SrcOver, SKColors.White);
        thing.Active = manner.Size > 0;
        Active = false;
        Opacity = 1;
        lastSpark = from;
        this.Tween(0, 1, ActionPlan.FlightOf(card), share =>
        {
            Active = true;
            Place(manner, from, to, bend, share);
            if (SKPoint.Distance(lastSpark, new(X, Y)) > SparksApart)
                spark(lastSpark = new(X, Y));
        }, Ease.InQuad).After(after).Then(() => End(manner.Stays));
    }

    void Place(Manner manner, SKPoint from, SKPoint to, float bend, float share)
    {
        SKPoint way = to - from;
        (float aside, float turning) = (bend * 4 * share * (1 - share), bend * 4 * (1 - 2 * share));
        At = (from.X + way.X * share - way.Y * aside, from.Y + way.Y * share + way.X * aside);
        Turn = MathF.Atan2(way.Y + way.X * turning, way.X - way.Y * turning) * 180 / MathF.PI;

        float size = manner.Rings ? manner.Size * (.3f + .7f * share) : manner.Size;
        thing.Size = (size, size);
        thing.Middle = (0, 0);
        thing.Turn = 90 + 360 * manner.Rounds * share;

        trail.Active = manner.Tail > 0;
        trail.Size = (Math.Min(manner.Tail, way.Length * share), TrailWidth * Math.Max(.8f, manner.Size / 112));
        trail.At = (-trail.Width, -trail.Height / 2);
    }

    void End(float stays)
    {
        if (stays == 0)
            Active = false;
        else
            this.FadeTo(0, stays, Ease.InQuad).Then(() => Active = false);
    }
}
