namespace Fortress.Game.Sound;

/// <summary>
/// A part of an effect: something that a recipe makes, an instrument of the band with notes to play, or all the layers of another
/// line of the sound table.
/// </summary>
/// <param name="Pitch">Factor on all frequencies. Notes only know octaves: 2, .5 and so on.</param>
sealed record Layer(string Of, float Pitch = 1)
{
    /// <summary>Seconds from the beginning of the effect.</summary>
    public float At { get; init; }

    /// <summary>Decibels. Without them all layers are equally loud.</summary>
    public float Level { get; init; }

    /// <summary>-1 is left, 1 right.</summary>
    public float Side { get; init; }

    /// <summary>Seconds that it has. Otherwise it lasts as long as the effect.</summary>
    public float? Seconds { get; init; }

    /// <summary>In a list of players it joins in at this one, counted from 0.</summary>
    public int From { get; init; }

    /// <summary>
    /// What the instrument plays, one sign for each step of time: 1 to 7 are steps of the scale, 8, 9, a, b ... go on above the octave,
    /// - holds a note and . is silence. A slash divides voices that play together.
    /// </summary>
    public string? Notes { get; init; }

    /// <summary>This layer as a part of another one.</summary>
    public Layer Within(Layer whole) => this with
    {
        At = At + whole.At,
        Level = Level + whole.Level,
        Pitch = Pitch * whole.Pitch,
        Side = Math.Clamp(Side + whole.Side, -1, 1),
        From = Math.Max(From, whole.From),
    };
}
