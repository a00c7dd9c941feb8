/*
 * Celebrates one claim: the goods grow into view, the amount lands, and then the gain is counted
 * onto what the player had before. Build lays out the still parts, and Play runs the timed
 * sequence. AddPurse or AddStock sets up the lower part with the old value and returns the action
 * that starts the count, so Play can decide when it begins. The player's stock isn't changed here;
 * all numbers come from the Claimed that was passed in.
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
    /// <summary>
    /// What is neither super cards nor "gem" is shown as coins, in the title, the picture, the
    /// counter and the sound.
    /// </summary>
    bool AreGems => claimed.Reward.What == "gem";

    /// <summary>
    /// Static because its result goes to the base constructor, before there is an instance. Cards
    /// give their rarity in small letters, such as "normal"; without cards it is "rewards".
    /// </summary>
    static string GroundOf(Claimed claimed) => claimed.SuperCards?.Rarity.ToString().ToLowerInvariant() ?? "rewards";

    protected override void Build()
    {
        string title = claimed.SuperCards is RarityRules kind ? Labels.SuperCard(kind.Rarity) : AreGems ? Labels.Shop.Gems : Labels.Shop.Coins;
        Add(new Ribbon(title, Tone.Purple, AreCards ? 700 : 520, 132, 76) { Middle = (540, 190) });
        Add(thing);
        if (claimed.SuperCards is RarityRules cards)
            AddCards(cards.Rarity);
        else
            thing.Add(new Picture(AreGems ? "rewards/gem-sack" : "rewards/coin-sack") { Middle = (300, 300) });
        amount = Add(new Text($"{(AreCards ? "×" : "")}{claimed.Reward.Amount}",
            TextStyle.Number(190, 11) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (540, 1116) });
        button = Add(new ContinueButton(1620) { Clicked = Close });
    }

    void AddCards(Rarity rarity)
    {
        // The upright card comes last so that it lies over the two tilted ones.
        foreach ((float x, float turn) in (ReadOnlySpan<(float, float)>)[(170, -12), (430, 12), (300, 0)])
            thing.Add(new Picture(PictureOf.Rarity("super-cards", rarity)) { Size = (350, 494), Middle = (x, 300), Turn = turn });
    }

    protected override IEnumerable<Wait> Play()
    {
        thing.Scale = .3f;
        amount.Active = false;
        yield return new Wait(.05f);
        thing.ScaleTo(1, .35f, Ease.OutBack);
        yield return new Wait(.2f);
        amount.Active = true;
        amount.Land(1.35f, .2f);
        // Called now so that the old value can be seen for .75 seconds before the count starts.
        Action count = AreCards ? AddStock() : AddPurse();
        yield return new Wait(.75f);
        count();
        // Waits out the count, so the button comes about 2.2 seconds after the start: .05 + .2 +
        // .75 + 1.2.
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
            // The tokens are only a sign of the gain: 500 coins send 14 and 5 coins send 5, while
            // the purse rises by the full amount.
            flight.Send(Math.Min(MostFlying, claimed.Reward.Amount), thing, purse.Token, _ => purse.Token.Beat());
            purse.Amount += claimed.Reward.Amount;
        };
    }

    /// <summary>Super cards lie on a stock that can be full.</summary>
    Action AddStock()
    {
        // SuperCards can't be null here, since Play chooses this method only when AreCards holds.
        int most = claimed.SuperCards!.SuperCardCap, last = 0;
        SceneObject panel = Add(new Picture("panels/box") { At = (130, 1290), Size = (820, 136) });
        Picture arrow = panel.Add(new Picture("bars/arrow-blue") { Size = (66, 72), Middle = (58, 68) });
        var bar = panel.Add(new PaintedBar(Tone.Blue, 670, 72, 46) { At = (106, 32) });
        // Draws one moment of the count. With 30 cards and a cap of 50 the bar gets .6 and the
        // label reads 50/30; from 50 on, bar and arrow are gold. Without the cast to float the
        // share would be 0 until the cap is reached.
        void Write(int now)
        {
            bar.Show(now / (float)most);
            bar.Label.Value = $"{most}/{now}";
            (bar.Tone, arrow.Texture) = now >= most ? (Tone.Gold, "bars/arrow-gold") : (Tone.Blue, "bars/arrow-blue");
            if (now != last)
                UISoundEffectController_HomeScenes.UISound_AddSuperCard_Play = true;
            last = now;
        }
        // Set before the first Write so that showing the old value makes no sound. After that a
        // sound is asked for whenever the written number changes, at most three times from 10 to
        // 13.
        last = claimed.Before;
        Write(claimed.Before);
        return () => this.Count(claimed.Before, claimed.Before + claimed.Reward.Amount, CountSeconds, Write, Ease.OutCubic);
    }
}
