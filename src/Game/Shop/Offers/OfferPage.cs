/*
 * Shows one offer with its button and what the player has, or with a seal when it is bought
 * already. Build decides by the offer which parts exist: a purse for coins, a bar of copies for a
 * card, and neither of them, nor a button, for a bought one. The button runs Buy; when the
 * purchase has gone through, OfferSeller calls Celebrate, which lets the goods fly over, counts up
 * and lands the seal. The offer is a fixed record from before the purchase, so the old count is
 * still at hand.
 */
namespace Fortress.Game;

/// <summary>An offer of the day at close range. What is bought flies to what the player has, and a seal says that it is done.</summary>
public sealed class OfferPage(Offer offer, int coins) : PopUp(offer.Name, PanelWidth, PanelHeight, ribbon: Tone.Red, middle: 960)
{
    const float PanelWidth = 940, PanelHeight = 1250, Centre = PanelWidth / 2;
    const float CountSeconds = 1.2f;
    const int MostFlying = 10;

    /// <summary>What the button does.</summary>
    public required Action Buy { get; init; }

    /// <summary>Called for each copy or coin that is counted.</summary>
    public Action Counted { get; init; } = () => { };

    /// <summary>Whether the server has been asked for it. Mostly it answers before anybody sees the hourglass.</summary>
    public Func<bool> IsAwaited { get; init; } = () => false;

    SceneObject thing = null!, amount = null!;
    /// <summary>
    /// Stays null for an offer that was bought before the page was built.
    /// </summary>
    Button button = null!;
    SceneObject? gain;
    Copies? copies;
    /// <summary>
    /// The count that was displayed last, by which Show tells a new one.
    /// </summary>
    int shown;
    Counter? purse;

    protected override void Build()
    {
        Picture field = Panel.Add(new Picture(offer.Card is Card one ? PictureOf.Rarity("picture-fields", one.Rarity) : "picture-fields/blue") { At = (48, 92), Size = (844, 640) });
        thing = field.Add(new SceneObject { Size = field.Size });
        // OfferSeller answers a complete offer with a message instead of this page, so having no
        // card means coins here.
        if (offer.Card is Card card)
            AddCards(card);
        else
            thing.Add(new Picture("goods-large/CoinBag") { Size = (680, 510), Middle = (422, 316) });
        amount = field.Add(new Text($"×{offer.Amount}", TextStyle.Number(150, 10) with { Letters = Palette.GoldLetters, Align = Align.Left, LeftToRight = true }) { At = (24, 548) });
        AddKind(field);

        if (offer.IsBought)
            AddSeal(890).Scale = 1.2f;
        else
        {
            AddHave();
            button = Panel.Add(offer.IsFree
                ? new MainButton(Tables.Shop.DailyOffers.Texts.Free, Tone.Green, 600, 176, 104) { At = (170, 990), Clicked = Buy }
                : new BuyButton(offer.Price, "coin", coins) { At = (170, 990), Clicked = Buy });
            button.Add(new Awaiting(IsAwaited));
        }
    }

    /// <summary>Several of the same card, because copies are sold.</summary>
    void AddCards(Card card)
    {
        // The upright card comes last, to lie over the two turned ones, and is larger. 422 is the
        // middle of the field.
        foreach ((float aside, float turn) in (ReadOnlySpan<(float, float)>)[(-150, -13), (150, 13), (0, 0)])
        {
            bool first = turn == 0;
            var face = thing.Add(new CardFace(card, first ? 386 : 340) { Turn = turn });
            face.Middle = (422 + aside, first ? 316 : 330);
        }
    }

    void AddKind(SceneObject field)
    {
        SceneObject plate = field.Add(new Picture("pills/dark") { Size = (230, 66), At = (594, 556) });
        plate.Add(new Text(offer.Kind, TextStyle.Title(44, 3) with { Colour = offer.KindColour }) { At = (16, 0), Size = (198, 62) });
    }

    /// <summary>What the player has of it.</summary>
    void AddHave()
    {
        if (offer.Card is null)
        {
            // The counter is handed Counted here; for cards, Show calls it.
            purse = Panel.Add(new Counter("coin", 560, 108) { At = (190, 806), Amount = coins, Seconds = CountSeconds, Counted = Counted });
            return;
        }
        copies = Panel.Add(new Copies(824, 84) { At = (58, 818) });
        copies.Show(shown = offer.Held, offer.Need);
        // Both parts stop at a full bar: 30 held of 50, with 40 on offer, gives .6 and, for the
        // rest, 1 instead of 1.4.
        copies.Bar.Show(Math.Min(1, offer.Held / (float)offer.Need), rest: Math.Min(1, (offer.Held + offer.Amount) / (float)offer.Need));
        gain = copies.Bar.Add(new Text($"+{offer.Amount}", TextStyle.Number(54, 4) with { Colour = offer.Held < offer.Need ? Palette.Gain : SKColors.White, Align = Align.Left, LeftToRight = true }) { At = (34, 42) });
    }

    /// <summary>Says that it is the player's.</summary>
    SceneObject AddSeal(float y)
    {
        SceneObject seal = Panel.Add(new SceneObject { Size = (600, 170), At = (170, y) });
        seal.Add(new Picture("marks/tick") { Size = (124, 124), Middle = (510, 84) });
        seal.Add(new Text(Labels.Shop.Bought, TextStyle.Title(108, 7) with { Letters = [0xFFF4FFD8, Palette.Gain] }) { Size = (430, 170) });
        return seal;
    }

    /// <summary>The server has agreed: what was bought joins what was there.</summary>
    public void Celebrate() => Run(Celebration());

    IEnumerable<Wait> Celebration()
    {
        // Needs a page built for an offer not yet bought: there the button exists, and either the
        // purse or the copies.
        button.Active = false;
        gain?.Active = false;
        var sparks = Panel.Add(new Particles(Sparks) { At = (Centre - 100, 330), Size = (200, 200), Runs = false });
        sparks.Burst(70);
        thing.Beat(1.12f, .3f);
        string flying = offer.Card is Card card ? $"cards/{card.Code}" : "tokens/coin";
        SceneObject target = purse?.Token ?? (SceneObject)copies!.Bar;
        // Three copies send three pictures, 200 coins send ten; the count below still adds the
        // full amount.
        Panel.Add(new Flight(flying, 96)).Send(Math.Min(MostFlying, offer.Amount), amount, target, _ => target.Beat(1.06f, .1f));
        yield return new Wait(.45f);
        if (purse is not null)
            purse.Amount += offer.Amount;
        else
            this.Count(offer.Held, offer.Held + offer.Amount, CountSeconds, Show, Ease.OutCubic);
        yield return new Wait(.25f);
        // Takes the place of the hidden button .7 s after the start, while the copies count on
        // until 1.65 s.
        AddSeal(990).Land(1.8f, .3f);
    }

    void Show(int held)
    {
        // A count may come twice or skip numbers: after 12, the calls 12 and 15 give a single
        // Counted.
        if (held != shown)
            Counted();
        copies!.Show(shown = held, offer.Need);
    }

    static readonly Emitter Sparks = new("lights/spark")
    {
        Most = 100,
        Life = (.5f, 1.2f),
        Speed = (300, 1200),
        Air = 2.2f,
        Gravity = (0, 700),
        Size = (12, 36),
        Colours = [0xFFFFE08A, 0xFFFFFFFF, 0xFF8CFF7A],
        Motley = true,
        Opacities = [1, 1, 0],
        Blend = SKBlendMode.Plus,
    };
}
