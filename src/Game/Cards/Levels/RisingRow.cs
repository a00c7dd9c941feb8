/*
 * Shows one line of values of a rising card. The row is built invisible, with the old numbers, and
 * stays so until LevelUpPage calls Come. That slides it in and starts a tween that feeds Show with
 * a share from 0 to 1, which counts the values up.
 */
namespace Fortress.Game;

/// <summary>A value of a card that rises. It comes when it is its turn, and is counted up.</summary>
sealed class RisingRow : SceneObject
{
    const float CountSeconds = .5f, ReadSeconds = .6f, Way = 120;

    readonly RisingValue line;
    readonly Text value;
    readonly Text gain;
    readonly Picture light;

    public RisingRow(RisingValue line, float height)
    {
        this.line = line;
        Size = (860, height);
        Add(new Picture("rows/value") { Size = Size });
        Add(new Picture(line.Token) { Size = (84, 84), Middle = (782, height / 2) });
        Add(new Text(line.Title, TextStyle.Label(42) with { Align = Align.Right }) { At = (420, 0), Size = (294, height) });
        // Two values share one text, as in 110-165, so the letters are smaller and the gain gets
        // 30 more width.
        bool two = line.Stats.Length > 1;
        value = Add(new Text("", TextStyle.Number(two ? 52 : 66, 4) with { Align = Align.Right }) { At = (two ? 240 : 200, 0), Size = (204, height) });
        light = Add(new Picture("lights/round") { Size = (230, 230), Middle = (120, height / 2), Tint = Palette.Gain, Opacity = 0 });
        // Without it, the gain would read as one that is still to come.
        Add(new Picture("bars/arrow-green") { Middle = (52, height / 2) });
        gain = Add(new Text(ShownValue.WriteGains([.. line.Stats.Select(stat => stat.Gain)]), TextStyle.Number(two ? 44 : 62, 5) with
        {
            Align = Align.Left,
            Colour = Palette.Gain,
        })
        {
            At = (82, 0),
            Size = (two ? 160 : 130, height),
        });
        Show(0);
        Opacity = 0;
    }

    public void Come()
    {
        // Jumps 120 to the right and slides back, so the row ends where the page put it.
        X += Way;
        this.MoveTo(X - Way, Y, .22f, Ease.OutBack);
        this.FadeTo(1, .12f);
        gain.Land(1.9f, .35f);
        light.FadeTo(.4f, .15f);
        this.Beat(1.04f, .25f);
        // OutCubic doesn't overshoot, so the numbers never pass their final values.
        this.Tween(0, 1, CountSeconds, Show, Ease.OutCubic);
        light.FadeTo(0, .4f).After(CountSeconds + ReadSeconds);
    }

    /// <summary>
    /// At a share of .5, 100 gaining 20 and 150 gaining 30 read 110-165; at 1 each is Before +
    /// Gain.
    /// </summary>
    void Show(float share) => value.Value = string.Join("-", line.Stats.Select(stat => (int)MathF.Round(stat.Before + stat.Gain * share)));
}
