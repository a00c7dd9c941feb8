using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>
/// A chest opens before the player's eyes: it comes, trembles, springs open, and gives its coins and one card after the other. Each tap
/// brings the next; the last page shows all of them together.
/// </summary>
public sealed class RevealPage : Hall
{
    const float Feet = 1748, ChestWidth = 600;
    const float LeapHeight = 420, TrembleSeconds = .55f;

    /// <summary>A second finger must not take away what nobody has seen yet.</summary>
    const float LeastSeconds = .25f;

    readonly Rarity rarity;
    readonly OpeningChest chest;
    readonly SceneObject hints;
    readonly LevelStar rest;
    readonly Particles burst;
    readonly Scrim dusk;
    readonly Picture beam;
    Picture light = null!, flash = null!;
    Text advice = null!;
    /// <summary>What each tap brings, the last one being all of it.</summary>
    readonly List<SceneObject> rewards = [];
    bool hasLanded, isHurried, isOpening;
    SceneObject? shown;
    double shownSince;

    public RevealPage(Rarity rarity) : base("chest", (540, 1330))
    {
        this.rarity = rarity;
        chest = new OpeningChest(rarity, ChestWidth) { Middle = (540, Feet) };
        dusk = new Scrim { Size = Size };
        beam = new Picture("lights/beam")
        {
            Size = (1200, 1560),
            At = (-60, -140),
            Pivot = (.5f, 1),
            Tint = 0xFFFFA040,
            Blend = SKBlendMode.Plus,
            Opacity = .42f,
            Active = false,
        };
        burst = new Particles(Burst) { At = (390, 1380), Size = (300, 20) };
        hints = new SceneObject { Size = Size, Active = false };
        rest = hints.Add(new LevelStar(84) { Middle = (944, 1660) });
    }

    /// <summary>Where it stood until now, and leaps from; without it, it drops in.</summary>
    public Chest? Source { get; init; }

    /// <summary>One of the great chests of the shop, such as "royal".</summary>
    public string? Look { init => chest.Look = value; }

    /// <summary>0 while the chest is closed, 1 for the coins, then a number for each card, and the last one for all of them.</summary>
    public int Step { get; private set; }

    protected override void Build()
    {
        // A little larger than the page, so that its edge isn't seen when the chest shakes it.
        Far.Scale = 1.03f;
        Rays.Tint = Palette.Of(rarity);
        light = Far.Add(new Picture("lights/rays") { Size = (1500, 1500), Middle = (540, 600), Blend = SKBlendMode.Plus, Opacity = .55f, Active = false });
        flash = Far.Add(new Picture("lights/round") { Size = (1300, 1300), Middle = (540, 575), Blend = SKBlendMode.Plus, Active = false });
        Far.Add(beam);
        Far.Add(dusk);
        Add(chest);
        Add(burst);
        Add(hints);
        hints.Add(new Text(Labels.Home.RewardsLeft, TextStyle.Label(30, 3)) { Middle = (944, 1768) });
        advice = hints.Add(new Text(Labels.Home.NextReward, TextStyle.Label(36, 3)) { Middle = (540, 1850) });
    }

    /// <summary>The chest drops in and waits; what it holds may still be on its way.</summary>
    protected override void Appear()
    {
        base.Appear();
        chest.IsReady = true;
        (float x, float y) = (chest.X, chest.Y);
        if (Source is null)
        {
            chest.Y -= 1500;
            chest.MoveTo(x, y, .32f, Ease.InQuad).Then(Land);
            return;
        }
        SKPoint from = this.PlaceOf(Source);
        (chest.X, chest.Y, chest.Scale) = (from.X - chest.Width / 2, from.Y - chest.Height, Source.Width / chest.Width);
        chest.ScaleTo(1, .34f);
        chest.MoveTo(x, y - LeapHeight, .2f).Then(() => chest.MoveTo(x, y, .16f, Ease.InQuad).Then(Land));
    }

    void Land()
    {
        hasLanded = true;
        ChestSounds.ChestLands_Play = true;
        this.Shake(14, .3f);
    }

