namespace Fortress.Engine;

/// <summary>Coins, gems or stars that fly one after the other, in an arc, from one thing to another.</summary>
/// <param name="texture">What one of them looks like.</param>
/// <param name="size">How wide they are when they land.</param>
public class Flight(string texture, float size) : SceneObject
{
    const float Seconds = .55f, Apart = .04f;

    /// <summary>How far to the side the arcs go, as a share of the way.</summary>
    const float Bend = .22f;

    readonly record struct One(int Number, double Begin, SKPoint From, SKPoint To, Action<int>? Landed);

    readonly List<One> flying = [];
    readonly SKPaint paint = new();
    Wings? wings;

    /// <param name="landed">Called for each as it lands, with its number, counted from 0.</param>
    public void Send(int count, SceneObject from, SceneObject to, Action<int>? landed = null)
    {
        wings ??= Add(new Wings(this));
        (SKPoint start, SKPoint end) = (this.PlaceOf(from), this.PlaceOf(to));
        for (int number = 0; number < count; number++)
            flying.Add(new One(number, Stage!.Clock.Now + number * Apart, start, end, landed));
    }

    protected override void Prepare(Textures textures) => _ = textures[texture];

    protected override void Draw(SKCanvas canvas, float opacity)
    {
        if (flying.Count == 0)
            return;
        Texture shown = Stage!.Textures[texture];
        float tallness = shown.File is PictureFile file ? file.Box.Height / file.Box.Width : 1;
        paint.Color = SKColors.White.WithAlpha((byte)(opacity * 255));
        foreach (One one in flying)
        {
            float share = (float)(Stage.Clock.Now - one.Begin) / Seconds;
            if (share < 0)
                continue;
            share = Ease.InOutQuad.At(share);
            // Every other one takes the other side, and none quite the same way.
            float bend = Bend * (one.Number % 2 * 2 - 1) * (1 + one.Number * .37f % 1);
            SKPoint way = one.To - one.From;
            float aside = bend * 4 * share * (1 - share);
            float side = size * (.7f + .3f * share);
            SKPoint at = new(one.From.X + way.X * share - way.Y * aside, one.From.Y + way.Y * share + way.X * aside);
            shown.Draw(canvas, SKRect.Create(at.X - side / 2, at.Y - side * tallness / 2, side, side * tallness), paint);
        }
    }

    void Land()
    {
        for (int i = 0; i < flying.Count;)
        {
            One one = flying[i];
            if (!Stage!.Clock.HasReached(one.Begin + Seconds))
            {
                i++;
                continue;
            }
            flying.RemoveAt(i);
            one.Landed?.Invoke(one.Number);
        }
    }

    sealed class Wings(Flight flight) : Component
    {
        protected internal override void Update() => flight.Land();

        protected override void SwitchedOff() => flight.flying.Clear();
    }
}
