/*
 * Shows a claimed reward and counts it into the amount the player had before. Build lays out the
 * title, the picture of the reward, the number and the button; Play then runs the timed sequence
 * on those objects, so it needs Build to have run. AddPurse and AddStock each put up the old
 * amount and return the action that starts the counting, which Play calls a little later. The page
 * only displays what Claimed says and books nothing itself.
 */
namespace Fortress.Game;

/// <summary>Coins, gems or super cards that the player has claimed, counted into what there was before.</summary>
public sealed class ClaimPage(Claimed claimed) : Hall(GroundOf(claimed), (540, 700))
{
    const float CountSeconds = 1.2f;
    const int MostFlying = 14;

    readonly SceneObject thing = new() { Size = (600, 600), Middle = (540, 700) };
    Text amount = null!;
    ContinueButton button = null!;

    bool AreCards => claimed.SuperCards is not null;
    bool AreGems => claimed.What == "gem";

    /// <summary>
    /// Static because it is called for the base constructor's argument, before there is an
    /// instance.
    /// </summary>
    static string GroundOf(Claimed claimed) => claimed.SuperCards is RarityRules kind ? PictureOf.NameOf(kind.Rarity) : "rewards";

    protected override void Build()
    {
        // Whatever is neither super cards nor "gem" is shown as coins, here and in the rest of the
        // page.
        string title = claimed.SuperCards is RarityRules kind ? Labels.SuperCard(kind.Rarity) : AreGems ? Labels.Shop.Gems : Labels.Shop.Coins;
        Add(new Ribbon(title, Tone.Purple, AreCards ? 700 : 520, 132, 76) { Middle = (540, 190) });
        Add(thing);
        if (claimed.SuperCards is RarityRules cards)
            AddCards(cards.Rarity);
        else
            AddSack(AreGems ? "gem" : "coin");
        amount = Add(new Text($"{(AreCards ? "×" : "")}{claimed.Amount}",
            TextStyle.Number(190, 11) with { Letters = Palette.GoldLetters, LeftToRight = true })
        { At = (540, 1116) });
        button = Add(new ContinueButton(1620) { Clicked = Close });
    }

    /// <summary>So full that some lies beside it, and some still flies about.</summary>
    void AddSack(string token)
    {
        // Gems are square and coins narrower: a side of 92 gives a coin about 66 wide. Positions
        // count from the corner of the 600 by 600 thing, so those below 0 or above 600 lie outside
        // it and still scale with it.
        foreach ((float x, float y, float side, float turn) in Flying)
            thing.Add(new Picture($"tokens/{token}") { Size = (AreGems ? side : side * .72f, side), Middle = (x, y), Turn = turn }).Add(new Hover());
        void AddHeap(float x, float y, float width) => thing.Add(new Picture($"rewards/{token}s") { Size = (width, width * 86 / 130), Middle = (x, y) });
        AddHeap(-4, 520, 210);
        AddHeap(604, 520, 210);
        thing.Add(new Picture($"rewards/{token}-sack") { Middle = (300, 300) });
        // Added after the sack, so that it lies in front of its foot, while the two heaps at the
        // sides stay behind.
        AddHeap(300, 550, 240);
    }

    static readonly (float X, float Y, float Side, float Turn)[] Flying =
        [(-70, 160, 92, 20), (10, 0, 76, -30), (596, 10, 84, 24), (682, 180, 96, -18), (-110, 360, 72, 40), (720, 370, 76, -36)];

    void AddCards(Rarity rarity)
    {
        // The upright card comes last, to cover the inner edges of the two tilted ones.
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(170, -12), (430, 12), (300, 0)])
            thing.Add(new Picture(PictureOf.Rarity("super-cards", rarity)) { Size = (350, 494), Middle = (x, 300), Turn = turn });
    }

    /// <summary>
    /// The button comes after .05 + .2 + .75 + 1.2 = 2.2 seconds, when the counting has had its
    /// full time.
    /// </summary>
    protected override IEnumerable<Wait> Play()
    {
        thing.Scale = .3f;
        amount.Active = false;
        yield return new Wait(.05f);
        UISoundEffectController_HomeScenes.Rarity_Play = claimed.SuperCards?.Rarity;
        UISoundEffectController_HomeScenes.RewardClaimed_Play = !AreCards;
        thing.ScaleTo(1, .35f, Ease.OutBack);
        yield return new Wait(.2f);
        amount.Active = true;
        amount.Land(1.35f, .2f);
        // Puts up the old amount now; the counting waits for the call below, so the player can
        // read it first.
        Action count = AreCards ? AddStock() : AddPurse();
        yield return new Wait(.75f);
        count();
        yield return new Wait(CountSeconds);
        button.Come();
    }

    Action AddPurse()
    {
        Counter purse = Add(new Counter(AreGems ? "gem" : "coin", 580, 112)
        {
            At = (250, 1310),
            Amount = claimed.Before,
            Seconds = CountSeconds,
            Counted = () =>
            {
                if (AreGems)
                    UISoundEffectController_HomeScenes.UISound_AddGem_Play = true;
                else
                    UISoundEffectController_HomeScenes.UISound_Add_Coin_Play = true;
            },
        });
        var flight = Add(new Flight(AreGems ? "tokens/gem" : "tokens/coin", 90));
        return () =>
        {
            // 5 gems send 5 tokens and 500 send 14, but the purse always grows by the full amount.
            flight.Send(Math.Min(MostFlying, claimed.Amount), thing, purse.Token, _ => purse.Token.Beat());
            purse.Amount += claimed.Amount;
        };
    }

    /// <summary>Super cards lie on a stock that can be full.</summary>
    Action AddStock()
    {
        var stock = Add(new StockBar(claimed.SuperCards!, claimed.Before) { At = (130, 1290) });
        return () => stock.CountTo(claimed.Before + claimed.Amount, CountSeconds, () => UISoundEffectController_HomeScenes.UISound_AddSuperCard_Play = true);
    }

    sealed class Hover : Component
    {
        /// <summary>
        /// The height to swing about. Taken once, so the movement can't add up and drift away.
        /// </summary>
        float middle;

        protected override void Created() => middle = Object.Y;

        /// <summary>
        /// Swings up to 14 either way in about 3.9 seconds; X shifts the phase, so tokens side by
        /// side don't move in step.
        /// </summary>
        protected override void Update() => Object.Y = middle + 14 * MathF.Sin((float)Stage.Clock.Now * 1.6f + Object.X);
    }
}
