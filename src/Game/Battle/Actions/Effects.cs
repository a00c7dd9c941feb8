namespace Fortress.Game;

/// <summary>What flies and flashes above the cards. Everything is there from the start and is used again and again.</summary>
public sealed class Effects : SceneObject
{
    const int Missiles = 24, Impacts = 12;
    const int SparksOfImpact = 16, DropsOfBlood = 18, SparksOfSmoulder = 16;
    const float SmoulderSeconds = 1.5f;

    readonly Dictionary<Blaze, Particles> sparks;
    readonly Particles blood;
    readonly Particles chips;
    readonly Particles motes;
    readonly Ring<Missile> missiles;
    readonly Ring<Impact> impacts;

    public Effects()
    {
        Size = (Stage.CanvasWidth, Stage.CanvasHeight);
        missiles = new(Missiles, () => Add(new Missile()));
        sparks = Blaze.All.ToDictionary(blaze => blaze, blaze => Add(new Particles(Showers.Sparks(blaze))));
        blood = Add(new Particles(Showers.Blood));
        chips = Add(new Particles(Showers.Chips));
        motes = Add(new Particles(Showers.Motes) { Size = (220, 60) });
        impacts = new(Impacts, () => Add(new Impact()));
    }

    /// <summary>Sends off what a card strikes with; how, and how many, is up to the card.</summary>
    public void Throw(Card card, SKPoint from, SKPoint to)
    {
        Manner manner = Manner.Of(card);
        SKPoint start = manner.FromAbove ? new(to.X, to.Y - 700) : from;
        for (int i = 0; i < manner.Count; i++)
        {
            // They fan out to both sides, the first ones less than the last.
            float bend = manner.Bend * (manner.Count == 1 ? 1 : (i + 1) / 2 * (i % 2 * 2 - 1) / 2f);
            missiles.Next().Fly(card, start, to, i * manner.Apart, bend, at => Glitter(card, at, 1));
        }
    }

    /// <summary>The blow of a card lands.</summary>
    public void Strike(Card card, SKPoint at)
    {
        impacts.Next().Show(card, at);
        Glitter(card, at, SparksOfImpact);
        if (card.Action.Impact == "blood")
            Burst(blood, at, DropsOfBlood);
        Smoulder(card, at);
    }

    /// <summary>For a while sparks jump here and there over the card that was hit.</summary>
    void Smoulder(Card card, SKPoint at)
    {
        int jumped = 0;
        this.Tween(0, 1, SmoulderSeconds, share =>
        {
            // Fewer and fewer.
            for (int due = (int)(SparksOfSmoulder * Ease.OutQuad.At(share)); jumped < due; jumped++)
                Glitter(card, new(at.X + ByLot(180), at.Y + ByLot(220)), 2);
        }, Ease.Linear).After(.3f);
    }

    static float ByLot(float range) => (Random.Shared.NextSingle() - .5f) * range;

    /// <summary>A few splinters fly off a card that cracks.</summary>
    public void ShowCrack(SKPoint at) => Burst(chips, at, 3);

    /// <summary>Splinters fly off a card that dies.</summary>
    public void ShowDeath(SKPoint at) => Burst(chips, at, 14);

    /// <summary>Light rises from a card that grows.</summary>
    public void ShowGrowth(SKPoint at) => Burst(motes, new(at.X, at.Y + 110), 20);

    protected override void Prepare(Textures textures)
    {
        foreach (Blaze blaze in Blaze.All)
            _ = (textures[blaze.Burst], textures[blaze.Trail]);
    }

    void Glitter(Card card, SKPoint at, int count) => Burst(sparks[Blaze.Of(card)], at, count);

    static void Burst(Particles source, SKPoint at, int count)
    {
        source.Middle = (at.X, at.Y);
        source.Burst(count);
    }

    /// <summary>Things that take turns: the one that was used longest ago comes next.</summary>
    sealed class Ring<T>(int count, Func<T> make)
    {
        readonly T[] all = [.. Enumerable.Range(0, count).Select(_ => make())];
        int next;

        public T Next() => all[next++ % all.Length];
    }
}
