/*
 * Shows super cards going into a card, from an Addition that holds the numbers from before. Build
 * fans out the pictures and shows the old count; Play drops them one after the other, waits for
 * the last to land, counts the copies up, and only then brings the button. The pictures stand for
 * the amount and needn't equal it: with 30 added, five fall and the count still rises by 30.
 */
namespace Fortress.Game;

/// <summary>Up to five super cards drop into a card, and its copies are counted up.</summary>
public sealed class AddSuperCardsPage(Addition addition) : Hall("epic", (540, 960))
{
    const int Most = 5;
    const float Apart = .12f, FallSeconds = .3f, CountSeconds = 1.2f;

    readonly List<Picture> falling = [];
    CardFace card = null!;
    Copies copies = null!;
    Particles sparks = null!;
    ContinueButton button = null!;

    protected override void Build()
    {
        Rays.Tint = Palette.Of(addition.Card.Rarity);
        Far.Add(new Picture("lights/warm") { Size = (1000, 1000), Middle = (540, 980), Opacity = .7f });
        card = Add(new CardFace(addition.Card, 412) { At = (334, 690), Level = $"{addition.Level}" });
        sparks = Add(new Particles(Sparks) { At = (440, 700), Size = (200, 40) });
        int count = Math.Min(Most, addition.Added);
        for (int i = 0; i < count; i++)
        {
            // Distance from the middle of the fan: five cards give 2, 1, 0, -1, -2. The first is
            // thus the rightmost, at x 932, and the outer ones hang 104 lower and are turned by
            // 18.
            float side = (count - 1) / 2f - i;
            Picture one = Add(new Picture(PictureOf.Rarity("super-cards", addition.Kind.Rarity)) { Middle = (540 + side * 196, 410 + side * side * 26), Turn = side * 9 });
            one.Scale = 172 / one.Width;
            falling.Add(one);
        }
        Add(new Ribbon(addition.Card.NameFa, Tone.Purple, 640, 128, 84) { Middle = (540, 150) });
        SceneObject panel = Add(new Picture("panels/strip") { At = (90, 1370), Size = (900, 190) });
        copies = panel.Add(new Copies(820, 74) { At = (40, 58) });
        // Held must not include Added yet, since Play counts from Held to the sum of both.
        copies.Show(addition.Held, addition.Need);
        button = Add(new ContinueButton(1660) { Clicked = Close });
    }

    protected override IEnumerable<Wait> Play()
    {
        yield return new Wait(.45f);
        foreach (Picture one in falling)
        {
            one.TurnTo(0, FallSeconds);
            one.MoveTo(card, FallSeconds, Ease.InCubic).Then(() =>
            {
                // Only the picture goes; the list that the loop walks through stays as it is.
                one.Destroy();
                UISoundEffectController_CardScenes.UISound_AddSuperCards_Play = true;
                card.Beat(1.05f, .16f);
                sparks.Burst(12);
            });
            yield return new Wait(Apart);
        }
        // The loop has already waited .12 since the last card set out, so the remaining .18 brings
        // it to its landing. FallSeconds must not be less than Apart.
        yield return new Wait(FallSeconds - Apart);
        yield return Wait.For(this.Count(addition.Held, addition.Held + addition.Added, CountSeconds, now => copies.Show(now, addition.Need), Ease.OutCubic));
        button.Come();
    }

    /// <summary>
    /// Most covers five landings of 12 sparks, 60 in all.
    /// </summary>
    static readonly Emitter Sparks = new("lights/spark")
    {
        Most = 90,
        Life = (.4f, 1),
        Speed = (200, 900),
        Air = 2.5f,
        Gravity = (0, 500),
        Size = (8, 30),
        Sizes = [1, .9f, .2f],
        Colours = [0xFFFFF0FF, 0xFFE3B0FF, 0xFFFFE08A],
        Opacities = [1, .9f, 0],
        Blend = SKBlendMode.Plus,
    };
}