    /// <summary>The server has told what is in the chest.</summary>
    public void Show(Haul haul) => Run(OpenChest(haul));

    IEnumerable<Wait> OpenChest(Haul haul)
    {
        yield return Wait.Until(() => hasLanded);
        ChestSounds.ChestTrembles_Play = true;
        Tween tremor = chest.Tremble(TrembleSeconds);
        // All is laid ready now, a piece in each frame, so that no tap has to wait for it.
        foreach (SceneObject reward in RewardsIn(haul))
        {
            reward.Active = false;
            rewards.Add(Add(reward));
            yield return default;
        }
        yield return Wait.Until(() => tremor.HasEnded || isHurried);
        tremor.Stop();
        isOpening = true;
        ChestSounds.UISound_OpenChest_Play = true;
        yield return Wait.For(chest.Open());
        burst.Burst(60);
        dusk.FadeTo(0, .2f);
        beam.Active = true;
        beam.Scale = .2f;
        beam.ScaleTo(1, .3f);
        Next();
        ChestSounds.Rarity_Play = rarity;
    }

    IEnumerable<SceneObject> RewardsIn(Haul haul)
    {
        yield return new RevealedCoins(haul);
        foreach (WonCard won in haul.Cards)
            yield return won.Card is Card card ? new RevealedCard(card, won, flash) : new NoCard();
        yield return new AllRewards(haul, Close);
    }

    protected override void Click(SKPoint at)
    {
        if (Step == 0)
        {
            isHurried = true;
            // One that springs open already would stay shut.
            if (!isOpening)
                chest.Beat(1.05f);
        }
        else if (shown is Treasure { IsSeen: false } secret)
            secret.IsHurried = true;
        else if (Stage!.Clock.HasReached(shownSince + LeastSeconds))
            Next();
    }

    void Next()
    {
        if (shown is AllRewards all)
        {
            // It has a button; a tap beside it shows what is still on its way.
            all.Finish();
            return;
        }
        if (shown is not null)
            PutAway(shown);
        shown = rewards[Step++];
        shown.Active = true;
        shownSince = Stage!.Clock.Now;
        ChestSounds.UISound_ShowNextReward_Play = true;
        if (shown is Treasure treasure)
            Light(treasure);
        else
            MakeRoom();
    }

    void Light(Treasure treasure)
    {
        chest.Tween(Property.Scale, (1.08f, .92f), .08f).Then(() => chest.Tween(Property.Scale, (1, 1), .35f, Ease.OutElastic));
        burst.Burst(24);
        flash.Active = false;
        light.Active = treasure.Rarity is not null;
        light.Tint = flash.Tint = Palette.Of(treasure.Rarity ?? rarity);
        hints.ToFront();
        hints.Active = true;
        int left = rewards.Count - Step - 1;
        rest.Number.Value = $"{left}";
        advice.Value = left > 0 ? Labels.Home.NextReward : Labels.Home.AllTogether;
        rest.Beat();
    }

    /// <summary>The chest steps back for the page with all that was in it.</summary>
    void MakeRoom()
    {
        hints.Active = light.Active = beam.Active = false;
        chest.MoveTo(chest.X, 640 - chest.Height, .35f, Ease.InOutCubic);
        chest.ScaleTo(400 / ChestWidth, .35f, Ease.InOutCubic);
    }

    static void PutAway(SceneObject old)
    {
        old.ScaleTo(.2f, .2f, Ease.InQuad);
        old.MoveTo(-620, old.Y, .2f, Ease.InQuad).Then(old.Destroy);
    }

    static readonly Emitter Burst = new("lights/spark")
    {
        Most = 160,
        Life = (.5f, 1.3f),
        Direction = (-150, -30),
        Speed = (500, 1700),
        Air = 1.6f,
        Gravity = (0, 900),
        Size = (14, 40),
        Colours = [0xFFFFE08A, 0xFFFFFFFF, 0xFF6FEBDD],
        Motley = true,
        Opacities = [1, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
