using Fortress.Game.Sound;

namespace Fortress.Game;

/// <summary>
/// Copies of a card out of a chest. The card flies up with its back to the player and turns over in the light of its rarity; a legendary
/// one takes its time. Then the copies join those that the player has.
/// </summary>
sealed class RevealedCard : Treasure
{
    const float CardWidth = 480, CardTop = 236;
    const float FlightSeconds = .3f, TurnSeconds = .24f, CountSeconds = .9f;

    /// <summary>Seconds for which a card keeps its back to the player.</summary>
    const float Secret = .1f, SecretOfLegends = .65f;

    readonly Card card;
    readonly WonCard won;
    readonly TwoSided sides;
    readonly SceneObject facts;
    readonly Ribbon kind;
    readonly Text amount;
    readonly Copies copies;
    readonly Picture flash;
    readonly Particles glints;

    /// <param name="flash">Light behind it, in the colour of its rarity.</param>
    public RevealedCard(Card card, WonCard won, Picture flash)
    {
        (this.card, this.won, this.flash) = (card, won, flash);
        Rarity = card.Rarity;
        glints = Add(new Particles(Glints with { Colours = [SKColors.White, Palette.Of(card.Rarity)] }) { At = (380, 400), Size = (320, 360) });
        var face = new CardFace(card, CardWidth) { Level = $"{Math.Max(1, won.Level)}" };
        var back = new Picture(PictureOf.CardCover(Server.DSJson1?.CardCover, card.Deck)) { Size = face.Size };
        sides = Add(new TwoSided(face, back) { At = (300, CardTop), Turn = -3 });
        facts = Add(new SceneObject { Size = Size, Active = false });
        kind = facts.Add(new Ribbon(Tables.Upgrade.Of(card.Rarity).LabelFa, Tone.Of(card.Rarity), 640, 124, 72) { Middle = (540, 110) });
        amount = facts.Add(new Text($"×{won.Won}", TextStyle.Number(150, 9) with { Letters = Palette.GoldLetters, LeftToRight = true }) { At = (868, 876) });
        copies = facts.Add(new Copies(540, 76) { At = (270, 1010) });
        ShowCopies(won.Held);
    }

    void ShowCopies(int held) => copies.Show(held, Levels.CopiesAfter(card.Rarity, Math.Max(1, won.Level)));

    protected override IEnumerable<Wait> Rise()
    {
        Opacity = 1;
        (sides.Y, sides.Scale, sides.Swing) = (1200, .25f, 180);
        sides.MoveTo(sides.X, CardTop, FlightSeconds, Ease.OutBack);
        sides.ScaleTo(1, FlightSeconds, Ease.OutCubic);
        ChestSounds.LegendComes_Play = Rarity == Rules.Rarity.Legend;
        float secret = Rarity == Rules.Rarity.Legend ? SecretOfLegends : Secret;
        flash.Active = true;
        flash.Opacity = 0;
        flash.FadeTo(.55f, secret, Ease.InQuad);
        yield return Wait.Until(() => IsHurried, atMost: secret);
        Tween turn = sides.SwingTo(0, TurnSeconds, Ease.InOutQuad);
        yield return new Wait(TurnSeconds / 2);
        IsSeen = true;
        Shine();
        yield return Wait.For(turn);

        facts.Active = true;
        kind.Land(1.3f);
        amount.Land(1.6f);
        yield return new Wait(.15f);
        Count();
    }

    /// <summary>The rarer, the brighter.</summary>
    void Shine()
    {
        ChestSounds.Rarity_Play = Rarity;
        flash.Opacity = .4f + .2f * (int)card.Rarity;
        flash.FadeTo(0, .45f).Then(() => flash.Active = false);
        glints.Burst(10 + 16 * (int)card.Rarity);
    }

    void Count()
    {
        int last = won.Held;
        this.Count(won.Held, won.Held + won.Won, CountSeconds, now =>
        {
            if (now == last)
                return;
            last = now;
            ShowCopies(now);
            ChestSounds.UISound_AddCard_RewardPage_Play = true;
        }, Ease.OutCubic);
    }

    static readonly Emitter Glints = new("lights/glint")
    {
        Most = 60,
        Life = (.4f, .9f),
        Speed = (300, 1100),
        Air = 3,
        Size = (24, 64),
        Sizes = [1, .8f, 0],
        Motley = true,
        Blend = SKBlendMode.Plus,
    };
}

/// <summary>In place of a card of which the player has as many copies as can be used.</summary>
sealed class NoCard : Treasure
{
    public NoCard()
    {
        Add(new Picture("card-covers/unknown") { Size = (480, 678), At = (300, 236), Turn = -3, Grey = 1 });
        Add(new Text(Labels.Home.NoMoreCopies, TextStyle.Label(48, 4)) { At = (90, 1000), Size = (900, 120), Wraps = true });
    }

    protected override IEnumerable<Wait> Rise()
    {
        Spring();
        yield break;
    }
}
