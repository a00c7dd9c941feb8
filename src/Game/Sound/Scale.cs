namespace Fortress.Game.Sound;

/// <summary>
/// A mode of Persian music: its steps in semitones above the key, halves being quarter-tones. Under its tunes stand drones in
/// place of chords. Which step they stand on in four bars is told for the theme and the bridge; the last bar of both may also
/// come home to the first step.
/// </summary>
/// <param name="Witness">The step around which its tunes turn, and on which they pause.</param>
sealed record Scale(float[] Steps, string Theme, string Bridge, int Witness)
{
    // By name and character: who knows them hears at once where he is.
    public static readonly IReadOnlyDictionary<string, Scale> All = new Dictionary<string, Scale>
    {
        // Bright and open.
        ["mahur"] = new([0, 2, 4, 5, 7, 9, 11], "1145", "4425", 5),
        ["rast"] = new([0, 2, 3.5f, 5, 7, 9, 10.5f], "1154", "5525", 5),
        ["tork"] = new([0, 2, 4, 5, 7, 9, 10.5f], "1144", "4414", 4),
        ["delkash"] = new([0, 2, 4, 5, 7, 8.5f, 10], "1155", "5545", 5),

        // Of the people: sung in the mountains, in the north, by the sea.
        ["shur"] = new([0, 1.5f, 3, 5, 7, 8, 10], "1174", "4434", 4),
        ["abu ata"] = new([0, 1.5f, 3, 5, 7, 8, 10], "1144", "4474", 2),
        ["afshari"] = new([0, 1.5f, 3, 5, 7, 8.5f, 10], "1144", "4434", 4),
        ["dashti"] = new([0, 1.5f, 3, 5, 7, 8, 10], "1135", "5545", 5),
        ["deylaman"] = new([0, 2, 3, 5, 7, 8, 10], "1135", "5345", 5),
        ["kord"] = new([0, 1, 3, 5, 7, 8, 10], "1174", "4374", 3),

        // Thoughtful, and sad.
        ["nava"] = new([0, 2, 3, 5, 7, 8.5f, 10], "1174", "4474", 4),
        ["araq"] = new([0, 2, 3.5f, 5, 7, 8.5f, 10], "1144", "5544", 5),
        ["esfahan"] = new([0, 2, 3, 5, 7, 8.5f, 11], "1145", "4435", 3),
        ["segah"] = new([0, 1.5f, 3.5f, 5, 6.5f, 8.5f, 10.5f], "1114", "4414", 3),

        // Proud, old, dangerous.
        ["chahargah"] = new([0, 1.5f, 4, 5, 7, 8.5f, 11], "1114", "4415", 3),
        ["hesar"] = new([0, 1.5f, 4, 5, 7, 9, 11], "1145", "5545", 5),
        ["homayun"] = new([0, 1.5f, 4, 5, 7, 8, 10], "1174", "4474", 4),
        ["shushtari"] = new([0, 1, 4, 5, 7, 8, 10], "1174", "4714", 4),
    };

    /// <summary>The pitch of a step above the key. Step 8 is the first one an octave higher.</summary>
    public float Pitch(int step)
    {
        (int octave, int n) = Math.DivRem(step - 1 + 7 * 8, 7);
        return Steps[n] + 12 * (octave - 8);
    }

    /// <summary>The drone on a step: its root, and the fifth or fourth above it that is pure.</summary>
    public float[] Drone(int root)
    {
        float low = Pitch(root);
        float[] pure = [.. new[] { root + 4, root + 3 }.Select(Pitch).Where(pitch => pitch - low is 7 or 5).Take(1)];
        return [low, .. pure];
    }
}
