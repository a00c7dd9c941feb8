namespace Fortress.Game;

/// <summary>
/// The player's level, and the band above the room that tells of it. What a card has brought flies there as stars, the bar follows, and a
/// new level is celebrated on a page of its own.
/// </summary>
public sealed class LevelController : Component
{
    /// <summary>The share of what the band still lacks that is added in a second.</summary>
    const float Speed = 2;

    const int Stars = 5;
    const float BeforeStars = .5f, BetweenStars = .2f;

    public required CardPageData CardPageData { get; init; }
    public required TopBar Header { get; init; }

    /// <summary>Where the stars come from.</summary>
    public required SceneObject Source { get; init; }

    /// <summary>Called when the player has been congratulated.</summary>
    public required Action Celebrated { get; init; }

    /// <summary>Congratulates on a new level.</summary>
    public PagePlace UPLevelPage { get; private set; } = null!;

    /// <summary>Whether the player reads of a new level now, or is about to.</summary>
    public bool Congratulates => UPLevelPage.Shown || !waits && level < CardPageData.level;

    Flight stars = null!;
    int level;
    float rate, lacks;
    bool waits, follows;
    (int, float)? drawn;

    protected override void Created()
    {
        stars = Object.Add(new Flight("stars/level", 70));
        UPLevelPage = Object.Add(new PagePlace(() => new PlayerLevelPage(level) { Closed = Celebrated }));
    }

    /// <summary>Gives the player experience. The band stands still until the player has seen what it is for.</summary>
    public void Gain(int experience)
    {
        lacks += experience;
        waits = true;
        CardPageData.Purse.Learn(experience);
    }

    /// <summary>Lets the band catch up.</summary>
    public void ShowGain()
    {
        // Stars that were late for the gain before this one have asked for it already.
        waits = follows = false;
        Run(SendStars());
    }

    IEnumerable<Wait> SendStars()
    {
        yield return Seconds(BeforeStars);
        for (int star = 0; star < Stars; star++)
        {
            stars.Send(1, Source, Header.Level, _ =>
            {
                follows = true;
                Header.Level.Beat();
                UISoundEffectController_CardScenes.UISound_AddLevel_Play = true;
            });
            yield return Seconds(BetweenStars);
        }
    }

    protected override void Update()
    {
        if (lacks == 0)
            (level, rate) = (CardPageData.level, CardPageData.levelRate);
        else if (follows && !waits)
            Follow(lacks <= 1 ? lacks : Math.Max(1, lacks * Math.Min(1, Speed * Stage.Clock.Delta)));
        if (drawn != (level, rate))
            Draw();
    }

    void Follow(float part)
    {
        lacks -= part;
        follows = lacks > 0;
        int before = level;
        (level, rate) = follows ? Tables.Player.Rise(level, rate + part) : (CardPageData.level, CardPageData.levelRate);
        if (level > before && level == CardPageData.level)
            UPLevelPage.Open();
    }

    void Draw()
    {
        drawn = (level, rate);
        float end = EndOf(level);
        Header.Level.Number.Value = $"{level}";
        CardPageData.textamountlevel = $"{end}/{(int)rate}";
        Header.Experience.Label.Value = end > 0 ? CardPageData.textamountlevel : Labels.Cards.Highest;
        Header.Experience.Show(end > 0 ? Math.Clamp(rate / end, 0, 1) : 1);
    }

    static int EndOf(int level) => Tables.Player.ExperienceToLeave.ElementAtOrDefault(level - 1);
}
