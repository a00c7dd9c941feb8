namespace Fortress.Game;

/// <summary>What there is to hear while a chest is opened.</summary>
public enum RevealSound { Lands, Trembles, Opens, Next, Shines, Coin, Card }

/// <summary>
/// A chest opens before the player's eyes: it drops in, trembles, springs open, and gives its coins and one card after the other. Each tap
/// brings the next; the last page shows all of them together.
/// </summary>
public sealed class RevealPage : Hall
{
    const float Feet = 1748, ChestWidth = 600;
    const float TrembleSeconds = .55f;

    /// <summary>A second finger must not take away what nobody has seen yet.</summary>
    const float LeastSeconds = .25f;

    readonly Rarity rarity;
    readonly OpeningChest chest;
    readonly SceneObject hints;
    readonly LevelStar rest;
    readonly Particles burst;
    readonly Scrim dusk;
    readonly Picture beam;
    Picture light = null!;
    Haul? haul;
    bool hasLanded, isHurried;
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

    public Action<RevealSound> Sounds { get; init; } = _ => { };

    /// <summary>0 while the chest is closed, 1 for the coins, then a number for each card, and the last one for all of them.</summary>
    public int Step { get; private set; }

    /// <summary>How rare is what lies there now: first the chest, then each card.</summary>
    public Rarity? Shines => Step == 1 ? rarity : Step > 1 && Step < LastStep ? haul!.Cards[Step - 2].Card?.Rarity : null;

    int LastStep => haul!.Cards.Length + 2;

    protected override void Build()
    {
        Rays.Tint = Palette.Of(rarity);
        light = Far.Add(new Picture("lights/rays") { Size = (1500, 1500), Middle = (540, 600), Blend = SKBlendMode.Plus, Opacity = .55f, Active = false });
        Far.Add(beam);
        Far.Add(dusk);
        Add(chest);
        Add(burst);
        Add(hints);
        hints.Add(new Text(Labels.Home.RewardsLeft, TextStyle.Label(30, 3)) { Middle = (944, 1768) });
        hints.Add(new Text(Labels.Home.NextReward, TextStyle.Label(36, 3)) { Middle = (540, 1850) });
    }

    /// <summary>The chest drops in and waits; what it holds may still be on its way.</summary>
    protected override void Appear()
    {
        base.Appear();
        chest.Y -= 1500;
        chest.MoveTo(chest.X, chest.Y + 1500, .32f, Ease.InQuad).Then(() =>
        {
            hasLanded = true;
            Sounds(RevealSound.Lands);
            this.Shake(14, .3f);
        });
        chest.IsReady = true;
    }

    /// <summary>The server has told what is in the chest.</summary>
    public void Show(Haul haul) => Run(OpenChest(haul));

    IEnumerable<Wait> OpenChest(Haul found)
    {
        yield return Wait.Until(() => hasLanded);
        Sounds(RevealSound.Trembles);
        Tween tremor = chest.Tremble(TrembleSeconds);
        yield return Wait.Until(() => tremor.HasEnded || isHurried);
        tremor.Stop();
        Sounds(RevealSound.Opens);
        yield return Wait.For(chest.Open());
        burst.Burst(60);
        dusk.FadeTo(0, .2f);
        beam.Active = true;
        beam.Scale = .2f;
        beam.ScaleTo(1, .3f);
        haul = found;
        Next();
        Sounds(RevealSound.Shines);
    }

    protected override void Click(SKPoint at)
    {
        if (haul is null)
        {
            isHurried = true;
            chest.Beat(1.05f);
        }
        else if (shown is Treasure { IsSeen: false } secret)
            secret.IsHurried = true;
        else if (Stage!.Clock.HasReached(shownSince + LeastSeconds))
            Next();
    }

    void Next()
    {
        if (Step == LastStep)
        {
            // The last page has a button; a tap beside it shows what is still on its way.
            ((AllRewards)shown!).Finish();
            return;
        }
        Step++;
        shownSince = Stage!.Clock.Now;
        if (shown is SceneObject old)
            PutAway(old);
        Sounds(RevealSound.Next);
        if (Step == LastStep)
            ShowAll();
        else
            ShowNext();
    }

    void ShowNext()
    {
        chest.Tween(Property.Scale, (1.08f, .92f), .08f).Then(() => chest.Tween(Property.Scale, (1, 1), .35f, Ease.OutElastic));
        burst.Burst(24);
        Card? card = null;
        if (Step == 1)
            shown = Add(new RevealedCoins(haul!, Sounds));
        else
        {
            WonCard won = haul!.Cards[Step - 2];
            card = won.Card;
            shown = Add<Treasure>(card is null ? new NoCard() : new RevealedCard(card, won, Sounds));
        }
        light.Active = card is not null;
        light.Tint = Palette.Of(card?.Rarity ?? rarity);
        hints.ToFront();
        hints.Active = true;
        rest.Number.Value = $"{LastStep - Step - 1}";
        rest.Beat();
    }

    void ShowAll()
    {
        hints.Active = light.Active = beam.Active = false;
        chest.MoveTo(chest.X, 640 - chest.Height, .35f, Ease.InOutCubic);
        chest.ScaleTo(400 / ChestWidth, .35f, Ease.InOutCubic);
        shown = Add(new AllRewards(haul!, Close));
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
