/*
 * Plays out a Rise that is already decided; nothing here changes what the player owns. Build lays
 * out the state before the level: a full bar, the old number on the star, hidden rows. Play drains
 * the bar while copies fly into the card, waits for the last to land, calls Grow for the burst,
 * and then brings the rows, the experience and the button in turn. UpgradeCardClient opens the
 * page once the server has agreed, and passes ShowGain as Closed, so the band above the room
 * catches up afterwards.
 */
namespace Fortress.Game;

/// <summary>
/// A card rises before the player's eyes: the copies that the level takes fly into it, it grows in a burst of light in the colour of its
/// rarity, its star turns to the new level, and its values are counted up one after the other.
/// </summary>
public sealed class LevelUpPage(Rise rise) : Hall("level-up", (540, 620))
{
    const int MostFlying = 9, CopiesInSwarm = 3;

    /// <summary>Copies that set out further to the left would leave the page on their way.</summary>
    const float EdgeOfFlight = 220;

    const float BeforeCopies = .15f, DrainSeconds = .8f, FillSeconds = .5f, BeforeValues = .5f, BetweenValues = .36f, BeforeButton = .2f;

    readonly List<RisingRow> rows = [];
    Picture light = null!;
    Picture flash = null!;
    Picture ring = null!;
    CardFace face = null!;
    LevelStar star = null!;
    Chip before = null!;
    Particles sparks = null!;
    Copies copies = null!;
    Flight flight = null!;
    SceneObject end = null!;
    SceneObject experience = null!;
    ContinueButton button = null!;

    protected override void Build()
    {
        SKColor colour = Palette.Of(rise.Card.Rarity);
        Rays.Tint = colour;
        light = Far.Add(new Picture("lights/round") { Size = (1200, 1200), Middle = (540, 560), Tint = colour, Opacity = .15f, Blend = SKBlendMode.Plus });
        flash = Far.Add(new Picture("lights/round") { Size = (2400, 2400), Middle = (540, 560), Opacity = 0, Blend = SKBlendMode.Plus });
        ring = Far.Add(new Picture("lights/ring") { Size = (700, 700), Middle = (540, 560), Tint = colour, Opacity = 0, Blend = SKBlendMode.Plus });
        Add(new Ribbon(Labels.Cards.Raised, Tone.Red, 680, 132, 96) { Middle = (540, 140) });
        sparks = Add(new Particles(Burst(colour)) { At = (500, 520), Size = (80, 80) });
        face = Add(new CardFace(rise.Card, 404) { At = (338, 272) });
        before = Add(new Chip($"{Labels.Cards.Level} {rise.Level - 1}", 176, 72) { At = (150, 300), Opacity = 0 });
        star = Add(new LevelStar(112) { Middle = (764, 330) });
        star.Number.Value = $"{rise.Level - 1}";

        (float step, float height) = rise.Lines.Length > 3 ? (122, 114) : (146f, 128f);
        // Centres the rows on 1104: three lines with a step of 146 start at 885, four with a step
        // of 122 at 860.
        float top = 1104 - rise.Lines.Length * step / 2;
        // rows.Count is read before the new row is in the list, so the first row lies at top
        // itself.
        foreach (RisingValue line in rise.Lines)
            rows.Add(Add(new RisingRow(line, height) { At = (110, top + rows.Count * step) }));

        Add(new Text(Labels.Cards.Copies, TextStyle.Label(38) with { Align = Align.Right }) { At = (970, 1374) });
        Add(new Text($"-{rise.Copies}", TextStyle.Number(46, 4) with { Align = Align.Left, Colour = Palette.Loss, LeftToRight = true }) { At = (110, 1374) });
        copies = Add(new Copies(860, 60) { At = (110, 1404) });
        // Both numbers are what the level takes, so the bar starts full whatever the player has
        // beyond that. Grow counts up the remainder later.
        copies.Show(rise.Copies, rise.Copies);
        end = copies.Bar.Add(new SceneObject { Y = copies.Height / 2 });
        // Needs copies and end to exist. It sets the label and the starting point of the flight
        // before the tween in Play takes over.
        Drain(1);
        flight = Add(new Flight($"cards-small/{rise.Card.Code}", 130));
        experience = Add(new Picture("plates/blue") { Size = (480, 84), At = (300, 1500), Active = false });
        // The same Levels.Experience that UpgradeCardClient gives to LevelController, so this text
        // and the band agree.
        experience.Add(new Text($"<color=#8CFF7A>+{Levels.Experience(rise.Level)}</color> {Labels.Cards.Experience}", TextStyle.Number(46, 4)) { Size = experience.Size });
        button = Add(new ContinueButton(1640) { Clicked = Close });
    }

