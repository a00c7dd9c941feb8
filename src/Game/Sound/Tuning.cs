namespace Fortress.Game.Sound;

/// <summary>The notes of the music that plays, to which all tuned effects and jingles keep.</summary>
sealed class Tuning
{
    const float ReferenceHertz = 440;
    const int Reference = 69, Octave = 12, Fifth = 4;

    /// <summary>Notes of less distance rub against each other when they ring together.</summary>
    const float Apart = 1.5f;

    readonly int key;
    readonly float[] scale;

    // Steps of the scale that ring well together whichever of them are struck: its chord, and what lies far enough from that.
    readonly int[] friends;

    /// <param name="key">Semitones above C.</param>
    public Tuning(int key, Scale scale)
    {
        this.key = key;
        this.scale = scale.Steps;
        var chosen = new List<int>();
        foreach (int step in new[] { 0, Fifth, 2, 1, 3, 5, 6 })
        {
            if (chosen.TrueForAll(other => Distance(this.scale[step], this.scale[other]) >= Apart))
                chosen.Add(step);
        }
        friends = [.. chosen.Order()];
    }

    static float Distance(float one, float other) => Math.Min(Math.Abs(one - other), Octave - Math.Abs(one - other));

    /// <summary>The friendly note nearest to a pitch, or so many friendly ones above it, and then so many steps of the scale higher.</summary>
    public float Nearest(float hertz, int above, int climb)
    {
        float pitch = Reference + Octave * MathF.Log2(hertz / ReferenceHertz) - key;
        int octave = (int)MathF.Floor(pitch / Octave);
        int nearest = Enumerable.Range(0, friends.Length + 1).MinBy(n => Math.Abs(pitch - octave * Octave - Of(friends, n)));
        (int higher, int friend) = Divide(nearest + above, friends.Length);
        return Hertz(key + (octave + higher) * Octave + Of(null, friends[friend] + climb));
    }

    /// <summary>
    /// The pitch of a written note, 0 being the first one of the scale around the middle C. Where the scale has no pure fifth, its fourth
    /// stands for it: a fanfare needs one of them.
    /// </summary>
    public float Written(int step)
    {
        (int octave, int note) = Divide(step, scale.Length);
        int lowest = key > 6 ? key - Octave : key;
        if (note == Fifth && scale[Fifth] != 7)
            note--;
        return 60 + lowest + octave * Octave + scale[note];
    }

    float Of(int[]? among, int step)
    {
        (int octave, int note) = Divide(step, among?.Length ?? scale.Length);
        return octave * Octave + scale[among?[note] ?? note];
    }

    static (int, int) Divide(int step, int length)
    {
        int octave = (int)MathF.Floor((float)step / length);
        return (octave, step - octave * length);
    }

    public static float Hertz(float pitch) => ReferenceHertz * MathF.Pow(2, (pitch - Reference) / Octave);
}
