/*
 * Shows the season score as a bar within the current step, a star with the step's number and a
 * picture of that step's reward. All of it hangs on the setter of Score, which moves the bar and
 * calls ShowStep when the step is another. Score is set from outside, or raised by one through
 * Catch when a star lands. Waiting only feeds the dot.
 */
namespace Fortress.Game;

/// <summary>How far the season is, on the home screen: the points into the step that is being climbed, and what waits there.</summary>
public sealed class SeasonBox : Button
{
    readonly PaintedBar bar;
    readonly Picture star;
    readonly Text step;
    readonly Picture prize;
    readonly NewsDot news;
    readonly Particles sparks;

    public SeasonBox()
    {
        Add(new Picture("season/box"));
        Size = (1028, 112);
        Add(new Picture("season/emblem") { Size = (136, 122), Middle = (950, 54) });
        Add(new Text(Tables.Season.NameFa, TextStyle.Title(40, 3.5f) with { Letters = Palette.GoldLetters, Align = Align.Right }) { At = (420, 4), Size = (432, 46) });
        bar = Add(new PaintedBar(Tone.Gold, 596, 42, 33) { At = (268, 60) });
        Token = Add(new Picture("tokens/season-star") { Size = (72, 72), Middle = (868, 76) });
        star = Add(new Picture("season/step-reached") { Size = (104, 104), Middle = (256, 58) });
        // A child of the star, so the number moves along when the star lands.
        step = star.Add(new Text("", TextStyle.Number(40, 4) with { Colour = SKColors.White }) { At = (52, 52) });
        prize = Add(new Picture("tiles/value-dark") { At = (16, 12), Size = (172, 88) });
        news = Add(new NewsDot(26) { Middle = (14, 10) });
        sparks = Add(new Particles(Sparks) { At = (840, 50), Size = (60, 50), Runs = false });
    }

    /// <summary>Where the stars of a battle land.</summary>
    public Picture Token { get; }

    /// <summary>How many rewards wait to be claimed.</summary>
    public int Waiting { set => news.Count = value; }

    /// <summary>The season score. A new one runs in; another step turns the star over.</summary>
    public int Score
    {
        // Starts at -1, so that even a first score of 0 counts as new and fills the box.
        get;
        set
        {
            if (field == value)
                return;
            (int before, field) = (field, value);
            (int points, int perStep) = (Tables.Season.PointsAt(value), Tables.Season.PointsPerStep);
            bar.Label.Value = $"{perStep}/{points}";
            // Without the cast the division would be one of whole numbers, and each share below 1
            // would become 0.
            float share = points / (float)perStep;
            // The bar runs only forwards and only while it is seen. When a new step begins, the
            // share falls, say from .9 to .1, and the bar is set there at once.
            if (Shown && share > bar.Value)
                bar.RunTo(share, .3f);
            else
                bar.Show(share);
            // Compared with the text on the star, which is empty at first, so the first score
            // always draws its step and prize.
            int climbed = Tables.Season.StepAt(value);
            if (step.Value == $"{climbed}")
                return;
            ShowStep(climbed);
            // The first score comes after -1 and fills the box quietly; so does one that follows
            // 0.
            if (Shown && before > 0)
                star.Land(1.7f, .35f);
        }
    } = -1;

    /// <summary>A star has come in.</summary>
    public void Catch()
    {
        // Goes through the setter, so bar, star and prize follow each star. When the same score is
        // then set from outside, nothing is drawn again.
        Score++;
        Token.Beat(1.35f, .3f);
        this.Beat(1.03f, .2f);
        sparks.Burst(16);
    }

    void ShowStep(int number)
    {
        step.Value = $"{number}";
        // The plate is used again for each step, so the last prize has to go first. (86, 44) is
        // the middle of its 172 by 88.
        prize.Clear();
        prize.Add(new Picture(PictureOf.Reward(Tables.Season.Reward(number))).Fit(136, 76)).Middle = (86, 44);
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        Most = 60,
        Life = (.3f, .8f),
        Speed = (150, 600),
        Air = 2,
        Size = (8, 24),
        Colours = [0xFFF3DEFF, 0xFFFFE08A],
        Motley = true,
        Opacities = [1, 0],
        Blend = SKBlendMode.Plus,
    };
}
