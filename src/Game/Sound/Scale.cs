namespace Fortress.Game.Sound;

/// <summary>
/// A scale, and the four-bar chord progressions that sound like it: the theme left open, the theme closed, the bridge left open
/// and the bridge closed. Digits are steps of the scale. The first half of an open and a closed one is the same, so that a tune
/// can begin twice and end in two ways.
/// </summary>
sealed record Scale(int[] Steps, string Open, string Closed, string BridgeOpen, string BridgeClosed)
{
    /// <summary>The steps used by tunes, where those are fewer or others than the steps of the chords.</summary>
    public int[] Tune { get; init; } = Steps;

    /// <summary>Steps that sound a quarter-tone lower than written, as in Persian music. Chords should do without them.</summary>
    public int[] Koron { get; init; } = [];

    /// <summary>Notes of a chord.</summary>
    public int Notes { get; init; } = 3;

    static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11], Minor = [0, 2, 3, 5, 7, 8, 10], Dorian = [0, 2, 3, 5, 7, 9, 10];

    public static readonly IReadOnlyDictionary<string, Scale> All = new Dictionary<string, Scale>
    {
        ["major"] = new(Major, "1645", "1651", "4136", "4151"),
        ["major pentatonic"] = new(Major, "1645", "1651", "6415", "6451") { Tune = [0, 2, 4, 7, 9] },
        ["mixolydian"] = new([0, 2, 4, 5, 7, 9, 10], "1747", "1741", "4157", "4171"),
        ["lydian"] = new([0, 2, 4, 6, 7, 9, 11], "1265", "1251", "6235", "6251"),
        ["dorian"] = new(Dorian, "1417", "1471", "3747", "3741"),
        ["minor"] = new(Minor, "1637", "1671", "4167", "4171"),
        ["harmonic minor"] = new([0, 2, 3, 5, 7, 8, 11], "1465", "1451", "6415", "6451"),
        ["phrygian"] = new([0, 1, 3, 5, 7, 8, 10], "1217", "1271", "6327", "6321"),
        ["phrygian dominant"] = new([0, 1, 4, 5, 7, 8, 10], "1217", "1271", "4742", "4721"),
        ["chahargah"] = new(Major, "1113", "1111", "3113", "3111") { Koron = [2, 9] },
        ["blues"] = new(Dorian, "1141", "1151", "4415", "4451") { Tune = [0, 3, 5, 6, 7, 10], Notes = 4 },
        ["whole tone"] = new([0, 2, 4, 6, 8, 10], "1213", "1231", "3243", "3221"),
    };

    /// <summary>The notes of the chord on a step, as semitones above the first step.</summary>
    public int[] Chord(char step) =>
        [.. Enumerable.Range(0, Notes).Select(n => Steps[(step - '1' + 2 * n) % Steps.Length])];
}
