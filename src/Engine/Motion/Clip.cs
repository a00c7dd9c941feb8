namespace Fortress.Engine;

/// <summary>
/// A motion written as data: curves and events on one time line, without the object that they move, so that many can share it.
/// A curve holds its first value until it starts and its last one after its end; further pieces on the same property continue
/// it. Without a first value a curve begins wherever the object is at that moment.
/// </summary>
public sealed class Clip
{
    readonly List<Curve> curves = [];
    readonly List<(float Time, string Name)> events = [];
    string? child;

    public Clip(float seconds)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(seconds);
        Seconds = seconds;
    }

    public float Seconds { get; }

    /// <summary>Begins again at its end, until something else is to play.</summary>
    public bool Loops { get; init; }

    internal IReadOnlyList<Curve> Curves => curves;

    /// <summary>In the order in which they are due.</summary>
    internal IReadOnlyList<(float Time, string Name)> Events => events;

    /// <summary>What follows moves this object inside of the animated one; without a name, the animated one itself.</summary>
    public Clip On(string? name = null)
    {
        child = name;
        return this;
    }

    public Clip Scale(float? from, float to, Ease? ease = null, float start = 0, float? end = null) =>
        Add(Property.Scale, from is float scale ? (scale, scale) : null, (to, to), ease, start, end);

    /// <summary>Width and height differently, to squash and stretch.</summary>
    public Clip Scale((float X, float Y)? from, (float X, float Y) to, Ease? ease = null, float start = 0, float? end = null) =>
        Add(Property.Scale, from, to, ease, start, end);

    /// <summary>Away from the place that the object has in the scene.</summary>
    public Clip Move((float X, float Y)? from, (float X, float Y) to, Ease? ease = null, float start = 0, float? end = null) =>
        Add(Property.Place, from, to, ease, start, end);

    public Clip Turn(float? from, float to, Ease? ease = null, float start = 0, float? end = null) =>
        Value(Property.Turn, from, to, ease, start, end);

    /// <summary>In depth, around the upright axis.</summary>
    public Clip Swing(float? from, float to, Ease? ease = null, float start = 0, float? end = null) =>
        Value(Property.Swing, from, to, ease, start, end);

    public Clip Fade(float? from, float to, Ease? ease = null, float start = 0, float? end = null) =>
        Value(Property.Opacity, from, to, ease, start, end);

    /// <summary>Switches the object on at this time, and off before it.</summary>
    public Clip Show(float time) => Switch(time, 1);

    /// <summary>Switches the object off at this time, and on before it.</summary>
    public Clip Hide(float time) => Switch(time, 0);

    public Clip Value(Property property, float? from, float to, Ease? ease = null, float start = 0, float? end = null) =>
        Add(property, from is float value ? (value, 0) : null, (to, 0), ease, start, end);

    /// <summary>Calls whoever answers to this name, exactly once each time the clip comes by, however late the frame is.</summary>
    public Clip At(float time, string name)
    {
        if (time < 0 || time > Seconds)
            throw new ArgumentOutOfRangeException(nameof(time), $"{name} at {time} s is not within the {Seconds} s of the clip.");
        events.Insert(events.FindLastIndex(one => one.Time <= time) + 1, (time, name));
        return this;
    }

    Clip Switch(float time, float on) =>
        Value(Property.Active, 1 - on, on, Ease.Jump, CurveOf(Property.Active).Pieces.LastOrDefault().End, time);

    Clip Add(Property property, (float X, float Y)? from, (float X, float Y) to, Ease? ease, float start, float? end)
    {
        List<Piece> pieces = CurveOf(property).Pieces;
        if (pieces.Count > 0)
            from ??= pieces[^1].To;
        pieces.Add(new Piece(from, to, ease ?? Ease.OutQuad, start, end ?? Seconds));
        return this;
    }

    Curve CurveOf(Property property)
    {
        Curve? curve = curves.Find(one => one.Child == child && one.Property == property);
        if (curve is null)
            curves.Add(curve = new Curve(child, property, []));
        return curve;
    }
}

/// <summary>How one property of one object moves during a clip.</summary>
sealed record Curve(string? Child, Property Property, List<Piece> Pieces)
{
    /// <param name="begin">What the property was when the clip began.</param>
    public (float X, float Y) At(float time, (float X, float Y) begin)
    {
        Piece now = Pieces[0];
        foreach (Piece piece in Pieces)
        {
            if (piece.Start <= time)
                now = piece;
        }
        return time >= now.End
            ? now.To
            : Property.Between(now.From ?? begin, now.To, now.Ease.At((time - now.Start) / (now.End - now.Start)));
    }
}

/// <summary>A stretch of a curve, from one value to another.</summary>
readonly record struct Piece((float X, float Y)? From, (float X, float Y) To, Ease Ease, float Start, float End);
