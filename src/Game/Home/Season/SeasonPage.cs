namespace Fortress.Game;

/// <summary>
/// The road of the season, from the top down: a free reward at each step on the right, one for holders of the ticket on the left, and the
/// player's portrait where the score has led.
/// </summary>
public sealed class SeasonPage(userSeason season, string? avatar, string timeLeft) : FullPage(Tables.Season.NameFa, "season", "season", Tone.Purple)
{
    const float HeaderFoot = 432, Gap = 20, HereHeight = 146;

    /// <summary>So many steps are seen above the player.</summary>
    const int Nearby = 3;

    readonly List<SeasonCell> cells = [];
    Chip time = null!;

    /// <summary>What a tap on a reward that waits does.</summary>
    public required Action<SeasonReward> Claim { get; init; }

    /// <summary>Leads to the ticket in the shop.</summary>
    public required Action GetTicket { get; init; }

    /// <summary>Until the season ends, in words; empty where nobody knows.</summary>
    public string TimeLeft { set => (time.Label.Value, time.Active) = (value, value.Length > 0); }

    /// <summary>The reward that is on its way.</summary>
    public SeasonReward? Awaited
    {
        get;
        set
        {
            if (field == value)
                return;
            (SeasonReward? before, field) = (field, value);
            if (before is not null)
                CellOf(before).IsAwaited = false;
            if (value is not null)
                CellOf(value).IsAwaited = true;
        }
    }

    int Reached => Math.Min(Tables.Season.Steps, season.UserScore / Tables.Season.PointsPerStep);

    protected override void Build()
    {
        ScrollView list = Content.Add(new ScrollView { At = (0, HeaderFoot), Size = (Width, Height - HeaderFoot), Margin = 60 });
        SceneObject road = list.Content.Add(new SceneObject { Width = Width });
        var here = new SceneObject { Size = (Width, HereHeight) };
        float y = 44, golden = 0;
        for (int step = 0; step <= Tables.Season.Steps; step++)
        {
            if (step > 0)
                y += AddStep(list.Content, step, y) + Gap;
            if (step != Reached)
                continue;
            here.Y = y - Gap / 2;
            golden = here.Y + HereHeight / 2;
            y += HereHeight - Gap / 2;
        }
        road.Add(new Picture("season/rail") { At = (518, -20), Size = (44, y + 20) });
        road.Add(new Picture("season/rail-reached") { At = (518, -20), Size = (44, golden + 20) });
        list.Content.Add(here);
        AddHere(here);
        // What waits nearby is seen whole; without anything, the last reached step.
        int first = Enumerable.Range(Reached - Nearby + 1, Nearby).FirstOrDefault(step => step > 0 && IsWaiting(step), Math.Max(1, Reached));
        if (Reached > 0)
            list.ScrollTo(cells[2 * (first - 1)], into: 40);
        AddStanding();
        AddHeads();
    }

    /// <summary>Shows what has been claimed by this record.</summary>
    public void Refresh(userSeason now)
    {
        foreach (SeasonCell cell in cells)
            cell.Refresh(now);
    }

    /// <summary>The player comes back from a reward that was claimed.</summary>
    public void Settle(SeasonReward reward) => CellOf(reward).Settle();

    SeasonCell CellOf(SeasonReward reward) => cells[2 * (reward.Step - 1) + (reward.NeedsTicket ? 1 : 0)];

    bool IsWaiting(int step) => season.IsWaiting(step) || (season.QuintarTicket && season.IsWaiting(step + Tables.Season.Steps));

    /// <returns>How tall it is.</returns>
    float AddStep(SceneObject road, int step, float y)
    {
        SeasonReward free = Tables.Season.Reward(step), precious = Tables.Season.Reward(step + Tables.Season.Steps);
        SeasonCell right = road.Add(new SeasonCell(free, season) { Claim = Claim, At = (616, y) });
        SeasonCell left = road.Add(new SeasonCell(precious, season) { Claim = Claim, At = (24, y) });
        cells.AddRange([right, left]);
        road.Add(StepStar(step, reached: step <= Reached)).Middle = (540, y + right.Height / 2);
        return right.Height;
    }

    static SceneObject StepStar(int step, bool reached)
    {
        bool great = SeasonCell.IsGreat(step);
        SceneObject star = new Picture($"season/step{(great ? "-great" : "")}{(reached ? "-reached" : "")}");
        star.Add(new Text($"{step}", TextStyle.Number(great ? 52 : 44, 4) with { Colour = reached ? SKColors.White : Palette.SecondText })
        {
            At = (star.Width / 2, star.Height / 2),
        });
        return star;
    }

    /// <summary>Where the player stands.</summary>
    void AddHere(SceneObject here)
    {
        const float Middle = HereHeight / 2;
        here.Add(new Picture("lights/warm") { Size = (460, 300), Middle = (540, Middle), Opacity = .9f });
        here.Add(new Picture("lights/hairline") { Size = (1060, 8), Middle = (540, Middle) });
        here.Add(new Picture(PictureOf.SmallAvatar(avatar)) { Size = (132, 132), Middle = (540, Middle) }).Add(new Breath());
    }

    /// <summary>How far the next step is, and how long the season lasts.</summary>
    void AddStanding()
    {
        Header.Add(new Picture("season/emblem") { Size = (148, 133), Middle = (988, 90) });
        PaintedBar bar = Header.Add(new PaintedBar(Tone.Gold, 560, 64, 46) { At = (396, 204) });
        (int points, int perStep) = (Tables.Season.PointsAt(season.UserScore), Tables.Season.PointsPerStep);
        bar.Label.Value = $"{perStep}/{points}";
        bar.Show(points / (float)perStep);
        Header.Add(new Picture("tokens/season-star") { Size = (106, 106), Middle = (976, 236) });
        SceneObject next = Header.Add(StepStar(Tables.Season.StepAt(season.UserScore), reached: true));
        next.Middle = (382, 236);
        time = Header.Add(new Chip("", 282, 56, icon: "clock") { At = (26, 208) });
        TimeLeft = timeLeft;
    }

    void AddHeads()
    {
        Picture free = Header.Add(new Picture("plates/green") { Size = (440, 88), At = (616, 318) });
        free.Add(new Text(Labels.Season.Free, TextStyle.Title(50, 4) with { Colour = SKColors.White, Edge = Tone.Green.Ink }) { At = (20, 0), Size = (400, 84) });
        if (season.QuintarTicket)
        {
            Picture active = Header.Add(new Picture("plates/gold") { Size = (440, 88), At = (24, 318) });
            active.Add(new Text(Labels.Season.TicketActive, TextStyle.Title(50, 4) with { Colour = SKColors.White, Edge = Tone.Gold.Ink }) { At = (40, 0), Size = (260, 84) });
            active.Add(new Picture("goods/SeasonTicket") { Size = (132, 99), Middle = (364, 42) });
            active.Add(new Picture("marks/tick") { Size = (60, 60), Middle = (22, 18) });
            return;
        }
        Header.Add(new TextButton(Labels.Season.GetTicket, Tone.Gold, 440, 96, 52, "icons/season") { At = (24, 314), Clicked = GetTicket }).Add(new Breath());
    }

    /// <summary>Swells a little and comes back, to be noticed.</summary>
    sealed class Breath : Component
    {
        protected override void Update() => Object.Scale = 1 + .025f * MathF.Sin((float)Stage.Clock.Now * 3);
    }
}