    /// <summary>
    /// Takes the share that is left, from 1 down to 0. With 10 copies and .35 left the label reads
    /// 10/3, since the cast cuts off the fraction. The end moves right as the bar empties, but
    /// never lies left of EdgeOfFlight.
    /// </summary>
    void Drain(float left)
    {
        copies.Bar.Label.Value = $"{rise.Copies}/{(int)(rise.Copies * left)}";
        end.X = Math.Max(EdgeOfFlight, copies.Bar.Width * (1 - left));
    }

    protected override IEnumerable<Wait> Play()
    {
        yield return new Wait(BeforeCopies);
        copies.Bar.RunTo(0, DrainSeconds);
        this.Tween(1, 0, DrainSeconds, Drain);
        // Seven copies leave as 3, 3 and 1, and twenty still show as nine. With none, the wait for
        // landings ends at once.
        int landed = 0, count = Math.Min(MostFlying, rise.Copies);
        for (int sent = 0; sent < count; sent += CopiesInSwarm)
        {
            flight.Send(Math.Min(CopiesInSwarm, count - sent), end, face, _ =>
            {
                landed++;
                UISoundEffectController_CardScenes.UISound_AddSuperCards_Play = true;
                light.Opacity += .05f;
                face.Beat(1.05f, .1f);
                sparks.Burst(5);
            });
            // Nine copies make three swarms, at 0, .2 and .4 seconds, so all of them set out while
            // the bar still drains.
            yield return new Wait(DrainSeconds / 4);
        }
        // This ends only when the callback has run once for every picture, so the amounts sent
        // have to add up to count.
        yield return Wait.Until(() => landed == count);

        Grow();
        // As long as the card's swelling in Grow, .14 + .36, and the star's turn, .2 + .3, so the
        // rows come when both have settled.
        yield return new Wait(BeforeValues);
        foreach (RisingRow row in rows)
        {
            row.Come();
            UISoundEffectController_CardScenes.UISound_AddLevel_Play = true;
            yield return new Wait(BetweenValues);
        }
        yield return new Wait(BeforeButton);
        experience.Active = true;
        experience.Land(.6f, .25f);
        button.Come();
    }

    void Grow()
    {
        UISoundEffectController_CardScenes.CardRises_Play = rise.Card.Rarity;
        face.ScaleTo(1.25f, .14f, Ease.OutCubic).Then(() => face.ScaleTo(1, .36f, Ease.OutBack));
        light.FadeTo(.8f, .1f).Then(() => light.FadeTo(.55f, .6f));
        flash.Opacity = .8f;
        flash.FadeTo(0, .45f);
        (ring.Scale, ring.Opacity) = (.5f, 1);
        ring.ScaleTo(2.2f, .5f);
        ring.FadeTo(0, .5f, Ease.InQuad);
        sparks.Burst(90);
        this.Shake(10, .3f);
        star.ScaleTo(1.3f, .2f).Then(() => star.ScaleTo(1, .3f, Ease.OutBack));
        // 180 and -180 look the same, so the number changes while the star is upside down and the
        // turn seems to go on in one direction. Only then does the bar fill again, from 0 to the
        // copies that remain.
        star.TurnTo(180, .2f, Ease.InQuad).Then(() =>
        {
            star.Number.Value = $"{rise.Level}";
            star.Turn = -180;
            star.TurnTo(0, .3f, Ease.OutBack);
            this.Count(0, rise.Left, FillSeconds, left => copies.Show(left, Levels.CopiesAfter(rise.Card.Rarity, rise.Level)), Ease.OutCubic);
        });
        // The star gives up the old level in its turn, so the chip keeps it in sight for
        // comparison.
        before.FadeTo(1, .3f).After(.3f);
    }

    /// <summary>
    /// Most lies just above what the page asks for: nine landings of 5 sparks and the 90 of Grow
    /// make 135.
    /// </summary>
    static Emitter Burst(SKColor light) => new("lights/spark")
    {
        Most = 140,
        Life = (.6f, 1.5f),
        Speed = (250, 1300),
        Air = 2.2f,
        Gravity = (0, 500),
        Size = (10, 36),
        Sizes = [1, .9f, .2f],
        Colours = [SKColors.White, light, 0xFFFFE08A],
        Opacities = [1, .9f, 0],
        Blend = SKBlendMode.Plus,
    };
}
